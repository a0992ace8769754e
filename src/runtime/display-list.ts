/** What is seen of the stage: its pictures and shapes, the lowest first, each as it lies on the canvas. */
import {
  type Area,
  boundsOf,
  boundsOfPoints,
  intersection,
  isEmpty,
  longestShift,
  movedBy,
  sizeOf,
  transformed,
  widened,
} from './areas.ts';
import { Clip } from './clip.ts';
import { apply, type Matrix, matrixOf, multiply, type Place, type Point } from './geometry.ts';
import { alphaOf } from './hits.ts';
import { outline } from './outline.ts';
import { Picture, Shape, type Thing } from './thing.ts';
import { indexAt, type Look, placeAt } from './timeline.ts';

export interface DisplayItem extends Pick<Look, 'colour' | 'shadow'> {
  thing: Thing;
  matrix: Matrix;
  alpha: number;
  /** Canvas pixels for a unit of its shadow. */
  shadowScale: number;
  mask: AppliedMask | undefined;
  /** What it fills, in its own units. */
  box: Area;
  /** Nothing of it lies outside. */
  area: Area;
  /** All that is seen through a mask and is drawn as one picture. */
  contents?: DisplayItem[];
  /** A picture of it as it lies on the canvas, and where. */
  cached?: { picture: CanvasImageSource; x: number; y: number };
}

/** What it is seen through: a mask, and perhaps another around it. */
export interface AppliedMask {
  path: string;
  box: Area;
  matrix: Matrix;
  outer: AppliedMask | undefined;
  whole: boolean | undefined;
}

/** Whether both are seen through the same, which may have moved by `slack` canvas pixels. */
export function sameMask(a: AppliedMask | undefined, b: AppliedMask | undefined, slack = 0): boolean {
  if (a === b || !a || !b) return a === b;
  return a.path === b.path && longestShift(a.matrix, b.matrix, a.box) <= slack && sameMask(a.outer, b.outer, slack);
}

/** Fainter things are not seen, such as areas that only take taps. */
const FAINTEST = 0.01;

/** The look that a clip passes on to its parts. */
interface Inherited extends Pick<DisplayItem, 'alpha' | 'colour' | 'shadow' | 'shadowScale' | 'mask'> {
  /** What keeps its shape is drawn so many times as wide as the stretched stage would have it. */
  width: number;
  /** On the canvas: the upright line that stays where it is meanwhile. None for what is stretched with the stage. */
  axis: number | undefined;
}
const NOTHING_INHERITED: Inherited = { alpha: 1, shadowScale: 1, mask: undefined, width: 1, axis: undefined };

/** On a tablet the stage is stretched in height. In their whole width all would crowd each other there. */
const WIDEST = 1.15;

/** The whole stage, `scale` canvas pixels to a unit. */
export function displayList(stage: Clip, scaleX: number, scaleY: number): DisplayItem[] {
  const items: DisplayItem[] = [];
  const width = Math.min(scaleY / scaleX, WIDEST);
  collect(stage, stage, [scaleX, 0, 0, scaleY, 0, 0], { ...NOTHING_INHERITED, width }, items);
  return items;
}

/** A picture of a thing, as it lies on the stage. */
interface Seen {
  /** The root of its area, which stays the same when it turns. */
  size: number;
  middle: Point;
}
const NOTHING_SEEN: Seen = { size: 0, middle: { x: 0, y: 0 } };

/** The largest picture that both things show, as each shows it; or else the largest of each. */
export function sharedPicture(thing: Thing, other: Thing): [Seen, Seen] {
  const [pictures, otherPictures] = [picturesOf(thing), picturesOf(other)];
  const shared = [...pictures.keys()].filter(id => otherPictures.has(id));
  const largest = (all: Map<string, Seen>) =>
    (shared.length ? shared : [...all.keys()])
      .map(id => all.get(id) ?? NOTHING_SEEN)
      .reduce((a, b) => (b.size > a.size ? b : a), NOTHING_SEEN);
  return [largest(pictures), largest(otherPictures)];
}

/** How many times as large a thing is as another, apart from `grown`. */
export function sizeRatio(thing: Thing, other: Thing): number {
  const [{ size }, { size: otherSize }] = sharedPicture(thing, other);
  return otherSize && size / otherSize;
}

function picturesOf(thing: Thing): Map<string, Seen> {
  const items: DisplayItem[] = [];
  collectAtSize(thing, thing, thing.parent?.stageMatrix ?? [1, 0, 0, 1, 0, 0], NOTHING_INHERITED, items);
  return new Map(
    items.flatMap(({ thing, matrix, box }) => {
      if (!(thing instanceof Picture)) return [];
      const [a, b, c, d] = matrix;
      const [left, top, right, bottom] = box;
      const middle = apply(matrix, { x: (left + right) / 2, y: (top + bottom) / 2 });
      return [[thing.id, { size: Math.sqrt(Math.abs(a * d - b * c) * sizeOf(box)), middle }] as const];
    }),
  );
}

