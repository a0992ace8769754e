/**
 * How Ninu waits: each breathes out by one frame and is home by the other. Layers for poses from the front,
 * and all three moods at once, whatever she holds:
 *
 *   moods(['NI_normalwithtray', 'NI_tensewithtray', 'NI_sobbingwithtray'], holding(at('foodtray', 0.6, 109.3)));
 *   pose('NI_sobsheet', front, sobbing(14, 29), buttered);
 */
import { swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { pose } from '../../library/pose.ts';
import { type Front, front } from './front.ts';

export const calm = (out = 12, home = 24) =>
  ({
    frames: home + 1,
    move: {
      head: { [out]: { turn: 2.7, dy: 1.1 }, [home]: {} },
      body: { [out]: { dy: -1.1 }, [home]: {} },
      handL: { [out]: { dy: -1.1, turn: -2 }, [home]: {} },
      handR: { [out]: { dy: -1.2, turn: 2 }, [home]: {} },
    },
  }) satisfies Front;

export const tense = (out = 12, home = 24) =>
  ({
    frames: home + 1,
    show: { eyes: swap('NIeyetense_1'), mouth: 0 },
    move: {
      head: { [out]: { turn: -0.7 }, [home]: {} },
      body: { [out]: { dy: -2.5 }, [home]: {} },
      handL: { [out]: { dy: 0.6, turn: -3 }, [home]: {} },
      handR: { [out]: { dy: 0.4, turn: 3 }, [home]: {} },
    },
    front: ['head'],
  }) satisfies Front;

export const sobbing = (out = 9, home = 19) => {
  const { show, move, ...how } = tense(out, home);
  return {
    ...how,
    show: { ...show, eyes: swap('NIeyesob_1') },
    move: {
      ...move,
      head: { [out]: { turn: -0.7, dx: -2.1, dy: -2.3 }, [home]: {} },
      mouth: { [out]: { scale: [1.01, 0.87], dy: -0.7 }, [home]: {} },
    },
  } satisfies Front;
};

const all = [calm, tense, sobbing] as const;

/** Calm, tense and sobbing; two names are calm and tense. */
export function moods(names: readonly ClipName[], ...how: Front[]): void {
  names.forEach((name, i) => void pose(name, front, (all[i] ?? calm)(), ...how));
}
