/** A canvas that nobody sees, from which other canvases are painted: it too is only painted where it has changed. */
import { type Area, moved, pixels, shared } from './areas.ts';
import { changes } from './changes.ts';
import { paintAreas } from './paint.ts';
import type { Seen } from './seen.ts';

export class Paper {
  #context: CanvasRenderingContext2D | null | undefined;
  #seen: readonly Seen[] = [];

  get seen(): readonly Seen[] {
    return this.#seen;
  }

  get picture(): CanvasImageSource | undefined {
    return this.#seen.length ? this.#context?.canvas : undefined;
  }

  show(seen: readonly Seen[], canvas: Area): void {
    const areas = changes(this.#seen, seen, canvas);
    const fresh = !this.#seen.length;
    this.#seen = seen;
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
export function keep(one: Seen, canvas: Area): void {
  const [x, y, right, bottom] = shared(pixels(one.area), canvas);
  const [a, b, c, d, e, f] = one.matrix;
  const paper = new Paper();
  const here = { ...one, matrix: [a, b, c, d, e - x, f - y], area: moved(one.area, -x, -y) } satisfies Seen;
  paper.show([here], [0, 0, right - x, bottom - y]);
  if (paper.picture) one.kept = { picture: paper.picture, x, y };
}
