import assert from 'node:assert/strict';
import { mock, test } from 'node:test';
import { provide } from '../src/game/calls.ts';
import { carried } from '../src/game/carry.ts';
import { isAsked } from '../src/game/hints.ts';
import { callPause } from '../src/game/pause.ts';
import { exportRoot, pointer } from '../src/game/stage.ts';
import { ads, loadAd, pressedInGame, showAd, startAds } from '../src/page/ads.ts';
import { followFingers } from '../src/page/fingers.ts';
import { startFrames } from '../src/page/frames.ts';
import { followApp } from '../src/page/lifecycle.ts';
import { fit } from '../src/page/screen.ts';
import type { Answer, Phone } from '../src/page/shell.ts';
import { Clip, create, define } from '../src/runtime/clip.ts';
import { HOME, type Point } from '../src/runtime/geometry.ts';
import { loadFiles } from '../src/runtime/loader.ts';
import { soundPlayer } from '../src/runtime/sound.ts';
import { tween } from '../src/runtime/tweens.ts';
import { game, resetVisit } from '../src/state.ts';
import { Eyes } from './child/eyes.ts';
import { nextTouch } from './child.ts';
import { openGame, openLevel, playUntil, wait } from './playground.ts';

type Request = [what: string, done: Answer, failed: Answer];

/** A phone that writes down what it is asked, and answers when the test does. */
function phone(kind?: 'without ads') {
  const asked: Request[] = [];
  const follows = new Map<string, () => void>();
  const ask = (...request: Request) => void asked.push(request);
  const device: Phone = {
    shell: {
      ready: then => then(),
      on: (event, then) => void follows.set(event, then),
      knowsDevice: () => true,
      networkType: () => 'wifi',
    },
    ads: { init: ask, load: ask, show: (type, ...answers) => ask(`show ${type}`, ...answers) },
  };
  Object.assign(globalThis, { window: { phone: kind ? { shell: device.shell } : device } });
  resetVisit();
  Object.assign(ads, { isSDK: false, isFirstTime: true });
  return {
    /** Answers the latest request, and forgets it. */
    says: (how: 'done' | 'failed', text: string) => asked.pop()?.[how === 'done' ? 1 : 2](text),
    asked: () => asked.map(([what]) => what),
    tells: (event: string) => follows.get(event)?.(),
  };
}

const heard = () => soundPlayer().volume > 0.5;

test('whatever the ad service answers first, the game loads, once', () => {
  for (const [how, text] of [
    ['done', 'sdk initialized'],
    ['done', 'initReward'],
    ['done', 'something new'],
    ['failed', 'Init SDK Errror'],
    ['failed', 'something new'],
  ] as const) {
    const { says } = phone();
    let loads = 0;
    startAds(() => void loads++);
    says(how, text);
    assert.equal(loads, 1, text);
    loadAd('reward');
    says('failed', 'Init SDK Errror');
    assert.equal(loads, 1, text);
  }
});

test('an app may have no ads', async () => {
  phone('without ads');
  await new Promise<void>(startAds);
  showAd('interstitial');
  assert(heard());
});

test('an ad service that is ready only after a failure is asked for an ad at once', () => {
  const { says, asked } = phone();
  startAds(() => undefined);
  says('failed', 'Init SDK Errror');
  loadAd('reward');
  says('done', 'sdk initialized');
  assert.deepEqual(asked(), ['reward']);
});

test('an ad silences the game while it is shown, but none for good', () => {
  const { says } = phone();
  let now = 0;
  mock.method(performance, 'now', () => now);
  startAds(() => undefined);
  says('done', 'sdk initialized');

  showAd('reward');
  assert(!heard());
  says('failed', 'no offers');
  assert(heard());

  showAd('interstitial');
  now = 1000;
  pressedInGame();
  assert(!heard());
  now = 6000;
  pressedInGame();
  assert(heard());
  mock.restoreAll();
});

