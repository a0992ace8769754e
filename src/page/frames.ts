/** When the page draws: on each tick, and between two of them what glides or follows the pointer. */
import { exportRoot, pointer, tick } from '../game/stage.ts';
import { startClock } from '../runtime/clock.ts';
import { runTweens } from '../runtime/tweens.ts';
import { game } from '../state.ts';
import { STAGE } from './screen.ts';

export function startFrames(draw: () => void): void {
  let seen = pointer.at;
  startClock(STAGE.fps, {
    moves(now) {
      // Who has just come waits for a tick: a screen is first seen whole, and only then moves.
      if (!exportRoot.settled) return false;
      const follows = seen !== pointer.at && (game.dragObject !== null || !game.isMobile);
      seen = pointer.at;
      return runTweens(now) || follows;
    },
    tick,
    draw() {
      if (exportRoot.settled && !game.lockGame) draw();
    },
  });
}
