/*
 * Plays level 3 and checks how the game answers to taps, drags, strokes and hovering. As a rule a
 * test opens the level, lets `playUntil` go on until a certain wish or a held tool is reached, and
 * only then touches exact points of the stage. The outcome is read from `said`, `game.dragObject`
 * and the labels of clips in `level3`. This state is shared, so every test opens the level anew,
 * some of them through `openKeypad` or `whisks`.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { level3 } from '../src/game/actors.ts';
import { getHitPoint } from '../src/game/carry.ts';
import { isAsked } from '../src/game/hints.ts';
import { awaitStirring } from '../src/game/levels/kitchen/whisking.ts';
import { exportRoot, pointer } from '../src/game/stage.ts';
import type { Clip } from '../src/runtime/clip.ts';
import { apply, type Point } from '../src/runtime/geometry.ts';
import type { Thing } from '../src/runtime/thing.ts';
import { nextTouch } from './child.ts';
import {
  drag,
  game,
  linesOf,
  loops,
  openLevel,
  playUntil,
  said,
  tap,
  tapOn,
  tellWishes,
  wait,
  watch,
} from './playground.ts';

const served = () => game.levelUp !== null;
/**
 * Cuts off the seven characters of 'wish h_', so 'wish h_sheet' becomes 'sheet'. Lists in this
 * file that are compared with `wishes` leave out the h_, those given to `isAsked` keep it.
 */
const wishes = () => said.filter(line => line.startsWith('wish h_')).map(line => line.slice(7));

/**
 * What Ninu wishes for, from her first word to the served quiches; and from wish to wish what she looks at and holds, what
 * is heard of her and the oven, and what comes, changes and goes.
 */
const RECIPE = `
  bowl empty, ovendoor close
  h_clickninu: loop talkSound, panel end
  h_sheet: sheet comes, ninu1 lookdown
  h_bread
  h_butter: butter comes
  h_brush: panel goback, ninu1 lookbread, ninu1 lookbread
  h_brush1: ninu1 lookbread, ninu1 lookbread
  h_slicesheet: sheet goes, ninu1 Expnormalsheet
  h_askoven: Dbaby withtray, ninu2 Expnormalsheet
  h_openoven: ovendoor open, ovensheet comes, ovensheet slicesheet, ovenbutton goes, ovendoor close, play keyPress,
    play keyPress, play keyPress, loop LaughSound, play keyPress, ovendoor bake, ovenbutton comes
  h_asktable
  h_bowl: bowl goes, bowl1 comes, bowl1 empty, panel end
  h_corn: bowl1 goes, bowl1 comes, bowl1 corn
  h_cheese: bowl1 goes, bowl1 cheese, bowl1 comes
  h_onion: bowl1 goes, bowl1 comes, bowl1 onion
  h_ham: bowl1 goes, panel goback, bowl1 comes, bowl1 withham, panel end
  h_egg: bowl1 goes, bowl1 comes, bowl1 egg1, bowl1 goes, bowl1 comes, bowl1 egg2, bowl1 goes, loop LaughSound,
    bowl1 comes, bowl1 egg3
  h_whisk: bowl1 withwhisk, ninu1 lookbread, panel goback, bowl1 mix
  h_placebowl: bowl comes, bowl mix, bowl1 goes, play ovenSound, ovensheet bake
  h_gloves: drag_gloves goes, ninu1 Expnormalgloves
  h_askoven1: Dbaby withgloves, ninu2 Expnormalgloves
  h_openbakeoven: ovendoor open, ovensheet goes, ninu2 Expnormalbakesheet, ovendoor close
  h_asktable1: Dbaby withbaketray, ninu1 Expnormalbakesheet
  h_bakesheet: ninu1 Expnormalgloves, sheet comes
  h_spoon: drag_spoon goes, bowl dipspoon1, bowl dipspoon2, ninu1 lookdowngloves, ninu1 Expnormalgloves
  h_dipbowl
  h_spoon: ninu1 lookdowngloves, ninu1 Expnormalgloves
  h_dipbowl
  h_spoon: ninu1 lookdowngloves, ninu1 Expnormalgloves
  h_dipbowl
  h_spoon: ninu1 lookdowngloves, drag_spoon comes
  h_dipbowl: ninu1 Expnormalgloves
  h_foodsheet: sheet goes, ninu1 Expnormalbakesheet
  h_askovenwithbakesheet: Dbaby withmix, ninu2 Expnormalbakesheet
  h_openoven1: ovendoor open, ovensheet comes, ovensheet withmix, loop clockSound, clock comes, ovendoor bake,
    play clockComplete, play ovenSound, clock goes, ninu2 Expnormalgloves, ovensheet finalfood, ovenbutton goes,
    play keyPress, ovendoor close
  h_openbakeoven1: ovenbutton comes, ovendoor open, ovensheet goes, ninu2 Expnormalbakesheet, ovendoor close
  h_asktable1: Dbaby withfinalfood, ninu1 Expnormalbakesheet
  h_bakefoodsheet: ninu1 Expnormalgloves, sheet comes, ninu1 Expnormalgloves
  h_removegloves: drag_gloves comes
  h_mini: plate final, loop LaughSound
`;

