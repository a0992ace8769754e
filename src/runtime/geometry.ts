/** Places, matrices and outlines. Angles are in degrees, clockwise. */

/** Where a thing stands in its parent: its own point (regX, regY) lies on (x, y). */
export interface Place {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  skewX: number;
  skewY: number;
  regX: number;
  regY: number;
  alpha: number;
}

export const HOME: Readonly<Place> = {
  x: 0,
  y: 0,
  scaleX: 1,
  scaleY: 1,
  skewX: 0,
  skewY: 0,
  regX: 0,
  regY: 0,
  alpha: 1,
};

/** x' = a x + c y + tx, y' = b x + d y + ty */
export type Matrix = [a: number, b: number, c: number, d: number, tx: number, ty: number];
export const equal = (m: Matrix, n: Matrix) => m.every((value, i) => value === n[i]);

export interface Point {
  x: number;
  y: number;
}

export const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

const RADIANS = Math.PI / 180;

export function matrixOf(place: Readonly<Place>): Matrix {
  const { scaleX, scaleY, skewX, skewY, regX, regY } = place;
  let [a, b, c, d] = [scaleX, 0, 0, scaleY];
  if (skewX || skewY) {
    [a, b] = [Math.cos(skewY * RADIANS) * scaleX, Math.sin(skewY * RADIANS) * scaleX];
    [c, d] = [-Math.sin(skewX * RADIANS) * scaleY, Math.cos(skewX * RADIANS) * scaleY];
  }
  return [a, b, c, d, place.x - a * regX - c * regY, place.y - b * regX - d * regY];
}

export function multiply(m: Matrix, n: Matrix): Matrix {
  return [
    m[0] * n[0] + m[2] * n[1],
    m[1] * n[0] + m[3] * n[1],
    m[0] * n[2] + m[2] * n[3],
    m[1] * n[2] + m[3] * n[3],
    m[0] * n[4] + m[2] * n[5] + m[4],
    m[1] * n[4] + m[3] * n[5] + m[5],
  ];
}

export const apply = (m: Matrix, { x, y }: Point): Point => ({
  x: m[0] * x + m[2] * y + m[4],
  y: m[1] * x + m[3] * y + m[5],
});

/** Turned about zero, in degrees. */
export function turnedBy({ x, y }: Point, angle: number): Point {
  const [cos, sin] = [Math.cos(angle * RADIANS), Math.sin(angle * RADIANS)];
  return { x: x * cos - y * sin, y: x * sin + y * cos };
}

/** The point that the matrix takes to the given one; none where it flattens everything to a line. */
export function unapply(m: Matrix, point: Point): Point | undefined {
  const det = m[0] * m[3] - m[1] * m[2];
  if (Math.abs(det) < 1e-9) return undefined;
  const x = point.x - m[4];
  const y = point.y - m[5];
  return { x: (m[3] * x - m[2] * y) / det, y: (m[0] * y - m[1] * x) / det };
}

