/** Before a shelf: the doors of the fridge, what goes into the trolley, and what flies back. */
import { type Good, hasOwnTick, ownTicks } from '../../../library/goods.ts';
import { play } from '../../../library/sounding.ts';
import { sizeRatio } from '../../../runtime/display-list.ts';
import type { Point } from '../../../runtime/geometry.ts';
import { game } from '../../../state.ts';
import { level2 } from '../../actors.ts';
import { attachDragObject, carried, fly, getHitPoint, land, removeDragObject, shrinkFrom } from '../../carry.ts';
import { resetHint } from '../../hints.ts';
import { fall } from '../../hop.ts';
import { stopBabySound } from '../../idle.ts';
import type { Drop, Level, Tap } from '../../rules.ts';
import {
  allBought,
  fillTrolley,
  isInTrolley,
  latestSection,
  nameIt,
  nameNow,
  putInTrolley,
  sections,
} from './sections.ts';
import { inView, isOpen, views } from './views.ts';

/** All of a kind: cheddar1 to cheddar6 are cheddar. */
const kind = (name: string) => name.replace(/\d$/, '');

/** All goods on the shelves: the path to each, by its name. */
export const wares = new Map(
  sections
    .flatMap<string>(({ shelf }) => shelf)
    .map(path => [path.split('.').at(-1) ?? '', path] as const)
    .filter(([name]) => !/^(door|tray)/.test(name)),
);

/** The goods on the list: a finger beside them means them, too. */
const listed = sections.flatMap<Good>(({ goods }) => goods);
const isListed = (ware: string): ware is Good => listed.some(good => good === ware);

const fruit = ['grapes', 'brindgal', 'pumpkin'];
/** Once a good is bought, its own kind can't be taken any more, nor can these: the fewer are left, the fewer mislead. */
const ALSO: Readonly<Partial<Record<Good, readonly string[]>>> = {
  whisk: ['blueplate', 'spoon', 'knife', 'whiteplate'],
  // `pan` is the baking sheet, and `sheet` the muffin pans.
  pan: ['sheet', 'blueplate', 'spoon', 'knife'],
  chilli: fruit,
  carrot: fruit,
  watermelon: fruit,
  rockmelon: [...fruit, 'banana'],
  kiwi: [...fruit, 'banana'],
  apple: [...fruit, 'banana'],
};

/** Goods that are only there to be seen. */
const DISPLAY = ['flour', 'sack', 'tomatoes', 'onions', 'berries'];

/** There is still something to buy: goods can be taken, and the doors before them slide. */
const isShopping = () => isOpen() && !allBought();

/** A listed good can always be taken until it is bought, whatever these tables say. */
function canBeTaken(ware: string): boolean {
  if (!isShopping()) return false;
  if (isListed(ware)) return !isInTrolley(ware);
  return !DISPLAY.includes(ware) && !listed.some(bought => isInTrolley(bought) && ALSO[bought]?.includes(ware));
}

const DOORS = ['zoomScreen.inZoomdairy.inpanel.door1', 'zoomScreen.inZoomdairy.inpanel.door2'] as const;
type Door = (typeof DOORS)[number];

/** One pane slides over the other: only one side is open at a time. */
function slide(door: Door): boolean {
  const areShut = DOORS.every(pane => level2.find(pane)?.currentFrame === 0);
  if (areShut) {
    play('slideDoor');
    level2.find(door)?.playFrom(0);
    return true;
  }
  const opened = level2.state(door) === 'opendoor';
  if (opened) level2.playFrom(door, 'slidedoor');
  return opened;
}

function shutFridge(): void {
  play('slideDoor');
  for (const door of DOORS) if (level2.find(door)?.currentFrame) level2.playFrom(door, 'slidedoor');
}

function tick(good: Good): void {
  if (hasOwnTick(good)) level2.show(ownTicks[good]);
  else level2.send(`chklist.inchk.chk_${good}`, 'ticked');
}

/** In stage units: how high above its place in the trolley a good begins to fall. */
const ABOVE = 60;

function buy(good: Good): void {
  game.picked = false;
  tick(good);
  putInTrolley(good);
  const bought = inView('zoomtrolly')?.find(`tr_${good}`);
  if (bought) {
    fall(bought, ABOVE);
    shrinkFrom(game.dragObject, bought);
  }
  nameIt(good);
  if (allBought()) {
    game.ninuHintCalled = false;
    if (latestSection()?.name === 'dairysec') shutFridge();
  }
  removeDragObject();
}

