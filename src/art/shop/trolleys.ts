/** The trolley, with what has been bought in it, and the full bag that it carries to the car. */
import { at, but, clip, type How, middle, type Things } from '../../library/clips.ts';
import { rows } from '../../library/goods.ts';
import { stands } from './goods.ts';

/** How the goods lie in the basket, the hindmost first. */
const PACKED = Object.fromEntries(
  rows.map(([good, { thing, trolley }]) => {
    const { x, y, lies, ...how } = trolley;
    // Here no pile of butter lies under it.
    const symbol = thing === 'buttercopy2' ? 'butter' : thing;
    return [`tr_${good}`, lies ? at(symbol, x, y, how) : stands(symbol, x, y, how)];
  }),
);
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

// Each thing is shown once it is bought.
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
  { frames: 3, labels: { full: 0, bagged: 1, empty: 2 }, stops: [0] },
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
