/** The app goes to the background: a running level waits behind a picture until it is tapped. */
import { game } from '../state.ts';
import { call, provide } from './calls.ts';
import { updateVolume } from './volume.ts';

provide({
  callPause() {
    if (!game.currentStep || game.Paused || game.levelUp) return;
    game.Paused = true;
    game.showHand = false;
    updateVolume();
    call.showMouse();
    call.showBlackPatch(2);
  },
  callUnpause() {
    game.Paused = false;
    game.showHand = !game.levelUp;
    updateVolume();
  },
});
