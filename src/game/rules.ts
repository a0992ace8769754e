/** What a level file tells: how the level starts, what a tap picks, and where the picked thing belongs. */
import type { Group } from './actors.ts';

export interface Tap {
  /** The name of the tapped thing. */
  on: string;
  /** The hints that must stand on the visible, grown bubble. None: the tap always counts. */
  asked?: string;
  /** The further condition, or the only one. */
  when?: () => boolean;
  does: () => void;
}

export interface Drop {
  /** The carried proxy. */
  carries: string;
  asked: string;
  /** The bubble may be hidden: Ninu herself is carried. */
  hidden?: true;
  /** Where it belongs, tested by its shape. */
  onto: string;
  does: () => void;
}

export interface LevelRules {
  start: readonly Group[];
  /** After the groups are ready, before the first tick. */
  begin: () => void;
  /** Again on the first tick, when all have come on stage. */
  firstTick: { blank: string; does: () => void };
  taps: readonly Tap[];
  drops: readonly Drop[];
}
