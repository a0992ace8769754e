/*
 * Builds the game, serves it on this machine and plays it in a real browser, to check what only a
 * browser can show: loading, layout, touch, keys, sound and failed starts. One server and one
 * browser serve all tests, while each page gets a context of its own that is closed after its
 * test. `open` brings a page to the title and then holds its clock, so from there on time passes
 * only through `runFor` and `fastForward`. `touch`, `press` and `play` build on each other to act
 * as the child, with `nextTouch` running in the page to choose the path. Tests that need a failing
 * start or a bare page use `newPage` instead.
 */
import assert from 'node:assert/strict';
import type { AddressInfo } from 'node:net';
import { after, afterEach, before, test } from 'node:test';
import { pathToFileURL } from 'node:url';
import type { Browser, BrowserContextOptions, Page, Route } from 'playwright-core';
import sharp from 'sharp';
import type { Point } from '../src/runtime/geometry.ts';
import type { game as state } from '../src/state.ts';
import { openBrowser, runIn } from '../tools/browser.ts';
import { buildGame } from '../tools/build.ts';
import { serve } from '../tools/serve.ts';
import { root } from '../tools/svg.ts';
import type { nextTouch as next } from './child.ts';
import type { Hear } from './ear.ts';

/**
 * These three are globals of the page, not of this module. Functions given to `evaluate` are sent
 * there as source, so they can use these names, but values from here must be passed as arguments.
 */
declare const game: typeof state;
declare const nextTouch: typeof next;
declare const hear: Hear;

/** The eyes of the child. */
const EYES = "import { nextTouch } from './test/child.ts'; window.nextTouch = nextTouch;";
/** For a machine with much else to do, in milliseconds. */
const PATIENCE = 180_000;
/**
 * Many numbers below follow from this size: a point of the 800 by 480 stage is scaled by 740/800
 * across and by 360/480 down.
 */
const PHONE = { width: 740, height: 360 };
const TABLET = {
  viewport: PHONE,
  hasTouch: true,
  isMobile: true,
  userAgent: 'Mozilla/5.0 (Linux; Android 9; Tablet)',
};

let browser: Browser;
let server: Awaited<ReturnType<typeof serve>>;
// The order matters: the server has files to give only once the game is built. Port 0 lets the
// system choose a free one, which `address` reads later.
before(async () => {
  await buildGame();
  server = await serve(0);
  browser = await openBrowser();
});
// If `before` fails halfway, one or both of these were never set, hence the question marks.
after(async () => {
  await browser?.close();
  server?.close();
});

afterEach(async test => {
  // Node's types don't know `passed`.
  const { passed } = test as { passed?: boolean };
  // Messages have to be read before the context closes, since its pages go with it. After a test
  // that passed the inner loop has nothing to do, but the context is closed all the same.
  for (const context of browser.contexts()) {
    // An error in a page tells more than what its test then misses. The game writes to the console what it has caught.
    for (const page of passed ? [] : context.pages()) {
      const written = await page.consoleMessages();
      const caught = written.filter(message => message.type() === 'error').map(message => message.text());
      for (const error of [...(await page.pageErrors()), ...caught]) console.log(`In the page: ${error}`);
    }
    // Open pages of the game would soon need more memory than a small machine has.
    await context.close();
  }
});

/**
 * A function, because the port is known only after `before` has run.
 */
const address = () => `http://localhost:${(server.address() as AddressInfo).port}/`;

async function newPage(device?: BrowserContextOptions): Promise<Page> {
  // A context of its own gives each page fresh storage and its own device, and lets `afterEach`
  // find and close it.
  const context = await browser.newContext(device);
  context.setDefaultTimeout(PATIENCE);
  return context.newPage();
}

/** The title, on a device. The page's time runs only when the test lets it, and then fast. */
async function open(device: BrowserContextOptions, prepare?: (page: Page) => Promise<void>): Promise<Page> {
  const page = await newPage(device);
  // The clock and whatever `prepare` adds must be in place before the page loads. Otherwise the
  // game would start with the real timers, and init scripts would come too late for it.
  await page.clock.install();
  await prepare?.(page);
  await page.goto(address());
  await page.clock.runFor(4000);
  // However long a busy machine takes to load: the game waits for it.
  await halt(page);
  // `document.body.onclick` is the mark of a failed start. Waiting for either sign ends the wait
  // at once in both cases, and the next line tells them apart; waiting for the game alone would
  // use up the whole patience.
  await page.waitForFunction(() => game.gameStarted || document.body.onclick);
  assert(await page.evaluate(() => !document.body.onclick), 'the page asks to tap and try again');
  await runIn(page, EYES);
  await page.clock.runFor(500);
  return page;
}

