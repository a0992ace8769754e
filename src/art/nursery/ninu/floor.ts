/** Ninu on the nursery floor, with hands and mouths of her own; the same with Pogo on her hand; and her bag. */
import { at, but } from '../../../library/clips.ts';
import { rig } from '../../../library/pose.ts';
import { front } from '../../ninu/front.ts';

export const floor = rig(
  {
    ...front.parts,
    handL: { ...front.parts.handL, symbol: 'c_finger' },
    handR: { ...front.parts.handR, symbol: 'c_finger' },
    mouth: { ...front.parts.mouth, symbol: 'Babymouth01' },
  },
  front.groups,
  front.of,
);

const { handR, ...others } = floor.parts;
const { body, wholeLeft } = floor.groups;
export const withPogo = rig(
  {
    handR,
    pogo: at('parrotnormal', -122.9, 58.5, { scale: 0.72, skew: [-2.7, 177.3] }),
    ...others,
    handL: at('c_finger', -109, 86, { skew: [75.4, 255.4], pivot: [6.2, -14.3], show: 8 }),
    forearmL: at('NIhand1copy2', -64.2, 70.1, { scale: [1, 1.208], skew: [71.2, -108.8], pivot: [0.1, -26.6] }),
    armL: but(others.armL, { turn: 2.4 }),
  },
  {
    ...floor.groups,
    /** The arm that she holds out, with Pogo on it. */
    perch: { about: wholeLeft.about, parts: ['pogo', 'handL', 'forearmL', 'armL'] },
    /** What rises when she breathes; the perch is still. */
    body: { about: body.about, parts: ['handR', 'forearmR', 'eyes', 'mouth', 'face', 'dress', 'armR'] },
    /** All that leans when she turns to somebody. */
    lean: { about: body.about, parts: [...body.parts, 'pogo'] },
  },
  front.of,
);

/** Her bag hangs from her shoulder, over the dress and under her arm. */
export const bag = {
  bag: at('bagf', -42, 104, { scale: 1.3, with: 'body', below: 'face' }),
  strap: at('bagb', -46.9, 66.9, { pivot: [2.4, 0], with: 'body', below: 'armL' }),
};
