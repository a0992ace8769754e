/**
 * The four slices on the sheet. Brush and spoon go over them, one after another: this is what both have in common. A tool
 * is called `drag_brush` or `drag_spoon` until it has been dipped, then `Dbrush` or `Dspoon`. Dry, the brush is
 * `drag_brush` again.
 */
import type { Point } from '../../../runtime/geometry.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import type { After } from '../../after.ts';
import { carried, getHitPoint, hold, removeDragObject } from '../../carry.ts';
import { giveTime } from '../../idle.ts';
import type { Drop, Tap } from '../../rules.ts';

export const NINU = 'ninu1.ninuhit';
/** Whoever puts butter or brush on one of these means the dish. */
export const AT_BUTTER = ['butter', 'butterhit'] as const;
export const SLICES = ['brdslice1', 'brdslice2', 'brdslice3', 'brdslice4'] as const;
export const ON_SHEET = SLICES.map(name => `sheet.${name}` as const);

export interface Tool {
  tap: Tap<'level3'>;
  work: readonly Work[];
  after: After<'level3'>;
}

/** Something that is done with a tool, and where. */
interface Work extends Omit<Drop<'level3'>, 'onto'> {
  dish: 'butter' | 'bowl' | 'sheet';
  /** `isStroke`: the tool is only drawn over this point, not put down there. */
  does: (at: Point, isStroke?: boolean) => void;
}

/** Ninu takes tools only when the finger lifts: they often wait before her, and a press may begin a drag. */
export const dropsOf = ({ work }: Tool): Drop<'level3'>[] =>
  work.flatMap(({ dish, goesTo = () => level3.thing(dish)?.stagePoint, ...rest }) => [
    { ...rest, goesTo, onto: dish === 'butter' ? AT_BUTTER : dish },
    { ...rest, goesTo, onto: NINU, whenLifted: true },
  ]);

/** On the sheet a tool works on one slice, and Ninu looks on. */
export function onSlice(
  before: 'normal' | 'bake',
  then: 'applybutter' | 'dropmix',
  looks: 'lookbread' | 'lookdowngloves',
): Pick<Work, 'dish' | 'goesTo' | 'does'> {
  /** The slice at this point. If there is none: the next one, unless the tool is only drawn over the point. */
  const find = (at: Point, isStroke = false) => {
    const left = ON_SHEET.filter(path => level3.state(path) === before);
    return left.find(path => getHitPoint(path, at)) ?? (isStroke ? undefined : left[0]);
  };
  return {
    dish: 'sheet',
    goesTo: at => level3.thing(find(at) ?? 'sheet')?.stagePoint,
    does(at, isStroke) {
      const slice = find(at, isStroke);
      if (!slice) return;
      game.responseTime = 0;
      game.ninuHintCalled = false;
      level3.send('ninu1', looks);
      level3.send(slice, then);
      game.tempBread = level3.find(slice) ?? null;
      game.sliceCount++;
      removeDragObject();
    },
  };
}

/** Dipping hides the bubble, but its wish still counts. */
export function dips(): void {
  level3.hide('hint');
  level3.sendAway('hand');
  game.responseTime = 0;
  removeDragObject();
}

/** A tool comes to the pointer by itself. */
export function attach(tool: 'Dbrush' | 'Dspoon'): void {
  const proxy = level3.find(tool);
  if (!proxy) return;
  hold(proxy);
  game.targetObject = null;
}

/** Ninu waits for the next slice. */
export function goesOn(waits: 'normal' | 'Expnormalgloves'): void {
  level3.send('ninu1', waits);
  game.ninuHintCalled = true;
}

/** With a dipped tool her patience begins anew with every try. */
export function triesAgain(): void {
  if (carried() === 'Dbrush' || carried() === 'Dspoon') giveTime();
}
