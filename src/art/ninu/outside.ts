/** Ninu out of doors, turned to the side, her money bag over her shoulder. */
import { at, holder, stateClip } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { hushesOthers } from './hush.ts';
import { type Turned, turned } from './turned.ts';
import { calm, laughing, waits } from './turned-moods.ts';

holder('monybag', at('_102', -25, -52, { scale: 0.78 }));

export const withBag: Turned = {
  add: { bag: at('monybag', 19.8, 75.4, { with: 'body', below: 'nearArm' }) },
};

pose('Babystndstp5normal', turned, calm, withBag);
waits('', withBag);

/** She is out of the car: three laughs, and she waits to go in. */
pose('Babystndstp5laughcopy2', turned, laughing(10), withBag, {
  times: [3, 'laughCount', 'plays on'],
  end: true,
});
pose('Babystndstp5laugh', turned, laughing(), withBag, { times: [3, 'laughCount'], end: true });

const states = {
  normal: 'Babystndstp5normal',
  cry: 'Babystndstp5cry',
  laugh: 'Babystndstp5laugh',
  watch: 'Babystndstp5watch',
  tense: 'Babystndstp5tense',
  sobbing: 'Babystndstp5sob',
  clap: 'Babystndstp5clap',
} as const;
const place = {
  at: { x: -2.4, y: -55.5, pivot: [0, -0.3] },
  over: { ninuhit: at('hit', -78.5, -93.6, { scale: [0.961, 1.194] }) },
  under: { shadow: at('gshadow', -12.3, 181, { scale: [1.091, 1.483] }) },
  enter: hushesOthers,
} as const;

/** In front of her house, and in front of the shop. */
stateClip('Mc_Babystndstep5', { ...states, blank: null }, place);
stateClip('Mc_Babystndstep5copy2', { ...states, laugh: 'Babystndstp5laughcopy2', blank: null }, place);

/** One that never shows. */
stateClip('Mc_Babystndstep5copy', { '#0': null, blank: null, ...states, '#9': null }, place);
