/** Pogo eats a chilli out of his foot. After the second he flies home. */
import { game, level5, play, stop } from '../../game/story.ts';
import { at } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { perched } from './parrot.ts';

const leans = { turn: -10, dx: -7, dy: 7 };

pose('chillyeating', perched, {
  frames: 98,
  add: { foot: at('bird_feetcopy', -44, 24, { on: '0-67', show: { 0: 0, 9: 1, 60: 2 } }) },
  show: {
    nearFoot: { '0-67': null, 68: 0 },
    beak: {
      0: 0,
      9: 4,
      16: 2,
      22: 5,
      27: 2,
      32: 5,
      37: 2,
      42: 5,
      51: 0,
      60: 4,
      67: 2,
      73: 5,
      78: 2,
      83: 5,
      88: 2,
      93: 5,
    },
  },
  move: {
    head: { 8: leans, 15: {}, 51: {}, 59: leans, 66: {} },
    nearLeg: {
      0: { turn: 94 },
      8: { turn: 104 },
      15: { turn: 94 },
      51: { turn: 94 },
      59: { turn: 113 },
      67: { turn: 35 },
      68: {},
    },
  },
  hushes: ['birdEatSND'],
  scripts: {
    0: () => void game.birdeatCount++,
    16: () => play('birdEat', 'birdEatSND'),
    51: () => stop('birdEatSND'),
    67: () => play('birdEat', 'birdEatSND'),
  },
  end() {
    stop('birdEatSND');
    if (game.birdeatCount === 1) level5.send('bird', 'normal');
    if (game.birdeatCount !== 2) return;
    play('flySound', 'flySND');
    level5.send('bird', 'goaway');
  },
});
