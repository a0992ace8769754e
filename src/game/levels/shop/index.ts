/** The supermarket: by car to the shop, along its shelves with the list, to the till, and home. */
import { play } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level2 } from '../../actors.ts';
import { mergeStories } from '../../after.ts';
import { getHitPoint } from '../../carry.ts';
import { hopping } from '../../hop.ts';
import { holding, ladder, looksAway } from '../../idle.ts';
import type { Level } from '../../rules.ts';
import { floor, meetsGranny, plans } from './floor.ts';
import { sections, shops } from './sections.ts';
import { missed, shelves, wares } from './shelves.ts';
import { arrives, leaves, street } from './street.ts';
import { pays, till } from './till.ts';
import { views } from './views.ts';

/** Ticks until the car comes. */
const BEGIN = 30;

const hopInView = hopping(
  'chklist',
  ...views.flatMap(view => [`zoomScreen.${view}.zoomtrolly`, `zoomScreen.${view}.zoomninu`]),
  // The baking sheet lies on others. Once it is bought, only these are left to hop.
  { 'zoomScreen.inZoomutensil.inpanel.tray2': 10, 'zoomScreen.inZoomutensil.inpanel.pan': 10 },
  // Goods hop when they can't be taken.
  ...wares.values(),
);
const hopOutside = hopping(
  'chklist',
  'drag_book2',
  { trolly: 5, bag_1: 5 },
  'ninu2',
  'frontninu',
  'granny3',
  'granny2',
  'car',
  'outninu1',
  'granny1',
  // Her desk goes along.
  { lady: 6 },
  { countertrolly: 5 },
  'counterninu',
  'granny4',
  'car11',
  { outtrolly: 5 },
  'outninu',
  'granny5',
  // If the child taps another shelf than the wished-for one, Ninu and her bubble hop.
  { hitutensil: 10, hitdairy: 10, hitfood: 10, hitfruit: 10, ninu2: 10, frontninu: 10, hint: 10 },
);

export const shop: Level<'level2'> = {
  begin() {
    level2.sendAway('car', 'granny1');
    level2.hide('btnIcon', 'outninu1', 'granny1');
    // Ninu sits in it, and the car's states show how she waits.
    game.currentBaby = level2.find('car') ?? null;
  },

  errands: [...street.errands, ...floor.errands],
  taps: [...street.taps, ...floor.taps, ...shelves.taps, ...till.taps],
  drops: [...floor.drops, ...shelves.drops, ...till.drops],
  missed,

  // While a shelf is open, only its things hop.
  otherwise: () => (getHitPoint('zoomScreen') ? hopInView : hopOutside)(),

  points: [
    { asked: 'h_carninu', hand: 'carninu' },
    ...sections.map(({ wish, page }) => ({ asked: wish, hand: page })),
    { asked: 'h_opendoor', hand: 'homecardoor' },
    { carries: 'Dbaby', asked: 'h_carninu', hand: 'besidecar' },
    { carries: 'Dbaby', asked: 'h_askfront', hand: 'trolley' },
    { carries: 'Dbaby', asked: 'h_askcar', hand: 'homecarseat' },
  ],

  waits: [...ladder, looksAway('lookleft'), ...holding('bag'), ...holding('car')],
  ponders: ['h_think', 'h_fruitthink'],

  eachTick() {
    if (game.startHint || ++game.startCount < BEGIN) return;
    game.startHint = true;
    play('carArrive', 'carArriveSND');
    level2.send('car', 'comein');
  },

  after: mergeStories(arrives, plans, shops, meetsGranny, pays, leaves),
};