test('there is always a next ad, whatever became of the last one, and the game goes on after it', t => {
  t.after(() => {
    for (const left of [...exportRoot.children]) exportRoot.remove(left);
    mock.reset();
  });
  const { says, asked, tells } = phone();
  /** Whether the pause picture is parked, whenever that changes. */
  const parked: boolean[] = [];
  const element = { classList: { add() {}, remove() {}, toggle: (_: string, on: boolean) => void parked.push(on) } };
  Object.assign(globalThis, { document: { body: element, getElementById: () => element } });
  openGame();
  mock.timers.enable({ apis: ['setTimeout', 'setInterval'] });
  provide({ loadAd, showAd });
  followApp();
  startAds(() => undefined);
  says('done', 'sdk initialized');

  /** For how many seconds the phone hears nothing, and what it is asked then. */
  const next = (seconds: number, ...requests: string[]) => {
    let waited = 0;
    for (; waited < 60 && !asked().length; waited++) mock.timers.tick(1000);
    assert.deepEqual([waited, asked()], [seconds, requests]);
  };
  game.currentLevel = 5;
  playUntil(() => game.currentStep);
  next(10, 'reward');
  says('failed', 'not initialised');
  next(0, 'initreward');
  says('done', 'initReward');
  next(0, 'reward');
  // It says so again and again: then there is no hurry.
  says('failed', 'not initialised');
  next(15, 'reward');
  says('failed', 'failed');
  // In the background nobody sees an ad.
  game.active = false;
  next(60);
  game.active = true;
  next(15, 'reward');
  says('failed', 'failed');
  tells('online');
  next(5, 'reward');
  says('done', 'ready');

  playUntil(() => asked().length);
  next(0, 'show reward');
  says('done', 'closed');
  next(20, 'reward');
  says('done', 'ready');

  playUntil(() => game.youWin);
  next(5, 'interstitial');
  says('done', 'ready');
  playUntil(() => asked().length);
  next(0, 'show interstitial');
  playUntil(() => game.currentStep);
  // The ad comes only now: the level is paused for it.
  callPause();
  says('done', 'closed');
  assert.deepEqual([heard(), game.Paused, parked], [true, false, [false, true]]);
});

test('a game that was left is silent, and its level waits behind the pause picture', () => {
  const { tells } = phone();
  const seen: number[] = [];
  provide({ showBlackPatch: mode => void seen.push(mode), showMouse: () => undefined });
  followApp();
  Object.assign(game, { gameStarted: true, gameMode: 'landscape' });

  tells('pause');
  assert.deepEqual([heard(), game.Paused], [false, false], 'the title has nothing to pause');
  tells('resume');
  assert(heard());

  game.currentStep = new Clip({ name: 'level', frames: 1, tracks: [] });
  tells('pause');
  tells('resume');
  assert.deepEqual([heard(), game.Paused, seen], [false, true, [2]]);
});

