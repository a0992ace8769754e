/** Full cheeks: the food is chewed in the one, then in the other. */
import type { Move } from '../library/place.ts';

/** Frames for which it stays in one. */
export const BEAT = 5;

/** A bite fills them, is chewed, and is swallowed: how each of the two grows. */
export function cheeks(...bites: readonly (readonly [bite: number, chew: number, gone: number])[]) {
  // They come and go at once, still within the face, so that nobody sees through them.
  const small = { grow: 0.74 };
  const none = { alpha: 0, jump: true };
  const one: Record<number, Move> = { 0: none };
  const other: Record<number, Move> = { 0: none };
  for (const [bite, chew, gone] of bites) {
    one[bite] = other[bite] = { ...small, jump: true };
    one[gone - 1] = other[gone - 1] = small;
    one[gone] = other[gone] = none;
    for (let frame = chew, [full, less] = [1.04, 0.9]; frame < gone - 2; frame += BEAT, [full, less] = [less, full]) {
      one[frame] = { grow: full };
      other[frame] = { grow: less };
    }
  }
  return [one, other] as const;
}