/** Stops the page's clock in `soon` milliseconds: a busy machine needs more than one try. */
async function halt(page: Page, soon = 100): Promise<void> {
  try {
    // `pauseAt` needs a time that is still ahead, but the page's clock runs on between the
    // question and the order. Each failure doubles the lead, from 100 to 3200 milliseconds, so the
    // sixth failure is the one that is thrown.
    await page.clock.pauseAt(await page.evaluate(soon => Date.now() + soon, soon));
  } catch (late) {
    if (soon > 2000) throw late;
    await halt(page, 2 * soon);
  }
}

/** What browsers have learned since the tablets on which the game promises to run. */
function forget(): void {
  // This must come before the loop, which deletes `AudioContext` itself. The function runs in the
  // page and can use nothing from outside its own body.
  Object.assign(window, { webkitAudioContext: AudioContext });
  const learned: [object, string][] = [
    [Array.prototype, 'at findLast findLastIndex flat flatMap toReversed toSorted toSpliced with'],
    [String.prototype, 'at matchAll replaceAll'],
    [Object, 'fromEntries groupBy hasOwn'],
    [Promise, 'allSettled any'],
    [Promise.prototype, 'finally'],
    [window, 'AudioContext PointerEvent ResizeObserver queueMicrotask structuredClone'],
  ];
  // Deleting in this way never throws, so a name that the browser doesn't know does no harm.
  for (const [where, names] of learned) for (const name of names.split(' ')) Reflect.deleteProperty(where, name);
}

/** Held upright, the page soon asks to be turned; held level, it plays. */
async function turn(page: Page, held: typeof PHONE): Promise<void> {
  await page.setViewportSize(held);
  // The page may notice its new size only after a while, so it gets up to 20 looks, 200
  // milliseconds apart. A test may rely on `turn` alone as its check, since it fails when the hint
  // doesn't follow.
  for (let tries = 0; tries < 20; tries++) {
    await page.clock.runFor(200);
    if ((await page.isVisible('#portraitHint')) === held.height > held.width) return;
  }
  assert.fail(`${held.width} by ${held.height} is taken for the other way round`);
}

/** A finger on a point of the stage, or along several; then the game runs on a little. */
async function touch(page: Page, ...path: readonly Point[]): Promise<void> {
  const finger = await page.context().newCDPSession(page);
  const { width, height } = page.viewportSize() ?? PHONE;
  // Scaled by the whole window, not by the stage. The two agree where the stage fills the window;
  // where a strip is kept free, a point near 480 lands below the stage.
  const at = ({ x, y }: Point) => [{ x: (x / 800) * width, y: (y / 480) * height }];
  // The first point, with index 0, puts the finger down and each later one moves it. An empty path
  // only lifts a finger that was never down, and the game still runs on for 400 milliseconds.
  for (const [i, point] of path.entries()) {
    await finger.send('Input.dispatchTouchEvent', { type: i ? 'touchMove' : 'touchStart', touchPoints: at(point) });
  }
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await finger.detach();
  await page.clock.runFor(400);
}

/** Taps where the child would, until the level is reached. */
async function play(page: Page, level: number): Promise<void> {
  for (let taps = 0; taps < 400; taps++) {
    // The path and the level are read together, so they can't belong to two different moments.
    // Without a path the game is busy and gets 400 milliseconds, so waiting counts against the 400
    // rounds, too.
    const [path, reached] = await page.evaluate(
      level => [nextTouch(game), game.currentLevel === level] as const,
      level,
    );
    if (reached) return;
    if (path) await touch(page, ...path);
    else await page.clock.runFor(400);
  }
  assert.fail(`Level ${level} is not reached`);
}

