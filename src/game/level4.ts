/** The counter: how it starts. */
import { game } from '../state.ts';
import { actor, send, visible } from './actors.ts';
import { setHintPos } from './hints.ts';
import type { LevelRules } from './rules.ts';

const WAITING = 'ovensheet ninu2 fruitplate fruitpiece plate1';

export const level4: LevelRules = {
  start: [
    { names: WAITING, taps: true, unseen: 'blank' },
    { names: 'dropninu1 dropninu2 hitglass hitfridgedoor Dobject Dbaby', taps: false },
    { names: 'cuttingboard tray kabab glass1 chilli1', taps: true, unseen: 'hidden' },
    { names: 'ninu1 shelf1 shelf2 drag_tray drag_cuttingboard drag_cutter plate drag_stick water', taps: true },
    { in: 'fridge', names: 'chilli', taps: true },
  ],
  // The count of toys is cleared here alone; the first tick repeats waits() without touching it.
  begin() {
    game.totalToyCount = 0;
    waits();
  },
  firstTick: {
    blank: WAITING,
    // ovensheet is among the names just prepared as blank, so it is hidden after that and not
    // before.
    does() {
      visible('ovensheet', false);
      send('ninu1', 'think');
      waits();
    },
  },
  taps: [],
  drops: [],
};

/**
 * Called twice, it puts a whole new list of four orders in place each time. Four is also the count
 * at which the tick stops calling getOrder.
 */
function waits(): void {
  send('plate', 'final');
  game.currentBaby = actor('ninu1') ?? null;
  game.responseTime = 0;
  setHintPos(170, 120);
  game.orderArray = ['h_apple', 'h_kiwi', 'h_watermelon', 'h_rockmelon'];
}
