/** What others need to know of a symbol: the states it can be sent to, and the parts that they may call by name. */
import type { ClipName } from '../names.ts';
import type { PictureName } from '../pictures.ts';

interface Known {
  /** `'normal, laugh, say no'` */
  readonly labels?: string;
  readonly inside?: Readonly<Record<string, ClipName | PictureName>>;
}
export type Cast = Readonly<Partial<Record<ClipName, Known>>>;

interface UpTo {
  2: 1 | 2;
  3: 1 | 2 | 3;
  4: 1 | 2 | 3 | 4;
  5: 1 | 2 | 3 | 4 | 5;
  6: 1 | 2 | 3 | 4 | 5 | 6;
  7: 1 | 2 | 3 | 4 | 5 | 6 | 7;
}

/** `...all('milk', 6, 'milk')` is milk1 to milk6. */
export const all = <Name extends string, Count extends keyof UpTo, Symbol extends ClipName>(
  name: Name,
  count: Count,
  symbol: Symbol,
) =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`${name}${i + 1}`, symbol])) as Record<
    `${Name}${UpTo[Count]}`,
    Symbol
  >;
