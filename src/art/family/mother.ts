/** Ninu's mother: her figure, and where her hands go: `move: leftTo({ 0: HEART, 9: [1, 1], 15: null })`. */
import { at } from '../../library/clips.ts';
import type { Times } from '../../library/place.ts';
import { type Pose, rig } from '../../library/pose.ts';
import { arm, reaching } from '../ninu/reach.ts';

const neck = [8.7, -16.9] as const;
const left = { shoulder: [-14.7, -4], elbow: [-20.9, 40], wrist: [-18.5, 85.4] } as const;
const right = { shoulder: [28.2, -4.7], elbow: [36.7, 38.9], wrist: [56.8, 78.5] } as const;

const parts = {
  mouth: at('mouthmcopy', 17.7, -28.3, { scale: 0.95, turn: 1.4, show: 0 }),
  eyes: at('mom_eye_01', 16.6, -59, { scale: 0.597, turn: 2.9 }),
  face: at('motherfacecopy', ...neck, { scale: 0.569, turn: 1.4, pivot: [2.1, 63.9] }),
  handL: at('mh2', -19.1, 86.7, { scale: [0.649, 0.509], turn: 159.7, pivot: [0.4, 24.2], show: 3 }),
  forearmL: at('mh1copy', -19.1, 63.6, { scale: [0.656, 0.713], skew: [171.1, 168.4] }),
  armL: at('mh5', ...left.shoulder, { scale: 0.59, turn: -40.7, pivot: [31.9, -26] }),
  dress: at('mh7', 10.8, 28.4, { scale: 0.59 }),
  handR: at('hand_1', 52.2, 78, { scale: [0.623, 0.638], skew: [-17.5, -17.8], pivot: [9.6, -20.6], show: 0 }),
  forearmR: at('mh1copy', 44.3, 58.7, { scale: [0.643, 0.692], skew: [154.1, 148.3] }),
  armR: at('mh6', ...right.shoulder, { scale: [0.74, 0.591], turn: 33, pivot: [-21.6, -29.1] }),
  hair: at('mom_hair_01', 8.1, -3.7, { scale: 0.569, turn: 1.4, pivot: [1.7, 87.2], show: 10 }),
  legs: at('momleg', 12.2, 156.3),
};
type Part = keyof typeof parts;

export const mother = rig(
  parts,
  {
    head: { about: neck, parts: ['mouth', 'eyes', 'face', 'hair'] },
    /** Forearm and hand about the elbow, left and right as you see them; and the whole arm about the shoulder. */
    left: { about: left.elbow, parts: ['handL', 'forearmL'] },
    right: { about: right.elbow, parts: ['handR', 'forearmR'] },
    wholeLeft: { about: left.shoulder, parts: ['handL', 'forearmL', 'armL'] },
    wholeRight: { about: right.shoulder, parts: ['handR', 'forearmR', 'armR'] },
    /** All above her skirt, about her waist. */
    body: { about: [12, 75], parts: (Object.keys(parts) as Part[]).filter(part => part !== 'legs') },
  },
  { eyes: ['eyes'] },
);
export type Mother = Pose<Part, keyof typeof mother.groups>;

type Points = Times<readonly [x: number, y: number] | null>;
/** The wrist of the hand on the left goes to these points, by frame; `null` is rest. */
export function leftTo(points: Points) {
  const { whole, fore } = reaching(arm(left), points);
  return { wholeLeft: whole, left: fore };
}
export function rightTo(points: Points) {
  const { whole, fore } = reaching(arm(right), points);
  return { wholeRight: whole, right: fore };
}
/** There the hand on the left lies when she is moved. */
export const HEART = [10, 22] as const;
