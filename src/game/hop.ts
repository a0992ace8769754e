/** What is tapped out of turn answers with a little hop. */
import type { Thing } from '../runtime/clip.ts';
import { tween } from '../runtime/tweens.ts';
import { game } from '../state.ts';

export function hop(tapped: Thing): void {
  const scene = game.currentStep;
  let thing = tapped;
  while (thing.parent && thing.parent !== scene) thing = thing.parent;
  // The room itself stays where it is.
  if (thing !== scene?.children.find(({ onStage }) => onStage)) hops(thing);
}

export function hops(thing: Thing): void {
  tween(thing, [
    { to: { lift: 10 }, time: 110, ease: 'sine-out' },
    { to: { lift: 0 }, time: 110, ease: 'quad-in-out' },
    { to: { lift: 3 }, time: 70, ease: 'sine-out' },
    { to: { lift: 0 }, time: 70, ease: 'quad-in-out' },
  ]);
}
