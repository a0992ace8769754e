/*
 * Plays the shop, level 2, by simulated taps, drags and ticks, and checks the outcome in three
 * places: the log of what was said, the clips on the current step, and the state of the game
 * object. A fresh game is opened before each test. From there playUntil carries the story to the
 * moment that matters, wait lets bare time pass, and the test then acts by hand. Positions come
 * from the running scene, so they are looked up after the story has reached the point in question.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { carried } from '../src/game/carry.ts';
import { isAsked } from '../src/game/hints.ts';
import { pointer } from '../src/game/stage.ts';
import { shop } from '../src/library/cast/shop.ts';
import { rows } from '../src/library/goods.ts';
import type { Clip } from '../src/runtime/clip.ts';
import type { Point } from '../src/runtime/geometry.ts';
import { covers } from '../src/runtime/hits.ts';
import { Eyes } from './child/eyes.ts';
import {
  drag,
  game,
  linesOf,
  loops,
  openGame,
  playUntil,
  said,
  tap,
  tapOn,
  tellWishes,
  wait,
  watch,
} from './playground.ts';
import { enter } from './simulation.ts';

const done = () => game.levelUp !== null;
/**
 * Made anew at each call, because currentStep is read at that moment and a kept one would go on
 * looking at an earlier step.
 */
const eyes = () => new Eyes(game.currentStep as Clip);

beforeEach(() => {
  openGame();
  enter(2);
});

/**
 * The six orders of the three sections that can change places. Fruit is missing here because it is
 * expected last whatever the order.
 */
const ORDERS = [
  'dairy utensil food',
  'dairy food utensil',
  'utensil dairy food',
  'utensil food dairy',
  'food dairy utensil',
  'food utensil dairy',
];
for (const order of ORDERS) {
  test(`she shops and comes home: ${order}, then fruit`, () => {
    playUntil(() => said.at(-1) === 'wish h_askfront', 60);
    // For example, 'dairy utensil food' becomes h_dairysec, h_utensilsec, h_foodsec.
    game.orderArray = order.split(' ').map(section => `h_${section}sec`);
    // The first of them is chosen.
    Math.random = () => 0;
    playUntil(done);
    // A line such as 'zoomScreen dairysec' loses its first 11 characters and the closing 'sec',
    // which leaves 'dairy'.
    const opened = said.filter(line => line.startsWith('zoomScreen')).map(line => line.slice(11, -3));
    assert.deepEqual(opened, [...order.split(' '), 'fruit']);
    // At the end of the level no looping sound may be left running.
    assert.equal(loops.size, 0);
  });
}

/** From wish to wish: who does what, what is heard of them, of doors and of the list, and when the trolley is seen. */
const SHOPPING = `
  Dbaby withgranny, play carArrive, car comein, play carOpen, car Expnormalcar
  h_carninu: car dropninu, play carClose, play carSound, car goout, granny1 normal, outninu1 laugh,
    loop LaughSound, bag_1 comes, granny2 talkninu, ninu2 lookleft, trolly comes, granny2 normal, ninu2 ok,
    ninu2 normal, granny2 goout
  h_book: ninu2 turnpages, ninu2 searchrecipe, ninu2 thinkrecipe
  h_think: ninu2 cooktalk, loop talkSound, loop LaughSound, ninu2 laugh, ninu2 normal
  h_askfront: Dbaby byherself, frontninu normal
  h_utensilsec: chklist end, chklist goback, frontninu normal
  h_dairysec: chklist end, play slideDoor, play tick, play tick, play slideDoor, play tick, chklist goback,
    frontninu normal
  h_foodsec: chklist end, play tick, play tick, play tick, chklist goback, frontninu normal, frontninu think
  h_fruitthink: frontninu normal
  h_fruitsec: chklist end, play tick, play tick, play tick, play tick, play tick, play tick, chklist goback,
    frontninu normal, frontninu laugh, granny3 comein, frontninu lookright, granny3 countertalk, loop highlightSound,
    frontninu normal, granny3 normal, counterninu normal, lady normal, bag_1 goes, trolly goes, lady cardswap,
    loop LaughSound, counterninu laugh, lady normal, loop highlightSound, counterninu normal, play carArrive,
    car11 callcar1, granny5 normal, outninu Expnormalbag
  h_opendoor: play carOpen, car11 dropninu
  h_askcar: Dbaby withbag, play carClose, play carSound, car11 gohome
`;