test('a child who follows the wishes bakes mini quiches', () => {
  openLevel(3);
  watch('sheet', 'butter', 'bowl', 'bowl1', 'ovensheet', 'ovenbutton', 'clock', 'drag_spoon', 'drag_gloves');
  playUntil(served);
  // Decides which lines are compared with the recipe: 'sheet comes' gets in by its ending, 'ninu1
  // lookdown' by its start, while 'play mixSound' stays out. A new kind of line in RECIPE needs a
  // place here, too.
  const told = / (comes|goes)$|^(bowl|oven|plate|panel|ninu\d (Exp|look)|Dbaby with|loop|play (key|oven|clock))/;
  assert.deepEqual(tellWishes(told), linesOf(RECIPE));
  // No looped sound may outlast the level, not even the laugh that the recipe ends with.
  assert.equal(loops.size, 0);
});

test('the tray in her hands shows how far the cooking is, and so do the pale slices where it belongs', () => {
  openLevel(3);
  const shown = new Set<string | undefined>();
  const looks = () => {
    const tray = game.currentBaby?.find('inbaby1.intray1') as Clip | undefined;
    // What has just changed is drawn with the next tick.
    if (tray?.connected && exportRoot.unchanged) shown.add(tray.currentLabel);
    // The slices count as pale only while the whole sheet is drawn at half alpha, that is, while
    // it merely marks the place.
    const slice = level3.find('sheet.brdslice1');
    if (slice?.connected && level3.thing('sheet')?.alpha === 0.5) shown.add(`pale ${slice.currentLabel}`);
    return served();
  };
  playUntil(looks);
  // A set keeps the order of first appearance, so this checks the sequence of the stages as well,
  // however often each was seen.
  assert.deepEqual([...shown], ['bake', 'pale bake', 'withmix', 'finalfood', 'pale final']);
});

const holds = (tool: string) => () => game.dragObject?.name === tool;
const slices = () => [1, 2, 3, 4].map(n => level3.find(`sheet.brdslice${n as 1}`)?.currentLabel).join(' ');

test('brush and spoon take the slices in any order, a finished one means the next; beside them they stay in the hand', () => {
  openLevel(3);
  for (const [tool, before, after] of [
    ['Dbrush', 'normal', 'withbutter'],
    ['Dspoon', 'bake', 'withmix'],
  ] as const) {
    // Begins only when the tool is in the hand and all four slices are still in the earlier state,
    // as the taps below count on untouched slices.
    playUntil(() => holds(tool)() && slices() === Array(4).fill(before).join(' '), 200);
    // `n` is the slice that must change, `touched` the one that is tapped, by default the same. In
    // [2, 4] slice 4 is already finished by the first round, so the tap on it must count for slice
    // 2.
    for (const [n, touched = n] of [[4], [1], [2, 4], [3]] as const) {
      // After each second slice the brush is dipped again, after each slice the spoon.
      playUntil(() => holds(tool)() && (tool === 'Dbrush' || wishes().at(-1) === 'spoon'), 30);
      // This point lies beside the slices, so the tap must leave the tool in the hand.
      tap({ x: 500, y: 250 });
      assert(holds(tool)(), `${tool} before slice ${n}`);
      tapOn(`sheet.brdslice${touched}`);
      assert(!holds(tool)(), `${tool} on slice ${touched}`);
      wait(60);
      assert.equal(level3.find(`sheet.brdslice${n}`)?.currentLabel, after);
    }
    assert.equal(slices(), Array(4).fill(after).join(' '));
  }
});

