/** Tells where two looks at the stage differ. */
import { type Area, few, meets, pixels, shared, shift } from './areas.ts';
import { type Seen, sameCut } from './seen.ts';

function alike(a: Seen, b: Seen, slack: number): boolean {
  const same = a.image === b.image && a.alpha === b.alpha && a.colour === b.colour;
  const shade = a.shadow === b.shadow && a.size === b.size;
  const inside = a.within?.length === b.within?.length && !a.within?.some((one, i) => one !== b.within?.[i]);
  return same && shade && inside && shift(a.matrix, b.matrix, a.box) <= slack && sameCut(a.cut, b.cut, slack);
}

/**
 * What is seen now; whatever looks as before, and lies in the same order, is the same object as before. `slack`: so
 * many canvas pixels it may have moved.
 */
export function recognise(before: readonly Seen[], now: readonly Seen[], slack = 0): Seen[] {
  const places = new Map(before.map(({ thing }, i) => [thing, i]));
  let last = -1;
  return now.map(one => {
    const at = places.get(one.thing) ?? -1;
    const old = before[at];
    if (one.within) one.within = recognise(old?.within ?? [], one.within, slack);
    if (!old || at <= last || !alike(old, one, slack)) return one;
    last = at;
    return old;
  });
}

/** The areas of the canvas, in whole pixels, where something has come, gone or changed. */
export function changes(before: readonly Seen[], now: readonly Seen[], canvas: Area): Area[] {
  const [old, here] = [new Set(before), new Set(now)];
  const changed = [...before.filter(one => !here.has(one)), ...now.filter(one => !old.has(one))];
  return few(changed.filter(({ area }) => meets(area, canvas)).map(({ area }) => shared(pixels(area), canvas)));
}