test('the game starts without what its host holds back, unless that is the pictures; a gap in the network costs nothing', async () => {
  mock.timers.enable({ apis: ['setTimeout'] });
  mock.method(console, 'warn', () => undefined);
  /** What fails does so a second later. */
  type Host = (src: string, asked: number, second: number) => 'comes' | 'is refused' | 'fails' | 'is never answered';
  const isFirst = (src: string) => /^\d\./.test(src);
  const isLast = (src: string) => /^3[789]\./.test(src);
  const gapAtLast =
    (seconds: number): Host =>
    (src, _, second) =>
      second > seconds || (/^\d/.test(src) && !isLast(src)) ? 'comes' : 'fails';
  /** With twenty pictures and as many sounds: how many files come in the end. None: it does not start. */
  const hosts: [what: string, host: Host, come: number][] = [
    ['one picture is never answered', src => (src === '7.png' ? 'is never answered' : 'comes'), 39],
    ['sounds are blocked', src => (/mp3/.test(src) ? 'fails' : 'comes'), 20],
    ['ten requests a second are answered', (_, asked) => (asked > 10 ? 'fails' : 'comes'), 40],
    ['the network goes for 8 seconds', (src, _, second) => (isFirst(src) || second > 8 ? 'comes' : 'fails'), 40],
    ['the network goes', src => (isFirst(src) ? 'comes' : 'fails'), 0],
    ['the host falls silent', src => (isFirst(src) ? 'comes' : 'is never answered'), 0],
    ['three files are refused', src => (isLast(src) ? 'is refused' : 'comes'), 37],
    ['three files are refused, and questions', src => (isLast(src) || /json/.test(src) ? 'is refused' : 'comes'), 37],
    ['most pictures are refused', src => (/png/.test(src) && !isFirst(src) ? 'is refused' : 'comes'), 0],
    ['at the last three files the network goes for 3 seconds', gapAtLast(3), 40],
    ['at the last three files the network goes for 8 seconds', gapAtLast(8), 40],
    ['at the last three files the network goes', gapAtLast(Number.POSITIVE_INFINITY), 0],
  ];
  for (const [what, host, come] of hosts) {
    let second = 0;
    /** In this second. */
    let asked = 0;
    /** A request, or an image. */
    class File {
      response = 'a sound';
      status = 200;
      onload?: () => void;
      onerror?: () => void;
      set src(src: string) {
        const does = src ? host(src, ++asked, second) : 'fails';
        if (does === 'is refused') this.status = 503;
        // A picture does not tell a refusal.
        if (does === 'comes' || (does === 'is refused' && !/png/.test(src))) queueMicrotask(() => this.onload?.());
        else if (does !== 'is never answered') setTimeout(() => this.onerror?.(), 1000);
      }
      open(_: string, src: string): void {
        this.src = src;
      }
      send(): void {}
      abort(): void {
        this.src = '';
      }
    }
    Object.assign(globalThis, { XMLHttpRequest: File, Image: File });
    const names = Array.from({ length: 40 }, (_, i) => (i % 2 ? `${i}.png` : `${i}.mp3`));
    let [shown, came] = [0, -1];
    loadFiles(
      names.map(src => ({ id: src, src })),
      part => void (shown = part),
    ).then(
      ({ images, sounds }) => void (came = Object.keys({ ...images, ...sounds }).length),
      () => void (came = 0),
    );
    for (; second < 60 && came < 0; second++) {
      asked = 0;
      mock.timers.tick(1000);
      await new Promise(setImmediate);
    }
    assert.deepEqual([came, shown === 1], [come, come > 0], what);
  }
  mock.restoreAll();
  mock.timers.reset();
});

test('phones fill their window, desktops keep the proportions', () => {
  assert.deepEqual(fit(800, 360, 2, true), { scaleX: 2, scaleY: 1.5, width: 800, height: 360 });
  assert.deepEqual(fit(1600, 1200, 1, false), { scaleX: 2, scaleY: 2, width: 1600, height: 960 });
});

