/**
 * Ninu from the front: her parts at rest, topmost first, and what of her turns as one piece; where her hands
 * go, and what they hold. To her mouth, and back:
 *
 *   add: { bite: at('breadcopy3', -10, 22, { with: 'handL', below: 'handL' }) },
 *   move: leftTo({ 0: [-34, 44], 9: [-26, 16], 15: [-34, 44] }),
 */
import { type At, at, swap } from '../../library/clips.ts';
import type { Move, Times } from '../../library/place.ts';
import { type Pose, rig } from '../../library/pose.ts';
import { arm, held, reaching } from './reach.ts';

const left = { shoulder: [-37.6, 36.5], elbow: [-63.9, 71.6], wrist: [-60.1, 118.1] } as const;
const right = { shoulder: [35.8, 36.5], elbow: [61.7, 71.6], wrist: [59.1, 116.1] } as const;

export const front = rig(
  {
    handL: at('NIpam_1', ...left.wrist, { skew: [-14.1, 165.9], pivot: [6.2, -14.3], show: 0 }),
    handR: at('NIpam_1', ...right.wrist, { pivot: [6.3, -14.2], show: 0 }),
    forearmL: at('NIhand1copy2', ...left.elbow, { pivot: [-0.1, -26.7] }),
    forearmR: at('NIhand1copy2', ...right.elbow, { mirror: true, pivot: [-0.1, -26.7] }),
    eyes: at('NIeye', 4.3, -56.9, { scale: 1.387 }),
    mouth: at('NIlips_1', -1.9, -4.3, { scale: 0.966, show: 1 }),
    face: at('NIfacecopy_1', 0, -81.5, { scale: 0.966 }),
    dress: at('NIdresscopy_1', -4.1, 41.4, { scale: [1.172, 1.051] }),
    armL: at('NIarm1copy_1', ...left.shoulder, { scale: [0.998, 0.997], skew: [21.6, -161.7], pivot: [-7.9, -25.9] }),
    armR: at('NIarm1copy_1', ...right.shoulder, { scale: [0.998, 0.997], skew: [-21.6, -18.3], pivot: [-7.9, -25.9] }),
    legs: at('Ninl_legscopy', 0, 201.9),
  },
  {
    /** About the chin. */
    head: { about: [0, 25.4], parts: ['eyes', 'mouth', 'face'] },
    /** Forearm and hand about the elbow, left and right as you see them. */
    left: { about: left.elbow, parts: ['handL', 'forearmL'] },
    right: { about: right.elbow, parts: ['handR', 'forearmR'] },
    /** The whole arm about the shoulder. */
    wholeLeft: { about: left.shoulder, parts: ['handL', 'forearmL', 'armL'] },
    wholeRight: { about: right.shoulder, parts: ['handR', 'forearmR', 'armR'] },
    /** All that rises when she breathes. */
    body: {
      about: [0, 120],
      parts: ['handL', 'handR', 'forearmL', 'forearmR', 'eyes', 'mouth', 'face', 'dress', 'armL', 'armR'],
    },
  },
  { eyes: ['eyes'], hands: { handL: 'forearmL', handR: 'forearmR' } },
);

/** A pose of hers, or a part of one that several share. */
export type Front = Pose<keyof typeof front.parts, keyof typeof front.groups>;

const OTHER = { wholeLeft: 'wholeRight', left: 'right', armL: 'armR', forearmL: 'forearmR', handL: 'handR' } as const;
type Left = keyof typeof OTHER;
type Arm = Readonly<Partial<Record<Left, Move | Times<Move>>>>;

/** Both arms alike: the right one mirrors what is told of the left. `move: { head: {…}, ...both({ left: {…} }) }` */
export function both<const Told extends Arm>(arm: Told) {
  const others = Object.entries(arm).map(([part, way]) => [OTHER[part as Left], mirrored(way)]);
  return { ...arm, ...Object.fromEntries(others) } as Told & {
    [Part in keyof Told as Part extends Left ? (typeof OTHER)[Part] : never]: Told[Part];
  };
}

/** To the other side: a move, or a whole way of them. */
const mirrored = (way: object): object =>
  Object.fromEntries(
    Object.entries(way).map(([name, value]) => {
      if (name === 'turn' || name === 'dx') return [name, -value];
      return [name, typeof value === 'object' && !Array.isArray(value) ? mirrored(value) : value];
    }),
  );

/** The hand on the left goes to these points, by frame; `null` is rest. Spread it into `move`. */
export function leftTo(points: Times<readonly [x: number, y: number] | null>) {
  const { whole, fore } = reaching(arm(left), points, [1, 0.66]);
  return { wholeLeft: whole, left: fore };
}
/** The hand on the right. */
export function rightTo(points: Times<readonly [x: number, y: number] | null>) {
  const { whole, fore } = reaching(arm(right), points, [1, 0.66]);
  return { wholeRight: whole, right: fore };
}

/** Both hands, mirrored: told are the points of the left one. */
export const handsTo = (points: Times<readonly [x: number, y: number] | null>) => ({
  ...leftTo(points),
  ...rightTo(
    Object.fromEntries(
      Object.entries(points).map(([when, point]) => [when, point && ([-point[0], point[1]] as const)]),
    ),
  ),
});

/** In oven gloves. */
export const gloved = {
  show: { handL: 31, handR: 31, forearmL: swap('NIhand1copy_1'), forearmR: swap('NIhand1copy_1') },
  rest: { handL: { dx: -0.9 }, handR: { dx: 0.7 }, forearmL: { dx: -4 }, forearmR: { dx: 4.5 } },
} as const satisfies Front;

/** Her hands at both ends of a tray or a plate before her: `holding(at('foodtray', 0.6, 109.3))`. */
export const holding = (what: At) =>
  ({
    show: { handL: 19, handR: 19 },
    rest: both({ left: { turn: 30, scale: [1, 0.92] }, handL: { turn: 22 } }),
    add: held(what, 'handR'),
  }) as const satisfies Front;
