/** Draws the stage on a 2D canvas: only where it has changed since it was drawn last. */
import type { Area } from './areas.ts';
import { changes, recognise } from './changes.ts';
import type { Clip } from './clip.ts';
import { paintAreas } from './paint.ts';
import { type Images, lookAt, type Seen } from './seen.ts';
import { Still } from './still.ts';

export class Renderer {
  #seen: readonly Seen[] = [];
  readonly #still = new Still();
  #size = '';

  constructor(
    readonly context: CanvasRenderingContext2D,
    readonly images: Images,
  ) {}

  /** The canvas may have lost its picture: all of it is drawn next time. */
  forget(): void {
    this.#size = '';
  }

  /** The whole stage, `scale` canvas pixels to a unit. */
  draw(stage: Clip, scaleX: number, scaleY: number): void {
    const { context, images } = this;
    const { width, height } = context.canvas;
    const canvas: Area = [0, 0, width, height];
    if (this.#size !== `${width} ${height}`) {
      // Setting its size has cleared the canvas.
      [this.#size, this.#seen] = [`${width} ${height}`, []];
      this.#still.forget();
    }
    const before = this.#seen;
    this.#seen = recognise(before, lookAt(stage, scaleX, scaleY, images));
    const above = this.#still.under(this.#seen, canvas);
    const areas = before.length ? changes(before, this.#seen, canvas) : [canvas];
    if (areas.length) paintAreas(context, areas, above, this.#still.picture);
  }
}
