/** The trolley, with what has been bought in it, and the full bag that it carries home. */
import { at, but, clip, type How, middle, type Things } from '../../library/clips.ts';
import { stands } from './goods.ts';

/** How the goods lie in the basket, the hindmost first. Fruit comes last: it lies on what is there already. */
const PACKED = {
  tr_rockmelon: stands('rockmelona', -48, -51, { scale: 1.05, turn: -6 }),
  tr_kiwi: stands('kivipaket', 49, -51, { turn: 5 }),
  tr_watermelon: stands('watermelon', 17, -49, { scale: 1.05, turn: 5 }),
  tr_corn: stands('cornkernels', -20, -38, { scale: 1.05, turn: -7 }),
  tr_ham: stands('sliceham', 25, -36, { scale: 1.05, turn: 4 }),
  tr_apple: stands('applepaking', -57, -41, { scale: 0.95, turn: -5 }),
  tr_pan: at('bakingsheet', -2, -54, { scale: 0.8, turn: -78 }),
  tr_cheddar: stands('gratedcheddar', -32, -30, { turn: -5 }),
  tr_bread: at('breadbox', 44, -52, { turn: 118 }),
  tr_egg: stands('eggstand', 22, -29, { scale: 0.62 }),
  tr_whisk: stands('Whisk', 57, -32, { turn: 14 }),
  tr_butter: stands('butter', -7, -28, { turn: 3 }),
  tr_carrot: stands('carrotp', 37, -26, { scale: 0.72, turn: 9 }),
  tr_chilli: stands('chillybunch', 14, -29, { scale: 0.72, turn: 4 }),
};
/** Topmost first, as clips are told. */
const packed = (how: How = {}, goods: Things = PACKED) =>
  Object.fromEntries(
    Object.entries(goods)
      .map(([name, good]) => [name, but(good, how)])
      .reverse(),
  );

const basket = at('_115', -83, -41, { scale: 0.92 });
const trolly = at('_114', -83, -99, { scale: 0.92 });
const shadow = middle('_66', 0, 92, { scale: [0.72, 0.5] });

// What is bought is shown.
clip('trolleycopy', { basket, ...packed({ visible: false }), trolly, shadow });
clip('trolleycopy2', { basket, trolly, shadow });

/** Its pictures: the goods as they are, packed, and empty. */
clip(
  'trolleycounetr',
  {
    basket,
    ...packed({ on: '0' }),
    packed: at('bag01', 0, -44, { scale: 0.8, mirror: true, on: '1' }),
    trolly,
    shadow,
  },
  { frames: 3, stops: [0] },
);

/** With food for pets, for which there is no shelf. */
const { tr_carrot, tr_chilli, ...shopping } = PACKED;
const forPets = {
  ...shopping,
  tr_sheet: at('muffinpans', -8, -50, { scale: 0.7 }),
  tr_dogfood: stands('dogf', 36, -24),
  tr_rabbitfood: stands('rabbitfood', 14, -22, { scale: 0.9 }),
  tr_birdfood: stands('birdfood', -10, -22, { scale: 0.9 }),
  tr_fishfood: stands('fishfood', -30, -22, { scale: 0.9 }),
};
clip('trolleydragbaby', { basket, ...packed({}, forPets), trolly }, { stops: [0] });

clip(
  'bag01',
  {
    front: middle('_202', 0, 0, { scale: 0.62 }),
    tr_bread: at('breadbox', -19, -72, { scale: 1.1, turn: 66 }),
    tr_corn: at('cornkernels', 2, -66, { turn: 4 }),
    tr_watermelon: at('watermelon', 23, -67, { scale: 1.1, turn: 9 }),
    tr_kiwi: at('kivipaket', 8, -88, { turn: 5 }),
    rim: middle('_203', 0, -56, { scale: 0.62, mirror: true }),
    shadow: middle('_66', 0, 58, { scale: [0.5, 0.3] }),
  },
  { frames: 1 },
);
