/** Ninu with her star cutter: she holds it before her chest, where it is seen over the counter, and laughs with it. */
import { at } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { both, type Front, front, handsTo, rightTo } from '../../ninu/front.ts';
import { moods } from '../../ninu/waiting.ts';

/** Where it is, and the hand on the left at one of its arms. */
export const HELD = { cutter: [-1.5, 55], hand: [-41, 70] } as const;
export const hands = both({ handL: { turn: -30 } });

const withCutter: Front = {
  show: { handL: 30, handR: 30 },
  rest: hands,
  move: handsTo({ 0: HELD.hand }),
  add: { cutter: at('Mc_Heartshapecuttercopy', ...HELD.cutter, { scale: 0.569, with: 'body', below: 'handR' }) },
};
moods(['NI_Normalstarcuter', 'NI_tensestarcuter', 'NI_sobstarcuter'], withCutter);

pose('NI_Laughstar', front, withCutter, {
  frames: 11,
  show: { mouth: 7, handR: 2 },
  move: {
    head: { 5: { turn: 2.3, dy: -2 }, 10: {} },
    body: { 2: { dy: 2 }, 5: { dy: -9, ease: 1 }, 10: {} },
    ...rightTo({ 0: [72, 32], 2: [70, 36], 5: [80, 12], 10: [72, 32] }),
  },
  times: [3, 'laughCount'],
  end: true,
});
