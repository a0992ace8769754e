/** The shopping list: it slides in when a shelf opens, and ticks what lies in the trolley. */
import { at, clip, drawing, holder, middle, on } from '../../library/clips.ts';
import { hasOwnTick, listBoxes, rows, type Section } from '../../library/goods.ts';
import type { ClipName } from '../../library/names.ts';
import { play } from '../../library/sounding.ts';
import { words } from '../../library/words.ts';
import { sizeOf } from './goods.ts';

holder('Symbol20', middle('Bitmap34'));
holder('patchh', at('_214', -105, -224, { scale: [0.833, 1] }));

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

const PAGES: readonly Section[] = ['dairysec', 'foodsec', 'fruitsec', 'utensilsec'];
/** Of two columns one stands half a step below the other. */
const COLUMNS = {
  left: { x: -44, boxX: -90, boxSize: 1.25, size: 15 },
  right: { x: 12, boxX: 56, boxSize: 1.25, size: 15 },
  whole: { x: 12, boxX: -79, boxSize: 1.6, size: 18 },
};
/** On tablets, where all that keeps its shape is wider, the paper has no room for that. */
const onPaper = { stretches: 'on tablets' } as const;
/**
 * A child who can't read finds everything by its picture: as large as fits, its box beside it, its name below.
 * The words are for grown-ups who read along.
 */
const entries = rows.flatMap(([good, { section, thing, list }]) => {
  const { name, high, y, turn = 0, column = 'whole' } = list;
  const { x, boxX, boxSize, size } = COLUMNS[column];
  const box = hasOwnTick(good) ? (`chk_${good}1` as const) : (`chk_${good}` as const);
  const below = turn ? high * 0.34 : high / 2;
  const things = {
    [box]: at(listBoxes[box], boxX, y - 10 * boxSize, { ...onPaper, scale: boxSize }),
    [thing]: at(thing, x, y, { ...onPaper, scale: high / sizeOf(thing)[1], turn }),
    [`${thing} name`]: words(name, x, y + below + 12, { ...onPaper, size }),
  };
  return Object.entries(on(`${PAGES.indexOf(section)}`, things));
});

clip(
  'MC_CheckList_in',
  { ...Object.fromEntries(entries), paper: at('patchh') },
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
  { frames: 2, labels: { ticked: 1 }, stops: [0, 1], scripts: { 1: () => void play('tick') } },
);
clip('done_3', { tickpan1: tick('Symbol20'), inner, box }, { labels: { pann1: 0 }, stops: [0] });
clip('done_3copy', { tickpan2: tick('Symbol20copy'), inner, box }, { labels: { pann1: 0 }, stops: [0] });
