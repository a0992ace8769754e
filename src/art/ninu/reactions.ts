/** Ninu claps, thinks, praises the child, cheers and looks down. */
import { at, from, itself, shape, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { play, stop } from '../../library/sounding.ts';
import { lettered } from '../../library/words.ts';
import { both, front } from './front.ts';

/** Both palms meet in front of her chest; apart, the forearms point to us and are short. */
export const clapping = {
  frames: 11,
  show: { mouth: 7, handL: 7, handR: 5 },
  rest: both({
    wholeLeft: { turn: 16, dx: -4 },
    left: { turn: -106, scale: [1, 0.62] },
    handL: { turn: -30, scale: [1, 1.5] },
  }),
  move: {
    head: { 5: { turn: 2.3, dy: -2 }, 10: {} },
    body: { 5: { dy: -3 }, 10: {} },
    ...both({
      wholeLeft: { 5: { turn: -10, dx: 4, ease: -1 }, 10: {} },
      left: { 5: { turn: 20, scale: 1, ease: -1 }, 10: {} },
      handL: { 5: { turn: -20, scale: 1, ease: -1 }, 10: {} },
    }),
  },
  front: ['head'],
} as const;

// Frames 0 and 10 are the same posture, so the three rounds join without a jerk. Moves come on top
// of `rest`: at 5 the left arm is turned by 16 - 10 = 6 degrees and its dx is -4 + 4 = 0.
pose('NI_clap', front, { ...clapping, times: [3, 'clapCount'], end: true });

/** A finger taps at the chin. */
pose('NI_Think2', front, {
  frames: 20,
  show: { eyes: swap('NIeyethink'), handL: 14 },
  rest: { wholeLeft: { turn: -6 }, left: { turn: -146 }, handL: { turn: 14 } },
  move: {
    head: { 9: { turn: -3.7 }, 19: {} },
    body: { 10: { dy: -1.5 }, 19: {} },
    left: { 9: { turn: -4 }, 19: {} },
    handL: { 4: { turn: -7 }, 7: { turn: 3 }, 10: { turn: -7 }, 13: { turn: 3 }, 16: { turn: -4 }, 19: {} },
  },
  front: ['left'],
  times: [3, 'thinkCount'],
  end: true,
});

// The hand belongs to the group `left` and is shortened with the forearm; its own 1.5 makes up for
// that, as 0.66 × 1.5 is about 1. If one of the two changes, the other must too. The forearm
// swings from 100 - 12 = 88 degrees at 3 to 112 at 8, and is back at 100 on 18, where the second
// round can begin.
pose('NI_Nice2', front, {
  frames: 19,
  show: { mouth: swap('Babymouth01lipss', itself), handL: 28, eyes: { 0: itself, 9: 0 } },
  rest: { wholeLeft: { turn: 8 }, left: { turn: 100, scale: [1, 0.66] }, handL: { turn: -8, scale: [1, 1.5] } },
  move: {
    head: { 3: { turn: -1 }, 9: { turn: 5.7, ease: 1 }, 18: {} },
    body: { 3: { dy: 1.5 }, 9: { dy: -2.5, ease: 1 }, 18: {} },
    // The thumb comes towards us.
    left: { 3: { turn: -12 }, 8: { turn: 12, ease: 1 }, 18: {} },
    handL: { 3: {}, 8: { grow: 1.2, turn: 6, ease: 1 }, 13: { grow: 1.15 }, 18: {} },
  },
  times: [2, 'niceCount'],
  end: true,
});

/** She crouches, throws her arms up, and a blue "Hurray!" flies off. */
pose('NIhurry', front, {
  frames: 35,
  add: {
    badge: at('Symbol5copy', 30, -16, {
      on: '7-26',
      move: {
        7: { scale: 0.206, alpha: 0, turn: 26, jump: true },
        14: { x: 172, y: -136, turn: 6, ease: 1 },
        22: { x: 178, y: -150, turn: 6, grow: 1.09 },
        26: { x: 180, y: -158, turn: 6, grow: 1.16, alpha: 0 },
      },
    }),
  },
  show: { handL: 2, handR: 2, mouth: { 0: 7, 7: 16, 14: 7 } },
  move: {
    head: { 5: { dy: 3 }, 14: { turn: 4.4, dy: -3, ease: 1 }, 27: {} },
    body: { 5: { dy: 6 }, 11: { dy: -8, ease: 1 }, 16: {}, 21: { dy: -5 }, 27: {} },
    ...both({
      wholeLeft: { 5: { turn: -4 }, 11: { turn: 52, ease: 1 }, 27: { turn: 40 } },
      left: {
        0: { turn: 60, scale: [1, 0.8] },
        5: { turn: 84, scale: [1, 0.66] },
        11: { turn: 106, ease: 1 },
        16: { turn: 90 },
        21: { turn: 108 },
        27: { turn: 92 },
      },
      handL: { 5: { turn: 20 }, 13: { turn: 14 }, 18: { turn: -12 }, 23: { turn: 14 }, 27: {} },
    }),
  },
  front: ['head'],
  scripts: { 7: () => play('hurraySound', 'hurraySND') },
  // Stops the handle that the script started at 7, together with the badge and the open mouth. It
  // is not among the sounds that hush.ts ends when a mood begins.
  end: () => stop('hurraySND'),
});

/**
 * One outline serves both layers below, so border and letters can't drift apart when the text or
 * size changes.
 */
const hurray = lettered('Hurray!', 56);
// A stroke lies half on either side of its path: of the 16, 8 stand outside the letters as the
// blue border, and the other 8 fall within the area of the white fill.
shape('Symbol5copy', { path: hurray, stroke: '#0066CC', width: 16 }, { path: hurray, fill: '#ffffff' });

// She looks down from 9 to 30 with head and body held still, and NIeyedown stays on its first
// frame until 30, when it plays as she looks up. The mouth rests at half size for picture 7. For
// the calm picture 1 the move doubles it, 0.5 × 2 = 1, and `jump` makes the size change at 9 and
// 39 at once, on the frames where the picture changes, so no wrongly sized mouth is seen between.
pose('NI_lookdown', front, {
  frames: 40,
  show: {
    eyes: { 0: from(1), '9-29': swap('NIeyedown', 0), '30-38': swap('NIeyedown', from(0)), 39: from(1) },
    mouth: { 0: 1, '9-38': 7 },
  },
  rest: { mouth: { grow: 0.5 } },
  move: {
    head: { 9: { turn: -6.2, dy: 3 }, 30: { turn: -6.2, dy: 3 }, 39: {} },
    body: { 9: { dy: 1.5 }, 30: { dy: 1.5 }, 39: {} },
    mouth: { 0: { grow: 2 }, 9: { jump: true }, 39: { grow: 2, jump: true } },
  },
  end: true,
});

// Unlike NI_lookdown she doesn't bow her head here: the eyes alone look down, while head and body
// sway out until 12 and are back at rest on the last frame, 24.
pose('NI_Normalbaglookdown', front, {
  frames: 25,
  show: { eyes: swap('NIeyedown') },
  move: { head: { 12: { turn: 2.7 }, 24: {} }, body: { 12: { dy: -1.2 }, 24: {} } },
  end: true,
});
