/** Ninu turned a little to her right: her parts at rest, topmost first. */
import { type At, at } from '../../library/clips.ts';
import type { Times } from '../../library/place.ts';
import { type Pose, rig } from '../../library/pose.ts';
import { arm, held, reaching } from './reach.ts';

const near = { shoulder: [36, 38], elbow: [56, 71.1], wrist: [43.5, 114.3] } as const;
const far = { shoulder: [-33, 37], elbow: [-43.7, 74.9], wrist: [-69, 103.1] } as const;
/** The upper arm's picture is narrow. */
const sleeve = { scale: [2.32, 1.28], pivot: [-0.5, -14.5] } as const;

const parts = {
  farEye: at('Eyebkink001', -57.6, -49.7),
  nearEye: at('Eyeblink002', 17.4, -51.7, { mirror: true }),
  hair: at('bhair03', -5.2, -99.5, { scale: [1.18, 1.39], pivot: [-12, -19] }),
  mouth: at('leaps34', -19.2, -9.7, { scale: [1.403, 1.232], mirror: true, show: 0 }),
  face: at('baby_face_1', -1.5, -73.6, { scale: [1.66, 1.7], turn: 1.5 }),
  nearHand: at('bpaw_1', ...near.wrist, { mirror: true, turn: 6, show: 0 }),
  nearForearm: at('bhand1_1', ...near.elbow, { mirror: true, turn: 16.1, show: 3 }),
  nearArm: at('barmcopy2_1', ...near.shoulder, { mirror: true, turn: -31, ...sleeve }),
  dress: at('Baby34Dress_1', 1.6, 111.4, { scale: [2.42, 1.92], pivot: [-4.4, -5] }),
  trunk: at('bclbodycopy_1', 14.9, 129.1, { scale: 1.2, pivot: [23, 53] }),
  farHand: at('bpaw_1', ...far.wrist, { mirror: true, turn: 32, show: 8 }),
  farForearm: at('bhand1_1', ...far.elbow, { scale: [1, 0.85], turn: 41.9, show: 0 }),
  farArm: at('barmcopy2_1', ...far.shoulder, { turn: 15.8, ...sleeve }),
  legs: at('legscopy', -10.4, 195.5),
};
type Part = keyof typeof parts;

export const turned = rig(
  parts,
  {
    /** About the neck. */
    head: { about: [0, 22], parts: ['farEye', 'nearEye', 'hair', 'mouth', 'face'] },
    /** Forearm and hand about the elbow, and the whole arm about the shoulder. */
    near: { about: near.elbow, parts: ['nearHand', 'nearForearm'] },
    far: { about: far.elbow, parts: ['farHand', 'farForearm'] },
    wholeNear: { about: near.shoulder, parts: ['nearHand', 'nearForearm', 'nearArm'] },
    wholeFar: { about: far.shoulder, parts: ['farHand', 'farForearm', 'farArm'] },
    /** All that rises when she breathes. */
    body: { about: [0, 130], parts: (Object.keys(parts) as Part[]).filter(part => part !== 'legs') },
  },
  { eyes: ['farEye', 'nearEye'], hands: { farHand: 'farForearm', nearHand: 'nearForearm' } },
);

/** A pose of hers, or a part of one that several share. */
export type Turned = Pose<Part, keyof typeof turned.groups>;

/** The near hand goes to these points, by frame; `null` is rest. Spread it into `move`. */
export function nearTo(points: Times<readonly [x: number, y: number] | null>) {
  const { whole, fore } = reaching(arm(near), points);
  return { wholeNear: whole, near: fore };
}
/** The far hand. */
export function farTo(points: Times<readonly [x: number, y: number] | null>) {
  const { whole, fore } = reaching(arm(far), points);
  return { wholeFar: whole, far: fore };
}

/** A tray or a plate before her, on the side that she looks to: `holding(at('bakingsheetcopy2', -59.2, 91.1))`. */
export const holding = (
  what: At,
  near: readonly [x: number, y: number] = [22, 100],
  far: readonly [x: number, y: number] = [-96, 104],
) =>
  ({
    show: { farHand: 12 },
    move: { ...nearTo({ 0: near }), ...farTo({ 0: far }) },
    add: held(what, 'nearForearm'),
    front: ['near'],
  }) satisfies Turned;
