/**
 * The goods of the shop: on its shelves and its list, in the trolleys, and in the bubbles of other levels. The
 * middle of each lies on its place; it is as high as it is on the shelf.
 */
import { type At, at, box, clip, drawing, type How, holder, middle, on, unseen } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { type PictureName, sizes } from '../../library/pictures.ts';

interface Good {
  /** For small hands: the box around it takes taps as well, while it is there or always. */
  area?: 'with it' | 'always';
  /** On the shelf it lies on a pile, and a tap on the pile takes it: how much wider and lower its box is. */
  pile?: readonly [wider: number, lower: number];
  /** On the board under it. */
  shadow?: boolean;
  /** Lies on top of it. */
  label?: At;
  turn?: number;
  /** There is no second frame, on which the others are gone. */
  stays?: true;
}

const goodSizes = new Map<string, readonly [wide: number, high: number]>();
export const sizeOf = (good: string) => goodSizes.get(good) ?? [0, 0];

/** It stands on this point, and leans about it. */
export const stands = (name: ClipName, x: number, y: number, how: How = {}): At =>
  at(name, x, y, { ...how, pivot: [0, sizeOf(name)[1] / 2] });

function good(name: ClipName, picture: PictureName, high: number, how: Good = {}): void {
  const { area, pile: [wider, lower] = [0, 0], shadow, label, turn = 0, stays } = how;
  const [across, up] = sizes[picture];
  const scale = high / (turn ? across : up);
  const wide = (turn ? up : across) * scale;
  goodSizes.set(name, [wide, high]);
  const reach = drawing(0, 0, { path: box(-(wide + wider) / 2, -high / 2, wide + wider, high + lower), fill: unseen });
  const there = {
    ...(label && { label }),
    good: middle(picture, 0, 0, { scale, turn }),
    ...(shadow && { shadow: middle('_66', 1, high / 2 - 1, { scale: [wide / 250, 0.1] }) }),
    ...(area === 'with it' && { reach }),
  };
  clip(name, { ...on('0', there), ...(area === 'always' && { reach }) }, stays ? {} : { frames: 2, stops: [0] });
}

// From the fridge
good('gratedcheddar', 'bfghh', 33);
good('sliceham', 'mggj', 31);
good('milk', 'kyik7', 41, { shadow: true });
/** A sticker lies on its paper. */
const BUTTER = 19;
const sticker = middle('dgsg', 0, (28.5 / 158) * BUTTER, { scale: BUTTER / 158 });
good('buttercopy2', 'muku', BUTTER, { label: sticker, area: 'with it', pile: [36, 24] });
holder('butter', sticker, middle('muku', 0, 0, { scale: BUTTER / 158 }));
goodSizes.set('butter', sizeOf('buttercopy2'));

// For the kitchen
good('spoon', 'fghrth', 44);
good('kniva', 'mjkyjkuk', 44);
/** It stands on its edge. The blue plates are the white ones in another colour. */
good('cghjncgcgh', 'jjtyjy', 40, { turn: -90 });
export const BLUE = { colour: { hue: 190 } };
good('Whisk', 'jkkuk', 43, { area: 'always', stays: true });
good('muffinpans', '_22', 31, { area: 'with it', pile: [0, 10] });
good('bakingsheet', '_23', 22, { area: 'always', pile: [0, 18], shadow: true, stays: true });

// Food
good('cornkernels', 'HJYJ', 41, { area: 'always' });
good('breadbox', 'yhyy', 19, { area: 'always', pile: [0, 17] });
good('eggstand', '_26', 22, { area: 'always', pile: [0, 19] });
holder('fertilizer', middle('_240', 0, 0, { scale: 38 / 71 }));
goodSizes.set('fertilizer', [31.6, 38]);

// Fruit and vegetables
good('potatob', 'Bitmap2', 42);
good('chillybunch', 'chilly', 43, { stays: true });
good('tomatobunch', 'Bitmap3_1', 36, { area: 'always' });
good('Onionpaket', '_31', 36);
good('vang', 'Bitmap4_1', 41);
good('carrotp', 'Bitmap5', 42, { area: 'with it' });
good('pumk', '_37', 40);
good('grapesbunch02', 'Bitmap6', 42);
good('applepaking', 'Bitmap7', 37, { area: 'with it' });
good('bannanaf', 'Bitmap8', 29);
good('stwabberyp', 'Bitmap33', 31);
good('watermelon', '_33', 33);
good('rockmelona', '_34', 29);
good('kivipaket', '_32', 31);

// For pets: no shelf has them.
good('dogf', '_28', 38);
good('birdfood', '_27', 36);
good('fishfood', '_29', 36, { shadow: true });
good('rabbitfood', '_30', 39, { shadow: true });
