/** The oven: its door, and the heat that pulses behind it while something bakes. */
import { at, box, clip, holder, oval, shape, stateClip } from '../../library/clips.ts';
import { leaf, opens, shuts } from './door.ts';

const door = leaf(
  -57.7,
  [at('_294', 51, -31), at('_293', -58, -44)],
  [at('_293', -57.7, -44, { scale: [0.663, 1], skew: [0, 161.8] })],
);
stateClip(
  'ovendoor',
  {
    close: door,
    open: door,
    // Through the window one sees what bakes, in its own light.
    bake: [door, at('glowred', -0.5, 0.7, { scale: [1.219, 1.153], as: 'heat' })],
  },
  { enter: { close: shuts, open: opens, bake: shuts } },
);
clip(
  'glowred',
  {
    glow: at('Symbolrr20', 0.4, 1.2, {
      scale: [0.62, 0.5],
      mask: 'door',
      alpha: 0.289,
      move: { 12: { x: -0.7, y: -0.1, scale: [0.72, 0.6], alpha: 0.609 }, 24: {} },
    }),
  },
  // Only as far as the door covers it.
  { frames: 25, masks: { door: box(-45, -35, 90, 70) } },
);
shape('Symbolrr20', {
  path: oval(0.7, 1.4, 100),
  fill: {
    from: [0.7, 1.4, 0],
    to: [0.7, 1.4, 100],
    stops: [
      [0, 'rgba(255,190,60,1)'],
      [0.55, 'rgba(255,110,30,0.85)'],
      [1, 'rgba(255,60,20,0)'],
    ],
  },
});

/** All of it in one small picture. */
holder(
  'Ovencopy',
  at('timer', 77.9, 22.5),
  at('ovendoor', -3, 22.3, { show: 0 }),
  at('bakingsheetcopy2', -12.5, 23.7, { scale: [0.388, 0.41], skew: [-18.6, 0] }),
  at('Bitmap12', -81, -41),
);