/** Adds what is seen of a thing, which may be drawn larger or smaller, about its middle. */
function collect(thing: Thing, place: Place, outer: Matrix, inherited: Inherited, items: DisplayItem[]): void {
  const size = thing.visible ? thing.grown : thing.remains;
  if (size === 1) return collectAtSize(thing, place, outer, inherited, items);
  const atFullSize: DisplayItem[] = [];
  collectAtSize(thing, place, outer, inherited, atFullSize);
  const [left, top, right, bottom] = boundsOf(atFullSize.map(({ area }) => area));
  const [x, y] = [((1 - size) * (left + right)) / 2, ((1 - size) * (top + bottom)) / 2];
  const axis = inherited.axis === undefined ? undefined : size * inherited.axis + x;
  collectAtSize(thing, place, multiply([size, 0, 0, size, x, y], outer), { ...inherited, axis }, items);
}

function collectAtSize(thing: Thing, place: Place, outer: Matrix, inherited: Inherited, items: DisplayItem[]): void {
  const alpha = inherited.alpha * place.alpha;
  if (alpha < FAINTEST) return;
  const { aside, lift, look = {} } = thing;
  const around = aside || lift ? multiply(outer, [1, 0, 0, 1, aside, -lift]) : outer;
  const stretched = multiply(around, matrixOf(place));
  const now = { ...inherited, alpha };
  if (look.colour) now.colour = look.colour;
  if (look.shadow) [now.shadow, now.shadowScale] = [look.shadow, Math.hypot(outer[0], outer[1])];
  const stretches = look.stretches === 'on tablets' ? now.width > 1 : look.stretches;
  if (stretches) now.axis = undefined;
  if (stretches === false) now.axis = apply(around, { x: place.x + (look.axis ?? 0), y: place.y }).x;
  if (thing instanceof Clip) {
    const { axis } = thing.definition;
    if (axis && now.axis !== undefined) now.axis += stretched[0] * placeAt(axis, thing.currentFrame).x;
    collectParts(thing, stretched, now, items);
  } else if (thing instanceof Picture || (thing instanceof Shape && isSeen(thing))) {
    const matrix = asDrawn(stretched, now);
    const box = boxOfThing(thing);
    const area = areaOf(box, matrix, now);
    if (!isEmpty(area)) items.push({ thing, matrix, ...lookOf(now), box, area });
  }
}

/** All that an item tells of it. */
const lookOf = ({ alpha, shadowScale, mask, colour, shadow }: Inherited) => ({
  alpha,
  shadowScale,
  mask,
  colour,
  shadow,
});

/** Narrower or wider than the stretched stage would have it, if it keeps its shape. */
const asDrawn = (stretched: Matrix, { width, axis }: Inherited): Matrix =>
  axis === undefined ? stretched : multiply([width, 0, 0, 1, axis - width * axis, 0], stretched);

const isSeen = ({ drawings }: Shape) => drawings.some(({ fill, stroke }) => stroke || alphaOf(fill) >= FAINTEST);

function collectParts(clip: Clip, matrix: Matrix, inherited: Inherited, items: DisplayItem[]): void {
  const { transition } = clip;
  let maskName: string | undefined;
  let [now, target] = [inherited, items];
  for (const child of clip.children) {
    if (!child.onStage || !(child.visible || child.remains)) continue;
    if (child.mask !== maskName) {
      maskName = child.mask;
      const mask = maskName ? maskOn(clip, maskName, asDrawn(matrix, inherited), inherited.mask) : inherited.mask;
      [now, target] = [{ ...inherited, mask }, items];
      if (mask?.whole) {
        const scene = { thing: clip, matrix: mask.matrix, box: mask.box, contents: [] };
        items.push({ ...lookOf(now), ...scene, area: areaOf(mask.box, mask.matrix, now) });
        [now, target] = [inherited, scene.contents];
      }
    }
    collect(transition?.lookOf(child) ?? child, transition?.placeOf(child) ?? child, matrix, now, target);
  }
}

function maskOn(clip: Clip, name: string, matrix: Matrix, outer: AppliedMask | undefined): AppliedMask | undefined {
  const mask = clip.definition.masks?.[name];
  const path = mask?.paths[indexAt(mask.paths, clip.currentFrame)]?.path;
  if (!mask || !path) return outer;
  const place = mask.keys && matrixOf(placeAt(mask.keys, clip.currentFrame));
  return { path, box: boxOf(path), matrix: place ? multiply(matrix, place) : matrix, outer, whole: mask.whole };
}

const boxes = new Map<string, Area>();
function boxOf(path: string): Area {
  let box = boxes.get(path);
  if (!box) {
    const corners = boundsOfPoints(outline(path).flat());
    // Curves reach a little farther than the lines that they are cut into.
    box = widened(corners, (corners[2] - corners[0] + corners[3] - corners[1]) / 50);
    boxes.set(path, box);
  }
  return box;
}

function boxOfThing(thing: Picture | Shape): Area {
  if (thing instanceof Shape) {
    return boundsOf(thing.drawings.map(({ path, stroke, width = 1 }) => widened(boxOf(path), stroke ? width / 2 : 0)));
  }
  const [left, top, width, height] = thing.filled;
  return [left, top, left + width, top + height];
}

function areaOf(box: Area, matrix: Matrix, { shadow, shadowScale, mask: innermost }: Inherited): Area {
  let area = transformed(matrix, box);
  if (shadow) {
    const { x = 0, y = 0, blur = 0 } = shadow;
    area = boundsOf([area, widened(movedBy(area, x * shadowScale, y * shadowScale), 2 * blur * shadowScale)]);
  }
  for (let mask = innermost; mask; mask = mask.outer) area = intersection(area, transformed(mask.matrix, mask.box));
  return area;
}
