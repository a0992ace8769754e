/** What Ninu wishes for in the shop. */
import { type At, at, clip, type How, inside, middle, on } from '../../library/clips.ts';
import { type PictureName, sizes } from '../../library/pictures.ts';
import { bubble, CLOUD, cloud } from '../guides/wish.ts';

bubble('hintbubblennu1', 'Mc_hintbubblennu1');

const labels = {
  blank: 0,
  h_carninu: 1,
  h_removecard: 2,
  h_book: 3,
  h_utensilsec: 4,
  h_dairysec: 5,
  h_foodsec: 6,
  h_petfoodsec: 7,
  h_fruitsec: 8,
  h_fruitthink: 9,
  h_think: 10,
  h_opendoor: 11,
  h_card: 12,
  h_askcar: 13,
  h_askfront: 14,
};

/** Stands with its feet on a shelf. */
const stands = (picture: PictureName, x: number, y: number, scale: number, how: How = {}): At => {
  const [width, height] = sizes[picture];
  return at(picture, x, y, { scale, pivot: [width / 2, height], ...how });
};
/** Two boards of a shelf, so close that each thing is known. */
const [UPPER, LOWER] = [-170, -139];
const rack = (frame: string, colour: How, ...goods: At[]) =>
  on(frame, {
    ...Object.fromEntries(goods.map((good, i) => [`good${frame}${i}`, good])),
    [`left${frame}`]: at('_236', 410, -209, { scale: 0.9, ...colour }),
    [`right${frame}`]: at('_237', 452, -209, { scale: 0.9, ...colour }),
  });
const sage = { colour: { hue: 110, saturation: -30 } };

const granny = at('Mc_Gmnormal', 436, -142, { scale: 0.24, show: 0 });
const turned = { scale: 0.21, mirror: true, show: 0 } as const;

clip(
  'Mc_hintbubblennu1',
  {
    ...inside('cloud', {
      ...on('1', { ninu: at('Babystndstp5normal', 482, -148, turned), granny }),
      ...on('2', { ninuAlone: at('Babystndstp5normal', 460, -150, { ...turned, scale: 0.235 }) }),
      ...on('3', { book: at('OLASTORYBOOK1', 456, -166, { scale: [1.1, 0.8], skew: [-27.1, 0] }) }),
      ...rack(
        '4',
        {},
        stands('_18', 430, UPPER, 0.32),
        stands('_19', 453, UPPER, 0.36),
        stands('_21', 468, UPPER, 0.24),
        middle('_20', 484, -184, { scale: 0.32, turn: 96 }),
        stands('_22', 433, LOWER, 0.5),
        stands('_23', 474, LOWER, 0.48),
      ),
      ...on('5', {
        paneLeft: at('glassslid', 434, -150, { scale: 0.38, mirror: true }),
        paneRight: at('glassslid', 480, -150, { scale: 0.38 }),
        cheddar: stands('_14', 434, -170, 0.38),
        ham: stands('_15', 480, -170, 0.42),
        milk: stands('_17', 434, -137, 0.36),
        butter: stands('_16', 480, -137, 0.5),
        fridge: at('_239', 409, -216, { scale: 0.46 }),
      }),
      ...rack(
        '6',
        sage,
        stands('_24', 427, UPPER, 0.5),
        stands('_25', 468, UPPER, 0.62),
        stands('_26', 436, LOWER, 0.54),
        stands('_240', 482, LOWER, 0.38),
      ),
      ...rack(
        '7',
        sage,
        stands('_28', 425, UPPER, 0.36),
        stands('_27', 447, UPPER, 0.36),
        stands('_29', 469, UPPER, 0.36),
        stands('_30', 491, UPPER, 0.34),
      ),
      ...on('8-9', { stall: at('Bitmap32', 404, -204, { scale: 0.45 }) }),
      ...on('10', {
        ...Object.fromEntries(
          [
            [441, -168],
            [475, -168],
            [432, -158],
            [466, -157],
          ]
            .map(([x = 0, y = 0], i) => [`bite${i}`, at('breadcopy2_1', x, y, { scale: 0.6 })])
            .reverse(),
        ),
        dish: at('dish', 457, -160, { scale: 1.05 }),
      }),
      ...on('11', { door: at('cardoor', 458.5, -160, { scale: 0.36 }) }),
      ...on('12', { card: at('visa', 457, -166, { scale: 2.5 }) }),
      ...on('13', {
        ninuWithBag: at('NI_Normalbagwithbag', 484, -150, { scale: 0.2, mirror: true, show: 0 }),
        grannyHome: granny,
      }),
      ...on('14', { ninuFront: at('NI_Normalbagcopy', 459, -156, { scale: 0.225, show: 0 }) }),
    }),
    cloud,
  },
  { frames: 15, labels, stops: [0], masks: { cloud: CLOUD } },
);
