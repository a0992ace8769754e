/** The shelves of the four sections, as full as they can be, and the sliding doors of the fridge. */
import { type At, at, clip, type Things } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { stands } from './goods.ts';
import { awning, stall, TIERS } from './stall.ts';

/** The cabinet's boards. */
const [FIRST, SECOND, THIRD, FOURTH] = [-46.5, 1.2, 48.8, 96];

/** Nobody sets things up dead straight. */
const LEAN = [-1.8, 1.2, -0.4, 2, -1.2, 0.6, 1.6];

/** Side by side, by their places across; of two that touch, the right one lies in front. */
function row(word: string, good: ClipName, y: number, places: readonly number[], lean = 0): Things {
  return Object.fromEntries(
    places.map((x, i) => [`${word}${i + 1}`, stands(good, x, y, { turn: lean + (LEAN[i % LEAN.length] ?? 0) })]),
  );
}
const spread = (count: number, from: number, to: number) =>
  Array.from({ length: count }, (_, i) => from + ((to - from) * i) / (count - 1));

/** The lowest first. */
const shelf = (name: ClipName, things: Things, how = {}) =>
  clip(name, Object.fromEntries(Object.entries(things).reverse()), { frames: 1, ...how });

const cabinet = at('cccc');

shelf('cuboadfront', {
  cabinet,
  ...row('cheddar', 'gratedcheddar', FIRST, spread(6, -54, 55)),
  ...row('ham', 'sliceham', SECOND, spread(5, -53, 53)),
  ...row('block', 'butter', THIRD, spread(5, -56, 44)),
  ...row('stacked', 'butter', THIRD - 11, spread(4, -44, 32)),
  top: stands('butter', -6, THIRD - 22),
  butter1: stands('buttercopy2', -32, THIRD - 22),
  butter2: stands('buttercopy2', 19, THIRD - 22),
  ...row('milk', 'milk', FOURTH, spread(6, -58, 58)),
  door2: at('glassdoor', -4.3, 1.9, { scale: [1.268, 1.005] }),
  door1: at('glassdoor1', -4.3, 1.9, { scale: [1.268, 1.005] }),
});

shelf('cuboadfrontutensil', {
  cabinet,
  ...row('spoon', 'spoon', FIRST, spread(6, -62, -10)),
  ...row('knife', 'kniva', FIRST, spread(6, 8, 62)),
  ...row('whiteplate', 'cghjncgcgh', SECOND, spread(6, -54, -6)),
  ...row('blueplate', 'cghjncgcgh', SECOND, spread(5, 8, 46)),
  ...row('whisk', 'Whisk', THIRD, spread(6, -58, 56), 6.2),
  ...row('tin', 'muffinpans', FOURTH, [-36, -36]),
  sheet: stands('muffinpans', -34, FOURTH - 10),
  ...row('tray', 'bakingsheet', FOURTH, [36, 36, 36]),
  pan: stands('bakingsheet', 36, FOURTH - 14),
});

shelf('cuboadfrontcopy', {
  cabinet,
  ...row('corn', 'cornkernels', FIRST, spread(6, -54, 55)),
  ...row('loaf', 'breadbox', SECOND, spread(5, -47, 52)),
  ...row('bread', 'breadbox', SECOND - 17, spread(5, -50, 47)),
  ...row('flour', 'fertilizer', THIRD, spread(7, -55, 55)),
  ...row('eggs', 'eggstand', FOURTH, [-35, -35, -35]),
  egg1: stands('eggstand', -35, FOURTH - 18),
  ...row('trays', 'eggstand', FOURTH, [35, 35, 35]),
  egg2: stands('eggstand', 35, FOURTH - 18),
});

const [top, second, third, bottom] = TIERS;
shelf('fruitstall', {
  stall,
  sack: stands('potatob', -66, top),
  tomatoes1: stands('tomatobunch', 12, top),
  tomatoes2: stands('tomatobunch', 30, top),
  tomatoes3: stands('tomatobunch', 47, top),
  onions1: stands('Onionpaket', 62, top),
  onions2: stands('Onionpaket', 78, top),
  chilli: stands('chillybunch', -22, top),
  brindgal: stands('vang', -58, second),
  carrot: stands('carrotp', -20, second),
  pumpkin: stands('pumk', 18, second),
  grapes: stands('grapesbunch02', 58, second),
  apple1: stands('applepaking', -70, third),
  hand1: stands('bannanaf', -21, third, { mirror: true }),
  banana1: stands('bannanaf', -38, third),
  berries1: stands('stwabberyp', 2, third),
  berries2: stands('stwabberyp', 22, third),
  watermelon1: stands('watermelon', 44, third),
  watermelon2: stands('watermelon', 58, third),
  watermelon3: stands('watermelon', 74, third),
  apple2: stands('applepaking', -70, bottom),
  hand2: stands('bannanaf', -26, bottom),
  banana2: stands('bannanaf', -40, bottom),
  ...row('rockmelon', 'rockmelona', bottom, [-4, 14, 30]),
  ...row('kiwi', 'kivipaket', bottom, [47, 62, 77]),
  awning,
});

const glass = (rest: number, open: number, skew: number) =>
  at('glassslid', rest, -6.7, { scale: [0.495, 0.448], skew: [0, skew], move: { 6: { x: open }, 12: {} } });
/** Slides open on frame 6, and shut again. */
const door = (name: ClipName, pane: At) =>
  clip(
    name,
    { pane },
    { frames: 13, labels: { opendoor: 6, slidedoor: 7 }, whole: [0, 6], scripts: { 12: door => door.goTo(0) } },
  );
door('glassdoor1', glass(-25.3, 30.8, 178.6));
door('glassdoor', glass(30.7, -23.2, 1.4));
