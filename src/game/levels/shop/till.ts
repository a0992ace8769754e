/** At the till: Ninu's card goes from her purse to the cashier. */
import { loop, stop } from '../../../library/sounding.ts';
import { level2 } from '../../actors.ts';
import type { After } from '../../after.ts';
import { attachDragObject } from '../../carry.ts';
import { putDown } from '../../errands.ts';
import { showHint } from '../../hints.ts';
import { appear } from '../../hop.ts';
import type { Level } from '../../rules.ts';
import { followArrow, reaches } from './ways.ts';

/**
 * Runs the payment as a chain of states. Arriving at the counter sets the hand to 'card', a tap on
 * Ninu then hangs the card on the pointer, and dropping it on the lady starts 'cardswap'. After
 * `money` Ninu laughs, and the end of that laugh brings the arrow that leads out.
 */
export const till: Pick<Level<'level2'>, 'taps' | 'drops'> = {
  taps: [
    {
      on: 'counterninu',
      // The hand's state tells which step it is: taking the card moves it on to 'cashier', so a
      // second tap takes no second card.
      when: () => level2.state('hand') === 'card',
      does() {
        attachDragObject('drag_card', 'counterninu.ninuhit', false);
        level2.send('counterninu', 'normal');
        level2.send('hand', 'cashier');
      },
    },
    {
      on: 'btnOut',
      does() {
        level2.send('counterninu', 'normal');
        followArrow('btnOut');
      },
    },
  ],
  drops: [
    {
      carries: 'drag_card',
      onto: 'lady',
      does() {
        putDown();
        level2.send('counterninu', 'normal');
        level2.send('lady', 'cardswap');
      },
    },
  ],
};

export const pays: After<'level2'> = {
  'scene counter'() {
    reaches('counterninu', 525, 155);
    // Stays away until 'counterninu laugh' shows it again, so the child can't leave before the
    // card is paid with.
    level2.hide('btnOut');
    level2.send('hand', 'card');
  },
  // Never reached: nothing sends her there.
  'counterninu removecard'() {
    showHint('h_card');
    level2.send('counterninu', 'Expnormalcard');
  },
  /** The machine has counted the money. */
  money() {
    loop('LaughSound', 'laughSND');
    level2.send('counterninu', 'laugh');
    level2.send('lady', 'normal');
  },
  'counterninu laugh'() {
    loop('highlightSound', 'highlightSND');
    appear(level2.thing('btnOut'));
    level2.send('counterninu', 'normal');
    stop('laughSND');
  },
};
