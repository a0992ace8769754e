/** The nursery and the street, and those who live in the house: who stands where, and their states. */
import type { Cast } from './kinds.ts';

/**
 * Describes the first level as data, together with the people, animals and cars whose symbols also
 * play in other levels. The three constants hold lists of states, which the entries of `nursery`
 * take over, some with more states added at the end. `index.ts` splits the finished texts at a
 * comma and one space, so a shared list must not end in a comma: the entry that adds to it brings
 * its own. This one leaves out the call, because that is where the cars differ: `carincopy` adds
 * 'callcar1', `carin` and `carincopy2` add 'callcar'.
 */
const car = 'comein, Expnormalcar, Exptensecar, Expsobbingcar, closedoor, goout, dropninu, run, gohome, blank';
/**
 * The states of 'Mc_Grandmastandingins4', used as they stand. That symbol is `granny1` and
 * `granny2` in the first level and `granny1`, `granny2`, `granny3` and `granny5` in the shop, so a
 * state taken out here is refused for all six.
 */
const grandmother = 'normal, happy, lookninu, sayok, careremy, talkninu, countertalk, comein, goout, blank';
/**
 * A first part only: the entry for `Mc_Rabbit2` adds 'eatcarrot' and 'blank'. 'say no' is one
 * state, since the text is split at a comma with a space and not at a space alone.
 */
const rabbit = 'normal, sad, looking, laugh, say no, lookninu, comein, gocrib, cribnormal, jump, nobanana, noapple';

/**
 * `satisfies Cast` checks that the keys and the symbols are known, while `as const` keeps each
 * text exact, even those put together from the constants above, so that `LabelOf` can split them.
 * The names in `inside` are what a path is made of: 'bunny.Mc_rabbit_eat.food' goes from the level
 * to 'Mc_Rabbit2', to its part and to 'Mc_Carrotcopy'. The same entry serves the `bunny` of the
 * dining table. `pogo1`, `pogo2` and `pogo3` share the states of 'pdtand', and are told apart by
 * name: 'pogo1 comein', 'pogo2 gocrib'.
 */
export const nursery = {
  Level1: {
    labels: 'street',
    inside: {
      // Behind the toy basket, on the rug, and in the street
      ninu1: 'Mc_Babystnd34_Step_04',
      ninu2: 'Mc_Babystanding_Step4',
      outninu: 'Mc_Babystndstep5',
      // Flying in, flying to the cot, and sitting on it
      pogo1: 'pdtand',
      pogo2: 'pdtand',
      pogo3: 'pdtand',
      bunny: 'Mc_Rabbit2',
      // In the nursery, and in the street
      granny1: 'Mc_Grandmastandingins4',
      granny2: 'Mc_Grandmastandingins4',
      grandpa1: 'Mc_Grandpains4',
      car: 'carincopy2',
      dropninu2: 'hit',
      droptoys: 'hit',
      hitdoor: 'hit',
      hitcar: 'hit',
      doll: 'DOLL',
      train: 'ttt',
      ring: 'ring',
      toys: 'toys',
      bag: 'monybagcopy',
      Dtoys: 'MC_All_Toy_P',
      Dbag: 'monybagcopy2',
      Dbaby: 'NI_p',
      hintArrow: 'Symbol52',
      hint: 'hintbubblennu1step5',
      hand: 'Step5hand',
      bighand: 'Symbol17',
    },
  },
  Mc_Babystnd34_Step_04: { labels: 'normal, crying, laugh, watch, tense, sobbing, clap, blank' },
  Mc_Babystanding_Step4: {
    labels:
      'normal, laugh, watch, tense, sobbing, lookdown, clap, askbunny, You both, lookbunny, normalparrot, tenseparrot, think, handahed, singsong, stopsing, askpogo, talktoboth, withbag, bye, callgranny, grannytalk, lookgranny, blank',
    inside: { ninuhit: 'hit' },
  },
  Mc_Babystndstep5: { labels: 'normal, cry, laugh, watch, tense, sobbing, clap, blank' },
  pdtand: { labels: 'normal, comein, gocrib, blank' },
  Mc_Rabbit2: {
    labels: `${rabbit}, eatcarrot, blank`,
    inside: {
      Mc_rabbit_saynothrow: 'Mc_rabbit_saynothrow',
      Mc_rabbit_saynothrowcopy: 'Mc_rabbit_saynothrowcopy',
      Mc_rabbit_eat: 'Mc_rabbit_eat',
    },
  },
  Mc_rabbit_saynothrow: { inside: { food: 'bananacopy' } },
  Mc_rabbit_saynothrowcopy: { inside: { food: 'bananacopy' } },
  Mc_rabbit_eat: { inside: { food: 'Mc_Carrotcopy' } },
  Mc_Grandmastandingins4: { labels: grandmother },
  Mc_Grandpains4: { labels: 'normal, laugh, comein, ok, blank' },
  carin: { labels: `${car}, callcar`, inside: { ninuhit: 'hit' } },
  carincopy: { labels: `${car}, callcar1` },
  carincopy2: { labels: `${car}, callcar` },
  Step5hand: { labels: 'blank, ninu1, rug, basket, cardoor' },
  Symbol52: { labels: 'comein' },
  hintbubblennu1step5: { labels: 'blank, end', inside: { hint: 'Mc_hintbubblennu1step5' } },
  Mc_hintbubblennu1step5: {
    labels:
      'blank, h_askfloor, h_toys, h_bag, h_asktofly, h_dairysec, h_foodsec, h_petfoodsec, h_fruitsec, h_fruitthink, h_opendoor, h_card, h_askcar, h_askfront',
  },
  crib_02step4sdsdd: { labels: 'sleeping' },
} as const satisfies Cast;
