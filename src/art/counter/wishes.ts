/** What Ninu wishes for at the counter. */
import { type At, at, holder, middle } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { bubble, wishes } from '../guides/wish.ts';

// Kiwi, watermelon, apple, rock melon.
holder('Symbol22', middle('fggt', 0, 0, { scale: 0.79 }));
holder('Symbol23', middle('_313pngcopy', 0, 0, { scale: 0.8 }));
holder('Symbol24', middle('_314pngcopy', 0, 0, { scale: 0.74 }));
holder('Symbol25', middle('_315pngcopy', 0, 0, { scale: 0.75 }));

bubble('hintbubblestep7', 'Mc_hintbubblennu2step7');

const here = (symbol: ClipName, how = {}) => at(symbol, 457, -166, how);
const stars = (fruit: ClipName, scale: number) => here(fruit, { scale, show: 2 });

const bread = (show: number): At[] => [
  ...[
    [474, -160],
    [436, -160],
    [463, -170],
    [425, -170],
  ].map(([x, y], i) => at('breadcopy_1', x, y, { scale: 0.349, mirror: i % 2 === 1, show })),
  at('_254', 402, -178, { scale: 0.439 }),
];
const door = { scale: 0.66, pivot: [84, 0] } as const;
const cupboard = [at('_306', 455, -200, { ...door, mirror: true }), at('_306', 459, -200, door)];

const BITES = [
  [457, -157],
  [479, -165],
  [435, -165],
  [457, -174],
] as const;
/** Two stars of each fruit on a plate. */
const BUNCH = [
  ['applecopy', 462, -159],
  ['kiwicopy', 436, -163],
  ['watermeloncopy', 476, -170],
  ['rockmeloncopy', 444, -174],
] as const;

/** She, and what she is to do: press the cutter into this fruit. */
const cutting = (fruit: ClipName) => [
  at('Mc_Heartshapecuttercopy', 487, -171, { scale: 0.45 }),
  at(fruit, 487, -153, { scale: 0.56 }),
  at('NI_Normalstarcuter', 436, -156, { scale: 0.225, show: 0 }),
];
const front = at('NI_Normalbagcopy', 457, -156, { scale: 0.225, show: 0 });
const withFruit = at('Babystndstp5normalfuirt', 455, -160, { scale: 0.205, mirror: true, show: 0 });

wishes('Mc_hintbubblennu2step7', 39, {
  0: ['blank'],
  1: ['h_foodsheet', ...bread(2)],
  2: ['h_bakefoodsheet', ...bread(3)],
  3: [null, at('NI_Normalglose', 457, -156, { scale: 0.225, show: 0 })],
  4: [
    'h_openfridge',
    // As much of it as is seen over the counter
    at('_309', 430, -197, { scale: 0.31, colour: { saturation: 40, brightness: -12 } }),
    at('_308', 430, -197, { scale: 0.286, shadow: { colour: '#2f6f9a', blur: 3 } }),
  ],
  5: [null, here('fuirtplate')],
  6: ['h_apple', here('Symbol24')],
  7: ['h_pickapple', stars('apple', 2)],
  8: ['h_watermelon', here('Symbol23')],
  9: ['h_pickwatermelon', stars('watermelon_1', 2)],
  10: ['h_rockmelon', here('Symbol25')],
  11: ['h_pickrockmelon', stars('rockmelon', 2)],
  12: ['h_kiwi', here('Symbol22')],
  13: ['h_pickkiwi', stars('kiwi', 2)],
  14: ['h_openshelfdoor', ...cupboard],
  15: ['h_openshelfdoor1', ...cupboard],
  16: ['h_cuttingboard', here('ctingboard', { scale: 0.62, show: 0 })],
  17: ['h_cutter', here('Mc_Heartshapecuttercopy', { scale: 0.9 })],
  18: ['h_fruitbunch', ...BUNCH.map(([star, x, y]) => at(star, x, y, { scale: 1.05 })), here('dish', { scale: 1.05 })],
  19: ['h_stick', here('Woodskewer', { scale: [0.52, 0.8], turn: 7.2 })],
  20: ['h_tray', at('servestry', 449, -155, { scale: 1.2, show: 0 })],
  21: [
    'h_mini',
    ...BITES.map(([x, y]) => at('breadcopy24xfxvxf', x, y, { scale: 0.512 })),
    at('jkukuyk', 409, -186, { scale: 0.497 }),
  ],
  22: [null, here('fruitstickdropcopy', { scale: 0.6 })],
  23: ['h_glass', here('water_jughint', { scale: 1.45 })],
  24: ['h_water', here('water_jugcopy2', { scale: 0.7 })],
  25: ['h_chilli', at('chillybowl', 460, -160, { scale: 1.55, show: 0 })],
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
