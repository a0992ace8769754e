/** Draws the stage on a 2D canvas: only where it has changed since it was drawn last. */
import { type Area, meets } from './areas.ts';
import { changes, recognise } from './changes.ts';
import type { Clip } from './clip.ts';
import { paintAreas } from './paint.ts';
import { Paper } from './paper.ts';
import { forgetRecoloured } from './recolour.ts';
import { type Images, lookAt, type Seen } from './seen.ts';
import { Still } from './still.ts';

/** In units. So slight a move is drawn only every other time: nobody sees it, and breathing has few others. */
const SLIGHT = 0.75;

export class Renderer {
  #seen: readonly Seen[] = [];
  #still = new Still();
  /** For what is seen through a mask as one picture. */
  readonly #windows: Paper[] = [];
  #waits = false;
  #size = '';

  constructor(
    readonly context: CanvasRenderingContext2D,
    readonly images: Images,
  ) {}

  /** All canvases may have lost their pictures, also those that nobody sees: everything is drawn anew. */
  forget(): void {
    this.#size = '';
    forgetRecoloured();
  }

  /** The whole stage, `scale` canvas pixels to a unit. */
  draw(stage: Clip, scaleX: number, scaleY: number): void {
    const { context, images } = this;
    const { width, height } = context.canvas;
    const canvas: Area = [0, 0, width, height];
    if (this.#size !== `${width} ${height}`) {
      // Setting its size has cleared the canvas.
      [this.#size, this.#seen] = [`${width} ${height}`, []];
      this.#still = new Still();
      this.#windows.length = 0;
    }
    const before = this.#seen;
    // Much is parked beside the stage.
    const seen = lookAt(stage, scaleX, scaleY, images).filter(({ area }) => meets(area, canvas));
    this.#seen = recognise(before, seen, this.#waits ? SLIGHT * scaleX : 0);
    this.#waits = !this.#waits;
    this.#keepWindows(canvas);
    const above = this.#still.under(this.#seen, canvas);
    const areas = before.length ? changes(before, this.#seen, canvas) : [canvas];
    if (areas.length) paintAreas(context, areas, above, this.#still.picture);
  }

  #keepWindows(canvas: Area): void {
    const windows = this.#seen.filter(({ within }) => within);
    this.#windows.length = windows.length;
    for (const [i, window] of windows.entries()) {
      const paper = (this.#windows[i] ??= new Paper());
      paper.show(window.within ?? [], canvas);
      if (paper.picture) window.kept = { picture: paper.picture, x: 0, y: 0 };
    }
  }
}