/** Presses a button of the screen, and tells which screen is there then. */
async function press(page: Page, button: string): Promise<string | undefined> {
  // The fifth and sixth numbers of the matrix are the button's place on the stage. If the screen
  // or the button is missing, both are undefined and nothing is tapped, but the name of the screen
  // is still returned, so the test's comparison shows the miss.
  const [, , , , x, y] = await page.evaluate(name => game.currentScreen?.find(name)?.stageMatrix ?? [], button);
  if (x !== undefined && y !== undefined) await touch(page, { x, y });
  return page.evaluate(() => game.currentScreen?.definition.name);
}

/** The colour of the screen at a point of the stage. */
async function colourAt(page: Page, { x, y }: Point): Promise<number[]> {
  // Right only for a window of the size of `PHONE` that the stage fills, at one pixel to a unit.
  // Row 292 of the stage becomes 219 in the picture.
  const place = { left: Math.round((x / 800) * PHONE.width), top: Math.round((y / 480) * PHONE.height) };
  const { data } = await sharp(await page.screenshot())
    .extract({ ...place, width: 1, height: 1 })
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return [...data];
}

test('on a phone the game loads, and a child taps her way through the nursery', async () => {
  const problems: string[] = [];
  const page = await open(TABLET, async page => {
    page.on('pageerror', error => problems.push(String(error)));
    page.on('response', response => {
      const { pathname, search } = new URL(response.url());
      if (!response.ok()) problems.push(`${response.status()} ${pathname}`);
      // Each file but the page itself must be asked for with a query. Without one, a copy in the
      // browser's store could be used even after the file has changed.
      if (pathname !== '/' && !search) problems.push(`kept by the browser after an update: ${pathname}`);
    });
    page.on('requestfailed', request => problems.push(`no answer: ${request.url()}`));
    await page.addInitScript(forget);
  });
  assert.equal(await page.textContent('#progress_count'), '100%');
  assert(await page.evaluate(() => document.querySelector<HTMLImageElement>('#blackpatch img')?.naturalWidth));

  // Turning there and back first proves that the game recovers the level layout, on which the
  // colour below is measured.
  await turn(page, { width: PHONE.height, height: PHONE.width });
  await turn(page, PHONE);

  const [red = 0, green = 0, blue = 0] = await colourAt(page, { x: 460, y: 292 });
  assert(red > 200 && green < 150 && blue < 150, 'there is a red button');
  // The settings open without a change of screen, so the answer is still `Welcome`. Only the next
  // two presses go to another screen and back.
  assert.equal(await press(page, 'BtnSetting'), 'Welcome');
  assert.equal(await press(page, 'BtnInstruction'), 'Instruction');
  assert.equal(await press(page, 'BtnBack'), 'Welcome');

  // The problems are compared only after the whole first level, so errors and failed requests
  // during play count as well.
  await play(page, 2);
  assert.deepEqual(problems, []);
});

test('on a laptop a hand points for the mouse, none stays where a finger was, and the touchpad does not zoom', async () => {
  const page = await open({ viewport: { width: 800, height: 480 }, hasTouch: true });
  const pointing = () => page.evaluate(() => game.currentStep?.find('bighand')?.visible);
  // Each path is asked for just before its tap, because it depends on what the tap before has
  // done.
  for (let taps = 0; taps < 2; taps++) await touch(page, ...(await page.evaluate(() => nextTouch(game) ?? [])));
  await page.mouse.move(400, 100);
  // Compared with `true` and `false` exactly: without a level or a hand the answer is undefined,
  // and both checks would fail.
  assert.equal(await pointing(), true);
  await touch(page, { x: 700, y: 50 });
  assert.equal(await pointing(), false);

  const pad = await page.context().newCDPSession(page);
  await pad.send('Input.synthesizePinchGesture', { x: 300, y: 200, scaleFactor: 2, gestureSourceType: 'mouse' });
  // The pinch asks for twice the size. A scale of 1 means that the page has refused it.
  assert.equal(await page.evaluate(() => visualViewport?.scale), 1);
});

