/** Ninu is carried to the open fridge, and back with the fruit. The second time it opens for the chillies. */
import { loop, play } from '../../../library/sounding.ts';
import type { Clip } from '../../../runtime/clip.ts';
import { game } from '../../../state.ts';
import { level4 } from '../../actors.ts';
import type { Errand } from '../../errands.ts';
import { resetHint, setHintPos, showHint } from '../../hints.ts';
import type { Tap } from '../../rules.ts';
import { FRUITS } from './fruit.ts';

export const opensFridge: Tap<'level4'> = {
  on: 'hitfridgedoor',
  asked: 'h_openfridge',
  does() {
    resetHint();
    level4.send('fridge', 'open');
    play('fridgeOpen');
    level4.send('ninu1', 'normal');
    showHint(++game.openFridge === 1 ? 'h_askfridge' : 'h_chilli');
  },
};

/** She toddles right, to the plate's place, and then back. The way there: stage units for a frame, and its frames. */
const WALK = { step: 24, steps: 7 };

/** Her walk begins at the frame for where she was let go. */
function walksOn(): void {
  const [ninu, carried] = [level4.find('ninu1'), level4.thing('Dbaby')];
  if (!ninu || !carried) return;
  const walk = ninu.find('NI_dropfuirtpleatcopyhfhg') as Clip;
  walk.playFrom(Math.round(Math.max(0, Math.min(WALK.steps, (carried.x + carried.aside - ninu.x) / WALK.step))));
}

export const ways: readonly Errand<'level4'>[] = [
  {
    asked: 'h_askfridge',
    take: 'ninu1',
    carries: 'Dbaby',
    onto: 'dropninu2',
    becomes: 'ninu2',
    lands: 'ninu2',
    put: () => level4.send('ninu2', 'takefruit'),
    after: {
      'ninu2 takefruit takes': () => level4.hide('fridge.fruitplate'),
      'ninu2 takefruit'() {
        setHintPos(320, 110);
        showHint('h_asktable');
        level4.send('ninu2', 'Expnormalfruit');
      },
    },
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
    walks: true,
    becomes: 'ninu1',
    put() {
      play('fridgeClose');
      level4.send('fridge', 'close');
      // Her clip brings a table of its own, which she bends over.
      level4.hide('table1');
      level4.send('ninu1', 'dropfruit');
      walksOn();
    },
    after: {
      'ninu1 dropfruit puts'() {
        level4.send('fruitplate', 'fruit');
        for (const fruit of FRUITS) level4.send(`fruitplate.${fruit}`, 'whole');
      },
      'ninu1 dropfruit'() {
        loop('LaughSound', 'laughSND');
        level4.show('table1');
        level4.send('ninu1', 'laugh');
      },
      'ninu1 laugh'() {
        showHint('h_openshelfdoor');
        setHintPos(530, 110, 'right');
        level4.send('ninu1', 'normal');
      },
    },
  },
];
