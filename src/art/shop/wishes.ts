/** What Ninu wishes for in the shop. */
import { type At, at, type How, middle } from '../../library/clips.ts';
import { type PictureName, sizes } from '../../library/pictures.ts';
import { bubble, wishes } from '../guides/wish.ts';

bubble('hintbubblennu1', 'Mc_hintbubblennu1');

/** Stands with its feet on a shelf. */
const stands = (picture: PictureName, x: number, y: number, scale: number): At => {
  const [width, height] = sizes[picture];
  return at(picture, x, y, { scale, pivot: [width / 2, height] });
};
/** Two boards of a shelf, so close that each thing is known. */
const [UPPER, LOWER] = [-170, -139];
const rack = (colour: How, ...goods: At[]) => [
  ...goods,
  at('_236', 410, -209, { scale: 0.9, ...colour }),
  at('_237', 452, -209, { scale: 0.9, ...colour }),
];
const sage = { colour: { hue: 110, saturation: -30 } };

const granny = (x: number) => at('Mc_Gmnormal', x, -142, { scale: 0.24, show: 0 });
const turned = { scale: 0.21, mirror: true, show: 0 } as const;
const stall = at('Bitmap32', 404, -204, { scale: 0.45 });
const bite = (x: number, y: number) => at('breadcopy23', x, y, { scale: 0.6 });

wishes('Mc_hintbubblennu1', 15, {
  0: ['blank'],
  1: ['h_carninu', at('Babystndstp5normal', 432, -148, turned), granny(478)],
  2: ['h_removecard', at('Babystndstp5normal', 460, -150, { ...turned, scale: 0.235 })],
  3: ['h_book', at('OLASTORYBOOK1', 456, -166, { scale: [1.1, 0.8], skew: [-27.1, 0] })],
  4: [
    'h_utensilsec',
    ...rack(
      {},
      stands('_18', 430, UPPER, 0.32),
      stands('_19', 453, UPPER, 0.36),
      stands('_21', 468, UPPER, 0.24),
      middle('_20', 481, -183, { scale: 0.29, turn: 96 }),
      stands('_22', 433, LOWER, 0.5),
      stands('_23', 474, LOWER, 0.48),
    ),
  ],
  5: [
    'h_dairysec',
    at('glassslid', 434, -150, { scale: 0.38, mirror: true }),
    at('glassslid', 480, -150, { scale: 0.38 }),
    stands('bfghh', 434, -170, 0.135),
    stands('mggj', 480, -170, 0.12),
    stands('_17', 434, -137, 0.36),
    stands('_16', 480, -137, 0.5),
    at('_239', 409, -216, { scale: 0.46 }),
  ],
  6: [
    'h_foodsec',
    ...rack(
      sage,
      stands('_24', 427, UPPER, 0.5),
      stands('_25', 468, UPPER, 0.62),
      stands('_26', 436, LOWER, 0.54),
      stands('_240', 482, LOWER, 0.38),
    ),
  ],
  7: [
    'h_petfoodsec',
    ...rack(
      sage,
      stands('_28', 425, UPPER, 0.36),
      stands('_27', 447, UPPER, 0.36),
      stands('_29', 469, UPPER, 0.36),
      stands('_30', 491, UPPER, 0.34),
    ),
  ],
  8: ['h_fruitsec', stall],
  9: ['h_fruitthink', stall],
  10: [
    'h_think',
    ...[bite(466, -157), bite(432, -158), bite(475, -168), bite(441, -168)],
    at('dish', 457, -160, { scale: 1.05 }),
  ],
  11: ['h_opendoor', at('cardoor', 458.5, -160, { scale: 0.36 })],
  12: ['h_card', at('visa', 457, -166, { scale: 2.5 })],
  13: ['h_askcar', at('NI_Normalbagwithbag', 484, -150, { scale: 0.2, show: 0 }), granny(436)],
  14: ['h_askfront', at('NI_Normalbagcopy', 459, -156, { scale: 0.225, show: 0 })],
});
