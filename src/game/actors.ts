/** The things of the running level, by their names. A level without the name is no error. */
import { Clip, type Thing } from '../runtime/clip.ts';
import { game } from '../state.ts';

export const thing = (path: string): Thing | undefined => game.currentStep?.find(path);

export function actor(path: string): Clip | undefined {
  const found = thing(path);
  return found instanceof Clip ? found : undefined;
}

export const send = (path: string, to: string | number): void => actor(path)?.goTo(to);

export function tappable(path: string, on: boolean): void {
  const found = thing(path);
  if (found) found.tappable = on;
}

export function visible(path: string, on: boolean): void {
  const found = thing(path);
  if (found) found.visible = on;
}

/** A group of things that a level start makes ready: named, each tapped as a whole. */
export interface Group {
  /** Separated by spaces. */
  names: string;
  /** Where they are, below the level. */
  in?: string;
  /** Untold: as it is. */
  taps?: boolean;
  /** Sent to "blank" until their entrance, or hidden. */
  unseen?: 'blank' | 'hidden';
}

export function prepare(groups: readonly Group[]): void {
  for (const { names, in: place, taps, unseen } of groups) {
    for (const name of names.split(' ')) {
      const path = place ? `${place}.${name}` : name;
      const found = thing(path);
      if (!found) continue;
      found.name = name;
      if (taps !== undefined) {
        found.tappable = taps;
        if (found instanceof Clip) found.whole = true;
      }
      if (unseen === 'blank') send(path, 'blank');
      if (unseen === 'hidden') found.visible = false;
    }
  }
}
