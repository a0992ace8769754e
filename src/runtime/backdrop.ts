/** Keeps pictures of what has stood still for a while: one of all at the bottom, and one of each large thing above. */
import { type Area, overlaps, sizeOf } from './areas.ts';
import type { DisplayItem } from './display-list.ts';
import { cacheItem, HiddenCanvas } from './hidden-canvas.ts';

/** What has not changed for so many drawings is kept. */
const CALM = 8;
/** In canvas pixels: smaller things are drawn as quickly without. */
const LARGE = 10_000;

export class Backdrop {
  readonly #canvas = new HiddenCanvas();
  #seenLately = new Set<DisplayItem>();
  #drawings = 0;

  get picture(): CanvasImageSource | undefined {
    return this.#canvas.picture;
  }

  /** Takes what it can of all that is seen, and returns what is to be drawn on top of it. */
  absorb(seen: readonly DisplayItem[], canvas: Area): DisplayItem[] {
    let calm = new Set(this.#canvas.items);
    if (++this.#drawings % CALM === 0) [calm, this.#seenLately] = [this.#seenLately, new Set(seen)];
    const [below, above]: [DisplayItem[], DisplayItem[]] = [[], []];
    for (const one of seen) {
      const lies = calm.has(one) && !above.some(({ area }) => overlaps(area, one.area));
      (lies ? below : above).push(one);
    }
    this.#canvas.draw(below, canvas);
    for (const one of above)
      if (calm.has(one) && !one.cached && !one.mask && sizeOf(one.area) > LARGE) cacheItem(one, canvas);
    return below.length && !this.#canvas.picture ? [...seen] : above;
  }
}
