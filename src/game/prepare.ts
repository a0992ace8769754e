/** Makes groups of things ready, when the level starts and when its scene changes. */
import { Clip } from '../runtime/clip.ts';
import { reportMistake } from '../runtime/mistakes.ts';
import { findThing } from './actors.ts';
import { listOf } from './fits.ts';
import type { Group, Level } from './rules.ts';

const ownName = (path: string) => path.split('.').at(-1) ?? '';

export function prepare(groups: readonly Group[]): void {
  for (const { names, taps, unseen } of groups) {
    for (const path of names) {
      const found = findThing(path);
      if (!found) continue;
      found.name = ownName(path);
      if (taps !== undefined) {
        found.tappable = taps;
        if (found instanceof Clip) found.tappedAsWhole = true;
      }
      if (unseen === 'blank' && found instanceof Clip) found.goTo('blank');
      if (unseen === 'hidden') found.visible = false;
    }
  }
}

/** Only what has been made ready for taps hears them. */
export function checkTaps({ start, later = [], taps }: Level): void {
  const ready = [...start, ...later].flatMap(({ names, taps }) => (taps === undefined ? [] : names.map(ownName)));
  for (const name of taps.flatMap(({ on }) => listOf<string>(on))) {
    if (!ready.includes(name)) reportMistake(`No group makes ${name} ready for taps`);
  }
}
