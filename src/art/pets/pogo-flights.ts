/** Pogo comes flying to the table, and leaves it when he has had enough. */
import { game, level5, setHintPos, showHint, stop } from '../../game/story.ts';
import { at, clip, loopFrom } from '../../library/clips.ts';
import type { Move } from '../../library/place.ts';

/** Where he sits on the stage, and how much smaller he is there. */
const SEAT = { x: 258.7, y: 358.9, scale: 0.775 };

/** A place on the stage, seen from his seat; there he looks to the right, his beak so many degrees up. */
const toRight = (x: number, y: number, up = 0): Move => ({
  x: (SEAT.x - x) / SEAT.scale,
  y: (y - SEAT.y) / SEAT.scale,
  turn: up,
});
const toLeft = (x: number, y: number, up = 0): Move => ({ ...toRight(x, y, -up), mirror: true });

clip(
  'birdflytodog_step01',
  {
    pogo: at('birdtodog_step01', 0, 0, {
      pivot: [-3, -10],
      on: '0-71',
      show: loopFrom(0),
      move: {
        0: { ...toLeft(830, -83, -25), scale: 0.731 },
        11: toLeft(640, 130),
        18: toLeft(525, 194, 20),
        23: toLeft(400, 180, 35),
        32: toLeft(207, 116),
        33: { ...toRight(207, 119, -60), jump: true },
        45: toRight(145, 283, -60),
        50: toRight(183, 357, -20),
        55: toRight(259, 338),
        63: toRight(277, 268),
        71: toRight(276, 351),
      },
    }),
  },
  {
    frames: 73,
    end() {
      stop('flySND');
      showHint('h_banana');
      game.responseTime = 0;
      setHintPos(235, 200);
      level5.send('bird', 'normal');
    },
  },
);

clip(
  'birdflytogoaway',
  {
    sobs: at('sobbingtodog', 0, 0, { on: '0-0' }),
    pogo: at('birdtodog_step01_1', 0, 0, {
      pivot: [-3, -10],
      on: '1-41',
      show: loopFrom(6),
      move: {
        1: { ...toRight(276, 351), jump: true },
        9: toRight(277, 268, 6),
        17: toRight(387, 141, 13),
        41: toRight(905, -89, 20),
      },
    }),
  },
  {
    frames: 43,
    end() {
      stop('flySND');
      level5.send('bird', 'blank');
    },
  },
);
