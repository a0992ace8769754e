/**
 * A level that is left waits for its child behind a picture: wishes and Ninu's patience stand still. The story plays on
 * to its next wish, unheard.
 */
import { game } from '../state.ts';
import { call } from './calls.ts';
import { updateVolume } from './volume.ts';

export function callPause(): void {
  if (!game.currentStep || game.Paused || game.levelUp) return;
  game.Paused = true;
  game.showHand = false;
  updateVolume();
  call.showMouse();
  call.showBlackPatch(2);
}

export function callUnpause(): void {
  game.Paused = false;
  game.showHand = !game.levelUp;
  updateVolume();
}
