/** The level is done: Ninu rejoices, and soon the panel comes. */
import { loop } from '../library/sounding.ts';
import { game } from '../state.ts';
import { here } from './actors.ts';

export function rejoice(): void {
  game.isHappy = true;
  loop('LaughSound', 'laughSND');
  here.send('ninu1', 'happy');
}
