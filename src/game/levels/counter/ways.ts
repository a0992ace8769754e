/** Ninu is carried to the open fridge, and back with the fruit. The second time it opens for the chillies. */
import { play } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level4 } from '../../actors.ts';
import { lift } from '../../carry.ts';
import { putDown } from '../../errands.ts';
import { resetHint, showHint } from '../../hints.ts';
import type { Drop, Tap } from '../../level.ts';

export const wayTaps: readonly Tap<'level4'>[] = [
  {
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
  },
  { on: 'ninu1', asked: 'h_askfridge', does: () => lift('ninu1', { hand: 2, onto: 'dropninu2' }) },
  {
    on: 'ninu2',
    asked: 'h_asktable',
    does() {
      lift('ninu2', { shows: 'withfruit', hand: 4, onto: 'dropninu1' });
      level4.send('ninu2', 'blank');
      level4.show('ninu1');
      level4.send('ninu1', 'blank');
    },
  },
];

function arrives(who: 'ninu1' | 'ninu2', place: 'dropninu1' | 'dropninu2'): void {
  level4.tappable(place, false);
  putDown();
  game.currentBaby = level4.find(who) ?? null;
}

export const wayDrops: readonly Drop<'level4'>[] = [
  {
    carries: 'Dbaby',
    asked: 'h_askfridge',
    hidden: true,
    onto: 'dropninu2',
    does() {
      arrives('ninu2', 'dropninu2');
      level4.send('ninu2', 'takefruit');
    },
  },
  {
    carries: 'Dbaby',
    asked: 'h_asktable',
    hidden: true,
    onto: 'dropninu1',
    does() {
      arrives('ninu1', 'dropninu1');
      play('fridgeClose');
      level4.send('fridge', 0);
      // Her clip brings a table of its own, which she bends over.
      level4.hide('table1');
      level4.send('ninu1', 'dropfruit');
    },
  },
];
