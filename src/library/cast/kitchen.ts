/** The kitchen: who and what stands in it, and the states they can be sent to. */
import { all, type Cast } from './kinds.ts';

/** A slice of bread; toasted, it is a little cup. */
const slice = {
  labels: 'normal, applybutter, withbutter, bake, dropmix, withmix, final',
  inside: { breadglow1: 'Symbol82' },
} as const;
/** One of the panel's four places. */
const place = {
  labels: 'sheet, butter, brush, bread, egg, corn, cheese, ham, onion, whisk, blank',
} as const;

/**
 * One symbol may sit in several places, and its entry here serves them all. 'Mc_bowl' is `bowl`,
 * `bowl1` and also 'ninu1.ninu1.inbowl', where the second `ninu1` is a part of the first. Mind the
 * two timers: the level's `timer` is 'TIMER_ZOOM', which holds the symbol 'timer' as `intimer`, so
 * a key on the large one is 'timer.intimer.one' and on the small one 'ovenbutton.one'. Renaming a
 * state of 'bttnn' or 'bakingsheetcopy2' touches every such path. `slice` and `place` need their
 * own `as const`: otherwise their labels would be of type `string`, and a misspelt state would
 * pass.
 */
export const kitchen = {
  ovendoor: { labels: 'close, open, bake' },
  selfdoo: { labels: 'close, open' },
  bttnn: { labels: 'pressed' },
  Onbutton: { labels: 'off, on' },
  Offbutton1: { labels: 'pressed' },
  Text: { labels: '000, 1, 16, 160' },
  timer: {
    inside: { one: 'bttnn', six: 'bttnn', zero: 'bttnn', btnOn: 'Onbutton', btnOff: 'Offbutton1', tempTxt: 'Text' },
  },
  newwatch_nwatch: { inside: { clock1: 'Mc_clockHand_1_nwatch' } },
  bakingsheetcopy2: { labels: 'blank, withmix, finalfood, slicesheet, bake, blank1' },
  Step2handcopy: { labels: 'blank, one, six, zero, on, off' },
  brushmouseover: { labels: 'drag_brush, buttered' },
  buttercopy: { labels: 'whole, dipbrush, used' },
  roundarrow: { inside: { ...all('hit', 3, 'hit') } },
  Level3: {
    inside: {
      // Behind the table, and at the oven
      ninu1: 'Mc_NIstanding6',
      ninu2: 'Mc_Babystndstep6',
      Dbaby: 'NI_p2',
      Dobject: 'Dragobject_st2',
      Dbrush: 'brushmouseover',
      Dspoon: 'Dragobjectspoon',
      bighand: 'Symbol17',
      hand: 'Step2hand',
      hint: 'hintbubblennu2',
      panel: 'iconbox',
      ...all('hitObj', 4, 'hit'),
      sheet: 'bakingsheetcopy',
      butter: 'buttercopy',
      butterhit: 'hit',
      // One bowl: beside the sheet, and before Ninu
      bowl: 'Mc_bowl',
      bowl1: 'Mc_bowl',

      table1: 'tble',
      plate: 'Miniquinces',
      drag_gloves: 'gloves',
      drag_spoon: 'spooncopy',
      ovendoor: 'ovendoor',
      ovenhit: 'hit',
      ovensheet: 'bakingsheetcopy2',
      // The keypad beside the oven's door, and the same, large
      ovenbutton: 'timer',
      timer: 'TIMER_ZOOM',
      onehit: 'hit',
      sixhit: 'hit',
      zerohit: 'hit',
      onhit: 'hit',
      offhit: 'hit',
      clock: 'newwatch_nwatch',
      dropninu1: 'hit',
      dropninu2: 'hit',
      // The table before Ninu
      dropsheet: 'hit',
    },
  },
  Step2hand: {
    labels: 'blank, sheet, butter, ninu1, atoven, oven, ninu2, attable, bowl1, bowl, plate, gloves, batter, slices',
  },
  hintbubblennu2: { labels: 'blank, end', inside: { hint: 'Mc_hintbubblennu2' } },
  Mc_hintbubblennu2: {
    labels:
      'blank, h_sheet, h_bread, h_brush, h_brush1, h_butter, h_slicesheet, h_bakesheet, h_openoven, h_openoven1, h_openbakeoven, h_openbakeoven1, h_corn, h_cheese, h_onion, h_ham, h_egg, h_whisk, h_spoon, h_bowl, h_placebowl, h_dipbowl, h_gloves, h_removegloves, h_foodsheet, h_mini, h_bakefoodsheet, h_clickninu, h_askoven, h_askoven1, h_askovenwithbakesheet, h_asktable, h_asktable1',
  },
  bakingsheetcopy: {
    labels: 'empty, withbread, blank',
    inside: { brdslice1: 'bread', brdslice2: 'breadcopy8', brdslice3: 'breadcopy9', brdslice4: 'breadcopy10' },
  },
  bread: slice,
  breadcopy8: slice,
  breadcopy9: slice,
  breadcopy10: slice,
  Mc_bowl: {
    labels: 'empty, blank, corn, cheese, onion, ham, withham, egg1, egg2, egg3, withwhisk, mix, dipspoon1, dipspoon2',
    inside: { arr: 'roundarrow', ring: 'roundarrow1', inwhisk: 'wisky', inspoon: 'spoonmixirpick', inmix: 'purrycopy' },
  },
  TIMER_ZOOM: { labels: 'end, goback', inside: { hand: 'Step2handcopy', intimer: 'timer' } },
  wisky: { labels: 'left, behind, right' },
  Freez: { labels: 'close, open', inside: { fruitplate: 'fuirtplate', chilli: 'chillybowl' } },
  Miniquinces: {
    labels: 'final, blank',
    inside: { front: 'breadcopy23', right: 'breadcopy23', left: 'breadcopy23', back: 'breadcopy23' },
  },
  iconbox: { labels: 'end, goback', inside: { inpanel: 'HUD' } },
  HUD: {
    inside: {
      panelObj1: 'Allobjectpanelcopy',
      panelObj2: 'Allobjectpanelcopy2',
      panelObj3: 'Allobjectpanelcopy3',
      panelObj4: 'Allobjectpanelcopy4',
      ...all('glowplace', 4, 'Symbol82'),
      box3: 'levelupframe',
      box4: 'levelupframe',
    },
  },
  Allobjectpanelcopy: place,
  Allobjectpanelcopy2: place,
  Allobjectpanelcopy3: place,
  Allobjectpanelcopy4: place,
  Dragobject_st2: {
    labels:
      'drag_sheet, drag_butter, drag_bread, drag_brush, drag_slicesheet, drag_bakesheet, drag_foodsheet, drag_bakefoodsheet, drag_corn, drag_cheese, drag_onion, drag_ham, drag_egg, drag_whisk, drag_spoon, drag_bowl, drag_mixbowl, drag_gloves, drag_mini, drag_cuttingboard, drag_cutter, drag_watermelon, drag_rockmelon, drag_apple, drag_kiwi, drag_cutwatermelon, drag_cutrockmelon, drag_cutapple, drag_cutkiwi, drag_stick, drag_fruitbunch, drag_tray, drag_plate, drag_glass, drag_chilli',
  },
  Dragobjectspoon: { labels: 'full, drag_spoon, empty' },
  Mc_NIstanding6: {
    labels:
      'normal, laugh, clap, watch, tense, sobbing, lookbread, lookdowngloves, think, no, Wrong, Focus, wait, hurray, cooktalk, nice, Expnormalsheet, Exptensesheet, Expsobbingsheet, eggbreak, mixwithwhisk, Expnormalgloves, Exptensegloves, Expsobbinggloves, sayoh, glovesnice, Expnormalbakesheet, Exptensebakesheet, Expsobbingbakesheet, gloveslaugh, sayyes, drop fuirt, Normal star cuter, tense star cuter, sob star cuter, cut wtrmelon, cut rock melon, cut kiwifruit, apple, laugh star, normal stick, fruit stick, happy, lookdown, drop_corn, drop_cheese, drop_onion, drop_ham, blank, Exptensebakesheetwm, Expsobbingbakesheetwm, Exptensebakesheetff, Expsobbingbakesheetff',
    inside: {
      ninuhit: 'hit',
      ninu1: 'NI_eggbreak',
      NI_normalsheet: 'NI_normalsheet',
      inbaby1: 'NI_normalsheetcopy',
      inbaby2: 'NI_tensesheetcopy',
      inbaby3: 'NI_sobbingsheetgloves',
    },
  },
  NI_D01copy: { labels: 'continuetalk' },
  NI_eggbreak: { inside: { inbowl: 'Mc_bowl' } },
  NI_normalsheet: { inside: { sheet: 'bakingsheetcopy2' } },
  NI_normalsheetcopy: { inside: { intray1: 'bakingsheetcopy2' } },
  NI_tensesheetcopy: { inside: { intray1: 'bakingsheetcopy2' } },
  NI_sobbingsheetgloves: { inside: { intray1: 'bakingsheetcopy2' } },
  Mc_Babystndstep6: {
    labels:
      'normal, crying, laugh, watch, tense, sobbing, clap, Expnormalsheet, Exptensesheet, Expsobbingsheet, dropsheet, dropsheet1, Expnormalgloves, Exptensegloves, Expsobbinggloves, takesheet, takesheet1, Expnormalbakesheet, Exptensebakesheet, Expsobbingbakesheet, dropfoodsheet, wait, blank, Exptensebakesheetwm, Expsobbingbakesheetwm, Exptensebakesheetff, Expsobbingbakesheetff',
    inside: {
      ninuhit: 'hit',
      inbaby: 'Babystndstppickoven',
      inbaby1: 'Babystndstpnormalbreadslice',
      inbaby2: 'Babystndstptensebreadslice',
      inbaby3: 'Babystndstpsobbinhbreadslice',
      dropfoodsheetbaby: 'Babystndstpdropbreadslice',
    },
  },
  Babystndstppickoven: { inside: { intray: 'bakingsheetcopy2' } },
  Babystndstpdropbreadslice: { inside: { intray: 'bakingsheetcopy2' } },
  NI_p2: { labels: 'byherself, withgloves, withtray, withbaketray, withmix, withfinalfood' },
  Babystndstpnormalbreadslice: { inside: { intray1: 'bakingsheetcopy2' } },
  Babystndstptensebreadslice: { inside: { intray1: 'bakingsheetcopy2' } },
  Babystndstpsobbinhbreadslice: { inside: { intray1: 'bakingsheetcopy2' } },
} as const satisfies Cast;
