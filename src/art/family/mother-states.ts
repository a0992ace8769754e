/** How the mother waits, listens and rejoices, and her states. */
import { at, stateClip, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { HEART, leftTo, type Mother, mother, rightTo } from './mother.ts';
import { BAG, bag } from './mother-comes.ts';
import { atNinu, joy, longing } from './mother-eyes.ts';

const breathes = { head: { 13: { turn: -3.2 }, 26: {} }, body: { 13: { dy: -0.8 }, 26: {} } } satisfies Mother['move'];

/** She would like to taste what smells so good. */
pose('Mom_normalcopy', mother, {
  frames: 27,
  show: { eyes: swap(longing) },
  move: { ...breathes, ...leftTo({ 0: [22, 50] }) },
});
/** How hungry she is! She rubs her belly. */
pose('Mom_tense', mother, {
  frames: 25,
  show: { mouth: 4, eyes: swap('mom_eye_01sad') },
  move: {
    head: { 12: { turn: -2.1 }, 24: {} },
    body: { 12: { dy: -0.6 }, 24: {} },
    ...leftTo({ 0: [12, 50], 6: [22, 46], 12: [26, 52], 18: [18, 56], 24: [12, 50] }),
  },
});
/** She listens to Ninu, a hand on her heart. */
pose('Mom_normallookninucopy', mother, {
  frames: 27,
  show: { eyes: swap(atNinu) },
  rest: { head: { turn: 5 } },
  move: { ...breathes, ...leftTo({ 0: HEART }) },
});
/** Come into my arms! */
pose('Mom_happycopy', mother, {
  frames: 19,
  add: {
    heart1: at('Heart001', 92, -44, { scale: 0.5, turn: 10 }),
    heart2: at('Heart001', -44, -10, { scale: 0.4, mirror: true }),
  },
  show: { mouth: 2, eyes: swap(joy), handL: 0 },
  rest: { legs: { turn: 3, dx: 4 }, body: { dx: 9 }, head: { turn: 3 } },
  move: {
    body: { 0: { turn: 8 }, 4: { turn: 9, dy: -2 }, 9: { turn: 8 }, 14: { turn: 9, dy: -2 }, 18: { turn: 8 } },
    ...leftTo({ 0: [-58, 16], 9: [-54, 4], 18: [-58, 16] }),
    ...rightTo({ 0: [92, 14], 9: [88, 2], 18: [92, 14] }),
  },
});

stateClip(
  'Mc_momstep4table',
  {
    normal: 'Mom_normalcopy',
    lookninu: 'Mom_normallookninu',
    laugh: 'Mom_happy',
    tense: 'Mom_tense',
    sayhi: 'Mom_D2',
    askninu: 'Mom_D2copy',
    eat: 'Mom_eat',
    tasty: 'Mom_D2copy2',
    comein: at('momin', 6.4, 70.5),
    '#9': at('momnnunear', 6.4, 70.5),
    blank: null,
  },
  {
    at: { x: -2.4, y: 0 },
    over: { mhit: at('hit', 8.7, 7.9, { scale: [0.257, 0.434] }) },
    under: {
      shadow: at('_66', -34, 224, { scale: [0.366, 0.514] }),
      // She has put it down when she greeted Ninu.
      bag: at(bag, BAG.x - 2.4, BAG.y),
    },
    without: { shadow: ['comein', '#9'], bag: ['comein', 'sayhi', '#9'] },
  },
);
