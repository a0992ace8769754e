/** The shop: who and what stands in it, and their states. Those of car and grandmother stand in `nursery.ts`. */
import { listBoxes, trolleyPictures } from '../goods.ts';
import type { ClipName } from '../names.ts';
import { all, type Cast } from './kinds.ts';

/** A shelf from close by. */
const view = <Shelf extends ClipName>(shelf: Shelf) =>
  ({
    labels: 'end, goback',
    inside: { zoomtrolly: 'trolleycopy', zoomninu: 'Mc_NIstanding5', inpanel: shelf },
  }) as const;

/**
 * A shelf is reached through several entries: `zoomScreen` is 'Mc_zoomstall', its `inZoomdairy` is
 * 'zoom1', and `view` puts the shelf there as `inpanel`, so a door is
 * 'zoomScreen.inZoomdairy.inpanel.door1'. `view` is generic so that the type keeps which shelf it
 * was given; with a plain `ClipName` the path could not be followed to the goods. Those are
 * numbered from 1 by `all`: six of 'gratedcheddar' are `cheddar1` to `cheddar6`. The parts of
 * `trolleycopy` and `MC_CheckList_in` come from `goods.ts`, so a key renamed there changes the
 * paths here, both for `trolly` and for the `zoomtrolly` of each view.
 */
