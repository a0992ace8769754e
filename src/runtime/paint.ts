/** Puts pictures and shapes on a canvas, each as it is seen there. */

import type { Matrix } from './geometry.ts';
import { recoloured } from './recolour.ts';
import { type Drawing, type Gradient, Picture, type Shape } from './thing.ts';
import type { Look } from './timeline.ts';

export type Images = Record<string, CanvasImageSource | undefined>;

/** A picture or shape on the canvas. */
export interface Seen extends Look {
  thing: Picture | Shape;
  matrix: Matrix;
  alpha: number;
  /** Canvas pixels for a unit of its shadow. */
  size: number;
  cut: Cut | undefined;
}

/** What it is seen through: a mask, and perhaps another around it. */
export interface Cut {
  path: string;
  matrix: Matrix;
  outer: Cut | undefined;
}

const equal = (m: Matrix, n: Matrix) => m.every((value, i) => value === n[i]);

function sameCut(a: Cut | undefined, b: Cut | undefined): boolean {
  return a === b || (!!a && !!b && a.path === b.path && equal(a.matrix, b.matrix) && sameCut(a.outer, b.outer));
}

/** Whether the one looks just like the other. */
export function alike(a: Seen, b: Seen): boolean {
  const same = a.thing === b.thing && a.alpha === b.alpha && a.colour === b.colour && a.shadow === b.shadow;
  return same && equal(a.matrix, b.matrix) && sameCut(a.cut, b.cut);
}

const paths = new Map<string, Path2D>();
function pathOf(text: string): Path2D {
  const known = paths.get(text) ?? new Path2D(text);
  paths.set(text, known);
  return known;
}

export function paint(context: CanvasRenderingContext2D, images: Images, all: readonly Seen[]): void {
  let cut: Cut | undefined;
  for (const seen of all) {
    if (seen.cut !== cut) {
      if (cut) context.restore();
      cut = seen.cut;
      if (cut) context.save();
      for (let mask = cut; mask; mask = mask.outer) {
        context.setTransform(...mask.matrix);
        context.clip(pathOf(mask.path));
      }
    }
    const { thing, matrix, alpha, colour, shadow, size } = seen;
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
      const image = images[thing.id];
      const source = image && colour ? recoloured(thing.id, image, colour, shrunk(thing, matrix, image)) : image;
      if (source) context.drawImage(source, 0, 0, thing.width, thing.height);
    } else for (const drawing of thing.drawings) draw(context, drawing);
    if (shadow) context.restore();
  }
  if (cut) context.restore();
}

/** Canvas pixels for one of the image's own. */
function shrunk({ width }: Picture, [a, b, c, d]: Matrix, image: CanvasImageSource): number {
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
