/** Ninu in the shop: on its floor, before its shelves, and outside with her bag. */
import { at, stateClip, zone } from '../../../library/clips.ts';
import type { ClipName } from '../../../library/names.ts';
import { hushesOthers, hushing } from '../../ninu/hush.ts';
import { moods } from '../../ninu/waiting.ts';

/**
 * Both state clips below and the poses with names of their own take this one place, so she doesn't
 * jump from state to state.
 */
const place = { x: -2.4, y: -55.5, pivot: [0, -0.3] } as const;
const shadow = at('shdw', -0.4, 183.6, { scale: 2.032 });
/** One that has a name of its own. */
const named = (as: string, pose: ClipName) => at(pose, place.x, place.y, { pivot: place.pivot, as });

moods(['NI_Normalbagwithbag', 'NI_tensebagwithbag', 'NI_sobbagwithbag'], {
  add: { bag: at('bagf', -46.2, 85.2, { with: 'body', below: 'forearmL' }) },
});
/**
 * Both state clips spread these in. A state added here must also go by hand into the list of those
 * without a shadow in Mc_NIstanding5, if it is to have none there.
 */
const withBag = {
  Expnormalbag: 'NI_Normalbagwithbag',
  Exptensebag: 'NI_tensebagwithbag',
  Expsobbingbag: 'NI_sobbagwithbag',
} as const;
stateClip(
  'Mc_NIstanding5copy',
  { ...withBag, blank: null },
  {
    at: place,
    // Also the front of the car that has come for her
    over: { ninuhit: zone(-243.6, -374.7, 447, 178.8) },
    under: { shadow },
  },
);

const feels = {
  laugh: 'NI_Laughcopy2',
  zoomlaugh: 'NI_Laughzoom',
  clap: 'NI_clap',
  watch: 'NI_watchbagcopy',
  tense: 'NI_tensebagcopy',
  sobbing: 'NI_sobbagcopy',
} as const;

/**
 * The order counts: a name with # is its place in the whole list of Mc_NIstanding5, from 0. '#0'
 * and normal are 0 and 1, the six feelings 2 to 7, so '#8' comes first here, and '#26' right after
 * cooktalk, which is 25. A state put in before them would make these numbers wrong.
 */
const acts = {
  '#8': 'NI_Normalbaglookdown',
  think: 'NI_Think2',
  petfoodthink: 'NI_Think2petfood',
  sayno: named('saynobaby', 'NI_No2'),
  wrong: named('wrongbaby', 'NI_Wrong'),
  forgottalk: 'NI_sayforgot',
  fingerclap: 'NI_fingerclap',
  focus: named('focusbaby', 'NI_Focus'),
  Bye: 'NI_byecopy2',
  wait: 'NI_waitcopy',
  hurray: 'NIhurry',
  callname: named('babycall', 'NI_D01'),
  nice: 'NI_Nice2',
  'book normal': 'NI_Normalbook',
  turnpages: 'NI_pagemove',
  searchrecipe: 'NI_searching',
  thinkrecipe: 'NI_Think2book',
  cooktalk: 'NI_D1',
  '#26': 'NI_D1',
  'gossiping right': 'NI_gossiping',
  thanks: 'NI_fish5',
  ...withBag,
  lookdown: 'NI_lookdown',
  ok: 'NI_ok',
  lookleft: 'NI_Normallookmom',
  lookright: 'bodyBabylookgranny',
} as const;

// The same states go to hushing as to the clip, so a new one belongs in feels or acts, where both
// get it. '#0' shows the normal pose, too, but is entered by a line of its own.
stateClip(
  'Mc_NIstanding5',
  { '#0': 'NI_Normalbagcopy', normal: 'NI_Normalbagcopy', ...feels, ...acts, blank: null },
  {
    at: place,
    over: { ninuhit: at('hit', -0.3, -18.9, { scale: [0.481, 0.785], pivot: [-0.1, -0.1] }) },
    under: { shadow },
    without: { shadow: ['Expnormalbag', 'Exptensebag', 'Expsobbingbag', 'lookdown'] },
    enter: { '#0': hushesOthers.normal, ...hushing({ normal: 'NI_Normalbagcopy', ...feels, ...acts }) },
  },
);
