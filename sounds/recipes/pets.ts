// The parrot and the rabbit, and what flies.
import type { SoundName } from '../../src/library/sounds.ts';
import { frames, mix, type Part } from './dsp.ts';
import { recorded } from './recorded.ts';
import { air, crunch, loop, times, tone, wood } from './synth.ts';

/** A parrot's song: when a real bird sings, how fast, and how much of its three calls. */
const SONG: readonly (readonly [frame: number, speed: number, seconds?: number])[] = [
  [0, 0.8],
  [22, 0.88, 0.12],
  [26, 0.88, 0.12],
  [30, 0.85],
  [50, 0.75, 0.25],
  [61, 0.82, 0.12],
  [66, 0.88],
];

export const pets = {
  flySound: () =>
    times(10, i => [
      air(0.13, [0, 420, 0.05, 900, 0.13, 380], [0, 0, 0.035, 1, 0.13, 0], 0.9, 130 + i),
      0.6 + 0.4 * Math.sin((Math.PI * (i + 1)) / 11),
      frames(4 * i),
    ]),
  jumpSound: () =>
    tone(
      0.31,
      [0, 260, 0.07, 420, 0.11, 360, 0.18, 620, 0.31, 780],
      [0, 0, 0.01, 1, 0.18, 0.6, 0.31, 0],
      [1, 0.7, 0.45, 0.2],
    ),
  fruitThrow: () =>
    mix(
      [air(0.42, [0, 600, 0.14, 2200, 0.42, 1300], [0, 0, 0.08, 1, 0.42, 0], 1.5, 150), 1],
      [tone(0.42, [0, 420, 0.14, 800, 0.42, 1150], [0, 0, 0.08, 0.4, 0.42, 0]), 0.4],
    ),
  bunnyEat: () => times(9, i => [crunch(180 + i, 0.05, 3300), 0.8 + 0.2 * (i % 2), frames((10 * i) / 3)]),
  birdEat: () =>
    times(6, i => [
      mix([wood(1700 + (i % 3) * 200, 0.03), 1], [crunch(200 + i, 0.05, 3600), 0.5, 0.02]),
      1,
      i * 0.2 + (i % 2) * 0.03,
    ]),
  birdsing: () =>
    loop(mix(...SONG.map(([at, speed, s]): Part => [recorded('Bird2(L)', 0, s, speed), 1, frames(at)])), frames(98)),
  parrotSound_PantryJoy2: () => times(2, i => [recorded('Bird2(L)', 0, 0.36, 0.85), 1, frames(11 * i)]),
} satisfies Partial<Record<SoundName, () => Float64Array>>;
