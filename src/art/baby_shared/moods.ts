/** How Ninu waits: calm, watching, fretting, sobbing. Each breathes, out and back. */
import { at, clip, holder, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { front } from './front.ts';

pose('NI_Normalbagcopy', front, {
  frames: 25,
  move: { head: { 12: { turn: 2.7 }, 24: {} }, body: { 12: { dy: -1.2 }, 24: {} } },
});

/** The whole upper body rises with the breath, the head a little more. */
const breath = { head: { 12: { turn: -0.7 }, 24: {} }, body: { 12: { dy: -2.5 }, 24: {} } };

pose('NI_watchbagcopy', front, {
  frames: 25,
  show: { eyes: swap('NIeyewatch'), mouth: 7 },
  move: breath,
  front: ['head'],
});

pose('NI_tensebagcopy', front, {
  frames: 25,
  show: { eyes: swap('NIeyetense_1'), mouth: 0 },
  move: breath,
  front: ['head'],
});

pose('NI_sobbagcopy', front, {
  frames: 20,
  show: { eyes: swap('NIeyesob_1'), mouth: 0 },
  move: {
    head: { 9: { turn: -0.7, dy: -2.3 }, 19: {} },
    body: { 9: { dy: -2.5 }, 19: {} },
    mouth: { 9: { scale: [1.01, 0.87] }, 19: {} },
  },
  front: ['head'],
});

/** Arms folded, a finger tapping. */
holder('Symbol106', at('_98', -19.7, -14.1, { scale: 1.19 }));
clip(
  'Symbol107',
  {
    finger: at('_93', -16, -8, { scale: 0.4, move: { 3: { turn: 14 }, 7: { turn: 14 }, 13: {} } }),
    hand: at('_211', -19.7, 35.9, { scale: 1.19, turn: -90 }),
  },
  { frames: 14 },
);
pose('NI_waitcopy', front, {
  frames: 25,
  show: { eyes: swap('NIeyewatch') },
  without: ['handL', 'handR'],
  rest: { left: { turn: -90 }, right: { turn: 90 } },
  add: {
    hand: at('Symbol106', -20, 72, { turn: -90, move: { 12: { turn: 6 }, 24: {} } }),
    tapping: at('Symbol107', 22, 76, { turn: 90 }),
  },
  move: { head: { 12: { turn: 2.7 }, 24: {} }, body: { 12: { dy: -1.2 }, 24: {} } },
});

/** Two heart balloons rise, grow, and fade. */
const rise = (start: number, ...stops: [frame: number, size: number, alpha: number][]) => ({
  [start]: { scale: [0.145, 0.111], jump: true } as const,
  ...Object.fromEntries(
    stops.map(([frame, size, alpha], i) => {
      const way = (frame - start) / (82 - start);
      return [
        frame,
        { x: 160 * way + (i % 2 ? 18 : -14), y: -244 * way, scale: [size, size * 0.78], turn: i % 2 ? 8 : -8, alpha },
      ];
    }),
  ),
  82: { x: 160, y: -244, scale: [0.14, 0.11], alpha: 0 } as const,
});
clip(
  'Heart001',
  {
    first: at('Mc_Baloon11', 0, 0, { move: rise(0, [20, 0.26, 1], [43, 0.42, 1], [62, 0.28, 0.512]) }),
    second: at('Mc_Baloon11', 0, 0, { on: '10-82', move: rise(10, [31, 0.26, 1], [51, 0.28, 1], [69, 0.28, 0.512]) }),
  },
  { frames: 83 },
);
holder('Mc_Baloon11', at('_301', -93, -98));