test('the stage keeps clear of the edge at which a phone listens; "turn me" fills the window', async () => {
  const page = await open(TABLET);
  const phone = await page.context().newCDPSession(page);
  /** Turned, it keeps another strip for itself. */
  const hold = async (bottom: number, held: typeof PHONE) => {
    // First the strip, then the turn: the page meets both together when its size changes.
    await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom } });
    await turn(page, held);
  };
  const upright = { width: PHONE.height, height: PHONE.width };
  await hold(34, upright);
  assert.deepEqual(await page.locator('#portraitHint').boundingBox(), { x: 0, y: 0, ...upright });
  // Turned back, it still tells the old size of its window.
  await page.evaluate('innerWidth = innerWidth, innerHeight = innerHeight');
  // By assigning them to themselves, the line above has frozen the two sizes at 360 and 740. The
  // stage must nevertheless fit the real window, whose 360 less 21 leave 339.
  await hold(21, PHONE);
  const stage = () => page.locator('canvas').boundingBox();
  assert.deepEqual(await stage(), { x: 0, y: 0, width: 740, height: 339 });

  // It may also tell late, without a new size.
  for (const [bottom, height] of [
    [0, 360],
    [21, 339],
  ] as const) {
    // No new window size comes with this change, so the page has to notice the strip by itself. It
    // gets up to 4 seconds of its own time for that.
    await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom } });
    for (let tries = 0; tries < 20 && (await stage())?.height !== height; tries++) await page.clock.runFor(200);
    assert.deepEqual(await stage(), { x: 0, y: 0, width: 740, height });
  }

  // Just below the stage a finger means what lies at its edge: the toys, once Ninu is on her rug.
  for (const button of ['BtnPlay', 'BtnStart']) await press(page, button);
  const next = () => page.evaluate(() => nextTouch(game)?.[0] ?? { x: 0, y: 0 });
  await page.clock.runFor(3000);
  for (let taps = 0; taps < 2; taps++) await touch(page, await next());
  await page.clock.runFor(3000);
  // In the window y 470 is at 352.5, below the stage's end at 339, which is still in force from
  // the last round above. The touch must be taken for one at the stage's edge.
  await touch(page, { x: (await next()).x, y: 470 });
  assert.equal(await page.evaluate(() => game.dragObject?.name), 'Dtoys');
});

test('a tablet that asks for desktop pages fills its window, too, and asks to be turned', async () => {
  // The user agent written last wins, so nothing in it tells of a tablet. Touch and `isMobile`
  // stay as they were.
  const page = await open({ ...TABLET, userAgent: 'Mozilla/5.0 (X11; Linux x86_64)' });
  assert.deepEqual(await page.locator('canvas').boundingBox(), { x: 0, y: 0, ...PHONE });
  await turn(page, { width: PHONE.height, height: PHONE.width });
});

test('in a window that is nearly square the stage is no higher than on a whole tablet', async () => {
  const page = await open({ ...TABLET, viewport: { width: 720, height: 700 } });
  // The width of 720 allows at most three quarters of itself, 540, as on a tablet of 4 to 3. The
  // remaining 160 are shared by two bars of 80.
  assert.deepEqual(await page.locator('canvas').boundingBox(), { x: 0, y: 80, width: 720, height: 540 });
});

test('a tablet that is held level plays between bars in half its screen; held upright it asks to be turned', async () => {
  const half = { width: 600, height: 740 };
  const page = await open({ ...TABLET, viewport: half, screen: { width: 1200, height: 740 } });
  // The window is higher than wide, but the screen is not, so the game plays on: 600 wide gives
  // 360 high, with bars of 190 above and below.
  assert.deepEqual(await page.locator('canvas').boundingBox(), { x: 0, y: 190, width: 600, height: 360 });
  assert(!(await page.isVisible('#portraitHint')));
  const tablet = await page.context().newCDPSession(page);
  // This changes the screen's orientation but not the window's size, so the hint that now appears
  // can't come from the window's shape.
  await tablet.send('Emulation.setDeviceMetricsOverride', {
    ...half,
    deviceScaleFactor: 1,
    mobile: true,
    screenOrientation: { type: 'portraitPrimary', angle: 0 },
  });
  await page.clock.runFor(200);
  assert(await page.isVisible('#portraitHint'));
});

