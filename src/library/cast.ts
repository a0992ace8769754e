/** Who plays: the labels of each symbol, and who stands under which name in each level. */
import type { ClipName } from './names.ts';
import type { PictureName } from './pictures.ts';

/**
 * Holds two plain tables and the types that read them: which states a symbol can be sent to, and
 * which symbol stands under which name in a level. The way through them starts at `levels`, where
 * a name gives a symbol; `LabelOf` looks that symbol up in `labels`, and `Words` cuts the text it
 * finds into single states. `as const` keeps the exact text, without which there would be nothing
 * to cut, and `satisfies` still reports a key or a symbol that is no `ClipName`. All the checking
 * is done on types, so at run time nothing here stops a wrong label.
 */
export type SymbolName = ClipName | PictureName;

/** The labels of a symbol, in no order. One that is missing here takes any. */
export const labels = {
  Mc_Rabbit2: 'normal sad looking laugh lookninu comein gocrib cribnormal jump nobanana noapple eatcarrot blank',
  pdtand: 'normal comein gocrib blank',
  Mc_Babystanding_Step4:
    'normal laugh watch tense sobbing lookdown clap askbunny lookbunny normalparrot tenseparrot think handahed singsong stopsing askpogo talktoboth withbag bye callgranny grannytalk lookgranny blank',
  Mc_Babystnd34_Step_04: 'normal crying laugh watch tense sobbing clap blank',
  Mc_Babystndstep5: 'normal cry laugh watch tense sobbing clap blank',
  Mc_Babystndstep5copy: 'normal cry laugh watch tense sobbing clap blank',
  Mc_Babystndstep5copy2: 'normal cry laugh watch tense sobbing clap blank',
  MC_Lock_Next: 'lock unlock',
  ovendoor: 'close open bake',
  hintbubblennu1step5: 'end',
  hintbubblennu1: 'end',
  Mc_Grandmastandingins4: 'normal happy lookninu sayok careremy talkninu countertalk comein goout blank',
  Mc_Grandpains4: 'normal laugh comein ok blank',
  carin: 'comein Expnormalcar Exptensecar Expsobbingcar closedoor goout callcar dropninu run gohome blank',
  carincopy: 'comein Expnormalcar Exptensecar Expsobbingcar closedoor goout callcar1 dropninu run gohome blank',
  carincopy2: 'comein Expnormalcar Exptensecar Expsobbingcar closedoor goout callcar dropninu run gohome blank',
} as const satisfies Partial<Record<ClipName, string>>;

/**
 * Cuts a text at its first space, keeps the word before it and goes on with the rest: 'close open
 * bake' gives 'close', then 'open', and at last 'bake', which has no space left and stands as it
 * is. So the words must be parted by exactly one space; two in a row would add an empty label to
 * the union. A label that itself has a space can't be listed, since 'cry bag' would fall apart
 * into 'cry' and 'bag'.
 */
type Words<Text extends string> = Text extends `${infer Word} ${infer Rest}` ? Word | Words<Rest> : Text;

/** Labels of two words are not in the lists: they go everywhere. */
export type LabelOf<Name extends string> = Name extends keyof typeof labels
  ? Words<(typeof labels)[Name]> | `${string} ${string}`
  : string;

/**
 * The keys are the names used within a level, the values the symbols that play them. One symbol
 * may stand under several names, as 'pdtand' does for `pogo1`, `pogo2` and `pogo3`, and these then
 * share one list of labels. The same name can also mean another symbol elsewhere: `car` is
 * 'carincopy2' in `level1` but 'carin' in `level2`, so look a name up together with its level. It
 * matters for labels too: `car11` is 'carincopy', which knows 'callcar1', while both symbols under
 * `car` know 'callcar'. 'hit' has no entry in `labels`, so `LabelOf` lets it take any string.
 */
export const levels = {
  level1: {
    ninu1: 'Mc_Babystnd34_Step_04',
    ninu2: 'Mc_Babystanding_Step4',
    outninu: 'Mc_Babystndstep5',
    pogo1: 'pdtand',
    pogo2: 'pdtand',
    pogo3: 'pdtand',
    bunny: 'Mc_Rabbit2',
    granny1: 'Mc_Grandmastandingins4',
    granny2: 'Mc_Grandmastandingins4',
    grandpa1: 'Mc_Grandpains4',
    car: 'carincopy2',
    dropninu2: 'hit',
    droptoys: 'hit',
    hitdoor: 'hit',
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
  level2: {
    car: 'carin',
    ninu1: 'Mc_NIstanding5',
    ninu2: 'Mc_NIstanding5',
    frontninu: 'Mc_NIstanding5',
    outninu1: 'Mc_Babystndstep5copy2',
    granny1: 'Mc_Grandmastandingins4',
    granny2: 'Mc_Grandmastandingins4',
    granny3: 'Mc_Grandmastandingins4',
    granny5: 'Mc_Grandmastandingins4',
    btnIcon: 'bathroombtncopy',
    btnCounter: 'bathroombtncopy2',
    btnOut: 'bathroombtncopy3',
    trolly: 'trolleycopy',
    chklist: 'MC_CheckList',
    zoomScreen: 'Mc_zoomstall',
    drag_book2: 'OLASTORYBOOK1copy',
    counterninu: 'Mc_Babystndstep5R',
    lady: 'girl_001copy',
    outninu: 'Mc_NIstanding5copy',
    car11: 'carincopy',
    Dbaby: 'NI_p',
    Dobject: 'Dragobject_st1',
    hint: 'hintbubblennu1',
    hand: 'Step1hand',
    bighand: 'Symbol17',
  },
  level3: {
    ninu1: 'Mc_NIstanding6',
    ninu2: 'Mc_Babystndstep6',
    ovensheet: 'bakingsheetcopy2',
    bowl: 'Mc_bowl',
    bowl1: 'Mc_bowl',
    Dobject: 'Dragobject_st2',
    Dbrush: 'brushmouseover',
    Dspoon: 'Dragobjectspoon',
    Dbaby: 'NI_p2',
    sheet: 'bakingsheetcopy',
    butter: 'buttercopy',
    plate: 'Miniquinces',
    drag_gloves: 'gloves',
    drag_spoon: 'spooncopy',
    panel: 'iconbox',
    timer: 'timer',
    hint: 'hintbubblennu2',
    hand: 'Step2hand',
    bighand: 'Symbol17',
  },
  level4: {
    ninu1: 'Mc_NIstanding6step7',
    ninu2: 'Mc_Babystndstep6L',
    hand: 'Step3hand',
    bighand: 'Symbol17',
  },
  level5: {
    ninu1: 'Mc_NIstanding7',
    ninu2: 'Mc_NIstanding7',
    bunny: 'Mc_Rabbit2',
    bird: 'Mc_parrot',
    mom1: 'Mc_momstep4table',
    mom2: 'Mc_momstep4table',
    basket: 'basket',
    bighand: 'Symbol17',
  },
  screens: {
    animbaby: 'Mc_NIstanding6copy',
    animmom: 'Mc_momstep4table',
  },
} as const satisfies Record<string, Record<string, ClipName>>;
