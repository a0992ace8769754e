/** What has stood still for a while, and has nothing moving under it, is kept in one picture. */
import { type Area, meets } from './areas.ts';
import { changes } from './changes.ts';
import { paintAreas } from './paint.ts';
import type { Seen } from './seen.ts';

/** What has not changed for so many drawings is kept. */
const CALM = 8;

export class Still {
  #context: CanvasRenderingContext2D | null | undefined;
  #kept: readonly Seen[] = [];
  #lately = new Set<Seen>();
  #drawings = 0;

  get picture(): CanvasImageSource | undefined {
    return this.#kept.length ? this.#context?.canvas : undefined;
  }

  forget(): void {
    this.#kept = [];
    this.#lately.clear();
  }

  /** Takes what it can of all that is seen, and returns what is to be drawn on top of it. */
  under(seen: readonly Seen[], canvas: Area): Seen[] {
    let calm = new Set(this.#kept);
    if (++this.#drawings % CALM === 0) [calm, this.#lately] = [this.#lately, new Set(seen)];
    const [below, above]: [Seen[], Seen[]] = [[], []];
    for (const one of seen) {
      const lies = calm.has(one) && !above.some(({ area }) => meets(area, one.area));
      (lies ? below : above).push(one);
    }
    return this.#keep(below, canvas) ? above : [...seen];
  }

  #keep(below: readonly Seen[], canvas: Area): boolean {
    const areas = changes(this.#kept, below, canvas);
    const fresh = !this.#kept.length;
    this.#kept = below;
    if (!areas.length) return true;
    this.#context ??= document.createElement('canvas').getContext('2d');
    if (!this.#context) return false;
    const [, , width, height] = canvas;
    // Setting its size also clears it.
    if (fresh) Object.assign(this.#context.canvas, { width, height });
    paintAreas(this.#context, areas, below);
    return true;
  }
}