test('no accident leaves the game: fingers from the edge, "back", and keys that a small hand hits', async () => {
  const page = await open(TABLET);
  const entries = () => page.evaluate(() => history.length);
  const atFirst = await entries();
  await page.evaluate(() => {
    const field = document.body.appendChild(document.createElement('input'));
    const prevented: string[] = [];
    for (const name of ['touchstart', 'keydown']) {
      window.addEventListener(name, event => {
        // Notes only what was already prevented when the event got here; for a touch, which has no
        // `key`, it notes the event's name.
        if (event.defaultPrevented) prevented.push((event as KeyboardEvent).key ?? name);
      });
    }
    Object.assign(window, { field, prevented, hasLeft: false });
    // Opened before the game is played, it gets each "back" that would leave.
    new CloseWatcher().onclose = () => Object.assign(window, { hasLeft: true });
  });
  // The expected list below has only the first three of these keys. The others belong to the
  // browser or the device, and the letter typed into the text field must arrive, too.
  for (const key of ['F1', '/', ' ', 'F5', 'F11', 'Tab', 'Control+a', 'AudioVolumeUp']) await page.keyboard.press(key);
  await page.evaluate('field.focus()');
  await page.keyboard.press('a');
  const corner = { x: 1, y: 240 };
  await touch(page, corner);
  assert.deepEqual(await page.evaluate('prevented'), ['F1', '/', ' ', 'touchstart']);

  /** In a text field Escape closes what Android's "back" closes. */
  const back = async () => {
    await page.keyboard.press('Escape');
    return page.evaluate('hasLeft');
  };
  // The game takes the first "back" for itself. A touch arms it again, and then only the second of
  // two in a row reaches the watcher that was opened earlier.
  assert(!(await back()));
  await touch(page, corner);
  assert.deepEqual([await back(), await back()], [false, true], 'only two in a row leave it');
  // The history is as long as at first, so "back" isn't caught by means of extra entries.
  assert.equal(await entries(), atFirst);
});

test('each touch keeps the screen on for a minute, where the phone lets it', async () => {
  const problems: Error[] = [];
  const page = await open(TABLET, async page => {
    page.on('pageerror', problem => problems.push(problem));
    await page.addInitScript(() => {
      const locks = {
        asked: 0,
        held: 0,
        async request() {
          // Three requests are granted and the fourth fails, to show at the end that a refusal
          // causes no error in the page.
          if (++locks.asked > 3) throw new Error('The battery is low');
          locks.held++;
          return {
            release() {
              locks.held--;
            },
          };
        },
      };
      // `wakeLock` is a getter of the browser without a setter, so it must be defined anew on the
      // object itself.
      Object.defineProperty(navigator, 'wakeLock', { value: locks });
    });
  });
  const locks = () => page.evaluate('[navigator.wakeLock.asked, navigator.wakeLock.held > 0]');
  const corner = { x: 5, y: 5 };
  await touch(page, corner);
  await touch(page, corner);
  await page.clock.runFor(40_000);
  await touch(page, corner);
  await page.clock.runFor(50_000);
  // The third touch came some 40 seconds after the first two. About 50 seconds after it their
  // minute is over but its own is not; 10 more seconds end that as well.
  assert.deepEqual(await locks(), [3, true]);
  await page.clock.runFor(10_000);
  assert.deepEqual(await locks(), [3, false]);
  await touch(page, corner);
  assert.deepEqual([await locks(), problems], [[4, false], []]);
});

test("in another site's frame a touch gives the game the keys, and doesn't ask to keep the screen on, which is forbidden", async () => {
  const page = await newPage(TABLET);
  await page.goto(`${address()}manifest.json`);
  const errors: string[] = [];
  page.on('console', message => /wake-lock/.test(message.text()) && errors.push(message.text()));
  // The same server under another name is another site to the browser, so the frame has no right
  // to a wake lock. Even an attempt would write an error to the console, which the listener above
  // would catch.
  await page.setContent(`<iframe src="${address().replace('localhost', '127.0.0.1')}"></iframe>`);
  const canvas = page.frameLocator('iframe').locator('#canvas');
  await canvas.tap();
  // The page answers only after all that the tap has done.
  assert(await canvas.evaluate(() => document.hasFocus()));
  assert.deepEqual(errors, []);
});

