/** Ninu at the start of the day looks at Remy, speaks, or thinks. Never seen in play. */
import { at, pops, swap } from '../../../library/clips.ts';
import type { ClipName } from '../../../library/names.ts';
import type { Show, Times } from '../../../library/place.ts';
import { pose } from '../../../library/pose.ts';
import { farTo, nearTo, turned } from '../../ninu/turned.ts';
import { calm } from '../../ninu/turned-moods.ts';

/**
 * Both eyes change together. says() and the head-shaking pose spread this into their own show,
 * where a later eye key would override it.
 */
const atRemy = { farEye: swap('Eyebkink_Look_at_Remy'), nearEye: swap('Eyeblink_Look_at_Remy') };
pose('Babystnd34norma_look_at_Remy', turned, calm, { show: atRemy });

/** Beside her head, on the side that she looks to. */
const words = (line: number, shrink: string) =>
  at('Mc_Ninu_Text_Step3', -86.5, -53.3, { scale: 0.73, show: line, ...pops('0-6', shrink, 0.51) });

/** She nods, lifts her hand beside her chin and says a line. */
function says(name: ClipName, line: number, mouth: Times<Show>, hand: readonly [x: number, y: number]) {
  // Timings hang together: the far hand dips by 7, reaches its given point by 15, rests there to
  // 40 and is let go by 47. Hand picture 5 shows from 9 to 39, only while the arm is up, and the
  // words shrink on the last frames, 50 to 56 of 57.
  pose(name, turned, {
    frames: 57,
    add: { words: words(line, '50-56') },
    show: { ...atRemy, mouth, farHand: { 0: 8, '9-39': 5 } },
    move: {
      head: { 7: { turn: -1.4, dy: 4, ease: -0.31 }, 15: { turn: 2.7, dy: -3, ease: 1 }, 21: { ease: 0.7 } },
      dress: { 7: { dy: 1, ease: -0.31 }, 15: { dy: -2, ease: 1 }, 21: { ease: 0.7 } },
      ...farTo({ 7: [-87, 78], 15: hand, 40: hand, 47: null }),
      wholeNear: { 7: { turn: -3 }, 15: { turn: -8, ease: 1 }, 40: { turn: -8 }, 47: {} },
    },
  });
}
/**
 * Mouth pictures by frame. Integer keys are sorted in JavaScript, so the 34 that Lets_go adds
 * falls between 28 and 40: mouth 4 from 28, 9 from 34, 0 from 40.
 */
const wait = { 0: 0, 7: 4, 15: 0, 21: 9, 28: 4, 40: 0 };
says('Babystnd34_Say_wait_i_feed_you', 3, wait, [-89.1, 43]);
says('Babystnd34_Say_u_want_spoon_', 1, { 0: 0, 7: 4, 15: 9, 21: 4, 28: 0, 34: 4, 40: 0 }, [-109.6, 38.7]);
says('Babystnd34_Say_Lets_go', 4, { ...wait, 34: 9 }, [-106.8, 41.5]);

// Not made by says(), as it has a bubble clip of its own and her eyes stay as calm has them. The
// hand is let go by 33, before the words begin to shrink at 36.
pose('Babystnd34_Say_sweetdream', turned, {
  frames: 43,
  add: { words: at('Mc_Ninu_Text_Step4', -96.2, -53.3, { scale: 0.73, ...pops('0-6', '36-42', 0.53, 1) }) },
  show: { mouth: { 0: 0, '7-14': 4 } },
  move: {
    head: { 7: { turn: -1.4, dy: 4, ease: -0.31 }, 15: { turn: 2.7, dy: -3, ease: 1 }, 21: {} },
    ...farTo({ 7: [-87.6, 79.8], 15: [-93.1, 25.2], 21: [-95.3, 32.7], 26: [-95.3, 32.7], 33: null }),
  },
});

/** She leans aside and wags her finger. */
const wag = Object.fromEntries([19, 23, 27, 31, 35, 39].map((frame, i) => [frame, { turn: i % 2 ? 0 : 22 }]));
// The wag gives turn 22 at 19, 27 and 35, and 0 at 23, 31 and 39, so it ends level before the key
// at 43. The arm rests from 15 to 39 meanwhile, so only the hand swings.
pose('Babystnd34_Say_No_Animation', turned, {
  frames: 53,
  add: { words: words(2, '46-52') },
  show: { ...atRemy, nearHand: { 0: 0, '6-42': 10 } },
  move: {
    head: {
      6: { turn: -3.9, ease: -0.47 },
      15: { turn: -10.6, dx: -12, ease: 1 },
      39: { turn: -10.6, dx: -12 },
      48: { ease: 1 },
    },
    ...nearTo({ 5: [19.5, 100.9], 15: [-20, 74], 39: [-20, 74], 48: null }),
    nearHand: { 15: {}, ...wag, 43: {} },
  },
  front: ['near'],
});

/** Her hand is at her chin, her head sways. */
pose('Babysitt_Think_Step3', turned, {
  frames: 20,
  show: { nearHand: 10 },
  move: {
    head: { 0: { turn: -2.5 }, 9: { turn: 1.3 }, 19: { turn: -2.5 } },
    ...nearTo({ 0: [50, 34], 9: [48, 35], 19: [50, 34] }),
  },
  front: ['near'],
});
