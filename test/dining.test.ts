/*
 * Plays level 5 by taps and compares what the characters do with a written script. The first test
 * plays on until the level is finished, while the others stop at a given wish and tap from there.
 * Each opens the level anew, so none depends on what another has left behind.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { level5 } from '../src/game/actors.ts';
import { isAsked } from '../src/game/hints.ts';
import { game, linesOf, openLevel, playUntil, tap, tapOn, tellWishes, wait } from './playground.ts';

const served = () => game.levelUp !== null;

/** From wish to wish: who does what, and where they look. */
const MEAL = `
  ninu1 comein
  h_askchair: ninu1 Expnormaltray, ninu2 callpets, bird fly, bunny comein
  h_banana: bunny nobanana, ninu2 lookbunny
  h_apple: bunny noapple, ninu2 lookbunny, ninu2 think
  h_carrot: bunny eatcarrot, ninu2 lookbunny
  h_chilli: bird eat, ninu2 lookatboth, ninu2 laugh
  h_chilli1: bird eat
  h_mini: ninu2 eatmini, bird goaway, ninu2 yummy
  h_carrot1: bunny eatcarrot
  h_mini1: ninu2 eatmini, ninu2 laugh
  h_kabab: ninu2 eatkabab, mom2 comein, mom2 sayhi, ninu2 lookmom, mom2 lookninu, ninu2 sayhi,
    mom2 askninu, ninu2 lookmom, mom2 lookninu, ninu2 cooktalk
  h_mommini: mom2 tense, mom2 eat, ninu2 lookmom, mom2 tasty, mom2 lookninu, ninu2 thanks, bunny laugh, mom2 laugh,
    ninu2 happy
`;

test('she serves the meal: everyone gets what they like, and Mummy tastes last', () => {
  openLevel(5);
  playUntil(() => isAsked(['h_mommini']), 120);
  // Her mother is kept waiting, and frets.
  wait(85);
  playUntil(served, 30);
  // The pattern wants a space right after the actor's name and no "normal" directly behind it:
  // "ninu2 normal" drops out, while "ninu1 Expnormaltray" stays, because its "normal" comes later
  // in the word.
  assert.deepEqual(tellWishes(/^(ninu|bunny|bird|mom)\w* (?!normal)/), linesOf(MEAL));
  for (const [dish, left] of [
    ['basket', 4],
    ['drag_chilli', 4],
    ['drag_mini', 3],
  ] as const)
    assert.equal(level5.find(dish)?.currentFrame, left, dish);
});

test('the tray hops with all that stands on it', () => {
  openLevel(5);
  playUntil(() => isAsked(['h_banana']));
  tap({ x: 478, y: 404 });
  for (const thing of ['tray', 'drag_chilli', 'drag_mini', 'drag_kabab', 'water'] as const)
    assert(level5.thing(thing)?.lift, thing);
});

test('the chair that she wishes for hops, and a tap on the table also seats her', () => {
  for (const onTable of [
    { x: 200, y: 420 },
    { x: 560, y: 440 },
  ]) {
    // Each place on the table needs a fresh level, as the tap on the first one has already seated
    // her.
    openLevel(5);
    playUntil(() => isAsked(['h_askchair']), 60);
    tap({ x: 400, y: 330 });
    assert(game.currentStep?.find('chair')?.lift);
    tapOn('ninu1');
    wait(24);
    tap(onTable);
    assert.equal(level5.state('ninu2'), 'callpets', `${onTable.x}`);
  }
});
