/** Ninu after the baking: all that she does at the counter, and all that she does at the fridge. */
import { at, stateClip } from '../../../library/clips.ts';
import { hushing } from '../../ninu/hush.ts';
import { feels } from '../../ninu/moods.ts';
import { stands } from '../places.ts';
import { idea } from './idea.ts';

/**
 * A key is a state's name, and its value the one clip or the list of things shown in it. The moods
 * in `feels` come first, so a key repeated further down wins over the mood of that name. The same
 * table goes to `stateClip` and to `hushing` below, so a state is added here once and reaches
 * both.
 */
const counter = {
  ...feels,
  think: ['NI_Think2', idea],
  fingerclap: ['NI_chutakianim', idea],
  no: 'NI_No2',
  Wrong: 'NI_Wrong',
  Focus: 'NI_Focus',
  wait: 'NI_waitcopy',
  hurray: 'NIhurry',
  d1: 'NI_D01',
  nice: 'NI_Nice2',
  sayyes: 'NI_Yesnogloves',
  dropfruit: 'NI_dropfuirtpleatcopyhfhg',
  Expnormalcutter: 'NI_Normalstarcuter',
  Exptensecutter: 'NI_tensestarcuter',
  Expsobbingcutter: 'NI_sobstarcuter',
  cutwatermelon: 'NI_cutwtrmeloncopyghgfh',
  cutrockmelon: 'NI_cutrockmeloncopysddsd',
  cutkiwi: 'NI_cutkiwifruit',
  cutapple: 'NI_cutapplecopyghghtg',
  cutterlaugh: 'NI_Laughstar',
  Expnormalstick: 'NI_Normalstick',
  Exptensestick: 'NI_tensestick',
  Expsobbingstick: 'NI_sobbingstick',
  stickfruit: 'NI_fruitstick',
  happy: 'NI_Laughcopy',
  'down look': 'NI_lookdown',
  lookwater: 'NI_Normalbaglookwater',
  // Out of sight, she still takes taps.
  blank: [],
} as const;
// `stands` is shared with `beside` in places.ts: changing it shifts her and the things that her
// poses bring along.
stateClip('Mc_NIstanding6step7', counter, {
  at: stands,
  over: { ninuhit: at('hit', -3.5, -71.5, { scale: [0.481, 0.585] }) },
  enter: hushing(counter),
});

/**
 * Moods are spelled out here, not spread from `feels`: a mood missing from this list is no state
 * at the fridge.
 */
const fridge = {
  normal: 'Babystndstp5normalL',
  crying: 'Babystndstp5cryL',
  laugh: 'Babystndstp5laughL',
  watch: 'Babystndstp5watchL',
  tense: 'Babystndstp5tenseL',
  sobbing: 'Babystndstp5sobL',
  clap: 'Babystndstp5clapL',
  takefruit: 'Babystndstp5normalfuirtpick',
  Expnormalfruit: 'Babystndstp5normalfuirt',
  Exptensefruit: 'Babystndstp5normaltense',
  Expsobbingfruit: 'Babystndstp5sobbingfuirt',
  blank: null,
} as const;
stateClip('Mc_Babystndstep6L', fridge, {
  at: { x: -12, y: -66 },
  over: { ninuhit: at('hit', -18.8, -27, { scale: [0.481, 0.846] }) },
  enter: hushing(fridge),
});
