/** The counter, with its fruit: who and what stands there, and the states they can be sent to. */
import type { Cast } from './kinds.ts';

/**
 * Describes the fourth level as data: `Level4.inside` names who stands there, and the entries
 * after it give the states and inner parts of those symbols. `index.ts` merges them with the other
 * casts and follows a name to its symbol, then to that symbol's own entry, so `fruitplate` leads
 * to 'fuirtplatecopy4' and on to the path 'fruitplate.apple', which can be 'whole' or 'cut'. What
 * is told of it leaves the path out: 'apple cut'. States are parted by a comma and one space, so
 * 'down look' stays one state. Entries may serve other levels, as `chillybowl` does in the
 * kitchen's `Freez` and at the dining table.
 */
export const counter = {
  Level4: {
    inside: {
      drag_cuttingboard: 'ctingboard',
      drag_tray: 'servestry',
      ovensheet: 'bakingsheetcopy2',
      fridge: 'Freez',
      shelf1: 'selfdoo',
      shelf2: 'selfdoo',
      // At the fridge, and at the counter
      ninu2: 'Mc_Babystndstep6L',
      ninu1: 'Mc_NIstanding6step7',
      table1: 'tblecopyfhhhf',
      drag_cutter: 'Mc_Heartshapecuttercopy',
      plate: 'Miniquinces',
      water: 'water_animation',
      drag_stick: 'Woodskewer',
      fruitplate: 'fuirtplatecopy4',
      cuttingboard: 'cuttingboardd',
      fruitpiece: 'Symbol88',
      tray: 'FinalTry',
      glass1: 'glass',
      plate1: 'Miniquinces',
      chilli1: 'chillybowl',
      kabab: 'fruitstickdropcopy',
      dropninu2: 'hit',
      dropninu1: 'hit',
      hitfridgedoor: 'hit',
      hitglass: 'hit',
      hint: 'hintbubblestep7',
      hand: 'Step3hand',
      Dobject: 'Dragobject_st2',
      Dbaby: 'NI_step7',
      bighand: 'Symbol17',
    },
  },
  Mc_NIstanding6step7: {
    labels:
      'normal, laugh, clap, watch, tense, sobbing, think, fingerclap, no, Wrong, Focus, wait, hurray, d1, nice, sayyes, dropfruit, Expnormalcutter, Exptensecutter, Expsobbingcutter, cutwatermelon, cutrockmelon, cutkiwi, cutapple, cutterlaugh, Expnormalstick, Exptensestick, Expsobbingstick, stickfruit, happy, down look, lookwater, blank',
    inside: { ninuhit: 'hit', NI_Normalstick: 'NI_Normalstick' },
  },
  NI_Normalstick: { inside: { stick: 'Woodskewer' } },
  Step3hand: {
    labels:
      'blank, ninu1, atfridge, ninu2, atcounter, leftdoor, worktop, fruitplate, rightdoor, chilli, tray, trayleft',
  },
  hintbubblestep7: { labels: 'blank, end', inside: { hint: 'Mc_hintbubblennu2step7' } },
  Mc_hintbubblennu2step7: {
    labels:
      'blank, h_foodsheet, h_bakefoodsheet, h_openfridge, h_apple, h_pickapple, h_watermelon, h_pickwatermelon, h_rockmelon, h_pickrockmelon, h_kiwi, h_pickkiwi, h_openshelfdoor, h_openshelfdoor1, h_cuttingboard, h_cutter, h_fruitbunch, h_stick, h_tray, h_mini, h_glass, h_water, h_chilli, h_cutapple, h_cutkiwi, h_cutwatermelon, h_cutrockmelon, h_askfridge, h_asktable, h_askovenwithbakesheet, h_asktable1',
  },
  Mc_Babystndstep6L: {
    labels:
      'normal, crying, laugh, watch, tense, sobbing, clap, takefruit, Expnormalfruit, Exptensefruit, Expsobbingfruit, blank',
  },
  NI_step7: { labels: 'withfruit, withbaketray, withmix, withfinalfood' },
  apple: { labels: 'whole, cut' },
  kiwi: { labels: 'whole, cut' },
  watermelon_1: { labels: 'whole, cut' },
  rockmelon: { labels: 'whole, cut' },
  fuirtplate: { labels: 'blank' },
  fuirtplatecopy4: {
    labels: 'fruit, stars, empty, blank',
    inside: {
      rockmelon: 'rockmelon',
      watermelon: 'watermelon_1',
      kiwi: 'kiwi',
      apple: 'apple',
      // Their stars, when all are cut
      rockmelons: 'rockmeloncopy',
      watermelons: 'watermeloncopy',
      kiwis: 'kiwicopy',
      apples: 'applecopy',
    },
  },
  water_animation: { labels: 'glassempty, pour, glassfull, glassgone' },
  cuttingboardd: { labels: 'fades' },
  Symbol88: { labels: 'cutwatermelon, cutrockmelon, cutkiwi, cutapple, apple, kiwi, watermelon, rockmelon, blank' },
  chillybowl: { labels: 'full', inside: { chillihit: 'Symbol14' } },
} as const satisfies Cast;
