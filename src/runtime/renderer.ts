/** Draws the display list on a 2D canvas. */
import { Clip, type Drawing, type Gradient, Picture, Shape, type Thing } from './clip.ts';
import { type Matrix, matrixOf, multiply, type Place } from './geometry.ts';
import { maskPlace } from './pointer.ts';
import { recoloured } from './recolour.ts';
import { type Look, since } from './timeline.ts';

export type Images = Record<string, CanvasImageSource | undefined>;

const paths = new Map<string, Path2D>();
function pathOf(text: string): Path2D {
  const known = paths.get(text) ?? new Path2D(text);
  paths.set(text, known);
  return known;
}

export class Renderer {
  /** The colours that the clip now drawn is shown in. */
  #colour: Look['colour'];

  constructor(
    readonly context: CanvasRenderingContext2D,
    readonly images: Images,
  ) {}

  /** The whole stage, `scale` canvas pixels to a unit. */
  draw(stage: Clip, scaleX: number, scaleY: number): void {
    const { context } = this;
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.clearRect(0, 0, context.canvas.width, context.canvas.height);
    this.#thing(stage, [scaleX, 0, 0, scaleY, 0, 0], 1);
  }

  #thing(thing: Thing, outer: Matrix, outerAlpha: number, place: Place = thing): void {
    const alpha = outerAlpha * place.alpha;
    if (alpha < 0.01) return;
    const { context } = this;
    const matrix = multiply(outer, matrixOf(place));
    const shadow = thing.look?.shadow;
    if (shadow) {
      const size = Math.hypot(outer[0], outer[1]);
      context.save();
      context.shadowColor = shadow.colour;
      context.shadowBlur = (shadow.blur ?? 0) * size;
      context.shadowOffsetX = (shadow.x ?? 0) * size;
      context.shadowOffsetY = (shadow.y ?? 0) * size;
    }
    const outerColour = this.#colour;
    this.#colour = thing.look?.colour ?? outerColour;
    if (thing instanceof Clip) this.#clip(thing, matrix, alpha);
    else {
      context.setTransform(...matrix);
      context.globalAlpha = alpha;
      if (thing instanceof Picture) this.#picture(thing);
      else if (thing instanceof Shape) for (const drawing of thing.drawings) this.#drawing(drawing);
    }
    this.#colour = outerColour;
    if (shadow) context.restore();
  }

  #clip(clip: Clip, matrix: Matrix, alpha: number): void {
    const { context } = this;
    const { settling } = clip;
    let mask: string | undefined;
    for (const child of clip.children) {
      if (!child.onStage || !child.visible) continue;
      if (child.mask !== mask) {
        if (mask) context.restore();
        mask = child.mask;
        if (mask) {
          context.save();
          this.#cut(clip, mask, matrix);
        }
      }
      if (settling) this.#thing(settling.lookOf(child), matrix, alpha, settling.placeOf(child));
      else this.#thing(child, matrix, alpha);
    }
    if (mask) context.restore();
  }

  #cut(clip: Clip, name: string, matrix: Matrix): void {
    const mask = clip.definition.masks?.[name];
    const path = mask?.paths[since(mask.paths, clip.currentFrame)]?.path;
    if (!mask || !path) return;
    const place = mask.keys && matrixOf(maskPlace(mask.keys, clip.currentFrame));
    this.context.setTransform(...(place ? multiply(matrix, place) : matrix));
    this.context.clip(pathOf(path));
  }

  #picture(picture: Picture): void {
    const image = this.images[picture.id];
    if (!image) return;
    const source = this.#colour ? recoloured(picture.id, image, this.#colour) : image;
    this.context.drawImage(source, 0, 0, picture.width, picture.height);
  }

  #drawing({ path, fill, stroke, width = 1 }: Drawing): void {
    const { context } = this;
    if (fill) {
      context.fillStyle = typeof fill === 'string' ? fill : this.#gradient(fill);
      context.fill(pathOf(path));
    }
    if (stroke) {
      context.strokeStyle = stroke;
      context.lineWidth = width;
      context.lineCap = context.lineJoin = 'round';
      context.stroke(pathOf(path));
    }
  }

  #gradient({ from, to, stops }: Gradient): CanvasGradient {
    const radial = from[2] !== undefined || to[2] !== undefined;
    const gradient = radial
      ? this.context.createRadialGradient(from[0], from[1], from[2] ?? 0, to[0], to[1], to[2] ?? 0)
      : this.context.createLinearGradient(from[0], from[1], to[0], to[1]);
    for (const [offset, colour] of stops) gradient.addColorStop(offset, colour);
    return gradient;
  }
}
