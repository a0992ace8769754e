/** The pictures: an SVG in `pictures/` is one, under its name. Each build measures them anew. */
import measured from './measured.json' with { type: 'json' };

export type PictureName = keyof typeof measured.sizes;

/** Width and height, in the units that clips place them in. */
export const sizes = measured.sizes as unknown as Readonly<Record<PictureName, readonly [number, number]>>;
/** Where they are solid, for taps. */
export const solid: Readonly<Record<string, string>> = measured.solid;
/** The part of each that its file holds, where that is not all: left, top, width and height. */
export const filled = measured.filled as unknown as Readonly<Record<string, readonly [number, number, number, number]>>;
