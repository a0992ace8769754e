/*
 * Plays the counter level and checks its story, its timing and how it answers touches. Every test
 * opens the level first, then either lets the child play until a condition holds or taps and drags
 * by itself. Results are read from the lines gathered in `said`, from the wish that stands, and
 * from the things and states of the level. Some tests go through the whole story, while others
 * play up to one wish and try a single touch there.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { level4 } from '../src/game/actors.ts';
import { hintId, isAsked } from '../src/game/hints.ts';
import type { Wish } from '../src/library/cast/index.ts';
import {
  child,
  drag,
  game,
  leave,
  linesOf,
  loops,
  openLevel,
  playUntil,
  said,
  tap,
  tapOn,
  tellWishes,
  wait,
  watch,
} from './playground.ts';

const FRUITS = ['apple', 'kiwi', 'watermelon', 'rockmelon'];
/**
 * Puts each fruit first in turn, followed by all orders of the rest, which makes 24 for four. The
 * empty list must give one empty order, not none, or flatMap would end up with nothing.
 */
const orders = (left: readonly string[]): string[][] =>
  left.length ? left.flatMap(one => orders(left.filter(other => other !== one)).map(rest => [one, ...rest])) : [[]];

/** Lets the game choose the fruits in this order. */
function draw(order: readonly string[]): void {
  // A copy, because the drawn fruits are cut out of it and FRUITS is needed whole for the next
  // order.
  const left = [...FRUITS];
  const lots = order.map(fruit => {
    // The middle of the fruit's share between 0 and 1, for a pick by rounded-down random times
    // length from a list that shrinks in step. Kiwi first gives 1.5 / 4 = 0.375, and 0.375 × 4
    // rounds down to index 1. Watermelon next is again index 1, now of three, and gives 0.5.
    const lot = (left.indexOf(fruit) + 0.5) / left.length;
    left.splice(left.indexOf(fruit), 1);
    return lot;
  });
  // Each call uses up one lot, whoever makes it, so an additional call of Math.random during the
  // play would shift the order. After the last lot it gives 0.
  Math.random = () => lots.shift() ?? 0;
}

const happy = () => level4.find('ninu1')?.currentLabel === 'happy';

/** Her wishes, and her joy at every second fruit. */
const story = (order: readonly string[]) => [
  ...['h_openfridge', 'h_askfridge', 'h_asktable', 'h_openshelfdoor', 'h_cuttingboard', 'h_cutter'],
  ...order.flatMap((fruit, i) => [`h_${fruit}`, `h_cut${fruit}`, ...(i % 2 ? ['cutterlaugh'] : []), `h_pick${fruit}`]),
  ...['h_openshelfdoor1', 'h_tray', 'h_mini', 'h_stick', 'h_fruitbunch', 'h_water', 'h_glass'],
  ...['h_openfridge', 'h_chilli'],
];

test('in whichever order the fruits come, each is cut once, and the tray is laid', () => {
  for (const order of orders(FRUITS)) {
    openLevel(4);
    draw(order);
    playUntil(happy, 150);
    // Keeps the last word of each line, so `wish h_apple` becomes h_apple and `ninu1 cutterlaugh`
    // becomes cutterlaugh, as `story` lists them.
    const told = said.filter(line => /^wish|cutterlaugh/.test(line)).map(line => line.split(' ').at(-1));
    assert.deepEqual(told, story(order));
    for (const dish of ['plate1', 'kabab', 'glass1', 'chilli1'] as const) assert(level4.thing(dish)?.visible, dish);
  }
});

/** From wish to wish: what she does, what is heard of her and of the doors, and what comes, changes and goes. */
const LAYING = `
  ninu1 think, plate final, ninu1 fingerclap, loop talkSound, ninu1 normal
  h_openfridge: play fridgeOpen
  h_askfridge: ninu2 takefruit, fridge.fruitplate goes, ninu2 Expnormalfruit
  h_asktable: Dbaby withfruit, play fridgeClose, ninu1 dropfruit, fruitplate comes, loop LaughSound, ninu1 laugh,
    ninu1 normal
  h_openshelfdoor: play doorOpen
  h_cuttingboard: cuttingboard comes, play doorOpen
  h_cutter: ninu1 Expnormalcutter
  h_watermelon: fruitpiece watermelon
  h_cutwatermelon: cuttingboard goes, ninu1 cutwatermelon, cuttingboard comes, fruitpiece cutwatermelon,
    ninu1 Expnormalcutter
  h_pickwatermelon
  h_apple: fruitpiece apple
  h_cutapple: cuttingboard goes, ninu1 cutapple, loop LaughSound, cuttingboard comes, fruitpiece cutapple,
    ninu1 cutterlaugh, ninu1 Expnormalcutter
  h_pickapple
  h_rockmelon: fruitpiece rockmelon
  h_cutrockmelon: cuttingboard goes, ninu1 cutrockmelon, cuttingboard comes, fruitpiece cutrockmelon,
    ninu1 Expnormalcutter
  h_pickrockmelon
  h_kiwi: fruitpiece kiwi
  h_cutkiwi: cuttingboard goes, ninu1 cutkiwi, cuttingboard comes, fruitpiece cutkiwi, ninu1 cutterlaugh,
    ninu1 Expnormalcutter
  h_pickkiwi: ninu1 sayyes, ninu1 normal
  h_openshelfdoor1: play doorOpen
  h_tray: tray comes, play doorOpen
  h_mini: plate1 final
  h_stick: ninu1 Expnormalstick
  h_fruitbunch: ninu1 stickfruit, kabab comes, ninu1 normal
  h_water: ninu1 lookwater, loop pourSound, ninu1 normal
  h_glass: glass1 comes
  h_openfridge: play fridgeOpen
  h_chilli: play fridgeClose, chilli1 comes, ninu1 hurray, loop LaughSound, ninu1 happy
`;