/** From there it falls in. */
function overTrolley(good: Good): Point | undefined {
  const place = inView('zoomtrolly')?.find(`tr_${good}`)?.stagePoint;
  return place && { x: place.x, y: place.y - ABOVE };
}

/** What she says, in turn, to a thing that is put down in the wrong place, whether it is on the list or not. */
const ANSWERS = ['sayno', 'wrong', 'focus'];

function answerMiss(): void {
  const ninu = inView('zoomninu');
  const answer = ANSWERS[game.expCount];
  if (!ninu || !game.picked || !answer) return;
  ninu.goTo(answer);
  game.canPick = false;
}

/** Goods and the book fly home; Ninu and her card stay on the pointer. */
function fliesHome(): void {
  const { dragObject, targetObject } = game;
  if (!dragObject || !targetObject) return;
  if (carried() === 'Dbaby' || carried() === 'drag_card') return;
  play('dropSound');
  const grown = sizeRatio(targetObject, dragObject);
  fly(dragObject, { to: { ...targetObject.stagePoint, grown }, time: 400, ease: 'cubic-out' }, () => {
    targetObject.visible = true;
    game.targetObject = null;
    removeDragObject();
  });
}

/** It doesn't belong there. */
function refuse(): void {
  answerMiss();
  fliesHome();
}

/** The child takes another good instead: the one in her hand glides back to its shelf. */
function layBack(): void {
  const { dragObject, targetObject } = game;
  if (!dragObject || !targetObject) return;
  targetObject.visible = true;
  land(targetObject, dragObject);
  removeDragObject();
}

/** Takes something from a shelf. */
const picks = Array.from(wares, ([name, path]) => {
  const good = kind(name);
  return {
    on: path,
    exact: !isListed(good),
    when: () => canBeTaken(good),
    instead: true,
    does() {
      layBack();
      attachDragObject(`drag_${good}`, path);
      nameNow();
    },
  } as Tap<'level2'>;
});

/** A tap away from the carried good sends it home. */
export function missed(keeps: boolean): void {
  if (!keeps) refuse();
}

/** To give a good to Ninu means the trolley, too. */
const TROLLEY = [
  'zoomtrollyhit2',
  ...views.flatMap(view => [`zoomScreen.${view}.zoomtrolly`, `zoomScreen.${view}.zoomninu.ninuhit`] as const),
] as const;
const ANYTHING = [...wares.keys()].map(name => `drag_${kind(name)}`) as Drop<'level2'>['carries'];

export const shelves: Pick<Level<'level2'>, 'taps' | 'drops'> = {
  taps: [
    ...sections.map(
      ({ name, wish, zone }): Tap<'level2'> => ({
        on: zone,
        asked: wish,
        does() {
          stopBabySound();
          game.currentBaby?.goTo('normal');
          resetHint();
          level2.send('zoomScreen', name);
          fillTrolley();
        },
      }),
    ),
    ...picks,
    // A tap on something that can't be taken, or no longer, doesn't mean its neighbour.
    { on: [...wares.values()] as Tap<'level2'>['on'], exact: true },
    // Once the baking sheet is bought, a tap on those below it doesn't mean a whisk.
    { on: 'zoomScreen.inZoomutensil.inpanel.tray2', exact: true, when: () => isInTrolley('pan') },
    // The open pane may lie behind the other: whichever can, slides.
    {
      on: DOORS,
      exact: true,
      when: isShopping,
      instead: true,
      does: at => void DOORS.find(door => getHitPoint(door, at) && slide(door)),
    },
  ],
  drops: [
    ...listed.map(
      (good): Drop<'level2'> => ({
        carries: `drag_${good}`,
        onto: TROLLEY,
        when: () => !isInTrolley(good),
        goesTo: () => overTrolley(good),
        // Before the list is there, nothing is bought, and nobody says no.
        does: () => (level2.state('chklist') === 'end' ? buy(good) : fliesHome()),
      }),
    ),
    // Everything else flies home from the trolley, and from the list everything does.
    { carries: ANYTHING, onto: TROLLEY, does: refuse },
    { carries: ANYTHING, onto: 'chklist', exact: true, whenLifted: true, does: refuse },
  ],
};
