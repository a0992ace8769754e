/** Four fruits in a random order: onto the board, cut, and back to the plate as stars. */
import { game } from '../../../state.ts';
import { level4 } from '../../actors.ts';
import { getHitPoint } from '../../carry.ts';
import type { Errand } from '../../errands.ts';
import { flow } from '../../flow.ts';
import { hintId, resetHint, showHint } from '../../hints.ts';
import type { Tap } from '../../level.ts';

export const FRUITS = ['apple', 'kiwi', 'watermelon', 'rockmelon'] as const;

export const orders = () => FRUITS.map(fruit => `h_${fruit}`);

/** The next fruit may be asked for. */
export function nextFruit(): void {
  flow.busy = false;
}

export const fruitErrands: readonly Errand<'level4'>[] = FRUITS.flatMap(fruit => [
  {
    asked: `h_${fruit}`,
    take: 'fruitplate',
    hides: `fruitplate.${fruit}`,
    carries: `drag_${fruit}`,
    onto: ['cuttingboard', 'ninu1'],
    lands: 'fruitpiece',
    put() {
      level4.show('fruitpiece');
      level4.send('fruitpiece', fruit);
      level4.send('ninu1', 'Expnormalcutter');
    },
    next: `h_cut${fruit}`,
  },
  {
    asked: `h_pick${fruit}`,
    take: ['fruitpiece', 'cuttingboard'],
    carries: `drag_cut${fruit}`,
    onto: 'fruitplate',
    lands: `fruitplate.${fruit}`,
    put() {
      level4.send(`fruitplate.${fruit}`, 'cut');
      level4.show(`fruitplate.${fruit}`);
      level4.send('ninu1', 'Expnormalcutter');
      if (++game.totalToyCount < FRUITS.length) return nextFruit();
      level4.send('cuttingboard', 1);
      level4.send('fruitplate', 1);
      level4.send('ninu1', 'sayyes');
    },
  },
]);

/**
 * Tapped is Ninu, or the fruit before her. She cuts on a table, a board and a fruit of her own clip, which her
 * hands reach over.
 */
export const cuts: readonly Tap<'level4'>[] = FRUITS.map(fruit => ({
  on: ['ninu1', 'fruitpiece', 'cuttingboard'],
  asked: `h_cut${fruit}`,
  when: () => getHitPoint('ninu1.ninuhit') || getHitPoint('cuttingboard'),
  does() {
    resetHint();
    game.cutCount++;
    level4.send('ninu1', `cut${fruit}`);
    for (const own of ['table1', 'cuttingboard', 'fruitpiece'] as const) level4.hide(own);
  },
}));

/** The wish for the cut still stands on the hidden bubble. */
export function afterCut(): void {
  const fruit = FRUITS.find(fruit => hintId() === `h_cut${fruit}`);
  if (fruit) showHint(`h_pick${fruit}`);
}
