/** How Ninu waits at the oven: with the baking sheet, in her oven gloves, or both. */
import { type At, at, clip, drawing, type How, swap } from '../../../library/clips.ts';
import { figure, pose } from '../../../library/pose.ts';
import { farTo, holding, nearTo, type Turned, turned } from '../../ninu/turned.ts';
import { calm, fretting, laughing, sobbing, turnedMoods } from '../../ninu/turned-moods.ts';
import { WITH } from '../trays.ts';
import { licks } from './work.ts';

/** The oven is on. */
pose('Babystndstp5laugh6', turned, laughing(), {
  times: [3, 'laughCount'],
  end: true,
});

export const gloved: Turned = { show: { nearHand: 14, nearForearm: 6, farHand: 13, farForearm: 5 } };
/** Together before her, where both are seen over the table. */
const mittens: Turned = {
  ...gloved,
  move: { ...nearTo({ 0: [8, 74] }), ...farTo({ 0: [-26, 86] }) },
  front: ['far', 'near'],
};
turnedMoods(['Babystndstpnormalglose', 'Babystndstptenseglose', 'Babystndstpsobbingglose'], mittens);

/** One glove taps on the other. */
clip(
  'Symbol107copy',
  {
    glove: at('_99', 0, 0, {
      pivot: [12.3, -0.6],
      scale: 1.03,
      move: { 3: { turn: -24 }, 7: { turn: -24 }, 10: {}, 13: {} },
    }),
  },
  { frames: 14 },
);
/** From the oven to her nose. */
const smell = (first: number, y: number) =>
  drawing(
    -150,
    y,
    { path: 'M0 0c8 -9 14 9 22 0s14 9 22 0', stroke: '#fffaf0', width: 5 },
    {
      on: `${first}-${first + 30}`,
      move: {
        [first]: { alpha: 0, jump: true },
        [first + 8]: { dx: 18 },
        [first + 22]: { dx: 80, y: -26 },
        [first + 30]: { dx: 112, y: -28, grow: 0.3, alpha: 0 },
      },
    },
  );
const [crouches, jumps] = [{ dy: 4 }, { dy: -15, ease: 1 }] as const;
const lands = { ease: -1 };
/** As long as the clock runs: she watches the oven, smells the quiches, licks her lips and hops: are they ready? */
const impatient = figure(turned, mittens, {
  frames: 144,
  add: { smell: smell(26, -14), more: smell(36, -36), tongue: licks(72, 12, [-32, -6]) },
  show: {
    nearHand: swap('Symbol107copy'),
    farEye: { 0: swap('Eyebkink0side'), '46-66': swap('Eyebkink0side', 8) },
    nearEye: { 0: swap('Eyeblink0side'), '46-66': swap('Eyeblink0side', 8) },
    mouth: { 0: 0, '94-130': 1 },
  },
  move: {
    head: { 11: { turn: 2.2 }, 23: {}, 40: {}, 50: { turn: 8, dy: -3 }, 62: { turn: 8, dy: -3 }, 70: {}, 143: {} },
    body: {
      ...{ 11: { dy: -1 }, 23: {}, 44: {}, 56: { dy: -5 }, 68: {} },
      ...{ 92: {}, 95: crouches, 100: jumps, 105: lands, 108: crouches, 113: jumps, 118: lands },
      ...{ 121: crouches, 126: jumps, 131: lands, 143: {} },
    },
  },
});
clip('Babystndstpnormal6copy', { ninu: at(impatient) }, { frames: 24 });

export const sheet = (how: How = {}) => at('bakingsheetcopy2', -56, 92, { scale: 0.72, as: 'sheet', ...how });
/** Her hands at both ends of it. */
export const ENDS = { near: [33, 100], far: [-110, 105] } as const;
const holds = (what: At) => holding(what, ENDS.near, ENDS.far);
const buttered = holds(sheet({ show: WITH.slicesheet }));
turnedMoods(['Babystndstpnormalsheet', 'Babystndstptensesheet', 'Babystndstpsobbingsheet'], buttered);

/** It is hot. The level finds it by this name, to show how far the cooking is. */
const hot: Turned[] = [holds(sheet({ as: 'intray1' })), gloved, { show: { farHand: 15 } }];
turnedMoods(['Babystndstpnormalbreadslice', 'Babystndstptensebreadslice'], ...hot);
pose('Babystndstpsobbinhbreadslice', turned, sobbing, ...hot);

// Filled, and done.
for (const [frets, sobs, show] of [
  ['Babystndstptensesheetcopy2', 'Babystndstpsobbingsheetcopy2', WITH.withmix],
  ['Babystndstptensesheetcopy3', 'Babystndstpsobbingsheetcopy', WITH.finalfood],
] as const) {
  const full = holds(sheet({ show }));
  pose(frets, turned, calm, { show: fretting.show }, full);
  pose(sobs, turned, calm, { show: sobbing.show }, full);
}
