/** How Ninu waits: calm, watching, fretting, sobbing. In each she breathes. */
import { at, clip, holder, swap } from '../../library/clips.ts';
import type { Move } from '../../library/place.ts';
import { pose } from '../../library/pose.ts';
import { stop } from '../../library/sounding.ts';
import { front } from './front.ts';
import { calm, moods, tense } from './waiting.ts';

moods(['NI_Normalbagcopy', 'NI_tensebagcopy', 'NI_sobbagcopy']);
/** All eyes, her lips a little apart. */
pose('NI_watchbagcopy', front, tense(), {
  show: { eyes: swap('NIeyewatch'), mouth: 7 },
  rest: { mouth: { grow: 0.5, dy: -1 } },
});

/** The states that she has at the worktable and at the counter, in this order, before all that she does there. */
export const feels = {
  normal: 'NI_Normalbagcopy',
  laugh: 'NI_Laughcopy2',
  clap: 'NI_clap',
  watch: 'NI_watchbagcopy',
  tense: 'NI_tensebagcopy',
  sobbing: 'NI_sobbagcopy',
} as const;

/** She looks up at her grandmother, and listens. */
pose('NI_Normallookmomcopy', front, calm(), {
  show: { eyes: swap('NIeyethinkcopy') },
  stops: [0],
  scripts: { 0: () => stop('laughSND') },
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
  move: { head: { 12: { turn: 2.7 }, 24: {} }, body: { 12: { dy: -1.1 }, 24: {} } },
});

/** Two heart balloons rise, each swaying on its own path, grow, and fade. */
const rising = (begin: number, side: number, stops: [frame: number, size: number, alpha: number][]) => {
  const way: Record<number, Move> = { [begin]: { scale: [0.145, 0.111], jump: true } };
  stops.forEach(([frame, size, alpha], i) => {
    const up = (frame - begin) / (82 - begin);
    const bend = 190 * side * up * (1 - up);
    const turn = i % 2 ? 9 : -9;
    way[frame] = { x: 160 * up + 0.84 * bend, y: -244 * up + 0.55 * bend, scale: [size, 0.78 * size], turn, alpha };
  });
  way[82] = { x: 160, y: -244, scale: [0.14, 0.11], alpha: 0 };
  return way;
};
const large = rising(0, -1, [
  [20, 0.26, 1],
  [43, 0.42, 1],
  [62, 0.28, 0.512],
]);
const small = rising(10, 1, [
  [31, 0.26, 1],
  [51, 0.28, 1],
  [69, 0.28, 0.512],
]);
clip(
  'Heart001',
  { large: at('Mc_Baloon11', 0, 0, { move: large }), small: at('Mc_Baloon11', 0, 0, { on: '10-82', move: small }) },
  { frames: 83 },
);
holder('Mc_Baloon11', at('_301', -93, -98));
