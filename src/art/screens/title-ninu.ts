/** Ninu on the title: she whisks twice, looks up, and laughs for as long as one looks at her. */
import { at, but, clip, oval, stateClip, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { stop } from '../../library/sounding.ts';
import { front } from '../ninu/front.ts';

stateClip(
  'Mc_NIstanding6copy',
  {
    'page move': at('NI_whiskwelcome', -2.4, -55.5, { pivot: [0, -0.3], as: 'inbaby' }),
    laugh: at('NI_Laughbookwelcome', -2.4, -55.5, { pivot: [0, -0.3], as: 'inbaby_1' }),
    '#2': null,
  },
  { under: { shadow: at('shdw', -0.4, 183.6, { scale: 2.032 }) } },
);

const rim = at('fbbb', 1.3, 150.7, { scale: 1.112 });
/** The bowl's near side covers the foot of the whisk. */
const bowl = at('bfff', 1.4, 183.6, { scale: 1.112 });
/** It belongs to the room. */
const table = at('tble', 206.5, 215, { stretches: true });
const shadow = at('_66', -58, 197, { scale: 0.501 });
/** One arm holds the whisk, the other the bowl. */
const whisking = at('NIpam_1', -34.8, 103.4, { show: 10, turn: -55, pivot: [6.3, -14.2] });
const stirring = at('NIhand1copy2', -71.3, 69.1, { pivot: [-0.1, -26.7] });
const whisk = at('Whiskcopy2', -10, 129.2, { turn: -3.7 });
const holding = at('NIpam_1', 55.3, 119.1, { show: 0, pivot: [6.3, -14.2] });
const steadying = at('NIhand1copy2', 61.7, 73.6, { mirror: true, turn: 4, pivot: [-0.1, -26.7] });
const batter = at('hfhfghh', 0.6, 167);

/** What lies on the table, topmost first, and the arms that reach over it. */
pose('NI_whiskwelcome', front, {
  frames: 38,
  without: ['handL', 'handR', 'forearmL', 'forearmR'],
  show: { eyes: swap('NIeyedown'), mouth: 7 },
  add: {
    whisking: but(whisking, {
      move: { 10: { x: -8.7, turn: -6 }, 27: { x: -42.5, y: 109.5, turn: 3 }, 37: {} },
    }),
    bowl,
    whisk: but(whisk, {
      move: { 10: { x: 12, y: 134.9, turn: 9.9, grow: 1.03 }, 27: { x: -16.7, y: 136.2, turn: 0 }, 37: {} },
    }),
    holding: but(holding, { move: { 10: { dx: 1 }, 27: { dx: -1 }, 37: {} } }),
    batter,
    rim,
    stirring: but(stirring, {
      turn: -42.5,
      move: { 10: { turn: -12.5, dx: 21.6, dy: 5.6 }, 27: { turn: 9.5, dx: 1.5, dy: -1.6 }, 37: {} },
    }),
    steadying,
    shadow,
    table,
  },
  move: {
    // Her face sinks to the bowl.
    eyes: { 0: { dy: 7 } },
    mouth: { 0: { dy: 4 } },
    head: { 10: { turn: 3.2, dx: 1 }, 27: { turn: -2.6, dx: -1 }, 37: {} },
    dress: { 10: { dx: 2.4, skew: [0, 1.2] }, 27: { dx: -1.6, skew: [0, -0.8] }, 37: {} },
    armL: { 0: { turn: 9 }, 10: { turn: -19 }, 27: { turn: 9 } },
  },
  talk: { from: 1, to: 37, times: 2, counter: 'mixCount' },
  scripts: { 0: () => stop('laughSND', 'mixSND') },
  end: () => stop('mixSND'),
});

const up = (dy: number) => ({ 5: { dy }, 10: {} });
pose('NI_Laughbookwelcome', front, {
  frames: 11,
  without: ['handL', 'handR', 'forearmL', 'forearmR'],
  show: { mouth: 7 },
  add: {
    bowl,
    holding: but(holding, { move: up(-1.5) }),
    steadying: but(steadying, { move: up(-1.5) }),
    whisking: but(whisking, { move: up(-2.1) }),
    whisk: but(whisk, { move: up(-2.1) }),
    stirring: but(stirring, { turn: -40.5, move: { 5: { turn: 1, dy: -1 }, 10: {} } }),
    batter: but(batter, { show: 5 }),
    rim,
    shadow,
    table,
  },
  move: {
    head: { 5: { turn: 2.3, dy: -3.6, grow: 1.015 }, 10: {} },
    dress: { 5: { dy: -2, scale: [1.172, 1.06] }, 10: {} },
    armL: { 0: { turn: 9 }, 5: { turn: 9, dy: -1.5 }, 10: { turn: 9 } },
    armR: up(-1.5),
  },
});

/** Its tip is in the batter. */
clip(
  'Whiskcopy2',
  { whisk: at('_20', -5.7, 46.2, { turn: -114.8, mask: 'above' }) },
  { masks: { above: oval(6, -22, 60, 53) } },
);
