/*
 * Plays the levels with a simulated finger and checks what it carries: how a thing is taken, how
 * large it is drawn, how it lands or flies home, and how those who wait behave meanwhile. Each
 * test starts with `openLevel`, since `game`, `pointer` and the log `said` are shared by them all.
 * Usually `playUntil` then brings the level to the wanted situation, the finger acts, and `wait`
 * lets ticks pass. What was taken is read from `game.dragObject` or `carried()`, sounds and moods
 * from `said` and `loops`.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { carried, getHitPoint } from '../src/game/carry.ts';
import { fits, listOf } from '../src/game/fits.ts';
import { isAsked } from '../src/game/hints.ts';
import { wares } from '../src/game/levels/shop/shelves.ts';
import { inView, latestView } from '../src/game/levels/shop/views.ts';
import { runningLevel } from '../src/game/running.ts';
import { exportRoot, pointer } from '../src/game/stage.ts';
import type { Clip } from '../src/runtime/clip.ts';
import { displayList, sharedPicture, sizeRatio } from '../src/runtime/display-list.ts';
import { distance, type Point } from '../src/runtime/geometry.ts';
import { covers } from '../src/runtime/hits.ts';
import type { Thing } from '../src/runtime/thing.ts';
import { Eyes } from './child/eyes.ts';
import { nextTouch } from './child.ts';
import { drag, game, loops, openLevel, playUntil, said, tap, tapOn, wait } from './playground.ts';

const drags = (...path: readonly Point[]) => {
  drag(...path);
  wait();
};
/** Points all over the stage. */
const grid = Array.from({ length: 100 * 60 }, (_, i) => ({ x: 8 * (i % 100), y: 8 * Math.floor(i / 100) }));
/**
 * Gives a function, as `playUntil` needs a condition that it can ask again and again. For an
 * answer at once, call the result too: `holds('Dobject')()`.
 */
const holds = (name: string) => () => game.dragObject?.name === name;

/** The longer side of the largest picture of what hangs on the finger. */
function sizeInHand(): number {
  // Climbs the parents, so that pictures nested anywhere in the held thing count. An area of [10,
  // 20, 84, 60] is 74 wide and 40 high and gives 74. With nothing in hand the list is empty and
  // the result is -Infinity.
  const isHeld = (thing: Thing | null): boolean => !!thing && (thing === game.dragObject || isHeld(thing.parent));
  const pictures = displayList(exportRoot, 1, 1).filter(({ thing }) => isHeld(thing));
  return Math.max(...pictures.map(({ area: [left, top, right, bottom] }) => Math.max(right - left, bottom - top)));
}

test('where there is a table before her, Ninu may also be put down with the finger at her head', () => {
  for (const [level, head] of [
    [3, { x: 210, y: 100 }],
    [4, { x: 640, y: 100 }],
    [5, { x: 403, y: 130 }],
  ] as const) {
    openLevel(level);
    playUntil(holds('Dbaby'), 200);
    drags({ x: 400, y: 130 }, head);
    wait(3);
    assert.equal(game.dragObject, null, `level ${level}`);
  }
});

test('some things take taps also beside them: Ninu and the car, the butter on the plate, keys at their rim', () => {
  const state = (path: string) => (game.currentStep?.find(path) as Clip | undefined)?.currentLabel;
  // A row holds the level, the situation to wait for, a point beside the target, and what must be
  // true right after a tap there.
  for (const [level, begins, beside, isDone] of [
    [1, () => state('car') === 'dropninu' && carried(), { x: 640, y: 300 }, () => !carried()],
    [2, () => isAsked(['h_askcar']), { x: 336, y: 293 }, holds('Dbaby')],
    [2, () => state('outtrolly') === 'empty', { x: 400, y: 320 }, () => !carried()],
    [3, () => carried() === 'drag_butter', { x: 180, y: 442 }, () => !carried()],
    [3, () => carried() === 'drag_brush', { x: 180, y: 442 }, () => state('butter') === 'dipbrush'],
    [3, () => state('timer.hand') === 'one', { x: 123, y: 224 }, () => state('timer.hand') === 'six'],
    [3, () => state('timer.hand') === 'off', { x: 140, y: 321 }, () => state('timer.intimer.btnOn') === 'off'],
  ] as const) {
    openLevel(level);
    playUntil(begins);
    tap(beside);
    // The message is the source text of the condition, which tells the rows of one level apart.
    assert(isDone(), `${begins}`);
  }
});

