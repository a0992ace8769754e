/** What is carried through the kitchen, on the pointer. */
import { at, box, clip, drawing, middle, stateClip, unseen } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { tray } from './trays.ts';

// Packets and bread can be touched beside their pictures too.
const area = (width: number, height: number) =>
  drawing(0, 0, { path: box(-width / 2, -height / 2, width, height), fill: unseen });
clip('cornkernelscopy2', { area: area(32, 47), corn: middle('llooo', 0, 0, { scale: 0.16 }) }, { whole: [0] });
clip('gratedcheddarcopy2', { cheese: middle('gjyj', 0, 0, { scale: 0.148 }) }, { whole: [0] });
clip('Onionpaketcopy2', { onions: middle('dfgdg', 0, 0, { scale: 0.102 }) }, { whole: [0] });
clip('breadboxcopy', { area: area(53, 38), bread: middle('yhyy', 0, 0, { scale: 0.184 }) }, { whole: [0] });
clip(
  'glovescopy3ghgh',
  {
    upper: at('_263', -21.1, 13.8, { scale: 0.702, skew: [126.7, -18.3] }),
    lower: at('_263', -11.8, 27, { scale: 0.702, skew: [126.7, -18.3] }),
  },
  { whole: [0] },
);

/** Two stars of fruit. */
const pair = (star: ClipName, x: number) => [at(star, x, -4), at(star, 3.4, 4)];
const bunch = { mirror: true };
stateClip('Dragobject_st2', {
  drag_sheet: middle('_254', 0, 0, { scale: 0.607 }),
  drag_butter: 'Symbol46',
  drag_bread: at('breadboxcopy', 0, 0, { scale: 1.4 }),
  drag_brush: at('brush', 17.2, -13.3, { scale: 0.604, turn: -39.3 }),
  drag_slicesheet: tray('breadcopy_1', 0, 0.628),
  drag_bakesheet: 'Symbol87',
  drag_foodsheet: tray('breadcopy_1', 2, 0.628),
  drag_bakefoodsheet: 'Symbol47',
  drag_corn: 'cornkernelscopy2',
  drag_cheese: at('gratedcheddarcopy2', 0, 0, { scale: 1.2 }),
  drag_onion: at('Onionpaketcopy2', 0, 0, { scale: 1.4 }),
  drag_ham: middle('gdhg', 0, 0, { scale: 0.209 }),
  drag_egg: 'Symbol48',
  drag_whisk: at('Symbol49', 0, 0, { turn: -92.2 }),
  drag_spoon: at('spooncopy3', 8.3, -5.9, { scale: 1.2, turn: 55.3 }),
  drag_bowl: at('Mc_bowlcopy', 0, 0, { scale: 0.56, show: 0 }),
  drag_mixbowl: at('Mc_bowlcopy', 0, 0, { scale: 0.56, show: 8 }),
  drag_gloves: at('glovescopy3ghgh', 0, 0, { as: 'drag_gloves' }),
  '#18': at('cghjncgcgh', 0, 0, { turn: 81 }),
  drag_mini: 'Symbol86',
  '#20': 'fuirtplate',
  // At the counter
  drag_cuttingboard: 'cuttingboarddcopyfgrffb',
  drag_cutter: 'Mc_Heartshapecuttercopy4xff',
  drag_watermelon: 'watermelon_1',
  drag_rockmelon: 'rockmelon',
  drag_apple: 'apple',
  drag_kiwi: 'kiwi',
  drag_cutwatermelon: pair('wtrmstar', 9.5),
  drag_cutrockmelon: pair('rockstar', 9.5),
  drag_cutapple: pair('straapple', 9.5),
  drag_cutkiwi: pair('starkiwi', 9.5),
  drag_stick: at('Woodskewer', 0, 0, { turn: 25.2 }),
  '#32': pair('starkiwi', -6.6),
  '#33': pair('straapple', -6.6),
  '#34': pair('rockstar', -6.6),
  '#35': pair('wtrmstar', -6.6),
  drag_fruitbunch: [
    at('applecopy', -14, -6, bunch),
    at('kiwicopy', 12, -8, bunch),
    at('watermeloncopy', -6, 8, bunch),
    at('rockmeloncopy', 16, 8, bunch),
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
