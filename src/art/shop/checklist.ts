/** The shopping list: it slides in when a shelf opens, ticks what lies in the trolley, and closes the shelf as it leaves. */
import { closeView, game, level2, play } from '../../game/story.ts';
import { type At, at, clip, drawing, middle, on, type Things } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { words } from '../../library/words.ts';
import { tall } from './goods.ts';

clip(
  'MC_CheckList',
  {
    inchk: at('MC_CheckList_in', -18, -15.3, {
      scale: 0.866,
      on: '0-23',
      move: { 11: { x: -196 }, 12: { x: -196 }, 13: { x: -218, jump: true }, 23: { x: -18 } },
    }),
  },
  {
    frames: 26,
    labels: { end: 12, goback: 13, blank: 25 },
    stops: [0, 12, 24],
    scripts: {
      12() {
        if (level2.find('zoomScreen')?.currentLabel === 'dairysec') game.openDoor = true;
        game.picked = true;
        game.ninuHintCalled = true;
      },
      24: closeView,
    },
  },
);

/** So large that a thumb's nail would fill it. */
const BOX = 1.5;

/** A good with its box and its name, so high, its middle on x, y. */
function entry(good: string, box: ClipName, name: string, picture: At, x: number, y: number, boxX: number): Things {
  return {
    [`chk_${good}`]: at(box, boxX, y - 34, { scale: BOX }),
    [good]: { ...picture, x, y },
    [`${good} name`]: words(name, x, y + 52, { size: 19 }),
  };
}
const big = (good: ClipName, high: number, how = {}) => at(good, 0, 0, { scale: high / tall(good), ...how });

clip(
  'MC_CheckList_in',
  {
    ...on('0', {
      ...entry('butter', 'done', 'butter', big('butter', 66), 4, -120, -80),
      ...entry('cheddar', 'done', 'cheddar', big('gratedcheddar', 78), 4, 8, -80),
      ...entry('ham', 'done', 'ham', big('sliceham', 76), 4, 134, -80),
    }),
    ...on('1', {
      ...entry('bread', 'done_1', 'bread', big('breadbox', 46), 4, -120, -80),
      ...entry('corn', 'done_1', 'corn', big('cornkernels', 84), 4, 8, -80),
      ...entry('egg', 'done_1', 'eggs', big('eggstand', 36), 4, 134, -80),
    }),
    ...on('2', {
      ...entry('apple', 'done_2', 'apples', big('applepaking', 76), -52, -142, -92),
      ...entry('kiwi', 'done_2', 'kiwis', big('kivipaket', 70), 28, -84, 62),
      ...entry('rockmelon', 'done_2', 'melon', big('rockmelona', 68), -52, -14, -92),
      ...entry('watermelon', 'done_2', 'watermelon', big('watermelon', 76, { turn: 90 }), 28, 44, 62),
      ...entry('carrot', 'done_2', 'carrots', big('carrotp', 76), -52, 114, -92),
      ...entry('chilli', 'done_2', 'chillies', big('chillybunch', 76), 28, 164, 62),
    }),
    ...on('3', {
      ...entry('pan1', 'done_3', 'pan', big('bakingsheet', 44), 4, -84, -80),
      ...entry('whisk1', 'done_3copy', 'whisk', big('Whisk', 100, { turn: 60 }), 4, 84, -80),
    }),
    paper: at('patchh'),
  },
  { frames: 4, labels: { dairy: 0, food: 1, fruit: 2, utensil: 3 }, stops: [0] },
);

const box = middle('_215', 0, 0, { scale: 0.297 });
const inner = drawing(0, 0, {
  path: 'M-4 -6.5H4Q7 -6.5 7 -3.5V3.5Q7 6.5 4 6.5H-4Q-7 6.5 -7 3.5V-3.5Q-7 -6.5 -4 -6.5Z',
  fill: '#e9e6e4',
  stroke: '#b9b0b4',
  width: 0.6,
});
const tick = (mark: ClipName) => at(mark, 6.5, -2);

clip(
  'done_2',
  { tick: { ...tick('Symbol20'), how: { on: '1' } }, inner: { ...inner, how: { on: '1' } }, box },
  { frames: 2, stops: [0, 1], scripts: { 1: () => void play('tick') } },
);
clip('done_3', { tickpan1: tick('Symbol20'), inner, box }, { labels: { pann1: 0 }, stops: [0] });
clip('done_3copy', { tickpan2: tick('Symbol20copy'), inner, box }, { labels: { pann1: 0 }, stops: [0] });
