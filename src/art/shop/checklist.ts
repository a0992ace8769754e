/** The shopping list: it slides in when a shelf opens, and ticks what lies in the trolley. */
import { at, clip, drawing, middle, on, type Things } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { play } from '../../library/sounding.ts';
import { words } from '../../library/words.ts';
import { sizeOf } from './goods.ts';

clip(
  'MC_CheckList',
  {
    inchk: at('MC_CheckList_in', -18, -15.3, {
      scale: 0.866,
      alpha: 0,
      on: '0-23',
      // It fades where it stops short of the edge.
      move: {
        3: { x: -66.5, alpha: 1 },
        '11-12': { x: -196, alpha: 1 },
        13: { x: -218, alpha: 1, jump: true },
        20: { x: -78, alpha: 1 },
        23: {},
      },
    }),
  },
  {
    frames: 26,
    labels: { end: 12, goback: 13, blank: 25 },
    stops: [0],
    ends: [12, 24],
  },
);

/**
 * Who can't read finds everything by its picture: as large as fits, its box beside it, its name below.
 * The words are for whoever reads along.
 */
function entry(box: string, symbol: ClipName, good: ClipName, name: string, high: number, how: Place): Things {
  const { x = 12, y, boxX = -79, boxSize = 1.6, turn = 0, size = 18 } = how;
  const below = turn ? high * 0.34 : high / 2;
  return {
    [box]: at(symbol, boxX, y - 10 * boxSize, { scale: boxSize }),
    [good]: at(good, x, y, { scale: high / sizeOf(good)[1], turn }),
    [`${good} name`]: words(name, x, y + below + 12, { size }),
  };
}
interface Place {
  x?: number;
  y: number;
  boxX?: number;
  boxSize?: number;
  turn?: number;
  /** Of the words. */
  size?: number;
}
// Two columns, one half a step below the other.
const left = (y: number) => ({ x: -44, y, boxX: -90, boxSize: 1.25, size: 15 });
const right = (y: number) => ({ x: 12, y, boxX: 56, boxSize: 1.25, size: 15 });

clip(
  'MC_CheckList_in',
  {
    ...on('0', {
      ...entry('chk_butter', 'done', 'buttercopy2', 'butter', 68, { y: -122 }),
      ...entry('chk_cheddar', 'done', 'gratedcheddar', 'cheddar', 88, { y: 5 }),
      ...entry('chk_ham', 'done', 'sliceham', 'ham', 86, { y: 139 }),
    }),
    ...on('1', {
      ...entry('chk_bread', 'done_1', 'breadbox', 'bread', 46, { y: -120 }),
      ...entry('chk_corn', 'done_1', 'cornkernels', 'corn', 104, { y: 8 }),
      ...entry('chk_egg', 'done_1', 'eggstand', 'eggs', 36, { y: 144 }),
    }),
    ...on('2', {
      ...entry('chk_apple', 'done_2', 'applepaking', 'apples', 68, left(-140)),
      ...entry('chk_kiwi', 'done_2', 'kivipaket', 'kiwis', 62, right(-84)),
      ...entry('chk_rockmelon', 'done_2', 'rockmelona', 'melon', 58, left(-22)),
      ...entry('chk_watermelon', 'done_2', 'watermelon', 'watermelon', 64, { ...right(30), turn: 90 }),
      ...entry('chk_carrot', 'done_2', 'carrotp', 'carrots', 64, left(106)),
      ...entry('chk_chilli', 'done_2', 'chillybunch', 'chillies', 68, right(156)),
    }),
    ...on('3', {
      ...entry('chk_pan1', 'done_3', 'bakingsheet', 'baking sheet', 38, { y: -84 }),
      ...entry('chk_whisk1', 'done_3copy', 'Whisk', 'whisk', 120, { y: 80, turn: 52 }),
    }),
    paper: at('patchh'),
  },
  { frames: 4, labels: { dairy: 0, food: 1, fruit: 2, utensil: 3 }, stops: [0] },
);

const box = middle('_215', 0, 0, { scale: 0.297 });
const inner = drawing(0, 0, {
  path: 'M-4 -6.5H4Q7 -6.5 7 -3.5V3.5Q7 6.5 4 6.5H-4Q-7 6.5 -7 3.5V-3.5Q-7 -6.5 -4 -6.5Z',
  fill: '#ece7e4',
  stroke: '#c9bfbd',
  width: 0.6,
});
/** It reaches out of its box. */
const tick = (mark: ClipName) => at(mark, 6.5, -2, { scale: [1.3, 1.7] });

clip(
  'done_2',
  { ...on('1', { tick: tick('Symbol20'), inner }), box },
  { frames: 2, stops: [0, 1], scripts: { 1: () => void play('tick') } },
);
clip('done_3', { tickpan1: tick('Symbol20'), inner, box }, { labels: { pann1: 0 }, stops: [0] });
clip('done_3copy', { tickpan2: tick('Symbol20copy'), inner, box }, { labels: { pann1: 0 }, stops: [0] });