export const shop = {
  Level2: {
    // "gameplay" is the shop floor, "counter" the till; the others lead there, or out.
    labels: 'comein, gameplay, outsidemall, counter, outsidecounter',
    inside: {
      hint: 'hintbubblennu1',
      hand: 'Step1hand',
      bighand: 'Symbol17',
      Dbaby: 'NI_p',
      Dobject: 'Dragobject_st1',

      // Before the shop
      car: 'carin',
      hitdoor: 'hit',
      dropninu1: 'hit',
      granny1: 'Mc_Grandmastandingins4',
      outninu1: 'Mc_Babystndstep5copy2',
      btnIcon: 'bathroombtncopy',

      // On its floor. Ninu stands beside the book, then behind her trolley.
      granny2: 'Mc_Grandmastandingins4',
      granny3: 'Mc_Grandmastandingins4',
      bag: 'monybag',
      zoomScreen: 'Mc_zoomstall',
      chklist: 'MC_CheckList',
      trolly: 'trolleycopy',
      ninu2: 'Mc_NIstanding5',
      frontninu: 'Mc_NIstanding5',
      bag_1: 'monybag',
      drag_book2: 'OLASTORYBOOK1copy',
      hit_book: 'Symbol8',
      hitutensil: 'hitcopy6',
      hitdairy: 'hitcopy4',
      hitfood: 'hitcopy3',
      hitfruit: 'hitcopy5',
      zoomtrollyhit2: 'hitcopy8',
      dropfrontninu: 'hitcopy7',
      droputensilninu: 'hitcopy9',
      dropdairyninu: 'hitcopy10',
      dropfoodninu: 'hitcopy12',
      droppetfoodninu: 'hitcopy11',
      btnCounter: 'bathroombtncopy2',
      ninu1: 'Mc_NIstanding5',

      // At the till
      counterninu: 'Mc_Babystndstep5R',
      lady: 'girl_001copy',
      countertrolly: 'trolleycounetr',
      btnOut: 'bathroombtncopy3',

      // At the car again
      car11: 'carincopy',
      outtrolly: 'trolleycounetr',
      outninu: 'Mc_NIstanding5copy',
      granny5: 'Mc_Grandmastandingins4',
      hitdoor1: 'hitcopy13',
    },
  },
  Mc_zoomstall: {
    labels: 'dairysec, utensilsec, foodsec, fruitsec',
    inside: { inZoomdairy: 'zoom1', inZoomutensil: 'utensilzoom1', inZoomother: 'zoom2', inZoomvegetables: 'zoom3' },
  },
  zoom1: view('cuboadfront'),
  utensilzoom1: view('cuboadfrontutensil'),
  zoom2: view('cuboadfrontcopy'),
  zoom3: view('fruitstall'),
  cuboadfront: {
    inside: {
      door1: 'glassdoor1',
      door2: 'glassdoor',
      ...all('cheddar', 6, 'gratedcheddar'),
      ...all('ham', 5, 'sliceham'),
      butter1: 'buttercopy2',
      butter2: 'buttercopy2',
      ...all('milk', 6, 'milk'),
    },
  },
  cuboadfrontutensil: {
    inside: {
      ...all('spoon', 6, 'spoon'),
      ...all('knife', 6, 'kniva'),
      ...all('whiteplate', 6, 'cghjncgcgh'),
      ...all('blueplate', 6, 'cghjncgcgh'),
      ...all('whisk', 6, 'Whisk'),
      sheet: 'muffinpans',
      pan: 'bakingsheet',
      // Right below it
      tray2: 'bakingsheet',
    },
  },
  cuboadfrontcopy: {
    inside: {
      ...all('corn', 6, 'cornkernels'),
      ...all('bread', 5, 'breadbox'),
      ...all('flour', 7, 'fertilizer'),
      egg1: 'eggstand',
      egg2: 'eggstand',
    },
  },
  fruitstall: {
    inside: {
      sack: 'potatob',
      ...all('tomatoes', 3, 'tomatobunch'),
      ...all('onions', 2, 'Onionpaket'),
      chilli: 'chillybunch',
      brindgal: 'vang',
      carrot: 'carrotp',
      pumpkin: 'pumk',
      grapes: 'grapesbunch02',
      apple1: 'applepaking',
      apple2: 'applepaking',
      ...all('banana', 4, 'bannanaf'),
      ...all('berries', 2, 'stwabberyp'),
      ...all('watermelon', 3, 'watermelon'),
      ...all('rockmelon', 3, 'rockmelona'),
      ...all('kiwi', 3, 'kivipaket'),
    },
  },
  // "slidedoor" shuts them.
  glassdoor1: { labels: 'opendoor, slidedoor' },
  glassdoor: { labels: 'opendoor, slidedoor' },
  MC_CheckList: { labels: 'end, goback, blank', inside: { inchk: 'MC_CheckList_in' } },
  done_2: { labels: 'ticked' },
  MC_CheckList_in: {
    labels: 'dairy, food, fruit, utensil',
    inside: listBoxes,
  },
  done_3: { labels: 'pann1', inside: { tickpan1: 'Symbol20' } },
  done_3copy: { labels: 'pann1', inside: { tickpan2: 'Symbol20copy' } },
  hintbubblennu1: { labels: 'blank, end', inside: { hint: 'Mc_hintbubblennu1' } },
  Mc_hintbubblennu1: {
    labels:
      'blank, h_carninu, h_removecard, h_book, h_utensilsec, h_dairysec, h_foodsec, h_petfoodsec, h_fruitsec, h_fruitthink, h_think, h_opendoor, h_card, h_askcar, h_askfront',
  },
  Step1hand: {
    labels:
      'blank, cardoor, besidecar, utensil, dairy, food, fruit, trolley, cashier, homecardoor, homecarseat, grannyout, card, carninu',
  },
  Dragobject_st1: {
    labels:
      'drag_book, drag_cheddar, drag_ham, drag_butter, drag_milk, drag_whiteplate, drag_blueplate, drag_spoon, drag_whisk, drag_knife, drag_sheet, drag_pan, drag_corn, drag_bread, drag_egg, drag_birdfood, drag_dogfood, drag_fishfood, drag_rabbitfood, drag_onion, drag_apple, drag_kiwi, drag_watermelon, drag_rockmelon, drag_banana, drag_brindgal, drag_carrot, drag_grapes, drag_potato, drag_chilli, drag_tomato, drag_pumpkin, drag_strawberry, drag_card',
  },
  trolleycopy: { inside: trolleyPictures },
  trolleycounetr: { labels: 'full, bagged, empty' },
  girl_001copy: { labels: 'normal, cardswap', inside: { ladyhit: 'hit', lady: 'doc_normaltakecard' } },
  doc_normaltakecard: { inside: { money: 'Mc_moneymachinecopy' } },
  Mc_NIstanding5: {
    labels:
      'normal, laugh, zoomlaugh, clap, watch, tense, sobbing, think, petfoodthink, sayno, wrong, forgottalk, fingerclap, focus, Bye, wait, hurray, callname, nice, book normal, turnpages, searchrecipe, thinkrecipe, cooktalk, gossiping right, thanks, Expnormalbag, Exptensebag, Expsobbingbag, lookdown, ok, lookleft, lookright, blank',
    inside: { ninuhit: 'hit', saynobaby: 'NI_No2', wrongbaby: 'NI_Wrong', focusbaby: 'NI_Focus', babycall: 'NI_D01' },
  },
  Mc_NIstanding5copy: { labels: 'Expnormalbag, Exptensebag, Expsobbingbag, blank' },
  NI_p: { labels: 'withgranny, byherself, withtrolly, withbag' },
  NI_D01: { inside: { thint: 'texbnnu5' } },
  NI_D1: { labels: 'continuetalk' },
  NI_sayforgot: { labels: 'continuetalk' },
  Mc_Babystndstep5copy2: { labels: 'normal, cry, laugh, watch, tense, sobbing, clap, blank' },
  Mc_Babystndstep5copy: { labels: 'blank, normal, cry, laugh, watch, tense, sobbing, clap' },
  Mc_Babystndstep5R: {
    labels:
      'normal, crying, laugh, watch, tense, sobbing, clap, removecard, Expnormalcard, Exptensecard, Expsobbingcard, blank',
    inside: { ninuhit: 'hit' },
  },
} as const satisfies Cast;