test('what Ninu wishes for may also be given to her, or go where she works, and she herself anywhere at oven and table', () => {
  const [ninu, oven, table, wall, floor] = [
    { x: 350, y: 200 },
    { x: 90, y: 240 },
    { x: 610, y: 450 },
    { x: 700, y: 60 },
    { x: 90, y: 440 },
  ];
  openLevel(3);
  for (const [wish, place] of [
    ['sheet', ninu],
    ['bread', ninu],
    ['butter', 'sheet'],
    // Dry, and dipped
    ['brush', ninu],
    ['brush', ninu],
    ['slicesheet', oven],
    ['askoven', oven],
    ['asktable', table],
    ['bowl', ninu],
    ['corn', 'bowl1'],
    ['egg', 'bowl1'],
    ['whisk', ninu],
    ['askoven1', floor],
    ['asktable1', wall],
    ['spoon', ninu],
    ['spoon', ninu],
    ['removegloves', table],
  ] as const) {
    // The last wish alone is not enough: 'brush' and 'spoon' come twice in a row, and the second
    // round has to wait until something is held again.
    playUntil(() => wishes().at(-1) === wish && game.dragObject !== null, 200);
    // Only the wall is reached by a drag, which lets her go far from her place; the glide back is
    // then seen in `aside`.
    if (place === wall) drag(pointer.position, wall);
    else typeof place === 'string' ? tapOn(place) : tap(place);
    assert.equal(game.dragObject, null, wish);
    // From wherever she was let go she glides to her own place.
    if (place === wall) assert(level3.thing('ninu1')?.aside);
  }
  // By the end of the later steps the glide must be over, with nothing left of the offset.
  assert.equal(level3.thing('ninu1')?.aside, 0);
});

test('a tool that waits right before Ninu is hers only by a tap: who draws it away from there carries it on', () => {
  openLevel(3);
  const ninu = { x: 345, y: 210 };
  // Draws the tool to Ninu and gives whatever this sets off 60 ticks. Afterwards the tool must be
  // in the hand, or the checks that follow would mean nothing.
  const waits = (tool: string) => {
    playUntil(() => isAsked(['h_brush', 'h_spoon']) && game.dragObject !== null, 200);
    drag(pointer.position, ninu);
    wait(60);
    assert(holds(tool)());
  };
  waits('Dbrush');
  // Pressing must not hand the brush over yet, since the finger could still draw it away; only
  // letting go at the same point makes it a tap.
  pointer.press(ninu);
  assert(holds('Dbrush')());
  pointer.release(ninu);
  assert(!game.dragObject);

  waits('Dspoon');
  // Begins on Ninu like the tap above, but ends 175 further right, so the spoon must stay in the
  // hand.
  drag(ninu, { x: 420, y: 250 }, { x: 520, y: 250 });
  assert(holds('Dspoon')());
});

test('Ninu does not fret at a child who tries and tries with the dipped spoon, by taps or by drags', () => {
  openLevel(3);
  playUntil(holds('Dspoon'));
  const [left, right] = [
    { x: 540, y: 250 },
    { x: 640, y: 250 },
  ];
  for (const path of [[left], [right], [left], [left, right], [right, left], [left, right]]) {
    // A path of one point is a tap, a path of two a drag.
    drag(...path);
    // Five seconds
    for (let ticks = 0; ticks < 120; ticks++) {
      wait();
      // Asked at every tick, because a fretful pose that comes and goes would be missed by a
      // single look at the end.
      assert(holds('Dspoon')() && !/tense|sob/i.test(game.currentBaby?.currentLabel ?? ''), `${path.length}`);
    }
  }
});

test('a finger that nears the sheet tap by tap works beside it, also after it has touched the brush itself', () => {
  openLevel(3);
  game.byFinger = true;
  playUntil(holds('Dbrush'));
  const y = level3.thing('sheet')?.stagePoint.y ?? 0;
  let edge = 0;
  // Goes right from 0 in whole steps until the sheet is hit for the first time. So `edge` is its
  // left rim as the game's own hit test sees it, and the distances below hold wherever the sheet
  // lies.
  while (!getHitPoint('sheet', { x: edge, y })) edge++;
  for (const [beside, isHeld] of [
    [55, true],
    [38, true],
    [20, false],
  ] as const) {
    // At 55 and 38 beside the rim the brush is kept; at 20 the tap counts as one on the sheet.
    tap({ x: edge - beside, y });
    assert.equal(holds('Dbrush')(), isHeld, `${beside} beside it`);
    wait(12);
  }
});

