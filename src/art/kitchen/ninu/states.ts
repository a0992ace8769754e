/** Ninu in the kitchen: all that she does at the worktable, and all that she does at the oven. */
import { at, stateClip } from '../../../library/clips.ts';
import type { ClipName } from '../../../library/names.ts';
import { hushing } from '../../ninu/hush.ts';
import { feels } from '../../ninu/moods.ts';
import { stands } from '../worktable.ts';

/** The level knows her by this name there, to reach what she holds. */
const known = (as: string, pose: ClipName) => at(pose, stands.x, stands.y, { as });

/**
 * `feels` is spread first, so a mood written again below would replace the shared one. A bare clip
 * name gets its position from `at: stands`; `known` gives the same position itself, together with
 * a name. The endings `wm` and `ff` do not follow the numbers of the clips: for `ff` the tense one
 * is copy3, but the sobbing one is plain copy, as the loop in `table-moods.ts` pairs them.
 */
const table = {
  ...feels,
  '#6': 'NI_Normalbaglookdown',
  lookbread: 'NI_Normalbaglookdownbread',
  lookdowngloves: 'NI_Normalbaglookdownbreadwithgloves',
  think: 'NI_Think2',
  no: 'NI_No2',
  Wrong: 'NI_Wrong',
  Focus: 'NI_Focus',
  wait: 'NI_waitcopy',
  hurray: 'NIhurry',
  cooktalk: 'NI_D01copy',
  nice: 'NI_Nice2',
  Expnormalsheet: 'NI_normalsheet',
  Exptensesheet: 'NI_tensesheet',
  Expsobbingsheet: 'NI_sobsheet',
  eggbreak: known('ninu1', 'NI_eggbreak'),
  mixwithwhisk: 'NI_whisk',
  Expnormalgloves: 'NI_Normalglose',
  Exptensegloves: 'NI_tenseglose',
  Expsobbinggloves: 'NI_sobglose',
  sayoh: 'NI_Ohh',
  glovesnice: 'NI_nice',
  Expnormalbakesheet: known('inbaby1', 'NI_normalsheetcopy'),
  Exptensebakesheet: known('inbaby2', 'NI_tensesheetcopy'),
  Expsobbingbakesheet: known('inbaby3', 'NI_sobbingsheetgloves'),
  gloveslaugh: 'NI_Laughwithgloves',
  sayyes: 'NI_Yes',
  // From here to `fruit stick` never seen: at the counter she is `Mc_NIstanding6step7`.
  'drop fuirt': 'NI_dropfuirtpleatcopyddx',
  'Normal star cuter': 'NI_Normalstarcuter',
  'tense star cuter': 'NI_tensestarcuter',
  'sob star cuter': 'NI_sobstarcuter',
  'cut wtrmelon': 'NI_cutwtrmeloncopyxcsdd',
  'cut rock melon': 'NI_cutrockmeloncopydasd',
  'cut kiwifruit': 'NI_cutkiwifruitcopydfdfd',
  apple: 'NI_cutapple',
  'laugh star': 'NI_Laughstar',
  'normal stick': 'NI_Normalstick',
  'fruit stick': 'NI_fruitstick',
  happy: 'NI_Laughcopy',
  lookdown: 'NI_lookdown',
  drop_corn: 'NI_drop',
  drop_cheese: 'NI_drop2',
  drop_onion: 'NI_drop3',
  drop_ham: 'NI_drop4',
  blank: null,
  Exptensebakesheetwm: 'NI_tensesheetcopy2',
  Expsobbingbakesheetwm: 'NI_sobbingsheetglovescopy2',
  Exptensebakesheetff: 'NI_tensesheetcopy3',
  Expsobbingbakesheetff: 'NI_sobbingsheetglovescopy',
} as const;
// `hushing` gets the very table that the clip is made of, so a state added above reaches both
// without a second list. `ninuhit` lies over whichever state is shown and the shadow under it, so
// neither has to be repeated in the states.
stateClip('Mc_NIstanding6', table, {
  at: stands,
  over: { ninuhit: at('hit', -3.5, -71.6, { scale: [0.481, 0.585] }) },
  under: { shadow: at('shdw', -0.4, 183.6, { scale: 2.032 }) },
  enter: hushing(table),
});

/**
 * Her moods are written out here, because her clips at the oven are others than those in `feels`.
 * States that the two places share have the same keys, and the three with the hot sheet keep the
 * names `inbaby1` to `inbaby3`, so one lookup serves both places. Rename a key or such a name
 * here, and it must change in `table` too.
 */
const oven = {
  normal: 'Babystndstpnormal6',
  crying: 'Babystndstp5cry6',
  laugh: 'Babystndstp5laugh6',
  watch: 'Babystndstp5watch6',
  tense: 'Babystndstp5tense6',
  sobbing: 'Babystndstp5sob6',
  clap: 'Babystndstp5clap6',
  Expnormalsheet: 'Babystndstpnormalsheet',
  Exptensesheet: 'Babystndstptensesheet',
  Expsobbingsheet: 'Babystndstpsobbingsheet',
  dropsheet: 'Babystndstpdropoven',
  dropsheet1: 'Babystndstpdropovencopy',
  Expnormalgloves: 'Babystndstpnormalglose',
  Exptensegloves: 'Babystndstptenseglose',
  Expsobbinggloves: 'Babystndstpsobbingglose',
  takesheet: known('inbaby', 'Babystndstppickoven'),
  takesheet1: 'Babystndstppickovencopyggg',
  Expnormalbakesheet: known('inbaby1', 'Babystndstpnormalbreadslice'),
  Exptensebakesheet: known('inbaby2', 'Babystndstptensebreadslice'),
  Expsobbingbakesheet: known('inbaby3', 'Babystndstpsobbinhbreadslice'),
  dropfoodsheet: known('dropfoodsheetbaby', 'Babystndstpdropbreadslice'),
  wait: 'Babystndstpnormal6copy',
  // Out of sight, she still takes taps.
  blank: [],
  Exptensebakesheetwm: 'Babystndstptensesheetcopy2',
  Expsobbingbakesheetwm: 'Babystndstpsobbingsheetcopy2',
  Exptensebakesheetff: 'Babystndstptensesheetcopy3',
  Expsobbingbakesheetff: 'Babystndstpsobbingsheetcopy',
} as const;
// The touch area has the same name and width as at the table, but reaches further down: its middle
// is at -34.5 instead of -71.6, and its height is 0.744 instead of 0.585, about 1.27 times as
// much.
stateClip('Mc_Babystndstep6', oven, {
  at: stands,
  over: { ninuhit: at('hit', -3.5, -34.5, { scale: [0.481, 0.744] }) },
  enter: hushing(oven),
});
