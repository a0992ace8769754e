/** Fingers, a pen and the mouse on the glass: which of them plays, and what it does. */
import assert from 'node:assert/strict';
import { mock, test } from 'node:test';
import { provide } from '../src/game/calls.ts';
import { carried } from '../src/game/carry.ts';
import { isAsked } from '../src/game/hints.ts';
import { pointer } from '../src/game/stage.ts';
import { followFingers } from '../src/page/fingers.ts';
import type { Clip } from '../src/runtime/clip.ts';
import type { Point } from '../src/runtime/geometry.ts';
import { Eyes } from './child/eyes.ts';
import { nextTouch } from './child.ts';
import { game, openGame, openLevel, playUntil, ticks, wait } from './playground.ts';

/** A canvas that is touched: by which finger or pen, where and when. The first is the primary one, and 0 a pressed mouse. */
function touchscreen(finger = 'touch') {
  // Node has no window of its own, so a bare object takes its place before followFingers is
  // called.
  Object.assign(globalThis, { window: { PointerEvent: true } });
  provide({ showMouse: () => undefined });
  // The canvas is half as large as the stage of 800 by 480 and begins 100 to the right. A touch at
  // clientX 110 is therefore x 20 on the stage, and one at 499 is x 798.
  const canvas = Object.assign(new EventTarget(), {
    getBoundingClientRect: () => ({ left: 100, top: 0, width: 400, height: 240 }),
  });
  followFingers(canvas as unknown as HTMLElement);
  // The number decides the kind: 0 is the mouse, any other the finger or pen chosen above, and 0
  // and 1 both count as primary. Only "hover" has no button down. It is sent as a pointermove, and
  // that missing button is all that tells it from a drag.
  return (type: string, pointerId: number, clientX: number, timeStamp: number, clientY = 0) => {
    const pointerType = pointerId ? finger : 'mouse';
    const buttons = type === 'hover' ? 0 : 1;
    const details = { pointerId, pointerType, clientX, clientY, timeStamp, isPrimary: pointerId < 2, buttons };
    const event = new Event(buttons ? type : 'pointermove');
    // A bare Event has no pointer fields, and its timeStamp can only be read, so a plain
    // assignment would throw here. Defining each property on the event itself gets round both.
    for (const [name, value] of Object.entries(details)) Object.defineProperty(event, name, { value });
    canvas.dispatchEvent(event);
  };
}

test('while nothing is held the finger that came last taps, and others that rest on the screen do nothing', () => {
  const touch = touchscreen();
  const seen: string[] = [];
  // The pointer's own methods are replaced, so nothing reaches the game: only the order of the
  // calls and their rounded x on the stage are noted.
  for (const does of ['press', 'move', 'release'] as const) {
    mock.method(pointer, does, ({ x }: { x: number }) => void seen.push(`${does} ${Math.round(x)}`));
  }
  mock.method(pointer, 'letGo', () => void seen.push('let go'));
  touch('pointerdown', 1, 100, 1000);
  touch('pointerdown', 2, 110, 1020);
  // From here finger 3 came last, so its moves count, 301 becoming 402 and 351 becoming 502, while
  // the move of finger 1 in between leaves no trace.
  touch('pointerdown', 3, 300, 2000);
  touch('pointermove', 1, 101, 2010);
  touch('pointermove', 3, 301, 2010);
  touch('pointermove', 3, 351, 2500);
  touch('pointerdown', 4, 499, 2600);
  // Finger 4 has come last by now. Neither the end of finger 1 nor that of finger 3 is passed on,
  // and the one release in the list is finger 4's, at 798.
  touch('pointerup', 1, 101, 2620);
  touch('pointerleave', 1, 101, 2620);
  touch('pointerup', 3, 351, 2700);
  touch('pointerup', 4, 499, 2710);
  // The device takes the next one away.
  touch('pointerdown', 5, 200, 4000);
  // It leaves without a pointerup before it, so the pointer lets go instead of releasing: a touch
  // that is taken away must not count as a tap.
  touch('pointerleave', 5, 200, 4100);
  assert.deepEqual(seen, [
    'press 0',
    'press 20',
    'press 400',
    'move 402',
    'move 502',
    'press 798',
    'release 798',
    'press 200',
    'let go',
  ]);
  // The tests below play with the real pointer, so its methods have to come back.
  mock.restoreAll();
});

/** A level, the kitchen unless told otherwise, and fingers on its stage. */
function fingers(finger?: 'pen', level = 3) {
  openLevel(level);
  game.isMobile = true;
  return onStage(touchscreen(finger));
}