test('from the car through the shop and back, all do their part', () => {
  // Has to come before the playing, so that the coming and going of these two gets into the log.
  watch('trolly', 'bag_1');
  playUntil(done);
  // Anchored at the start but open at the end, so 'ninu' also lets ninu2 through and 'bag' lets
  // bag_1 through. A line like 'play ninuOk' is left out, which is why SHOPPING has just 'ninu2
  // ok'.
  const told = /^(car|lady|granny|\w*ninu|trolly|bag|chklist|Dbaby|loop|play (car[A-Z]|slide|tick))/;
  assert.deepEqual(tellWishes(told), linesOf(SHOPPING));
});

test('she lifts what she names out of the trolley, and lays it back', () => {
  // Looked up at each call, since storeName decides which thing in the trolley is meant.
  const named = () => game.currentTrolly?.find(`tr_${game.storeName}`);
  const height = () => Math.round(named()?.y ?? 0);
  playUntil(() => game.storeName !== '', 120);
  // Read at the moment the name is set, before the lift has begun. As y grows downwards, lifted
  // means a smaller value than this one.
  const home = height();
  wait(60);
  assert(height() < home - 30);
  wait(50);
  assert.equal(height(), home);
});

test('she names what was put in last, lays it back for the next, and rejoices once; only the quickest miss some names', () => {
  const goods = ['corn', 'bread', 'egg'];
  // In ticks: how long each thing is held, and from then until the next is taken
  for (const [held, pause, named] of [
    [0, 0, ['egg']],
    [0, 12, ['egg']],
    [15, 14, goods],
    [20, 20, goods],
    [25, 25, goods],
    [0, 70, goods],
    [0, 110, goods],
  ] as const) {
    // Goods stay bought within a game, so each timing needs a new one.
    openGame();
    enter(2);
    playUntil(() => said.at(-1) === 'wish h_askfront', 60);
    game.orderArray = ['h_foodsec'];
    playUntil(listIsThere, 60);
    // Empties the shared log in place, so that the names heard below come from this round alone.
    said.length = 0;
    for (const good of goods) {
      // The goods lie on the shelf with a number, corn1, but in the trolley without one, tr_corn.
      pointer.press(eyes().at(`zoomScreen.inZoomother.inpanel.${good}1`) as Point);
      wait(held);
      pointer.release(eyes().at('zoomtrollyhit2') as Point);
      wait(pause);
    }
    wait(240);
    // The whole filtered list is compared, so a name said twice, a second clap or a clap before
    // the last name would fail. With 0 ticks held and 12 between, just egg is named; with 15 and
    // 14, all three are.
    const told = said.filter(line => /(corn|bread|egg|clap)Sound|chklist/.test(line));
    const names = named.map(good => `play ${good}Sound`);
    assert.deepEqual(told, [...names, 'play clapSound', 'chklist goback'], `${held} ${pause}`);
    for (const good of goods) {
      // A good has one clip in the enlarged trolley and one in the trolley of the step. Equal
      // positions show that the enlarged one was laid back after it had been lifted.
      const [{ x, y }, home] = ['zoomScreen.inZoomother.zoomtrolly', 'trolly'].map(
        trolley => game.currentStep?.find(`${trolley}.tr_${good}`) as Clip,
      ) as [Clip, Clip];
      assert.deepEqual([x, y], [home.x, home.y], `${good} after ${held} ${pause}`);
    }
  }
});

/**
 * Ties the name under which an enlarged shelf appears to the cast that lists its goods, so the
 * tests can tell which shelf is open and what lies on it.
 */
const VIEWS = {
  inZoomdairy: shop.cuboadfront,
  inZoomutensil: shop.cuboadfrontutensil,
  inZoomother: shop.cuboadfrontcopy,
  inZoomvegetables: shop.fruitstall,
};
/**
 * In the order in which they are given; the test of the shelves counts through them by index.
 */
const ANSWERS = ['play noSound', 'play wrong', 'play focus'];
/**
 * Drops one closing digit, so kiwi1 gives kiwi and pan stays pan, to match the drag_ states.
 */