test('what hangs on the finger may be taken hold of again and dragged on; only a tap elsewhere sends it home', () => {
  openLevel(2);
  const eyes = () => new Eyes(game.currentStep as Clip);
  playUntil(() => eyes().state('chklist') === 'end' && holds('Dobject')(), 200);
  wait(12);
  const [here, onward, trolley] = [pointer.position, { x: 350, y: 300 }, eyes().at('zoomtrollyhit2')] as [
    Point,
    Point,
    Point,
  ];
  drags(here, onward);
  // A lift other than 0 means that the thing hops under the finger.
  assert(game.dragObject?.lift, 'it answers');
  wait(30);
  assert(holds('Dobject')() && !said.includes('play noSound'));
  drags(onward, here, onward);
  wait(30);
  assert(holds('Dobject')(), 'to and fro');
  drags(onward, { x: 200, y: 360 }, trolley);
  // This has to come before the tap elsewhere: the log keeps its lines, and that tap adds the very
  // sound which must be missing here.
  assert(!game.dragObject && !said.includes('play dropSound'));

  playUntil(holds('Dobject'), 60);
  wait(12);
  // A path of one point is a tap, here far from the trolley and from the thing in hand.
  drags({ x: 780, y: 300 });
  wait(20);
  assert(!game.dragObject && said.includes('play dropSound'));
});

test('a finger that rests beside what it has taken keeps it; a tap on the neighbour takes that one instead', () => {
  const stall = 'zoomScreen.inZoomvegetables.inpanel';
  openLevel(2);
  const eyes = () => new Eyes(game.currentStep as Clip);
  playUntil(() => latestView() === 'inZoomvegetables' && eyes().state('chklist') === 'end');
  const { x, y } = eyes().at(`${stall}.apple1`) as Point;
  // The finger goes down 28 units left of the apple, rests for 30 ticks and slips 4 more before it
  // lets go. Neither the distance nor the rest may turn this into a drop.
  pointer.press({ x: x - 28, y });
  wait(30);
  pointer.move({ x: x - 32, y });
  pointer.release({ x: x - 32, y });
  wait();
  assert(holds('Dobject')() && !said.includes('play dropSound'));

  // Nobody has asked for a banana.
  tap({ x: 780, y: 20 });
  wait(90);
  for (const bunch of ['banana1', 'banana2', 'banana3', 'banana4']) {
    tap(eyes().at([`${stall}.${bunch}`, 0, -9]) as Point);
    assert.equal(carried(), 'drag_banana', bunch);
    wait(84);
  }
  tapOn(`${stall}.apple1`);
  assert.equal(carried(), 'drag_apple');
});

test('who taps the good that she sees on the finger keeps it, and who taps what only stands there gets nothing else', () => {
  openLevel(2);
  const seen = (name: string) => game.currentStep?.find(name);
  // Beside the pan lies nothing, beside the bread another loaf.
  for (const good of ['drag_pan', 'drag_bread']) {
    playUntil(() => carried() === good);
    wait(30);
    const { x, y } = pointer.position;
    // Empties the shared log in place. The tap that sends the pan home would otherwise leave its
    // drop sound there and fail the check for the bread.
    said.length = 0;
    tap({ x: x + 44, y });
    // The good must have followed to the tapped point, 44 units to the right, and not just have
    // stayed in the hand.
    assert(covers(game.dragObject as Clip, pointer.position) && !said.includes('play dropSound'), good);
    tap({ x: 780, y: 20 });
    wait(90);
  }

  for (const [view, ...names] of [
    ['inZoomother', 'flour1', 'flour7'],
    ['inZoomvegetables', 'sack', 'tomatoes3', 'onions2', 'berries1'],
  ] as const) {
    playUntil(() => latestView() === view);
    wait(20);
    for (const name of names) {
      tapOn(`zoomScreen.${view}.inpanel.${name}`);
      // Nothing is taken, but the lift shows that the tapped thing answers with a hop.
      assert(!game.dragObject && seen(`zoomScreen.${view}.inpanel.${name}`)?.lift, name);
      wait(20);
    }
  }
});