test('a screen is first drawn whole, then it moves; what beats or is held still is drawn on ticks; no sleep is made up for', () => {
  resetVisit();
  let frame: (now: number) => void = () => undefined;
  Object.assign(globalThis, { requestAnimationFrame: (then: typeof frame) => void (frame = then) });
  let [now, drawn] = [0, 0];
  /** Runs this many of the page's frames, 60 a second, and tells how many were drawn. */
  const run = (frames: number) => {
    drawn = 0;
    for (let i = 0; i < frames; i++) frame((now += 1000 / 60));
    return drawn;
  };
  define('a button', () => ({ name: 'a button', frames: 1, tracks: [] }));
  define('a screen', () => ({
    name: 'a screen',
    frames: 1,
    tracks: [{ name: 'button', symbol: 'a button', keys: [{ frame: 0, ...HOME }] }],
  }));
  startFrames(() => {
    drawn++;
    for (const screen of exportRoot.children) assert((screen as Clip).find('button')?.onStage, 'an empty screen');
  });
  run(10);
  for (let moment = 0; moment < 6; moment++) {
    const screen = create('a screen') as Clip;
    const button = screen.find('button') as Clip;
    exportRoot.add(screen);
    tween(button, [{ to: { x: 100 }, time: 100 }]);
    run(10 + moment);
    assert.equal(button.x, 100);
    exportRoot.remove(screen);
  }

  const beating = create('a screen') as Clip;
  exportRoot.add(beating);
  run(10);
  tween(beating, [{ to: { grown: 1.1 }, time: 500 }], undefined, true);
  assert.equal(run(60), 24);
  game.Paused = true;
  assert.equal(run(60), 0, 'nobody sees it behind the pause picture');
  for (let moment = 0; moment < 6; moment++) {
    game.Paused = true;
    run(10 + moment);
    game.Paused = false;
    assert.equal(run(1), 1, 'whoever comes back sees it at once');
  }
  exportRoot.remove(beating);

  resetVisit();
  game.dragObject = new Clip({ name: 'a toy', frames: 1, tracks: [] });
  assert.equal(run(60), 24);
  for (let x = 0; x < 10; x++) {
    pointer.move({ x, y: 0 });
    assert.equal(run(1), 1);
  }
  resetVisit();

  let ticks = 0;
  exportRoot.on('tick', () => void ticks++);
  // The tablet sleeps for an hour.
  now += 3_600_000;
  run(60);
  assert(ticks < 27, `${ticks} ticks`);
});

/** A canvas that is touched: by which finger or pen, where and when. The first is the primary one, and 0 a pressed mouse. */
function touchscreen(finger = 'touch') {
  Object.assign(globalThis, { window: { PointerEvent: true } });
  provide({ showMouse: () => undefined });
  const canvas = Object.assign(new EventTarget(), {
    getBoundingClientRect: () => ({ left: 100, top: 0, width: 400, height: 240 }),
  });
  followFingers(canvas as unknown as HTMLElement);
  return (type: string, pointerId: number, clientX: number, timeStamp: number, clientY = 0) => {
    const pointerType = pointerId ? finger : 'mouse';
    const buttons = type === 'hover' ? 0 : 1;
    const details = { pointerId, pointerType, clientX, clientY, timeStamp, isPrimary: pointerId < 2, buttons };
    const event = new Event(buttons ? type : 'pointermove');
    for (const [name, value] of Object.entries(details)) Object.defineProperty(event, name, { value });
    canvas.dispatchEvent(event);
  };
}

test('while nothing is held the finger that came last taps, and others that rest on the screen do nothing', () => {
  const touch = touchscreen();
  const seen: string[] = [];
  for (const does of ['press', 'move', 'release'] as const) {
    mock.method(pointer, does, ({ x }: { x: number }) => void seen.push(`${does} ${Math.round(x)}`));
  }
  mock.method(pointer, 'letGo', () => void seen.push('let go'));
  touch('pointerdown', 1, 100, 1000);
  touch('pointerdown', 2, 110, 1020);
  touch('pointerdown', 3, 300, 2000);
  touch('pointermove', 1, 101, 2010);
  touch('pointermove', 3, 301, 2010);
  touch('pointermove', 3, 351, 2500);
  touch('pointerdown', 4, 499, 2600);
  touch('pointerup', 1, 101, 2620);
  touch('pointerleave', 1, 101, 2620);
  touch('pointerup', 3, 351, 2700);
  touch('pointerup', 4, 499, 2710);
  // The device takes the next one away.
  touch('pointerdown', 5, 200, 4000);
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
  mock.restoreAll();
});

/** A level, the kitchen unless told otherwise, and fingers on its stage. */
function fingers(finger?: 'pen', level = 3) {
  openLevel(level);
  game.isMobile = true;
  const touch = touchscreen(finger);
  return (type: string, id: number, { x, y }: Point, time: number) => touch(type, id, 100 + x / 2, time, y / 2);
}