const kind = (name: string) => name.replace(/\d$/, '');
/** Of each kind that can be taken the first. */
const onShelf = ({ inside }: { inside: object }) =>
  Object.keys(inside).filter(name => !/[2-7]$|door|flour|sack|tomatoes|onions|berries/.test(name));
/**
 * True just between 'chklist end' and 'chklist goback' in the log, so it also tells when a shelf
 * is finished.
 */
const listIsThere = () => eyes().state('chklist') === 'end';

/**
 * Taps until something is in the hand, at most three times with 8 ticks after each. It doesn't
 * report failure: the caller has to check what was taken.
 */
function take(thing: string): void {
  // Of the fridge's doors one or both have to slide first.
  for (let taps = 0; taps < 3 && !game.dragObject; taps++) {
    // The place is asked for again at each tap, as it may change while a door slides. If the thing
    // can't be found, the tap goes to the corner.
    tap(eyes().at(thing) ?? { x: 0, y: 0 });
    wait(8);
  }
}

/** It flies home, and Ninu answers. */
function dropBeside(): void {
  tap({ x: 780, y: 300 });
  // Three seconds at 24 ticks each, enough for the flight and the answer, so that the next thing
  // can be taken straight away.
  wait(72);
}

test('what can be taken from a shelf flies home; Ninu has three answers', () => {
  for (let section = 0; section < 4; section++) {
    playUntil(listIsThere, 200);
    // The order of the shelves is left to the game, so the open one is found by looking. If none
    // were seen, the empty shelf would skip the inner loop and the count at the end would fail.
    const [view = '', shelf = { inside: {} }] =
      Object.entries(VIEWS).find(([view]) => eyes().sees(`zoomScreen.${view}`)) ?? [];
    for (const name of onShelf(shelf)) {
      const thing = `zoomScreen.${view}.inpanel.${name}`;
      take(thing);
      assert.equal(eyes().state('Dobject'), `drag_${kind(name)}`, name);
      dropBeside();
      assert(!game.dragObject && eyes().sees(thing), name);
    }
    // Without this the next round would still find the old list and try the same shelf again.
    playUntil(() => !listIsThere(), 60);
  }
  const answers = said.filter(line => ANSWERS.includes(line));
  answers.forEach((answer, i) => {
    // The turn runs on from shelf to shelf: the fourth thing dropped gets 'play noSound' again,
    // the fifth 'play wrong'.
    assert.equal(answer, ANSWERS[i % 3]);
  });
  // One answer for each thing dropped; otherwise the loop above would pass with too few of them.
  assert.equal(answers.length, Object.values(VIEWS).flatMap(onShelf).length);
});

test('goods can be taken before the list is there, and are bought if it is there when they arrive; nobody says no', () => {
  const chilli = 'zoomScreen.inZoomvegetables.inpanel.chilli';
  for (const [early, isBought] of [
    [8, false],
    [3, true],
  ] as const) {
    openGame();
    enter(2);
    playUntil(() => isAsked(['h_fruitsec']));
    tapOn('hitfruit');
    // Ticks by wait, because playUntil would also act for the child and go shopping itself.
    while (eyes().state('zoomScreen.inZoomvegetables') !== 'end') wait();
    tapOn(chilli);
    const list = game.currentStep?.find('chklist') as Clip;
    const end = list.definition.labels?.get('end') ?? 0;
    // Stops the list a given number of frames before its 'end' label. With 8 left the chilli
    // reaches the trolley first and goes home; with 3 left the list is there first and the chilli
    // is bought.
    while (list.currentFrame < end - early) wait();
    tap(eyes().at('zoomtrollyhit2') as Point);
    wait(30);
    // In order: the hand is empty, the chilli is back on its shelf unless it was bought, and the
    // list has arrived in both cases.
    assert.deepEqual(
      [carried(), eyes().sees(chilli), listIsThere()],
      [undefined, !isBought, true],
      `${early} ticks early`,
    );
    assert(!said.some(line => ANSWERS.includes(line)));
  }
});

