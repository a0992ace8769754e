/** Pogo comes flying to the table, and leaves it when he has had enough. */
import { at, but, clip, from, loopFrom, swap } from '../../library/clips.ts';
import type { Move } from '../../library/place.ts';
import { figure } from '../../library/pose.ts';
import { lands, perched, turns } from './pogo.ts';
import { shadow, spread } from './pogo-parts.ts';

/** Where he sits on the stage, and how much smaller he is there. */
export const SEAT = { x: 258.7, y: 358.9, scale: 0.775 };

/** A place on the stage, seen from his seat; there he looks to the right, his beak raised by `up` degrees. */
const toRight = (x: number, y: number, up = 0): Move => ({
  x: (SEAT.x - x) / SEAT.scale,
  y: (y - SEAT.y) / SEAT.scale,
  turn: up,
});
const toLeft = (x: number, y: number, up = 0): Move => ({ ...toRight(x, y, -up), mirror: true });

/** His way is as long as the stage is wide, but he keeps his shape. */
const flies = { stretches: false };

/** His belly after the meal. */
const FULL = { scale: [1.1, 1.06] } as const;

/** Down over the rabbit's place, up over Ninu's head, round, and fluttering down to his seat. */
clip(
  'birdflytodog_step01',
  {
    pogo: at('birdtodog_step01_1', 0, 0, {
      ...flies,
      on: '0-54',
      show: { 0: loopFrom(3), 29: swap(turns, from(0)), 37: 0, 45: loopFrom(1) },
      move: {
        0: { ...toLeft(830, -83, -25), scale: 0.731 },
        6: { ...toLeft(735, 45, -30), scale: 0.78 },
        12: { ...toLeft(625, 150, -18), scale: 0.83 },
        18: { ...toLeft(525, 185, 6), scale: 0.88 },
        23: { ...toLeft(425, 130, 28), scale: 0.92 },
        28: { ...toLeft(285, 92, 22), scale: 0.96 },
        32: toLeft(200, 94),
        33: { ...toRight(186, 97), jump: true },
        37: toRight(158, 128, -40),
        41: toRight(150, 215, -84),
        46: toRight(156, 310, -70),
        50: toRight(183, 352, -30),
        54: toRight(240, 345, 20),
      },
    }),
    lands: at(lands, 0, 0, {
      ...flies,
      on: '55-71',
      show: from(0),
      move: {
        55: { ...toRight(240, 345, 20), jump: true },
        62: { ...toRight(262, 282), ease: 1 },
        69: { ...toRight(SEAT.x, SEAT.y) },
        71: toRight(SEAT.x, SEAT.y),
      },
    }),
    shadow: but(shadow, { on: '58-71', move: { 58: { alpha: 0, jump: true }, 62: { alpha: 0.2 }, 69: {} } }),
  },
  { frames: 73, end: true },
);

/** Two chillies weigh a lot: he has to flap hard. */
const lifts = figure(perched, spread('0-8', { 0: 'folded', 3: 1, 5: -0.8, 7: 1, 8: 0 }), {
  frames: 9,
  rest: { body: FULL },
  move: {
    trunk: { 0: {}, 2: { scale: [1.05, 0.92] }, 4: { turn: 6 }, 8: { turn: 10 } },
    leg: { 2: {}, 4: { turn: 12 }, 8: { turn: 20 } },
  },
});

clip(
  'birdflytogoaway',
  {
    sobs: at('sobbingtodog', 0, 0, { on: '0-0' }),
    lifts: at(lifts, 0, 0, {
      ...flies,
      on: '1-9',
      show: from(0),
      move: { 3: {}, 5: toRight(262, 322), 7: toRight(264, 326), 9: toRight(272, 276, 8) },
    }),
    shadow: but(shadow, { on: '0-8', move: { 3: {}, 9: { alpha: 0 } } }),
    pogo: at('birdtodog_step01_1', 0, 0, {
      scale: [1, 1.12],
      ...flies,
      on: '10-41',
      show: loopFrom(4),
      move: {
        // Each beat carries him up.
        10: { ...toRight(272, 276, 8), scale: 1, jump: true },
        15: toRight(284, 226, 8),
        20: toRight(345, 112, 24),
        24: toRight(440, 112, 6),
        28: toRight(545, 72, 24),
        32: toRight(650, 70, 6),
        41: toRight(905, -89, 20),
      },
    }),
  },
  { frames: 43, end: true },
);
