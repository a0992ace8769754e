/** Draws the display list on a 2D canvas. What stands still at the bottom is drawn once and kept. */
import { Clip } from './clip.ts';
import { type Matrix, matrixOf, multiply, type Place } from './geometry.ts';
import { alphaOf, maskPlace } from './hits.ts';
import { alike, type Cut, type Images, paint, type Seen } from './paint.ts';
import { Picture, Shape, type Thing } from './thing.ts';
import { since } from './timeline.ts';

/** What is fainter is not seen, such as areas that only take taps. */
const FAINTEST = 0.01;
/** What has not changed for so many drawings is kept. */
const CALM = 8;

/** How a clip passes on to its parts what they look like. */
type Inherited = Pick<Seen, 'alpha' | 'colour' | 'shadow' | 'size' | 'cut'>;

export class Renderer {
  #seen: Seen[] = [];
  /** The lowest things, in one picture. */
  #still: CanvasRenderingContext2D | null | undefined;
  #kept = 0;
  /** So many of the lowest have not changed lately, in so many drawings. */
  #calm = Infinity;
  #drawings = 0;

  constructor(
    readonly context: CanvasRenderingContext2D,
    readonly images: Images,
  ) {}

  /** The whole stage, `scale` canvas pixels to a unit. */
  draw(stage: Clip, scaleX: number, scaleY: number): void {
    const { context, images } = this;
    const seen: Seen[] = [];
    look(stage, stage, [scaleX, 0, 0, scaleY, 0, 0], { alpha: 1, size: 1, cut: undefined }, seen);
    this.#keep(seen);
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.globalAlpha = 1;
    context.clearRect(0, 0, context.canvas.width, context.canvas.height);
    if (this.#still && this.#kept) context.drawImage(this.#still.canvas, 0, 0);
    paint(context, images, seen.slice(this.#kept));
  }

  #keep(seen: Seen[]): void {
    const before = this.#seen;
    this.#seen = seen;
    const changed = seen.findIndex((one, i) => !before[i] || !alike(one, before[i]));
    const same = changed < 0 ? seen.length : changed;
    if (same < this.#kept) this.#kept = 0;
    this.#calm = Math.min(this.#calm, same);
    if (++this.#drawings < CALM) return;
    if (this.#calm > this.#kept) {
      this.#still ??= document.createElement('canvas').getContext('2d');
      if (!this.#still) return;
      const { width, height } = this.context.canvas;
      // Setting its size also clears it.
      if (!this.#kept) Object.assign(this.#still.canvas, { width, height });
      paint(this.#still, this.images, seen.slice(this.#kept, this.#calm));
      this.#kept = this.#calm;
    }
    [this.#calm, this.#drawings] = [Infinity, 0];
  }
}

/** Adds what is seen of a thing, the lowest first. */
function look(thing: Thing, place: Place, outer: Matrix, inherited: Inherited, seen: Seen[]): void {
  const alpha = inherited.alpha * place.alpha;
  if (alpha < FAINTEST) return;
  const matrix = multiply(thing.lift ? multiply(outer, [1, 0, 0, 1, 0, -thing.lift]) : outer, matrixOf(place));
  const now = { ...inherited, alpha };
  if (thing.look?.colour) now.colour = thing.look.colour;
  if (thing.look?.shadow) [now.shadow, now.size] = [thing.look.shadow, Math.hypot(outer[0], outer[1])];
  if (thing instanceof Clip) parts(thing, matrix, now, seen);
  else if (thing instanceof Picture || (thing instanceof Shape && shows(thing))) seen.push({ thing, matrix, ...now });
}

const shows = ({ drawings }: Shape) => drawings.some(({ fill, stroke }) => stroke || alphaOf(fill) >= FAINTEST);

function parts(clip: Clip, matrix: Matrix, inherited: Inherited, seen: Seen[]): void {
  const { settling } = clip;
  let [mask, now]: [string | undefined, Inherited] = [undefined, inherited];
  for (const child of clip.children) {
    if (!child.onStage || !child.visible) continue;
    if (child.mask !== mask) {
      mask = child.mask;
      now = mask ? { ...inherited, cut: cut(clip, mask, matrix, inherited.cut) } : inherited;
    }
    look(settling?.lookOf(child) ?? child, settling?.placeOf(child) ?? child, matrix, now, seen);
  }
}

function cut(clip: Clip, name: string, matrix: Matrix, outer: Cut | undefined): Cut | undefined {
  const mask = clip.definition.masks?.[name];
  const path = mask?.paths[since(mask.paths, clip.currentFrame)]?.path;
  if (!mask || !path) return outer;
  const place = mask.keys && matrixOf(maskPlace(mask.keys, clip.currentFrame));
  return { path, matrix: place ? multiply(matrix, place) : matrix, outer };
}
