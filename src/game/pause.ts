/** The app goes to the background: a running level waits behind a picture until it is tapped. */
import { game } from '../state.ts';
import { answer, call } from './calls.ts';
import { hear } from './hearing.ts';

answer({
  callPause() {
    if (!game.currentStep || game.Paused || game.levelUp) return;
    game.Paused = true;
    game.showHand = false;
    hear();
    call.showMouse();
    call.showBlackPatch(2);
  },
  callUnpause() {
    game.Paused = false;
    game.showHand = !game.levelUp;
    hear();
  },
});
