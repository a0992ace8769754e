/** What most steps are: something is taken, carried and put down, and Ninu has her next wish. */
import type { LevelName, NameIn, PathIn, Wish, WishOf } from '../library/cast/index.ts';
import type { Clip } from '../runtime/clip.ts';
import { game } from '../state.ts';
import { findThing } from './actors.ts';
import { type After, mergeStories } from './after.ts';
import { attachDragObject, growFrom, land, removeDragObject } from './carry.ts';
import { listOf } from './fits.ts';
import { SetHand } from './hand.ts';
import { resetHint, showHint } from './hints.ts';
import type { Carried, Cast, Drop, Level, OneOrMore, Tap } from './rules.ts';

export interface Errand<L extends LevelName> {
  asked: WishOf<L>;
  /** What is tapped. */
  take: OneOrMore<NameIn<Cast<L>>>;
  /** What is hidden while its picture is carried. Untold: the first of what is tapped. */
  hides?: PathIn<Cast<L>>;
  /** Nothing is hidden. */
  stays?: true;
  /** "Dbaby" is Ninu herself, who wants to be elsewhere. */
  carries: Carried<L>;
  /** What else happens then; the hand points where it belongs, as the level's `points` tell. */
  taken?: () => void;
  onto: OneOrMore<PathIn<Cast<L>>>;
  /** What is there then, and comes from where it was let go. */
  lands?: OneOrMore<PathIn<Cast<L>>>;
  /** Ninu goes there by herself, from where she was. */
  walks?: true;
  /** Who Ninu is where she has been carried. */
  becomes?: PathIn<Cast<L>>;
  put: () => void;
  next?: WishOf<L>;
  /** What follows when a clip has ended that this has begun. */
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
    if (stays && carries !== 'Dbaby') growFrom(findThing(hides as string));
    taken?.();
    SetHand();
  },
});

/** A tap carries it to where it will be seen, or to whoever gets it: into the hands, not to the face that was tapped. */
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
