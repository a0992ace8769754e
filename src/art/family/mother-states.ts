/** How the mother waits, listens and rejoices, and her states. */
import { at, stateClip, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { HEART, leftTo, type Mother, mother, rightTo } from './mother.ts';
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
/** She hugs herself, as she would like to hug them all. */
pose('Mom_happycopy', mother, {
  frames: 19,
  add: {
    heart1: at('Heart001', 62, -20, { scale: 0.5, turn: 10 }),
    heart2: at('Heart001', -44, -10, { scale: 0.4, mirror: true }),
  },
  show: { mouth: 2, eyes: swap(joy) },
  move: {
    head: { 9: { turn: -4, dy: -1 }, 18: {} },
    body: { 4: { turn: 1.5, dy: -2 }, 9: {}, 14: { turn: -1.5, dy: -2 }, 18: {} },
    ...leftTo({ 0: [26, 24] }),
    ...rightTo({ 0: [-10, 30] }),
  },
  front: ['right', 'left'],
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
    under: { shadow: at('_66', -34, 224, { scale: [0.366, 0.514] }) },
    without: { mhit: ['blank'], shadow: ['comein', '#9', 'blank'] },
  },
);
