/** Ninu eats: quiches, each in two bites, and her fruit wand. */
import { game, level5, loop, play, stop } from '../../game/story.ts';
import { at, picker, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { front, leftTo, rightTo } from '../ninu/front.ts';

/** Whole, bitten, eaten. */
const bread = [
  at('_245', -18, -4, { scale: 0.626 }),
  at('_243', -13, -10, { scale: 0.362 }),
  at('_244', -24, -25, { scale: 0.626 }),
];
picker('breadcopy3', 3, { '0-1': bread });

picker('fruitstickdropcopy2', 3, { '0-2': 'fruitstickdropcopy' });

const chews = '19-23 29-33 39-45 65-69 75-79 85-91';
pose('NI_eatquince', front, {
  frames: 93,
  add: {
    bite: at('breadcopy3', -66, 30, { with: 'handL', below: 'handL', on: '0-55', show: { 0: 0, 9: 1, 55: 2 } }),
  },
  show: { mouth: { 0: 7, 9: 1, 15: 8, [chews]: 1, '46-54': 7, '55-60': 1 }, eyes: { 0: swap('NIeyedown', 0), 15: 0 } },
  move: {
    ...leftTo({ 0: [-66, 44], 9: [-26, 16], '15-46': [-66, 44], 55: [-26, 16], 61: null }),
    head: { 9: { turn: 7.2 }, 15: {}, 46: {}, 55: { turn: 7.2 }, 61: {} },
  },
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
