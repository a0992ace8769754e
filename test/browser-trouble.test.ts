/*
 * Puts the game into trouble from outside and checks that it goes on or says what is wrong: keys
 * and edges hit by accident, a phone that refuses to stay awake, sound that dies, starts late or
 * is missing, and files that don't load. Each test fakes its trouble in the page or on the
 * network, mostly before the page loads, then taps and looks at what the page has recorded.
 * Network fakes are taken away again where a later step needs the real server.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { pathToFileURL } from 'node:url';
import type { Route } from 'playwright-core';
import type { game as state } from '../src/state.ts';
import { runIn } from '../tools/browser.ts';
import { root } from '../tools/svg.ts';
import { address, newPage, open, PHONE, press, TABLET, touch } from './browser.ts';
import type { Hear } from './ear.ts';

/**
 * Both exist only in the page, for functions that `evaluate` runs there.
 */
declare const game: typeof state;
declare const hear: Hear;

test('no accident leaves the game: fingers from the edge, "back", and keys that a small hand hits', async () => {
  const page = await open(TABLET);
  const entries = () => page.evaluate(() => history.length);
  const atFirst = await entries();
  await page.evaluate(() => {
    const field = document.body.appendChild(document.createElement('input'));
    const prevented: string[] = [];
    for (const name of ['touchstart', 'keydown']) {
      window.addEventListener(name, event => {
        // Only events that were already prevented on reaching this listener are noted. A touch has
        // no `key`, so the name of its event is noted in its place.
        if (event.defaultPrevented) prevented.push((event as KeyboardEvent).key ?? name);
      });
    }
    Object.assign(window, { field, prevented, hasLeft: false });
    // Opened before the game is played, it gets each "back" that would leave.
    new CloseWatcher().onclose = () => Object.assign(window, { hasLeft: true });
  });
  // Only the first three may be kept from the browser. Reloading, full screen, moving the focus,
  // selecting and the volume must still work, and so must the letter typed into the field below.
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
  assert(!(await back()));
  await touch(page, corner);
  // The touch before has armed the guard again, so the first "back" is swallowed and the second
  // gets through to the test's own watcher. The two calls run one after the other, since each is
  // awaited.
  assert.deepEqual([await back(), await back()], [false, true], 'only two in a row leave it');
  // An equal length shows that the guard adds no entries to the history.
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
          // The fourth request fails, as a real phone's may, and must leave no unhandled error in
          // the page.
          if (++locks.asked > 3) throw new Error('The battery is low');
          locks.held++;
          return {
            release() {
              locks.held--;
            },
          };
        },
      };
      // The browser's own `wakeLock` is a getter without a setter, so a plain assignment would not
      // replace it.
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
  // By now the first touches are 90 seconds old and the last one 50, so only the last can still
  // keep the screen on. Ten seconds later its minute is over, too.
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
  // Both names lead to the same server, but to the browser they are different sites. That makes
  // the frame a foreign one, in which the wake lock is forbidden unless the outer page allows it.
  await page.setContent(`<iframe src="${address().replace('localhost', '127.0.0.1')}"></iframe>`);
  const canvas = page.frameLocator('iframe').locator('#canvas');
  await canvas.tap();
  // The page answers only after all that the tap has done.
  assert(await canvas.evaluate(() => document.hasFocus()));
  assert.deepEqual(errors, []);
});

test('the first tap is heard, but none comes late; a tune goes on until the next begins', async () => {
  const page = await newPage();
  await page.goto(`${address()}manifest.json`);
  await runIn(page, "import './test/ear.ts'");
  const loud = await page.evaluate(() => hear('ClickSound', 'ingame1MSC', 'ingame2MSC'));
  // Whatever is louder than 0.001 counts as heard. All other moments that `hear` measures must be
  // silent, or their names would join the list.
  const heard = Object.entries(loud).flatMap(([what, loud]) => (loud > 0.001 ? [what] : []));
  assert.deepEqual(heard, ['tap', 'between'], JSON.stringify(loud));
});

test('after a call that has killed the sound, the second press plays the music again, once', async () => {
  const page = await open(TABLET, async page => {
    await page.addInitScript(() => {
      const played = new Map<BaseAudioContext, number>();
      const { start } = AudioBufferSourceNode.prototype;
      AudioBufferSourceNode.prototype.start = function () {
        // A buffer of more than 10 seconds is taken for a tune, so the short sounds of taps aren't
        // counted.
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
          const [context] = played.keys();
          const { currentTime } = context as BaseAudioContext;
          // Own properties hide the getters of the prototype, so this one context stands still
          // while a new one works as usual.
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
  // One press and two seconds must not start anything yet. After the second press `[1, 1]` means a
  // new context with one tune; a tune started twice would give `[1, 2]`.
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
            // Each context gets its beginning at the first look at its clock: it tells 0 for 2.5
            // seconds, and 1 after 3.5. `latest` is the newest context looked at.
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
  for (let taps = 0; taps < 24; taps++) await touch(page, { x: 5, y: 5 });
  // If the taps made the game give up the slow context for a new one each time, the newest clock
  // would never get this far.
  assert((await page.evaluate<number>('playsFor()')) > 3);
});

test('a start that fails says so, also in a low window; added to the page later, the game starts', async () => {
  const page = await newPage({ viewport: { width: 802, height: 293 } });
  await page.route(/game\.js/, route => route.abort());
  await page.goto(address());
  const message = page.getByText('Tap to try again');
  // Without a box both numbers are 0, and the check fails as it does for a message below the
  // window.
  const { y = 0, height = 0 } = (await message.boundingBox()) ?? {};
  assert(y + height > 0 && y + height < 293, 'it is cut off');
  await page.unrouteAll();
  await page.addScriptTag({ url: 'game.js' });
  await page.waitForFunction(() => game.gameStarted);
  // The handler that loads the page anew must be gone, or the child's first tap would throw away
  // the running game.
  assert.equal(await page.evaluate(() => document.body.onclick), null, 'a tap would load the page anew');
});

test('opened from a folder, the page says what it needs; a phone app may try again', async () => {
  for (const [phone, message] of [
    [undefined, 'It needs a web server'],
    [{}, 'Tap to try again'],
  ] as const) {
    const page = await newPage();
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
        // The answer is held back until all three taps are done, so they all fall into the time of
        // one open question. `tapped` is declared further down, but it is set before any request
        // can come in.
        await tapped;
        await answer(route);
      },
    );
    const tapped = tap().then(tap).then(tap);
    await tapped;
    await message.waitFor();
    // Three taps while the host is silent may ask it only once, and after a bad answer the message
    // must still be there.
    assert.equal(questions, 1);
    await page.unrouteAll();
  }
  // Only the full address with its query is let through. A retry that dropped the query would get
  // 403 and never show the canvas.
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
  // Reaching the next screen shows that neither the missing sound nor the empty `shell` stops the
  // game.
  assert.equal(await press(page, 'BtnPlay'), 'Tutorial');
});