test('who lets a good hang and takes another has that one, by tap or by drag; a hand that only rests there takes nothing', () => {
  playUntil(() => eyes().sees('zoomScreen.inZoomvegetables') && listIsThere());
  game.byFinger = true;
  const at = (name: string) => eyes().at(`zoomScreen.inZoomvegetables.inpanel.${name}`) as Point;
  const trolley = eyes().at('zoomtrollyhit2') as Point;
  const isBought = (good: string) => eyes().sees(`zoomScreen.inZoomvegetables.zoomtrolly.tr_${good}`);
  said.length = 0;
  // Let go over the shelf, the chilli stays in the hand until the tap on the kiwi replaces it.
  drag(at('chilli'), { x: 330, y: 150 });
  tap(at('kiwi1'));
  assert.equal(carried(), 'drag_kiwi');
  drag(at('carrot'), trolley);
  // The carrot in turn replaces the kiwi and goes into the trolley by the same drag. The two that
  // were let go must not be bought along with it.
  assert.deepEqual([carried(), ...['chilli', 'kiwi', 'carrot'].map(isBought)], [undefined, false, false, true]);
  wait(12);
  assert(eyes().sees('zoomScreen.inZoomvegetables.inpanel.chilli'));

  tap(at('chilli'));
  wait(12);
  const hand = at('watermelon1');
  pointer.press(hand);
  // Pressed and moved by 12, but not released: this is the hand that rests on the melon while the
  // chilli is still carried.
  pointer.move({ x: hand.x + 12, y: hand.y });
  wait(24);
  assert.equal(carried(), 'drag_chilli');
  tap(trolley);
  assert.deepEqual(['chilli', 'watermelon'].map(isBought), [true, false]);
  wait(100);

  // Bananas can be taken, onions can't.
  for (const [other, answers] of [
    ['banana1', 0],
    ['onions2', 1],
  ] as const) {
    tap(at('kiwi1'));
    tap(at(other));
    wait(24);
    // The log was last emptied before the first drag, so this counts from there: no answer so far
    // after the banana, and the first one after the onions. The order of the two cases matters.
    assert.equal(said.filter(line => ANSWERS.includes(line)).length, answers, other);
  }
});

test('a thing that is tapped twice is in the hand; what is dragged into the trolley and not on the list flies home', () => {
  playUntil(() => said.at(-1) === 'wish h_askfront', 60);
  game.orderArray = ['h_utensilsec'];
  playUntil(listIsThere, 60);
  const at = (path: string) => eyes().at(path) ?? { x: 0, y: 0 };
  const [pan, spoon] = ['pan', 'spoon1'].map(name => at(`zoomScreen.inZoomutensil.inpanel.${name}`)) as [Point, Point];
  tap(pan);
  wait(17);
  // The second tap lands 40 beside the first, and must neither drop the pan nor take something
  // else.
  tap({ x: pan.x + 40, y: pan.y });
  wait(17);
  assert.equal(eyes().state('Dobject'), 'drag_pan');
  dropBeside();

  // Only what is on the list is taken from beside.
  tap({ x: spoon.x - 24, y: spoon.y });
  assert.equal(game.dragObject, null);

  said.length = 0;
  drag(spoon, at('zoomtrollyhit2'));
  assert.equal(eyes().state('Dobject'), 'drag_spoon');
  wait(30);
  // It is 'play wrong' because the pan laid down beside has already used up the first answer,
  // 'play noSound'.
  assert.deepEqual([game.dragObject, said.includes('play wrong')], [null, true]);
  // Until she has said so, nothing is taken, but the child isn't ignored, wherever on the pile she taps.
  for (const lower of [0, 26]) {
    tap({ x: pan.x, y: pan.y + lower });
    // A hop shows as a lift other than zero. The 12 ticks that follow let it end, so that the
    // second tap has to cause a hop of its own.
    assert(game.currentStep?.find('zoomScreen.inZoomutensil.inpanel.pan')?.lift && !game.dragObject);
    wait(12);
  }
  // Those that are left answer, too.
  wait(60);
  drag(pan, at('zoomtrollyhit2'));
  wait(30);
  tap(pan);
  // With the pan dragged off, the same point belongs to tray2, which hops but isn't taken.
  assert(game.currentStep?.find('zoomScreen.inZoomutensil.inpanel.tray2')?.lift && !game.dragObject);
});

