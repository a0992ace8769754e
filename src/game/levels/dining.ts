/** The dining table: the pets get what they like, Ninu eats, and Mummy tastes what she cooked. */
import { game } from '../../state.ts';
import { level5 } from '../actors.ts';
import { asks, hintId, setHintPos, showHint } from '../hints.ts';
import { holding, ladder } from '../idle.ts';
import type { Level } from '../level.ts';

/** Ticks until her mother frets. */
const PATIENCE = 80;

export const dining: Level<'level5'> = {
  start: [
    { names: ['bird', 'ninu2', 'mom1', 'mom2', 'bunny'], taps: true, unseen: 'blank' },
    { names: ['dropninu1'], taps: false },
    { names: ['tray', 'drag_mini', 'drag_chilli', 'drag_kabab', 'water'], taps: true, unseen: 'hidden' },
    { names: ['ninu1', 'Dobject', 'Dbaby', 'basket'], taps: true },
  ],
  begin() {
    game.currentBaby = level5.find('ninu1') ?? null;
    game.totalToyCount = 0;
    game.responseTime = 0;
    setHintPos(390, 130);
  },
  firstTick() {
    showHint('h_askchair');
    level5.send('ninu1', 'comein');
    level5.send('drag_chilli', 2);
  },

  taps: [],
  drops: [],

  points: [
    { asked: 'h_askchair', hand: 1 },
    { asked: ['h_chilli', 'h_chilli1', 'h_banana', 'h_apple', 'h_carrot', 'h_carrot1'], hand: 0 },
    { carries: 'Dbaby', asked: 'h_askchair', hidden: true, hand: 2 },
    { carries: 'drag_chilli', asked: ['h_chilli', 'h_chilli1'], hand: 3 },
    { carries: 'drag_banana', asked: 'h_banana', hand: 4 },
    { carries: 'drag_apple', asked: 'h_apple', hand: 4 },
    { carries: 'drag_carrot', asked: ['h_carrot', 'h_carrot1'], hand: 4 },
  ],

  waits: [...ladder, ...holding('tray')],
  patience: 90,
  ponders: ['h_mommini'],

  /** Her mother waits for her plate. */
  eachTick() {
    if (!asks(['h_mommini'])) return;
    if (game.charresponseTime >= PATIENCE) {
      if (level5.find('mom2')?.currentLabel === 'normal') level5.send('mom2', 'tense');
      game.charresponseTime = 0;
    }
    game.charresponseTime++;
  },

  calls: {
    /** After Pogo's first chilli, and after her own second bite. */
    afterLaugh() {
      showHint(hintId() === 'h_chilli' ? 'h_chilli1' : 'h_kabab');
      game.responseTime = 0;
      level5.send('ninu2', 'normal');
    },
  },
};
