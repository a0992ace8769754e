/** Most steps are errands: something is taken, carried and put down, and Ninu has her next wish. */
import type { LevelName, PathIn, Wish, WishOf } from '../library/cast/index.ts';
import type { Clip } from '../runtime/clip.ts';
import { game } from '../state.ts';
import { findThing } from './actors.ts';
import { type After, mergeStories } from './after.ts';
import { attachDragObject, comeFrom, land, removeDragObject } from './carry.ts';
import { listOf } from './fits.ts';
import { SetHand } from './hand.ts';
import { resetHint, showHint } from './hints.ts';
import type { Carried, Cast, Drop, Level, OneOrMore, Tap } from './rules.ts';

export interface Errand<L extends LevelName> extends Pick<Drop<L>, 'walks'> {
  asked: WishOf<L>;
  /** What is tapped. */
  take: OneOrMore<PathIn<Cast<L>>>;
  /** The thing that is hidden when its picture is taken, until the level shows it again. If left out: the first of `take`. */
  hides?: PathIn<Cast<L>>;
  /** Nothing is hidden: the picture only comes from there. */
  stays?: true;
  /** "Dbaby" is Ninu herself, who wants to be elsewhere. */
  carries: Carried<L>;
  /** Also happens when it is taken. The hand then points where it belongs, as the level's `points` tell. */
  taken?: () => void;
  onto: OneOrMore<PathIn<Cast<L>>>;
  /** The thing that `put` shows there. It comes from where it was let go. */
  lands?: OneOrMore<PathIn<Cast<L>>>;
  /** The instance that is Ninu there. */
  becomes?: PathIn<Cast<L>>;
  put: () => void;
  next?: WishOf<L>;
  /** The story after the clips that `put` begins. */
  after?: After<L>;
}

/** How an errand begins. */
type Taking<L extends LevelName> = Pick<Errand<L>, 'asked' | 'take' | 'hides' | 'stays' | 'carries' | 'taken'>;

export const tapOf = <L extends LevelName>(errand: Taking<L>): Tap<L> => ({
  on: errand.take,
  asked: errand.asked,
  does() {
    const { take, hides = listOf<string>(take)[0], stays, carries, taken } = errand;
    attachDragObject(carries as string, stays ? undefined : hides);
    if (stays) comeFrom(findThing(hides as string));
    taken?.();
    SetHand();
  },
});

/** Where a tap from afar sends the thing: to its later place, or to the middle of the figure that gets it. */
const destinationOf = <L extends LevelName>({ lands, becomes, onto }: Errand<L>): string =>
  listOf<string>(lands ?? becomes ?? [])[0] ?? (listOf<string>(onto)[0] as string).replace(/\..*/, '');

export const dropOf = <L extends LevelName>(errand: Errand<L>): Drop<L> => ({
  asked: errand.asked,
  carries: errand.carries,
  onto: errand.onto,
  walks: errand.walks,
  goesTo: () => findThing(destinationOf(errand))?.stagePoint,
  does() {
    const proxy = game.dragObject;
    putDown(errand.next as Wish);
    if (errand.becomes) game.currentBaby = findThing(errand.becomes) as Clip;
    errand.put();
    for (const path of listOf<string>(errand.lands ?? [])) {
      const landed = findThing(path);
      if (landed && proxy) land(landed, proxy);
    }
  },
});

/** The level with all that its errands tell. */
export const withErrands = <L extends LevelName>(level: Level<L>): Level<L> => ({
  ...level,
  taps: [...level.errands.map(tapOf), ...level.taps],
  drops: [...level.errands.map(dropOf), ...level.drops],
  after: mergeStories(...level.errands.map(({ after }) => after), level.after),
});

export function putDown(next?: Wish): void {
  resetHint();
  removeDragObject();
  if (next) showHint(next);
}
