/** The level that runs, as its own file tells it. */
import { answerInLevel } from './calls.ts';
import type { Level } from './level.ts';

let level: Level | undefined;

export function run(next: Level): void {
  level = next;
  answerInLevel(next.calls);
}

export function running(): Level {
  if (!level) throw new Error('No level runs');
  return level;
}
