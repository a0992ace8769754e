// The family's car.
import type { SoundName } from '../../src/library/sounds.ts';
import { type Curve, curve, fade, filter, frames, mix, RATE, rng } from './dsp.ts';
import { recorded } from './recorded.ts';
import { air, hit, loop, thud, tone, wood } from './synth.ts';

/** Small bangs, so many a second. Their hard edge is what a phone's speaker can play of them. */
function engine(s: number, bangs: Curve, loud: Curve, seed = 2): Float64Array {
  const rate = curve(bangs);
  const strength = curve(loud);
  const random = rng(seed);
  const x = new Float64Array(Math.round(s * RATE));
  for (let i = 0, turned = 0, drift = 0; i < x.length; i++) {
    drift = 0.9995 * drift + 0.015 * (random() - 0.5);
    turned += (rate(i / RATE) * (1 + 0.02 * drift)) / RATE;
    const since = turned % 1;
    const deep = Math.exp(-5 * since) * Math.sin(2 * Math.PI * since * 2.2);
    const seconds = since / rate(i / RATE);
    const hard = Math.exp(-260 * seconds) * Math.sin(2 * Math.PI * 720 * seconds);
    const uneven = 0.85 + 0.15 * Math.sin((Math.PI / 2) * (turned % 4));
    x[i] = ((deep + 0.7 * hard) * uneven + 0.25 * (random() - 0.5)) * strength(i / RATE);
  }
  return filter(filter(filter(x, 'low', 4000), 'peak', 1100, 0.7, 6), 'high', 90);
}
const horn = (s: number) =>
  filter(
    mix(
      [tone(s, 440, [0, 0, 0.015, 1, s - 0.04, 1, s, 0], [1, 0.7, 0.5, 0.3, 0.2]), 0.5],
      [tone(s, 554, [0, 0, 0.015, 1, s - 0.04, 1, s, 0], [1, 0.7, 0.5, 0.3, 0.2]), 0.5],
    ),
    'low',
    3000,
  );

/** Tyres on the road. */
const tyres = (from: number, to: number, speed: number) => recorded('Car Pass', from, to, speed);

export const car = {
  carArrive: () =>
    mix(
      [engine(2.1, [0, 74, 0.7, 56, frames(35), 30, 2.1, 27], [0, 0.2, 0.9, 1, frames(35), 0.7, 2.1, 0]), 0.8],
      [fade(tyres(0.3, 1.8, 1), 0.3, 0.8), 0.6],
      [air(0.25, 2400, [0, 0, 0.1, 0.3, 0.25, 0], 4, 210), 0.2, 1.3],
      [horn(0.11), 0.34, 1.6],
      [horn(0.18), 0.34, 1.78],
    ),
  carSound: () =>
    mix(
      [
        engine(
          frames(19),
          [0, 30, frames(5), 34, 0.5, 78, frames(19), 96],
          [0, 0, 0.05, 0.8, 0.45, 1, frames(19), 0],
          5,
        ),
        0.8,
      ],
      [fade(tyres(0.35, 1.05, 1.2), 0.15, 0.25), 1, frames(5)],
    ),
  carConstant_PantryJoy2: () => loop(engine(2.2, [0, 30], [0, 0, 0.1, 0.7, 0.2, 1, 2, 1, 2.1, 0.7, 2.2, 0], 6), 2),
  carOpen: () =>
    mix(
      [wood(1300, 0.04), 0.7],
      [recorded('Door', 0, 0.15, 1.6), 0.8, 0.04],
      [hit([1120, 0.1, 1], [2330, 0.07, 0.6]), 0.3, 0.04],
      [air(0.3, 900, [0, 0, 0.1, 0.5, 0.3, 0], 0.7, 220), 0.3, 0.1],
    ),
  carClose: () =>
    mix(
      [air(0.14, 800, [0, 0, 0.13, 0.6, 0.14, 0], 0.7, 221), 0.3],
      [recorded('Door', 0, 0.45, 0.95), 1, 0.14],
      [thud(82, 0.25), 0.4, 0.14],
      [wood(1250, 0.03), 0.3, 0.19],
    ),
} satisfies Partial<Record<SoundName, () => Float64Array>>;
