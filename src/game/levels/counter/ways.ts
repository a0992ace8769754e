/** Ninu is carried to the open fridge, and back with the fruit. The second time it opens for the chillies. */
import { play } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level4 } from '../../actors.ts';
import type { Errand } from '../../errands.ts';
import { resetHint, showHint } from '../../hints.ts';
import type { Tap } from '../../level.ts';

export const opensFridge: Tap<'level4'> = {
  on: 'hitfridgedoor',
  asked: 'h_openfridge',
  does() {
    level4.tappable('hitfridgedoor', false);
    resetHint();
    level4.send('fridge', 1);
    play('fridgeOpen');
    level4.send('ninu1', 'normal');
    if (++game.openFridge === 1) return showHint('h_askfridge');
    showHint('h_chilli');
    level4.send('hand', 9);
  },
};

export const ways: readonly Errand<'level4'>[] = [
  {
    asked: 'h_askfridge',
    take: 'ninu1',
    carries: 'Dbaby',
    onto: 'dropninu2',
    becomes: 'ninu2',
    put: () => level4.send('ninu2', 'takefruit'),
  },
  {
    asked: 'h_asktable',
    take: 'ninu2',
    carries: 'Dbaby',
    taken() {
      level4.send('Dbaby', 'withfruit');
      level4.send('ninu2', 'blank');
      level4.show('ninu1');
      level4.send('ninu1', 'blank');
    },
    onto: 'dropninu1',
    becomes: 'ninu1',
    put() {
      play('fridgeClose');
      level4.send('fridge', 0);
      // Her clip brings a table of its own, which she bends over.
      level4.hide('table1');
      level4.send('ninu1', 'dropfruit');
    },
  },
];
