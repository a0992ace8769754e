/** The kitchen: how it starts. */
import { game } from '../state.ts';
import { actor } from './actors.ts';
import { setHintPos, showHint } from './hints.ts';
import type { LevelRules } from './rules.ts';

/**
 * Used in start and again in the first tick, so a clip added here is prepared both times.
 */
const WAITING = 'ninu2 ovensheet bowl1';

export const level3: LevelRules = {
  start: [
    { names: WAITING, taps: true, unseen: 'blank' },
    { names: 'dropninu1 dropninu2 dropshit hitObj1 hitObj2 hitObj3 hitObj4', taps: false },
    { names: 'Dobject Dbrush Dspoon Dbaby', taps: false },
    { names: 'sheet butter clock', taps: true, unseen: 'hidden' },
    { names: 'ninu1 ovenhit bowl drag_gloves drag_spoon onehit sixhit zerohit onhit offhit', taps: true },
    { in: 'panel.inpanel', names: 'glowplace1 glowplace2 glowplace3 glowplace4', unseen: 'hidden' },
  ],
  // totalToyCount must begin at 0, since the tick calls getOrder only while it is below 4.
  begin() {
    game.actArray = ['sheet', 'bread', 'butter', 'brush'];
    game.startCount1 = 0;
    game.totalToyCount = 0;
    waits();
  },
  firstTick: { blank: WAITING, does: waits },
  taps: [],
  drops: [],
};

/**
 * Runs from begin and again in the first tick, so the count of waiting starts afresh once the
 * clips are prepared a second time. As a function declaration it can be named in level3 above.
 */
function waits(): void {
  game.currentBaby = actor('ninu1') ?? null;
  game.responseTime = 0;
  showHint('h_clickninu');
  setHintPos(170, 120);
}
