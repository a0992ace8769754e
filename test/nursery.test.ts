/*
 * Plays level 1 in two ways. The table and the mirror check use perform, which sends ninu2 to one
 * state in a bare level and returns the lines that follow, each with its tick. The toy tests run
 * the whole game through the playground, where the child plays until a certain moment and the test
 * then taps for itself. Both leave their scene in the shared game object, which is read
 * afterwards.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/art/index.ts';
import { SPOKEN } from '../src/library/words.ts';
import { Clip } from '../src/runtime/clip.ts';
import { matrixOf } from '../src/runtime/geometry.ts';
import { Shape, type Thing } from '../src/runtime/thing.ts';
import { game } from '../src/state.ts';
import { perform } from './perform.ts';
import { openLevel, playUntil, said, tapOn, wait } from './playground.ts';

/** What Ninu does on the nursery floor, and what follows. */
const CASES: Record<string, string[]> = {
  clap: ['32 play flySound', '32 ninu2: normal', '32 pogo1: comein'],
  handahed: [],
  singsong: ['96 ninu2: stopsing'],
  stopsing: ['11 loop talkSound', '85 stop talkSound', '92 ninu2: askpogo'],
  askpogo: [
    '11 loop talkSound',
    '120 stop talkSound',
    '128 play birdYesSound',
    '145 stop birdYesSound',
    '145 bunny: comein',
  ],
  askbunny: ['8 loop talkSound', '83 stop talkSound', '91 bunny: jump', '91 ninu2: lookbunny'],
  think: ['76 ninu2: talktoboth'],
  talktoboth: [
    '11 loop talkSound',
    '148 stop talkSound',
    '158 ninu2: normalparrot',
    '158 wish: h_asktofly',
    '158 wish at 170 225',
  ],
  laugh: ['40 ninu2: callgranny', '40 wish at 190 225'],
  callgranny: [
    '7 play callGranny',
    '28 stop callGranny',
    '31 play callGranny',
    '53 stop callGranny',
    '54 grandpa1: comein',
    '54 granny1: comein',
    '54 ninu2: normal',
  ],
  grannytalk: ['7 loop talkSound', '122 stop talkSound', '130 granny1: sayok', '130 ninu2: lookgranny'],
  bye: ['44 hintArrow: comein and on', '44 ninu2: withbag'],
};

for (const [state, says] of Object.entries(CASES)) {
  test(`what follows ${state}`, () => {
    // The comparison is exact in tick, text and order, so an extra line fails like a missing one.
    // For handahed the list is empty: nothing may follow within the 200 ticks.
    assert.deepEqual(perform(`ninu2 ${state}`, { level: 1, ticks: 200 }), says);
  });
}

/** The letters on stage in it, and whether they are seen in a mirror. */
function letters(thing: Thing, mirrored = false): boolean[] {
  if (!thing.onStage || !thing.alpha) return [];
  const [a, b, c, d] = matrixOf(thing);
  // A negative determinant means that this matrix flips, and a flip reverses what the parents did:
  // a flipped clip in a flipped parent gives true !== true, so its letters read normally again.
  const turned = mirrored !== a * d - b * c < 0;
  if (thing instanceof Clip) return thing.children.flatMap(child => letters(child, turned));
  return thing instanceof Shape && thing.drawings[0]?.fill === SPOKEN ? [turned] : [];
}

test('her words are never mirrored, though some of her balloons are', () => {
  for (const state of ['stopsing', 'askpogo', 'askbunny', 'talktoboth', 'callgranny', 'grannytalk', 'bye']) {
    perform(`ninu2 ${state}`, { level: 1, ticks: 20 });
    // This asks for exactly one lettering: an empty list fails too, so a balloon without its words
    // can't pass.
    assert.deepEqual(letters(game.currentStep as Clip), [false], state);
  }
});

test('when both pets are asked, waiting starts anew', () => {
  perform('ninu2 talktoboth', { level: 1, ticks: 200, game: { responseTime: 70 } });
  assert.deepEqual([game.responseTime, game.talkCount], [0, 0]);
});

test('toys that Ninu is given go into their basket', () => {
  openLevel(1);
  playUntil(() => game.dragObject?.name === 'Dtoys', 60);
  tapOn('ninu2.ninuhit');
  assert((game.currentStep as Clip).find('doll')?.visible);
});

test('toys may be tidied up before the bubble that wishes for it has grown, and then none comes', () => {
  openLevel(1);
  playUntil(() => said.includes('ninu2 lookdown'), 60);
  const bubble = (game.currentStep as Clip).find('hint');
  tapOn('toys');
  tapOn('droptoys');
  assert(said.includes('ninu2 clap'));
  // Looked at after each tick, because a single look at the end would miss a bubble that came and
  // went.
  for (let ticks = 0; ticks < 60; ticks++) {
    wait();
    assert(!bubble?.visible);
  }
});
