/** The dining table: who sits and stands there, and the states they can be sent to. */
import type { Cast } from './kinds.ts';

/**
 * Describes the fifth level as data, from the names in `Level5.inside` to the states and inner
 * parts of their symbols. Paths are built by going from entry to entry: `bird` is 'Mc_parrot',
 * which holds `chillyeating`, then `foot`, then `chilli`, so the last is reached as
 * 'bird.chillyeating.foot.chilli'. The labels of the `hint` inside `hintbubblennu3`, without
 * 'blank', become the wishes of this level. Some symbols get their states from other casts once
 * `index.ts` has merged them: 'Mc_Rabbit2' from the nursery, 'chillybowl' from the counter.
 * `basket` has no states, so it is told of by its name alone.
 */
export const dining = {
  Level5: {
    inside: {
      Dbaby: 'NI_p3',
      Dobject: 'Dragobject_st3',
      hand: 'Step4hand',
      bighand: 'Symbol17',
      hint: 'hintbubblennu3',
      dropninu1: 'hit',
      basket: 'basket',
      bunny: 'Mc_Rabbit2',
      drag_kabab: 'fruitstickdropcopy',
      drag_chilli: 'chillybowl',
      drag_mini: 'Miniquincesste4',
      water: 'glass',
      tray: 'FinalTrycopycxzdf',
      // Pogo
      bird: 'Mc_parrot',
      // On her chair, and on the right, with her tray
      ninu2: 'Mc_NIstanding7',
      ninu1: 'Mc_NIstanding7',
      // On the left; the other never comes
      mom2: 'Mc_momstep4table',
      mom1: 'Mc_momstep4table',
    },
  },
  Mc_NIstanding7: {
    labels:
      'normal, lookbunny, laugh, watch, tense, sobbing, cry bag, think, no, wait, hurry, d1, eatmini, yummy, sayhi, callpets, lookmom, cooktalk, thanks, eatkabab, happy, Expnormaltray, Exptensetray, Expsobbingtray, comein, lookatboth, blank',
  },
  NI_icook: { labels: 'continuetalk' },
  Step4hand: { labels: 'blank, ninu1, chair, bird, bunny' },
  hintbubblennu3: { labels: 'blank, end', inside: { hint: 'Mc_hintbubblennu3' } },
  Mc_hintbubblennu3: {
    labels:
      'blank, h_chilli, h_chilli1, h_mini, h_mini1, h_mommini, h_kabab, h_banana, h_apple, h_carrot, h_carrot1, h_askchair',
  },
  Dragobject_st3: { labels: 'drag_chilli, drag_mini, drag_kabab, drag_banana, drag_carrot, drag_apple' },
  basket: { inside: { baskethit: 'Symbol13' } },
  Miniquincesste4: { labels: 'final', inside: { minihit: 'Symbol15' } },
  Mc_momstep4table: { labels: 'normal, lookninu, laugh, tense, sayhi, askninu, eat, tasty, comein, blank' },
  Mom_D2copy: { labels: 'continuetalk' },
  Mc_parrot: {
    labels: 'normal, tense, Angry, sob, eat, fly, goaway, blank',
    inside: { pogohit: 'hit', chillyeating: 'chillyeating' },
  },
  chillyeating: { inside: { foot: 'bird_feetcopy' } },
  bird_feetcopy: { inside: { chilli: '_284' } },
} as const satisfies Cast;