test('all that is seen of the trolley takes goods, however full it is, before each shelf', () => {
  openLevel(2);
  const outside = new Map<string | undefined, number>();
  // A point counts if some row of the level's drops fits what is carried and one of the paths in
  // its `onto` is hit there.
  const takesGoods = (at: Point) =>
    runningLevel().drops.some(
      row => fits(row, carried(), at) && listOf<string>(row.onto).some(path => getHitPoint(path, at)),
    );
  // The condition also does the measuring, each time `playUntil` asks it, until the level is won.
  playUntil(() => {
    const trolley = inView('zoomtrolly');
    if (holds('Dobject')() && trolley?.onStage) {
      const seen = grid.filter(point => covers(trolley, point));
      // The share of the visible trolley that takes nothing: 30 missed points of 2000 give 0.015,
      // which is within the limit of 0.02. The worst share for each view is kept. Were no point of
      // the trolley seen, 0 / 0 would give NaN, which also fails the limit.
      const missed = seen.filter(point => !takesGoods(point)).length / seen.length;
      outside.set(latestView(), Math.max(missed, outside.get(latestView()) ?? 0));
    }
    return game.levelUp !== null;
  });
  // All four shelves must have been measured, as the loop below would pass for an empty map.
  assert.equal(outside.size, 4);
  for (const [view, share] of outside) assert(share < 0.02, `${view}: ${share}`);
});

test('at each shelf a good may also be given to Ninu, and flies home from the list; right beside either it stays in the hand', () => {
  openLevel(2);
  const eyes = () => new Eyes(game.currentStep as Clip);
  const list = () => eyes().state('chklist');
  const isWare = (point: Point) =>
    [...wares.values()].some(path => covers(game.currentStep?.find(path) as Clip, point));
  for (let shelf = 0; shelf < 4; shelf++) {
    playUntil(() => list() === 'end' && holds('Dobject')(), 200);
    const view = `zoomScreen.${latestView()}`;
    const face = eyes().at([`${view}.zoomninu`, 0, -130]) as Point;
    // The leftmost point of the grid above y 230 that lies on a ware. Points with the same x keep
    // their order in the grid, so the highest of them wins.
    const besideHer = grid
      .filter(({ y }) => y < 230)
      .sort((a, b) => a.x - b.x)
      .find(isWare) as Point;
    // Both goods are first let go just beside the goal and must stay in the hand. The first then
    // goes to the list and isn't bought, so the same shelf still has a wish left for the second,
    // which Ninu gets.
    for (const [beside, place, isBought] of [
      [{ x: 520, y: 250 }, { x: 620, y: 250 }, false],
      [besideHer, face, true],
    ] as const) {
      const good = carried()?.replace('drag_', '');
      wait(12);
      drags(pointer.position, beside);
      wait(12);
      assert(carried(), `${good} at ${beside.x}`);
      drags(beside, place);
      wait(12);
      assert.deepEqual([carried(), eyes().sees(`${view}.zoomtrolly.tr_${good}`)], [undefined, isBought], good);
      // After the flight home the good has to be in hand again before the next row reads it. When
      // the list moves on instead, the shelf is done.
      playUntil(() => holds('Dobject')() || list() !== 'end', 20);
    }
    playUntil(() => list() !== 'end', 60);
  }
});

test('what is taken is seen on the finger at once, as large as it lay in the panel or on a dish', () => {
  for (const [level, wish, lay] of [
    [3, 'h_sheet', 74],
    [5, 'h_chilli', 49],
  ] as const) {
    openLevel(level);
    playUntil(() => isAsked([wish]), 200);
    const [thing] = nextTouch(game) ?? [];
    if (thing) pointer.press(thing);
    // Read with no tick since the press, as the thing must be there at its full lying size from
    // the first picture on.
    const size = sizeInHand();
    assert(Math.abs(size - lay) < 5, `${wish}: ${size}`);
  }
});

