/** Whether a row of a level's tables counts now. */
import type { Wish } from '../library/cast/index.ts';
import type { Point } from '../runtime/geometry.ts';
import { hintId, isAsked } from './hints.ts';
import { pointer } from './stage.ts';

interface Row {
  carries?: unknown;
  asked?: Wish | readonly Wish[];
  when?: (at: Point) => boolean;
}

export const listOf = <T>(one: T | readonly T[]): readonly T[] => (Array.isArray(one) ? one : [one as T]);

export function fits({ carries, asked, when }: Row, held?: string, at = pointer.position): boolean {
  if (held ? !listOf(carries).includes(held) : carries) return false;
  const wishes = asked && listOf<Wish>(asked);
  // With a full hand the wish counts even while its bubble is hidden or still to come.
  const isWished = !wishes || (held ? wishes.includes(hintId() as Wish) : isAsked(wishes));
  return isWished && (!when || when(at));
}
