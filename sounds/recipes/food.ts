// Cooking and eating.
import type { SoundName } from '../../src/library/sounds.ts';
import { frames, mix } from './dsp.ts';
import { recorded } from './recorded.ts';
import { air, crunch, hit, loop, times, tone, water, wood } from './synth.ts';

export const shell = () =>
  mix([wood(900, 0.04), 0.5], [crunch(31, 0.06, 3000), 0.9, 0.005], [crunch(32, 0.1, 2400), 0.7, 0.13]);

export const food = {
  egg: () =>
    mix(
      [shell(), 1],
      [tone(0.12, [0, 420, 0.05, 230, 0.12, 330], [0, 0, 0.02, 1, 0.12, 0]), 0.55, 0.3],
      [air(0.12, 900, [0, 0, 0.01, 0.8, 0.12, 0], 1, 33), 0.5, 0.3],
    ),
  pourSound: () => {
    const full = frames(33),
      end = frames(39);
    return loop(
      mix(
        [water(full, 300, 41, 1.8), 0.8],
        [air(end, [0, 700, full, 1500], [0, 0, 0.08, 0.5, full, 0.5, end, 0], 0.6, 42), 0.5],
        [air(end, 3800, [0, 0, 0.08, 0.3, full, 0.3, end, 0], 0.7, 43), 0.35],
      ),
      end,
    );
  },
  drinkSound_PantryJoy2: () =>
    times(4, i => [
      mix(
        [tone(0.12, [0, 520, 0.05, 380, 0.12, 900], [0, 0, 0.02, 1, 0.12, 0], [1, 0.5, 0.2]), 0.6],
        [recorded('bubbles', 0.07 + 0.13 * i, 0.19 + 0.13 * i, 0.7), 1.2],
      ),
      0.8,
      i * 0.32,
    ]),
  mixSound: () =>
    times(4, i => [
      mix(
        [air(0.17, [0, 1700, 0.08, 3300, 0.17, 1900], [0, 0, 0.07, 1, 0.17, 0], 1.3, 60 + i), 0.8],
        [hit([2900 + i * 170, 0.14, 1], [5300, 0.1, 0.6], [7100, 0.07, 0.3]), 0.13, 0.05],
        [water(0.12, 5, 80 + i), 0.25],
      ),
      i % 2 ? 0.75 : 1,
      frames(4 * i),
    ]),
  eatSound: () =>
    loop(
      times(3, i => [
        mix([crunch(160 + i, 0.12, 1900), 1], [air(0.12, 500, [0, 0, 0.04, 0.7, 0.12, 0], 1, 170 + i), 0.5, 0.05]),
        1 - i * 0.14,
        frames(5 + 10 * i),
      ]),
      frames(28),
    ),
} satisfies Partial<Record<SoundName, () => Float64Array>>;
