/** What Ninu wishes for in the shop. */
import { type At, at, type How, middle } from '../../library/clips.ts';
import { type PictureName, sizes } from '../../library/pictures.ts';
import { bubble, wishes } from '../guides/wish.ts';

// The second name is that of the clip that the wishes below fill, so the two have to agree.
bubble('hintbubblennu1', 'Mc_hintbubblennu1');

/** Stands with its feet on a shelf. */
const stands = (picture: PictureName, x: number, y: number, scale: number): At => {
  // The pivot is the middle of the picture's lower edge, in its own unscaled size. So x and y tell
  // where the feet are, and another scale makes a thing grow upwards from its board instead of
  // sinking through it.
  const [width, height] = sizes[picture];
  return at(picture, x, y, { scale, pivot: [width / 2, height] });
};
/** Two boards of a shelf, so close that each thing is known. */
const [UPPER, LOWER] = [-170, -139];
/**
 * The goods are told first and so stand in front of the two cabinet pictures. The colour goes to
 * the cabinets alone; the goods keep their own.
 */
const rack = (colour: How, ...goods: At[]) => [
  ...goods,
  at('_236', 407.7, -209, { scale: [1.05, 0.9], ...colour }),
  at('_237', 457, -209, { scale: [1.05, 0.9], ...colour }),
];
const sage = { colour: { hue: 110, saturation: -30 } };

const granny = (x: number) => at('Mc_Gmnormal', x, -139, { scale: 0.2, show: 0 });
/**
 * Shared by two wishes. The second spreads it first and then gives its own scale, 0.235, which
 * wins because it comes later.
 */
const turned = { scale: 0.21, mirror: true, show: 0 } as const;
/**
 * One picture for two wishes, h_fruitsec and h_fruitthink, which differ in their label alone.
 */
const stall = middle('Bitmap32', 457, -164.5, { scale: 0.33 });
const bite = (x: number, y: number) => at('breadcopy23', x, y, { scale: 0.6 });

// The keys run from 0 to 14, fifteen in all, as the number before them says. Each row starts with
// its label, by which the game picks the wish, and goes on with the pictures, the foremost first:
// the bites before the dish, the glass doors before the food. Row 0 has no picture and keeps the
// label "blank", to which sendAway in the actors sends whoever should not be seen.
wishes('Mc_hintbubblennu1', 15, {
  0: ['blank'],
  1: ['h_carninu', at('Babystndstp5normal', 434, -149, turned), granny(482)],
  2: ['h_removecard', at('Babystndstp5normal', 460, -150, { ...turned, scale: 0.235 })],
  3: ['h_book', at('OLASTORYBOOK1', 457, -166, { scale: [0.82, 0.63], skew: [-27.1, 0] })],
  4: [
    'h_utensilsec',
    ...rack(
      {},
      stands('_18', 431, UPPER, 0.31),
      stands('_19', 455, UPPER, 0.28),
      stands('_21', 470, UPPER, 0.18),
      middle('_20', 485, -180.5, { scale: 0.22, turn: 96 }),
      stands('_22', 436, LOWER, 0.5),
      stands('_23', 478, LOWER, 0.46),
    ),
  ],
  5: [
    'h_dairysec',
    at('glassslid', 434, -150, { scale: 0.38, mirror: true }),
    at('glassslid', 480, -150, { scale: 0.38 }),
    stands('bfghh', 434, -170, 0.108),
    stands('mggj', 480, -170, 0.1),
    stands('_17', 434, -137, 0.36),
    stands('_16', 480, -137, 0.5),
    at('_239', 409, -216, { scale: 0.46 }),
  ],
  6: [
    'h_foodsec',
    ...rack(
      sage,
      stands('_24', 427, UPPER, 0.39),
      stands('_25', 470, UPPER, 0.6),
      stands('_26', 440, LOWER, 0.54),
      stands('_240', 485, LOWER, 0.34),
    ),
  ],
  7: [
    'h_petfoodsec',
    ...rack(
      sage,
      ...[UPPER, LOWER].flatMap(board => [
        stands('_28', 426, board, 0.27),
        stands('_27', 447, board, 0.28),
        stands('_29', 467, board, 0.28),
        stands('_30', 487, board, 0.26),
      ]),
    ),
  ],
  8: ['h_fruitsec', stall],
  9: ['h_fruitthink', stall],
  10: ['h_think', ...[bite(469, -162), bite(436, -163), bite(478, -173), bite(445, -173)], at('dish', 456, -167)],
  11: ['h_opendoor', at('cardoor', 457, -165.5, { scale: 0.29 })],
  12: ['h_card', at('visa', 457, -166, { scale: 2.5 })],
  13: ['h_askcar', at('NI_Normalbagwithbag', 479, -149, { scale: 0.2, show: 0 }), granny(432)],
  14: ['h_askfront', at('NI_Normalbagcopy', 459, -156, { scale: 0.225, show: 0 })],
});
