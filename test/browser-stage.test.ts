/*
 * Plays the game in a real browser and checks what shows on the screen: where the stage lies in
 * odd windows, the request to turn the device, the pointing hand, the number of pixels and the
 * drawing itself. Most tests open the game on a pretended device and move the page's clock by
 * hand, so a wait is a run of that clock, not of real time. Taps come from `nextTouch`, which runs
 * in the page and names the next path for a finger. The last test starts no title: it loads its
 * own script beside the manifest and compares two drawings of each level.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import type { Point } from '../src/runtime/geometry.ts';
import type { game as state } from '../src/state.ts';
import { runIn } from '../tools/browser.ts';
import { address, newPage, open, PHONE, press, TABLET, touch } from './browser.ts';
import type { nextTouch as next } from './child.ts';

/**
 * These two live in the page. A function given to `evaluate` is sent there as source, so it may
 * name them, but it can't reach this module's own variables: those must be passed as arguments.
 */
declare const game: typeof state;
declare const nextTouch: typeof next;

/** What browsers have learned since the tablets on which the game promises to run. */
function forget(): void {
  // The old prefixed name has to be set first, because the loop below removes `AudioContext` from
  // the window.
  Object.assign(window, { webkitAudioContext: AudioContext });
  const learned: [object, string][] = [
    [Array.prototype, 'at findLast findLastIndex flat flatMap toReversed toSorted toSpliced with'],
    [String.prototype, 'at matchAll replaceAll'],
    [Object, 'fromEntries groupBy hasOwn'],
    [Promise, 'allSettled any'],
    [Promise.prototype, 'finally'],
    [window, 'AudioContext PointerEvent ResizeObserver queueMicrotask structuredClone'],
  ];
  // `Reflect.deleteProperty` doesn't throw, so the lists may also name methods that this browser
  // lacks.
  for (const [where, names] of learned) for (const name of names.split(' ')) Reflect.deleteProperty(where, name);
}

/** Held upright, the page soon asks to be turned; held level, it plays. */
async function turn(page: Page, held: typeof PHONE): Promise<void> {
  await page.setViewportSize(held);
  // The page may answer a new size late, so this asks up to 20 times, 4 seconds of page time in
  // all. For 360 by 740 the right side is true and the hint must show; for 740 by 360 it must be
  // gone.
  for (let tries = 0; tries < 20; tries++) {
    await page.clock.runFor(200);
    if ((await page.isVisible('#portraitHint')) === held.height > held.width) return;
  }
  assert.fail(`${held.width} by ${held.height} is taken for the other way round`);
}

/** Taps where the child would, until the level is reached. */
async function play(page: Page, level: number): Promise<void> {
  for (let taps = 0; taps < 400; taps++) {
    // Both answers come from one call and so from the same moment. `reached` is looked at first,
    // so no tap meant for the old level lands in the new one.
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

/** The colour of the screen at a point of the stage. */
async function colourAt(page: Page, { x, y }: Point): Promise<number[]> {
  // The picture has to be exactly as large as `PHONE`, with one pixel to a unit. Then y 292 of the
  // stage's 480 becomes row 219 of 360.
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
      if (pathname !== '/' && !search) problems.push(`kept by the browser after an update: ${pathname}`);
    });
    page.on('requestfailed', request => problems.push(`no answer: ${request.url()}`));
    // An init script works only on pages that are loaded after it was added, so it belongs in this
    // callback and not after `open`.
    await page.addInitScript(forget);
  });
  assert.equal(await page.textContent('#progress_count'), '100%');
  // A missing picture gives `undefined` and one that failed to load gives 0, and both fail here.
  assert(await page.evaluate(() => document.querySelector<HTMLImageElement>('#blackpatch img')?.naturalWidth));

  await turn(page, { width: PHONE.height, height: PHONE.width });
  await turn(page, PHONE);

  const [red = 0, green = 0, blue = 0] = await colourAt(page, { x: 460, y: 292 });
  assert(red > 200 && green < 150 && blue < 150, 'there is a red button');
  // The settings don't replace the title, so the current screen keeps its name.
  assert.equal(await press(page, 'BtnSetting'), 'Welcome');
  assert.equal(await press(page, 'BtnInstruction'), 'Instruction');
  assert.equal(await press(page, 'BtnBack'), 'Welcome');

  await play(page, 2);
  assert.deepEqual(problems, []);
});

test('on a laptop a hand points for the mouse, none stays where a finger was, and the touchpad does not zoom', async () => {
  const page = await open({ viewport: { width: 800, height: 480 }, hasTouch: true });
  const pointing = () => page.evaluate(() => game.currentStep?.find('bighand')?.visible);
  for (let taps = 0; taps < 2; taps++) await touch(page, ...(await page.evaluate(() => nextTouch(game) ?? [])));
  await page.mouse.move(400, 100);
  assert.equal(await pointing(), true);
  await touch(page, { x: 700, y: 50 });
  assert.equal(await pointing(), false);

  const pad = await page.context().newCDPSession(page);
  // A pinch whose source is the mouse stands for the touchpad. If the page let it through, the
  // scale would no longer be 1.
  await pad.send('Input.synthesizePinchGesture', { x: 300, y: 200, scaleFactor: 2, gestureSourceType: 'mouse' });
  assert.equal(await page.evaluate(() => visualViewport?.scale), 1);
});

