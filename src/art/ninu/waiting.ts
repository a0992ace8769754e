/**
 * How Ninu waits: each has breathed in by one frame, and out by the other. Layers for poses from the front,
 * and all three moods at once, whatever she holds:
 *
 *   moods(['NI_normalwithtray', 'NI_tensewithtray', 'NI_sobbingwithtray'], holding(at('foodtray', 0.6, 109.3)));
 *   pose('NI_sobsheet', front, sobbing(14, 29), buttered);
 */
import { swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { pose } from '../../library/pose.ts';
import { type Front, front } from './front.ts';

export const calm = (inhaled = 12, exhaled = 24) =>
  ({
    frames: exhaled + 1,
    move: {
      head: { [inhaled]: { turn: 2.7, dy: 1.1 }, [exhaled]: {} },
      body: { [inhaled]: { dy: -1.1 }, [exhaled]: {} },
      handL: { [inhaled]: { dy: -1.1, turn: -2 }, [exhaled]: {} },
      handR: { [inhaled]: { dy: -1.2, turn: 2 }, [exhaled]: {} },
    },
  }) satisfies Front;

export const tense = (inhaled = 12, exhaled = 24) =>
  ({
    frames: exhaled + 1,
    show: { eyes: swap('NIeyetense_1'), mouth: 0 },
    move: {
      head: { [inhaled]: { turn: -0.7 }, [exhaled]: {} },
      body: { [inhaled]: { dy: -2.5 }, [exhaled]: {} },
      handL: { [inhaled]: { dy: 0.6, turn: -3 }, [exhaled]: {} },
      handR: { [inhaled]: { dy: 0.4, turn: 3 }, [exhaled]: {} },
    },
    front: ['head'],
  }) satisfies Front;

export const sobbing = (inhaled = 9, exhaled = 19) => {
  const { show, move, ...how } = tense(inhaled, exhaled);
  return {
    ...how,
    show: { ...show, eyes: swap('NIeyesob_1') },
    move: {
      ...move,
      head: { [inhaled]: { turn: -0.7, dx: -2.1, dy: -2.3 }, [exhaled]: {} },
      mouth: { [inhaled]: { scale: [1.01, 0.87], dy: -0.7 }, [exhaled]: {} },
    },
  } satisfies Front;
};

const all = [calm, tense, sobbing] as const;

/** Calm, tense and sobbing; two names are calm and tense. */
export function moods(names: readonly ClipName[], ...how: Front[]): void {
  names.forEach((name, i) => void pose(name, front, (all[i] ?? calm)(), ...how));
}