/** The same touches, by places of the stage. */
const onStage =
  (touch: ReturnType<typeof touchscreen>) =>
  (type: string, id: number, { x, y }: Point, time: number) =>
    touch(type, id, 100 + x / 2, time, y / 2);

/**
 * What fingers do, a tenth of a second after each other, or a whole one "later": `1 down sheet; later; 1 up 350,420`. The
 * mouse is 0. In the end whatever is put down has arrived.
 */
function tell(on: ReturnType<typeof fingers>, story: string, places: Readonly<Record<string, Point>> = {}): void {
  // Time passes before each event, not after it. A lone "later" has no second word, so it lets 24
  // ticks go by and sends nothing.
  for (const event of story.split('; ')) {
    wait(event === 'later' ? 24 : 2);
    const [finger, does, place = ''] = event.split(' ');
    // For a named place these numbers are useless, since Number gives NaN for a word. The name
    // must therefore be a key of places, which is looked up first.
    const [x = 0, y = 0] = place.split(',').map(Number);
    const type = does === 'hover' ? does : `pointer${does}`;
    // The time stamp is taken from the game's ticks, 24 to the second, so that both clocks agree:
    // two ticks between events are about 83 milliseconds.
    if (does) on(type, Number(finger), places[place] ?? { x, y }, (ticks() * 1000) / 24);
  }
  wait(8);
}

test('two fingers press a button once, and whoever only rests or slides there presses none', () => {
  openGame();
  const on = onStage(touchscreen());
  const play = new Eyes(game.currentScreen as Clip).at('BtnPlay') as Point;
  const scene = () => game.currentScreen?.definition.name;
  // Finger 1 comes down beside the button, slides onto it and is lifted there. That is no press,
  // because it did not begin on the button. Both fingers are up again before the next story.
  tell(on, '1 down 20,20; 2 down 20,460; 2 up 20,460; 1 move play; 1 up play', { play });
  assert.equal(scene(), 'Welcome');
  // Fingers 2 and 3 come down on the button together, but only 2 is lifted from it. The resting
  // finger 1 and the late finger 4 must not spoil that press.
  tell(on, '1 down 20,20; 2 down play; 3 down play; later; 4 down 780,20; 1 move 20,90; 3 move 20,90; 2 up play', {
    play,
  });
  assert.equal(scene(), 'Tutorial');
});

test('of a hand only one finger taps; what was there before neither taps nor draws away what that has taken', () => {
  const on = fingers();
  playUntil(() => isAsked(['h_sheet']), 60);
  const [sheet] = nextTouch(game) as [Point];
  // The stories follow one another in the same level, and finger 1 stays down through all three.
  // In the last it slides from 600,240 to 600,340 while finger 2 holds the sheet.
  for (const story of [
    '1 down 600,240; 2 down sheet; 3 down 350,420; later; 4 down 4,300',
    '4 up 4,300; 2 up sheet; 3 up 350,420',
    '2 down sheet; later; 1 move 600,340',
  ]) {
    tell(on, story, { sheet });
    // An x equal to the sheet's says two things at once: the sheet is held, since otherwise x
    // would be undefined, and no other finger has drawn it to itself.
    assert.equal(game.dragObject?.x, sheet.x, story);
  }
});

test('a hand that puts Ninu down takes nothing beside her', () => {
  const on = fingers(undefined, 1);
  playUntil(() => carried() === 'Dbaby', 60);
  const [rug] = nextTouch(game) as [Point];
  // Finger 1 puts her down on the rug, and finger 2 lands beside her straight after. Had it picked
  // up anything, her included, something would still be carried.
  tell(on, '1 down rug; 2 down 340,400', { rug });
  assert.equal(carried(), undefined);
});

test('a helper puts down what a finger has just taken, and holds or draws about', () => {
  // The first finger either rests for a second or draws the sheet away. In both cases it is still
  // down when the second taps the place where the sheet belongs.
  for (const holds of ['later', '1 move 500,100']) {
    const on = fingers();
    playUntil(() => isAsked(['h_sheet']), 60);
    const [sheet] = nextTouch(game) as [Point];
    tell(on, `1 down sheet; ${holds}; 2 down 350,420; 2 up 350,420`, { sheet });
    assert.equal(carried(), undefined, holds);
  }
});

