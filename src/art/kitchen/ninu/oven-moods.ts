/** How Ninu waits at the oven: with the baking sheet, in her oven gloves, or both. */
import { call, game, level3, showHint, stop } from '../../../game/story.ts';
import { at, clip, swap } from '../../../library/clips.ts';
import type { ClipName } from '../../../library/names.ts';
import type { Show } from '../../../library/place.ts';
import { pose } from '../../../library/pose.ts';
import { farTo, holding, nearTo, type Turned, turned } from '../../ninu/turned.ts';
import { calm, clapping, crying, fretting, laughing, sobbing, turnedMoods, watching } from '../../ninu/turned-moods.ts';

pose('Babystndstpnormal6', turned, calm);
pose('Babystndstp5watch6', turned, watching);
pose('Babystndstp5tense6', turned, fretting);
pose('Babystndstp5sob6', turned, sobbing);
pose('Babystndstp5cry6', turned, crying);
pose('Babystndstp5clap6', turned, clapping);
/** The oven is on. */
pose('Babystndstp5laugh6', turned, laughing(), {
  times: [3, 'laughCount'],
  end() {
    stop('laughSND');
    showHint('h_asktable');
    game.responseTime = 0;
    level3.send('ninu2', 'normal');
  },
});

export const gloved: Turned = { show: { nearHand: 14, nearForearm: 6, farHand: 13, farForearm: 5 } };
/** Together before her, where both are seen over the table. */
const mittens: Turned = {
  ...gloved,
  move: { ...nearTo({ 0: [8, 74] }), ...farTo({ 0: [-26, 86] }) },
  front: ['far', 'near'],
};
turnedMoods(['Babystndstpnormalglose', 'Babystndstptenseglose', 'Babystndstpsobbingglose'], mittens);

/** One glove taps on the other while the oven bakes, and she watches it. */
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
pose('Babystndstpnormal6copy', turned, calm, mittens, {
  show: { nearHand: swap('Symbol107copy'), farEye: swap('Eyebkink0side'), nearEye: swap('Eyeblink0side') },
});

export const sheet = (symbol: ClipName, as = 'sheet', show?: Show) =>
  at(symbol, -59.2, 91.1, { scale: 0.594, as, ...(show !== undefined && { show }) });
const bare = holding(sheet('bakingsheetcopy2'));
turnedMoods(['Babystndstpnormalsheet', 'Babystndstptensesheet', 'Babystndstpsobbingsheet'], bare);

/** It is hot, and shows how far the cooking is. */
const hot: Turned[] = [
  holding(sheet('bakingsheetcopy2', 'intray1')),
  gloved,
  { show: { farHand: 15 }, scripts: { 0: () => call.setVisibility() } },
];
turnedMoods(['Babystndstpnormalbreadslice', 'Babystndstptensebreadslice'], ...hot);
pose('Babystndstpsobbinhbreadslice', turned, sobbing, ...hot);

// Filled, and done.
for (const [tense, sobs, symbol, show] of [
  ['Babystndstptensesheetcopy2', 'Babystndstpsobbingsheetcopy2', 'bakingsheetcopy8', 2],
  ['Babystndstptensesheetcopy3', 'Babystndstpsobbingsheetcopy', 'bakingsheetcopy9', 3],
] as const) {
  const full = holding(sheet(symbol, 'sheet', show));
  pose(tense, turned, calm, { show: fretting.show }, full);
  pose(sobs, turned, calm, { show: sobbing.show }, full);
}
