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

  draw(items: readonly DisplayItem[], canvas: Area): void {
    const areas = changedAreas(this.#items, items, canvas);
    const fresh = !this.#items.length;
    this.#items = items;
    if (!areas.length) return;
    this.#context ??= document.createElement('canvas').getContext('2d');
    if (!this.#context) return;
    const [, , width, height] = canvas;
    // Setting its size also clears it.
    if (fresh) Object.assign(this.#context.canvas, { width, height });
    paintAreas(this.#context, areas, items);
  }
}

/** Keeps a picture of one item, as it lies on the canvas. */
export function cacheItem(item: DisplayItem, canvas: Area): void {
  const [x, y, right, bottom] = intersection(inWholePixels(item.area), canvas);
  const [a, b, c, d, e, f] = item.matrix;
  const hidden = new HiddenCanvas();
  const atCorner: DisplayItem = { ...item, matrix: [a, b, c, d, e - x, f - y], area: movedBy(item.area, -x, -y) };
  hidden.draw([atCorner], [0, 0, right - x, bottom - y]);
  if (hidden.picture) item.cached = { picture: hidden.picture, x, y };
}
