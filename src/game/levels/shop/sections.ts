/** The sections of the shop, and what has been bought there. */
import { cast, type Inside } from '../../../library/cast/index.ts';
import { type Good, rows } from '../../../library/goods.ts';
import { play, stop } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level2 } from '../../actors.ts';
import { type After, each } from '../../after.ts';
import { setHintPos, showHint, showHintAtOnce } from '../../hints.ts';
import { getOrder } from '../../orders.ts';
import { closeView, inView, views } from './views.ts';

/** All that has a name on the shelf of a view, by its path. */
const inside = <View extends string, Name extends string>(
  view: View,
  { inside }: { inside: Readonly<Record<Name, string>> },
) => (Object.keys(inside) as Name[]).map(name => `zoomScreen.${view}.inpanel.${name}` as const);

/** cheddar1 to cheddar6 are cheddar. */
type Kind<Name> = Name extends `${infer Word}${1 | 2 | 3 | 4 | 5 | 6}` ? Word : Name;
type Shelf = 'cuboadfront' | 'cuboadfrontutensil' | 'cuboadfrontcopy' | 'fruitstall';
/** The compiler refuses a good that stands on no shelf. */
type Shelved = Kind<{ [One in Shelf]: keyof Inside<One> }[Shelf]>;
const boughtIn = (section: string): readonly (Good & Shelved)[] =>
  rows.flatMap(([good, row]) => (row.section === section ? [good] : []));

export const sections = [
  {
    name: 'dairysec',
    page: 'dairy',
    wish: 'h_dairysec',
    zone: 'hitdairy',
    shelf: inside('inZoomdairy', cast.cuboadfront),
    goods: boughtIn('dairysec'),
    done: 'dairyDone',
    joy: { state: 'zoomlaugh', sound: ['LaughSound', 'laughSND'] },
  },
  {
    name: 'utensilsec',
    page: 'utensil',
    wish: 'h_utensilsec',
    zone: 'hitutensil',
    shelf: inside('inZoomutensil', cast.cuboadfrontutensil),
    goods: boughtIn('utensilsec'),
    done: 'utensilDone',
    joy: { state: 'hurray', sound: null },
  },
  {
    name: 'foodsec',
    page: 'food',
    wish: 'h_foodsec',
    zone: 'hitfood',
    shelf: inside('inZoomother', cast.cuboadfrontcopy),
    goods: boughtIn('foodsec'),
    done: 'foodDone',
    joy: { state: 'clap', sound: ['clapSound', 'clapSND'] },
  },
  {
    name: 'fruitsec',
    page: 'fruit',
    wish: 'h_fruitsec',
    zone: 'hitfruit',
    shelf: inside('inZoomvegetables', cast.fruitstall),
    goods: boughtIn('fruitsec'),
    done: 'fruitDone',
    joy: { state: 'nice', sound: ['nice', 'niceSND'] },
  },
] as const;
type Section = (typeof sections)[number];

/** The one whose view is open, or was the last. */
export function latestSection(): Section | undefined {
  const latest = level2.state('zoomScreen');
  return sections.find(({ name }) => name === latest);
}

export const isInTrolley = (good: Good) => game.currentTrolly?.find(`tr_${good}`)?.visible === true;

export function putInTrolley(...goods: readonly Good[]): void {
  for (const good of goods) {
    const picture = game.currentTrolly?.find(`tr_${good}`);
    if (picture) picture.visible = true;
  }
}

export const allBought = () => latestSection()?.goods.every(isInTrolley) === true;

/** The trolley shows what is in it from the sections before. */
function setItemVisibility(): void {
  for (const { done, goods } of sections) if (game[done]) putInTrolley(...goods);
}

/** The view of a section has a trolley of its own, which shows what was bought before. */
export function fillTrolley(): void {
  game.currentTrolly = inView('zoomtrolly') ?? null;
  setItemVisibility();
}

