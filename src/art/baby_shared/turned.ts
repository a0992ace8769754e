/** Ninu turned a little to her right: her parts at rest, topmost first. */
import { at } from '../../library/clips.ts';
import { rig } from '../../library/pose.ts';

/**
 * The first table stacks the parts, the second names groups that move as one round a shared point.
 * Those points repeat where the limbs are placed: nearForearm lies at 53, 81.1 and `near` turns
 * about 53, 81; nearArm lies at 38, 44, just where `wholeNear` turns. Shift an arm and its group's
 * point must follow, or the joint comes apart. The groups overlap, so a hand can follow its
 * forearm, its whole arm and the body. The `body` group leaves out skirt and legs: a pose that
 * shifts her must move the legs too, as the one at the fridge does, with -120 for both.
 */
export const turned = rig(
  {
    farEye: at('Eyebkink001', -57.6, -49.7),
    nearEye: at('Eyeblink002', 17.4, -51.7, { mirror: true }),
    hair: at('bhair03', -5.2, -99.5, { scale: [1.18, 1.39], pivot: [-12, -19] }),
    mouth: at('leaps34', -19.2, -9.7, { scale: [1.403, 1.232], mirror: true, show: 0 }),
    face: at('baby_face_1', -1.5, -73.6, { scale: [1.66, 1.7], turn: 1.5 }),
    nearHand: at('bpaw_1', 44, 120.1, { skew: [6, 186], show: 0 }),
    nearForearm: at('bhand1_1', 53, 81.1, { skew: [13, 193], pivot: [-0.1, -26.7], show: 3 }),
    nearArm: at('barm_1', 38, 44, { skew: [-22, 158], scale: [2.32, 1.28], pivot: [-0.5, -14.5], show: 4 }),
    dress: at('Baby34Dress_1', 1.6, 111.4, { scale: [2.42, 1.92], pivot: [-4.4, -5] }),
    skirt: at('MC_Sqart', -9, 162.6, { scale: 0.7, alpha: 0 }),
    body: at('bclbodycopy_1', 14.9, 129.1, { scale: 1.2, pivot: [23, 53] }),
    farHand: at('bpaw_1', -73, 108.6, { skew: [32, 212], show: 8 }),
    farForearm: at('bhand1_1', -48.7, 77.6, { turn: 38, pivot: [-0.1, -26.7], show: 0 }),
    farArm: at('barmcopy2_1', -35, 40, { turn: 20, scale: [2.32, 1.28], pivot: [-0.5, -14.5] }),
    legs: at('legscopy', -10.4, 195.5),
  },
  {
    /** About the neck. */
    head: { about: [0, 22], parts: ['farEye', 'nearEye', 'hair', 'mouth', 'face'] },
    near: { about: [53, 81], parts: ['nearHand', 'nearForearm'] },
    far: { about: [-49, 78], parts: ['farHand', 'farForearm'] },
    wholeNear: { about: [38, 44], parts: ['nearHand', 'nearForearm', 'nearArm'] },
    wholeFar: { about: [-35, 40], parts: ['farHand', 'farForearm', 'farArm'] },
    body: {
      about: [0, 130],
      parts: [
        'farEye',
        'nearEye',
        'hair',
        'mouth',
        'face',
        'nearHand',
        'nearForearm',
        'nearArm',
        'dress',
        'body',
        'farHand',
        'farForearm',
        'farArm',
      ],
    },
  },
);
