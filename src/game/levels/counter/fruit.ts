/** Four fruits in a random order: onto the board, cut, and back to the plate as stars. */
import { loop, play } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level4 } from '../../actors.ts';
import type { After } from '../../after.ts';
import type { Errand } from '../../errands.ts';
import { hintId, resetHint, showHint } from '../../hints.ts';
import { getOrder } from '../../orders.ts';
import type { Tap } from '../../rules.ts';

export const FRUITS = ['apple', 'kiwi', 'watermelon', 'rockmelon'] as const;

export const orders = () => FRUITS.map(fruit => `h_${fruit}`);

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
    onto: ['fruitplate', 'ninu1.ninuhit'],
    // With the last fruit the plate shows the stars of all in another picture.
    lands: [`fruitplate.${fruit}`, `fruitplate.${fruit}s`],
    put() {
      level4.send(`fruitplate.${fruit}`, 'cut');
      level4.show(`fruitplate.${fruit}`);
      level4.send('ninu1', 'Expnormalcutter');
      if (++game.totalToyCount < FRUITS.length) return getOrder();
      level4.send('cuttingboard', 'fades');
      level4.send('fruitplate', 'stars');
      level4.send('ninu1', 'sayyes');
    },
  },
]);

/** Ninu or the board is tapped. Her cutting clip brings a table, a board and a fruit of its own. */
export const cuts: readonly Tap<'level4'>[] = FRUITS.map(fruit => ({
  on: ['ninu1.ninuhit', 'cuttingboard'],
  asked: `h_cut${fruit}`,
  does() {
    resetHint();
    game.cutCount++;
    level4.send('ninu1', `cut${fruit}`);
    level4.hide('table1', 'cuttingboard', 'fruitpiece');
  },
}));

/** Ninu wishes the cut fruit back on the plate: the one whose wish still stands on the hidden bubble. */
function asksToPick(): void {
  const fruit = FRUITS.find(fruit => hintId() === `h_cut${fruit}`);
  if (fruit) showHint(`h_pick${fruit}`);
  level4.send('ninu1', 'Expnormalcutter');
}

/** The fruit has been cut into stars. After every second fruit Ninu laughs. */
const cut = (fruit: (typeof FRUITS)[number]) => () => {
  for (const replaced of ['table1', 'cuttingboard', 'fruitpiece'] as const) level4.show(replaced);
  level4.send('fruitpiece', `cut${fruit}`);
  if (game.cutCount % 2) return asksToPick();
  if (fruit === 'apple') loop('LaughSound', 'laughSND');
  else play('LaughSound', 'laughSND');
  level4.send('ninu1', 'cutterlaugh');
};

export const atBoard: After<'level4'> = {
  'ninu1 cutapple': cut('apple'),
  'ninu1 cutkiwi': cut('kiwi'),
  'ninu1 cutwatermelon': cut('watermelon'),
  'ninu1 cutrockmelon': cut('rockmelon'),
  'ninu1 cutterlaugh': asksToPick,
  'ninu1 sayyes'() {
    showHint('h_openshelfdoor1');
    level4.send('ninu1', 'normal');
  },
};
