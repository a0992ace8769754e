/** Makes groups of things ready, when the level starts and when its scene changes. */
import { Clip } from '../runtime/clip.ts';
import { findThing } from './actors.ts';
import type { Group } from './rules.ts';

export function prepare(groups: readonly Group[]): void {
  for (const { names, taps, unseen } of groups) {
    for (const path of names) {
      const found = findThing(path);
      if (!found) continue;
      found.name = path.split('.').at(-1) ?? '';
      if (taps !== undefined) {
        found.tappable = taps;
        if (found instanceof Clip) found.tappedAsWhole = true;
      }
      if (unseen === 'blank' && found instanceof Clip) found.goTo('blank');
      if (unseen === 'hidden') found.visible = false;
    }
  }
}
