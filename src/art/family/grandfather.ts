/** The grandfather: his figure, how he stands and laughs, comes in, and answers the grandmother. */
import { at, from, loopFrom, pops, stateClip, swap } from '../../library/clips.ts';
import { pose, rig } from '../../library/pose.ts';
import { play } from '../../library/sounding.ts';
import { hurriesIn } from './hurry.ts';

/**
 * The same points place the limb pictures in the parts and are the centres that the rig's arm
 * groups turn about. So each joint is written down once: were a centre to differ from the place of
 * its picture, the limb would slide out of its socket as it turns. The far side is the near one
 * with x negated.
 */
const near = { shoulder: [-78, -88], elbow: [-103, -18], wrist: [-107, 46] } as const;
const far = { shoulder: [78, -88], elbow: [103, -18], wrist: [107, 46] } as const;

/**
 * Listed from front to back: nose, mouth and eyes before the face, the far arm behind the jacket,
 * the shadow last. Changing the order changes what covers what. The keys are also the names by
 * which groups and poses reach a part.
 */
const parts = {
  nose: at('dwdww', 4.5, -145),
  mouth: at('lipsasas', 4.5, -139),
  farEye: at('mc_eye003', 35, -184, { scale: 1.18 }),
  nearEye: at('mc_eye005', -25, -184, { scale: 1.18 }),
  face: at('faceeeee', 0, -128),
  hand: at('gphand', ...near.wrist, { turn: 6 }),
  forearm: at('sasasa', ...near.elbow, { turn: 3.5 }),
  jacket: at('gjacket2tshcopy', 0, -126),
  arm: at('armmtsh', ...near.shoulder, { turn: 19 }),
  legs: at('gpleg', 0, 84, { show: 0 }),
  farHand: at('gphand', ...far.wrist, { turn: -6, mirror: true }),
  farForearm: at('sasasa', ...far.elbow, { turn: -3.5, mirror: true }),
  farArm: at('armmtsh', ...far.shoulder, { turn: -19, mirror: true }),
  shadow: at('gshadow', -4, 267, { scale: [2.45, 2] }),
};
const whole = Object.keys(parts) as (keyof typeof parts)[];

/** He faces right here, and left on stage: near is what is near to us. */
const grandpa = rig(parts, {
  /** About the neck. */
  head: { about: [0, -130], parts: ['nose', 'mouth', 'farEye', 'nearEye', 'face'] },
  /** Forearm and hand about the elbow, and the whole arm about the shoulder. */
  lowerNear: { about: near.elbow, parts: ['hand', 'forearm'] },
  near: { about: near.shoulder, parts: ['hand', 'forearm', 'arm'] },
  far: { about: far.shoulder, parts: ['farHand', 'farForearm', 'farArm'] },
  /** All above his legs, and all of him about his feet. */
  body: { about: [0, 84], parts: whole.filter(part => part !== 'legs' && part !== 'shadow') },
  all: { about: [0, 262], parts: whole },
});

// The empty step at frame 24 leads each group back to rest, so the last of the 25 frames meets the
// first without a jump.
pose('GPstandnormalstep03', grandpa, {
  frames: 25,
  move: {
    head: { 12: { turn: 2.5, dy: -1.5 }, 24: {} },
    jacket: { 12: { dy: -1, scale: [1.01, 1.01] }, 24: {} },
    near: { 12: { dy: -1, turn: 1.5 }, 24: {} },
    far: { 12: { dy: -1, turn: -1.5 }, 24: {} },
  },
});

// The mouth is held on frame 10 of the "Okay!" lips, a wide one. The head belongs to the body too,
// so its own rise of 5 comes on top of the body's 3, while legs and shadow stay put.
pose('GPstandlaugh', grandpa, {
  frames: 13,
  show: { mouth: swap('lipsasascopy', 10) },
  move: {
    head: { 6: { turn: -3, dy: -5 }, 12: {} },
    body: { 6: { dy: -3 }, 12: {} },
    near: { 6: { turn: 4 }, 12: {} },
    far: { 6: { turn: -4 }, 12: {} },
  },
});

/** He leans to her, and lifts a hand: "Okay!" */
pose('GPstandhello', grandpa, {
  frames: 50,
  add: {
    words: at('Mc_txtgranny', 70.6, -241.3, { scale: 0.44, mirror: true, show: 4, ...pops('0-7', '42-49', 0.3) }),
  },
  show: {
    mouth: { 0: swap('lipsasascopy', 0), 7: swap('lipsasascopy', from(0)) },
    farEye: { 0: from(7), 7: swap('mc_eye003copy2', 7), 42: swap('mc_eye003copy2', from(7)), 49: 7 },
    nearEye: { 0: from(7), 7: swap('mc_eye005copy2', 7), 42: swap('mc_eye005copy2', from(7)), 49: 7 },
  },
  move: {
    head: {
      7: { turn: 5.2 },
      12: { turn: 8 },
      17: { turn: 5.2 },
      22: { turn: 8 },
      27: { turn: 5.2 },
      42: { turn: 5.2 },
      49: {},
    },
    near: { '8-41': { turn: 14 }, 49: {} },
    lowerNear: {
      8: { turn: 140 },
      14: { turn: 152 },
      20: { turn: 138 },
      26: { turn: 152 },
      32: { turn: 140 },
      41: { turn: 140 },
      49: {},
    },
    far: { '7-42': { turn: -2 }, 49: {} },
  },
  scripts: { 7: () => play('grandpaOk', 'grandpaOkSND') },
  end: true,
});

/**
 * Negative, so he starts 571 units to the left and leans forward by +9 degrees; by frame 3 about
 * 251 units are left, by frame 6 about 63. The state clip mirrors him, so on stage he comes from
 * the right.
 */
const { all, body, arms } = hurriesIn(-571);
// Both arms take the same keys and swing together. The walk repeats after six frames, in time with
// the body's bob of three.
pose('grandfacome', grandpa, {
  frames: 11,
  show: { legs: loopFrom(0) },
  move: { all, body, near: arms, far: arms },
  end: true,
});

// The mirroring here applies to all his poses, which is why GPstandhello mirrors its words once
// more: turned twice, they can be read.
stateClip(
  'Mc_Grandpains4',
  {
    normal: 'GPstandnormalstep03',
    laugh: 'GPstandlaugh',
    comein: 'grandfacome',
    ok: 'GPstandhello',
    blank: null,
  },
  { at: { x: -1.7, y: -1, scale: 0.567, mirror: true } },
);