test('who wipes through the dish and over a slice, and on, has been there, but not who only hovers, or passes Ninu', () => {
  openLevel(3);
  // Where the thing's own origin lies on the stage, so the paths follow the pictures if these are
  // moved.
  const at = (path: string) => apply((level3.thing(path as 'sheet') as Thing).stageMatrix, { x: 0, y: 0 });
  const [ninu, beside] = [
    { x: 350, y: 200 },
    { x: 560, y: 200 },
  ];
  for (const [wish, tool, dish, before, after] of [
    ['h_brush', 'Dbrush', 'butter', 'normal', 'withbutter'],
    ['h_spoon', 'Dspoon', 'bowl', 'bake', 'withmix'],
  ] as const) {
    playUntil(() => isAsked([wish]), 200);
    // Takes the tool where a child would touch next; if there is nothing to touch, the drag starts
    // at `beside`.
    const [thing = beside] = nextTouch(game) ?? [];
    // The drag doesn't end in the dish but goes on to a height of 300, so the dish must count by
    // being passed through.
    drag(thing, beside, at(dish), { x: at(dish).x, y: 300 });
    assert(!game.dragObject, `${tool} is dipped`);
    wait(60);
    assert(holds(tool)());
    // These are moves without a press. Slice 3 must not notice them, which the last comparison
    // confirms: there only slice 4 has changed.
    for (const point of [beside, at('sheet.brdslice3'), beside]) pointer.move(point);
    assert(holds(tool)(), 'hovers');
    drag(beside, ninu, beside);
    assert(holds(tool)(), 'passes Ninu');
    const { y } = at('sheet.brdslice4');
    // Enters at the height of slice 4 and leaves on the other side, so letting go happens beyond
    // the slice.
    drag({ x: 500, y }, { x: 200, y });
    wait(60);
    assert.equal(slices(), [before, before, before, after].join(' '));
  }
});

test('Ninu stays behind the table, wherever the pointer goes; things are lifted over it', () => {
  openLevel(3);
  // The two heights are what the thing must have when the pointer is at 250 and at 450. 'Dobject'
  // follows to both, whereas 'Dbaby' stays at 240; sideways both follow to 300.
  for (const [name, ...heights] of [
    ['Dobject', 250, 450],
    ['Dbaby', 240, 240],
  ] as const) {
    playUntil(holds(name), 200);
    assert.equal(level3.thing('hint')?.visible, name !== 'Dbaby', 'she wishes for nothing on the finger');
    for (const [i, y] of [250, 450].entries()) {
      pointer.move({ x: 300, y });
      assert.deepEqual([game.dragObject?.x, game.dragObject?.y], [300, heights[i]], name);
    }
  }
});

test('a thing may also be dragged: where it belongs it is put down, elsewhere it stays in the hand', () => {
  openLevel(3);
  const [sheet, beside, place] = [
    { x: 728, y: 140 },
    { x: 500, y: 200 },
    { x: 350, y: 420 },
  ];
  // Tells whether something is still in the hand one tick after the path has ended, so
  // `!drags(...)` means that it was put down.
  const drags = (...path: readonly Point[]) => {
    drag(...path);
    wait();
    return game.dragObject !== null;
  };
  playUntil(() => isAsked(['h_sheet']), 60);
  assert(drags(sheet, beside));
  assert(!drags(beside, place) && !level3.thing('Dobject')?.visible);
  assert.equal(wishes().at(-1), 'bread');

  // A tap on her at the oven that slides a little doesn't put her down.
  playUntil(() => isAsked(['h_asktable']), 100);
  // The slide is 25 wide, and she must still be in the hand after it.
  assert(drags({ x: 275, y: 200 }, { x: 300, y: 200 }));

  // The spoon lies close to its bowl.
  playUntil(() => isAsked(['h_spoon']), 200);
  // Spoon and bowl are only about 27 apart here, yet this short drag must both take the spoon and
  // dip it.
  assert(!drags({ x: 540, y: 462 }, { x: 545, y: 435 }));
  // Where it was taken, it may be dipped again, once it has been wiped over a slice.
  wait(60);
  // The path goes down beside the sheet first and then across it, from 500 to 200, so that it
  // wipes over a slice before it ends.
  assert(!drags({ x: 500, y: 300 }, { x: 500, y: 420 }, { x: 200, y: 420 }));
  wait(70);
  tap({ x: 540, y: 472 });
  assert.equal(game.dragObject, null);
});

