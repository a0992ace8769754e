/** The hand points the way, or a pale picture waits where a carried thing belongs, as the level's `points` tell. */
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
