/** What is carried through the kitchen, on the pointer. */
import { at, clip, holder, middle, stateClip } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { gloves } from './props.ts';
import { heldSpoon } from './tools.ts';
import { CARRIED, tray } from './trays.ts';

// Scales the pictures that hang on the pointer and gathers them as the states of `Dragobject_st2`.
// Small symbols and clips come first, each bringing its picture to size under a name; the states
// then refer to them by that name or place a picture directly. A scale given in a state multiplies
// the one inside the symbol, so both must be read together to know the final size.
holder('Symbol42', middle('_274', 0, 0, { scale: 0.7 }));
holder('Symbol43', middle('bdghh', 0, 0, { scale: 0.72 }));
holder('Symbol46', at('butter', 0, 0, { scale: 1.66 }));
holder('Symbol48', middle('_255', 0, 0, { scale: 0.54 }));
holder('Symbol49', middle('_20', 0, 0, { scale: 0.6 }));
holder('Symbol51', middle('bfgh', 0, 0, { scale: 0.53 }));
const bite = { scale: 0.54 };
// Four pieces of bread in a diamond around (0, 1): 21 to either side, 10 up and down. The lowest
// is named first and so lies in front.
holder(
  'Symbol86',
  at('breadcopy24xfxvxf', 0, 11, bite),
  at('breadcopy24xfxvxf', -21, 1, bite),
  at('breadcopy24xfxvxf', 21, 1, bite),
  at('breadcopy24xfxvxf', 0, -9, bite),
);

clip('cornkernelscopy2', { corn: middle('llooo', 0, 0, { scale: 0.185 }) });
// Not yet the final size: `drag_cheese` enlarges this by 1.2, from 0.148 to about 0.178.
// `drag_onion` likewise enlarges the next clip by 1.4, from 0.102 to about 0.143.
clip('gratedcheddarcopy2', { cheese: middle('gjyj', 0, 0, { scale: 0.148 }) });
clip('Onionpaketcopy2', { onions: middle('dfgdg', 0, 0, { scale: 0.102 }) });
clip('breadboxcopy', { bread: middle('yhyy', 0, 0, { scale: 0.184 }) });
clip('glovescopy3ghgh', gloves);

/** The two stars of a fruit lie as on the board, but without a shadow. */
const stars = (star: ClipName) => [at(star, 5.3, 2.8, { scale: 0.66 }), at(star, -6.1, 0.8, { scale: 0.66 })];
/** The same, otherwise arranged. */
const pair = (star: ClipName) => [at(star, -6.6, -4), at(star, 3.4, 4)];
/**
 * Enlarges each fruit about its own origin; the distances between the fruits stay as they are
 * written in `drag_fruitbunch`.
 */
const bunch = { scale: 1.09 };
// The order counts. A `#` key gives its own place, counted from zero: `#18` comes after the
// eighteen states from `drag_sheet` to `drag_gloves`. A state put in or taken out further up would
// make every later number wrong. `null` keeps a place with nothing to see.
stateClip('Dragobject_st2', {
  // Left of the finger: the panel it is taken from stands at the edge of the stage.
  drag_sheet: middle('_254', -21, 0, { scale: 1.278 * CARRIED }),
  drag_butter: 'Symbol46',
  drag_bread: at('breadboxcopy'),
  drag_brush: at('brush', 17.2, -13.3, { scale: 0.604, turn: -39.3 }),
  drag_slicesheet: tray(0, CARRIED),
  drag_bakesheet: 'Symbol87',
  drag_foodsheet: tray(2, CARRIED),
  drag_bakefoodsheet: 'Symbol47',
  drag_corn: 'cornkernelscopy2',
  drag_cheese: at('gratedcheddarcopy2', 0, 0, { scale: 1.2 }),
  drag_onion: at('Onionpaketcopy2', 0, 0, { scale: 1.4 }),
  drag_ham: middle('gdhg', 0, 0, { scale: 0.209 }),
  drag_egg: 'Symbol48',
  drag_whisk: at('Symbol49', 0, 0, { scale: 0.8, turn: -92.2 }),
  // As large as after it has been dipped, though the kitchen enlarges this clip; and higher: it lies at the lower edge.
  drag_spoon: heldSpoon(0, 1 / 1.656, -4),
  drag_bowl: at('Mc_bowlcopy', 0, 0, { scale: 0.5, show: 0 }),
  drag_mixbowl: at('Mc_bowlcopy', 0, 0, { scale: 0.5, show: 8 }),
  drag_gloves: at('glovescopy3ghgh', 0, 0, { scale: 0.6, as: 'drag_gloves' }),
  '#18': at('cghjncgcgh', 0, 0, { turn: 81 }),
  drag_mini: 'Symbol86',
  '#20': 'fuirtplate',
  // At the counter
  drag_cuttingboard: at('cuttingboarddcopyfgrffb', 0, 0, { scale: 0.66 }),
  drag_cutter: at('Mc_Heartshapecuttercopy4xff', -2.6, -6, { scale: 0.632 }),
  drag_watermelon: at('watermelon_1', 0, 0, { scale: 1.5 }),
  drag_rockmelon: at('rockmelon', 0, 0, { scale: 1.5 }),
  drag_apple: at('apple', 0, 0, { scale: 1.5 }),
  drag_kiwi: at('kiwi', 0, 0, { scale: 1.6 }),
  drag_cutwatermelon: stars('wtrmstar'),
  drag_cutrockmelon: stars('rockstar'),
  drag_cutapple: stars('straapple'),
  drag_cutkiwi: stars('starkiwi'),
  drag_stick: at('Woodskewer', 0, 0, { scale: 0.72 }),
  '#32': pair('starkiwi'),
  '#33': pair('straapple'),
  '#34': pair('rockstar'),
  '#35': pair('wtrmstar'),
  drag_fruitbunch: [
    at('applecopy', 2.6, 6, bunch),
    at('kiwicopy', -20, 3, bunch),
    at('watermeloncopy', 17, -5, bunch),
    at('rockmeloncopy', -15, -8, bunch),
  ],
  drag_tray: 'Symbol42',
  drag_plate: 'Symbol43',
  '#39': 'Symbol50',
  drag_glass: 'Symbol51',
  '#41': at('water_jugcopy2', 0, 0, { as: 'w1' }),
  drag_chilli: at('chillybowl', 0, 0, { scale: 1.15, show: 0 }),
  '#43': null,
  '#44': null,
  '#45': null,
  '#46': null,
});
