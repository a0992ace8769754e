/** What is tapped out of turn answers with a little hop. */
import type { Thing } from '../runtime/clip.ts';
import { type Step, tween } from '../runtime/tweens.ts';
import { game } from '../state.ts';

/** What hops as one, by its names in the scene, and how high. */
export type Together = Readonly<Record<string, number>>;

export function hop(tapped: Thing | undefined, groups: readonly Together[] = []): void {
  const scene = game.currentStep;
  let thing = tapped;
  while (thing?.parent && thing.parent !== scene) thing = thing.parent;
  // The room itself stays where it is.
  if (!thing || thing === scene?.children.find(({ onStage }) => onStage)) return;
  const found = groups.find(group => Object.keys(group).some(name => scene?.find(name) === thing));
  if (!found) return hops(thing);
  for (const [name, height] of Object.entries(found)) {
    const part = scene?.find(name);
    if (part) hops(part, height);
  }
}

export function hops(thing: Thing, height = 10): void {
  const time = 35 * Math.sqrt(height);
  tween(thing, [
    { to: { lift: height }, time, ease: 'sine-out' },
    { to: { lift: 0 }, time, ease: 'quad-in-out' },
    ...rebound(3),
  ]);
}

/** Put in from above. */
export function falls(thing: Thing, height = 60): void {
  thing.lift = height;
  tween(thing, [{ to: { lift: 0 }, time: 130 }, ...rebound(7)]);
}

const rebound = (height: number): Step[] => [
  { to: { lift: height }, time: 70, ease: 'sine-out' },
  { to: { lift: 0 }, time: 70, ease: 'quad-in-out' },
];
