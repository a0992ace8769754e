/** What most steps are: something is taken, carried and put down, and Ninu has her next wish. */
import type { LabelOf, levels, NameIn, PathIn, WishOf } from '../../../library/cast/index.ts';
import { pick, removeDragObject } from '../../carry.ts';
import { resetHint, showHint } from '../../hints.ts';
import type { Drop, Tap } from '../../level.ts';

export type Wish = WishOf<'level3'>;
type Kitchen = (typeof levels)['level3'];

export interface Errand {
  asked: Wish;
  /** It is hidden while its picture is carried. */
  take: NameIn<Kitchen>;
  /** It stays: something is taken from it. */
  stays?: true;
  carries: LabelOf<'Dragobject_st2'>;
  taken?: () => void;
  onto: PathIn<Kitchen>;
  put: () => void;
  next?: Wish;
}

export const tapOf = ({ asked, take, stays, carries, taken }: Omit<Errand, 'onto' | 'put'>): Tap<'level3'> => ({
  on: take,
  asked,
  does() {
    pick(carries, stays ? undefined : take);
    taken?.();
  },
});

export const dropOf = ({ asked, carries, onto, put, next }: Errand): Drop<'level3'> => ({
  asked,
  carries,
  onto,
  does() {
    putDown(next);
    put();
  },
});

export function putDown(next?: Wish): void {
  resetHint();
  removeDragObject();
  if (next) showHint(next);
}
