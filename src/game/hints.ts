/**
 * The hint bubble. Its picture is also the step that the level is at: a tap counts only while the step's
 * picture stands on the fully grown bubble.
 */
import { game } from '../state.ts';
import { actor, send } from './actors.ts';
import { answer } from './calls.ts';
import { setHand } from './hand.ts';

/** Ticks between asking for a hint and seeing it. */
const DELAY = 30;

/** The picture changes at once, the bubble comes later. */
export function showHint(id: string): void {
  game.hintBubble = true;
  send('hint.hint', id);
}

export function setHintPos(x: number, y: number): void {
  const bubble = actor('hint');
  if (bubble) [bubble.x, bubble.y] = [x, y];
}

/** The picture on the bubble, whether it is seen or not. */
export const hintId = () => actor('hint.hint')?.currentLabel;

/** The bubble has grown in and shows one of these. */
export function asks(...ids: string[]): boolean {
  return actor('hint')?.visible === true && stands(...ids);
}

/** The same, also while the bubble is hidden because Ninu is being carried. */
export function stands(...ids: string[]): boolean {
  return actor('hint')?.currentLabel === 'end' && ids.includes(hintId() ?? '');
}

export function playHintAnim(): void {
  if (++game.hintCount < DELAY) return;
  game.responseTime = 0;
  game.hintCount = 0;
  game.hintBubble = false;
  const bubble = actor('hint');
  if (!bubble) return;
  bubble.visible = true;
  bubble.playFrom(1);
}

/** With these Ninu asks for nothing: she thinks, or her mother is asked. */
const NO_WISH: Partial<Record<number, readonly string[]>> = { 2: ['h_think', 'h_fruitthink'], 5: ['h_mommini'] };

export function actHint(): void {
  game.ninuHintCalled = !NO_WISH[game.currentLevel]?.includes(hintId() ?? '');
  if (game.currentLevel === 3) game.responseTime = 0;
  setHand();
}

/** Hides the bubble but keeps its picture, which later steps still read. */
export function resetHint(): void {
  const bubble = actor('hint');
  if (bubble) {
    bubble.visible = false;
    bubble.goTo(0);
  }
  send('hand', 0);
  game.ninuHintCalled = false;
  game.responseTime = 0;
}

answer({ showHint, setHintPos, actHint, resetHint });
