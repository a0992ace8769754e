/** The rabbit: its parts at rest, how it sits, breathes and looks, and its states. */
import { at, from, stateClip, swap } from '../../library/clips.ts';
import { type Pose, pose, rig } from '../../library/pose.ts';
import { glad } from './rabbit-parts.ts';

/**
 * Listed from front to back: the near legs lie over the body, the far ones under it. The keys are
 * the names that poses use in `show`, `move` and `below`, so renaming one means changing the poses
 * too.
 */
const parts = {
  nearHind: at('Mc_Rabbit_back_leg', 38.1, 59, { show: 0 }),
  nearFront: at('Mc_Rabbit_frontleg', -9.1, 77.6, { turn: 4, show: 0 }),
  nearEar: at('Mc_Rabbit_ear', -12.7, -31.8, { scale: 1.02 }),
  mouth: at('Mc_Rabbit_lip', -39.6, 14.2, { show: 0 }),
  eyes: at('Mc_Rabbit_eyes', -33.5, -18.3),
  face: at('Mc_Rabbit_face', -27.1, -8.5),
  farEar: at('Mc_Rabbit_ear', -43.3, -31.8, { scale: 0.931, skew: [11.1, 191.1] }),
  body: at('Mc_Rabbit_body', 9.1, 43.4, { show: 0 }),
  farHind: at('Mc_Rabbit_back_leg', 8.1, 53, { show: 0 }),
  tail: at('Mc_Rabbit_teal', 72.6, 20.4),
  farFront: at('Mc_Rabbit_frontleg', -39.6, 72.3, { turn: 13.8, show: 0 }),
};

/**
 * A group turns its parts about one common point. `near` and `far` hold a single leg each, yet
 * they are needed: the leg then swings from the shoulder at y 46 and not from its own place near y
 * 72 to 78. Parts may be in several groups, as `all` shows. It picks up a new part by itself,
 * while the other lists must be extended by hand.
 */
export const rabbit = rig(parts, {
  head: { about: [-4, 22], parts: ['nearEar', 'mouth', 'eyes', 'face', 'farEar'] },
  near: { about: [-3, 46], parts: ['nearFront'] },
  far: { about: [-27, 46], parts: ['farFront'] },
  /** All of it, about the middle of its body. */
  all: { about: [9.1, 43.4], parts: Object.keys(parts) as (keyof typeof parts)[] },
});
/**
 * Part and group names are taken from the rig itself, so this type follows when `parts` or the
 * groups change.
 */
export type RabbitPose = Pose<keyof (typeof rabbit)['parts'], keyof (typeof rabbit)['groups']>;

/**
 * Up a little, wider and flatter. The mouth takes this on 6 and 10 and is at rest on 4, 8 and 12,
 * which makes two quick sniffs.
 */
const sniffs = { dy: -1.8, scale: [1.04, 0.94] } as const;
/**
 * Made for 25 frames: the last key of each row is 24, the last frame, and it is empty, so the end
 * meets the beginning without a jerk. Two poses share it, and both must keep that length.
 */
const sits: RabbitPose['move'] = {
  head: { 12: { turn: -4.2 }, 24: {} },
  mouth: { 4: {}, 6: sniffs, 8: {}, 10: sniffs, 12: {}, 24: {} },
  nearEar: { 12: { turn: -3 }, 24: {} },
  tail: { 12: { turn: 3.7 }, 24: {} },
};
pose('Mc_rabbit_normal', rabbit, { frames: 25, move: sits });
pose('Mc_rabbit_lookninu', rabbit, { frames: 25, show: { eyes: swap('Mc_Rabbit_eyesside') }, move: sits });
/** It laughs so much that it hops. */
pose('Mc_rabbit_happy', rabbit, {
  frames: 15,
  show: { eyes: swap(glad), mouth: 2 },
  move: {
    all: {
      3: { dy: 2, scale: [1.03, 0.95] },
      7: { dy: -9, scale: [0.98, 1.03] },
      11: { dy: 2, scale: [1.03, 0.95] },
      14: {},
    },
    head: { 7: { turn: 6.2, dy: -5 }, 14: {} },
    nearEar: { 4: { turn: 9 }, 9: { turn: -13 }, 14: {} },
    farEar: { 4: { turn: -8 }, 9: { turn: 14 }, 14: {} },
    tail: { 7: { turn: -12 }, 14: {} },
  },
});

