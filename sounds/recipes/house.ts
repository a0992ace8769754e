// What doors, hands and things say, at home and in the shop.
import type { SoundName } from '../../src/library/sounds.ts';
import { fade, filter, frames, mix } from './dsp.ts';
import { recorded } from './recorded.ts';
import { air, crunch, hit, loop, thud, times, tone, wood } from './synth.ts';

/** Bottles in a fridge's door clink. */
const bottles = (at: number) =>
  times(5, i => [
    hit([2350 + i * 210, 0.2, 1], [4100 + i * 150, 0.12, 0.5]),
    0.12,
    at + [0, 0.05, 0.075, 0.14, 0.17][i]!,
  ]);

export const house = {
  doorOpen: () =>
    mix(
      [wood(900, 0.05), 0.6],
      [recorded('doorcreak', 0.25, 0.6, 1.3), 0.12, 0.04],
      [recorded('Door', 0, 0.25, 1.5), 0.9, 0.32],
      [thud(170, 0.1), 0.3, 0.32],
    ),
  doorClose_PantryJoy2: () =>
    mix(
      [air(0.2, 900, [0, 0, 0.17, 0.5, 0.2, 0], 0.8, 7), 0.3],
      [recorded('Door', 0, 0.45), 1, 0.2],
      [thud(105, 0.2), 0.3, 0.2],
      [wood(1300, 0.04), 0.3, 0.29],
    ),
  slideDoor: () =>
    mix(
      [air(0.28, [0, 700, 0.25, 1300], [0, 0, 0.04, 1, 0.22, 0.8, 0.28, 0], 0.9, 8), 0.8],
      [times(7, i => [wood(900 + (i % 3) * 130, 0.025), 0.18, 0.03 + i * 0.031]), 1],
      [recorded('Door', 0, 0.3, 1.3), 0.9, frames(6)],
      [hit([1900, 0.12, 1], [3100, 0.08, 0.5]), 0.2, frames(6)],
    ),
  fridgeOpen: () =>
    mix(
      [air(0.09, [0, 700, 0.09, 2100], [0, 0, 0.02, 1, 0.09, 0], 0.8, 9), 1.2],
      [recorded('Door', 0, 0.12, 1.8), 0.7, 0.04],
      [air(0.4, 800, [0, 0, 0.12, 0.5, 0.4, 0], 0.7, 10), 0.4, 0.08],
      [bottles(0.2), 1],
    ),
  fridgeClose: () =>
    mix(
      [air(0.16, 800, [0, 0, 0.15, 0.6, 0.16, 0], 0.7, 11), 0.4],
      [filter(recorded('Door', 0, 0.4, 0.85), 'low', 2600), 1, 0.16],
      [thud(95, 0.2), 0.35, 0.16],
      [bottles(0.2), 1.2],
    ),
  pageFlip: () =>
    mix(
      [
        air(0.44, [0, 1800, 0.2, 4200, 0.44, 2600], [0, 0, 0.05, 0.7, 0.14, 0.3, 0.27, 1, 0.44, 0], 0.8, 70),
        1,
        frames(5),
      ],
      [crunch(71, 0.3, 3600), 0.35, frames(5)],
      [air(0.06, 1000, [0, 1, 0.06, 0], 0.8, 72), 0.6, frames(15)],
    ),
  clapSound: () =>
    loop(
      times(3, i => [
        mix(
          [air(0.06, 1250 + i * 160, [0, 0, 0.001, 1, 0.012, 0.4, 0.06, 0], 1.1, 90 + i), 1],
          [air(0.03, 2900, [0, 1, 0.03, 0], 1, 100 + i), 0.35],
        ),
        1,
        frames(5 + 10 * i),
      ]),
      frames(30),
    ),
  chutakiSound: () => recorded('perc_snap', 0.018, 0.25),
  cardSound: () =>
    mix(
      [air(0.3, [0, 1900, 0.3, 3600], [0, 0, 0.03, 1, 0.26, 0.8, 0.3, 0], 1.2, 120), 1],
      [wood(1300, 0.03), 0.5],
      [tone(0.14, 1760, [0, 0, 0.005, 1, 0.11, 1, 0.14, 0]), 0.35, frames(8)],
    ),
  moneySound: () =>
    mix(
      [fade(recorded('perc_till', 0.36 - frames(7), 0.36 + frames(25)), 0, 0.6), 0.8],
      [times(5, i => [hit([4100 + i * 190, 0.2, 1], [6900, 0.12, 0.5]), 0.2, frames([7, 8, 11, 18, 21][i]!)]), 1],
    ),
} satisfies Partial<Record<SoundName, () => Float64Array>>;
