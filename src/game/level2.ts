/** The supermarket: how it starts. */
import { game } from '../state.ts';
import { actor, type Group, send, visible } from './actors.ts';
import type { LevelRules } from './rules.ts';

/** The goods of the shopping list, in every trolley. */
export const GOODS =
  'tr_cheddar tr_ham tr_butter tr_corn tr_bread tr_egg tr_whisk tr_pan tr_apple tr_kiwi tr_rockmelon tr_watermelon tr_carrot tr_chilli';

/**
 * The path in in leads through nested clips to the panel in which the names are looked up.
 */
const DOORS: Group = { in: 'zoomScreen.inZoomdairy.inpanel', names: 'door1 door2', taps: true };
/**
 * Counts from 1 and joins with spaces, as names expects: numbered('spoon', 6) gives 'spoon1
 * spoon2' and so on up to 'spoon6'.
 */
const numbered = (name: string, count: number) => Array.from({ length: count }, (_, i) => `${name}${i + 1}`).join(' ');
/**
 * Five kinds of six pieces, with sheet and pan, make 32 names.
 */
const UTENSILS: Group = {
  in: 'zoomScreen.inZoomutensil.inpanel',
  names: `${['spoon', 'knife', 'whiteplate', 'blueplate', 'whisk'].map(name => numbered(name, 6)).join(' ')} sheet pan`,
  taps: true,
};

/**
 * The goods start hidden in the trolley; the tick shows them by name once foodDone or dairyDone is
 * set, so both lists must use the same names.
 */
export const level2: LevelRules = {
  start: [
    { names: 'car granny1 counterninu btnOut granny5 ninu1', taps: true, unseen: 'blank' },
    { names: 'hitdoor dropninu1 hitdoor1', taps: false },
    { names: 'btnIcon', taps: false, unseen: 'hidden' },
    { names: 'Dbaby granny2 Dobject drag_book2 outninu', taps: true },
    DOORS,
    UTENSILS,
    {
      names:
        'droputensilninu dropdairyninu dropfoodninu droppetfoodninu dropfrontninu zoomtrollyhit2 hitutensil hitdairy hitfood hitfruit',
      taps: false,
    },
    { in: 'trolly', names: GOODS, unseen: 'hidden' },
  ],
  // The car, not ninu1, is the current baby here, so waiting goes by the car's label. The tick
  // sends it 'comein' after 30 counted ticks.
  begin() {
    game.currentTrolly = actor('trolly') ?? null;
    game.currentBaby = actor('car') ?? null;
    game.responseTime = 0;
    visible('outninu1', false);
    visible('granny1', false);
  },
  firstTick: { blank: 'car granny1', does: () => send('hand', 0) },
  taps: [],
  drops: [],
};
