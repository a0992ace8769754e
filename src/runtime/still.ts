/** Keeps pictures of what has stood still for a while: one of all at the bottom, and one of each large thing above. */
import { type Area, meets, sizeOf } from './areas.ts';
import { keep, Paper } from './paper.ts';
import type { Seen } from './seen.ts';

/** What has not changed for so many drawings is kept. */
const CALM = 8;
/** In canvas pixels: smaller things are drawn as quickly without. */
const LARGE = 10_000;

export class Still {
  readonly #paper = new Paper();
  #lately = new Set<Seen>();
  #drawings = 0;

  get picture(): CanvasImageSource | undefined {
    return this.#paper.picture;
  }

  /** Takes what it can of all that is seen, and returns what is to be drawn on top of it. */
  under(seen: readonly Seen[], canvas: Area): Seen[] {
    let calm = new Set(this.#paper.seen);
    if (++this.#drawings % CALM === 0) [calm, this.#lately] = [this.#lately, new Set(seen)];
    const [below, above]: [Seen[], Seen[]] = [[], []];
    for (const one of seen) {
      const lies = calm.has(one) && !above.some(({ area }) => meets(area, one.area));
      (lies ? below : above).push(one);
    }
    this.#paper.show(below, canvas);
    for (const one of above) if (calm.has(one) && !one.kept && !one.cut && sizeOf(one.area) > LARGE) keep(one, canvas);
    return below.length && !this.#paper.picture ? [...seen] : above;
  }
}
