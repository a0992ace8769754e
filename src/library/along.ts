/** Parts of a figure go along with others: what a hand carries, and all that belongs to a group. */
import { HOME, type Place, turnedBy } from '../runtime/geometry.ts';
import { type Key, placeAt } from '../runtime/timeline.ts';

interface MovingGroup {
  /** The point that it turns about. */
  about: readonly [x: number, y: number];
  way: readonly Key[];
}

/** A thing's own way, then that of the hands that carry it, then that of its groups. */
export function goAlong(own: Key[], hands: readonly Key[][], groups: readonly MovingGroup[], frames: number): Key[] {
  if (!hands.length && !groups.length) return own;
  const places = Array.from({ length: frames }, (_, frame) => {
    const place = placeAt(own, frame);
    // It has been placed for where the hand is on frame 0.
    for (const way of hands) {
      place.x += placeAt(way, frame).x - placeAt(way, 0).x;
      place.y += placeAt(way, frame).y - placeAt(way, 0).y;
    }
    for (const { about, way } of groups) moveWithGroup(place, about, placeAt(way, frame));
    return { frame, ...place };
  });
  return withoutStraightKeys(places);
}

const VALUES = Object.keys(HOME) as (keyof Place)[];
export const hasMoves = (way: readonly Key[]) =>
  way.length > 1 || way.some(key => VALUES.some(name => key[name] !== HOME[name]));

/** Moves a place with its group: about a point, as one piece. */
function moveWithGroup(
  place: Place,
  [aboutX, aboutY]: readonly [number, number],
  { x, y, skewX, scaleX, scaleY }: Place,
): void {
  const way = turnedBy({ x: (place.x - aboutX) * scaleX, y: (place.y - aboutY) * scaleY }, skewX);
  place.x = aboutX + x + way.x;
  place.y = aboutY + y + way.y;
  place.skewX += skewX;
  place.skewY += skewX;
  place.scaleX *= scaleX;
  place.scaleY *= scaleY;
}

/** Keeps the first key, the last, and each where the way bends: between them all changes evenly. */
function withoutStraightKeys(keys: readonly Key[]): Key[] {
  const [first] = keys as [Key];
  const changing = VALUES.filter(name => keys.some(key => key[name] !== first[name]));
  if (!changing.length) return [first];
  const isStraight = (from: Key, to: Key) =>
    keys.slice(from.frame + 1, to.frame).every(key => {
      const part = (key.frame - from.frame) / (to.frame - from.frame);
      return changing.every(name => Math.abs(from[name] + (to[name] - from[name]) * part - key[name]) < 0.02);
    });

  const kept = [first];
  let from = first;
  for (const key of keys.slice(1)) {
    const next = keys[key.frame + 1];
    if (next && isStraight(from, next)) continue;
    kept.push({ ...key, glide: 0 });
    from = key;
  }
  return kept;
}
