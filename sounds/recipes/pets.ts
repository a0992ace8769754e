// The parrot and the rabbit, and what flies.
import type { SoundName } from '../../src/library/sounds.ts';
import { frames, mix, type Part } from './dsp.ts';
import { soft, take } from './recorded.ts';
import { air, loop, times, tone } from './synth.ts';

/** A parrot's song: when a real bird sings, how fast, and how much of its three calls. */
const SONG: readonly (readonly [frame: number, speed: number, seconds?: number])[] = [
  [0, 0.8],
  [22, 0.88, 0.12],
  [26, 0.88, 0.12],
  [30, 0.85],
  [50, 0.75, 0.25],
  [61, 0.82, 0.12],
  [66, 0.88],
  [77, 0.8],
];

/** Three bites in turn: nobody bites twice the same way. */
const nibble = (bites: number, every: number) =>
  times(bites, i => {
    const from = [0.05, 0.2, 0.3][i % 3]!;
    return [take('munch', 0.8, from, from + 0.17), 1, frames(every * i)];
  });

/** No two beats sound alike, or he would fly with an engine. */
const wings = () =>
  times(10, i => {
    const speed = 0.88 + 0.022 * ((7 * i) % 10);
    return [soft(take('sliding', speed, 0.13, 0.32)), Math.sin((Math.PI * (i + 2)) / 13), frames(4 * i)];
  });

export const pets = {
  flySound: () => mix([wings(), 1], [take('bird'), 0.4, 0.1], [take('bird'), 0.3, 0.8]),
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
  bunnyEat: () => nibble(9, 10 / 3),
  birdEat: () => nibble(6, 5),
  birdsing: () =>
    loop(
      mix(...SONG.map(([at, speed, seconds]): Part => [take('bird', speed, 0, seconds), 1, frames(at)])),
      frames(98),
    ),
  parrotSound_PantryJoy2: () => times(2, i => [take('bird', 0.85, 0, 0.36), 1, frames(11 * i)]),
} satisfies Partial<Record<SoundName, () => Float64Array>>;