test('small fingers hit: the place of the butter from beside it, the gloves at their rim, the spoon with its bowl', () => {
  openLevel(3);
  playUntil(() => isAsked(['h_butter']) && game.dragObject !== null, 60);
  tap({ x: 108, y: 418 });
  assert.equal(game.dragObject, null);
  for (const [wish, at] of [
    ['h_gloves', { x: 596, y: 382 }],
    ['h_spoon', { x: 546, y: 410 }],
  ] as const) {
    playUntil(() => isAsked([wish]), 200);
    tap(at);
    assert(game.dragObject, wish);
  }
});

/**
 * In the order of their places, so that mapping over them gives what is offered from first to
 * last. `as const` keeps the literal paths, which the typed lookups can check.
 */
const PANEL = [
  'panel.inpanel.panelObj1',
  'panel.inpanel.panelObj2',
  'panel.inpanel.panelObj3',
  'panel.inpanel.panelObj4',
] as const;

test('what is not wished for yet, or no longer, answers with a hop, also in the panel', () => {
  openLevel(3);
  // The things tapped don't fit the wish: for 'sheet' the second place holds the bread, which
  // comes later, for 'ham' the first three hold what is already in the bowl, and for 'egg' the
  // second holds the whisk.
  for (const [wish, offered, things] of [
    ['sheet', ['sheet', 'bread', 'butter', 'brush'], [PANEL[1], 'bowl', 'ninu1']],
    ['ham', ['corn', 'cheese', 'onion', 'ham'], PANEL.slice(0, 3)],
    ['egg', ['egg', 'whisk', 'blank', 'blank'], [PANEL[1]]],
  ] as const) {
    playUntil(() => isAsked([`h_${wish}`]), 200);
    assert.deepEqual(
      PANEL.map(place => level3.state(place)),
      offered,
    );
    for (const thing of things) {
      tapOn(thing);
      // A hop shows as a `lift` other than 0, and is looked for right after the tap, before any
      // further wait.
      assert(level3.thing(thing)?.lift, thing);
    }
    assert.equal(game.dragObject, null);
  }
  // Right there only the table is seen, which can't hop.
  tap({ x: 60, y: 416 });
  assert(level3.thing('butter')?.lift, 'just beside the butter');
});

/** The large keypad, as it stands when Ninu has put the bread into the oven. */
function openKeypad(): void {
  openLevel(3);
  // Starts the clip directly, without playing the level up to the oven.
  level3.start('timer');
  wait(10);
}

/** Taps on a key, so far from its middle; `true` when it is down then. */
function press(key: 'one' | 'six' | 'zero' | 'btnOn' | 'btnOff', [x, y]: readonly [number, number]): boolean {
  const found = level3.find(`timer.intimer.${key}`);
  if (!found) return false;
  // The offset is in the key's own coordinates and goes through its matrix, so the corners stay on
  // its face however large the keypad is drawn.
  tap(apply(found.stageMatrix, { x, y }));
  return found.currentFrame === 1;
}
const CORNERS = [
  [-5.5, -2.8],
  [5.5, -2.8],
  [5.5, 2.8],
  [-5.5, 2.8],
] as const;

test('the oven takes one, six, zero and on, each on its whole face, and in this order only', () => {
  for (const corner of CORNERS) {
    // A fresh keypad for each corner, because keys stay down once they were taken.
    openKeypad();
    for (const due of ['one', 'six', 'zero', 'btnOn'] as const) {
      for (const wrong of ['one', 'six', 'zero', 'btnOn', 'btnOff'] as const) {
        const before = level3.find(`timer.intimer.${wrong}`)?.currentFrame;
        // A key out of turn must keep its state. While 'six' is due, 'one' is already down and
        // stays so, whereas 'zero' must stay up.
        if (wrong !== due) assert.equal(press(wrong, [0, 0]), before === 1, `${wrong} before ${due}`);
      }
      assert(press(due, corner), `${due} at ${corner}`);
    }
    wait(10);
    assert.equal(level3.find('ovenbutton.tempTxt')?.currentLabel, '160');
  }
});