test('on the finger a thing is a little larger than it lay, and stays so until all is done with it', () => {
  for (const [level, things] of [
    [3, { drag_spoon: 'drag_spoon', Dspoon: 'drag_spoon' }],
    [4, { drag_stick: 'drag_stick', drag_glass: 'water.water_juganil4copy.glass' }],
    [
      5,
      {
        drag_banana: 'basket.banana2',
        drag_apple: 'basket.apple',
        drag_carrot: 'basket.carrot2',
        drag_chilli: 'drag_chilli.chilli5',
      },
    ],
  ] as const) {
    openLevel(level);
    for (const [thing, lay] of Object.entries(things)) {
      playUntil(() => carried() === thing);
      wait(6);
      const [held, lying] = [game.dragObject, game.currentStep?.find(lay)] as [Thing, Thing];
      // `grown` times the ratio of the two sizes is how much larger the thing is drawn than it
      // lay. A `grown` of 1.2 at equal sizes passes, and rounding to one decimal allows about 1.15
      // to 1.25.
      assert.equal((held.grown * sizeRatio(held, lying)).toFixed(1), '1.2', thing);
    }
  }
});

test('what is let go far from its place glides there, also inside of who gets it, but falls into the trolley', () => {
  for (const [level, good, at, path, glides] of [
    [3, 'drag_butter', { x: 350, y: 200 }, 'butter', true],
    [3, 'drag_slicesheet', { x: 90, y: 240 }, 'ninu1.NI_normalsheet.sheet', true],
    [4, 'drag_cuttingboard', { x: 330, y: 200 }, 'cuttingboard', true],
    [2, 'drag_cheddar', { x: 110, y: 200 }, 'zoomScreen.inZoomdairy.zoomtrolly.tr_cheddar', false],
  ] as const) {
    openLevel(level);
    playUntil(() => carried() === good);
    wait(12);
    // Uses `drag` without the extra wait of `drags`, because the thing must still be on its way
    // when it is looked at.
    drag(pointer.position, at);
    const thing = game.currentStep?.find(path);
    assert(!carried() && thing?.lift, good);
    // A glide also covers a distance sideways, so `aside` isn't 0. What falls into the trolley has
    // only a `lift`. Both must be 0 once it has arrived.
    assert.equal(thing.aside !== 0, glides, good);
    wait(24);
    assert.deepEqual([thing.aside, thing.lift], [0, 0], good);
  }
});

test('what a tapping child carries comes along from where it was, also when she taps again on its way', () => {
  openLevel(3);
  playUntil(() => carried() === 'drag_sheet', 60);
  wait(12);
  const sheet = game.dragObject as Thing;
  // Compares where the sheet is drawn, not its coordinates: these may jump to the finger as long
  // as the picture stays where it was.
  const middle = () => sharedPicture(sheet, sheet)[0].middle;
  for (const at of [
    { x: 500, y: 60 },
    { x: 60, y: 60 },
    { x: 350, y: 420 },
  ]) {
    const before = middle();
    pointer.press(at);
    assert(distance(before, middle()) < 1, `tapped at ${at.x}`);
    // Two ticks are too few for the sheet to arrive, so the next tap catches it on its way.
    wait(2);
  }
  wait(3);
  assert.equal(carried(), undefined);
});

test('wherever Ninu is tapped, she glides to the finger from where she was, and behind a table only sideways', () => {
  for (const [level, wish, who, height] of [
    [1, 'h_askfloor', 'ninu1'],
    [2, 'h_carninu', 'car.ninuhit'],
    [3, 'h_askoven', 'ninu1', 240],
  ] as const) {
    openLevel(level);
    playUntil(() => isAsked([wish]) && !!nextTouch(game), 200);
    const was = game.currentStep?.find(who) as Thing;
    const { x, y } = was.stagePoint;
    pointer.press({ x: x + 30, y: y - 60 });
    const ninu = game.dragObject as Thing;
    // Her coordinates jump to the finger at once, while `aside` and `lift` hold the way still to
    // go. From x 200, tapped at 230, x is 230 and `aside` -30, which add up to 200. `lift` counts
    // upwards and is therefore subtracted. Behind the table her y is 240, however high the finger
    // is.
    assert(distance({ x: ninu.x + ninu.aside, y: ninu.y - ninu.lift }, { x, y: height ?? y }) < 1, wish);
    wait(9);
    assert.deepEqual([ninu.x, ninu.y, ninu.aside, ninu.lift], [x + 30, height ?? y - 60, 0, 0]);
  }
});

