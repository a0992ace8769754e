/** What Ninu wishes for at the table, and the hand that shows where it goes. */
import { type At, at, clip, inside, on, picker } from '../../library/clips.ts';
import { pointingFrom } from '../guides/hands.ts';
import { bubble, CLOUD, cloud } from '../guides/wish.ts';

bubble('hintbubblennu3', 'Mc_hintbubblennu3');

const chillies = at('chillybowl', 456, -165, { scale: 1.9, show: 2 });
/** By frame, with the label. */
const WISHES: readonly (readonly [id: string, picture?: At])[] = [
  ['blank'],
  ['h_chilli', chillies],
  ['h_chilli1', chillies],
  ['h_mini', at('Symbol90copyfgffr', 456, -164.6)],
  ['h_mini1', at('Symbol90copydfdfg', 456, -164.6)],
  ['h_mommini', at('Symbol90copyfdrrr', 456, -164.6)],
  ['h_kabab', at('fruitstickdropcopy3', 456, -165, { scale: [0.771, 0.867], skew: [-99.1, -109.8] })],
  ['h_banana', at('banana', 456, -165, { mirror: true })],
  ['h_apple', at('Rapple', 456, -165, { scale: 1.102 })],
  ['h_carrot', at('Bitmap29', 423, -183, { scale: 0.191 })],
  ['h_carrot1', at('Mc_Carrot', 456, -165, { scale: 0.63 })],
  ['h_askchair', at('NI_Normalbagcopy', 455.7, -158, { scale: 0.235, show: 0 })],
];
clip(
  'Mc_hintbubblennu3',
  {
    ...inside(
      'cloud',
      Object.assign({}, ...WISHES.map(([id, picture], frame) => (picture ? on(`${frame}`, { [id]: picture }) : {}))),
    ),
    cloud,
  },
  {
    frames: WISHES.length,
    labels: Object.fromEntries(WISHES.map(([id], frame) => [id, frame])),
    stops: [0],
    masks: { cloud: CLOUD },
  },
);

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
