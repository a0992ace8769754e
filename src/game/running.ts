/** The level that runs, as its own file tells it. */
import type { Level } from './rules.ts';

let level: Level | undefined;

export function setRunningLevel(next: Level): void {
  level = next;
}

export function runningLevel(): Level {
  if (!level) throw new Error('No level runs');
  return level;
}
