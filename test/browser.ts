/** The game in a browser, on any device. `tools/test.ts` has built it. */
import assert from 'node:assert/strict';
import type { AddressInfo } from 'node:net';
import { after, afterEach, before } from 'node:test';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import type { Point } from '../src/runtime/geometry.ts';
import type { game as state } from '../src/state.ts';
import { openBrowser, runIn } from '../tools/browser.ts';
import { serve } from '../tools/serve.ts';

declare const game: typeof state;

/** The eyes of the child. */
const EYES = "import { nextTouch } from './test/child.ts'; window.nextTouch = nextTouch;";
/** For a machine with much else to do, in milliseconds. */
const PATIENCE = 180_000;
export const PHONE = { width: 740, height: 360 };
export const TABLET = {
  viewport: PHONE,
  hasTouch: true,
  isMobile: true,
  userAgent: 'Mozilla/5.0 (Linux; Android 9; Tablet)',
};

let browser: Browser;
let server: Awaited<ReturnType<typeof serve>>;
before(async () => {
  server = await serve(0);
  browser = await openBrowser();
});
after(async () => {
  await browser?.close();
  server?.close();
});

afterEach(async test => {
  // Node's types don't know `passed`.
  const { passed } = test as { passed?: boolean };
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

export const address = () => `http://localhost:${(server.address() as AddressInfo).port}/`;

export async function newPage(device?: BrowserContextOptions): Promise<Page> {
  const context = await browser.newContext(device);
  context.setDefaultTimeout(PATIENCE);
  return context.newPage();
}

/** The title, on a device. The page's time runs only when the test lets it, and then fast. */
export async function open(device: BrowserContextOptions, prepare?: (page: Page) => Promise<void>): Promise<Page> {
  const page = await newPage(device);
  await page.clock.install();
  await prepare?.(page);
  await page.goto(address());
  await page.clock.runFor(4000);
  // However long a busy machine takes to load: the game waits for it.
  await halt(page);
  await page.waitForFunction(() => game.gameStarted || document.body.onclick);
  assert(await page.evaluate(() => !document.body.onclick), 'the page asks to tap and try again');
  await runIn(page, EYES);
  await page.clock.runFor(500);
  return page;
}

/** Stops the page's clock in `soon` milliseconds: a busy machine needs more than one try. */
async function halt(page: Page, soon = 100): Promise<void> {
  try {
    await page.clock.pauseAt(await page.evaluate(soon => Date.now() + soon, soon));
  } catch (late) {
    if (soon > 2000) throw late;
    await halt(page, 2 * soon);
  }
}

/** A finger on a point of the stage, or along several; then the game runs on a little. */
export async function touch(page: Page, ...path: readonly Point[]): Promise<void> {
  const finger = await page.context().newCDPSession(page);
  const { width, height } = page.viewportSize() ?? PHONE;
  const at = ({ x, y }: Point) => [{ x: (x / 800) * width, y: (y / 480) * height }];
  for (const [i, point] of path.entries()) {
    await finger.send('Input.dispatchTouchEvent', { type: i ? 'touchMove' : 'touchStart', touchPoints: at(point) });
  }
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await finger.detach();
  await page.clock.runFor(400);
}

/** Presses a button of the screen, and tells which screen is there then. */
export async function press(page: Page, button: string): Promise<string | undefined> {
  const [, , , , x, y] = await page.evaluate(name => game.currentScreen?.find(name)?.stageMatrix ?? [], button);
  if (x !== undefined && y !== undefined) await touch(page, { x, y });
  return page.evaluate(() => game.currentScreen?.definition.name);
}
