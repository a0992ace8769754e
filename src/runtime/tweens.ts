/** Movements in milliseconds, which run on while a level is paused. */

import type { Place } from './geometry.ts';
import type { Thing } from './thing.ts';

type Ease = keyof typeof EASES;
type Goal = Partial<Place & Pick<Thing, 'lift' | 'grown' | 'remains'>>;

const BACK = 1.70158;
const EASES = {
  linear: (t: number) => t,
  'back-out': (t: number) => 1 + (t - 1) ** 2 * ((BACK + 1) * (t - 1) + BACK),
  'back-in': (t: number) => t * t * ((BACK + 1) * t - BACK),
  'sine-out': (t: number) => Math.sin((t * Math.PI) / 2),
  'cubic-out': (t: number) => 1 - (1 - t) ** 3,
  'quad-in-out': (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
};

export interface Step {
  to: Goal;
  /** Milliseconds. */
  time: number;
  ease?: Ease;
}

interface Tween {
  thing: Thing;
  steps: readonly Step[];
  repeat: boolean;
  done: (() => void) | undefined;
  at: number;
  begun: number;
  from: Goal;
}

/** After a longer gap, as when the app was left, movements go on where they were. */
const GAP = 250;

let running: Tween[] = [];
/** Runs as the page's time does, but without its gaps. */
let now = 0;
let before = 0;

/**
 * Moves a thing through the steps, one after another. Of two tweens on one property the later one wins.
 * `done` is always called, unless the thing has left the stage.
 */
export function tween(thing: Thing, steps: readonly Step[], done?: () => void, repeat = false): void {
  running.push({ thing, steps, repeat, done, at: 0, begun: now, from: start(thing, steps[0]) });
}

const start = (thing: Thing, step?: Step): Goal =>
  Object.fromEntries(Object.keys(step?.to ?? {}).map(name => [name, thing[name as keyof Goal]]));

/** Brings all tweens to this time, and tells whether there were any. */
export function runTweens(time: number): boolean {
  now += Math.min(time - before, GAP);
  before = time;
  if (!running.length) return false;
  const finished: Tween[] = [];
  for (const one of [...running]) {
    if (!one.thing.connected) {
      // Nobody sees the rest, and it comes back whole.
      Object.assign(one.thing, one.steps.at(-1)?.to);
      running.splice(running.indexOf(one), 1);
      continue;
    }
    let step = one.steps[one.at];
    while (step) {
      const t = step.time ? Math.min(1, (now - one.begun) / step.time) : 1;
      const eased = EASES[step.ease ?? 'linear'](t);
      for (const [name, goal] of Object.entries(step.to) as [keyof Goal, number][]) {
        const from = one.from[name] ?? 0;
        const value = t === 1 ? goal : from + (goal - from) * eased;
        one.thing[name] = name === 'alpha' ? Math.max(0, Math.min(1, value)) : value;
      }
      if (t < 1) break;
      one.begun += step.time;
      one.at = one.repeat ? (one.at + 1) % one.steps.length : one.at + 1;
      step = one.steps[one.at];
      one.from = start(one.thing, step);
      if (one.repeat && one.at === 0) break;
    }
    if (!step) finished.push(one);
  }
  running = running.filter(one => !finished.includes(one));
  for (const one of finished) one.done?.();
  return true;
}
