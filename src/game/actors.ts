/**
 * The things of the running level, by their names:
 *
 *   level3.send('ninu1', 'nice');
 *   level3.hide('panel.inpanel.box3');
 */
import type { Inside, LabelOf, levels, PathIn, screens } from '../library/cast/index.ts';
import type { ClipName } from '../library/names.ts';
import type { PictureName } from '../library/pictures.ts';
import { Clip } from '../runtime/clip.ts';
import { reportMistake } from '../runtime/mistakes.ts';
import type { Thing } from '../runtime/thing.ts';
import { game } from '../state.ts';

type SymbolAt<Named, Path extends string> = Path extends keyof Named
  ? Named[Path]
  : Path extends `${infer Who}.${infer Rest}`
    ? Who extends keyof Named
      ? SymbolAt<Inside<Named[Who]>, Rest>
      : never
    : never;

/** Hit areas and pictures have no frames and no parts. */
type HitArea = 'hit' | `hitcopy${number}` | `Symbol${8 | 13 | 14 | 15}`;
type ClipIn<Named, Path = PathIn<Named>> =
  Path extends PathIn<Named> ? (SymbolAt<Named, Path> extends HitArea | PictureName ? never : Path) : never;

class Actors<Named> {
  constructor(readonly scene: () => Clip | null) {}

  thing(who: PathIn<Named>): Thing | undefined {
    const scene = this.scene();
    const found = scene?.find(who);
    if (scene && !found) reportMistake(`${scene.definition.name} has no ${who}`);
    return found;
  }

  /** A clip, with its frames and parts: a hit area is only a `thing`. */
  find(who: ClipIn<Named>): Clip | undefined {
    const found = this.thing(who);
    if (found instanceof Clip) return found;
    if (found) reportMistake(`${who} is no clip`);
    return undefined;
  }

  /** What somebody does now. The compiler refuses a misspelt state here, too. */
  state<Who extends ClipIn<Named>>(who: Who): LabelOf<SymbolAt<Named, Who>> | undefined {
    return this.find(who)?.currentLabel as LabelOf<SymbolAt<Named, Who>> | undefined;
  }

  /** To a state, and stops there. */
  send<Who extends ClipIn<Named>>(who: Who, to: LabelOf<SymbolAt<Named, Who>>): void {
    this.find(who)?.goTo(to);
  }

  /** One picture on. */
  next(who: ClipIn<Named>): void {
    const found = this.find(who);
    found?.goTo(found.currentFrame + 1);
  }

  /** To a state, and plays on. */
  playFrom<Who extends ClipIn<Named>>(who: Who, from: LabelOf<SymbolAt<Named, Who>>): void {
    this.find(who)?.playFrom(from);
  }

  /** Plays a clip anew from frame 1: frame 0 stops it. */
  start(who: ClipIn<Named>): void {
    this.find(who)?.playFrom(1);
  }

  show(who: PathIn<Named>, alpha = 1): void {
    const found = this.thing(who);
    if (found) [found.visible, found.alpha] = [true, alpha];
  }

  /** Shows where a carried thing will stand. */
  preview(who: PathIn<Named>): void {
    this.show(who, 0.5);
  }

  hide(...all: readonly PathIn<Named>[]): void {
    for (const who of all) {
      const found = this.thing(who);
      if (found) found.visible = false;
    }
  }

  /** Who isn't there, or not yet, is "blank". */
  sendAway(...all: readonly ClipIn<Named>[]): void {
    for (const who of all) this.find(who)?.goTo('blank');
  }
}

const level = () => game.currentStep;
export const level1 = new Actors<typeof levels.level1>(level);
export const level2 = new Actors<typeof levels.level2>(level);
export const level3 = new Actors<typeof levels.level3>(level);
export const level4 = new Actors<typeof levels.level4>(level);
export const level5 = new Actors<typeof levels.level5>(level);

const screen = () => game.currentScreen;
export const title = new Actors<typeof screens.Welcome.inside>(screen);
export const closing = new Actors<typeof screens.YouWin.inside>(screen);

/** What every level has. */
interface Everywhere {
  hint: 'hintbubblennu1';
  hand: ClipName;
  bighand: 'Symbol17';
  Dbaby: 'NI_p';
  ninu1: 'Mc_NIstanding6';
}
export const here = new Actors<Everywhere>(level);

/** Anything in the running level, by a path that only its tables know. */
export const findThing = (path: string) => here.thing(path as keyof Everywhere);

/** The rows of a table by the things that they tell of. Of several rows for a thing the first counts. */
export function rowsByThing<Row>(rows: readonly Row[], pathsOf: (row: Row) => readonly string[]): Map<Thing, Row> {
  const found = new Map<Thing, Row>();
  for (const row of rows) {
    for (const path of pathsOf(row)) {
      const thing = findThing(path);
      if (thing && !found.has(thing)) found.set(thing, row);
    }
  }
  return found;
}
