/** What stands in the kitchen and at the counter: cupboard doors, board, tray, gloves, fridge and plate. */
import { type At, at, box, but, clip, drawing, holder, middle, on, type Things, unseen } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { leaf, opens, shuts } from './door.ts';

holder('dish', at('hfh', -46.7, -20.8, { scale: [0.267, 0.266], skew: [0, -1.3] }));

/** A cupboard door on its left hinge. */
clip(
  'selfdoo',
  {
    area: at('hit', 0, -7.7, { scale: [0.226, 0.206], pivot: [0, -0.3], on: '0' }),
    openArea: at('hit', -60, -0.9, { scale: [0.226, 0.22], on: '1' }),
    leaf: leaf(-42, [at('_306', -42, -52)], [at('_307', -95, -52)]),
  },
  { frames: 2, labels: { close: 0, open: 1 }, stops: [0], scripts: { 0: shuts, 1: opens } },
);

/** There to be taken, or gone. */
const taken = (name: ClipName, there: Things, gone: Things = {}) =>
  clip(name, { ...on('0', there), ...on('1', gone) }, { frames: 2, stops: [0] });

// With nothing given for `gone`, frame 1 is empty.
taken('ctingboard', { board: at('_272', -0.5, -57.4, { scale: 0.414, skew: [67, 68.5] }) });
/** It leans at the back of its shelf, seen from the front. */
taken('servestry', { tray: middle('_274', 7, -8, { scale: [0.345, 0.46] }) });

/**
 * `as const` keeps `skew` a pair; otherwise its type would widen to a list of numbers of any
 * length.
 */
const glove = { scale: 0.702, skew: [126.7, -18.3] } as const;
/**
 * One picture twice, the lower glove 9.3 further right and 13.2 further down. `upper` comes first
 * and so lies on top.
 */
export const gloves = { upper: at('_263', -21.1, 13.8, glove), lower: at('_263', -11.8, 27, glove) };
// Once the gloves are gone an invisible area of 97.9 by 61.9 remains, so the empty place still has
// something to hit.
taken(
  'gloves',
  { ...gloves, shadow: at('_66', -42, 8, { scale: 0.33 }) },
  { place: drawing(0, 0, { path: box(-49.6, -30.9, 97.9, 61.9), fill: unseen }) },
);

// Plate and chillies are there in both frames: it is the closed leaf, listed before them, that
// hides them. Put it further down the list and they would show through the shut door.
clip(
  'Freez',
  {
    leaf: leaf(-80, [at('_309', -82, -183.9, { scale: [0.93, 0.935] })], [at('_310_1', -205, -167, { scale: 0.764 })]),
    fruitplate: at('fuirtplate', -27.7, 39.2, { scale: 0.887, stretches: false }),
    chilli: at('chillybowl', -22.4, -19.4, { scale: 1.5, stretches: false }),
    body: at('_308', -82, -184, { scale: 0.861 }),
  },
  { frames: 2, labels: { close: 0, open: 1 }, stops: [0], scripts: { 0: shuts, 1: opens } },
);

const quiche = (x: number, y: number) => at('breadcopy23', x, y, { scale: 0.95 });
/** All four on their plate, topmost first. */
export const quiches = {
  front: quiche(2, 16.3),
  right: quiche(45.5, -1.9),
  left: quiche(-41.9, -1.9),
  back: quiche(2, -17.1),
};
/**
 * Copies the quiche with its place and size, and changes just the frames and the symbol; `quiches`
 * itself stays as it is.
 */
const filled = (quiche: At, on: string): At => ({ ...but(quiche, { on }), symbol: 'breadcopy2_1' });
// Frame 0 is the bare plate. Then they come one by one, front, right and back: frame 2 has the
// first two. The left one has no step of its own and appears with the full set at 4, where the
// other symbol takes over. From 5 on nothing is left, not even plate or shadow.
clip(
  'Miniquinces',
  {
    ...on('4', quiches),
    first: filled(quiches.front, '1-3'),
    second: filled(quiches.right, '2-3'),
    third: filled(quiches.back, '3'),
    dish: at('dish', -0.1, 3.9, { scale: 1.815, skew: [0, 1.6], on: '0-4' }),
    shadow: middle('_253', 7, 16, { scale: [2.95, 2.7], on: '0-4' }),
  },
  { frames: 7, labels: { final: 4, blank: 5 }, stops: [0] },
);

holder('BowlBack', at('_283', -80, -36, { scale: [1.171, 1.449] }));
holder('BawlTop', at('_282', -79.6, -34, { scale: [1.422, 1.733] }));
holder('chiilll', at('hjtuu', -15.3, -9.9, { scale: 0.157 }));
/** Full, gone, and again with one chilli after the other taken out. */
const chilli = (x: number, y: number, turn: number, on: string) => at('chiilll', x, y, { scale: 0.86, turn, on });
/**
 * Shared by both halves of the bowl, so that their colour and size cannot differ.
 */
const dyed = { scale: [0.188, 0.148], mirror: true, colour: { saturation: 17, hue: 37 } } as const;
// The chillies lie between the front and the back of the bowl, and so seem to stand in it. Frame 2
// shows five, 3 has lost `chilli5`, and 4 `chilli4` as well, which leaves three. `chillihit` has
// no frames given and so remains even in frame 1, where the bowl is gone.
clip(
  'chillybowl',
  {
    chillihit: at('Symbol14', -2.3, -0.1),
    front: at('BawlTop', 0.4, 6.8, { ...dyed, on: '0 2-4' }),
    chilli5: chilli(8.6, -3, -22, '0 2'),
    chilli4: chilli(2.6, -4, -42, '0 2-3'),
    chilli3: chilli(-7, -3.6, -74, '0 2-4'),
    chilli2: chilli(-2.4, -6, -60, '0 2-4'),
    chilli1: chilli(5, -6, -34, '0 2-4'),
    back: at('BowlBack', 0.4, -0.2, { ...dyed, on: '0 2-4' }),
    shadow: at('_66', -9, 8, { scale: 0.08, on: '0 2-4' }),
  },
  { frames: 5, labels: { full: 2 }, stops: [0] },
);
