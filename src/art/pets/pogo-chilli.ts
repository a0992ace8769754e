/** What Pogo's meal needs: the foot that holds a chilli, and how hot that is. */
import { type At, at, but, drawing, type How, oval, picker } from '../../library/clips.ts';

const foot = at('_353', 0, 0, { scale: 0.83, pivot: [10.5, 7.5] });
const chilli = at('_284', -3, -4, { scale: 0.58, turn: -162, pivot: [44, 28] });

/** Whole, bitten, eaten. */
picker(
  'bird_feetcopy',
  3,
  { 0: [foot, chilli], 1: [foot, but(chilli, { mask: 'left', as: 'bitten' })], 2: foot },
  { masks: { left: 'M-22 -2 C-17 -1 -15 -5 -17 -9 C-11 -8 -9 -11 -10 -15 C-5 -12 0 -13 3 -17 L9 5 H-16 Z' } },
);

/** A red glow on his face. */
export const heat = (x: number, y: number, how: How): At =>
  drawing(
    x,
    y,
    {
      path: oval(0, 0, 34),
      fill: {
        from: [0, 0, 0],
        to: [0, 0, 34],
        stops: [
          [0, 'rgba(238,81,72,0.85)'],
          [0.55, 'rgba(242,96,63,0.5)'],
          [1, 'rgba(255,157,77,0)'],
        ],
      },
    },
    how,
  );

/** Steam rises from him for 17 ticks, and drifts aside. */
export const steam = (start: number, x: number, y: number, aside: number): At =>
  at('nbjh', x, y, {
    on: `${start}-${start + 16}`,
    move: {
      [start]: { grow: 0.15, jump: true },
      [start + 6]: { grow: 0.6, dx: aside * 0.6, dy: -14, ease: 1 },
      [start + 16]: { grow: 0.85, dx: aside, dy: -32, alpha: 0 },
    },
  });

/** A little flame, puffed up. */
export const flame = (start: number, x: number, y: number): At =>
  drawing(
    x,
    y,
    {
      path: 'M0 0C-14 0 -19 -12 -13 -24C-11 -19 -9 -18 -7 -20C-9 -34 -2 -44 7 -50C4 -38 17 -28 15 -12C14 -4 8 0 0 0Z',
      fill: '#ee5148',
      stroke: '#cc363c',
      width: 2,
    },
    {
      path: 'M1 -2C-7 -2 -10 -9 -6 -17C-4 -14 -2 -15 -1 -18C-1 -24 2 -28 5 -31C5 -23 11 -18 9 -10C8 -5 5 -2 1 -2Z',
      fill: '#ffd463',
    },
    {
      on: `${start}-${start + 8}`,
      turn: 6,
      move: {
        [start]: { grow: 0.2, jump: true },
        [start + 2]: { grow: 1.05, ease: 1 },
        [start + 4]: { grow: 0.95, turn: 8 },
        [start + 6]: { grow: 1, dy: -4 },
        [start + 8]: { grow: 0.4, dy: -30, alpha: 0 },
      },
    },
  );
