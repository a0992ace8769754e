/** What Ninu wishes for at the counter. */
import { type At, at, drawing, holder, middle } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { bubble, wishes } from '../guides/wish.ts';

// Kiwi, watermelon, apple, rock melon.
holder('Symbol22', middle('fggt', 0, 0, { scale: 0.79 }));
holder('Symbol23', middle('_313pngcopy', 0, 0, { scale: 0.8 }));
holder('Symbol24', middle('_314pngcopy', 0, 0, { scale: 0.74 }));
holder('Symbol25', middle('_315pngcopy', 0, 0, { scale: 0.75 }));

// The second name is the clip that `wishes` fills below; the two must stay the same.
bubble('hintbubblestep7', 'Mc_hintbubblennu2step7');

/**
 * `cupboard` writes out this same point for itself, so it does not follow a change made here.
 */
const here = (symbol: ClipName, how = {}) => at(symbol, 457, -166, how);
const stars = (fruit: ClipName) => here(fruit, { scale: 2, show: 2 });

/**
 * Things listed first lie in front: the lower pieces come before the upper ones, and `_254` is
 * behind them. The second and fourth are mirrored. `show` alone tells the picture of wish 1 from
 * that of wish 2.
 */
const bread = (show: number): At[] => [
  ...[
    [479, -158],
    [450, -158],
    [464, -168],
    [435, -168],
  ].map(([x, y], i) => at('breadcopy_1', x, y, { scale: 0.349, mirror: i % 2 === 1, show })),
  at('_254', 413, -180, { scale: 0.439 }),
];
/** Both doors are placed by the line where they meet. */
const door = { scale: 0.46, pivot: [81, 51] } as const;
/**
 * The second door is the first one mirrored at their shared point, so both must be moved together.
 * Wishes 14 and 15 show the same pair and differ only in name.
 */
const cupboard = [at('_306', 457, -166, door), at('_306', 457, -166, { ...door, mirror: true })];

/**
 * Lowest first, as in `BUNCH`, so that a nearer piece covers the ones further back.
 */
const BITES = [
  [457, -157],
  [479, -165],
  [435, -165],
  [457, -174],
] as const;
/** Two stars of each fruit on a plate. */
const BUNCH = [
  ['applecopy', 463, -160],
  ['kiwicopy', 438, -164],
  ['watermeloncopy', 476, -170],
  ['rockmeloncopy', 446, -174],
] as const;

/** She, and what she is to do: press the cutter into this fruit. */
const cutting = (fruit: ClipName) => [
  at('Mc_Heartshapecuttercopy', 485, -171, { scale: 0.45 }),
  at(fruit, 485, -153, { scale: 0.56 }),
  at('NI_Normalstarcuter', 437, -154, { scale: 0.2, show: 0 }),
];
const front = at('NI_Normalbagcopy', 457, -156, { scale: 0.225, show: 0 });
/**
 * Wishes 36 and 37 share this picture; 38 has a name and nothing to show.
 */
const withFruit = at('Babystndstp5normalfuirt', 455, -160, { scale: 0.205, mirror: true, show: 0 });

// 39 counts the numbers 0 to 38, so a wish beyond 38 needs it raised; 26 to 29 have no entry. An
// entry begins with the wish's name, or null where only its number tells it, and its pictures
// follow from front to back. Wishes 30 to 33 go apple, kiwi, watermelon, rock melon, which is not
// the order of the symbols' numbers: take each symbol from its holder above.
wishes('Mc_hintbubblennu2step7', 39, {
  0: ['blank'],
  1: ['h_foodsheet', ...bread(2)],
  2: ['h_bakefoodsheet', ...bread(3)],
  3: [null, at('NI_Normalglose', 457, -156, { scale: 0.225, show: 0 })],
  4: [
    'h_openfridge',
    // Without this line the pale fridge would be lost on its cloud when the screen is dim.
    drawing(441, -192, { path: 'M0 3q0 -3 3 -3H29q3 0 3 3V50q0 3 -3 3H3q-3 0 -3 -3Z', stroke: '#2f6f9a', width: 1.4 }),
    // Squatter than it stands there: whole, it would be too narrow to be known.
    at('_309', 441, -192, { scale: [0.182, 0.135], colour: { saturation: 40, brightness: -12 } }),
    at('_308', 441, -192, { scale: [0.168, 0.125] }),
  ],
  5: [null, here('fuirtplate')],
  6: ['h_apple', here('Symbol24', { scale: 0.93 })],
  7: ['h_pickapple', stars('apple')],
  8: ['h_watermelon', here('Symbol23')],
  9: ['h_pickwatermelon', stars('watermelon_1')],
  10: ['h_rockmelon', here('Symbol25')],
  11: ['h_pickrockmelon', stars('rockmelon')],
  12: ['h_kiwi', here('Symbol22')],
  13: ['h_pickkiwi', stars('kiwi')],
  14: ['h_openshelfdoor', ...cupboard],
  15: ['h_openshelfdoor1', ...cupboard],
  16: ['h_cuttingboard', here('ctingboard', { scale: 0.56, show: 0 })],
  17: ['h_cutter', at('Mc_Heartshapecuttercopy', 455, -167, { scale: 0.8 })],
  18: ['h_fruitbunch', ...BUNCH.map(([star, x, y]) => at(star, x, y)), here('dish')],
  19: ['h_stick', here('Woodskewer', { scale: [0.52, 0.8], turn: 7.2 })],
  20: ['h_tray', at('servestry', 449, -155, { scale: 1.2, show: 0 })],
  21: [
    'h_mini',
    ...BITES.map(([x, y]) => at('breadcopy24xfxvxf', x, y, { scale: 0.512 })),
    at('jkukuyk', 409, -186, { scale: 0.497 }),
  ],
  22: [null, here('fruitstickdropcopy3', { scale: [0.66, 0.75], skew: [-99.1, -109.8] })],
  23: ['h_glass', at('water_jughint', 459, -174, { scale: 1.5 })],
  24: ['h_water', here('water_jugcopy2', { scale: 0.58 })],
  25: ['h_chilli', at('chillybowl', 455, -160, { scale: 1.5, show: 0 })],
  30: ['h_cutapple', ...cutting('Symbol24')],
  31: ['h_cutkiwi', ...cutting('Symbol22')],
  32: ['h_cutwatermelon', ...cutting('Symbol23')],
  33: ['h_cutrockmelon', ...cutting('Symbol25')],
  34: ['h_askfridge', front],
  35: [null, front],
  36: ['h_askovenwithbakesheet', withFruit],
  37: ['h_asktable', withFruit],
  38: ['h_asktable1'],
});
