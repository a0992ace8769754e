/** The trolley, with what has been bought in it, and the full bag that it carries home. */
import { at, clip, type How, middle } from '../../library/clips.ts';

/** Lowest first: how the goods lie in the basket. */
const PACKED = {
  tr_rockmelon: at('rockmelona', -44, -44),
  tr_kiwi: at('kivipaket', 40, -44),
  tr_watermelon: at('watermelon', 4, -52),
  tr_corn: at('cornkernels', -22, -56),
  tr_ham: at('sliceham', 24, -54),
  tr_apple: at('applepaking', -54, -40),
  tr_pan: at('bakingsheet', 30, -44),
  tr_cheddar: at('gratedcheddar', -36, -46),
  tr_bread: at('breadbox', 6, -42),
  tr_egg: at('eggstand', -8, -34),
  tr_whisk: at('Whisk', 48, -56, { turn: 24 }),
  tr_butter: at('butter', 44, -34),
  tr_carrot: at('carrotp', -24, -38),
  tr_chilli: at('chillybunch', 20, -36, { scale: 0.5 }),
};
/** Topmost first, as clips are told. */
const packed = (how: How = {}) =>
  Object.fromEntries(
    Object.entries(PACKED)
      .map(([name, good]) => [name, { ...good, how: { ...good.how, ...how } }])
      .reverse(),
  );

const basket = at('_115', -73.6, -50, { scale: 0.92 });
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
    packed: at('bag01', 0, -46, { scale: 0.8, mirror: true, on: '1' }),
    trolly,
    shadow,
  },
  { frames: 3, stops: [0] },
);

clip('trolleydragbaby', { basket, ...packed(), trolly }, { frames: 1, stops: [0] });

clip(
  'bag01',
  {
    front: middle('_202', 0, 0, { scale: 0.62 }),
    tr_bread: at('breadbox', 18, -58, { turn: 70 }),
    tr_corn: at('cornkernels', -6, -58),
    tr_watermelon: at('watermelon', -26, -56),
    tr_kiwi: at('kivipaket', 8, -60),
    rim: middle('_203', 0, -56, { scale: 0.62, mirror: true }),
    shadow: middle('_66', 0, 58, { scale: [0.5, 0.3] }),
  },
  { frames: 1 },
);
