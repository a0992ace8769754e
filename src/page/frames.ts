/** When the page draws: on each tick, and between two of them what glides or follows the pointer. Never what nobody sees. */
import { exportRoot, pointer, tick } from '../game/stage.ts';
import { startClock } from '../runtime/clock.ts';
import { runTweens } from '../runtime/tweens.ts';
import { game } from '../state.ts';
import { STAGE } from './screen.ts';

export function startFrames(draw: () => void): void {
  let lastPosition = pointer.position;
  /** Something has changed unseen: behind the pause picture, or while the phone was held upright. */
  let isOld = false;
  startClock(STAGE.fps, {
    everyFrame(now) {
      // What has just come is first seen whole, on the next tick; only then anything moves.
      if (!exportRoot.unchanged) return false;
      const pointerMoved = lastPosition !== pointer.position && (game.dragObject !== null || !game.isMobile);
      lastPosition = pointer.position;
      return runTweens(now) || pointerMoved || isOld;
    },
    tick,
    draw() {
      isOld = !exportRoot.unchanged || !!game.lockGame || game.Paused;
      if (!isOld) draw();
    },
  });
}