test('she cuts the fruits and lays the tray, and everything has its time', () => {
  openLevel(4);
  // These are the seven paths that come or go in LAYING; a new one there has to be watched here
  // too.
  watch('fridge.fruitplate', 'fruitplate', 'cuttingboard', 'tray', 'kabab', 'glass1', 'chilli1');
  playUntil(() => game.levelUp);
  // Other lines are left out of the comparison. `plate` is anchored at the start, so it takes
  // `plate1 final`, while fruitplate counts only when it comes or goes.
  const told = / (comes|goes)$|^(fruitpiece|plate|Dbaby|ninu|loop|play (door|fridge))/;
  assert.deepEqual(tellWishes(told), linesOf(LAYING));
});

test('once the child has done what Ninu frets for, she frets no more', () => {
  // Without a current baby the label is empty, which counts as not fretting.
  const frets = () => /tense|sobbing/i.test(game.currentBaby?.currentLabel ?? '');
  openLevel(4);
  while (!happy()) {
    // Nobody touches anything here, so she has up to 600 waits to start fretting; the assertion
    // below fails if she doesn't.
    for (let i = 0; i < 600 && !frets(); i++) wait();
    const wish = hintId();
    assert(frets(), wish);
    // The last wish may be followed by her being happy instead of by another wish, so either one
    // ends the step.
    playUntil(() => hintId() !== wish || happy(), 20);
    assert(!frets(), `after ${wish}`);
  }
});

test('left while she thinks, she thinks once, and no voice goes on', () => {
  openLevel(4);
  wait(20);
  leave(90);
  // Time enough for a second thinking or a leftover voice to show itself before the two checks.
  wait(300);
  assert.equal(said.filter(line => line === 'ninu1 think').length, 1);
  assert(!loops.has('talkSound'));
});

test('the fridge opens wherever it is tapped, also on its handles', () => {
  for (const at of [
    { x: 655, y: 95 },
    { x: 740, y: 260 },
    { x: 764, y: 260 },
    { x: 790, y: 325 },
  ]) {
    // Opened anew for each point, so that the sound can only come from this tap.
    openLevel(4);
    wait(200);
    tap(at);
    assert(said.includes('play fridgeOpen'), `${at.x}, ${at.y}`);
  }
});

test('also the second fruit lands at the very edge of the board, and is cut when the board is tapped', () => {
  const edge = { x: 285, y: 445 };
  openLevel(4);
  draw(FRUITS);
  // With FRUITS as the order, apple comes first and kiwi second, so at h_kiwi the apple must
  // already lie cut on the plate.
  playUntil(() => isAsked(['h_kiwi']), 60);
  assert.deepEqual([level4.thing('fruitplate.apple')?.visible, level4.state('fruitplate.apple')], [true, 'cut']);
  // Carried by two taps: this one takes the kiwi from the plate, the next sets it down at the
  // board's edge.
  tapOn('fruitplate');
  tap(edge);
  playUntil(() => isAsked(['h_cutkiwi']), 60);
  // The same point once more, now with empty hands, means cutting.
  tap(edge);
  assert(said.includes('ninu1 cutkiwi'));
});

/** Where her hands reach over something, her clips bring their own: for how many ticks, and in place of what. */
const SEAMS = [
  ['cutapple', 'NI_cutapplecopyghghtg', 56, { table: 'table1', board: 'cuttingboard' }],
  ['cutwatermelon', 'NI_cutwtrmeloncopyghgfh', 56, { table: 'table1', board: 'cuttingboard' }],
  ['dropfruit', 'NI_dropfuirtpleatcopyhfhg', 22, { table: 'table1', set: 'fruitplate' }],
] as const;

test('table, board and plate stay where they are when a clip of hers begins and ends', () => {
  // Compares the whole placing on the stage, turn and size included, to one decimal, so that tiny
  // rounding differences don't count.
  const place = (path: string) => game.currentStep?.find(path)?.stageMatrix.map(number => number.toFixed(1));
  for (const [state, pose, last, things] of SEAMS) {
    openLevel(4);
    level4.send('ninu1', state);
    wait(last);
    // The key is the thing's name inside her clip, the value its path in the level: `table` in the
    // pose has to lie exactly on table1.
    for (const [own, level] of Object.entries(things)) {
      assert.deepEqual(place(`ninu1.${pose}.${own}`), place(level), `${own} of ${state}`);
    }
  }
});

