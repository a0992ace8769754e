/** From one part of the shop to the next. */
import { play, stop } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level2 } from '../../actors.ts';
import { setHintPos } from '../../hints.ts';
import { vanish } from '../../hop.ts';
import { stopBabySound } from '../../idle.ts';

/** The way that begins at each arrow: to the shelves, to the till, and to the car. */
const WAYS = { btnIcon: 'comein', btnCounter: 'outsidemall', btnOut: 'outsidecounter' } as const;

/** The arrow has been tapped. */
export function followArrow(arrow: keyof typeof WAYS): void {
  play('clickSound');
  stop('highlightSND', 'laughSND', 'carSND');
  game.responseTime = 0;
  vanish(level2.thing(arrow));
  game.currentStep?.playFrom(WAYS[arrow]);
  stopBabySound();
}

/** They are there: who Ninu is now, and where her bubble stands. */
export function reaches(ninu: 'ninu2' | 'counterninu' | 'outninu', x: number, y: number): void {
  game.currentBaby = level2.find(ninu) ?? null;
  game.responseTime = 0;
  setHintPos(x, y, 'right');
}
