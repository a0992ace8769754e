/**
 * Everything that a frame script says:
 *
 *   end: { 1() { stop('jumpSND'); level1.send('ninu2', 'askbunny'); level1.send('bunny', 'lookninu'); } }
 */
import type { screens, Wish } from '../library/cast/index.ts';
import { game } from '../state.ts';
import { Actors } from './actors.ts';
import { call } from './calls.ts';

export { loop, play, playSound, stop, stopSound } from '../library/sounding.ts';
export { game } from '../state.ts';
export { here, level1, level2, level3, level4, level5, turnHint } from './actors.ts';
export { call } from './calls.ts';
export { closeView, inView } from './levels/shop/views.ts';

/**
 * Gathers sounds, state, actors and hints for scripts to import from one place; the hint functions
 * look up their handler in `call` only when they run, not when this module loads.
 */
export const showHint = (id: Wish) => call.showHint(id);
export const showHintAtOnce = (id: Wish) => call.showHintAtOnce(id);
export const setHintPos = (x: number, y: number) => call.setHintPos(x, y);

/**
 * A function, not the clip itself: `currentScreen` changes, and a value read at loading would stay
 * at the old one.
 */
const screen = () => game.currentScreen;
export const title = new Actors<typeof screens.Welcome.inside>(screen);
export const closing = new Actors<typeof screens.YouWin.inside>(screen);