test('while a finger rests on Ninu, whom it has tapped, or where it has put something down, others are answered', () => {
  // Each condition serves twice: playUntil waits for it, and its source text names the case if the
  // assertion fails.
  for (const begins of [() => isAsked(['h_clickninu']), () => carried() === 'drag_sheet']) {
    const on = fingers();
    playUntil(begins, 60);
    const [place] = nextTouch(game) as [Point];
    tell(on, '1 down place; later', { place });
    // This touch is sent directly, not through tell, whose closing eight ticks would pass before
    // the hop is looked at. Here only one wait lies between the tap and the check.
    on('pointerdown', 2, game.currentBaby?.stagePoint as Point, (ticks() * 1000) / 24);
    wait();
    assert(game.currentBaby?.lift, String(begins));
  }
});

test('every finger in the bowl stirs', () => {
  const on = fingers();
  playUntil(() => carried() === 'drag_whisk', 200);
  // The three zones are looked up only once the whisk is carried, so their places are those of the
  // bowl as it stands at that moment.
  const zones = ['hit1', 'hit2', 'hit3'].map(zone => game.currentStep?.find(`bowl1.arr.${zone}`)?.stagePoint as Point);
  const [back, right, left] = zones as [Point, Point, Point];
  const places = { whisk: pointer.position, back, right, left };
  // Finger 1 brings the whisk into the bowl, then finger 2 touches the back and the right zone.
  // LineDraw is still true afterwards, as the left zone has not been reached.
  tell(on, '1 down whisk; 1 move 400,300; 1 move 349,394; 2 down back; 2 up back; 2 down right; 2 up right', places);
  assert.equal(game.LineDraw, true);
  // The finger that has waited there stirs on, also while another one lies beside the bowl.
  tell(on, '3 down 600,450');
  // The last zone is reached by finger 1, not by finger 2, and LineDraw turns false. So the zones
  // count together, whichever finger has touched them.
  tell(on, '1 move left', places);
  assert.equal(game.LineDraw, false);
});

test('who draws a thing has it, whichever fingers rest beside it or at the edge', () => {
  /** The second finger has come to where the sheet belongs, the first beside that place. */
  const both = '1 down 500,200; 2 down 470,200; 1 move 520,420; 2 move 400,420';
  /** Where the thing is in the end, from the left: nowhere, if it has been put down. */
  const rows: readonly [who: string, x: number | undefined, story: string][] = [
    ['a finger, from a thumb that rolls', 640, '1 down 4,300; 1 move 4,330; 2 down 640,100'],
    ['a fingertip, after the heel of its hand', 640, '1 down 600,330; 2 down 510,200; 2 move 640,100'],
    ['a finger that has taken hold', 500, '1 down 500,200; later; 2 down 4,300'],
    ['a finger that has taken hold of its edge', 545, '1 down 545,200; later; 2 down 4,300'],
    ['a finger that has drawn it', 500, '1 down 640,60; 1 move 500,100; later; 2 down 4,300'],
    ['a helper who puts it down', undefined, '1 down 500,200; 1 move 500,100; 2 down 350,420'],
    ['a finger, when another has left unseen', 640, '3 down 500,200; 1 down 640,100'],
    ['a finger with the number of one that left unseen', 640, '2 down 500,200; 2 down 640,100'],
    ['the mouse, also while it is not pressed', 640, '0 hover 640,100'],
    ['the mouse, step by step, after a click', 520, '0 down 500,200; 0 up 500,200; 0 hover 520,200'],
    ['a finger, when the touchpad is brushed', 500, '1 down 500,200; 1 move 500,100; 0 hover 640,100'],

    ['another finger, from one that rests', 640, '1 down 500,200; 2 down 530,200; 2 move 640,100'],
    ['another finger, from one that rests far away', 640, '1 down 500,200; 2 down 640,300; 2 move 640,100'],
    ['a finger, while another rolls beside it', 500, '1 down 500,200; 2 down 540,200; 2 move 540,220'],
    ['a finger, while a thumb rolls', 500, '1 down 500,200; 2 down 4,300; 2 move 4,330'],
    [
      'a finger that rests on it, after a palm has slid',
      400,
      '1 down 500,200; later; 2 down 640,100; 2 move 640,200; later; 1 move 400,100',
    ],
    ['a finger, after a thumb has slid', 500, '1 down 500,200; 2 down 4,200; 1 move 500,100; later; 2 move 4,300'],
    ['the first of two that move', 500, '1 down 500,200; 2 down 530,200; 1 move 500,170; 2 move 530,170'],
    [
      'the second, once the first has left',
      700,
      '1 down 500,200; 2 down 540,200; 1 move 570,100; 2 move 610,100; 1 up 570,100; 2 move 700,100',
    ],
    [
      'nobody, while a thumb slides on',
      500,
      '1 down 500,200; 2 down 4,200; 1 move 500,100; 2 move 4,300; 1 up 500,100; later; 2 move 4,330',
    ],

    ['its place, where the second of two is lifted first', undefined, `${both}; 2 up 400,420; 1 up 520,420`],
    ['its place, where the second of two is lifted last', undefined, `${both}; 1 up 520,420; 2 up 400,420`],
    [
      'a finger that lies still, when another slips there',
      500,
      '1 down 500,200; 2 down 470,300; 2 move 430,300; 2 up 430,300; 1 up 500,200',
    ],
    ['the first of two, long after the second was lifted there', 520, `${both}; 2 up 400,420; later; 1 up 520,420`],
    ['the first of two, when both are lifted elsewhere', 520, `${both}; 2 move 580,420; 1 up 520,420; 2 up 580,420`],
  ];
  // Each row starts from a new level and a new canvas, so no finger is left over from the row
  // before. Pauses matter in the stories: after "both", lifting finger 2 and then finger 1 at once
  // puts the sheet down, but with a "later" between them it stays with finger 1 at x 520.
  for (const [who, x, story] of rows) {
    const on = fingers();
    playUntil(() => carried() === 'drag_sheet', 60);
    wait(24);
    // The sheet is moved without any finger, so every row finds it at 500,200 and untouched. That
    // is why a touch at 545,200 is one on its edge, and one at 640,100 is away from it.
    pointer.move({ x: 500, y: 200 });
    tell(on, story);
    // An empty hand also gives undefined for x, which is what the rows with undefined expect.
    assert.equal(game.dragObject?.x, x, who);
  }
});