test('a finger beside the shut fridge takes nothing through its glass', () => {
  // Fixes the random choice, so that the fridge is the shelf that opens here.
  Math.random = () => 0;
  playUntil(listIsThere, 200);
  const doors = ['door1', 'door2'].map(
    door => game.currentStep?.find(`zoomScreen.inZoomdairy.inpanel.${door}`) as Clip,
  );
  // Tries a grid of 37 by 37 points over the fridge and its surroundings.
  for (let x = 170; x < 540; x += 10) {
    for (let y = 90; y < 460; y += 10) {
      // Points on a door are passed over, because a tap there may slide it, and this test needs
      // both to stay shut.
      if (doors.some(door => covers(door, { x, y }))) continue;
      tap({ x, y });
      assert(!game.dragObject, `${x}, ${y}`);
    }
  }
});

test('each side of the fridge opens, also when the other pane lies behind the one that is tapped', () => {
  Math.random = () => 0;
  playUntil(() => eyes().state('zoomScreen.inZoomdairy') === 'end', 200);
  // Also before the list is there
  tapOn('zoomScreen.inZoomdairy.inpanel.milk6');
  // This first tap opens a door and takes nothing.
  assert.equal(game.dragObject, null);
  wait(8);
  // The two bottles stand on different sides, so taking them in turn makes the panes slide back
  // and forth.
  for (const milk of [1, 6, 1, 6].map(n => `zoomScreen.inZoomdairy.inpanel.milk${n}`)) {
    take(milk);
    // Both bottles give the state drag_milk, so only the clip on the shelf tells which one is in
    // the hand.
    assert.equal(game.targetObject, game.currentStep?.find(milk));
    dropBeside();
  }
  // With a full hand, too: behind the pane she sees another, and takes that one.
  game.byFinger = true;
  take('zoomScreen.inZoomdairy.inpanel.milk1');
  const seen = 'zoomScreen.inZoomdairy.inpanel.milk6';
  const trolley = eyes().at('zoomtrollyhit2') as Point;
  for (let tries = 0; tries < 3; tries++) {
    // Checked before each try: the first bottle has to stay in the hand until the last of the
    // three has brought the other.
    assert(carried() === 'drag_milk' && game.targetObject !== game.currentStep?.find(seen));
    // The first try is a drag and the later ones are taps, so both ways of reaching behind the
    // pane are used.
    if (tries) tapOn(seen);
    else drag(eyes().at(seen) as Point, trolley);
    wait(8);
  }
  assert.equal(game.targetObject, game.currentStep?.find(seen));
});

test('once all is bought the fridge shuts, and nothing else is taken', () => {
  Math.random = () => 0;
  const isBought = (good: string) => game.currentTrolly?.find(`tr_${good}`)?.visible;
  playUntil(() => ['butter', 'cheddar', 'ham'].every(isBought), 200);
  tapOn('zoomScreen.inZoomdairy.inpanel.milk1');
  tapOn('zoomScreen.inZoomdairy.inpanel.milk6');
  assert.equal(game.dragObject, null);
  wait();
  // A door without a state counts as shut here.
  for (const door of ['door1', 'door2']) assert(!eyes().state(`zoomScreen.inZoomdairy.inpanel.${door}`), door);
});

test('once the child has done what Ninu waits for, she sobs no more, nor while she only frets', () => {
  playUntil(() => isAsked(['h_carninu']), 60);
  for (let ticks = 0; ticks < 300; ticks++) {
    wait();
    // Compared both ways at each tick: the loop has to run while the label holds 'sob', and has to
    // be silent otherwise.
    assert.equal(loops.has('sobSound'), /sob/.test(game.currentBaby?.currentLabel ?? ''));
  }
  // Makes sure that she did sob within the 300 ticks, as the comparison above would also hold if
  // she never had.
  assert(said.includes('loop sobSound'));
  playUntil(() => said.at(-1) === 'wish h_askfront', 120);
  playUntil(() => game.ninuHintCalled && game.currentBaby === game.currentStep?.find('frontninu'), 60);
  wait(300);
  assert(loops.has('sobSound'));
  // Opening a shelf is what she waits for; the loop has to end with it.
  playUntil(() => Object.keys(VIEWS).some(view => eyes().sees(`zoomScreen.${view}`)), 5);
  assert(!loops.has('sobSound'));
  assert.equal(eyes().state('frontninu'), 'normal');
});

