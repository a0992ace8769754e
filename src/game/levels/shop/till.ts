/** At the till: Ninu's card goes to the cashier. */
import { game } from '../../../state.ts';
import { level2 } from '../../actors.ts';
import { attachDragObject } from '../../carry.ts';
import { putDown } from '../../errands.ts';
import type { Level } from '../../level.ts';
import { follow, shown } from './ways.ts';

export const till: Pick<Level<'level2'>, 'taps' | 'drops'> = {
  taps: [
    {
      on: 'counterninu',
      when: () => shown('hand') === 17,
      does() {
        attachDragObject('drag_card', 'counterninu.ninuhit', false);
        level2.send('counterninu', 'normal');
        level2.send('hand', 13);
        game.responseTime = 0;
      },
    },
    {
      on: 'btnOut',
      does() {
        level2.send('counterninu', 'normal');
        follow('btnOut', 'outsidecounter');
      },
    },
  ],
  drops: [
    {
      carries: 'drag_card',
      onto: 'lady.ladyhit',
      does() {
        putDown();
        level2.send('counterninu', 'normal');
        level2.send('lady', 'cardswap');
      },
    },
  ],
};
