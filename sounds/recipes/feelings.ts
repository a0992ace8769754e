// How Ninu laughs and cries.
import { filter, frames, mix, type Part } from './dsp.ts';
import { take } from './recorded.ts';
import { air, loop } from './synth.ts';
import type { TakeName } from './takes.ts';

/** A small breath drawn in: it rises, and stops short. */
const breath = (s: number) => air(s, [0, 1900, s, 2800], [0, 0, 0.75 * s, 1, s, 0], 1.1);

/** When she laughs, how fast, how much clearer than she speaks (in decibels), and how loud. */
const LAUGHS: readonly (readonly [frame: number, TakeName, speed: number, clearer: number, loud: number])[] = [
  [0, 'laugh-1', 1.08, 8, 1],
  [15, 'laugh-2', 1.5, 4, 0.35],
  [42, 'laugh-3', 1.5, 8, 0.8],
  [88, 'laugh-1', 1.08, 8, 0.25],
  [131, 'laugh-4', 1.08, 4, 0.4],
];

/** Laughs end after 30, 33, 36, 39, 40 and 60 frames, always in a pause. Who laughs for longer chuckles and rests. */
export function laugh(): Float64Array {
  const laughs = LAUGHS.map(([at, name, speed, clearer, loud]): Part => {
    return [filter(take(name, speed), 'highshelf', 1200, Math.SQRT1_2, clearer), loud, frames(at)];
  });
  return loop(mix(...laughs, [breath(0.24), 0.03, frames(61)], [breath(0.2), 0.03, frames(125)]), frames(192));
}

/** Her voice shakes seven times a second, a semitone up and down. */
const shake = (t: number) => 2 ** (Math.sin(14 * Math.PI * t) / 12);

/** She wails, catches her breath, and wails again, higher and lower; another breath, and a pause. */
export function cry(): Float64Array {
  const wails = mix(
    [take('cry-1', t => 1.5 * shake(t)), 0.8],
    [breath(0.13), 0.1, frames(23)],
    [take('cry-2', t => (1.5 + 0.15 * Math.sin((Math.PI * t) / 1.2)) * shake(t)), 0.6, frames(32)],
    [breath(0.16), 0.1, frames(62)],
  );
  return loop(wails, frames(92));
}