/** The corners of an SVG path (M L H V C S Q A Z, absolute or relative), curves cut into short lines. */
export function outline(path: string): Point[][] {
  const shapes: Point[][] = [];
  let shape: Point[] = [];
  let [x, y, handleX, handleY] = [0, 0, 0, 0];
  const to = (px: number, py: number) => {
    [x, y] = [px, py];
    shape.push({ x, y });
  };
  for (const part of path.match(/[a-zA-Z][^a-zA-Z]*/g) ?? []) {
    const letter = part.charAt(0);
    const numbers = (part.match(/-?(?:\d+\.?\d*|\.\d+)(?:e-?\d+)?/g) ?? []).map(Number);
    const kind = letter.toUpperCase();
    const relative = kind !== letter;
    let next = 0;
    const take = () => numbers[next++] ?? 0;
    const point = () => [take() + (relative ? x : 0), take() + (relative ? y : 0)] as const;
    if (kind === 'Z') {
      if (shape[0]) ({ x, y } = shape[0]);
      continue;
    }
    let first = true;
    while (first || next < numbers.length) {
      if (kind === 'M' && first) {
        const start = point();
        shapes.push((shape = []));
        to(...start);
      } else if (kind === 'H') to(take() + (relative ? x : 0), y);
      else if (kind === 'V') to(x, take() + (relative ? y : 0));
      else if (kind === 'C' || kind === 'S' || kind === 'Q') {
        const [startX, startY] = [x, y];
        const one = kind === 'S' ? ([2 * x - handleX, 2 * y - handleY] as const) : point();
        const two = kind === 'Q' ? one : point();
        const end = point();
        const third = kind === 'Q' ? 2 / 3 : 1;
        const [ax, ay] = [startX + (one[0] - startX) * third, startY + (one[1] - startY) * third];
        const [bx, by] = [end[0] + (two[0] - end[0]) * third, end[1] + (two[1] - end[1]) * third];
        for (let i = 1; i <= 8; i++) {
          const t = i / 8;
          const u = 1 - t;
          const mix = (p: number, q: number, r: number, s: number) =>
            u * u * u * p + 3 * u * u * t * q + 3 * u * t * t * r + t * t * t * s;
          to(mix(startX, ax, bx, end[0]), mix(startY, ay, by, end[1]));
        }
        [handleX, handleY] = two;
      } else if (kind === 'A') {
        for (const corner of arc([x, y], take(), take(), take(), take(), take(), point())) to(...corner);
      } else to(...point());
      if (kind !== 'C' && kind !== 'S') [handleX, handleY] = [x, y];
      first = false;
    }
  }
  return shapes;
}

function arc(
  [x1, y1]: readonly [number, number],
  radiusX: number,
  radiusY: number,
  turn: number,
  large: number,
  sweep: number,
  [x2, y2]: readonly [number, number],
): [number, number][] {
  const [cos, sin] = [Math.cos(turn * RADIANS), Math.sin(turn * RADIANS)];
  const [dx, dy] = [(x1 - x2) / 2, (y1 - y2) / 2];
  const [px, py] = [(cos * dx + sin * dy) / radiusX, (cos * dy - sin * dx) / radiusY];
  const far = Math.max(1, Math.hypot(px, py));
  const [rx, ry, ux, uy] = [radiusX * far, radiusY * far, px / far, py / far];
  const lift = (large === sweep ? -1 : 1) * Math.sqrt(Math.max(0, 1 / (ux * ux + uy * uy || 1) - 1));
  const [cx, cy] = [lift * uy, -lift * ux];
  const start = Math.atan2(uy - cy, ux - cx);
  let angle = Math.atan2(-uy - cy, -ux - cx) - start;
  if (sweep && angle < 0) angle += 2 * Math.PI;
  if (!sweep && angle > 0) angle -= 2 * Math.PI;
  const steps = Math.max(2, Math.ceil(Math.abs(angle) * 4));
  return Array.from({ length: steps }, (_, i) => {
    if (i === steps - 1) return [x2, y2];
    const at = start + (angle * (i + 1)) / steps;
    const [ex, ey] = [rx * (Math.cos(at) + cx), ry * (Math.sin(at) + cy)];
    return [cos * ex - sin * ey + (x1 + x2) / 2, sin * ex + cos * ey + (y1 + y2) / 2];
  });
}

export function contains(shapes: Point[][], { x, y }: Point): boolean {
  let winds = 0;
  for (const shape of shapes) {
    let last = shape.at(-1);
    for (const corner of shape) {
      if (last) {
        const side = (corner.x - last.x) * (y - last.y) - (x - last.x) * (corner.y - last.y);
        if (last.y <= y && corner.y > y && side > 0) winds++;
        if (last.y > y && corner.y <= y && side < 0) winds--;
      }
      last = corner;
    }
  }
  return winds !== 0;
}
