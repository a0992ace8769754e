/** Draws the stage on a 2D canvas: only where it has changed since it was drawn last. */
import { type Area, overlaps } from './areas.ts';
import { Backdrop } from './backdrop.ts';
import { changedAreas, reuseUnchanged } from './changes.ts';
import type { Clip } from './clip.ts';
import { type DisplayItem, displayList } from './display-list.ts';
import { HiddenCanvas } from './hidden-canvas.ts';
import { paintAreas } from './paint.ts';
import { forgetRecoloured } from './recolour.ts';

/** In units: smaller moves are drawn only every other time. Nobody sees it, and breathing costs half. */
const SLIGHT = 0.75;

export class Renderer {
  #items: readonly DisplayItem[] = [];
  #backdrop = new Backdrop();
  /** One for each scene that is seen through a mask as one picture. */
  readonly #maskedScenes: HiddenCanvas[] = [];
  #skipsSlight = false;
  #size = '';

  constructor(readonly context: CanvasRenderingContext2D) {}

  /** All canvases may have lost their pictures, also those that nobody sees: everything is drawn anew. */
  forget(): void {
    this.#size = '';
    forgetRecoloured();
  }

  /** The whole stage, `scale` canvas pixels to a unit. */
  draw(stage: Clip, scaleX: number, scaleY: number): void {
    const { context } = this;
    const { width, height } = context.canvas;
    const canvas: Area = [0, 0, width, height];
    if (this.#size !== `${width} ${height}`) {
      // The canvas may be blank.
      [this.#size, this.#items] = [`${width} ${height}`, []];
      this.#backdrop = new Backdrop();
      this.#maskedScenes.length = 0;
    }
    const before = this.#items;
    // Much is parked beside the stage.
    const items = displayList(stage, scaleX, scaleY).filter(({ area }) => overlaps(area, canvas));
    this.#items = reuseUnchanged(before, items, this.#skipsSlight ? SLIGHT * scaleX : 0);
    this.#skipsSlight = !this.#skipsSlight;
    this.#cacheMaskedScenes(canvas);
    const above = this.#backdrop.absorb(this.#items, canvas);
    const areas = before.length ? changedAreas(before, this.#items, canvas) : [canvas];
    if (areas.length) paintAreas(context, areas, above, this.#backdrop.picture);
  }

  #cacheMaskedScenes(canvas: Area): void {
    const scenes = this.#items.filter(({ contents }) => contents);
    this.#maskedScenes.length = scenes.length;
    for (const [i, scene] of scenes.entries()) {
      const hidden = (this.#maskedScenes[i] ??= new HiddenCanvas());
      hidden.draw(scene.contents ?? [], canvas);
      if (hidden.picture) scene.cached = { picture: hidden.picture, x: 0, y: 0 };
    }
  }
}
