/** Puts pictures and shapes on a canvas, each as it is seen there. */

import { type Area, overlaps } from './areas.ts';
import { type DisplayItem, sameMask } from './display-list.ts';
import type { Matrix } from './geometry.ts';
import { recoloured } from './recolour.ts';
import { type Drawing, type Gradient, Picture, Shape } from './thing.ts';

const paths = new Map<string, Path2D>();
function pathOf(text: string): Path2D {
  const known = paths.get(text) ?? new Path2D(text);
  paths.set(text, known);
  return known;
}

/** Paints some areas of a canvas anew: `seen`, the lowest first, on a picture that lies under all of it. */
export function paintAreas(
  context: CanvasRenderingContext2D,
  areas: readonly Area[],
  seen: readonly DisplayItem[],
  under?: CanvasImageSource,
): void {
  for (const area of areas) {
    const [left, top, right, bottom] = area;
    const [width, height] = [right - left, bottom - top];
    context.save();
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.beginPath();
    context.rect(left, top, width, height);
    context.clip();
    context.clearRect(left, top, width, height);
    if (under) context.drawImage(under, 0, 0);
    paint(
      context,
      seen.filter(one => overlaps(area, one.area)),
    );
    context.restore();
  }
}

function paint(context: CanvasRenderingContext2D, all: readonly DisplayItem[]): void {
  let cut: DisplayItem['mask'] | undefined;
  for (const seen of all) {
    if (!sameMask(seen.mask, cut)) {
      if (cut) context.restore();
      cut = seen.mask;
      if (cut) context.save();
      for (let mask = cut; mask; mask = mask.outer) {
        context.setTransform(...mask.matrix);
        context.clip(pathOf(mask.path));
      }
    }
    const { thing, image, matrix, alpha, colour, shadow, shadowScale: size, cached: kept } = seen;
    if (kept) {
      context.setTransform(1, 0, 0, 1, 0, 0);
      context.globalAlpha = 1;
      context.drawImage(kept.picture, kept.x, kept.y);
      continue;
    }
    if (shadow) {
      context.save();
      context.shadowColor = shadow.colour;
      context.shadowBlur = (shadow.blur ?? 0) * size;
      context.shadowOffsetX = (shadow.x ?? 0) * size;
      context.shadowOffsetY = (shadow.y ?? 0) * size;
    }
    context.setTransform(...matrix);
    context.globalAlpha = alpha;
    if (thing instanceof Picture) {
      const source = image && colour ? recoloured(thing.id, image, colour, shrunk(thing, matrix, image)) : image;
      if (source) context.drawImage(source, ...thing.filled);
    } else if (thing instanceof Shape) for (const drawing of thing.drawings) draw(context, drawing);
    if (shadow) context.restore();
  }
  if (cut) context.restore();
}

/** Canvas pixels for one of the image's own. */
function shrunk({ filled: [, , width] }: Picture, [a, b, c, d]: Matrix, image: CanvasImageSource): number {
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
  const radial = from[2] !== undefined || to[2] !== undefined;
  const colours = radial
    ? context.createRadialGradient(from[0], from[1], from[2] ?? 0, to[0], to[1], to[2] ?? 0)
    : context.createLinearGradient(from[0], from[1], to[0], to[1]);
  for (const [offset, colour] of stops) colours.addColorStop(offset, colour);
  return colours;
}
