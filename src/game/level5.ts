/** The dining table: how it starts. */
import { game } from '../state.ts';
import { actor, send } from './actors.ts';
import { setHintPos, showHint } from './hints.ts';
import type { LevelRules } from './rules.ts';

const WAITING = 'bird ninu2 mom1 mom2 bunny';

export const level5: LevelRules = {
  start: [
    { names: WAITING, taps: true, unseen: 'blank' },
    { names: 'dropninu1', taps: false },
    { names: 'tray drag_mini drag_chilli drag_kabab water', taps: true, unseen: 'hidden' },
    { names: 'ninu1 Dobject Dbaby basket', taps: true },
  ],
  // Ninu is sent 'comein' here and once more in the first tick; only this call places the bubble,
  // at 390, 130.
  begin() {
    game.currentBaby = actor('ninu1') ?? null;
    game.responseTime = 0;
    showHint('h_askchair');
    setHintPos(390, 130);
    game.totalToyCount = 0;
    send('ninu1', 'comein');
  },
  firstTick: {
    blank: WAITING,
    // Runs after the waiting clips have been prepared again. drag_chilli is sent a number here,
    // not a label.
    does() {
      showHint('h_askchair');
      send('ninu1', 'comein');
      send('drag_chilli', 2);
    },
  },
  taps: [],
  drops: [],
};