test('what another finger takes over from afar is not seen to jump', () => {
  const on = fingers();
  playUntil(() => carried() === 'drag_sheet', 60);
  wait(24);
  // The place is copied before any finger comes, because the same object is moved later.
  const { x = 0, y = 0 } = game.dragObject ?? {};
  tell(on, `1 down ${x},${y}; 2 down 640,300`);
  // Sent directly, so that no tick passes between the move and the check and the first moment of
  // the jump is what is seen.
  on('pointermove', 2, { x: 640, y: 100 }, (ticks() * 1000) / 24);
  const { aside = 0, lift = 0 } = game.dragObject ?? {};
  // The sheet belongs to the new finger at once, with x 640, while aside and lift make up the
  // difference to where it was. From x 500 and y 200, aside would be -140 and lift -100, which
  // adds up to the old place.
  assert.deepEqual([game.dragObject?.x, 640 + aside, 100 - lift], [640, x, y]);
});

test('a pen is a finger: what it has taken waits where it was lifted, and is never drawn out of sight', () => {
  const on = fingers('pen');
  playUntil(() => carried() === 'drag_sheet', 60);
  // The position is copied as numbers, but sheet is the carried object itself, so both checks
  // below read where it is by then.
  const [{ x, y }, sheet] = [pointer.position, game.dragObject];
  // A pen that only hovers must not draw the sheet along, unlike a mouse, which moves it without
  // being pressed.
  on('hover', 1, { x: 500, y: 200 }, 1000);
  assert.deepEqual([sheet?.x, sheet?.y], [x, y]);
  on('pointerdown', 1, { x, y }, 2000);
  on('pointermove', 1, { x: 500, y: 900 }, 2100);
  // The pen goes to y 900, but the stage ends at 480, and the sheet stops there.
  assert.deepEqual([sheet?.x, sheet?.y], [500, 480]);
});

/** The butter brush hangs, and a finger or the mouse comes down on it. */
function brush(finger: number) {
  const on = fingers();
  playUntil(() => carried() === 'drag_brush', 400);
  wait(24);
  on('pointerdown', finger, pointer.position, 1000);
  // The next place to touch is asked for after the brush has been taken, so it is the one where
  // the brush is to work.
  return { on, slice: nextTouch(game)?.[0] as Point };
}

test('a tool comes back from its work to the finger that draws it, also when a thumb touches the edge meanwhile', () => {
  const { on, slice } = brush(1);
  on('pointermove', 1, slice, 1100);
  // Nothing is carried while the brush works, which shows that it has been put to use on the
  // slice.
  assert.equal(carried(), undefined);
  on('pointerdown', 2, { x: 4, y: 300 }, 1500);
  // The brush gets at most 120 ticks, five seconds, to return. If it does not, the check below
  // fails on undefined instead of waiting on. It has to come back to finger 1, not to the thumb at
  // x 4.
  for (let i = 0; i < 120 && !carried(); i++) wait(1);
  assert.equal(game.dragObject?.x, slice.x);
});

