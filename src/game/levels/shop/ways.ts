/** From one part of the shop to the next. */
import { play, stop } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level2 } from '../../actors.ts';
import { setHintPos, turnHint } from '../../hints.ts';
import { vanish } from '../../hop.ts';
import { stopBabySound } from '../../idle.ts';

/** Which picture the pointing hand shows. */
export const handFrame = () => level2.find('hand')?.currentFrame;

/** An arrow has been tapped. */
export function followArrow(
  arrow: 'btnIcon' | 'btnCounter' | 'btnOut',
  from: 1 | 'outsidemall' | 'outsidecounter',
): void {
  play('clickSound');
  stop('highlightSND', 'laughSND', 'carSND');
  game.responseTime = 0;
  vanish(level2.thing(arrow));
  game.currentStep?.playFrom(from);
  stopBabySound();
}

/** They are there: who Ninu is now, and where her bubble stands. */
export function reaches(ninu: 'ninu2' | 'counterninu' | 'outninu', x: number, y: number, side?: 1): void {
  game.currentBaby = level2.find(ninu) ?? null;
  game.responseTime = 0;
  turnHint(side);
  setHintPos(x, y);
}
