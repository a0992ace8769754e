/** Ninu eats: quiches, each in two bites, and her fruit wand. */
import { at } from '../../library/clips.ts';
import type { Times } from '../../library/place.ts';
import { pose } from '../../library/pose.ts';
import { loop, play, stop } from '../../library/sounding.ts';
import { LEANS } from '../counter/skewer.ts';
import { front, leftTo, rightTo } from '../ninu/front.ts';
import { eats } from './eating.ts';

/** From her chin to her mouth, back, and up again for the rest. */
const holds = { wholeLeft: { turn: 4 }, left: { turn: -128 } };
const reaches = { wholeLeft: { dx: 12, dy: -6 }, left: { turn: -138, scale: [1, 1.25] } } as const;
pose('NI_eatquince', front, eats([0, 9, 15, 46], [46, 55, 61, 92]), {
  add: {
    bite: at('breadcopy3', -22, 22, { scale: 0.9, with: 'handL', on: '0-55', show: { 0: 0, 9: 1, 55: 2 } }),
  },
  show: { handL: { 0: 34, 61: 0 } },
  move: {
    wholeLeft: { 0: holds.wholeLeft, 9: reaches.wholeLeft, '15-46': holds.wholeLeft, 55: reaches.wholeLeft, 61: {} },
    left: { 0: holds.left, 9: reaches.left, '15-46': holds.left, 55: reaches.left, 61: {} },
  },
  front: ['left'],
  hushes: ['eatSND'],
  scripts: { 15: () => play('eatSound', 'eatSND'), 46: () => stop('eatSND'), 61: () => play('eatSound', 'eatSND') },
  end: () => stop('eatSND'),
});

/**
 * The wand's middle, how it leans, and how far from there the hand on the left holds it: she bites its end off
 * first, and then eats on from the side, like a cob.
 */
type Lies = readonly [x: number, y: number, leans: number, left: number];
const low: Lies = [-10, 64, 50, 2];
/** Above what is left of the fruit. */
const bitten: Lies = [-10, 64, 50, -27];
const turning: Lies = [6, 38, 32, -10];
const wand: Times<Lies> = {
  0: low,
  8: [15, 32, 50, -20],
  '15-56': bitten,
  60: turning,
  64: [-4, 6, 12, -48],
  67: turning,
  '71-103': low,
  // She lays it down.
  113: [-4, 150, 60, 2],
};
const along = <Stop>(stop: (lies: Lies) => Stop): Times<Stop> =>
  Object.fromEntries(Object.entries(wand).map(([frames, lies]) => [frames, stop(lies)]));
const on = ([x, y, leans]: Lies, far: number) => {
  const angle = (leans * Math.PI) / 180;
  return [x + far * Math.cos(angle), y + far * Math.sin(angle)] as const;
};
pose('NI_fruiteat', front, eats([0, 8, 15, 56], [56, 64, 71, 113]), {
  add: {
    wand: at('fruitstickdropcopy2', 0, 0, {
      below: 'handR',
      show: { 0: 0, 8: 1, 64: 2 },
      move: along(([x, y, leans]) => ({ x, y, turn: leans - LEANS })),
    }),
  },
  show: { handL: 30, handR: 10 },
  move: { ...leftTo(along(lies => on(lies, lies[3]))), ...rightTo(along(lies => on(lies, 54))) },
  front: ['left', 'right'],
  hushes: ['eatSND'],
  scripts: { 15: () => loop('eatSound', 'eatSND') },
  end: () => stop('eatSND'),
});
