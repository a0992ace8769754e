/** What an SVG path encloses, as corners: so a drawing's size is known, and whether a finger is on it. */
import { apply, between, distance, HOME, matrixOf, type Point, unapply } from './geometry.ts';

/** How many numbers each command takes. With more of them it is repeated: `h1 2 3` is three lines. */
const COUNTS: Readonly<Record<string, number>> = { M: 2, L: 2, H: 1, V: 1, Q: 4, C: 6, S: 4, A: 7 };

/** The corners of each shape, with curves as short lines. All commands are known but T. */
export function outline(path: string): Point[][] {
  const shapes: Point[][] = [];
  let shape: Point[] = [];
  let here: Point = { x: 0, y: 0 };
  /** The last handle of the curve that ends here. */
  let handle = here;
  for (const command of path.match(/[MLHVQCSAZ][^MLHVQCSAZ]*/gi) ?? []) {
    const letter = command.charAt(0);
    const kind = letter.toUpperCase();
    const count = COUNTS[kind] ?? 1;
    const numbers = (command.match(/-?(?:\d+\.?\d*|\.\d+)(?:e-?\d+)?/g) ?? []).map(Number);
    if (kind === 'M') shapes.push((shape = []));
    if (kind === 'Z') here = shape[0] ?? here;
    for (let first = 0; first < numbers.length; first += count) {
      // After a small letter all counts from here.
      const { x, y } = letter === kind ? { x: 0, y: 0 } : here;
      const number = (i: number) => numbers[first + i] as number;
      const point = (i: number): Point => ({ x: x + number(i), y: y + number(i + 1) });

      if (kind === 'M' || kind === 'L') shape.push(point(0));
      if (kind === 'H') shape.push({ x: x + number(0), y: here.y });
      if (kind === 'V') shape.push({ x: here.x, y: y + number(0) });
      if (kind === 'Q') shape.push(...curve(here, point(0), point(2)));
      if (kind === 'C') shape.push(...curve(here, point(0), point(2), point(4)));
      // Its first handle lies opposite the last one, so that the curves join smoothly.
      if (kind === 'S') shape.push(...curve(here, between(handle, here, 2), point(0), point(2)));
      if (kind === 'A') shape.push(...arc(here, numbers.slice(first), point(5)));
      here = shape[shape.length - 1] as Point;
      handle = kind === 'C' || kind === 'S' ? point(count - 4) : here;
    }
  }
  return shapes;
}

/** On the way along a curve with one handle. */
const along = (from: Point, handle: Point, to: Point, part: number): Point =>
  between(between(from, handle, part), between(handle, to, part), part);

/** Where the lines of a curve end. */
const PARTS = [1, 2, 3, 4, 5, 6, 7, 8].map(eighths => eighths / 8);

/** A curve from its first point to its last; those between are its handles, one or two. */
function curve(a: Point, b: Point, c: Point, d?: Point): Point[] {
  if (!d) return PARTS.map(part => along(a, b, c, part));
  return PARTS.map(part => between(along(a, b, c, part), along(b, c, d, part), part));
}

/** An arc belongs to a circle of radius 1 that has been stretched and turned. On that circle it is cut into lines. */
function arc(from: Point, [radiusX = 0, radiusY = 0, turn = 0, large, sweep]: readonly number[], to: Point): Point[] {
  const stretched = matrixOf({ ...HOME, scaleX: radiusX, scaleY: radiusY, skewX: turn, skewY: turn });
  const [start, end] = [unapply(stretched, from), unapply(stretched, to)];
  if (!start || !end) return [to];
  const half = distance(start, end) / 2;
  // A circle that is too small grows until it reaches both.
  const radius = Math.max(1, half);
  const middle = between(start, end, 0.5);
  // The centre lies beside the middle; the two flags tell on which side.
  const aside = ((large === sweep ? -1 : 1) * Math.sqrt(radius ** 2 - half ** 2)) / half;
  const centre = { x: middle.x + aside * (start.y - middle.y), y: middle.y - aside * (start.x - middle.x) };

  const angleOf = ({ x, y }: Point) => Math.atan2(y - centre.y, x - centre.x);
  const first = angleOf(start);
  let angle = angleOf(end) - first;
  if (sweep && angle < 0) angle += 2 * Math.PI;
  if (!sweep && angle > 0) angle -= 2 * Math.PI;
  const lines = Math.max(2, Math.ceil(Math.abs(angle) * 4));
  return Array.from({ length: lines }, (_, i) => {
    const at = first + (angle * (i + 1)) / lines;
    return apply(stretched, { x: centre.x + radius * Math.cos(at), y: centre.y + radius * Math.sin(at) });
  });
}

/** Whether a point lies inside: the shapes wind around it. */
export function contains(shapes: readonly Point[][], { x, y }: Point): boolean {
  let winds = 0;
  for (const shape of shapes) {
    let last = shape.at(-1) as Point;
    for (const corner of shape) {
      const side = (corner.x - last.x) * (y - last.y) - (x - last.x) * (corner.y - last.y);
      if (last.y <= y && corner.y > y && side > 0) winds++;
      if (last.y > y && corner.y <= y && side < 0) winds--;
      last = corner;
    }
  }
  return winds !== 0;
}
