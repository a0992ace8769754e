/** What goes to and fro: heads that shake or chew, ears, tails. */
import type { Move, Times } from '../library/place.ts';

/** One way and the other, with `every` frames between, and home to rest. */
export const wags = (from: number, to: number, every: number, one: Move, other: Move = {}): Times<Move> => ({
  ...Object.fromEntries(
    Array.from({ length: Math.ceil((to - from) / every) }, (_, i) => [from + i * every, i % 2 ? other : one]),
  ),
  [to]: {},
});
