/** Whether a row of a level's tables counts now. */
import type { Wish } from '../library/cast/index.ts';
import { asks } from './hints.ts';

interface Row {
  carries?: unknown;
  asked?: Wish | readonly Wish[];
  hidden?: true;
  when?: () => boolean;
}

export const some = <T>(one: T | readonly T[]): readonly T[] => (Array.isArray(one) ? one : [one as T]);

export function fits({ carries, asked, hidden, when }: Row, holds?: string): boolean {
  if (holds ? !some(carries).includes(holds) : carries) return false;
  return (!asked || asks(some(asked), hidden || holds === 'Dbaby')) && (!when || when());
}
