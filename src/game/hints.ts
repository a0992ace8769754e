/** The hint bubble shows a wish. As a rule, a tap counts only while its own wish stands on the fully grown bubble. */
import type { Wish } from '../library/cast/index.ts';
import { game } from '../state.ts';
import { here } from './actors.ts';
import { appear } from './hop.ts';

/** Ticks between asking for a hint and seeing it. */
const DELAY = 30;

/** The picture changes at once, the bubble comes later. Ninu's patience begins anew. */
export function showHint(id: Wish): void {
  game.responseTime = 0;
  game.hintBubble = true;
  here.find('hint.hint')?.goTo(id);
}

export function showHintAtOnce(id: Wish): void {
  here.find('hint.hint')?.goTo(id);
  appear(here.thing('hint'));
  here.send('hint', 'end');
}

/**
 * Places the bubble. `side` tells on which side of whoever wishes it stands, as the child sees it, and turns it to point
 * there. If left out, the bubble stays turned as it was.
 */
export function setHintPos(x: number, y: number, side?: 'left' | 'right'): void {
  const bubble = here.find('hint');
  if (!bubble) return;
  [bubble.x, bubble.y] = [x, y];
  // 180 mirrors it.
  if (side) bubble.skewY = side === 'left' ? 180 : 0;
}

/** The picture on the bubble, whether it is seen or not. */
export const hintId = () => here.find('hint.hint')?.currentLabel as Wish | 'blank' | undefined;

/** The bubble has grown in, and one of these stands on it. */
export function isAsked(ids: readonly Wish[]): boolean {
  const bubble = here.find('hint');
  return bubble?.currentLabel === 'end' && bubble.visible && ids.includes(hintId() as Wish);
}

export function playHintAnim(): void {
  if (++game.hintCount < DELAY) return;
  game.responseTime = 0;
  game.hintCount = 0;
  game.hintBubble = false;
  here.show('hint');
  here.start('hint');
}

/** Hides the bubble, also one that is still to come, but keeps its picture, which later steps still read. */
export function resetHint(): void {
  game.hintBubble = false;
  game.hintCount = 0;
  here.hide('hint');
  here.sendAway('hint', 'hand');
  game.ninuHintCalled = false;
  game.responseTime = 0;
}
