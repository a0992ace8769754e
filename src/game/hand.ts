/**
 * When a wish has grown in, the pointing hand goes where the child may act, and where a carried thing belongs its half
 * transparent picture waits. Each level has a table of that.
 */
import type { Wish } from '../library/cast/index.ts';
import { game } from '../state.ts';
import { here } from './actors.ts';
import { carried } from './carry.ts';
import { fits } from './fits.ts';
import { hintId } from './hints.ts';
import { runningLevel } from './running.ts';

export function SetHand(): void {
  const held = carried();
  const row = runningLevel().points.find(row => fits(row, held));
  row?.does?.();
  if (row?.hand) here.send('hand', row.hand);
}

/** The hint bubble has grown in. */
export function actHint(): void {
  game.ninuHintCalled = !runningLevel().ponders?.includes(hintId() as Wish);
  game.responseTime = 0;
  SetHand();
}
