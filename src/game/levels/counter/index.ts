/** The counter: stars cut out of fruit, a skewer, and a tray laid for Mummy. */
import { play } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level4 } from '../../actors.ts';
import { mergeStories } from '../../after.ts';
import { resetHint, setHintPos, showHint } from '../../hints.ts';
import { type Heights, hopping } from '../../hop.ts';
import { holding, ladder } from '../../idle.ts';
import type { Level, Tap } from '../../rules.ts';
import { oven } from '../kitchen/loose.ts';
import { atBoard, cuts, FRUITS, fruitErrands, orders } from './fruit.ts';
import { afterPouring, board, jug, tray } from './tray.ts';
import { opensFridge, ways } from './ways.ts';

/** Behind the left door stands the board, behind the right one the tray. The bubble shows both doors. */
const opens = (
  door: 'shelf1' | 'shelf2',
  asked: 'h_openshelfdoor' | 'h_openshelfdoor1',
  next: 'h_cuttingboard' | 'h_tray',
): Tap<'level4'> => ({
  on: ['shelf1', 'shelf2'],
  asked,
  does() {
    resetHint();
    play('doorOpen');
    level4.send(door, 'open');
    level4.send('ninu1', 'normal');
    showHint(next);
  },
});

const things: readonly (string | Heights)[] = [
  'drag_stick',
  'water',
  'plate',
  // Everything on the tray or on the board goes along.
  { tray: 6, plate1: 6, kabab: 6, glass1: 6, chilli1: 6 },
  { cuttingboard: 6, fruitpiece: 6 },
  // Higher, it would slip under the plate.
  { drag_cutter: 3 },
  'fruitplate',
  'fridge.fruitplate',
  'fridge.chilli',
  oven,
  // Doors only rattle. Closed, they answer for the things behind them.
  { 'fridge.leaf': 3 },
  { shelf1: 3 },
  { shelf2: 3 },
  { shelf1_1: 3 },
  { shelf2_1: 3 },
  'drag_cuttingboard',
  'drag_tray',
  'ninu2',
];
const hopAll = hopping(...things, 'ninu1');
// While Ninu cuts, she has brought a table of her own, which can't hop.
const hopThings = hopping(...things, { ninu1: 0 });

export const counter: Level<'level4'> = {
  begin() {
    level4.sendAway('ninu2', 'fruitplate', 'fruitpiece', 'plate1');
    level4.hide('ovensheet', 'cuttingboard', 'tray', 'kabab', 'glass1', 'chilli1');
    // With the quiches from the kitchen
    level4.send('plate', 'final');
    game.currentBaby = level4.find('ninu1') ?? null;
    level4.send('ninu1', 'think');
    setHintPos(170, 120);
    game.orderArray = orders();
  },

  errands: [...ways, ...board, ...fruitErrands, ...tray],
  taps: [
    opensFridge,
    opens('shelf1', 'h_openshelfdoor', 'h_cuttingboard'),
    opens('shelf2', 'h_openshelfdoor1', 'h_tray'),
    ...cuts,
    jug,
  ],
  drops: [],
  otherwise: () => (level4.thing('table1')?.visible ? hopAll : hopThings)(),

  points: [
    { asked: 'h_askfridge', hand: 'ninu1' },
    { asked: 'h_asktable', hand: 'ninu2' },
    { asked: 'h_openshelfdoor', hand: 'leftdoor' },
    { asked: 'h_openshelfdoor1', hand: 'rightdoor' },
    { asked: 'h_chilli', hand: 'chilli' },

    { carries: 'Dbaby', asked: 'h_askfridge', hand: 'atfridge' },
    { carries: 'Dbaby', asked: 'h_asktable', hand: 'atcounter' },
    { carries: 'drag_cuttingboard', asked: 'h_cuttingboard', does: () => level4.preview('cuttingboard') },
    ...(['cutter', 'stick', 'fruitbunch'] as const).map(
      thing => ({ carries: `drag_${thing}`, asked: `h_${thing}`, hand: 'ninu1' }) as const,
    ),
    ...FRUITS.map(fruit => ({ carries: `drag_${fruit}`, asked: `h_${fruit}`, hand: 'worktop' }) as const),
    ...FRUITS.map(fruit => ({ carries: `drag_cut${fruit}`, asked: `h_pick${fruit}`, hand: 'fruitplate' }) as const),
    { carries: 'drag_tray', asked: 'h_tray', does: () => level4.preview('tray') },
    { carries: 'drag_plate', asked: 'h_mini', hand: 'worktop' },
    { carries: 'drag_glass', asked: 'h_glass', hand: 'tray' },
    { carries: 'drag_chilli', asked: 'h_chilli', hand: 'trayleft' },
  ],

  behindTable: { y: 248, left: [362, 1.09], right: [501, 0.95] },
  waits: [...ladder, ...holding('cutter'), ...holding('stick'), ...holding('fruit')],

  after: mergeStories(
    {
      'ninu1 think': () => level4.send('ninu1', 'fingerclap'),
      'ninu1 fingerclap'() {
        showHint('h_openfridge');
        level4.send('ninu1', 'normal');
      },
    },
    atBoard,
    afterPouring,
  ),
};
