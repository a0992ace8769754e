/** How the grandparents come and go: a few quick steps, leaning forward, and a stop that rocks them back. */
import type { Move, Times } from '../../library/place.ts';

/** One foot after the other, in six frames. They touch the ground for one frame only: so fast, they would slide on it. */
export function steps(size: number, first: boolean): Times<Move> {
  const [lifted, reaches] = [
    { dx: -9 * size, dy: -9 },
    { dx: -15 * size, dy: -5 },
  ];
  const [pushes, leaves] = [
    { dx: 9 * size, dy: -3 },
    { dx: 14 * size, dy: -8 },
  ];
  return first
    ? { 1: lifted, 2: reaches, 3: {}, 4: pushes, 5: leaves }
    : { 1: pushes, 2: leaves, 3: {}, 4: lifted, 5: reaches };
}

/** Up and down with each step, three frames long, and the arms swing. */
const body: Times<Move> = Object.fromEntries(
  Array.from({ length: 10 }, (_, frame) => [frame, { dy: frame % 3 ? -6 : 0, turn: [0, -2, -2, 0, 2, 2][frame % 6] }]),
);
const arms: Times<Move> = { 1: { turn: 14 }, 4: { turn: -14 }, 7: { turn: 10 }, 9: { turn: -6 } };

/** From `far` away, ever slower. The last frame is never seen: the next pose, which is upright, takes its place. */
export function hurriesIn(far: number) {
  const ahead = -Math.sign(far);
  const all: Times<Move> = {
    0: { dx: far, turn: 9 * ahead },
    3: { dx: 0.44 * far, turn: 8 * ahead },
    6: { dx: 0.11 * far, turn: 3 * ahead },
    8: { dx: 0.01 * far, turn: -4 * ahead },
    9: { turn: -4 * ahead },
  };
  return { all, body, arms };
}

/** Until they are `far` away, ever faster. */
export function hurriesOff(far: number) {
  const ahead = Math.sign(far);
  const all: Times<Move> = {
    2: { dx: 0.08 * far, turn: 6 * ahead },
    5: { dx: 0.42 * far, turn: 9 * ahead },
    9: { dx: far, turn: 9 * ahead },
  };
  return { all, body, arms };
}
