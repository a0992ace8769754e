// The parrot and the rabbit, and what flies.
import type { SoundName } from '../../src/library/sounds.ts';
import { frames, mix, RATE } from './dsp.ts';
import { recorded } from './recorded.ts';
import { air, crunch, loop, note, times, tone, wood } from './synth.ts';

/** A whistle that glides through three pitches, with the rattle of a parrot's throat and its breath. */
const chirp = (a: number, b: number, c: number, s: number) => {
  const loud = [0, 0, s * 0.2, 1, s * 0.7, 0.8, s, 0];
  const whistle = tone(s, [0, a, s * 0.45, b, s, c], loud, [1, 0.35, 0.22, 0.1]);
  return mix(
    [whistle.map((v, i) => v * (0.8 + 0.2 * Math.sin((2 * Math.PI * 62 * i) / RATE))), 1],
    [air(s, [0, a, s * 0.45, b, s, c], loud, 3, Math.round(a)), 0.5],
  );
};
/** A parrot's song: when, three pitches that each chirp glides through, how long. */
const SONG: [number, number, number, number, number][] = [
  [0, 82, 86, 84, 0.13],
  [0.2, 82, 86, 84, 0.13],
  [0.42, 89, 91, 86, 0.22],
  [0.8, 86, 89, 82, 0.2],
  [1.1, 94, 89, 94, 0.09],
  [1.21, 94, 89, 94, 0.09],
  [1.32, 94, 89, 94, 0.09],
  [1.6, 82, 86, 84, 0.13],
  [1.8, 84, 87, 86, 0.13],
  [2.02, 91, 94, 89, 0.24],
  [2.45, 89, 86, 82, 0.24],
  [2.8, 96, 91, 96, 0.08],
  [2.9, 96, 91, 96, 0.08],
  [3.2, 82, 86, 84, 0.13],
  [3.4, 84, 87, 86, 0.13],
  [3.6, 91, 89, 82, 0.3],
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
    loop(
      times(SONG.length, i => {
        const [at, a, b, c, d] = SONG[i]!;
        const sung = chirp(note(a), note(b), note(c), d);
        // A real bird joins in where it trills.
        return [d < 0.1 ? mix([sung, 0.5], [recorded('Bird2(L)', 0, 0.1, 0.9), 0.9]) : sung, 0.8, at];
      }),
      frames(98),
    ),
  parrotSound_PantryJoy2: () =>
    times(2, i => {
      const x = chirp(1300, 2100, 1500, 0.3);
      return [x.map((v, k) => v * (0.5 + 0.5 * Math.sin((2 * Math.PI * 85 * k) / RATE))), 1, i * 0.42];
    }),
} satisfies Partial<Record<SoundName, () => Float64Array>>;