test('the heel of a hand that comes first is not taken for its tap, and the fingers after that tap no more', () => {
  const on = fingers();
  playUntil(() => isAsked(['h_sheet']), 60);
  const [sheet] = nextTouch(game) as [Point];
  on('pointerdown', 1, { x: 600, y: 240 }, 1000);
  on('pointerdown', 2, sheet, 1050);
  assert.equal(carried(), 'drag_sheet');
  on('pointerdown', 3, { x: 350, y: 420 }, 1100);
  assert.equal(carried(), 'drag_sheet');
});

test('what a finger has taken hold of stays with it until it is lifted: another may only put that down', () => {
  const [edge, place] = [
    { x: 4, y: 300 },
    { x: 350, y: 420 },
  ];
  for (const [what, start, finger, after, x] of [
    ['a thumb', 'sheet', edge, 1000, 500],
    ['a thumb, much later', 'sheet', edge, 9000, 500],
    ['her other hand', 'sheet', { x: 540, y: 110 }, 1000, 500],
    ['her other hand, where it hung before', 'sheet', { x: 728, y: 140 }, 1000, 500],
    ['her other hand, where it hung before she took its edge', 'its edge', { x: 728, y: 140 }, 1000, 500],
    ['a helper', 'sheet', place, 1000, undefined],
    ['a helper, at once', 'sheet', place, 10, undefined],
    ['a finger beside a thumb that holds nothing', 'edge', { x: 540, y: 110 }, 1000, 540],
  ] as const) {
    const on = fingers();
    playUntil(() => carried() === 'drag_sheet', 60);
    wait(24);
    const { x: middle, y } = pointer.position;
    on('pointerdown', 1, start === 'edge' ? edge : { x: start === 'sheet' ? middle : middle - 85, y }, 1000);
    on('pointermove', 1, start === 'edge' ? edge : { x: 500, y: 100 }, 1100);
    on('pointerdown', 2, finger, 1100 + after);
    wait(5);
    assert.equal(game.dragObject?.x, x, what);
  }
});

test('a helper puts down what a finger has just taken and draws about; and every finger in the bowl stirs', () => {
  const on = fingers();
  playUntil(() => isAsked(['h_sheet']), 60);
  on('pointerdown', 1, nextTouch(game)?.[0] as Point, 1000);
  on('pointermove', 1, { x: 500, y: 100 }, 1100);
  on('pointerdown', 2, { x: 350, y: 420 }, 1110);
  wait(5);
  assert.equal(carried(), undefined);
  on('pointerup', 2, { x: 350, y: 420 }, 1200);

  const [bowl, zones] = [{ x: 349, y: 394 }, ['hit1', 'hit2', 'hit3']];
  playUntil(() => carried() === 'drag_whisk', 200);
  on('pointerdown', 1, pointer.position, 2000);
  on('pointermove', 1, { x: 400, y: 300 }, 2100);
  on('pointermove', 1, bowl, 2200);
  for (const [i, zone] of zones.entries()) {
    assert.equal(game.LineDraw, true, zone);
    const at = game.currentStep?.find(`bowl1.arr.${zone}`)?.stagePoint as Point;
    // The last time the finger that has waited there stirs on.
    if (i === 2) on('pointermove', 1, at, 2410);
    else on('pointerdown', 2, at, 2210 + 100 * i);
    on('pointerup', 2, at, 2250 + 100 * i);
  }
  assert.equal(game.LineDraw, false);
});

