/** The sections of the shop, and what has been bought there. */
import { cast } from '../../../library/cast/index.ts';
import { play } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level2 } from '../../actors.ts';
import { flow } from '../../flow.ts';
import { showHintAtOnce } from '../../hints.ts';
import { inView, openView } from './views.ts';

/** All that stands on the shelf of a view, by its path. */
const inside = <View extends string, Name extends string>(
  view: View,
  { inside }: { inside: Readonly<Record<Name, string>> },
) => (Object.keys(inside) as Name[]).map(name => `zoomScreen.${view}.inpanel.${name}` as const);

/** In the order of their views. */
export const sections = [
  {
    name: 'dairysec',
    wish: 'h_dairysec',
    zone: 'hitdairy',
    hand: 5,
    shelf: inside('inZoomdairy', cast.cuboadfront),
    goods: ['cheddar', 'ham', 'butter'],
    done: 'dairyDone',
    joy: { state: 'zoomlaugh', sound: ['LaughSound', 'laughSND'] },
  },
  {
    name: 'utensilsec',
    wish: 'h_utensilsec',
    zone: 'hitutensil',
    hand: 4,
    shelf: inside('inZoomutensil', cast.cuboadfrontutensil),
    goods: ['whisk', 'pan'],
    done: 'utensilDone',
    joy: { state: 'hurray', sound: null },
  },
  {
    name: 'foodsec',
    wish: 'h_foodsec',
    zone: 'hitfood',
    hand: 6,
    shelf: inside('inZoomother', cast.cuboadfrontcopy),
    goods: ['egg', 'bread', 'corn'],
    done: 'foodDone',
    joy: { state: 'clap', sound: ['clapSound', 'clapSND'] },
  },
  {
    name: 'fruitsec',
    wish: 'h_fruitsec',
    zone: 'hitfruit',
    hand: 7,
    shelf: inside('inZoomvegetables', cast.fruitstall),
    goods: ['apple', 'kiwi', 'rockmelon', 'watermelon', 'carrot', 'chilli'],
    done: 'fruitDone',
    joy: { state: 'nice', sound: ['nice', 'niceSND'] },
  },
] as const;
type Section = (typeof sections)[number];
export type Good = Section['goods'][number];

export const openSection = (): Section | undefined => sections[openView() - 1];

export const inTrolly = (good: Good) => game.currentTrolly?.find(`tr_${good}`)?.visible === true;

export function putInTrolly(...goods: readonly Good[]): void {
  for (const good of goods) {
    const picture = game.currentTrolly?.find(`tr_${good}`);
    if (picture) picture.visible = true;
  }
}

export const allBought = () => openSection()?.goods.every(inTrolly) === true;

/** The trolley shows what is in it from the sections before. */
function setItemVisibility(): void {
  for (const { done, goods } of sections) if (game[done]) putInTrolly(...goods);
}

/** What a quick child has put in while she was still naming the last thing. */
let unnamed: Good[] = [];

/** She looks at what has been put in, and names it. */
export function nameIt(good: Good): void {
  const ninu = inView('zoomninu');
  if (ninu?.currentLabel === 'lookdown' || ninu?.currentLabel === 'callname') {
    unnamed.push(good);
    return;
  }
  unnamed = [];
  game.storeName = good;
  ninu?.goTo('lookdown');
}

/** She has named it: on to the next thing, or joy over the whole section. */
function afterCallName(): void {
  const next = unnamed.shift();
  if (next) {
    game.storeName = next;
    return inView('zoomninu.babycall')?.playFrom(0);
  }
  const section = openSection();
  if (section && allBought()) {
    const [sound, handle] = section.joy.sound ?? [];
    if (sound) play(sound, handle);
    return inView('zoomninu')?.goTo(section.joy.state);
  }
  inView('zoomninu')?.goTo('normal');
  game.picked = game.ninuHintCalled = true;
  game.responseTime = 0;
}

/** Her joy is over: the list slides out, and closes the view. */
function hasRejoiced(): void {
  inView('zoomninu')?.goTo('normal');
  game.responseTime = 0;
  level2.playFrom('chklist', 'goback');
}

/** The view begins to close: behind it Ninu stands at her own trolley again, with all that she has bought. */
function zoomOut(): void {
  const section = openSection();
  if (section) game[section.done] = true;
  game.currentTrolly = level2.find('trolly') ?? null;
  setItemVisibility();
  level2.send('frontninu', 'normal');
  level2.show('trolly');
  level2.show('bag_1');
}

/** The view has closed. */
function comeBack(): void {
  game.currentBaby = level2.find('frontninu') ?? null;
  game.responseTime = 0;
  if (game.fruitDone) {
    play('LaughSound', 'laughSND');
    return level2.send('frontninu', 'laugh');
  }
  flow.busy = false;
  if (++game.totalToyCount < 3) return;
  flow.busy = true;
  level2.send('frontninu', 'think');
  showHintAtOnce('h_fruitthink');
  level2.send('hand', 0);
}

export const calls = {
  setItemVisibility,
  afterCallName,
  afterLaugh: hasRejoiced,
  afterHurray: hasRejoiced,
  afterClap: hasRejoiced,
  afterNice: hasRejoiced,
  dairyZoomOut: zoomOut,
  utensilZoomOut: zoomOut,
  foodZoomOut: zoomOut,
  fruitZoomOut: zoomOut,
  afterDairy: comeBack,
  afterUtensil: comeBack,
  afterFood: comeBack,
  afterFruit: comeBack,
};
