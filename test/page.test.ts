/*
 * Checks how the page around the game deals with ads, app events, loading, window sizes and
 * frames. Globals such as window, document, Image and requestAnimationFrame are replaced first;
 * then the real code is started and driven by hand. The phone answers when a test calls says or
 * tells, and time passes when a test moves a mocked clock or calls the next frame. Game state, ad
 * state and the stage outlive a single test, which is why phone resets the first two.
 */
import assert from 'node:assert/strict';
import { mock, test } from 'node:test';
import { provide } from '../src/game/calls.ts';
import { callPause } from '../src/game/pause.ts';
import { exportRoot, pointer } from '../src/game/stage.ts';
import { ads, loadAd, pressedInGame, showAd, startAds } from '../src/page/ads.ts';
import { startFrames } from '../src/page/frames.ts';
import { followApp } from '../src/page/lifecycle.ts';
import { fit } from '../src/page/screen.ts';
import type { Answer, Phone } from '../src/page/shell.ts';
import { Clip, create, define } from '../src/runtime/clip.ts';
import { HOME } from '../src/runtime/geometry.ts';
import { loadFiles } from '../src/runtime/loader.ts';
import { soundPlayer } from '../src/runtime/sound.ts';
import { tween } from '../src/runtime/tweens.ts';
import { game, resetVisit } from '../src/state.ts';
import { openGame, playUntil } from './playground.ts';

type Request = [what: string, done: Answer, failed: Answer];

/** A phone that writes down what it is asked, and answers when the test does. */
function phone(kind?: 'without ads') {
  const asked: Request[] = [];
  const follows = new Map<string, () => void>();
  // Requests of all three kinds share one list. Showing gets a prefix, so that 'show reward' can
  // be told from 'reward', which only loads.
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
  // Without ads the phone has no ads member at all, rather than one that refuses.
  Object.assign(globalThis, { window: { phone: kind ? { shell: device.shell } : device } });
  resetVisit();
  // This state belongs to a module, so a new phone would otherwise meet what the test before has
  // left.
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
    // A later failure must not start the game a second time: the count stays at 1.
    says('failed', 'Init SDK Errror');
    assert.equal(loads, 1, text);
  }
});

test('an app may have no ads', async () => {
  phone('without ads');
  // The promise resolves when startAds calls back, so the test can't finish if a phone without ads
  // keeps the game waiting.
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
  // Answered requests have left the list, so this also proves that the ad was asked for once and
  // that no other request is still open.
  assert.deepEqual(asked(), ['reward']);
});

test('an ad silences the game while it is shown, but none for good', () => {
  const { says } = phone();
  let now = 0;
  // The test sets the clock itself, so that seconds can pass between two presses without waiting.
  mock.method(performance, 'now', () => now);
  startAds(() => undefined);
  says('done', 'sdk initialized');

  showAd('reward');
  assert(!heard());
  says('failed', 'no offers');
  assert(heard());

  showAd('interstitial');
  now = 1000;
  // This ad gets no answer. A press one second after it was shown leaves the game silent, one
  // after six seconds brings the sound back: a lost answer must not mute the game for good.
  pressedInGame();
  assert(!heard());
  now = 6000;
  pressedInGame();
  assert(heard());
  mock.restoreAll();
});

