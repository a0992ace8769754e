// How Ninu laughs and cries.
import { filter, frames, mix, type Part } from './dsp.ts';
import { take } from './recorded.ts';
import { air, loop } from './synth.ts';
import type { TakeName } from './takes.ts';

/** A small breath drawn in: it rises, and stops short. */
const breath = (s: number, seed: number) => air(s, [0, 1900, s, 2800], [0, 0, 0.75 * s, 1, s, 0], 1.1, seed);

/** Each laugh: when, how fast, how much clearer (in decibels), how loud. */
const LAUGHS: readonly (readonly [frame: number, TakeName, speed: number, clearer: number, loud: number])[] = [
  [0, 'laugh-1', 1.08, 8, 1],
  [15, 'laugh-2', 1.3, 4, 0.7],
  [42, 'laugh-3', 1.5, 8, 0.7],
  [88, 'laugh-1', 1.08, 8, 0.35],
  [131, 'laugh-4', 1.08, 4, 0.6],
];

/** Laughs end after 30, 33, 36, 39, 40 and 60 frames, always in a pause. Who laughs for longer chuckles and rests. */
export function laugh(): Float64Array {
  const laughs = LAUGHS.map(
    ([at, name, speed, clearer, loud]): Part => [
      filter(take(name, speed), 'highshelf', 1200, Math.SQRT1_2, clearer),
      loud,
      frames(at),
    ],
  );
  return loop(mix(...laughs, [breath(0.24, 21), 0.1, frames(61)], [breath(0.2, 22), 0.1, frames(125)]), frames(192));
}

/** A voice that shakes seven times a second, by a little more than half a semitone up and down. */
const shaking = (speed: (t: number) => number) => (t: number) =>
  speed(t) * 2 ** ((0.6 * Math.sin(14 * Math.PI * t)) / 12);

/** A wail, a caught breath, a second wail that rises and falls, and another breath. */
export function cry(): Float64Array {
  const first = take(
    'cry-1',
    shaking(() => 1.35),
  );
  const second = take(
    'cry-2',
    shaking(t => 1.42 + 0.17 * Math.sin(Math.min(1, t / 1.17) * Math.PI)),
  );
  const wails = mix(
    [first, 0.8],
    [second, 0.6, frames(29.5)],
    [breath(0.13, 23), 0.1, frames(23)],
    [breath(0.16, 24), 0.1, frames(61)],
  );
  return loop(wails, frames(92));
}
