/** Ninu on the nursery floor: her parts at rest, the same with the parrot on her hand, and her bag. */
import { at } from '../../../library/clips.ts';
import { rig } from '../../../library/pose.ts';
import { ninu } from '../../ninu/front.ts';

const parts = {
  handL: at('c_finger', -57, 118.1, { skew: [-14.1, 165.9], pivot: [6.2, -14.3], show: 0 }),
  handR: at('c_finger', 55.3, 112.9, { pivot: [6.3, -14.2], show: 0 }),
  forearmL: at('hand', -63.9, 71.6, { pivot: [-0.1, -26.7], show: 1 }),
  forearmR: at('hand', 61.7, 71.6, { mirror: true, pivot: [-0.1, -26.7], show: 1 }),
  eyes: at('Eyefrontblink', 4.3, -56.9, { scale: 1.387 }),
  mouth: at('Babymouth01', -1.9, -4.3, { scale: 0.966, show: 1 }),
  face: at('Babyface1', 0, -81.5, { scale: 0.966, show: 6 }),
  dress: at('NIdresscopy_1', -4.1, 41.4, { scale: [1.172, 1.051] }),
  armR: at('Babyhand01copy', 35.8, 36.5, { scale: 0.998, skew: [-21.6, -18.3], pivot: [-7.9, -25.9] }),
  armL: at('babyhand02copy', -34.9, 30.2, { scale: 0.999, skew: [18.1, 13.8], pivot: [9.7, -27.9] }),
  legs: at('Ninl_legscopy', 0, 201.9),
};
type Part = keyof typeof parts;
const upper = (Object.keys(parts) as Part[]).filter(part => part !== 'legs');

const shoulder = [-37.6, 36.5] as const;
const hips = [0, 120] as const;
const head = { about: [0, 25.4], parts: ['eyes', 'mouth', 'face'] } as const;
/** Forearm and hand about the elbow, and the whole arm about the shoulder; left and right as you see them. */
const right = { about: [61.7, 71.6], parts: ['handR', 'forearmR'] } as const;
const wholeRight = { about: [35.8, 36.5], parts: ['handR', 'forearmR', 'armR'] } as const;

export const floor = rig(
  parts,
  {
    head,
    left: { about: [-63.9, 71.6], parts: ['handL', 'forearmL'] },
    right,
    wholeLeft: { about: shoulder, parts: ['handL', 'forearmL', 'armL'] },
    wholeRight,
    /** All that rises when she breathes. */
    body: { about: hips, parts: upper },
  },
  ninu,
);

const { handR, forearmR, eyes, mouth, face, dress, armR, legs } = parts;
const elbow = [-64.2, 70.1] as const;
export const withParrot = rig(
  {
    handR,
    parrot: at('parrotnormal', -122.9, 58.5, { scale: 0.72, skew: [-2.7, 177.3] }),
    handL: at('c_finger', -109, 86, { skew: [75.4, 255.4], pivot: [6.2, -14.3], show: 8 }),
    forearmL: at('hand', ...elbow, { scale: [1, 1.208], skew: [71.2, -108.8], pivot: [0.1, -26.6], show: 1 }),
    ...{ forearmR, eyes, mouth, face, dress, armR },
    armL: at('babyhand02copy', -34.1, 30.7, { scale: 0.999, skew: [20.5, 16.3], pivot: [9.7, -27.9] }),
    legs,
  },
  {
    head,
    right,
    wholeRight,
    /** The arm that she holds out, with the parrot on it. */
    perch: { about: shoulder, parts: ['parrot', 'handL', 'forearmL', 'armL'] },
    /** What rises when she breathes; the perch is still. */
    body: { about: hips, parts: ['handR', 'forearmR', 'eyes', 'mouth', 'face', 'dress', 'armR'] },
    /** All that leans when she turns to somebody. */
    lean: { about: hips, parts: [...upper, 'parrot'] },
  },
  ninu,
);

/** Her bag hangs from her shoulder, over the dress and under her arm. */
export const bag = {
  bag: at('bagf', -42, 104, { scale: 1.3, with: 'body', below: 'face' }),
  strap: at('bagb', -46.9, 66.9, { pivot: [2.4, 0], with: 'body', below: 'armL' }),
};
