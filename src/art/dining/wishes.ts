/** What Ninu wishes for at the table, and the hand that shows where it goes. */
import { at, type How, middle, picker } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { PictureName } from '../../library/pictures.ts';
import { pointingFrom } from '../guides/hands.ts';
import { bubble, wishes } from '../guides/wish.ts';

bubble('hintbubblennu3', 'Mc_hintbubblennu3');

const here = (symbol: ClipName | PictureName, how: How = {}) => at(symbol, 456, -165, how);
const chillies = here('chillybowl', { scale: 1.9, show: 2 });
wishes('Mc_hintbubblennu3', 12, {
  0: ['blank'],
  1: ['h_chilli', chillies],
  2: ['h_chilli1', chillies],
  // As many bites as are left.
  3: ['h_mini', here('Symbol90copyfgffr')],
  4: ['h_mini1', here('Symbol90copydfdfg')],
  5: ['h_mommini', here('Symbol90copyfdrrr')],
  6: ['h_kabab', here('fruitstickdropcopy3', { scale: [0.771, 0.867], skew: [-99.1, -109.8] })],
  7: ['h_banana', here('banana', { scale: 1.3, mirror: true })],
  8: ['h_apple', here('Rapple', { scale: 1.5 })],
  9: ['h_carrot', middle('Bitmap29', 456, -165, { scale: 0.28 })],
  10: ['h_carrot1', here('Mc_Carrot', { scale: 0.95, turn: -118 })],
  11: ['h_askchair', here('NI_Normalbagcopy', { scale: 0.235, show: 0 })],
});

const points = pointingFrom(1135.7, 100);
picker(
  'Step4hand',
  5,
  {
    0: at('handCursor', 4.1, -2.2, { scale: 0.63 }),
    // Ninu with her tray, her chair, Pogo, the rabbit
    1: points(520, 269, 0),
    2: points(358, 301, 37),
    3: points(258, 331, 22),
    4: points(556, 346, 143),
  },
  { stops: [0] },
);
