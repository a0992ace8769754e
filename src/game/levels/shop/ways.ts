/** From one part of the shop to the next. */
import { play, stop } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level2 } from '../../actors.ts';
import { vanishes } from '../../hop.ts';
import { stopBabySound } from '../../idle.ts';

/** Which picture it shows. */
export const shown = (who: 'hand') => level2.find(who)?.currentFrame;

/** An arrow has been tapped. */
export function follow(arrow: 'btnIcon' | 'btnCounter' | 'btnOut', from: 1 | 'outsidemall' | 'outsidecounter'): void {
  play('clickSound');
  stop('highlightSND', 'laughSND', 'carSND');
  game.ninuHintCalled = false;
  game.responseTime = 0;
  level2.send('hand', 0);
  vanishes(level2.thing(arrow));
  game.currentStep?.playFrom(from);
  // On the way nothing takes taps.
  stopBabySound();
  if (game.currentStep) game.currentStep.tappable = false;
}
