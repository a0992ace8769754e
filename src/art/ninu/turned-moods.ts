/**
 * How Ninu waits, laughs, cries and claps when she is turned to the side, wherever she stands. All three
 * moods at once, whatever she holds; where she sobs by the rhythm of `sobbing`, that pose stands by itself:
 *
 *   turnedMoods(['Babystndstp5normalfuirt', 'Babystndstp5normaltense'], holding(plate));
 *   pose('Babystndstp5sobbingfuirt', turned, sobbing, holding(plate));
 */
import { swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Move } from '../../library/place.ts';
import { pose } from '../../library/pose.ts';
import { farTo, nearTo, type Turned, turned } from './turned.ts';

/** She looks with these eyes. */
const eyes = (far: ClipName, near: ClipName) => ({ farEye: swap(far), nearEye: swap(near) });

/** Out on one frame, home on the other, all together. */
const swing = (out: number, home: number, moves: Partial<Record<keyof NonNullable<Turned['move']>, Move>>) =>
  Object.fromEntries(
    Object.entries(moves).map(([part, move]) => [part, { [out]: move, [home]: {} }]),
  ) as Turned['move'];

/** She sways, and her arms with her. */
export const calm = {
  frames: 24,
  move: swing(11, 23, { head: { turn: 2.2 }, body: { dy: -1 }, wholeNear: { turn: -1.5 }, wholeFar: { turn: 2 } }),
} satisfies Turned;

/** She lifts her head and draws breath. */
const lift = swing(12, 24, {
  head: { turn: 1.2, dy: -1.2 },
  body: { dy: -1.9 },
  wholeNear: { turn: -2 },
  wholeFar: { turn: 2 },
});
const watching = {
  frames: 25,
  show: { ...eyes('Eyebkinkwatch', 'Eyeblinkwacth1'), mouth: 1 },
  rest: { mouth: { grow: 0.5 } },
  move: lift,
} satisfies Turned;
export const fretting = {
  frames: 25,
  show: { ...eyes('Eyebkinkwatchtense', 'Eyeblinkwacthtense1'), mouth: 3 },
  move: lift,
} satisfies Turned;

/** Her shoulders heave. */
export const sobbing = {
  frames: 20,
  show: { ...eyes('Eyebkinksobbing', 'Eyeblinksobbing1'), mouth: 3 },
  rest: { mouth: { scale: [1.455, 1.278] } },
  move: swing(9, 19, {
    head: { turn: 2.5, dy: -1 },
    mouth: { scale: [1.455, 1.09] },
    body: { dy: -2.6 },
    wholeNear: { turn: -4 },
    wholeFar: { turn: 4 },
  }),
} satisfies Turned;

/** She bounces, her hands up. */
export const laughing = (out = 6) =>
  ({
    frames: 2 * out + 1,
    show: { mouth: 1 },
    move: {
      ...swing(out, 2 * out, { head: { turn: 3.2 }, body: { dy: -3.6 } }),
      ...nearTo({ 0: [82, 52], [out]: [84, 40], [2 * out]: [82, 52] }),
      ...farTo({ 0: [-86, 52], [out]: [-84, 40], [2 * out]: [-86, 52] }),
    },
  }) satisfies Turned;

/** Both fists rub her eyes. */
const crying = {
  frames: 9,
  show: { ...eyes('Eye02copy', 'Eye01copy'), mouth: 2, nearHand: 1, farHand: 1, farForearm: 3 },
  move: {
    ...nearTo({ 0: [52, 0], 4: [40, -6], 8: [52, 0] }),
    ...farTo({ 0: [-70, 0], 4: [-60, -6], 8: [-70, 0] }),
    ...swing(4, 8, { head: { turn: 3.1 }, body: { dy: -1.6 } }),
  },
  front: ['near', 'far'],
} satisfies Turned;

/** Her hands meet before her chest. */
const clapping = {
  frames: 11,
  show: { mouth: 5, nearHand: 9, farHand: 5 },
  move: {
    ...nearTo({ 0: [44, 80], 5: [20, 60], 10: [44, 80] }),
    ...farTo({ 0: [-42, 78], 5: [-28, 59], 10: [-42, 78] }),
    ...swing(5, 10, { head: { turn: 4.2 }, body: { dy: -1.3 } }),
  },
  front: ['near', 'far'],
} satisfies Turned;

/** How else she waits in one place: `waits('R', atTill)`. */
export function waits(place: '' | 'L' | 'R', ...how: Turned[]): void {
  const ways = { watch: watching, tense: fretting, sob: sobbing, cry: crying, clap: clapping };
  for (const mood of Object.keys(ways) as (keyof typeof ways)[]) {
    pose(`Babystndstp5${mood}${place}`, turned, ways[mood], ...how);
  }
}

const faces: Turned[] = [{}, { show: fretting.show }, { show: sobbing.show }];

/** Calm, tense and sobbing, all in the calm rhythm; two names are calm and tense. */
export function turnedMoods(names: readonly ClipName[], ...how: Turned[]): void {
  names.forEach((name, i) => void pose(name, turned, calm, faces[i] ?? {}, ...how));
}