/** The whisk is in the bowl; whether these strokes begin to whisk. */
function whisks(...strokes: readonly (readonly Point[])[]): boolean {
  openLevel(3);
  // Puts the whisk into the bowl and begins to wait for stirring without playing the steps before,
  // which keeps the many calls short.
  level3.send('bowl1', 'withwhisk');
  awaitStirring();
  wait();
  // Each stroke is pressed at its first point and released at its last; a stroke of one point is
  // thus a tap. No tick passes between the points, as with a very quick finger.
  for (const [start, ...path] of strokes) {
    if (!start) continue;
    pointer.press(start);
    for (const point of path) pointer.move(point);
    pointer.release(path.at(-1) ?? start);
  }
  return said.includes('play mixSound');
}

/** Round the bowl, once and a little more, from the top on. */
const round = (radius: number, points: number, way = 1): Point[] =>
  Array.from({ length: Math.ceil(points * 1.3) }, (_, i) => {
    // Starts at the top, as y grows downwards, and is flattened to 0.6 of its width. A `points` of
    // 3 gives ceil(3.9) = 4 points, the last one back at the start; with radius 12 that is (349,
    // 377.8). A `way` of -1 turns the other way round.
    const angle = (way * i * 2 * Math.PI) / points - Math.PI / 2;
    return { x: 349 + radius * Math.cos(angle), y: 385 + 0.6 * radius * Math.sin(angle) };
  });

test('any stirring whisks: wide as the arrow or narrow, slow or so quick that it is three points, to and fro, or with taps', () => {
  for (const radius of [12, 48, 70]) {
    for (const points of [3, 4, 40]) assert(whisks(round(radius, points)), `${radius} wide, ${points} points`);
  }
  assert(whisks(round(30, 20, -1)), 'the other way round');
  const [left, right] = [
    { x: 315, y: 390 },
    { x: 385, y: 390 },
  ];
  assert(whisks([left, right, left]), 'to and fro');
  assert(whisks([left], [left], [left]), 'three taps');
  const handle = [340, 362, 340, 362].map(x => ({ x, y: 335 }));
  assert(whisks(handle), 'by its handle');
  assert(!whisks([left]), 'one tap');
  const [slip, otherSlip] = [left, right].map(({ x, y }) => ({ x: x + 4, y })) as [Point, Point];
  // Each tap slips by 4, which must not pass for stirring, even though two of them together touch
  // both sides of the bowl.
  assert(!whisks([left, slip], [right, otherSlip]), 'two taps that slip');
  assert(
    !whisks([
      { x: 200, y: 300 },
      { x: 520, y: 300 },
      { x: 520, y: 320 },
    ]),
    'a stroke beside the bowl',
  );
});

test('the whisk is drawn into the bowl and stirs on, but not on its way in or out', () => {
  const [left, right, beyond] = [
    { x: 315, y: 390 },
    { x: 385, y: 390 },
    { x: 100, y: 300 },
  ];
  // Crossing the bowl once before leaving is not stirring, going to and fro several times is. The
  // two circles differ in radius alone: 12 is enough, 4 is no more than a trembling hand.
  for (const [way, isWhisked] of [
    [[right, left, beyond], false],
    [[left, right, beyond], false],
    [[right, left, right, left, right, left], true],
    [round(12, 24), true],
    [round(4, 24), false],
  ] as const) {
    openLevel(3);
    playUntil(() => isAsked(['h_whisk']) && game.dragObject !== null, 200);
    // All in one press: the whisk comes from wherever the pointer holds it, goes into the bowl and
    // stirs on without being let go.
    drag(pointer.position, ...way);
    assert(!game.dragObject);
    assert.equal(said.includes('play mixSound'), isWhisked);
  }
});

test('a mouse that is no longer pressed stirs with one round over the bowl', () => {
  openLevel(3);
  playUntil(() => isAsked(['h_whisk']) && game.dragObject !== null, 200);
  tapOn('bowl1');
  for (const [x, y] of [
    [349, 362],
    [370, 385],
    [326, 385],
  ] as const) {
    // Asked before every move, so neither the tap nor the first two points may set the sound off;
    // the third one must.
    assert(!said.includes('play mixSound'));
    pointer.move({ x, y });
  }
  assert(said.includes('play mixSound'));
});
