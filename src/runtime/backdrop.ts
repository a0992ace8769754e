/** Keeps pictures of what has stood still for a while: one of all at the bottom, and one of each large thing above. */
import { type Area, overlaps, sizeOf } from './areas.ts';
import type { DisplayItem } from './display-list.ts';
import { cacheItem, HiddenCanvas } from './hidden-canvas.ts';

/** Drawings from look to look: what is the same at two looks in a row is kept as a picture. */
const CALM = 8;
/** In canvas pixels: smaller things are drawn as quickly without a picture of their own. */
const LARGE = 10_000;

export class Backdrop {
  readonly #canvas = new HiddenCanvas();
  #seenLately = new Set<DisplayItem>();
  #drawings = 0;

  get picture(): CanvasImageSource | undefined {
    return this.#canvas.picture;
  }

  /** Takes what it can of all items, and returns what is to be drawn on top of it. */
  absorb(items: readonly DisplayItem[], canvas: Area): DisplayItem[] {
    let calm = new Set(this.#canvas.items);
    if (++this.#drawings % CALM === 0) [calm, this.#seenLately] = [this.#seenLately, new Set(items)];
    const [below, above]: [DisplayItem[], DisplayItem[]] = [[], []];
    for (const item of items) {
      const canBeAbsorbed = calm.has(item) && !above.some(({ area }) => overlaps(area, item.area));
      (canBeAbsorbed ? below : above).push(item);
    }
    this.#canvas.draw(below, canvas);
    for (const item of above) {
      if (calm.has(item) && !item.cached && !item.mask && sizeOf(item.area) > LARGE) cacheItem(item, canvas);
    }
    return below.length && !this.#canvas.picture ? [...items] : above;
  }
}
