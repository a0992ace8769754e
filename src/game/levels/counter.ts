/** The counter: stars cut out of fruit, a skewer, and a tray laid for Mummy. */
import { game } from '../../state.ts';
import { level4 } from '../actors.ts';
import { hintId, setHintPos, showHint } from '../hints.ts';
import { holding, ladder } from '../idle.ts';
import type { Level } from '../level.ts';

/**
 * Each name is built into wish ids and carried things, as h_kiwi, h_cutkiwi, h_pickkiwi, drag_kiwi
 * and drag_cutkiwi, so the spelling must agree with those.
 */
const FRUITS = ['apple', 'kiwi', 'watermelon', 'rockmelon'] as const;

/**
 * A point is chosen by the wish and by what is carried: h_askfridge has hand 1 with free hands and
 * hand 2 while Dbaby is carried. The waiting steps from holding begin at labels of their own, such
 * as Expnormalcutter, so they don't compete with the ladder, though the first fitting step wins.
 * afterLaugh turns a standing h_cutapple into h_pickapple.
 */
export const counter: Level<'level4'> = {
  start: [
    { names: ['ovensheet', 'ninu2', 'fruitplate', 'fruitpiece', 'plate1'], taps: true, unseen: 'blank' },
    { names: ['dropninu1', 'dropninu2', 'hitglass', 'hitfridgedoor', 'Dobject', 'Dbaby'], taps: false },
    { names: ['cuttingboard', 'tray', 'kabab', 'glass1', 'chilli1'], taps: true, unseen: 'hidden' },
    { names: ['ninu1', 'shelf1', 'shelf2', 'drag_tray', 'drag_cuttingboard', 'drag_cutter'], taps: true },
    { names: ['plate', 'drag_stick', 'water', 'fridge.chilli'], taps: true },
  ],
  // The count of finished fruits starts at 0 here and isn't reset by the first tick, which repeats
  // only the rest.
  begin() {
    game.totalToyCount = 0;
    waits();
  },
  // ovensheet is hidden although start has already made it blank, and Ninu is sent to think before
  // waits() sets the counts again.
  firstTick() {
    level4.hide('ovensheet');
    level4.send('ninu1', 'think');
    waits();
  },

  taps: [],
  drops: [],

  points: [
    { asked: 'h_askfridge', hand: 1 },
    { asked: 'h_asktable', hand: 3 },
    { asked: 'h_openshelfdoor', hand: 5 },
    { asked: 'h_cuttingboard', does: () => level4.hide('cuttingboard') },
    ...FRUITS.map(fruit => ({ asked: [`h_${fruit}`, `h_cut${fruit}`, `h_pick${fruit}`], hand: 0 }) as const),
    { asked: 'h_mini', hand: 0 },
    { asked: 'h_openshelfdoor1', hand: 8 },
    { asked: 'h_tray', does: () => level4.hide('tray') },
    { asked: 'h_glass', hand: 0, does: () => level4.tappable('hitglass') },
    { asked: 'h_chilli', hand: 9 },
    { asked: 'h_openfridge', does: () => level4.tappable('hitfridgedoor') },

    { carries: 'Dbaby', asked: 'h_askfridge', hidden: true, hand: 2 },
    { carries: 'Dbaby', asked: 'h_asktable', hidden: true, hand: 4 },
    { carries: 'drag_cuttingboard', asked: 'h_cuttingboard', does: () => level4.preview('cuttingboard') },
    ...FRUITS.map(fruit => ({ carries: `drag_${fruit}`, asked: `h_${fruit}`, hand: 6 }) as const),
    ...FRUITS.map(fruit => ({ carries: `drag_cut${fruit}`, asked: `h_pick${fruit}`, hand: 7 }) as const),
    { carries: 'drag_plate', asked: 'h_mini', hand: 6 },
    { carries: 'drag_chilli', asked: 'h_chilli', hand: 6 },
    { carries: 'drag_tray', asked: 'h_tray', does: () => level4.preview('tray') },
    { carries: 'drag_glass', asked: 'h_glass', hand: 10 },
  ],

  waits: [...ladder, ...holding('cutter'), ...holding('stick'), ...holding('fruit')],

  calls: {
    /** A fruit has been cut. */
    afterLaugh() {
      const fruit = FRUITS.find(fruit => hintId() === `h_cut${fruit}`);
      if (fruit) showHint(`h_pick${fruit}`);
    },
  },
};

/**
 * Called from begin and from the first tick. Each call builds a new orderArray from FRUITS, so
 * orders taken from an earlier one are back in the list, and waiting starts again at 0.
 */
function waits(): void {
  level4.send('plate', 'final');
  game.currentBaby = level4.find('ninu1') ?? null;
  game.responseTime = 0;
  setHintPos(170, 120);
  game.orderArray = FRUITS.map(fruit => `h_${fruit}`);
}
