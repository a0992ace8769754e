/** Movements in milliseconds, which run on while a level is paused. */

import type { Place } from './geometry.ts';
import type { Thing } from './thing.ts';

type Ease = keyof typeof EASES;
type Values = Partial<Place & Pick<Thing, 'lift' | 'aside' | 'grown' | 'remains'>>;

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
  /** Without what a later tween has taken over. */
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
  const taken = steps.flatMap(({ to }) => Object.keys(to));
  for (const other of tweens) if (other.thing === thing) other.steps = other.steps.map(step => without(taken, step));
  tweens.push({ thing, steps, repeat, done, stepIndex: 0, stepStart: now, startValues: valuesBefore(thing, steps[0]) });
}

const without = (names: readonly string[], step: Step): Step => ({
  ...step,
  to: Object.fromEntries(Object.entries(step.to).filter(([name]) => !names.includes(name))),
});

const valuesBefore = (thing: Thing, step?: Step): Values =>
  Object.fromEntries(Object.keys(step?.to ?? {}).map(name => [name, thing[name as keyof Values]]));

/** Brings all tweens to this time, and tells whether there were any that end. For what repeats for ever a tick is enough. */
export function runTweens(time: number): boolean {
  now += Math.min(time - lastTime, GAP);
  lastTime = time;
  const isMoving = tweens.some(({ repeat }) => !repeat);
  const finished: Tween[] = [];
  for (const tween of [...tweens]) {
    if (!tween.thing.connected) {
      // Nobody sees the rest, and it comes back whole.
      Object.assign(tween.thing, tween.steps.at(-1)?.to);
      tweens.splice(tweens.indexOf(tween), 1);
    } else if (advance(tween)) finished.push(tween);
  }
  tweens = tweens.filter(tween => !finished.includes(tween));
  for (const { done } of finished) done?.();
  return isMoving;
}

/** Takes the steps that are due, and tells whether that was the last. */
function advance(tween: Tween): boolean {
  const { thing, steps, repeat } = tween;
  for (let step = steps[tween.stepIndex]; step; step = steps[tween.stepIndex]) {
    const t = step.time ? Math.min(1, (now - tween.stepStart) / step.time) : 1;
    takeStep(thing, step, tween.startValues, t);
    if (t < 1) return false;
    tween.stepStart += step.time;
    tween.stepIndex++;
    if (repeat) tween.stepIndex %= steps.length;
    tween.startValues = valuesBefore(thing, steps[tween.stepIndex]);
    // At most one round for each call: steps that take no time would go round for ever.
    if (repeat && tween.stepIndex === 0) return false;
  }
  return true;
}

/** Moves a thing to a part of the way, from 0 to 1. */
function takeStep(thing: Thing, { to, ease = 'linear' }: Step, startValues: Values, t: number): void {
  const eased = EASES[ease](t);
  for (const [name, end] of Object.entries(to) as [keyof Values, number][]) {
    const start = startValues[name] ?? 0;
    const value = t === 1 ? end : start + (end - start) * eased;
    thing[name] = name === 'alpha' ? Math.max(0, Math.min(1, value)) : value;
  }
}
