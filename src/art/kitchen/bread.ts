/** A slice of bread from the butter to the finished quiche, as it lies on trays and plates, and its steam. */
import { type At, at, clip, drawing, holder, middle, oval, picker } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';

holder('butterp', at('_251', -20, -4, { scale: 0.637 }));
// On the slices of bread, and the steam above them.
holder('mmmfghffghcopy', at('_243', -21, -8, { scale: [0.434, 0.266] }));
holder('mmmfghffghcopy2', at('ot', 15.6, -8.7, { scale: [0.482, 0.321], mirror: true }));
holder('Symbol27', middle('nfgnyh', 0, 0, { scale: [1.07, 1.29] }));
holder('Symbol30', middle('nhffhh', 0, 0, { scale: [1.21, 2.1] }));

/** Raw, with its shadow. */
export const raw = [at('_252', -26, -13, { scale: 0.63 }), at('_253', -26.5, -11, { scale: [0.835, 0.79] })] as const;
/** Two strokes of the brush. */
export const butter = [
  at('butterp', 0.3, -5.1, { mirror: true, as: 'upper' }),
  at('butterp', 0.3, 2.9, { mirror: true, as: 'lower' }),
] as const;

const lies = { scale: [1.013, 1.39], skew: [2.4, 3.3] } as const;
/** Toasted, with what lies in it. */
export const toast = (...filling: At[]) => [
  at('_245', -19, -8, { scale: 0.66 }),
  ...filling,
  at('_244', -24, -26, { scale: 0.631 }),
  at('_66', -18, 6, { scale: 0.16 }),
];
export const filling = at('mmmfghffgh', 3.5, -4.1, lies);
export const topping = at('ot', -18.9, -15.1, { scale: [0.501, 0.381] });

export const hot = at('smoke01', -1.7, -9.5, { scale: [0.256, 0.072] });

/** Buttered, baked, filled, done. */
picker(
  'breadcopy_1',
  4,
  { 0: [...butter, ...raw], 1: [hot, ...toast()], 2: toast(filling), 3: [hot, ...toast(topping)] },
  { stops: [0] },
);
/** Only filled, and then hot: never seen in play. */
const full = toast(at('mmmfghffghcopy', 3.5, -4.1, lies));
picker('breadcopy2', 4, { 2: full, 3: [hot, ...full] }, { stops: [2] });

// The raw mixture on a slice. So small, only its larger bits are seen.
const bits = drawing(
  -3.3,
  -1.2,
  {
    path: 'M-11 -2.5l4.5 -.8l.8 3l-4.5 .8ZM4.5 -4l4 .8l-.8 3l-4 -.8ZM-1 1.2l4.5 .3l-.3 2.7l-4.5 -.3Z',
    fill: '#ff9fa6',
    stroke: '#cf6473',
    width: 0.7,
  },
  {
    path: oval(-1.5, -3, 2, 1.5) + oval(11, 1, 2, 1.5) + oval(-7, 2.6, 2, 1.5),
    fill: '#ffc93c',
    stroke: '#d9962a',
    width: 0.6,
  },
);
holder('mmmfghffgh', bits, at('Bitmap', -20.7, -7.5, { scale: [0.13, 0.101] }));

// Mini quiches on a plate, and one without its shadow.
const bite = (what: ClipName, ...shadow: At[]) => [
  at('_245', -19, -6, { scale: 0.615 }),
  at(what, 3.7, -4.1, lies),
  ...shadow,
  at('_244', -25, -25, { scale: 0.615 }),
];
const shadow = at('_66', -17, 6, { scale: 0.15 });
holder('breadcopy2_1', ...bite('mmmfghffgh', shadow));
holder('breadcopy23', ...bite('mmmfghffghcopy2', shadow));
holder('breadcopy24xfxvxf', ...bite('mmmfghffghcopy2'));

/** Wisps rise one after the other, thin out and begin anew below, without a jump. They are squeezed where they stand. */
const [low, high] = [
  { y: -90, scale: [0.7, 0.8], alpha: 0 },
  { y: -430, scale: [0.8, 2.4], alpha: 0 },
] as const;
const halfway = { y: -250, scale: [1, 1.8], alpha: 0.9 } as const;
clip(
  'smoke01',
  {
    first: at('Symbol27', 4, 0, { move: { 0: low, 15: halfway, 29: { ...high, dx: 6 } } }),
    second: at('Symbol27', 32, 0, {
      mirror: true,
      move: { 0: halfway, 14: { ...high, dx: -4 }, 15: { ...low, jump: true }, 29: { ...halfway, alpha: 0.85 } },
    }),
    tall: at('Symbol30', 20, 0, {
      move: {
        0: { y: -210, scale: [0.8, 0.9], alpha: 0 },
        12: { y: -300, scale: 1, alpha: 0.6 },
        29: { y: -400, scale: [1, 1.3], alpha: 0 },
      },
    }),
  },
  { frames: 30 },
);