test('tapped before she wishes for them, the chillies hop', () => {
  openLevel(4);
  // Stops at the very line of the wish, before the bubble can be answered.
  playUntil(() => said.at(-1) === 'wish h_chilli', 200);
  // The door still swings before them.
  wait(4);
  tapOn('fridge.chilli');
  assert(level4.thing('fridge.chilli')?.lift);
});

/** She plays until she has taken what this wish is for. */
const take = (wish: Wish) => playUntil(() => hintId() === wish && game.dragObject);

test('whatever Ninu is given goes where it belongs, and so does what comes onto the table anywhere', () => {
  for (const [wish, onto, place] of [
    ['h_cuttingboard', 'ninu1', 'cuttingboard'],
    ['h_cuttingboard', 'plate', 'cuttingboard'],
    ['h_pickkiwi', 'ninu1', 'fruitplate.kiwi'],
    ['h_tray', 'ninu1', 'tray'],
    ['h_tray', 'plate', 'tray'],
    ['h_mini', 'ninu1', 'plate1'],
    ['h_glass', 'ninu1', 'glass1'],
    ['h_chilli', 'ninu1', 'chilli1'],
    ['h_chilli', 'plate', 'chilli1'],
  ] as const) {
    openLevel(4);
    take(wish);
    tapOn(onto);
    // A thing that isn't found leaves both values undefined, and the comparison below fails.
    const { visible, alpha } = level4.thing(place) ?? {};
    assert.deepEqual([game.dragObject, visible, alpha], [null, true, 1], `${wish} on ${onto}`);
  }
});

test('also the stars of the last fruit are seen to fall onto the plate', () => {
  openLevel(4);
  // Makes rockmelon the last fruit, the one whose stars are looked for below.
  draw(FRUITS);
  take('h_pickrockmelon');
  tapOn('fruitplate');
  assert(level4.thing('fruitplate.rockmelons')?.lift);
});

test('wherever along the counter Ninu is let go with the fruit, she puts it down, but not where she was lifted', () => {
  const lifted = { x: 505, y: 290 };
  for (const [how, x, y, stands] of [
    ['drawn', 60, 440, 362],
    ['drawn', 150, 250, 362],
    ['drawn', 460, 440, 460],
    ['drawn', 510, 440, 510],
    ['drawn', 680, 300, 532],
    // She goes on from where she is seen.
    ['tapped', 150, 250, 505],
  ] as const) {
    openLevel(4);
    take('h_asktable');
    wait(24);
    tap(lifted);
    // A tap where she was lifted must leave her in the hand, or there would be nothing to draw
    // along the counter.
    assert(game.dragObject, 'she is put back');
    // Drawn, the path starts at the lifting point; tapped, it is the target alone.
    drag(...(how === 'drawn' ? [lifted] : []), { x, y });
    // Skips four numbers of the matrix to reach the fifth, the shift to the right.
    const [, , , , seen = 0] = game.currentStep?.find('ninu1.NI_dropfuirtpleatcopyhfhg.face')?.stageMatrix ?? [];
    // Targets far to the left or right are held in: both 60 and 150 are expected at 362, and 680
    // at 532. With the leeway of 60, a face at 400 passes for 362, one at 430 doesn't.
    assert(Math.abs(seen - stands) < 60, `${how} to ${x}, ${y}: ${seen}`);
    assert(
      child(10, () => level4.state('fruitplate') !== 'blank'),
      `${how} to ${x}, ${y}`,
    );
  }
});

test('a closed door rattles, and nothing behind it; of the four with hearts the left two answer her wish', () => {
  openLevel(4);
  // Before her wish has grown in.
  playUntil(() => hintId() === 'h_openshelfdoor', 100);
  for (const [door, behind] of [
    ['shelf1', 'drag_cuttingboard'],
    ['shelf2', 'drag_tray'],
    ['shelf1_1'],
    ['shelf2_1'],
    ['fridge.leaf', 'fridge.chilli'],
  ] as const) {
    tapOn(door);
    const [lift = 0, hidden] = [door, behind ?? ''].map(path => game.currentStep?.find(path)?.lift);
    // A rattle is a small lift, above 0 and below 4, and what lies behind the door must not lift
    // at all.
    assert(lift > 0 && lift < 4 && !hidden, door);
  }
  // Lets the wish grow in; from here on a tap on the right door can open something.
  wait(40);
  tapOn('shelf2_1');
  assert.equal(level4.state('shelf1'), 'close');
  tapOn('shelf2');
  // The tap was on shelf2, yet shelf1 is the one that opens, as the wish asks for it.
  assert.equal(level4.state('shelf1'), 'open');
});
