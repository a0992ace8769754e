/** Puts pictures and shapes on a canvas, each as it is seen there. */

import { type Area, overlaps } from './areas.ts';
import { type AppliedMask, type DisplayItem, sameMask } from './display-list.ts';
import type { Matrix } from './geometry.ts';
import { recoloured } from './recolour.ts';
import { type Drawing, type Gradient, Picture, Shape } from './thing.ts';

/** What the pictures show, by their ids. */
let images: Readonly<Record<string, CanvasImageSource | undefined>> = {};
export function useImages(loaded: typeof images): void {
  images = loaded;
}

const paths = new Map<string, Path2D>();
/**
 * Each path text is parsed once and then shared by fills, strokes and masks. Entries stay in the
 * map, so it grows with every new text.
 */
function pathOf(text: string): Path2D {
  const known = paths.get(text) ?? new Path2D(text);
  paths.set(text, known);
  return known;
}

/** Paints some areas of a canvas anew: the items, the lowest first, on a picture that lies under all of them. */
export function paintAreas(
  context: CanvasRenderingContext2D,
  areas: readonly Area[],
  items: readonly DisplayItem[],
  backdrop?: CanvasImageSource,
): void {
  for (const area of areas) {
    const [left, top, right, bottom] = area;
    const [width, height] = [right - left, bottom - top];
    context.save();
    // Areas are in canvas pixels, so no transform may be left over when the rectangle is set. The
    // clip then keeps items that reach beyond the area from painting a second time over pixels
    // that were not cleared.
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.beginPath();
    context.rect(left, top, width, height);
    context.clip();
    context.clearRect(left, top, width, height);
    if (backdrop) context.drawImage(backdrop, 0, 0);
    paint(
      context,
      items.filter(item => overlaps(area, item.area)),
    );
    context.restore();
  }
}

/** Neighbours that are seen through the same mask share one clipping. */
function paint(context: CanvasRenderingContext2D, items: readonly DisplayItem[]): void {
  // At most one mask's `save` is open at a time. It is restored before the next mask is set,
  // because clips can only narrow: two neighbours' masks would otherwise leave just their overlap.
  let mask: AppliedMask | undefined;
  for (const item of items) {
    if (!sameMask(item.mask, mask)) {
      if (mask) context.restore();
      mask = item.mask;
      if (mask) clipTo(context, mask);
    }
    if (item.cached) {
      // The cached picture already holds the item's matrix and alpha, in canvas pixels, so
      // applying them again would move and fade it twice. The mask's clip still holds, as a later
      // transform does not change it.
      context.setTransform(1, 0, 0, 1, 0, 0);
      context.globalAlpha = 1;
      context.drawImage(item.cached.picture, item.cached.x, item.cached.y);
    } else paintItem(context, item);
  }
  // Without this, the `restore` in `paintAreas` would only undo the last mask, and the area's clip
  // would stay for the next area.
  if (mask) context.restore();
}

/** Until `restore`, things are only painted inside this mask and all masks around it. */
function clipTo(context: CanvasRenderingContext2D, innermost: AppliedMask): void {
  context.save();
  for (let mask: AppliedMask | undefined = innermost; mask; mask = mask.outer) {
    // A clip is fixed with the transform of its moment, so each mask sets its own matrix first.
    context.setTransform(...mask.matrix);
    context.clip(pathOf(mask.path));
  }
}

function paintItem(context: CanvasRenderingContext2D, item: DisplayItem): void {
  const { thing, matrix, alpha, colour, shadow, shadowScale } = item;
  // Canvas shadows ignore the transform, hence the scaling by hand. The `save` keeps the shadow
  // from the items that follow.
  if (shadow) {
    context.save();
    context.shadowColor = shadow.colour;
    context.shadowBlur = (shadow.blur ?? 0) * shadowScale;
    context.shadowOffsetX = (shadow.x ?? 0) * shadowScale;
    context.shadowOffsetY = (shadow.y ?? 0) * shadowScale;
  }
  context.setTransform(...matrix);
  context.globalAlpha = alpha;
  if (thing instanceof Picture) {
    const image = images[thing.id];
    const source = image && colour ? recoloured(thing.id, image, colour, drawnScale(thing, matrix, image)) : image;
    if (source) context.drawImage(source, ...thing.filled);
  } else if (thing instanceof Shape) for (const drawing of thing.drawings) draw(context, drawing);
  if (shadow) context.restore();
}

/** Canvas pixels for one of the image's own. */
function drawnScale({ filled: [, , width] }: Picture, [a, b, c, d]: Matrix, image: CanvasImageSource): number {
  // The more stretched axis counts: with matrix [2, 0, 0, 1], a filled width of 100 and an image
  // 400 wide, this gives 2 * 100 / 400 = 0.5, and `recoloured` makes it in half size.
  return (Math.max(Math.hypot(a, b), Math.hypot(c, d)) * width) / (image as HTMLImageElement).width;
}

function draw(context: CanvasRenderingContext2D, { path, fill, stroke, width = 1 }: Drawing): void {
  if (fill) {
    context.fillStyle = typeof fill === 'string' ? fill : gradient(context, fill);
    context.fill(pathOf(path));
  }
  if (stroke) {
    context.strokeStyle = stroke;
    context.lineWidth = width;
    context.lineCap = context.lineJoin = 'round';
    context.stroke(pathOf(path));
  }
}

function gradient(context: CanvasRenderingContext2D, { from, to, stops }: Gradient): CanvasGradient {
  // A third number is a radius. One on either end makes the gradient radial, and the other end's
  // then counts as 0.
  const radial = from[2] !== undefined || to[2] !== undefined;
  const colours = radial
    ? context.createRadialGradient(from[0], from[1], from[2] ?? 0, to[0], to[1], to[2] ?? 0)
    : context.createLinearGradient(from[0], from[1], to[0], to[1]);
  for (const [offset, colour] of stops) colours.addColorStop(offset, colour);
  return colours;
}
