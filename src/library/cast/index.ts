/**
 * Everybody who plays, by name, and the states that each can be sent to. The editor, `npm run check` and the tests
 * know a misspelt one.
 */
import type { ClipName } from '../names.ts';
import type { PictureName } from '../pictures.ts';
import { counter } from './counter.ts';
import { dining } from './dining.ts';
import { kitchen } from './kitchen.ts';
import { nursery } from './nursery.ts';
import { screens } from './screens.ts';
import { shop } from './shop.ts';

export type SymbolName = ClipName | PictureName;

export const cast = { ...nursery, ...shop, ...kitchen, ...counter, ...dining, ...screens } as const;
type Everyone = typeof cast;

type Split<Text extends string, Found = never> = Text extends `${infer Word}, ${infer Rest}`
  ? Split<Rest, Found | Word>
  : Found | Text;

/** The states that a symbol can be sent to. */
export type LabelOf<Name> = Name extends keyof Everyone
  ? Everyone[Name] extends { labels: infer Labels extends string }
    ? Split<Labels>
    : never
  : never;

export type Inside<Name> = Name extends keyof Everyone
  ? Everyone[Name] extends { inside: infer Named }
    ? Named
    : never
  : never;

/** Somebody by name, or somebody inside: `'ninu2.ninuhit'`. */
export type PathIn<Named> = {
  [Who in keyof Named & string]:
    | Who
    | (Inside<Named[Who]> extends never ? never : `${Who}.${PathIn<Inside<Named[Who]>>}`);
}[keyof Named & string];

export { screens };

export const levels = {
  level1: nursery.Level1.inside,
  level2: shop.Level2.inside,
  level3: kitchen.Level3.inside,
  level4: counter.Level4.inside,
  level5: dining.Level5.inside,
} as const;
export type LevelName = keyof typeof levels;

/** What stands in the bubble: the wish that a level is at. */
export type WishOf<Level extends LevelName> = Exclude<
  LabelOf<Inside<(typeof levels)[Level]['hint']> extends { hint: infer Wishes } ? Wishes : never>,
  'blank'
>;
export type Wish = { [Level in LevelName]: WishOf<Level> }[LevelName];

/** What a clip may say on its way, besides that it has ended. */
export type Moment = 'begins' | 'bites' | 'empties' | 'looks' | 'nears' | 'puts' | 'scoops' | 'takes';

/** An actor and its state: `'mom2 comein'`; without states, the name alone. */
type Part<Named> = {
  [Who in keyof Named & string]:
    | (LabelOf<Named[Who]> extends never ? Who : `${Who} ${LabelOf<Named[Who]>}`)
    | (Inside<Named[Who]> extends never ? never : Part<Inside<Named[Who]>>);
}[keyof Named & string];

/** All that can be heard of them: `'mom2 comein'` has ended, or `'bunny eatcarrot bites'`. */
export type Told<Named> = Part<Named> | `${Part<Named>} ${Moment}`;
