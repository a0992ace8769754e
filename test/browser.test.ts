import assert from 'node:assert/strict';
import type { AddressInfo } from 'node:net';
import { test } from 'node:test';
import { build } from 'esbuild';
import type { Page } from 'playwright-core';
import type { game as state } from '../src/state.ts';
import { openBrowser } from '../tools/browser.ts';
import { buildGame } from '../tools/build.ts';
import { serve } from '../tools/serve.ts';
import type { nextTap as next } from './child.ts';

declare const game: typeof state;
declare const nextTap: typeof next;

const PHONE = { width: 740, height: 360 };

/** The eyes of the child, for the page. */
async function childForPage(): Promise<string> {
  const { outputFiles } = await build({
    stdin: {
      contents: "import { nextTap } from './child.ts'; window.nextTap = nextTap;",
      resolveDir: import.meta.dirname,
    },
    bundle: true,
    write: false,
    format: 'iife',
  });
  return outputFiles[0]?.text ?? '';
}

/** Taps with a finger where the child would, until the level is reached. */
async function play(page: Page, level: number): Promise<void> {
  for (let taps = 0; taps < 400; taps++) {
    const [at, reached] = await page.evaluate(level => [nextTap(game), game.currentLevel === level] as const, level);
    if (reached) return;
    if (at) await page.touchscreen.tap((at.x / 800) * PHONE.width, (at.y / 480) * PHONE.height);
    await page.clock.runFor(400);
  }
  assert.fail(`Level ${level} is not reached`);
}

test('on a phone the game loads, and a child taps her way through the nursery', async () => {
  await buildGame();
  const server = await serve(0);
  const browser = await openBrowser();
  try {
    const phone = await browser.newContext({
      viewport: PHONE,
      hasTouch: true,
      isMobile: true,
      userAgent: 'Mozilla/5.0 (Linux; Android 9; Tablet)',
    });
    const page = await phone.newPage();
    const problems: string[] = [];
    page.on('pageerror', error => problems.push(String(error)));
    page.on('response', response => {
      if (!response.ok()) problems.push(`${response.status()} ${response.url()}`);
    });
    page.on('requestfailed', request => problems.push(`no answer: ${request.url()}`));

    // The page's time runs only when the test lets it, and then fast.
    await page.clock.install();
    await page.addInitScript(await childForPage());
    await page.goto(`http://localhost:${(server.address() as AddressInfo).port}/`);
    await page.clock.runFor(4000);
    await page.waitForFunction(() => game.gameStarted);
    assert.equal(await page.textContent('#progress_count'), '100%');
    await page.clock.runFor(500);

    await page.setViewportSize({ width: PHONE.height, height: PHONE.width });
    await page.clock.runFor(200);
    assert(await page.isVisible('#portraitHint'), 'held upright, the page asks to be turned');
    await page.setViewportSize(PHONE);
    await page.clock.runFor(200);

    await play(page, 2);
    assert.deepEqual(problems, []);
  } finally {
    await browser.close();
    server.close();
  }
});