test('there is always a next ad, whatever became of the last one, and the game goes on after it', t => {
  // Done in a hook, so that the stage and the mocks are cleared for the next tests even when an
  // assertion fails. The children are copied first, as removing them changes what is looped over.
  t.after(() => {
    for (const left of [...exportRoot.children]) exportRoot.remove(left);
    mock.reset();
  });
  const { says, asked, tells } = phone();
  /** Whether the pause picture is parked, whenever that changes. */
  const parked: boolean[] = [];
  // One element serves as the body and for any id, so parked collects every toggle of a class
  // during the whole test.
  const element = { classList: { add() {}, remove() {}, toggle: (_: string, on: boolean) => void parked.push(on) } };
  Object.assign(globalThis, { document: { body: element, getElementById: () => element } });
  openGame();
  // Must come after openGame, which puts in a setTimeout that never fires; the ad code needs one
  // that follows the mocked clock.
  mock.timers.enable({ apis: ['setTimeout', 'setInterval'] });
  // The playground has provided a showAd that merely writes down the type. Here the real functions
  // take its place.
  provide({ loadAd, showAd });
  followApp();
  startAds(() => undefined);
  says('done', 'sdk initialized');

  /** For how many seconds the phone hears nothing, and what it is asked then. */
  const next = (seconds: number, ...requests: string[]) => {
    // Moves the clock second by second until something is asked, or for a minute at most. next(10,
    // 'reward') thus means that the tenth second brought the request, next(0, …) that it was
    // already there, and next(60) that the whole minute passed without any.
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
  // Being online again shortens the wait: 5 seconds instead of the 15 after the failures before.
  tells('online');
  next(5, 'reward');
  says('done', 'ready');

  // Playing does not move the mocked clock, so the 0 below shows that the game itself asked for
  // the ad, not a timer.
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
  // The end of the ad also ends the pause. The list spans the whole test: the picture came out
  // once and was parked once, so the ads before never touched it.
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

  // A bare clip is enough to count as a level that can be paused.
  game.currentStep = new Clip({ name: 'level', frames: 1, tracks: [] });
  tells('pause');
  tells('resume');
  // Resuming the app does not resume the level: it stays paused and silent, and the second event
  // does not call for the picture again.
  assert.deepEqual([heard(), game.Paused, seen], [false, true, [2]]);
});

test('the game starts without what its host holds back, unless that is the pictures; a gap in the network costs nothing', async () => {
  mock.timers.enable({ apis: ['setTimeout'] });
  mock.method(console, 'warn', () => undefined);
  /** What fails does so a second later. */
  type Host = (src: string, asked: number, second: number) => 'comes' | 'is refused' | 'fails' | 'is never answered';
  // The names start with their number, so these are the ten files 0 to 9; isLast picks 37, 38 and
  // 39.
  const isFirst = (src: string) => /^\d\./.test(src);
  const isLast = (src: string) => /^3[789]\./.test(src);
  // During the gap everything fails except the numbered files before the last three, so questions
  // that are not for a file fail as well. With 3, requests fail in seconds 0 to 3 and succeed from
  // second 4.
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
        // The host decides at the moment of asking, by the number of requests in this second. A
        // retry is therefore judged anew.
        const does = src ? host(src, ++asked, second) : 'fails';
        if (does === 'is refused') this.status = 503;
        // A picture does not tell a refusal.
        if (does === 'comes' || (does === 'is refused' && !/png/.test(src))) queueMicrotask(() => this.onload?.());
        else if (does !== 'is never answered') setTimeout(() => this.onerror?.(), 1000);
      }
      /**
       * Setting src here starts the request already, which is why send has nothing to do. The
       * microtask answers only after the caller's code has run, so handlers may still be set after
       * open.
       */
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
    // -1 means undecided, 0 that loading was given up. A load that does neither within 60 seconds
    // keeps -1 and matches no case.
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
      // Only setTimeout is mocked. A real setImmediate lets the promises and microtasks of this
      // second settle before the next one begins.
      await new Promise(setImmediate);
    }
    // Progress has to reach 1 exactly when the game starts: a load that is given up must not have
    // shown a full bar.
    assert.deepEqual([came, shown === 1], [come, come > 0], what);
  }
  mock.restoreAll();
  mock.timers.reset();
});

test('phones fill their window, desktops keep the proportions', () => {
  // Both results fit a stage of 800 by 480. Here 800 × 2 / 800 = 2 and 360 × 2 / 480 = 1.5, each
  // direction for itself. Below, 1600 / 800 = 2 is less than 1200 / 480 = 2.5, so 2 counts for
  // both and the height becomes 480 × 2 = 960.
  assert.deepEqual(fit(800, 360, 2, true), { scaleX: 2, scaleY: 1.5, width: 800, height: 360 });
  assert.deepEqual(fit(1600, 1200, 1, false), { scaleX: 2, scaleY: 2, width: 1600, height: 960 });
});

test('a screen is first drawn whole, then it moves; what beats or is held still is drawn on ticks; no sleep is made up for', () => {
  resetVisit();
  let frame: (now: number) => void = () => undefined;
  // Keeps the latest callback instead of calling it, so that run decides when a frame comes and
  // what time it is told.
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
    // Checked at each drawing: a screen that is drawn before its first tick would not have its
    // button on stage yet.
    for (const screen of exportRoot.children) assert((screen as Clip).find('button')?.onStage, 'an empty screen');
  });
  run(10);
  // At 60 frames and 24 ticks a second a tick comes every 2.5 frames. The growing number of frames
  // lets the screens arrive at different points between two ticks.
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
  // One second of 60 frames is drawn 24 times, once a tick, though the beat itself never ends.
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
    // Ten frames in a row hold about four ticks, so a drawing in each of them must come from the
    // pointer's move.
    pointer.move({ x, y: 0 });
    assert.equal(run(1), 1);
  }
  resetVisit();

  let ticks = 0;
  exportRoot.on('tick', () => void ticks++);
  // The tablet sleeps for an hour.
  now += 3_600_000;
  run(60);
  // One second gives 24 ticks, with a little to spare. Making up for the hour would add 3600 × 24
  // = 86,400.
  assert(ticks < 27, `${ticks} ticks`);
});
