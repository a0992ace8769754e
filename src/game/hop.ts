/** What is tapped out of turn answers with a little hop. */
import { covers } from '../runtime/hits.ts';
import type { Thing } from '../runtime/thing.ts';
import { type Step, tween } from '../runtime/tweens.ts';
import { here } from './actors.ts';
import { pointer } from './stage.ts';

/** What hops as one, by its names in the scene, and how high. */
type Together = Readonly<Record<string, number>>;

const HEIGHT = 10;

/**
 * Whoever of these is under the finger hops, and so does the wish in its bubble. The topmost are told first,
 * the furniture not at all: `otherwise: hopping('bunny', { crib: 10, pogo3: 10 })`
 */
export const hopping = (...loose: readonly (string | Together)[]) => {
  const all = ['hint', ...loose].map(thing => (typeof thing === 'string' ? { [thing]: HEIGHT } : thing));
  const touched = (path: string) => {
    const thing = here.thing(path as 'hint');
    return thing?.visible && thing.connected && covers(thing, pointer.at);
  };
  return () => hop(all.find(together => Object.keys(together).some(touched)));
};

/** Whether anything does. */
export function hop(together: Together = {}): boolean {
  for (const [path, height] of Object.entries(together)) {
    const thing = here.thing(path as 'hint');
    if (thing) tween(thing, [...bounce(height), ...bounce(0.3 * height)]);
  }
  return Object.values(together).some(height => height > 0);
}

/** Put in from above. */
export function falls(thing: Thing, height = 60): void {
  thing.lift = height;
  tween(thing, [{ to: { lift: 0 }, time: 17 * Math.sqrt(height) }, ...bounce(0.9 * Math.sqrt(height))]);
}

/** Milliseconds in which a thing takes its size: about four ticks. */
const GROWS = 160;

/** Grows to its size, from this part of it. */
export function grows(thing: Thing, from: number): void {
  thing.size = from;
  tween(thing, [{ to: { size: 1 }, time: GROWS, ease: 'sine-out' }]);
}

/** It is there at once, and grows out of its middle. */
export function appears(thing: Thing | undefined): void {
  if (!thing) return;
  thing.visible = true;
  grows(thing, 0.2);
}

/** It is gone at once, and still seen shrinking into its middle. */
export function vanishes(thing: Thing | null | undefined): void {
  if (!thing?.visible) return;
  thing.visible = false;
  thing.size = 0.8;
  tween(thing, [
    { to: { size: 0 }, time: GROWS },
    { to: { size: 1 }, time: 0 },
  ]);
}

function bounce(height: number): Step[] {
  const time = 35 * Math.sqrt(height);
  return [
    { to: { lift: height }, time, ease: 'sine-out' },
    { to: { lift: 0 }, time, ease: 'quad-in-out' },
  ];
}
