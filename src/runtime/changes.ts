/** Tells where two looks at the stage differ. */
import { type Area, intersection, inWholePixels, longestShift, mergeAreas, overlaps } from './areas.ts';
import { type DisplayItem, sameMask } from './display-list.ts';

function alike(a: DisplayItem, b: DisplayItem, slack: number): boolean {
  const same = a.image === b.image && a.alpha === b.alpha && a.colour === b.colour;
  const shade = a.shadow === b.shadow && a.shadowScale === b.shadowScale;
  const inside = a.contents?.length === b.contents?.length && !a.contents?.some((one, i) => one !== b.contents?.[i]);
  return same && shade && inside && longestShift(a.matrix, b.matrix, a.box) <= slack && sameMask(a.mask, b.mask, slack);
}

/**
 * What is seen now; whatever looks as before, and lies in the same order, is the same object as before. `slack`: so
 * many canvas pixels it may have moved.
 */
export function reuseUnchanged(before: readonly DisplayItem[], now: readonly DisplayItem[], slack = 0): DisplayItem[] {
  const places = new Map(before.map(({ thing }, i) => [thing, i]));
  let last = -1;
  return now.map(one => {
    const at = places.get(one.thing) ?? -1;
    const old = before[at];
    if (one.contents) one.contents = reuseUnchanged(old?.contents ?? [], one.contents, slack);
    if (!old || at <= last || !alike(old, one, slack)) return one;
    last = at;
    return old;
  });
}

/** The areas of the canvas, in whole pixels, where something has come, gone or changed. */
export function changedAreas(before: readonly DisplayItem[], now: readonly DisplayItem[], canvas: Area): Area[] {
  const [old, here] = [new Set(before), new Set(now)];
  const changed = [...before.filter(one => !here.has(one)), ...now.filter(one => !old.has(one))];
  return mergeAreas(
    changed.filter(({ area }) => overlaps(area, canvas)).map(({ area }) => intersection(inWholePixels(area), canvas)),
  );
}
