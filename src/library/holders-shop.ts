/** What the shop is set with: its shelves and list, the cashier's limbs, and the goods as they are carried. */
import { at, holder, middle } from './clips.ts';
import type { ClipName } from './names.ts';
import { type PictureName, sizes } from './pictures.ts';

holder('cccc', middle('Bitmap36'));
holder('glassslid', at('_238', -57, -232));
holder('patchh', at('_214', -105, -224, { scale: [0.833, 1] }));
/** The book lies on its origin. */
holder('centertbl', at('_116', -54, -16), middle('_66', 2, 65, { scale: [0.44, 0.42] }));

// The cashier. Both arms hang down and turn about (0, -18), her flat hand about the wrist, on its origin.
holder('doc_head01', at('_225', -40, -56, { scale: 0.752 }));
holder('doc_01_body', at('_226', -48, -84, { scale: 0.816 }));
holder('doc_01_hip', at('_232', -52, -67, { scale: 0.775 }));
holder('doc_01_arm', at('_227', -16, -39, { scale: 0.825 }));
holder('doc_01_arm1', at('_227', -16, -39, { scale: 0.825 }));
holder('doc_01_hand1', at('_228', -13, -43, { scale: 0.766 }));
holder('doc_01_hand_1', at('_228', -13, -43, { scale: 0.766 }));
holder('hh9', at('_230', -24.3, -7.1, { scale: 0.491 }));

/** Carried goods hang on the finger by their middle, a little larger than on the shelf; the number is their longer side. */
const carried: Partial<Record<ClipName, readonly [PictureName, longer: number]>> = {
  // from the fridge
  gratedcheddarcopy5: ['bfghh', 40],
  slicehamcopy4TGTT: ['mggj', 40],
  Symbol54: ['muku', 40],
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
  Symbol81: ['_39', 36],
};
for (const [name, [picture, longer]] of Object.entries(carried)) {
  holder(name as ClipName, middle(picture, 0, 0, { scale: longer / Math.max(...sizes[picture]) }));
}
// Carried, too: corn, bread, aubergines, the recipe book.
holder('cornkernelscopy5', at('HJYJ', -14.1, -23.2, { scale: 0.192 }));
holder('breadboxcopy3FDDG', at('yhyy', -21, -6, { scale: 0.184 }));
holder('brinjalbunch', at('_35', -49, -47, { scale: 1.169 }));
holder('OLASTORYBOOK1copy2', at('fghrhy', -44.7, -33.6, { scale: 0.349 }), at('jhkhk', -46.1, -32.9, { scale: 0.4 }));
