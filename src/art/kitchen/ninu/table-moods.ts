/**
 * How Ninu waits at the worktable with the baking sheet, in her oven gloves, or both. She holds the sheet
 * before her chest, above the edge of the table.
 */
import { type At, at, type How, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { upAndDown } from '../../ninu/eyes.ts';
import { both, type Front, front, gloved, handsTo } from '../../ninu/front.ts';
import { held } from '../../ninu/reach.ts';
import { calm, moods, sobbing, tense } from '../../ninu/waiting.ts';
import { WITH } from '../trays.ts';

export const sheet = (how: How) => at('bakingsheetcopy2', 0.6, 74, { scale: 0.8, as: 'sheet', ...how });

/** Her hands at both ends of it: which they are, how they turn, and where the left one holds it. */
export const lifting = (what: At, hand = 19, turn = -62, end: readonly [x: number, y: number] = [-88, 66]): Front => ({
  show: { handL: hand, handR: hand },
  rest: both({ handL: { turn } }),
  move: handsTo({ 0: end }),
  add: held(what, 'handR'),
});
/** It is hot. */
export const hot = (what: At): Front[] => [gloved, lifting(what), { show: { handL: 33, handR: 33 } }];

/** Her gloved hands are together before her, where they are seen over the table. */
export const TOGETHER = [-28, 62] as const;
export const mittens: Front = { ...gloved, move: handsTo({ 0: TOGETHER }) };

const looksAtFood: Front = { show: { eyes: swap(upAndDown()) } };

/** With the buttered bread: it is there at once, however her mood changes. */
const buttered = lifting(sheet({ show: WITH.slicesheet }));
pose('NI_normalsheet', front, calm(), buttered, looksAtFood);
pose('NI_tensesheet', front, tense(), buttered);
pose('NI_sobsheet', front, sobbing(14, 29), buttered);

moods(['NI_Normalglose', 'NI_tenseglose'], mittens);
pose('NI_sobglose', front, sobbing(18, 37), mittens);

/** The level finds it by this name, to show how far the cooking is. */
const cooked = hot(sheet({ as: 'intray1' }));
pose('NI_normalsheetcopy', front, calm(), ...cooked, looksAtFood);
pose('NI_tensesheetcopy', front, tense(), ...cooked);
pose('NI_sobbingsheetgloves', front, sobbing(16, 32), ...cooked);

// Filled, and done.
for (const [frets, sobs, show] of [
  ['NI_tensesheetcopy2', 'NI_sobbingsheetglovescopy2', WITH.withmix],
  ['NI_tensesheetcopy3', 'NI_sobbingsheetglovescopy', WITH.finalfood],
] as const) {
  const full = hot(sheet({ show }));
  pose(frets, front, tense(), ...full);
  pose(sobs, front, sobbing(12, 24), ...full);
}
