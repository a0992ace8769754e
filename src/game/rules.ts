/**
 * What a level tells of itself. All rules of one level stand in its own file in `levels/`, or in
 * its own folder, which begins at `index.ts`; what is the same everywhere stands here and in the modules beside.
 * `levels/nursery.ts` is the example.
 */
import type { LabelOf, LevelName, levels, PathIn, WishOf } from '../library/cast/index.ts';
import type { Point } from '../runtime/geometry.ts';
import type { After } from './after.ts';
import type { Errand } from './errands.ts';
import type { WaitStep } from './idle.ts';

export type OneOrMore<T> = T | readonly T[];
export type Cast<L extends LevelName> = (typeof levels)[L];
/** What hangs on the pointer: a thing's own picture, such as `Dbag`, or one that `Dobject` shows, such as `drag_bread`. */
export type Carried<L extends LevelName> =
  | Exclude<Extract<keyof Cast<L>, `D${string}`>, 'Dobject'>
  | ('Dobject' extends keyof Cast<L> ? LabelOf<Cast<L>['Dobject' & keyof Cast<L>]> : never);

/** The conditions for a row to count. */
interface When<L extends LevelName> {
  /** One of these wishes stands on the grown bubble. While something is carried, that may also be hidden, or still to come. */
  asked?: OneOrMore<WishOf<L>>;
  when?: (at: Point) => boolean;
}

export interface Tap<L extends LevelName = LevelName> extends When<L> {
  /** What is tapped, by its shape. */
  on: OneOrMore<PathIn<Cast<L>>>;
  /** Only a finger right on it means it. */
  exact?: boolean;
  /** A full hand may do this, too, instead of putting down what it carries. */
  instead?: true;
  /** If left out, the thing only hops (`otherwise`), and no neighbour is meant. */
  does?: (at: Point) => void;
}

export interface Drop<L extends LevelName = LevelName> extends When<L>, Pick<Tap<L>, 'exact'> {
  carries: OneOrMore<Carried<L>>;
  /** Where it belongs, tested by shape. */
  onto: OneOrMore<PathIn<Cast<L>>>;
  /** It counts only when the finger is lifted: a press there may begin a drag. */
  whenLifted?: true;
  /** Where the thing goes first when a tap puts it down from afar. If left out: to the place that the tap means. */
  goesTo?: (at: Point) => Point | undefined;
  /** A tap puts Ninu down at once, and doesn't carry her there first: she gets there by herself. */
  walks?: true;
  does: (at: Point) => void;
}

/** Where the pointing hand goes when a wish has grown in, or its thing has been taken; and what else happens then. */
interface Pointing<L extends LevelName> extends When<L> {
  /** If left out: for an empty hand. */
  carries?: OneOrMore<Carried<L>>;
  hand?: LabelOf<Cast<L>['hand']>;
  does?: () => void;
}

export interface Level<L extends LevelName = LevelName> {
  /** All have come on stage: whoever enters later is sent to "blank", or hidden. */
  begin(): void;

  /** Each is something to take, carry and put down, with its tap, its drop, and what follows. */
  errands: readonly Errand<L>[];

  /**
   * Of each table the first row that fits counts, those of the errands before all others. A finger may touch the things of
   * several taps: the one on top is meant.
   */
  taps: readonly Tap<L>[];
  drops: readonly Drop<L>[];
  points: readonly Pointing<L>[];
  /** Things hop: the answer to a tap that does nothing else. A full hand gets it only before it takes another thing. */
  otherwise?(): void;
  /**
   * A finger was lifted with a full hand, but hit no place. `keeps`: the child has drawn the thing about, or tapped near it,
   * and so it stays in her hand. After a tap elsewhere the level may take it away. If left out, it always stays.
   */
  missed?(keeps: boolean): void;
  /**
   * Behind a table Ninu is carried only across, at this height, and on her way changes evenly from the size that she has
   * at the left to that at the right. `seat`: units by which she then sits down. Without a table she follows the pointer.
   */
  behindTable?: {
    y: number;
    left: readonly [x: number, scale: number];
    right: readonly [x: number, scale: number];
    seat?: number;
  };
  /** The pointer moves over the level, also with a full hand, or comes down there: then `from` is missing. */
  strokes?(at: Point, from?: Point): void;

  /** How Ninu shows that she waits. */
  waits: readonly WaitStep[];
  /** Ticks until she does. If left out: 80. */
  patience?: number;
  /** With these wishes she doesn't fret: she only thinks of something, or somebody else waits. */
  ponders?: readonly WishOf<L>[];

  eachTick?(): void;

  /** The story: what follows when a clip has ended. */
  after: After<L>;
}
