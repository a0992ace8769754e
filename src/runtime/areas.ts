/** Rectangles, by their edges. */
import { apply, equal, type Matrix, type Point } from './geometry.ts';

export type Area = readonly [left: number, top: number, right: number, bottom: number];

/**
 * Neutral start for `union`: any edge beats these infinite ones. For no areas at all `boundsOf`
 * returns it unchanged, and `isEmpty` holds for it.
 */
const NOWHERE: Area = [Infinity, Infinity, -Infinity, -Infinity];

export const isEmpty = ([left, top, right, bottom]: Area) => left >= right || top >= bottom;
/**
 * Strict comparisons: areas that only share an edge don't overlap.
 */
export const overlaps = (a: Area, b: Area) => a[0] < b[2] && b[0] < a[2] && a[1] < b[3] && b[1] < a[3];
/**
 * Areas that lie apart give crossed edges, left beyond right or top beyond bottom, so test the
 * result with `isEmpty`.
 */
export const intersection = (a: Area, b: Area): Area => [
  Math.max(a[0], b[0]),
  Math.max(a[1], b[1]),
  Math.min(a[2], b[2]),
  Math.min(a[3], b[3]),
];
const union = (a: Area, b: Area): Area => [
  Math.min(a[0], b[0]),
  Math.min(a[1], b[1]),
  Math.max(a[2], b[2]),
  Math.max(a[3], b[3]),
];
export const boundsOf = (areas: readonly Area[]) => areas.reduce(union, NOWHERE);
export const widened = ([left, top, right, bottom]: Area, by: number): Area => [
  left - by,
  top - by,
  right + by,
  bottom + by,
];
export const movedBy = ([left, top, right, bottom]: Area, x: number, y: number): Area => [
  left + x,
  top + y,
  right + x,
  bottom + y,
];
/**
 * Each point becomes an area without size. That works because `union` compares edges only and
 * doesn't skip empty areas.
 */
export const boundsOfPoints = (points: readonly Point[]) => boundsOf(points.map(({ x, y }): Area => [x, y, x, y]));

/**
 * Moves the middle, then adds up how far both half sides reach along each axis. A box of 10 by 4
 * under a quarter turn has halves 5 and 2, so it reaches 2 across and 5 down.
 */
export function transformed(matrix: Matrix, [left, top, right, bottom]: Area): Area {
  const [a, b, c, d] = matrix;
  const { x, y } = apply(matrix, { x: (left + right) / 2, y: (top + bottom) / 2 });
  const [width, height] = [(right - left) / 2, (bottom - top) / 2];
  const [across, down] = [Math.abs(a) * width + Math.abs(c) * height, Math.abs(b) * width + Math.abs(d) * height];
  return [x - across, y - down, x + across, y + down];
}

/** In whole pixels, and one wider for soft edges. */
export const inWholePixels = ([left, top, right, bottom]: Area): Area =>
  widened([Math.floor(left), Math.floor(top), Math.ceil(right), Math.ceil(bottom)], 1);

export function longestShift(from: Matrix, to: Matrix, [left, top, right, bottom]: Area): number {
  if (equal(from, to)) return 0;
  // The difference of the matrices takes a point to its shift, which is longest at a corner. Moved
  // by (3, 4), every corner gives 5.
  const way = to.map((value, i) => value - (from[i] ?? 0)) as Matrix;
  const ways = [left, right].flatMap(x => [top, bottom].map(y => apply(way, { x, y })));
  return Math.max(...ways.map(({ x, y }) => Math.hypot(x, y)));
}

export const sizeOf = ([left, top, right, bottom]: Area) => (right - left) * (bottom - top);

/** Joins areas until none overlap; also two whose common rectangle is no larger than both together. */
export function mergeAreas(areas: readonly Area[]): Area[] {
  const found: Area[] = [];
  for (let area of areas) {
    // Reads `area` afresh at each call, so it tests the grown one. Squares of 10 side by side join
    // (200 <= 200); with a gap of 1 they stay apart (210 > 200).
    const joins = (other: Area) => overlaps(area, other) || sizeOf(union(area, other)) <= sizeOf(area) + sizeOf(other);
    // Searches from the start after each join, since the grown area may now meet one that was
    // passed over.
    for (let i = found.findIndex(joins); i >= 0; i = found.findIndex(joins)) {
      area = union(area, found[i] as Area);
      found.splice(i, 1);
    }
    found.push(area);
  }
  return found;
}
