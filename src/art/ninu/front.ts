/** Ninu from the front: her parts at rest, topmost first, and what of her turns as one piece. */
import { at, swap } from '../../library/clips.ts';
import type { Move, Times } from '../../library/place.ts';
import { rig } from '../../library/pose.ts';

/** From the front, in all rooms. */
export const ninu = { eyes: ['eyes'] } as const;

export const front = rig(
  {
    handL: at('NIpam_1', -60.1, 118.1, { skew: [-14.1, 165.9], pivot: [6.2, -14.3], show: 0 }),
    handR: at('NIpam_1', 59.1, 116.1, { pivot: [6.3, -14.2], show: 0 }),
    forearmL: at('NIhand1copy2', -63.9, 71.6, { pivot: [-0.1, -26.7] }),
    forearmR: at('NIhand1copy2', 61.7, 71.6, { mirror: true, pivot: [-0.1, -26.7] }),
    eyes: at('NIeye', 4.3, -56.9, { scale: 1.387 }),
    mouth: at('NIlips_1', -1.9, -4.3, { scale: 0.966, show: 1 }),
    face: at('NIfacecopy_1', 0, -81.5, { scale: 0.966 }),
    dress: at('NIdresscopy_1', -4.1, 41.4, { scale: [1.172, 1.051] }),
    armL: at('NIarm1copy_1', -37.6, 36.5, { scale: [0.998, 0.997], skew: [21.6, -161.7], pivot: [-7.9, -25.9] }),
    armR: at('NIarm1copy_1', 35.8, 36.5, { scale: [0.998, 0.997], skew: [-21.6, -18.3], pivot: [-7.9, -25.9] }),
    legs: at('Ninl_legscopy', 0, 201.9),
  },
  {
    /** About the chin. */
    head: { about: [0, 25.4], parts: ['eyes', 'mouth', 'face'] },
    /** Forearm and hand about the elbow, left and right as you see them. */
    left: { about: [-63.9, 71.6], parts: ['handL', 'forearmL'] },
    right: { about: [61.7, 71.6], parts: ['handR', 'forearmR'] },
    /** The whole arm about the shoulder. */
    wholeLeft: { about: [-37.6, 36.5], parts: ['handL', 'forearmL', 'armL'] },
    wholeRight: { about: [35.8, 36.5], parts: ['handR', 'forearmR', 'armR'] },
    /** All that rises when she breathes. */
    body: {
      about: [0, 120],
      parts: ['handL', 'handR', 'forearmL', 'forearmR', 'eyes', 'mouth', 'face', 'dress', 'armL', 'armR'],
    },
  },
  ninu,
);

const OTHER = { wholeLeft: 'wholeRight', left: 'right', armL: 'armR', forearmL: 'forearmR', handL: 'handR' } as const;
type Left = keyof typeof OTHER;
type Arm = Readonly<Partial<Record<Left, Move | Times<Move>>>>;

/** Both arms alike: the right one mirrors what is told of the left. `move: { head: {…}, ...both({ left: {…} }) }` */
export function both<const Told extends Arm>(arm: Told) {
  const right = Object.entries(arm).map(([part, way]) => [OTHER[part as Left], mirrored(way)]);
  return { ...arm, ...Object.fromEntries(right) } as Told & {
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

/** In oven gloves: `show: { ...gloved.show, mouth: 7 }, rest: gloved.rest`. */
export const gloved = {
  show: { handL: 31, handR: 31, forearmL: swap('NIhand1copy_1'), forearmR: swap('NIhand1copy_1') },
  rest: { handL: { dx: -0.9 }, handR: { dx: 0.7 }, forearmL: { dx: -4 }, forearmR: { dx: 4.5 } },
} as const;

/** Her hands at both ends of a tray, a book or a plate: `tray: at(…, { with: 'body', below: 'handR' })`. */
export const holding = both({ left: { turn: 30, scale: [1, 0.92] } });

/** Out and home again: how she breathes while she waits, whatever she holds. What she holds goes with `body`. */
export const breath = {
  calm: (out = 12, home = 24) => ({
    head: { [out]: { turn: 2.7, dy: 1.1 }, [home]: {} },
    body: { [out]: { dy: -1.1 }, [home]: {} },
    handL: { [out]: { dy: -1.1, turn: -2 }, [home]: {} },
    handR: { [out]: { dy: -1.2, turn: 2 }, [home]: {} },
  }),
  tense: (out = 12, home = 24) => ({
    head: { [out]: { turn: -0.7 }, [home]: {} },
    body: { [out]: { dy: -2.5 }, [home]: {} },
    handL: { [out]: { dy: 0.6, turn: -3 }, [home]: {} },
    handR: { [out]: { dy: 0.4, turn: 3 }, [home]: {} },
  }),
  sobbing: (out = 9, home = 19) => ({
    ...breath.tense(out, home),
    head: { [out]: { turn: -0.7, dx: -2.1, dy: -2.3 }, [home]: {} },
    mouth: { [out]: { scale: [1.01, 0.87] as const, dy: -0.7 }, [home]: {} },
  }),
};
