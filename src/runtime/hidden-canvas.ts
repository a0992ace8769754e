/** A canvas that nobody sees, from which other canvases are painted: it too is only painted where it has changed. */
import { type Area, intersection, inWholePixels, movedBy } from './areas.ts';
import { changedAreas } from './changes.ts';
import type { DisplayItem } from './display-list.ts';
import { paintAreas } from './paint.ts';

export class HiddenCanvas {
  #context: CanvasRenderingContext2D | null | undefined;
  #items: readonly DisplayItem[] = [];

  get items(): readonly DisplayItem[] {
    return this.#items;
  }

  get picture(): CanvasImageSource | undefined {
    return this.#items.length ? this.#context?.canvas : undefined;
  }

  draw(seen: readonly DisplayItem[], canvas: Area): void {
    const areas = changedAreas(this.#items, seen, canvas);
    const fresh = !this.#items.length;
    this.#items = seen;
    if (!areas.length) return;
    this.#context ??= document.createElement('canvas').getContext('2d');
    if (!this.#context) return;
    const [, , width, height] = canvas;
    // Setting its size also clears it.
    if (fresh) Object.assign(this.#context.canvas, { width, height });
    paintAreas(this.#context, areas, seen);
  }
}

/** Keeps a picture of one thing, as it lies on the canvas. */
export function cacheItem(one: DisplayItem, canvas: Area): void {
  const [x, y, right, bottom] = intersection(inWholePixels(one.area), canvas);
  const [a, b, c, d, e, f] = one.matrix;
  const paper = new HiddenCanvas();
  const here = { ...one, matrix: [a, b, c, d, e - x, f - y], area: movedBy(one.area, -x, -y) } satisfies DisplayItem;
  paper.draw([here], [0, 0, right - x, bottom - y]);
  if (paper.picture) one.cached = { picture: paper.picture, x, y };
}
