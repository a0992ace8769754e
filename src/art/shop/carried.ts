/** What hangs from the pointer in the shop, and the recipe book. */
import { shop } from '../../library/cast/shop.ts';
import { at, clip, type How, holder, middle, on, stateClip } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { type PictureName, sizes } from '../../library/pictures.ts';
import { BLUE } from './goods.ts';

/** Carried goods hang on the finger by their middle, a little larger than on the shelf; the number is their longer side. */
const carried: Partial<Record<ClipName, readonly [PictureName, longer: number]>> = {
  // from the fridge
  gratedcheddarcopy5: ['bfghh', 40],
  slicehamcopy4TGTT: ['mggj', 40],
  Symbol58: ['kyik7', 51],
  // from the kitchen shelf
  cghjncgcghcopyTT: ['jjtyjy', 45],
  spooncopy4GHH: ['fghrth', 42],
  Symbol60: ['GYU', 53],
  knifeot: ['_21', 55],
  Symbol65: ['JTUJT', 72],
  Symbol66: ['MJKYKY', 78],
  // food, also for pets
  Symbol67: ['FHJFGJTY', 78],
  Symbol68: ['DFBFD', 44],
  // fruit and vegetables
  Symbol69: ['NGYT', 46],
  Symbol70: ['Bitmap7', 48],
  Symbol71: ['_32', 42],
  Symbol72: ['_33', 42],
  Symbol73: ['_34', 38],
  Symbol74: ['Bitmap8', 49],
  Symbol75: ['DSGDYT', 54],
  Symbol76: ['Bitmap6', 54],
  Symbol77: ['Bitmap2', 54],
  Symbol78: ['Bitmap3_1', 46],
  Symbol79: ['_37', 58],
  Symbol80: ['_38', 42],
  // her card
  Symbol81: ['_39', 21],
};
for (const [name, [picture, longer]] of Object.entries(carried)) {
  holder(name as ClipName, middle(picture, 0, 0, { scale: longer / Math.max(...sizes[picture]) }));
}
// Carried, too: butter, corn, bread, aubergines.
holder('Symbol54', at('butter', 0, 0, { scale: 1.43 }));
holder('cornkernelscopy5', at('HJYJ', -14.1, -23.2, { scale: 0.192 }));
holder('breadboxcopy3FDDG', at('yhyy', -21, -6, { scale: 0.184 }));
holder('brinjalbunch', at('_35', -49, -47, { scale: 1.169 }));

const NAMED = shop.Dragobject_st1.labels.split(', ').length;

const plate = (how: How = {}) => at('cghjncgcghcopyTT', 0, 0, { scale: 1.1, turn: -90, ...how });
/** Everything with its middle on the pointer. */
stateClip('Dragobject_st1', {
  drag_book: at('OLASTORYBOOK1copy2', 0, 0, { scale: [0.535, 0.387], skew: [-27.1, 0] }),
  drag_cheddar: at('gratedcheddarcopy5', 0, 0, { scale: 1.1 }),
  drag_ham: at('slicehamcopy4TGTT', 0, 0, { scale: 1.1 }),
  drag_butter: 'Symbol54',
  drag_milk: 'Symbol58',
  drag_whiteplate: plate(),
  drag_blueplate: plate({ ...BLUE, as: 'blue' }),
  drag_spoon: at('spooncopy4GHH', 0, 0, { scale: 1.3 }),
  drag_whisk: 'Symbol60',
  drag_knife: at('knifeot', 0, 0, { turn: -22 }),
  drag_sheet: 'Symbol65',
  drag_pan: 'Symbol66',
  drag_corn: at('cornkernelscopy5', 0, 0, { scale: 1.35 }),
  drag_bread: at('breadboxcopy3FDDG', 0, 0, { scale: 1.2 }),
  drag_egg: 'Symbol67',
  drag_birdfood: 'Symbol68',
  drag_dogfood: at('dogf', 0, 0, { scale: 0.993 }),
  drag_fishfood: middle('_29', 0, 0, { scale: 0.613 }),
  drag_rabbitfood: middle('_30', 0, 0, { scale: 0.556 }),
  drag_onion: 'Symbol69',
  drag_apple: 'Symbol70',
  drag_kiwi: 'Symbol71',
  drag_watermelon: 'Symbol72',
  drag_rockmelon: 'Symbol73',
  drag_banana: 'Symbol74',
  drag_brindgal: at('brinjalbunch', 0, 0, { scale: 0.6 }),
  drag_carrot: 'Symbol75',
  drag_grapes: 'Symbol76',
  drag_potato: 'Symbol77',
  drag_chilli: at('chillybunch', 0, 0, { scale: 1.3 }),
  drag_tomato: 'Symbol78',
  drag_pumpkin: 'Symbol79',
  drag_strawberry: 'Symbol80',
  drag_card: 'Symbol81',
  // The last of its 53 frames are empty.
  ...Object.fromEntries(Array.from({ length: 53 - NAMED }, (_, i) => [`#${NAMED + i}` as const, null])),
});

// The recipe book: on its table, where it is taken from, and as it is carried.
const book = {
  cover: at('fghrhy', -44.7, -33.6, { scale: 0.349 }),
  pages: at('jhkhk', -46.1, -32.9, { scale: 0.4 }),
};
clip('OLASTORYBOOK1', on('0', book), { frames: 2, stops: [0] });
clip('OLASTORYBOOK1copy', book);
clip('OLASTORYBOOK1copy2', book);
