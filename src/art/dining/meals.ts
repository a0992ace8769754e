/** Ninu eats: quiches, each in two bites, and her fruit wand. */
import { game, level5, loop, play, stop } from '../../game/story.ts';
import { at, drawing, picker } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { front, leftTo, rightTo } from '../ninu/front.ts';
import { eats } from './eating.ts';

/** Whole, bitten, eaten. */
const quiche = [
  at('_245', -18, -4, { scale: 0.626 }),
  at('_243', -13, -10, { scale: 0.362 }),
  at('_244', -24, -25, { scale: 0.626 }),
];
const teeth = 'M-6 -23A8 8 0 0 0 1 -12A8 8 0 0 0 12 -6A8 8 0 0 0 18 -5';
picker(
  'breadcopy3',
  3,
  {
    0: quiche,
    1: [
      drawing(
        0,
        0,
        { path: teeth, stroke: '#fff0cf', width: 4 },
        { path: teeth, stroke: '#a8692f', width: 1.4 },
        { mask: 'rest' },
      ),
      ...quiche.map(part => ({ ...part, how: { ...part.how, mask: 'rest', as: `${part.symbol} bitten` } })),
    ],
  },
  { masks: { rest: `${teeth}H60V40H-60V-60H-6Z` } },
);

picker('fruitstickdropcopy2', 3, { '0-2': 'fruitstickdropcopy' });

/** From the plate to her mouth, back, and up again for the rest. */
const holds = { wholeLeft: { turn: 4 }, left: { turn: -128 } };
const reaches = { wholeLeft: { dx: 12, dy: -6 }, left: { turn: -138, scale: [1, 1.25] } } as const;
pose('NI_eatquince', front, eats([0, 9, 15, 46], [46, 55, 61, 92]), {
  add: {
    bite: at('breadcopy3', -22, 22, { scale: 0.9, with: 'handL', on: '0-55', show: { 0: 0, 9: 1, 55: 2 } }),
  },
  show: { handL: { 0: 34, 61: 0 } },
  move: {
    wholeLeft: { 0: holds.wholeLeft, 9: reaches.wholeLeft, '15-46': holds.wholeLeft, 55: reaches.wholeLeft, 61: {} },
    left: { 0: holds.left, 9: reaches.left, '15-46': holds.left, 55: reaches.left, 61: {} },
  },
  front: ['left'],
  hushes: ['eatSND'],
  scripts: { 15: () => play('eatSound', 'eatSND'), 46: () => stop('eatSND'), 61: () => play('eatSound', 'eatSND') },
  end() {
    stop('eatSND');
    if (game.askCount === 1) {
      play('yummySound', 'yummySND');
      level5.send('ninu2', 'yummy');
    } else {
      loop('LaughSound', 'laughSND');
      level5.send('ninu2', 'laugh');
    }
  },
});

pose('NI_fruiteat', front, {
  frames: 114,
  add: { wand: at('fruitstickdropcopy2', -6, 60, { with: 'handL', below: 'handL', show: { 0: 0, 8: 1, 64: 2 } }) },
  show: { mouth: { 0: 7, 8: 1 } },
  move: {
    ...leftTo({ 0: [-34, 60], 8: [-30, 30], '15-56': [-34, 60], 64: [-30, 30], 71: [-34, 60] }),
    ...rightTo({ 0: [30, 90], 8: [34, 60], '15-56': [30, 90], 64: [34, 60], 71: [30, 90] }),
  },
  hushes: ['eatSND'],
  scripts: { 15: () => loop('eatSound', 'eatSND') },
  end() {
    stop('eatSND');
    level5.send('mom2', 'comein');
    game.responseTime = 0;
    level5.send('ninu2', 'normal');
  },
});