test('the stage keeps clear of the edge at which a phone listens; "turn me" fills the window', async () => {
  const page = await open(TABLET);
  const phone = await page.context().newCDPSession(page);
  /** Turned, it keeps another strip for itself. */
  const hold = async (bottom: number, held: typeof PHONE) => {
    // The strip is set before the turn, so that the new size already meets it.
    await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom } });
    await turn(page, held);
  };
  const upright = { width: PHONE.height, height: PHONE.width };
  await hold(34, upright);
  assert.deepEqual(await page.locator('#portraitHint').boundingBox(), { x: 0, y: 0, ...upright });
  // Turned back, it still tells the old size of its window.
  await page.evaluate('innerWidth = innerWidth, innerHeight = innerHeight');
  // The assignment above turns both sizes into plain values that stay at 360 and 740, so the page
  // has to learn the real window in another way. Its height of 360 less the strip of 21 gives the
  // 339 below.
  await hold(21, PHONE);
  const stage = () => page.locator('canvas').boundingBox();
  assert.deepEqual(await stage(), { x: 0, y: 0, width: 740, height: 339 });

  // It may also tell late, without a new size.
  for (const [bottom, height] of [
    [0, 360],
    [21, 339],
  ] as const) {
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
  // The strip of 21 is still set from the last round of the loop, so the stage ends at 339.
  await touch(page, { x: (await next()).x, y: 470 });
  assert.equal(await page.evaluate(() => game.dragObject?.name), 'Dtoys');
});

test('a tablet that asks for desktop pages fills its window, too, and asks to be turned', async () => {
  // The later `userAgent` replaces the tablet's own, while its touch screen stays.
  const page = await open({ ...TABLET, userAgent: 'Mozilla/5.0 (X11; Linux x86_64)' });
  assert.deepEqual(await page.locator('canvas').boundingBox(), { x: 0, y: 0, ...PHONE });
  await turn(page, { width: PHONE.height, height: PHONE.width });
});

test('in a window that is nearly square the stage is no higher than on a whole tablet', async () => {
  const page = await open({ ...TABLET, viewport: { width: 720, height: 700 } });
  // At 800 to 480 a width of 720 would give a height of 432. The stage may stretch to 4 to 3,
  // which is 540, and the 160 left over are halved into bars of 80.
  assert.deepEqual(await page.locator('canvas').boundingBox(), { x: 0, y: 80, width: 720, height: 540 });
});

test('a tablet that is held level plays between bars in half its screen; held upright it asks to be turned', async () => {
  const half = { width: 600, height: 740 };
  const page = await open({ ...TABLET, viewport: half, screen: { width: 1200, height: 740 } });
  assert.deepEqual(await page.locator('canvas').boundingBox(), { x: 0, y: 190, width: 600, height: 360 });
  assert(!(await page.isVisible('#portraitHint')));
  const tablet = await page.context().newCDPSession(page);
  // The window keeps its 600 by 740, and only the screen around it turns. So the shape of the
  // window alone can't decide whether the hint shows.
  await tablet.send('Emulation.setDeviceMetricsOverride', {
    ...half,
    deviceScaleFactor: 1,
    mobile: true,
    screenOrientation: { type: 'portraitPrimary', angle: 0 },
  });
  await page.clock.runFor(200);
  assert(await page.isVisible('#portraitHint'));
});

test('a device too slow for its fine screen soon draws fewer pixels, and goes on so; held upright it draws nothing', async () => {
  const page = await open({ ...TABLET, deviceScaleFactor: 1.5 });
  /** Every other picture takes long. */
  const draw = async (pictures: number) => {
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
  // Neither the hour of sleep nor the 200 steps held upright may count as slow drawing: the width
  // is still 1110 after the next hundred, and 740 only after one more.
  await draw(100);
  await turnAndBack(200);
  await draw(100);
  assert.equal(await width(), 1.5 * PHONE.width);
  await draw(100);
  assert.equal(await width(), PHONE.width);
  await turnAndBack();
  assert.equal(await width(), PHONE.width);
});

test('drawn change by change, every level looks as if everything were drawn anew', async () => {
  const page = await newPage();
  await page.goto(`${address()}manifest.json`);
  await runIn(page, "import './test/both-ways.ts'");
  for (const level of [1, 2, 3, 4, 5]) {
    const { held, wrong } = (await page.evaluate(`bothWays(${level})`)) as { held: number; wrong: string[] };
    // Comparisons are 45 ticks apart, so more than 20 of them reach at least tick 900. Without
    // this check a level that ended at once would pass with nothing compared.
    assert(held > 20, `level ${level} ends after ${held} drawings`);
    assert.deepEqual(wrong, [], `level ${level}`);
  }
});
