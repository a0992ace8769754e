/** Movements in milliseconds, which run on while a level is paused. */

import type { Place } from './geometry.ts';
import type { Thing } from './thing.ts';

type Ease = keyof typeof EASES;
type Values = Partial<Place & Pick<Thing, 'lift' | 'grown' | 'remains'>>;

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
  to: Values;
  /** Milliseconds. */
  time: number;
  ease?: Ease;
}

interface Tween {
  thing: Thing;
  steps: readonly Step[];
  repeat: boolean;
  done: (() => void) | undefined;
  stepIndex: number;
  stepStart: number;
  startValues: Values;
}

/** After a longer gap, as when the app was left, movements go on where they were. */
const GAP = 250;

let tweens: Tween[] = [];
/** Runs as the page's time does, but without its gaps. */
let now = 0;
let lastTime = 0;

/**
 * Moves a thing through the steps, one after another. Of two tweens on one property the later one wins.
 * `done` is always called, unless the thing has left the stage.
 */
export function tween(thing: Thing, steps: readonly Step[], done?: () => void, repeat = false): void {
  tweens.push({ thing, steps, repeat, done, stepIndex: 0, stepStart: now, startValues: valuesBefore(thing, steps[0]) });
}

const valuesBefore = (thing: Thing, step?: Step): Values =>
  Object.fromEntries(Object.keys(step?.to ?? {}).map(name => [name, thing[name as keyof Values]]));

/** Brings all tweens to this time, and tells whether there were any. */
export function runTweens(time: number): boolean {
  now += Math.min(time - lastTime, GAP);
  lastTime = time;
  if (!tweens.length) return false;
  const finished: Tween[] = [];
  for (const one of [...tweens]) {
    if (!one.thing.connected) {
      // Nobody sees the rest, and it comes back whole.
      Object.assign(one.thing, one.steps.at(-1)?.to);
      tweens.splice(tweens.indexOf(one), 1);
      continue;
    }
    let step = one.steps[one.stepIndex];
    while (step) {
      const t = step.time ? Math.min(1, (now - one.stepStart) / step.time) : 1;
      const eased = EASES[step.ease ?? 'linear'](t);
      for (const [name, goal] of Object.entries(step.to) as [keyof Values, number][]) {
        const from = one.startValues[name] ?? 0;
        const value = t === 1 ? goal : from + (goal - from) * eased;
        one.thing[name] = name === 'alpha' ? Math.max(0, Math.min(1, value)) : value;
      }
      if (t < 1) break;
      one.stepStart += step.time;
      one.stepIndex = one.repeat ? (one.stepIndex + 1) % one.steps.length : one.stepIndex + 1;
      step = one.steps[one.stepIndex];
      one.startValues = valuesBefore(one.thing, step);
      if (one.repeat && one.stepIndex === 0) break;
    }
    if (!step) finished.push(one);
  }
  tweens = tweens.filter(one => !finished.includes(one));
  for (const one of finished) one.done?.();
  return true;
}
