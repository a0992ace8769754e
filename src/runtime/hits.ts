/** What lies under a point: anything at all, or which of given things. */
import { Clip } from './clip.ts';
import { matrixOf, type Point, unapply } from './geometry.ts';
import { contains, outline } from './outline.ts';
import { Picture, Shape, type Thing } from './thing.ts';
import { indexAt, placeAt } from './timeline.ts';

/** Below this nothing counts: a fill of 0.008 still does, the same fill in a half transparent clip does not. */
const FAINTEST = 0.006;

/** The letters that tell where a picture is solid: from the left, each is a 64th. */
export const SOLID = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const outlines = new Map<string, Point[][]>();

function outlineOf(path: string): Point[][] {
  const known = outlines.get(path) ?? outline(path);
  outlines.set(path, known);
  return known;
}

export function alphaOf(fill: unknown): number {
  if (!fill) return 0;
  const numbers = typeof fill === 'string' && fill.startsWith('rgba') ? fill.match(/[\d.]+/g) : null;
  return numbers?.[3] === undefined ? 1 : Number(numbers[3]);
}

function pictureHas({ width, height, solid }: Picture, { x, y }: Point): boolean {
  // The last pixel counts, too: where two pictures meet no tap may fall between them.
  if (x < 0 || y < 0 || x > width || y > height) return false;
  if (!solid) return true;
  const rows = solid.length / 2;
  const row = 2 * Math.min(rows - 1, Math.floor((y / height) * rows));
  const [first, last] = [SOLID.indexOf(solid.charAt(row)), SOLID.indexOf(solid.charAt(row + 1))];
  const column = (x / width) * 64;
  return first >= 0 && column >= first && column <= last + 1;
}

/** Whether a clip's mask lets the point through. */
function maskLetsThrough(clip: Clip, name: string | undefined, point: Point): boolean {
  const mask = name && clip.definition.masks?.[name];
  if (!mask) return true;
  const path = mask.paths[indexAt(mask.paths, clip.currentFrame)]?.path;
  if (!path) return true;
  const local = mask.keys ? unapply(matrixOf(placeAt(mask.keys, clip.currentFrame)), point) : point;
  return !!local && contains(outlineOf(path), local);
}

/** The topmost part of `thing` at a point, which is given in the thing's own units. */
function topmostAt(thing: Thing, point: Point, alpha: number): Thing | undefined {
  if (alpha < FAINTEST) return undefined;
  if (thing instanceof Picture) return pictureHas(thing, point) ? thing : undefined;
  if (thing instanceof Shape) {
    const hit = thing.drawings.some(
      ({ path, fill }) => alphaOf(fill) * alpha >= FAINTEST && contains(outlineOf(path), point),
    );
    return hit ? thing : undefined;
  }
  if (!(thing instanceof Clip)) return undefined;
  for (let i = thing.children.length - 1; i >= 0; i--) {
    const child = thing.children[i] as Thing;
    if (!child.onStage || !child.visible) continue;
    if (child.mask && !maskLetsThrough(thing, child.mask, point)) continue;
    const local = unapply(matrixOf(child), point);
    const found = local && topmostAt(child, local, alpha * child.alpha);
    if (found) return thing.name ? thing : found;
  }
  return undefined;
}

/** The thing that lies on top at this point of the stage; of a button, which has a name, never only a part. */
export function findTapped(stage: Clip, point: Point): Thing | undefined {
  const local = unapply(matrixOf(stage), point);
  return local && topmostAt(stage, local, 1);
}

/**
 * Whether a thing covers a point of the stage on its current frame. Its own `visible` and alpha don't matter; hidden
 * parts of it don't count, nor do parts fainter than `faintest`.
 */
export function covers(thing: Thing, point: Point, faintest = FAINTEST): boolean {
  const local = thing.connected ? unapply(thing.stageMatrix, point) : undefined;
  return !!local && !!topmostAt(thing, local, FAINTEST / faintest);
}

/** Of these things, the one that lies on top at a point of the stage. Hidden ones don't count. */
export function findOnTop(things: Iterable<Thing>, point: Point, faintest?: number): Thing | undefined {
  let [found, top]: [Thing | undefined, string] = [undefined, ''];
  for (const thing of things) {
    if (!thing.visible || !covers(thing, point, faintest)) continue;
    const layer = layerOf(thing);
    if (layer > top) [found, top] = [thing, layer];
  }
  return found;
}

/** A text to compare which thing is drawn on top: a letter for its place in each clip around it. */
const layerOf = (thing: Thing): string =>
  thing.parent ? layerOf(thing.parent) + String.fromCharCode(thing.parent.children.indexOf(thing)) : '';