test('a pressed mouse that leaves the stage and comes back goes on', () => {
  const { on, slice } = brush(0);
  // At x 900 the mouse is beyond the right edge of the stage. It returns with a move alone, still
  // pressed, and without another pointerdown the brush must reach the slice.
  on('pointerleave', 0, { x: 900, y: 200 }, 1100);
  on('pointermove', 0, slice, 1200);
  assert.equal(carried(), undefined);
});

test('what a finger takes beside hangs right on it', () => {
  const on = fingers();
  playUntil(() => isAsked(['h_sheet']), 60);
  const [{ x, y }] = nextTouch(game) as [Point];
  on('pointerdown', 1, { x: x - 55, y }, 1000);
  // The finger comes down 55 beside the middle of the sheet, and the sheet's x becomes the
  // finger's own: the distance is not kept.
  assert.equal(game.dragObject?.x, x - 55);
});

test('a mouse drags what hangs on it, and clicks another good; fingers draw the one that they mean, also beside a heel', () => {
  const rows: readonly [who: string, story: string, held: string | undefined, isBought: boolean][] = [
    [
      'a mouse',
      '0 down apple; 0 up apple; 0 hover banana; 0 down banana; 0 move trolley; 0 up trolley',
      undefined,
      true,
    ],
    [
      'a mouse above the list',
      '0 down apple; 0 up apple; 0 hover list; 0 down list; 0 move trolley; 0 up trolley',
      undefined,
      true,
    ],
    [
      'a mouse that slips',
      '0 down apple; 0 up apple; 0 hover banana; 0 down banana; 0 up beside',
      'drag_banana',
      false,
    ],
    [
      'a whole hand that puts it down',
      '1 down apple; 1 up apple; later; 1 down trolley; 2 down 400,40; 2 up 400,40; 3 down kiwi',
      undefined,
      true,
    ],
    ['two fingers', '1 down apple; 2 down banana; 2 move trolley; 2 up trolley', undefined, true],
    ['after a heel', '1 down kiwi; later; 2 down apple; 2 move beside; 2 move trolley; 2 up trolley', undefined, true],
    [
      'a tap, between two palms',
      '1 down apple; 1 up apple; later; 1 down kiwi; 2 down banana; 3 down 400,40; 2 up banana; 3 up 400,40',
      'drag_banana',
      false,
    ],
    [
      'before a heel',
      '1 down apple; 1 up apple; 1 down 400,40; 2 down kiwi; 1 move trolley; 1 up trolley',
      undefined,
      true,
    ],
    [
      'while an arm slides',
      '1 down apple; later; 2 down 400,40; 2 move 500,40; 1 move trolley; 1 up trolley',
      undefined,
      true,
    ],
    [
      'again, after an arm has drawn another good away',
      '1 down apple; later; 2 down kiwi; 2 move 500,40; later; 1 move trolley; 1 up trolley',
      undefined,
      true,
    ],
  ];
  for (const [who, story, held, isBought] of rows) {
    // Passing undefined leaves the kind of finger at its default, touch. The mouse in the first
    // rows comes from the number 0 alone.
    const on = fingers(undefined, 2);
    const eyes = new Eyes(game.currentStep as Clip);
    // The fingers may begin only when the vegetables are in view and the list has come to its end.
    playUntil(() => eyes.sees('zoomScreen.inZoomvegetables') && eyes.state('chklist') === 'end');
    const place = (path: string) => eyes.at(path) as Point;
    const [apple, banana, kiwi] = ['apple1', 'banana1', 'kiwi1'].map(good =>
      place(`zoomScreen.inZoomvegetables.inpanel.${good}`),
    ) as [Point, Point, Point];
    // Only 30 from the banana's middle: the mouse that slips from one to the other still clicks
    // the banana, while the one that goes on to the trolley drags the apple there.
    const beside = { x: banana.x + 30, y: banana.y };
    tell(on, story, { apple, banana, kiwi, beside, trolley: place('zoomtrollyhit2'), list: { x: 600, y: 200 } });
    // Both halves are needed: an empty hand alone would not show whether the apple got into the
    // trolley or was merely lost.
    assert.deepEqual([carried(), eyes.sees('zoomScreen.inZoomvegetables.zoomtrolly.tr_apple')], [held, isBought], who);
  }
});
