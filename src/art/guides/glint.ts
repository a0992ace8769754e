/** A star of light that flashes up and is gone after six frames: `glint1: glint(-34, -44, 1, 3)`. */
import { type At, drawing } from '../../library/clips.ts';

export const glint = (x: number, y: number, size: number, first: number): At =>
  drawing(
    x,
    y,
    {
      path: 'M0 -10Q1.2 -1.2 10 0Q1.2 1.2 0 10Q-1.2 1.2 -10 0Q-1.2 -1.2 0 -10Z',
      fill: '#fff7d6',
      stroke: '#f5b547',
      width: 1.6,
    },
    {
      on: `${first}-${first + 5}`,
      move: {
        [first]: { scale: 0, jump: true },
        [first + 2]: { scale: size, turn: 30 },
        [first + 5]: { scale: 0, turn: 60 },
      },
    },
  );
