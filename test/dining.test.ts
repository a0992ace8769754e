import assert from 'node:assert/strict';
import { test } from 'node:test';
import { level5 } from '../src/game/actors.ts';
import { child, game, openLevel, said } from './playground.ts';

const served = () => game.levelUp !== null;

/** From wish to wish: who does what, besides waiting and looking on. */
const MEAL = `
  ninu1 comein
  h_askchair: ninu2 callpets, bunny comein, bird fly
  h_banana: bunny nobanana
  h_apple: bunny noapple, ninu2 think
  h_carrot: bunny eatcarrot
  h_chilli: ninu2 lookatboth, bird eat, ninu2 laugh
  h_chilli1: bird eat
  h_mini: ninu2 eatmini, bird goaway, ninu2 yummy
  h_carrot1: bunny eatcarrot
  h_mini1: ninu2 eatmini, ninu2 laugh
  h_kabab: ninu2 eatkabab, mom2 comein, mom2 sayhi, ninu2 sayhi, mom2 askninu, ninu2 cooktalk
  h_mommini: mom2 eat, mom2 tasty, ninu2 thanks, ninu2 happy, bunny laugh, mom2 laugh
`;

test('she serves the meal: everyone gets what they like, and Mummy tastes last', () => {
  openLevel(5);
  assert(child(120, served), said.slice(-5).join('\n'));
  const told = said
    .filter(line => /^(wish|ninu|bunny|bird|mom)/.test(line) && !/normal|look(bunny|mom|ninu)/.test(line))
    .join(', ')
    .replace(/,? ?wish (\w+), /g, '\n$1: ');
  assert.deepEqual(told.split('\n'), MEAL.trim().split(/\n\s*/));
  for (const [dish, left] of [
    ['basket', 4],
    ['drag_chilli', 4],
    ['drag_mini', 3],
  ] as const)
    assert.equal(level5.find(dish)?.currentFrame, left, dish);
});
