/** Places and matrices. Angles are in degrees, clockwise. */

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

/** On the way from one point to another: 0.5 is halfway, 2 as far again beyond the other. */
export const between = (from: Point, to: Point, part: number): Point => ({
  x: from.x + (to.x - from.x) * part,
  y: from.y + (to.y - from.y) * part,
});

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
