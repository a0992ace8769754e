/** The shelves of the four sections, as full as they can be, and the sliding doors of the fridge. */
import { at, clip, type How, holder, middle, type Things } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { awning, crate, lace, shadows, stall, TIERS } from './furniture.ts';
import { BLUE, stands as placed } from './goods.ts';

holder('cccc', middle('Bitmap36'));
holder('glassslid', at('_238', -57, -232));

/** The goods keep their shape, the shelves don't. */
const stands: typeof placed = (name, x, y, how) => placed(name, x, y, { ...how, stretches: false });

/** The boards of the cabinets. */
const BOARDS = [-46.5, 1.2, 48.8, 96] as const;
const [FIRST, SECOND, THIRD, FOURTH] = BOARDS;

/** From the middle of a board to its end, and how much higher a thing looks that stands behind others. */
const [WIDE, BEHIND] = [68, 4];

/** Nobody sets things up dead straight: how much each of a row leans, and stands aside. */
const LEAN = [-1.8, 1.2, -0.4, 2, -1.2, 0.6, 1.6];
const ASIDE = [0, 0.8, -0.7, 0.4, -0.9, 0.6, 0];

/** Several of a kind side by side, the right ones in front. */
function row(
  word: string,
  good: ClipName,
  y: number,
  count: number,
  from: number,
  to: number,
  { turn = 0, colour, scale }: How = {},
): Things {
  const things = Array.from({ length: count }, (_, i) => {
    const x = from + ((to - from) * i) / (count - 1) + (ASIDE[i] ?? 0);
    return [`${word}${i + 1}`, stands(good, x, y, { turn: turn + (LEAN[i] ?? 0), colour, scale })];
  });
  return Object.fromEntries(things);
}

/**
 * As many as fit stand side by side at the front, each seen whole; the others peep out between them. Told by a
 * letter for each, from left to right: F at the front, b behind.
 */
function rank(word: string, good: ClipName, y: number, order: string): Things {
  const places = [...order].map((place, i) => ({ name: `${word}${i + 1}`, front: place === 'F', i }));
  const fronts = places.filter(({ front }) => front);
  const step = (2 * WIDE) / fronts.length;
  const stand = ({ name, front, i }: (typeof places)[number]) => {
    const before = fronts.filter(one => one.i < i).length;
    const x = step * (before + (front ? 0.5 : 0)) - WIDE;
    return [name, stands(good, x + (ASIDE[i] ?? 0), front ? y : y - BEHIND, { turn: LEAN[i] ?? 0 })];
  };
  const behind = places.filter(({ front }) => !front);
  return Object.fromEntries([...behind, ...fronts].map(stand));
}

/** One on another. */
const pile = (word: string, good: ClipName, x: number, y: number, count: number, step: number): Things =>
  Object.fromEntries(
    Array.from({ length: count }, (_, i) => [`${word}${i}`, stands(good, x + (ASIDE[i] ?? 0), y - i * step)]),
  );

/** Told from the back to the front. */
function shelf(name: ClipName, boards: readonly number[], back: Things, goods: Things): void {
  const all = { ...back, shadows: shadows(boards, WIDE), ...goods };
  clip(name, Object.fromEntries(Object.entries(all).reverse()));
}

const door = (pane: ClipName) => at(pane, -4.3, 1.9, { scale: [1.268, 1.005] });
shelf(
  'cuboadfront',
  BOARDS,
  { cabinet: at('cccc') },
  {
    ...rank('cheddar', 'gratedcheddar', FIRST, 'FbFFbF'),
    ...rank('ham', 'sliceham', SECOND, 'FFbFF'),
    ...row('lower', 'butter', THIRD, 5, -55, 53),
    ...row('middle', 'butter', THIRD - 11.5, 4, -42, 40),
    upper: stands('butter', -3, THIRD - 23),
    butter1: stands('buttercopy2', -30, THIRD - 23, { turn: -1.5 }),
    butter2: stands('buttercopy2', 25, THIRD - 23, { turn: 2 }),
    ...row('milk', 'milk', FOURTH, 6, -57, 57),
    door2: door('glassdoor'),
    door1: door('glassdoor1'),
  },
);

/** The cupboards are the fridge's cabinet in the colours that they have on the shop floor. */
const cupboard = (hue: number, saturation: number): Things => ({
  cabinet: at('cccc', 0, 0, { colour: { hue, saturation } }),
  lace: lace([FIRST, SECOND, THIRD]),
});