test('a device too slow for its fine screen soon draws fewer pixels, and goes on so; held upright it draws nothing', async () => {
  const page = await open({ ...TABLET, deviceScaleFactor: 1.5 });
  /** Every other picture takes long. */
  const draw = async (pictures: number) => {
    // Each jump fires a due timer at most once, so it makes one slow picture. Steps of 150 and 45
    // milliseconds in turn average 97.5, and 100 of them last under 10 seconds.
    for (let i = 0; i < pictures; i++) await page.clock.fastForward(i % 2 ? 45 : 150);
  };
  const turnAndBack = async (meanwhile = 0) => {
    await turn(page, { width: PHONE.height, height: PHONE.width });
    await draw(meanwhile);
    await turn(page, PHONE);
  };
  const width = () => page.evaluate(() => document.querySelector('canvas')?.width);

  // The tablet sleeps for an hour.
  await page.clock.fastForward(3_600_000);
  // These hundred steps don't add up with those after the turn, and the 200 while held upright
  // don't count either: the canvas is still 1110 wide after the next hundred. One more hundred
  // brings it down to 740, where it stays after another turn.
  await draw(100);
  await turnAndBack(200);
  await draw(100);
  assert.equal(await width(), 1.5 * PHONE.width);
  await draw(100);
  assert.equal(await width(), PHONE.width);
  await turnAndBack();
  assert.equal(await width(), PHONE.width);
});

test('the first tap is heard, but none comes late; a tune goes on until the next begins', async () => {
  const page = await newPage();
  await page.goto(`${address()}manifest.json`);
  await runIn(page, "import './test/ear.ts'");
  const loud = await page.evaluate(() => hear('ClickSound', 'ingame1MSC', 'ingame2MSC'));
  // A sound counts from a loudness of 0.001 upwards. Only `tap` and `between` may reach it, and if
  // the list differs, the failed check prints all the measured values.
  const heard = Object.entries(loud).flatMap(([what, loud]) => (loud > 0.001 ? [what] : []));
  assert.deepEqual(heard, ['tap', 'between'], JSON.stringify(loud));
});

test('after a call that has killed the sound, the second press plays the music again, once', async () => {
  const page = await open(TABLET, async page => {
    await page.addInitScript(() => {
      const played = new Map<BaseAudioContext, number>();
      const { start } = AudioBufferSourceNode.prototype;
      AudioBufferSourceNode.prototype.start = function () {
        // Counts starts per context, and only of buffers longer than 10 seconds, so that tunes
        // count and short effects don't.
        if ((this.buffer?.duration ?? 0) > 10) played.set(this.context, 1 + (played.get(this.context) ?? 0));
        start.call(this);
      };
      Object.assign(window, {
        /** As many as each context has played. */
        tunes() {
          return [...played.values()];
        },
        /** The sound still says that it plays, but its clock stands still for good. */
        kill() {
          // The map keeps its order of insertion, so this is the first context that played a tune.
          // The test waits for one before it calls `kill`.
          const [context] = played.keys();
          const { currentTime } = context as BaseAudioContext;
          Object.defineProperties(context, { currentTime: { value: currentTime }, state: { value: 'running' } });
        },
      });
    });
  });
  await page.waitForFunction('tunes().length');
  const corner = { x: 5, y: 5 };
  await page.evaluate('kill()');
  await touch(page, corner);
  await page.clock.runFor(2000);
  // The first press alone must not begin a second tune. After the second press one tune in a new
  // context gives `[1, 1]`, while a double start there would give `[1, 2]`.
  assert.deepEqual(await page.evaluate('tunes()'), [1]);
  await touch(page, corner);
  await page.waitForFunction('tunes().length === 2');
  assert.deepEqual(await page.evaluate('tunes()'), [1, 1]);
});

test('a loudspeaker that begins late is heard, also by a child who taps on', async () => {
  const page = await open(TABLET, async page => {
    await page.addInitScript(() => {
      let latest: { begins?: number } = {};
      Object.defineProperties(BaseAudioContext.prototype, {
        state: { value: 'running' },
        /** The context says at once that it plays, but its clock begins 2.5 seconds later. */
        currentTime: {
          get(this: typeof latest) {
            // A context's delay begins when its clock is first read, and `latest` then points to
            // it. A game that kept making new contexts would therefore always find a clock near 0.
            if (!this.begins) latest = Object.assign(this, { begins: Date.now() + 2500 });
            return Math.max(0, Date.now() - (this.begins ?? 0)) / 1000;
          },
        },
      });
      Object.assign(window, {
        playsFor() {
          return (latest as AudioContext).currentTime;
        },
      });
    });
  });
  // Each tap lets 400 milliseconds pass, 9.6 seconds in all. A context kept since the first tap
  // has played for about 7 by then, but one made in the last 5.5 seconds can't pass the 3 asked
  // for below.
  for (let taps = 0; taps < 24; taps++) await touch(page, { x: 5, y: 5 });
  assert((await page.evaluate<number>('playsFor()')) > 3);
});

