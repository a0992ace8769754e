/** The supermarket: by car to the shop, along its shelves with the list, to the counter, and home. */
import { cast } from '../../library/cast/index.ts';
import { play } from '../../library/sounding.ts';
import { game } from '../../state.ts';
import { level2 } from '../actors.ts';
import { setHintPos } from '../hints.ts';
import { holding, ladder, looksAway } from '../idle.ts';
import type { Level } from '../level.ts';
import { inView, openSection, type Section } from '../views.ts';

/** Ticks until the car comes. */
const BEGIN = 30;

/** Everything inside, by its path: `inside('zoomScreen.inZoomdairy.inpanel', cast.cuboadfront)`. */
export const inside = <Place extends string, Name extends string>(
  place: Place,
  { inside }: { inside: Readonly<Record<Name, string>> },
) => (Object.keys(inside) as Name[]).map(name => `${place}.${name}` as const);

/**
 * Runs by two paths. `eachTick` brings the car in once. Inside, `afterCallName` looks up the open
 * section in `SECTIONS` and either lets Ninu wait for more or starts that section's `joy`;
 * `afterLaugh`, `afterClap`, `afterNice` and `afterHurray` then each close one section through
 * `closeSection`.
 */
export const shop: Level<'level2'> = {
  start: [
    { names: ['car', 'granny1', 'counterninu', 'granny5', 'ninu1'], taps: true, unseen: 'blank' },
    { names: ['hitdoor', 'dropninu1', 'hitdoor1'], taps: false },
    { names: ['btnIcon'], taps: false, unseen: 'hidden' },
    { names: ['btnOut', 'Dbaby', 'granny2', 'Dobject', 'drag_book2', 'outninu'], taps: true },
    { names: ['zoomScreen.inZoomdairy.inpanel.door1', 'zoomScreen.inZoomdairy.inpanel.door2'], taps: true },
    { names: inside('zoomScreen.inZoomutensil.inpanel', cast.cuboadfrontutensil), taps: true },
    { names: ['droputensilninu', 'dropdairyninu', 'dropfoodninu', 'droppetfoodninu', 'dropfrontninu'], taps: false },
    { names: ['zoomtrollyhit2', 'hitutensil', 'hitdairy', 'hitfood', 'hitfruit'], taps: false },
    { names: inside('trolly', cast.trolleycopy), unseen: 'hidden' },
  ],
  // `find` may come back empty, and `?? null` turns that into null, which later users skip with
  // `?.`. The car counts as the current baby at first.
  begin() {
    game.currentTrolly = level2.find('trolly') ?? null;
    game.currentBaby = level2.find('car') ?? null;
    game.responseTime = 0;
    level2.hide('outninu1');
    level2.hide('granny1');
  },
  firstTick: () => level2.send('hand', 0),

  taps: [],
  drops: [],

  points: [
    { asked: 'h_carninu', hand: 18 },
    { asked: 'h_utensilsec', hand: 4, does: () => level2.tappable('hitutensil') },
    { asked: 'h_dairysec', hand: 5, does: () => level2.tappable('hitdairy') },
    { asked: 'h_foodsec', hand: 6, does: () => level2.tappable('hitfood') },
    { asked: 'h_fruitsec', hand: 7, does: () => level2.tappable('hitfruit') },
    { asked: 'h_opendoor', hand: 14 },
    { carries: 'Dbaby', asked: 'h_carninu', hidden: true, hand: 2 },
    { carries: 'Dbaby', asked: 'h_askfront', hidden: true, hand: 10 },
    { carries: 'Dbaby', asked: 'h_askcar', hidden: true, hand: 15 },
    { carries: 'drag_card', hand: 13 },
  ],

  waits: [...ladder, looksAway('lookleft'), ...holding('bag'), ...holding('car')],
  ponders: ['h_think', 'h_fruitthink'],

  ordered() {
    game.responseTime = 0;
    setHintPos(360, 215);
  },

  // Acts on whichever trolley `game.currentTrolly` points at when this runs, so a newly set
  // trolley gets its pictures too. It only shows goods, so repeating it changes nothing.
  always() {
    if (game.foodDone) inTrolly('tr_egg', 'tr_bread', 'tr_corn');
    if (game.dairyDone) inTrolly('tr_cheddar', 'tr_butter', 'tr_ham');
  },

  // Counting from 0, the 30th call makes `startCount` 30, which is no longer below `BEGIN`, and
  // the car comes. `startHint` is tested first, so from then on the count isn't even raised and
  // the car isn't sent again.
  eachTick() {
    if (game.startHint || ++game.startCount < BEGIN) return;
    game.startHint = true;
    game.startCount = 0;
    play('carArrive', 'carArriveSND');
    level2.send('car', 'comein');
  },

  calls: {
    afterCallName,
    afterLaugh: () => closeSection('dairysec'),
    // Tested before the call, because `closeSection` sends Ninu to `normal` before it compares
    // sections. A clap elsewhere leaves her as she is.
    afterClap: () => openSection() === 'foodsec' && closeSection('foodsec'),
    // The fruit count goes back to 0 here and not in `joy`, and only while the fruit section is
    // open.
    afterNice() {
      if (openSection() === 'fruitsec') game.fruitItem = 0;
      closeSection('fruitsec');
    },
    afterHurray: () => closeSection('utensilsec'),
  },
};

/**
 * Without a trolley, or for a good that has no picture in it, nothing happens.
 */
function inTrolly(...goods: (keyof typeof cast.trolleycopy.inside)[]): void {
  for (const name of goods) {
    const good = game.currentTrolly?.find(name);
    if (good) good.visible = true;
  }
}

const zoomedNinu = (to: string) => inView('zoomninu')?.goTo(to);

/** She has named what lies in the trolley: the next thing, or joy over the whole section. */
const SECTIONS: Readonly<
  Record<Section, { count: 'dairyItem' | 'utensilItem' | 'fruitItem'; all: number; joy: () => void }>
> = {
  dairysec: {
    count: 'dairyItem',
    all: 3,
    // The food section counts in `dairyItem` as well. Left at 3, the count would start the next
    // joy at the first thing named there.
    joy() {
      game.dairyItem = 0;
      play('LaughSound', 'laughSND');
      zoomedNinu('zoomlaugh');
    },
  },
  foodsec: {
    count: 'dairyItem',
    all: 3,
    joy() {
      game.dairyItem = 0;
      play('clapSound', 'clapSND');
      zoomedNinu('clap');
    },
  },
  utensilsec: { count: 'utensilItem', all: 2, joy: () => zoomedNinu('hurray') },
  fruitsec: {
    count: 'fruitItem',
    all: 6,
    joy() {
      play('nice', 'niceSND');
      zoomedNinu('nice');
    },
  },
};

/**
 * With `all` at 3, a count of 1 or 2 frees the child to pick again, while 3 goes to `joy` and
 * returns early, so `picked` stays as it was. With no section open, nothing happens at all.
 */
function afterCallName(): void {
  const open = openSection();
  if (!open) return;
  const section = SECTIONS[open];
  if (game[section.count] >= section.all) return section.joy();
  game.picked = true;
  zoomedNinu('normal');
  game.responseTime = 0;
  game.ninuHintCalled = true;
}

/** The section is done: the list slides out and closes the view. */
function closeSection(section: Section): void {
  // Comes before the test, so Ninu stops rejoicing even if another section is open; the list
  // slides out only for the section asked for.
  zoomedNinu('normal');
  if (openSection() !== section) return;
  game.currentBaby?.goTo('normal');
  game.responseTime = 0;
  level2.playFrom('chklist', 'goback');
}
