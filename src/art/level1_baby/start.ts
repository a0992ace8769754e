/** Ninu at the start of the day, turned to the room: calm, watching, fretting, sobbing. */

import { swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { type Pose, pose } from '../../library/pose.ts';
import { turned } from '../baby_shared/turned.ts';

/**
 * Part and group names are taken from `turned` itself, so the moves below are typed against the
 * figure they drive and no second list of names has to be kept.
 */
type Turned = typeof turned;
type Part = keyof Turned['parts'];
type Move = Pose<Part, keyof Turned['groups']>['move'];

/** She looks with these eyes, and says nothing with this mouth. */
const face = (near: ClipName, far: ClipName, mouth: number) => ({
  nearEye: swap(near),
  farEye: swap(far),
  mouth,
});

/** A gentle sway. */
const sway: Move = { head: { 11: { turn: 2.2 }, 23: {} }, body: { 11: { dy: -1 }, 23: {} } };
/** She lifts her head and draws breath. */
const lift: Move = { head: { 12: { turn: 1.2, dy: -1.2 }, 24: {} }, body: { 12: { dy: -1.9 }, 24: {} } };
/**
 * The four poses at the end of the file add this to `show`; the four before them keep the legs
 * that `turned` brings.
 */
const legs = { legs: swap('legs') };

// The last key of a move is the pose's last frame, `frames - 1`: `sway` ends at 23 of 24 frames,
// `lift` at 24 of 25. Its empty value brings the part back to rest, so the next round starts
// without a jerk. Change one number and the other must follow.
pose('Babystnd34normal', turned, { frames: 24, move: sway });
pose('Babystnd34watch', turned, { frames: 25, show: face('Eyeblinkwacth1', 'Eyebkinkwatch', 1), move: lift });
pose('Babystnd34tense', turned, {
  frames: 25,
  show: face('Eyeblinkwacthtense1', 'Eyebkinkwatchtense', 3),
  move: lift,
});
// Head, mouth and body share the keys 9 and 19, so that each sob moves all three at once.
pose('Babystnd34sobing', turned, {
  frames: 20,
  show: face('Eyeblinksobbing1', 'Eyebkinksobbing', 3),
  rest: { mouth: { scale: [1.455, 1.278] } },
  move: {
    head: { 9: { turn: 2.5, dy: -1.5 }, 19: {} },
    mouth: { 9: { scale: [1.455, 1.09] }, 19: {} },
    body: { 9: { dy: -2.6 }, 19: {} },
  },
});

// Never seen in play.
pose('Babystnd34norma_look_at_Remy', turned, {
  frames: 24,
  show: { ...face('Eyeblink_Look_at_Remy', 'Eyebkink_Look_at_Remy', 0), ...legs },
  move: sway,
});
pose('Babystnd34laugh', turned, {
  frames: 13,
  show: { mouth: 1, ...legs },
  move: { head: { 6: { turn: 3.2, dy: -1 }, 12: {} }, body: { 6: { dy: -2.5 }, 12: {} } },
});
// `rest` does the large turns that bring the arms up, 118 and -150; the moves only shake them by
// 14 in opposite senses, out at frame 4 and back at 8. `front` lists both arms, as they are raised
// before the rest of her.
pose('Babystnd34cry', turned, {
  frames: 9,
  show: {
    ...face('Eye01copy', 'Eye02copy', 2),
    nearHand: 1,
    farHand: 1,
    farForearm: 3,
    farArm: swap('barm_1', 4),
    ...legs,
  },
  rest: { near: { turn: 118 }, far: { turn: -150 } },
  move: { near: { 4: { turn: -14 }, 8: {} }, far: { 4: { turn: 14 }, 8: {} }, head: { 4: { turn: 3 }, 8: {} } },
  front: ['near', 'far'],
});
pose('Babystnd34claping', turned, {
  frames: 11,
  show: { mouth: 5, nearHand: 9, farHand: 5, farArm: swap('barm_1', 4), ...legs },
  rest: { near: { turn: 92 }, far: { turn: -130 } },
  move: { near: { 5: { turn: 12 }, 10: {} }, far: { 5: { turn: -12 }, 10: {} }, head: { 5: { turn: 4 }, 10: {} } },
  front: ['near', 'far'],
});