test('Ninu may also be put down behind her trolley, and goes to the till with it', () => {
  playUntil(() => isAsked(['h_askfront']), 120);
  tapOn('ninu2');
  wait(30);
  tap({ x: 235, y: 240 });
  assert.equal(game.dragObject, null);
  playUntil(() => game.currentStep?.currentFrame === 20);
  assert(eyes().sees('ninu1') && eyes().sees('trolly'));
  // The trolley carries a clip for each good in the table, so the whole shopping has to be seen at
  // the till.
  for (const [good] of rows) assert(eyes().sees(`trolly.tr_${good}`), good);
});

test('a door leads on as the arrow does that points to it, and only while that is there', () => {
  const place = () => game.currentStep?.currentFrame;
  for (const [arrow, door, from] of [
    ['btnIcon', { x: 580, y: 380 }, 0],
    ['btnOut', { x: 760, y: 290 }, 30],
  ] as const) {
    playUntil(() => place() === from);
    tap(door);
    // Tapped before the arrow has come, the door must leave the story where it is.
    assert.equal(place(), from, arrow);
    playUntil(() => eyes().sees(arrow), 60);
    // The car drives off.
    wait(30);
    if (arrow === 'btnOut') {
      // It stands before the door.
      tap({ x: 630, y: 285 });
      // The trolley takes the tap itself: it hops, and the place stays the same.
      assert(game.currentStep?.find('countertrolly')?.lift && place() === from);
    }
    tap(door);
    assert.notEqual(place(), from, arrow);
    assert(!eyes().sees(arrow));
  }
});

test('whoever taps another shelf than is wished for sees Ninu hop, with what she thinks of, from the book to the till', () => {
  const SHELVES = { hitutensil: 90, hitdairy: 200, hitfruit: 355, hitfood: 545 };
  for (const [moment, hops, wished] of [
    [() => isAsked(['h_book']), ['ninu2', 'hint']],
    [() => isAsked(['h_askfront']), ['ninu2', 'hint']],
    [() => isAsked(['h_dairysec']), ['frontninu', 'hint'], 'hitdairy'],
    [() => isAsked(['h_fruitsec']), ['frontninu', 'hint'], 'hitfruit'],
    [() => eyes().sees('btnCounter'), ['frontninu']],
  ] as const) {
    playUntil(moment);
    for (const [shelf, x] of Object.entries(SHELVES)) {
      // Where no wished shelf is given, nothing is skipped and all four are tapped.
      if (shelf === wished) continue;
      tap({ x, y: 115 });
      for (const name of hops) assert(game.currentStep?.find(name)?.lift, `${name}: ${shelf} after ${said.at(-1)}`);
      wait(20);
    }
  }
});

test('the fruit stall opens from its awning down to the floor', () => {
  for (const at of [
    { x: 430, y: 98 },
    { x: 430, y: 325 },
  ]) {
    // The tap opens the stall, so the second height needs a game in which it is still shut.
    openGame();
    enter(2);
    playUntil(() => isAsked(['h_fruitsec']));
    tap(at);
    assert(said.includes('zoomScreen fruitsec'), `${at.y}`);
  }
});

test('whoever is tapped in the shop hops, and nothing unseen answers instead; the cashier takes the card in her hand', () => {
  const hops = (...names: readonly string[]) => {
    for (const name of names) {
      // Taps the place where the clip is found, then asks that very clip for its lift, so another
      // one answering in front of it would fail.
      tapOn(name);
      assert(game.currentStep?.find(name)?.lift, name);
      wait(20);
    }
  };
  playUntil(() => eyes().sees('outninu1'), 60);
  // The car drives off.
  wait(72);
  hops('outninu1', 'granny1');
  playUntil(() => isAsked(['h_askfront']), 60);
  hops('drag_book2');
  playUntil(() => game.dragObject !== null && eyes().state('Dobject') === 'drag_card');
  tap({ x: 188, y: 281 });
  // An empty hand shows that the card was accepted at this point.
  assert.equal(game.dragObject, null);
  hops('lady', 'granny4', 'countertrolly');
});
