/**
 * What a level tells of itself. All that belongs to one level stands in its own file in `levels/`, or in
 * its own folder, which begins at `index.ts`; what is the same everywhere stands here and in the modules beside.
 * `levels/nursery.ts` is the example.
 */
import type { LabelOf, LevelName, levels, NameIn, PathIn, WishOf } from '../library/cast/index.ts';
import type { Point } from '../runtime/geometry.ts';
import type { After } from './after.ts';
import type { Errand } from './errands.ts';
import type { WaitStep } from './idle.ts';

export type OneOrMore<T> = T | readonly T[];
export type Cast<L extends LevelName> = (typeof levels)[L];
/** What is carried: a proxy, or for `Dobject` what it shows. */
export type Carried<L extends LevelName> =
  | Exclude<Extract<keyof Cast<L>, `D${string}`>, 'Dobject'>
  | ('Dobject' extends keyof Cast<L> ? LabelOf<Cast<L>['Dobject' & keyof Cast<L>]> : never);

/** Things that are made ready: named, each tapped as a whole. */
export interface Group<L extends LevelName = LevelName> {
  names: readonly PathIn<Cast<L>>[];
  /** Untold: as it is. */
  taps?: boolean;
  /** Sent to "blank" until their entrance, or hidden. */
  unseen?: 'blank' | 'hidden';
}

/** What must be so for a row to count. What is left out doesn't matter. */
interface When<L extends LevelName> {
  /** One of these wishes stands on the grown bubble. While something is carried, that may also be hidden, or still to come. */
  asked?: OneOrMore<WishOf<L>>;
  when?: (at: Point) => boolean;
}

export interface Tap<L extends LevelName> extends When<L> {
  on: OneOrMore<NameIn<Cast<L>>>;
  /** It counts even while the bubble is hidden. */
  hidden?: true;
  /** Only a finger right on it means it. */
  exact?: boolean;
  /** Untold: nothing, but what lies beside isn't meant, either. */
  does?: (at: Point) => void;
}

export interface Drop<L extends LevelName = LevelName> extends When<L>, Pick<Tap<L>, 'exact'> {
  carries: OneOrMore<Carried<L>>;
  /** Where it belongs, tested by shape. */
  onto: OneOrMore<PathIn<Cast<L>>>;
  /** It counts only when the finger is lifted: whoever touches it there may want to carry it on. */
  whenLifted?: true;
  /** Where it goes first when a tap puts it down from afar. If left out: to the finger. */
  goesTo?: (at: Point) => Point | undefined;
  /** Ninu goes there by herself. */
  walks?: true;
  does: (at: Point) => void;
}

/** Where the pointing hand goes when a wish has grown in, and what is made ready then. */
interface Pointing<L extends LevelName> extends When<L> {
  /** Untold: for an empty hand. */
  carries?: OneOrMore<Carried<L>>;
  hand?: number;
  does?: () => void;
}

export interface Level<L extends LevelName = LevelName> {
  start: readonly Group<L>[];
  /** What the level itself makes ready when its scene comes. */
  later?: readonly Group<L>[];
  /** All are on stage, and ready. */
  begin(): void;

  /** What is taken, carried and put down: each tells its tap, its drop, and what follows. */
  errands: readonly Errand<L>[];

  /** Of each table the first row that fits counts, those of the errands before all others. */
  taps: readonly Tap<L>[];
  drops: readonly Drop<L>[];
  points: readonly Pointing<L>[];
  /** What a tap of a free hand does that none of the taps answers. */
  otherwise?(): void;
  /** A tap has put down nothing of what is carried, perhaps just beside it. Untold: it stays on the pointer. */
  missed?(beside: boolean): void;
  /**
   * Behind a table Ninu is carried only across, at this height, and on her way changes evenly from the size that she has
   * at the left to that at the right. Untold: she follows the pointer anywhere.
   */
  behindTable?: { y: number; left: readonly [x: number, scale: number]; right: readonly [x: number, scale: number] };
  /** The pointer moves over the level, also with a full hand, or comes down there without a way. */
  strokes?(at: Point, from?: Point): void;

  /** How Ninu shows that she waits. */
  waits: readonly WaitStep[];
  /** Ticks until she does. Untold: 80. */
  patience?: number;
  /** With these wishes she doesn't fret: she only thinks of something, or somebody else waits. */
  ponders?: readonly WishOf<L>[];

  /** Each tick while the level is played. */
  eachTick?(): void;

  /** The story: what follows when a clip has ended. */
  after: After<L>;
}
