/** Things of the kitchen that pages show too: the oven's door, the mixing bowl, dishes and what lies on them. */
import { at, box, clip, drawing, holder, oval, shape, stateClip, unseen } from '../../library/clips.ts';
import type { Clip } from '../../runtime/clip.ts';

/** A tap on any part of it is a tap on the thing itself. */
const whole = {
  scripts: {
    0(clip: Clip) {
      clip.stop();
      clip.whole = true;
    },
  },
};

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

// Mini quiches: a cup of toast, filled.
for (const name of ['mmmfghffgh', 'mmmfghffghcopy3', 'mmmfghffghcopy2_1'] as const) {
  holder(name, at('Bitmap', -20.7, -7.5, { scale: [0.13, 0.101] }));
}
holder(
  'breadcopy2_1',
  at('_245', -19, -6, { scale: 0.615 }),
  at('mmmfghffgh', 3.7, -4.1, { scale: [1.013, 1.39], skew: [2.4, 3.3] }),
  at('_66', -17, 6, { scale: 0.15 }),
  at('_244', -25, -25, { scale: 0.615 }),
);

// The fruit wand: stars of fruit on a skewer.
const skewer = { scale: 0.771, turn: 66.5 };
/** It takes taps three times as high as it is. */
clip(
  'Woodskewer',
  {
    area: drawing(0, 0, { path: box(-88.3, -15, 176.9, 30.5), fill: unseen }),
    stick: at('dfgd', -85, -3.6, { scale: 0.397 }),
  },
  whole,
);
holder('Woodskewercopy', at('_275', -85, -3.6, { scale: 0.75 }));
holder('wtrmstarcopy', at('_265', -24, -18, { scale: 0.819 }), at('_265', -24, -9, { scale: 0.819, as: 'lower' }));
holder('straapplecopy', at('_267', -23, -18, { scale: 0.718 }), at('_267', -25, -8, { scale: 0.718, as: 'lower' }));
holder(
  'starkiwicopy',
  at('_269', -29.6, -21.9, { scale: 0.688, turn: -7 }),
  at('_269', -20.7, -6.9, { scale: 0.688, turn: -7, as: 'lower' }),
);
holder(
  'rockstarcopy',
  at('_271', -20.3, -25.4, { scale: 0.692, turn: 9.8 }),
  at('_271', -19.9, -10, { scale: 0.692, turn: 9.8, as: 'lower' }),
);
clip(
  'fruitstickdropcopy',
  {
    area: drawing(0, 0, { path: 'M-70.5 -60.6L-3.4 -67.8L59 53.6L-8.2 60.9Z', fill: unseen }),
    watermelon: at('wtrmstarcopy', -15.6, -35.1, { turn: -23.5 }),
    apple: at('straapplecopy', -8.8, -19.3, { turn: -23.5 }),
    melon: at('rockstarcopy', -2.6, -4.4, { turn: -23.5 }),
    kiwi: at('starkiwicopy', 5.2, 10.5, { turn: -23.5 }),
    thin: at('Woodskewercopy', 0.9, 0, skewer),
    stick: at('Woodskewer', 0.9, 0, skewer),
  },
  whole,
);

// The chilli bowl, and the tray.
holder('BowlBack', at('_283', -80, -36, { scale: [1.171, 1.449] }));
holder('BawlTop', at('_282', -79.6, -34, { scale: [1.422, 1.733] }));
holder('chiilll', at('hjtuu', -15.3, -9.9, { scale: 0.157 }));
holder(
  'FinalTry',
  at('_274', -125, -61, { scale: 1.293 }),
  at('_253', -119.3, -49, { scale: [3.981, 2.979], turn: 3 }),
);
holder('water1', at('_277', -14, -3, { scale: [0.4, 0.42] }));
