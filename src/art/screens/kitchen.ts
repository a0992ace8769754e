/** Things of the kitchen that pages show too: the oven's door, the mixing bowl, the laid tray. */
import { at, clip, holder, oval, shape, stateClip } from '../../library/clips.ts';

const door = at('_293', -58, -44);
const handle = at('_294', 51, -31);

holder('bfff', at('bghg', -54.5, -26.9, { scale: 0.416 }));
holder('fbbb', at('_257', -55, -16.2, { scale: [0.771, 0.783] }));
/** Turned over every three frames, it looks stirred. */
clip(
  'hfhfghh',
  {
    batter: at('Bitmap', 53.6, -25, {
      scale: [0.401, 0.396],
      mirror: true,
      move: { 3: { x: -54, mirror: false, jump: true } },
    }),
  },
  { frames: 6 },
);

/** The oven's door, and the heat that pulses behind it while something bakes. */
stateClip('ovendoor', {
  close: [handle, door],
  open: at('_293', -57.7, -44, { scale: [0.663, 1], skew: [0, 161.8] }),
  bake: [at('glowred', -0.5, 0.7, { scale: [1.219, 1.153], as: 'heat' }), handle, door],
});
clip(
  'glowred',
  {
    glow: at('Symbolrr20', 0.4, 1.2, {
      scale: [0.358, 0.664],
      alpha: 0.289,
      move: { 12: { x: -0.7, y: -0.1, scale: [0.45, 0.75], alpha: 0.609 }, 24: {} },
    }),
  },
  { frames: 25 },
);
/** Its soft edge is part of the drawing. */
shape('Symbolrr20', {
  path: oval(0.7, 1.4, 120, 62),
  fill: {
    from: [0.7, 1.4, 0],
    to: [0.7, 1.4, 120],
    stops: [
      [0, 'rgba(255,40,0,0.75)'],
      [0.45, 'rgba(255,70,30,0.6)'],
      [1, 'rgba(255,110,70,0)'],
    ],
  },
});
