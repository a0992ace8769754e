/** Tells where two looks at the stage differ. */
import { type Area, few, meets, shared, wider } from './areas.ts';
import { equal } from './geometry.ts';
import { type Seen, sameCut } from './seen.ts';

function alike(a: Seen, b: Seen): boolean {
  const same = a.image === b.image && a.alpha === b.alpha && a.colour === b.colour;
  const shade = a.shadow === b.shadow && a.size === b.size;
  return same && shade && equal(a.matrix, b.matrix) && sameCut(a.cut, b.cut);
}

/** What is seen now; whatever looks as before, and lies in the same order, is the same object as before. */
export function recognise(before: readonly Seen[], now: readonly Seen[]): Seen[] {
  const places = new Map(before.map(({ thing }, i) => [thing, i]));
  let last = -1;
  return now.map(one => {
    const at = places.get(one.thing) ?? -1;
    const old = before[at];
    if (!old || at <= last || !alike(old, one)) return one;
    last = at;
    return old;
  });
}

/** The areas of the canvas, in whole pixels, where something has come, gone or changed. */
export function changes(before: readonly Seen[], now: readonly Seen[], canvas: Area): Area[] {
  const [old, here] = [new Set(before), new Set(now)];
  const changed = [...before.filter(one => !here.has(one)), ...now.filter(one => !old.has(one))];
  const areas = changed.filter(({ area }) => meets(area, canvas)).map(({ area }) => shared(pixels(area), canvas));
  return few(areas);
}

/** One pixel wider, for soft edges. */
const pixels = ([left, top, right, bottom]: Area): Area =>
  wider([Math.floor(left), Math.floor(top), Math.ceil(right), Math.ceil(bottom)], 1);