// Never seen in play.
pose('Mc_rabbit_sad', rabbit, {
  frames: 17,
  show: { eyes: swap('Mc_Rabbit_eyessad'), mouth: 4 },
  move: { head: { 8: { turn: 2.2 }, 16: {} } },
});
/**
 * Down by 9 on frame 8, a look up held from 12 to 30, down again on 34, and back at rest on 38.
 */
const nod = { head: { 8: { dy: 9 }, 12: { turn: -2.9, dx: -5 }, 30: { turn: -2.9, dx: -5 }, 34: { dy: 9 }, 38: {} } };
// The eyes are a clip of 40 frames too, and their lids are shut on 9-12 and 35-38, the same frames
// on which the mouth changes to 0. This fits only while both have the same length and start
// together.
pose('Mc_rabbit_looking', rabbit, {
  frames: 40,
  show: { eyes: swap('Mc_Rabbit_eyeslooking', from(0)), mouth: { 0: 1, '9-12 35-38': 0 } },
  move: nod,
});
// The head stays 10 lower and goes between -12 and -6 sideways, which is the shake. Eye frames 2
// and 8 both lie outside '4-6', where the lids are shut, so it does not blink meanwhile.
pose('Mc_rabbit_sayno', rabbit, {
  frames: 34,
  show: { eyes: { 0: 2, '9-27': 8 }, mouth: { 0: 0, '9-27': 5 } },
  move: {
    head: {
      9: { dx: -12, dy: 10 },
      12: { dx: -6, dy: 10 },
      15: { dx: -12, dy: 10 },
      18: { dx: -6, dy: 10 },
      24: { dx: -12, dy: 10 },
      33: {},
    },
  },
});

/**
 * Shared by `comein` and `gocrib`, which also stand on the same spot, so size and direction do not
 * change from one to the other.
 */
const hops = { scale: 1.249, mirror: true } as const;
// The keys are the names by which a state is called, so they must keep their spelling, the space
// in 'say no' included. The common shadow is left out where the rabbit leaves the ground or
// travels; a new state of that kind has to be added to `without`.
stateClip(
  'Mc_Rabbit2',
  {
    normal: 'Mc_rabbit_normal',
    sad: 'Mc_rabbit_sad',
    looking: 'Mc_rabbit_looking',
    laugh: 'Mc_rabbit_happy',
    'say no': 'Mc_rabbit_sayno',
    lookninu: 'Mc_rabbit_lookninu',
    comein: at('Mc_Rabbitjumplefttoright', -0.2, -5.7, hops),
    gocrib: at('Mc_Rabbitpickcrown', -0.2, -5.7, hops),
    cribnormal: [
      at('Mc_rabbit_normal', -17.7, -141.3, { scale: 0.815 }),
      at('shadow1', -6.8, -78.3, { scale: [0.88, 1.07], turn: -4, as: 'shadow' }),
    ],
    jump: 'Mc_rabbit_jump',
    nobanana: 'Mc_rabbit_saynothrow',
    noapple: 'Mc_rabbit_saynothrowcopy',
    eatcarrot: 'Mc_rabbit_eat',
    blank: null,
  },
  {
    over: { bunnyhit: at('hit', 2.2, -3, { scale: [0.412, 0.255], pivot: [-0.1, 0] }) },
    under: { shadow: at('shadow1', 13.5, 77.3, { scale: [1.072, 1.316], turn: -4 }) },
    without: { shadow: ['comein', 'gocrib', 'jump'] },
  },
);
