/** Tells where two looks at the stage differ. */
import { type Area, intersection, inWholePixels, longestShift, mergeAreas, overlaps } from './areas.ts';
import { type DisplayItem, sameMask } from './display-list.ts';

function looksAlike(a: DisplayItem, b: DisplayItem, slack: number): boolean {
  const sameColours = a.alpha === b.alpha && a.colour === b.colour;
  const sameShadow = a.shadow === b.shadow && a.shadowScale === b.shadowScale;
  const sameContents =
    a.contents?.length === b.contents?.length && !a.contents?.some((item, i) => item !== b.contents?.[i]);
  const samePlace = longestShift(a.matrix, b.matrix, a.box) <= slack;
  return sameColours && sameShadow && sameContents && samePlace && sameMask(a.mask, b.mask, slack);
}

/**
 * `now`, but with the old object for each item that looks as before and keeps its order. Moves of up to `slack` canvas
 * pixels don't count.
 */
export function reuseUnchanged(before: readonly DisplayItem[], now: readonly DisplayItem[], slack = 0): DisplayItem[] {
  const oldIndices = new Map(before.map(({ thing }, i) => [thing, i]));
  let lastReused = -1;
  return now.map(item => {
    const oldIndex = oldIndices.get(item.thing) ?? -1;
    const old = before[oldIndex];
    if (item.contents) item.contents = reuseUnchanged(old?.contents ?? [], item.contents, slack);
    if (!old || oldIndex <= lastReused || !looksAlike(old, item, slack)) return item;
    lastReused = oldIndex;
    return old;
  });
}

/** The areas of the canvas, in whole pixels, where something has come, gone or changed. */
export function changedAreas(before: readonly DisplayItem[], now: readonly DisplayItem[], canvas: Area): Area[] {
  const [oldItems, newItems] = [new Set(before), new Set(now)];
  const changed = [...before.filter(item => !newItems.has(item)), ...now.filter(item => !oldItems.has(item))];
  const onCanvas = changed.filter(({ area }) => overlaps(area, canvas));
  return mergeAreas(onCanvas.map(({ area }) => intersection(inWholePixels(area), canvas)));
}
