/** What Pogo's meal needs: the foot that holds a chilli, and how hot that is. */
import { type At, at, drawing, type How, oval, picker } from '../../library/clips.ts';

const foot = at('_353', 0, 0, { scale: 0.83, pivot: [10.5, 7.5] });
const chilli = (x: number, how?: How) => at('_284', x, -4, { scale: 0.58, turn: -162, pivot: [44, 28], ...how });
/** Where his beak has been, from one side of the pod to the other. */
const bite = `M-12.4 -11.4${'a2.4 2.4 0 0 0 3.2 -2.9'.repeat(2)}`;
/** Whole, only its middle, which ends in his foot, eaten. */
picker(
  'bird_feetcopy',
  3,
  {
    0: [foot, chilli(-3, { as: 'chilli' })],
    1: [
      foot,
      drawing(
        0,
        0,
        { path: bite, stroke: '#ffc9b0', width: 3 },
        { path: bite, stroke: '#9e2832', width: 1.2 },
        { mask: 'middle' },
      ),
      chilli(-7, { mask: 'middle', as: 'bitten' }),
    ],
    2: foot,
  },
  { masks: { middle: `${bite}Q4.6 -12 8 0H-7.6Z` } },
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