test('after the heel of her hand the fingertip takes hold of what hangs there; beside the stage it lets nothing go', () => {
  const on = fingers();
  playUntil(() => carried() === 'drag_sheet', 60);
  wait(12);
  const [sheet, tip] = [game.dragObject, pointer.position];
  on('pointerdown', 1, { x: 600, y: 330 }, 1000);
  on('pointerdown', 2, { x: tip.x + 10, y: tip.y }, 1100);
  on('pointermove', 2, { x: 500, y: 900 }, 1200);
  assert.deepEqual([sheet?.x, sheet?.y], [500, 480]);
});

test('who draws a thing has it, whichever fingers rest beside it or at the edge', () => {
  for (const [what, x, story] of [
    ['a finger, from a thumb that rolls', 300, '1 down 4,300; 1 move 4,322; 2 down 25,300; 2 move 300,100'],
    ['her other hand, from a finger that rests', 300, '1 down 500,200; 2 down 530,200; 2 move 300,100'],
    [
      'the second of two fingers, alone',
      300,
      '1 down 500,200; 2 down 530,200; 1 move 600,100; 2 move 630,100; 1 up 600,100; 2 move 300,100',
    ],
    ['a finger, while a thumb rolls at the edge', 500, '1 down 500,200; 2 down 4,300; 2 move 4,322'],
    [
      'the finger that came first, not the hand after it',
      600,
      '1 down 640,100; 2 down 720,60; 3 down 700,150; 1 move 600,40; 1 move 600,10',
    ],
    [
      'the first finger, after another has tapped',
      600,
      '1 down 640,100; 2 down 720,60; 2 up 720,60; 1 move 600,40; 1 move 600,10',
    ],
    [
      'the second finger, when the first moves along',
      650,
      '1 down 640,100; 2 down 720,60; 1 move 570,100; 2 move 650,60; 1 move 500,100',
    ],
    [
      'the first finger, though it stirred before the other came',
      600,
      '1 down 640,100; 1 move 640,80; 2 down 720,60; 1 move 600,10; 1 move 600,40',
    ],
    [
      'the second finger, when the first has only slipped',
      560,
      '1 down 640,100; 2 down 720,60; 1 move 640,30; 1 move 640,5; 1 move 665,5; 1 up 665,5; 2 move 560,100; 2 move 560,130',
    ],
    [
      'a finger, from another that had it before',
      560,
      '1 down 640,100; 2 down 720,60; 2 move 560,60; 2 move 560,61; 2 move 560,62; 2 move 560,63; 1 move 640,180; 1 move 640,210',
    ],
    ['a finger, while the thumb rolls that had it', 640, '1 down 4,300; 2 down 640,100; 1 move 4,322; 1 move 4,344'],
    [
      'a finger, while one rolls that only rested beside it',
      640,
      '1 down 540,200; 2 down 520,240; 1 up 540,200; 3 down 640,100; 2 move 520,262',
    ],
  ] as const) {
    const on = fingers();
    playUntil(() => carried() === 'drag_sheet', 60);
    wait(24);
    pointer.move({ x: 500, y: 200 });
    for (const [i, event] of story.split('; ').entries()) {
      const [finger, does, x, y] = event.split(/[ ,]/);
      on(`pointer${does}`, Number(finger), { x: Number(x), y: Number(y) }, 1000 + 100 * i);
    }
    wait(5);
    assert.equal(game.dragObject?.x, x, what);
  }
});

test('a thumb that one thing hung on does not draw the next out of her hand', () => {
  const on = fingers();
  playUntil(() => carried() === 'drag_sheet', 60);
  wait(24);
  on('pointerdown', 1, { x: 4, y: 300 }, 1000);
  on('pointerdown', 2, { x: 350, y: 420 }, 2000);
  on('pointerup', 2, { x: 350, y: 420 }, 2100);
  for (let i = 0; i < 400 && (carried() || !nextTouch(game)); i++) wait(1);
  const [next] = nextTouch(game) as [Point];
  on('pointerdown', 2, next, 9000);
  on('pointermove', 1, { x: 4, y: 400 }, 9500);
  on('pointermove', 1, { x: 4, y: 440 }, 9600);
  assert.equal(game.dragObject?.x, next.x);
});

