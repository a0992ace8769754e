/** Whisking: arrows show how, the whisk goes round, and eggs and food turn into batter. */
import { type At, at, but, clip, drawing, holder, loopFrom, middle, unseen } from '../../library/clips.ts';
import type { Move, Times } from '../../library/place.ts';
import { food } from './bowl.ts';

holder('Whiskcopy2_1', at('_299', -20.5, -40.5));

/** Turned over every three frames, it looks stirred. */
clip(
  'hfhfghh',
  {
    batter: at('Bitmap', 53.6, -25, {
      scale: [0.401, 0.396],
      mirror: true,
      move: { 3: { x: -54, mirror: false, jump: true } },
    }),
  },
  { frames: 6 },
);

/** All that is in the bowl sinks into the batter. */
const sinks = (thing: At): At => ({
  ...but(thing, { on: '0-18', move: { 6: {}, 18: { dy: 8, grow: 0.5, alpha: 0 } } }),
  x: thing.x + 0.4,
  y: thing.y - 3.2,
});
clip(
  'purrycopy',
  {
    eggs: sinks(at('eaggg', -4.1, 1.4)),
    batter: at('hfhfghh', -0.3, 6.8, {
      scale: 0.769,
      alpha: 0,
      // In the end it lies as it lies at rest.
      show: loopFrom(4),
      move: { 16: { y: -9.3, scale: 1, alpha: 1 } },
    }),
    ham: sinks(food.ham),
    onion: sinks(food.onion),
    cheese: sinks(food.cheese),
    corn: sinks(food.corn),
  },
  {
    frames: 20,
    stops: [0],
    end: true,
  },
);

/** Once round in the bowl: left, behind, right, in front. */
const ROUND = [
  [0.8, -0.1],
  [-12.2, -0.8],
  [-24.6, -4.8],
  [-14.3, -10.7],
  [-1, -11.7],
  [12.2, -11],
  [24.7, -7.4],
  [15.1, -1.2],
  [1.7, 0],
] as const;
clip(
  'wisky',
  {
    whisk: at('Whiskcopy2_1', 0.8, -0.1, {
      move: Object.fromEntries(ROUND.map(([x, y], i) => [2 * i, { x, y }])),
    }),
  },
  {
    frames: 17,
    labels: { left: 4, behind: 8, right: 12 },
    stops: [0],
    scripts: { 16: clip => clip.playFrom(1) },
  },
);

/** Once round the bowl, clockwise from behind. */
const round = (stand: (angle: number) => Move, ahead = 0): Times<Move> =>
  Object.fromEntries(Array.from({ length: 32 }, (_, frame) => [frame, stand(2 * Math.PI * (frame / 31 + ahead))]));
/** It points where it runs: a picture that turned, laid flat, would lose its head. */
const arrow = (ahead: number) => {
  const runs = round(angle => {
    const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
    const turn = (Math.atan2(33 * sin, 72 * cos) * 180) / Math.PI;
    return { x: 72 * sin, y: -33 * cos, turn, grow: 1 - 0.15 * cos };
  }, ahead);
  return middle('_310pngcopy', 0, 0, { scale: 0.5, move: runs });
};
/** The last one follows the hand. */
clip('roundarrow1', { first: arrow(0.21), second: arrow(0.55), last: arrow(0.88) }, { frames: 32 });

/** The bowl shows it in its mirror, and lays it flat: so it is drawn tall. Its fingertip is on the origin. */
holder('roundarrowhand', at('_312pngcopy', -118.1, -263, { scale: [1.56, 4.75] }));
const hand = round(angle => ({ x: -146 * Math.sin(angle), y: -204 * Math.cos(angle) }));
/**
 * Together the zones are the whole bowl and the whisk's handle: behind, to the right and left. Where the handle is, the one
 * behind is narrow: so a finger that stirs at the handle reaches the other two as well.
 */
clip(
  'roundarrow',
  {
    hit1: drawing(0, -225, { path: 'M-18 -225H18V90H162V225H-162V90H-18Z', fill: unseen }),
    hit2: at('hit', -81, 28, { scale: [0.435, 2.054] }),
    hit3: at('hit', 81, 28, { scale: [0.435, 2.054] }),
    hand: at('roundarrowhand', 0, 0, { move: hand }),
  },
  { frames: 32 },
);
