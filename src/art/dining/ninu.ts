/** Ninu at the table, and as she comes with her tray. */
import { at, stateClip } from '../../library/clips.ts';
import { hushing } from '../ninu/hush.ts';
import { attentive } from './attention.ts';
import { eager } from './looks.ts';

/**
 * A state's value is a clip's name, a figure built elsewhere, a clip with its own place, or null,
 * which shows nothing. The entry for comein brings its own place, so the shared one below does not
 * fit it.
 */
const states = {
  normal: attentive,
  lookbunny: 'NI_Normalbaglookbunny',
  laugh: 'NI_Laughcopy2',
  watch: 'NI_watchbagcopy',
  tense: 'NI_tensebagcopy',
  sobbing: 'NI_sobbagcopy',
  'cry bag': 'NIcrybag',
  think: 'NI_Think2',
  no: 'NI_No2',
  wait: 'NI_waitcopy',
  hurry: 'NIhurry',
  d1: 'NI_D01',
  eatmini: 'NI_eatquince',
  yummy: 'NI_yummy',
  sayhi: 'NI_himom',
  callpets: 'NI_callbunyyandpogo',
  lookmom: eager,
  cooktalk: 'NI_icook',
  thanks: 'NI_icookthanks',
  eatkabab: 'NI_fruiteat',
  happy: 'NI_Laughcopy',
  Expnormaltray: 'NI_normalwithtray',
  Exptensetray: 'NI_tensewithtray',
  Expsobbingtray: 'NI_sobbingwithtray',
  comein: at('come', -3.2, -18.9, { pivot: [0, -0.4] }),
  lookatboth: 'NI_Normalbaglook',
  blank: null,
} as const;
// While she comes in, the clip 'come' moves a shadow along with her, so the standing one is left
// out; otherwise a second shadow would already wait at the table.
stateClip('Mc_NIstanding7', states, {
  at: { x: -2.4, y: -55.5, pivot: [0, -0.3] },
  over: { ninuhit: at('hit', -3.5, -71.6, { scale: [0.481, 0.585], pivot: [-0.1, -0.1] }) },
  under: { shadow: at('shdw', -0.4, 183.6, { scale: 2.032 }) },
  without: { shadow: ['comein', 'lookatboth'] },
  enter: hushing(states),
});