shelf('cuboadfrontutensil', BOARDS, cupboard(168, 12), {
  ...row('spoon', 'spoon', FIRST - 2, 6, -57, -13),
  spoons: crate(-35, FIRST, '#ffe9a0', '#fbc95c', '#cc8a2e'),
  ...row('knife', 'kniva', FIRST - 2, 6, 13, 57),
  knives: crate(35, FIRST, '#9be3d6', '#56c2b6', '#25827e'),
  behind: stands('cghjncgcgh', -44.4, SECOND, { turn: 1.2, colour: { hue: 58 } }),
  ...row('whiteplate', 'cghjncgcgh', SECOND, 6, -55, -6),
  blueplate6: stands('cghjncgcgh', 56, SECOND, { turn: 3, ...BLUE }),
  ...row('blueplate', 'cghjncgcgh', SECOND, 5, 5, 52, BLUE),
  ...row('whisk', 'Whisk', THIRD, 6, -59, 53, { turn: 6.2, scale: [1.3, 1.06] }),
  ...pile('tin', 'muffinpans', -36, FOURTH, 2, 5),
  sheet: stands('muffinpans', -35, FOURTH - 10, { turn: -1.5 }),
  ...pile('tray', 'bakingsheet', 36, FOURTH, 3, 6),
  pan: stands('bakingsheet', 36, FOURTH - 18, { turn: 1.5 }),
});

shelf('cuboadfrontcopy', BOARDS, cupboard(-75, -20), {
  ...rank('corn', 'cornkernels', FIRST, 'FbFFbF'),
  ...rank('loaf', 'breadbox', SECOND, 'FbFbF'),
  ...rank('bread', 'breadbox', SECOND - 17, 'FbFbF'),
  ...rank('flour', 'fertilizer', THIRD, 'FbFbFbF'),
  ...pile('left', 'eggstand', -35, FOURTH, 3, 6.5),
  egg1: stands('eggstand', -35, FOURTH - 19.5, { turn: 1 }),
  ...pile('right', 'eggstand', 35, FOURTH, 3, 6.5),
  egg2: stands('eggstand', 35, FOURTH - 19.5, { turn: -1 }),
});

const [top, second, third, bottom] = TIERS;
shelf(
  'fruitstall',
  TIERS,
  { stall },
  {
    sack: stands('potatob', -66, top, { turn: -2 }),
    ...row('tomatoes', 'tomatobunch', top, 3, 7, 29),
    ...row('onions', 'Onionpaket', top, 2, 58, 75),
    chilli: stands('chillybunch', -25, top, { turn: 2 }),
    brindgal: stands('vang', -63, second, { turn: -4 }),
    carrot: stands('carrotp', -23, second, { turn: 2 }),
    pumpkin: stands('pumk', 21, second, { turn: -1 }),
    grapes: stands('grapesbunch02', 65, second, { turn: 2 }),
    apple1: stands('applepaking', -73, third, { turn: -2 }),
    banana3: stands('bannanaf', -23, third, { mirror: true }),
    banana1: stands('bannanaf', -41, third, { turn: -3 }),
    ...row('berries', 'stwabberyp', third, 2, 4, 18),
    ...row('watermelon', 'watermelon', third, 3, 46, 76),
    apple2: stands('applepaking', -72, bottom, { turn: 2 }),
    banana4: stands('bannanaf', -35, bottom, { turn: 3 }),
    banana2: stands('bannanaf', -43, bottom, { turn: -2 }),
    ...row('rockmelon', 'rockmelona', bottom, 3, 0, 26),
    ...row('kiwi', 'kivipaket', bottom, 3, 50, 77),
    awning,
  },
);

/** A glass pane slides over the other half by frame 6, and back. */
function slidingDoor(name: ClipName, shut: number, open: number, skew: number): void {
  const pane = at('glassslid', shut, -6.7, {
    scale: [0.495, 0.448],
    skew: [0, skew],
    move: { 6: { x: open }, 12: {} },
  });
  clip(name, { pane }, { labels: { opendoor: 6, slidedoor: 7 }, stops: [0, 6], scripts: { 12: door => door.goTo(0) } });
}
slidingDoor('glassdoor1', -25.3, 30.8, 178.6);
slidingDoor('glassdoor', 30.7, -23.2, 1.4);