test('a start that fails says so, also in a low window; added to the page later, the game starts', async () => {
  const page = await newPage({ viewport: { width: 802, height: 293 } });
  await page.route(/game\.js/, route => route.abort());
  await page.goto(address());
  const message = page.getByText('Tap to try again');
  // If the message isn't laid out, both values fall back to 0 and the check fails.
  const { y = 0, height = 0 } = (await message.boundingBox()) ?? {};
  assert(y + height > 0 && y + height < 293, 'it is cut off');
  await page.unrouteAll();
  await page.addScriptTag({ url: 'game.js' });
  await page.waitForFunction(() => game.gameStarted);
  // After the late start the handler for trying again must be gone, or the next tap would load the
  // page anew in the middle of the game.
  assert.equal(await page.evaluate(() => document.body.onclick), null, 'a tap would load the page anew');
});

test('opened from a folder, the page says what it needs; a phone app may try again', async () => {
  for (const [phone, message] of [
    [undefined, 'It needs a web server'],
    [{}, 'Tap to try again'],
  ] as const) {
    const page = await newPage();
    // The value is passed as an argument because the function runs in the page. With `undefined`
    // the page is like one in a plain browser; an empty object is enough to make it a phone app.
    await page.addInitScript(phone => Object.assign(window, { phone }), phone);
    await page.goto(pathToFileURL(`${root}www/index.html`).href);
    await page.getByText(message).waitFor();
  }
});

test('a tap tries again, but only a host that has the page replaces it', async () => {
  const page = await newPage();
  const message = page.getByText('Tap to try again');
  const signed = `${address()}?signature=1`;
  await page.route(/game\.js/, route => route.abort());
  await page.goto(signed);
  await message.waitFor();
  await page.unrouteAll();
  const tap = () => page.mouse.click(10, 10);
  for (const answer of [(route: Route) => route.abort(), (route: Route) => route.fulfill({ status: 503 })]) {
    let questions = 0;
    await page.route(
      ({ pathname }) => pathname === '/',
      async route => {
        questions++;
        // Holds the answer until the three taps are over, so that all of them meet the same
        // pending question. `tapped` is set right after the first tap is begun, before this
        // handler can run.
        await tapped;
        await answer(route);
      },
    );
    const tapped = tap().then(tap).then(tap);
    await tapped;
    await message.waitFor();
    // More than one question would mean that each impatient tap asks anew. The message must also
    // have survived both a broken connection and a 503.
    assert.equal(questions, 1);
    await page.unrouteAll();
  }
  // Everything but the exact address with its query is refused, so the canvas can appear only if
  // the tap asks for that full address.
  await page.route(
    ({ pathname, href }) => pathname === '/' && href !== signed,
    route => route.fulfill({ status: 403 }),
  );
  await tap();
  await page.locator('#canvas').waitFor();
});

test('where a browser has no sound, and an app tells nothing of itself, the game plays silently', async () => {
  const page = await open({ viewport: PHONE, hasTouch: true }, async page => {
    await page.addInitScript(() => {
      Object.assign(window, { AudioContext: undefined, webkitAudioContext: undefined, phone: { shell: {} } });
    });
  });
  // The press must lead on to the next screen although there is no way to make a sound and `shell`
  // is empty.
  assert.equal(await press(page, 'BtnPlay'), 'Tutorial');
});

test('drawn change by change, every level looks as if everything were drawn anew', async () => {
  const page = await newPage();
  // The manifest serves as a bare page of the same origin: the script can fetch the game's files
  // from there, and no running game gets in its way.
  await page.goto(`${address()}manifest.json`);
  await runIn(page, "import './test/both-ways.ts'");
  for (const level of [1, 2, 3, 4, 5]) {
    const { held, wrong } = (await page.evaluate(`bothWays(${level})`)) as { held: number; wrong: string[] };
    // With 45 ticks between comparisons, the 21st falls on tick 900. A level that is over sooner
    // has hardly been compared and must not pass.
    assert(held > 20, `level ${level} ends after ${held} drawings`);
    assert.deepEqual(wrong, [], `level ${level}`);
  }
});