/** She looks down at what has been put in, and then names it: without a look, if she still names the thing before. */
export function nameIt(good: Good): void {
  const ninu = inView('zoomninu');
  const isNaming = ninu?.currentLabel === 'callname';
  game.storeName = good;
  // This also ends the name before: she lays that thing back into the trolley.
  ninu?.goTo('lookdown');
  if (isNaming) nameNow();
}

/** She has looked long enough, or a quick child already takes the next thing. */
export function nameNow(): void {
  const ninu = inView('zoomninu');
  if (ninu?.currentLabel === 'lookdown') ninu.goTo('callname');
}

/** She has named it: she waits for the next thing, or rejoices over the whole section. */
function afterCallName(): void {
  const section = latestSection();
  if (section && allBought()) {
    const [sound, handle] = section.joy.sound ?? [];
    if (sound) play(sound, handle);
    return inView('zoomninu')?.goTo(section.joy.state);
  }
  inView('zoomninu')?.goTo('normal');
  game.picked = true;
  // Who has already taken the next thing keeps her time.
  game.responseTime = Math.min(game.responseTime, 0);
}

/** Her joy is over: the list slides out, and closes the view. */
function afterHurray(): void {
  inView('zoomninu')?.goTo('normal');
  game.responseTime = 0;
  level2.playFrom('chklist', 'goback');
}

function afterNice(): void {
  stop('niceSND');
  afterHurray();
}

/** She wishes for what stands on another shelf. */
export function nextSection(): void {
  getOrder();
  setHintPos(360, 215);
}

/** She has said that a thing doesn't belong where it was put down. The next time she says it in another way. */
const answered = (next: number) => () => {
  game.expCount = next;
  game.responseTime = 0;
  inView('zoomninu')?.goTo('normal');
  game.canPick = true;
};

export const shops: After<'level2'> = {
  ...each(views, {
    /** It has opened, and the list slides in. */
    end() {
      level2.send('frontninu', 'blank');
      game.currentBaby = inView('zoomninu') ?? null;
      game.currentBaby?.goTo('normal');
      game.responseTime = 0;
      play('swishSound', 'swishSND');
      level2.start('chklist');
      const page = latestSection()?.page;
      if (page) level2.send('chklist.inchk', page);
    },
    /** Behind it Ninu stands at her own trolley again, with all that she has bought. */
    'goback begins'() {
      const section = latestSection();
      if (section) game[section.done] = true;
      game.currentTrolly = level2.find('trolly') ?? null;
      setItemVisibility();
      level2.send('frontninu', 'normal');
    },
    /** It has closed. Three shelves in any order, then there was something else: fruit. With that all has been bought. */
    goback() {
      game.currentBaby = level2.find('frontninu') ?? null;
      game.responseTime = 0;
      if (latestSection()?.name === 'fruitsec') {
        play('LaughSound', 'laughSND');
        return level2.send('frontninu', 'laugh');
      }
      if (++game.totalToyCount < 3) return nextSection();
      level2.send('frontninu', 'think');
      showHintAtOnce('h_fruitthink');
    },
  }),
  'chklist end'() {
    game.picked = true;
    game.ninuHintCalled = true;
  },
  'zoomninu lookdown': nameNow,
  'zoomninu callname': afterCallName,
  'zoomninu sayno': answered(1),
  'zoomninu wrong': answered(2),
  'zoomninu focus': answered(0),

  'zoomninu zoomlaugh': afterHurray,
  'zoomninu hurray': afterHurray,
  'zoomninu clap': afterHurray,
  'zoomninu nice': afterNice,
  'chklist goback': closeView,

  'frontninu think'() {
    level2.hide('hint');
    showHint('h_fruitsec');
    // Over the stall, which is wanted now
    setHintPos(345, 62);
    game.currentBaby?.goTo('normal');
  },

  // Never reached: nothing sends her there.
  'zoomninu petfoodthink'() {
    game.responseTime = 0;
    inView('zoomninu')?.goTo('forgottalk');
  },
  'zoomninu forgottalk': () => inView('zoomninu')?.goTo('fingerclap'),
  'zoomninu fingerclap'() {
    showHint('h_petfoodsec');
    inView('zoomninu')?.goTo('normal');
  },
};
