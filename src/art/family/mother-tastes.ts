/** The mother tastes what Ninu has cooked: at the table, and again in the closing scene. */
import { at, drawing, from, swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { How, Move, Times } from '../../library/place.ts';
import { pose } from '../../library/pose.ts';
import { play, stop } from '../../library/sounding.ts';
import { chat } from '../ninu/speaking.ts';
import { HEART, leftTo, mother } from './mother.ts';
import { atPlate, moved } from './mother-eyes.ts';

const tear = drawing(0, 0, {
  path: 'M0 -4C2 0 3 2 3 3.5A3 3 0 0 1 -3 3.5C-3 2 -2 0 0 -4Z',
  fill: '#d6eefa',
  stroke: '#69b4de',
  width: 0.8,
}).symbol;
const shut = swap('mom_eye_01', 6);
/** Where her hand and the bite are: as it is given to her, before her chest, and at her mouth. */
const GIVEN = { hand: [20, 46], bite: { x: 40, y: 40 } } as const;
const HELD = { hand: [10, 18], bite: { x: 30, y: 6.6 } } as const;
const AT_MOUTH = { hand: [1, 1], bite: { x: 21.5, y: -12.9 } } as const;
const bends = { turn: 7.7, dx: 1.2, dy: 5.8 };

/** Two bites, each taken with her eyes shut; then she looks at Ninu, moved, a hand on her heart, and it flies. */
function tastes(name: ClipName, flies: Times<Move>, how: How = {}): void {
  pose(name, mother, {
    frames: 96,
    add: {
      heart: at('Mc_Baloon11', 26, 14, {
        ...how,
        on: '66-95',
        move: {
          66: { scale: [0.05, 0.04], jump: true },
          ...flies,
        },
      }),
      tear: at(tear, 1, -50, { with: 'head', on: '74-95', move: { 74: { grow: 0 }, 82: {}, 95: { dx: 1, dy: 9 } } }),
      bite: at('breadcopy3', 0, 0, {
        scale: 0.6,
        below: 'handL',
        on: '0-55',
        show: { 0: 0, 9: 1 },
        move: { 0: GIVEN.bite, 9: AT_MOUTH.bite, '15-47': HELD.bite, 55: AT_MOUTH.bite },
      }),
    },
    show: {
      mouth: {
        '0-8 47-55': swap('lipsing', 9),
        '9-14 56-63': swap('lipsing', 0),
        '15-19 25-29 35-39 64-68 74-78': swap('lipsing', 11),
        // Her tear is one of joy.
        '20-24 30-34 40-46 69-73 79-95': swap('lipsing', 5),
      },
      eyes: { 0: swap(atPlate, from(10)), 9: shut, 42: swap(atPlate, from(7)), 56: shut, 66: swap(moved, from(7)) },
      handL: { 0: 7, 56: 3 },
    },
    move: {
      head: { 9: bends, ...chat(15, 45, {}, { turn: -4 }), 55: bends, 64: {}, 72: { turn: 5 }, 95: { turn: 7 } },
      ...leftTo({ 0: GIVEN.hand, 9: AT_MOUTH.hand, '15-47': HELD.hand, 55: AT_MOUTH.hand, 64: HEART }),
    },
    front: ['left'],
    hushes: ['eatSND'],
    scripts: {
      0: () => stop('momTastySND'),
      15: () => play('eatSound', 'eatSND'),
      47: () => stop('eatSND'),
      64: () => play('eatSound', 'eatSND'),
    },
    end: () => stop('eatSND'),
  });
}
/** Over to Ninu, who then hops for joy. Its way is as long as the stage is wide. */
const over: Times<Move> = {
  74: { x: 66, y: 8, scale: [0.25, 0.2], turn: -12, ease: 1 },
  84: { x: 108, y: -14, scale: [0.29, 0.23], turn: 10 },
  95: { x: 170, y: 34, scale: [0.22, 0.17] },
};
tastes('Mom_eat', over, { stretches: false });
/** Ninu is near, and would hide it: it rises between them. */
const up: Times<Move> = {
  74: { x: 80, y: -24, scale: [0.25, 0.2], turn: 12, ease: 1 },
  84: { x: 100, y: -60, scale: [0.29, 0.23], turn: -8 },
  95: { x: 94, y: -100, scale: [0.33, 0.26], alpha: 0 },
};
tastes('Mom_eatcopy', up);