test('what a tap puts down from afar first goes where it will be seen, and ignores taps; at dinner Ninu sits down', () => {
  for (const [level, thing, tapped, place, size] of [
    [2, 'drag_ham', 'zoomtrollyhit2', { x: 152, y: 249 }],
    [3, 'Dbrush', 'sheet', { x: 330, y: 425 }],
    // Into her hands, not over her face
    [3, 'drag_slicesheet', 'ninu1.ninuhit', { x: 349, y: 307 }],
    [3, 'drag_corn', 'bowl1', { x: 350, y: 292 }],
    // Behind the table, and smaller on her way to the fridge
    [4, 'Dbaby', 'dropninu2', { x: 501, y: 248 }, '0.95'],
    [4, 'drag_glass', 'tray', { x: 417, y: 394 }],
    [5, 'Dbaby', ['dropninu1', 403, 262], { x: 403, y: 217 }],
  ] as const) {
    openLevel(level);
    playUntil(() => carried() === thing);
    wait(12);
    // Keeps the thing itself, because `game.dragObject` no longer leads to it after it has been
    // put down.
    const proxy = game.dragObject as Thing;
    const from = { x: proxy.x, y: proxy.y };
    // Presses and releases with no tick between, so the thing has had no time to move when it is
    // compared with `from`.
    const tapAtOnce = (at?: Point) => {
      if (at) pointer.press(at);
      pointer.release(pointer.position);
    };
    tapAtOnce(new Eyes(game.currentStep as Clip).at(tapped));
    assert(distance(from, proxy) < 1, `${thing} starts where it hung`);
    wait(2);
    // This second tap, back at the start, must neither turn the thing round nor drop it. Three
    // ticks later it has landed as if nobody had tapped.
    tapAtOnce(from);
    assert.equal(carried(), thing);
    wait(3);
    assert(!carried() && distance(proxy, place) < 3, `${thing} at ${proxy.x} ${proxy.y}`);
    if (size) assert.equal(proxy.scaleX.toFixed(2), size);
  }
  // The last row was dinner in level 5. Ninu has just been put down there and is still more than
  // 50 units above her chair.
  assert((game.currentStep?.find('ninu2')?.lift ?? 0) > 50);
});

test('let go beside her chair, Ninu comes to it with the dinner in her hands', () => {
  openLevel(5);
  playUntil(holds('Dbaby'), 60);
  drags(pointer.position, { x: 330, y: 300 });
  const [ninu, tray, water] = ['ninu2', 'tray', 'water'].map(who => {
    const thing = game.currentStep?.find(who) as Thing;
    return { aside: Math.round(thing.aside), lift: Math.round(thing.lift) };
  });
  assert(ninu && ninu.aside < -40);
  // Tray and water must have the same offset as Ninu, or the dinner would come apart from her
  // hands on the way.
  assert.deepEqual([tray, water], [ninu, ninu]);
});

test('what is taken grows to its size on the finger', () => {
  openLevel(4);
  playUntil(holds('Dobject'), 200);
  // Takes the size at six ticks in a row, the first before any time has passed. Sizes of 50, 60,
  // 70, 78, 80, 80 would pass: 50 is less than 0.7 * 80, and the fifth equals the last, so the
  // growth is over by then.
  const sizes = Array.from({ length: 6 }, () => {
    const size = Math.round(sizeInHand());
    wait();
    return size;
  });
  const [first = 0, second = 0] = sizes;
  const last = sizes.at(-1) ?? 0;
  assert(first < 0.7 * last && first < second && second < last && sizes[4] === last, sizes.join());
});

