/** What the mother says at the table: she greets Ninu, marvels at what smells so good, and praises it. */
import { at, from, loopFrom, pops, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { play, stop } from '../../library/sounding.ts';
import { chat } from '../ninu/speaking.ts';
import { HEART, leftTo, type Mother, mother, rightTo } from './mother.ts';
import { BAG, bag } from './mother-comes.ts';
import { atNinu, atPlate, joy, marvels } from './mother-eyes.ts';

/** Her words: on frame 8 they have grown, from `until` on they shrink. They go where she bends. */
function says(sentence: number, [x, y]: readonly [x: number, y: number], until: number): Mother {
  const last = until + 7;
  return {
    frames: last + 1,
    add: {
      words: at('texbnnu7', x, y, {
        scale: 0.59,
        mirror: true,
        show: sentence,
        with: 'face',
        ...pops('0-8', `${until}-${last}`, 0.3),
      }),
    },
  };
}
/** They move on these frames. */
const lips = (frames: string) => ({ 0: 0, [frames]: swap('lipsing', loopFrom(7)) });

/** She waves, bends down to put her bag beside her, and there she sees what is on the table. */
pose('Mom_D2', mother, says(4, [91.6, -36.9], 62), {
  add: { bag: at(bag, 60, 92, { with: 'handR', below: 'handR', on: '0-45', move: { 34: {}, 43: { dx: -4 } } }) },
  under: { bagDown: at(bag, BAG.x, BAG.y, { on: '46-69' }) },
  show: {
    handL: { 0: 3, 5: 0 },
    eyes: { 0: from(1), 8: swap(atNinu, from(10)), 36: swap(atPlate, from(7)), 47: swap(marvels, from(5)) },
    mouth: { ...lips('11-28'), 48: 2 },
  },
  move: {
    legs: { 34: {}, '43-47': { dy: 11.3, scale: [1.02, 0.867] }, 55: {} },
    head: {
      8: { turn: 7.3, ease: 1 },
      34: { turn: 7.3 },
      43: { turn: -4 },
      47: { turn: -10 },
      55: { turn: 2, dy: -2, ease: 1 },
      62: { turn: 4 },
      69: { turn: 5 },
    },
    body: { 34: {}, '43-47': { turn: 24, dy: 22 }, 55: { turn: 4, ease: 1 }, 62: { turn: 4 }, 69: {} },
    ...leftTo({ ...chat(8, 32, [-54, -4], [-40, -18]), '43-47': null, 56: [-1, -2], 62: [-1, -2], 69: HEART }),
    ...rightTo({ 34: null, '43-47': [80.6, 66.9], 55: null }),
  },
  scripts: { 8: () => play('momHi', 'momHiSND') },
  end: () => stop('momHiSND'),
});

/** Her hand on the right points at what is on the table; both are up in wonder. */
const THIS = [84, 50] as const;
const WHO = { left: [-56, 6], right: [82, 8] } as const;
/** She bends over the table and sniffs, her eyes shut. Who has cooked this? Her hands alone ask, for no voice is heard. */
pose('Mom_D2copy', mother, says(5, [91.6, -36.9], 62), {
  labels: { continuetalk: 39 },
  show: {
    handL: { 0: 3, '33-64': 0 },
    eyes: {
      0: from(3),
      5: swap('mom_eye_01', 6),
      24: swap(marvels, from(8)),
      37: swap(atNinu, from(7)),
      47: swap(marvels, from(10)),
      57: swap(atNinu, from(10)),
    },
    mouth: { 0: 0, '24-38': 4 },
  },
  move: {
    head: {
      0: { turn: 5 },
      ...chat(8, 24, { turn: 2, dy: 0 }, { turn: -7, dy: -4 }),
      30: { turn: 8 },
      39: { turn: -1 },
      '48-54': { turn: 9 },
      62: { turn: -1 },
      69: { turn: 5 },
    },
    body: {
      0: {},
      '9-20': { turn: 7 },
      29: { turn: 4, ease: 1 },
      39: { dy: -3 },
      '48-54': { turn: 3 },
      62: { dy: -3 },
      69: {},
    },
    ...leftTo({ '0-30': HEART, 39: WHO.left, '48-54': [-50, 18], 62: WHO.left, 69: HEART }),
    ...rightTo({ 20: null, '28-32': THIS, 39: WHO.right, '48-54': THIS, 62: WHO.right, 69: null }),
  },
  talk: { from: 39, to: 62, times: 2 },
  end: true,
});

/** Mmm! And thumbs up for the cook. At the table and in the closing scene. */
pose('Mom_D2copy2', mother, says(6, [90.6, -18.1], 65), {
  show: {
    handL: { 0: 3, 16: 8, 68: 3 },
    eyes: { 0: swap(joy), 17: swap(atNinu, from(7)), 65: swap(atNinu, from(1)) },
    mouth: lips('19-53'),
  },
  move: {
    head: {
      0: { turn: 5 },
      5: { turn: -5 },
      10: { turn: 3 },
      15: { turn: -4 },
      ...chat(19, 65, { turn: 7.3 }, { turn: 4 }),
      72: { turn: 5 },
    },
    handL: { 12: {}, 18: { turn: -30 }, 64: { turn: -30 }, 70: {} },
    ...leftTo({ 0: HEART, 12: [6, 30], ...chat(18, 62, [-60, 14], [-57, -4]), 72: HEART }),
  },
  scripts: { 8: () => play('momTasty', 'momTastySND'), 65: () => stop('momTastySND') },
  end: true,
});