test('a pen is a finger: what it has taken waits where it was lifted, and is never drawn out of sight', () => {
  const on = fingers('pen');
  playUntil(() => carried() === 'drag_sheet', 60);
  const [{ x, y }, sheet] = [pointer.position, game.dragObject];
  on('hover', 1, { x: 500, y: 200 }, 1000);
  assert.deepEqual([sheet?.x, sheet?.y], [x, y]);
  on('pointerdown', 1, { x, y }, 2000);
  on('pointermove', 1, { x: 500, y: 900 }, 2100);
  assert.deepEqual([sheet?.x, sheet?.y], [500, 480]);
});

/** The butter brush hangs, and a finger or the mouse comes down on it. */
function brush(finger: number) {
  const on = fingers();
  playUntil(() => carried() === 'drag_brush', 400);
  wait(24);
  on('pointerdown', finger, pointer.position, 1000);
  return { on, slice: nextTouch(game)?.[0] as Point };
}

test('a tool comes back from its work to the finger that draws it, also when a thumb touches the edge meanwhile', () => {
  const { on, slice } = brush(1);
  on('pointermove', 1, slice, 1100);
  assert.equal(carried(), undefined);
  on('pointerdown', 2, { x: 4, y: 300 }, 1500);
  for (let i = 0; i < 120 && !carried(); i++) wait(1);
  assert.equal(game.dragObject?.x, slice.x);
});

test('a pressed mouse that leaves the stage and comes back goes on', () => {
  const { on, slice } = brush(0);
  on('pointerleave', 0, { x: 900, y: 200 }, 1100);
  on('pointermove', 0, slice, 1200);
  assert.equal(carried(), undefined);
});

test('what a finger takes beside hangs right on it', () => {
  const on = fingers();
  playUntil(() => isAsked(['h_sheet']), 60);
  const [{ x, y }] = nextTouch(game) as [Point];
  on('pointerdown', 1, { x: x - 55, y }, 1000);
  assert.equal(game.dragObject?.x, x - 55);
});

test('a mouse drags what hangs on it, and clicks another good; fingers draw the one that they mean, also beside a heel', () => {
  for (const [who, story, held, isBought] of [
    ['a mouse', 'down apple, up apple, hover banana, down banana, move trolley, up trolley', undefined, true],
    ['a mouse that slips', 'down apple, up apple, hover banana, down banana, up beside', 'drag_banana', false],
    ['two fingers', 'down apple 1, down banana 2, move trolley 2, up trolley 2', undefined, true],
    ['after a heel', 'down kiwi 1, down apple 2, move beside 2, move trolley 2, up trolley 2', undefined, true],
  ] as const) {
    const on = fingers(undefined, 2);
    const eyes = new Eyes(game.currentStep as Clip);
    playUntil(() => eyes.sees('zoomScreen.inZoomvegetables') && eyes.state('chklist') === 'end');
    const [apple, banana, kiwi, trolley] = [
      'zoomScreen.inZoomvegetables.inpanel.apple1',
      'zoomScreen.inZoomvegetables.inpanel.banana1',
      'zoomScreen.inZoomvegetables.inpanel.kiwi1',
      'zoomtrollyhit2',
    ].map(path => eyes.at(path) as Point) as [Point, Point, Point, Point];
    const places: Record<string, Point> = { apple, banana, kiwi, trolley, beside: { x: banana.x + 30, y: banana.y } };
    for (const [i, event] of story.split(', ').entries()) {
      const [does, place = '', finger = 0] = event.split(' ');
      on(does === 'hover' ? does : `pointer${does}`, Number(finger), places[place] as Point, 1000 + 100 * i);
      wait(4);
    }
    assert.deepEqual([carried(), eyes.sees('zoomScreen.inZoomvegetables.zoomtrolly.tr_apple')], [held, isBought], who);
  }
});