test('a good from a shelf is larger in the hand than it lay, and hops when it is tapped there', () => {
  openLevel(2);
  // Waits for the moment when a good is chosen but not yet taken, so that the press below is the
  // one that takes it.
  playUntil(() => inView('zoomninu') && game.picked && !game.dragObject, 200);
  const [good] = nextTouch(game) ?? [];
  if (good) pointer.press(good);
  const lay = sizeInHand();
  wait(6);
  assert(sizeInHand() > 1.15 * lay);
  tap(pointer.position);
  assert(game.dragObject?.lift);
});

test('a thing hops into the hand; drawn on at once, it lands from the finger, not from the top of its hop', () => {
  openLevel(3);
  playUntil(() => isAsked(['h_butter']), 60);
  pointer.press(nextTouch(game)?.[0] ?? pointer.position);
  // Four ticks after the press the hop is still high, which the next check makes sure of. Without
  // that height the landing would prove nothing.
  wait(4);
  assert((game.dragObject?.lift ?? 0) > 15);
  const finger = { x: 350, y: 420 };
  pointer.move(finger);
  pointer.release(finger);
  const butter = game.currentStep?.find('butter') as Thing;
  // No tick has passed since the release, so this is where the landing begins. Were the height of
  // the hop added, the butter would be drawn more than 10 units off.
  assert(distance(finger, sharedPicture(butter, butter)[0].middle) < 10);
});

/** Who waits for what, and how she frets. */
const WAITING = [
  [3, 'h_corn', 'ninu1 tense'],
  [5, 'h_mommini', 'mom2 tense'],
] as const;

test('while a finger draws something to Ninu or her mother, they wait in peace', () => {
  for (const [level, wish, frets] of WAITING) {
    openLevel(level);
    playUntil(() => isAsked([wish]) && carried());
    pointer.press(pointer.position);
    pointer.move({ x: 400, y: 60 });
    // 600 ticks are 25 seconds, at 24 ticks a second. The same time after the release must make
    // them fret, which proves that it was the finger that kept them calm.
    wait(600);
    assert(!said.includes(frets), frets);
    pointer.release(pointer.position);
    wait(600);
    assert(said.includes(frets), frets);
  }
});

test('they fret at a child who only rubs the glass', () => {
  // Swings 60 units to and fro, 72 points in one go. With empty hands this moves nothing, so it
  // mustn't count as help.
  const rub = Array.from({ length: 72 }, (_, i) => ({ x: i % 2 ? 430 : 370, y: 60 }));
  for (const [level, wish, frets] of WAITING) {
    openLevel(level);
    playUntil(() => isAsked([wish]) && !carried());
    for (let rubs = 0; rubs < 6; rubs++) drag(...rub);
    assert(said.includes(frets), frets);
  }
});

test('Ninu stops sobbing as soon as a finger draws something', () => {
  openLevel(3);
  playUntil(() => isAsked(['h_corn']) && carried());
  // The limit of 600 ticks keeps the test from hanging if she stays calm. The check that follows
  // then says why it failed.
  for (let ticks = 0; ticks < 600 && !loops.has('sobSound'); ticks++) wait();
  assert(loops.has('sobSound'), 'she never sobs');
  pointer.press(pointer.position);
  pointer.move({ x: 400, y: 60 });
  wait(5);
  assert(!loops.has('sobSound'), 'she sobs on');
});

test('Ninu neither frets nor sobs at a thoughtful child who holds the right thing', () => {
  const mood = () => game.currentBaby?.currentLabel ?? '';
  for (const level of [1, 2, 3, 4, 5]) {
    openLevel(level);
    const isDone = () => game.currentLevel !== level || !!game.levelUp;
    for (let touches = 0; touches < 200 && !isDone(); touches++) {
      drag(...(nextTouch(game) ?? []));
      // Six seconds
      for (let ticks = 0; ticks < 144; ticks++) {
        const before = mood();
        wait();
        // Sobbing counts at every tick, a tense mood only at the tick when it begins: she may
        // still be tense from before the child took the thing.
        const frets = /sob/i.test(mood()) || (/tense/i.test(mood()) && mood() !== before);
        assert(!carried() || !frets, `${mood()} at ${carried()} in level ${level}`);
      }
    }
    // Fails if 200 touches don't finish the level, since a game that is stuck could pass the
    // checks on her mood.
    assert(isDone(), `level ${level}`);
  }
});
