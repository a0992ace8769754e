/** Prints what the game costs on this machine, which has to be at rest: `npm run bench`. */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { recolour } from '../src/runtime/recolour.ts';
import type { Cost } from './bench-page.ts';
import { openBrowser, runIn } from './browser.ts';
import { buildGame } from './build.ts';
import { commandLine } from './command-line.ts';
import { serve } from './serve.ts';
import { root } from './svg.ts';

function print(what: string, value: number, unit: string, limit: string, holds: boolean): void {
  console.log(`${holds ? ' ' : '!'} ${what.padEnd(44)}${value.toFixed(1).padStart(8)} ${unit} (${limit})`);
}

/** How much faster than a child the game plays without drawing. */
async function simulation(): Promise<number> {
  // The game can be read when its pictures have been measured.
  const { child, game, openGame, ticks } = await import('../test/playground.ts');
  const play = () => {
    openGame();
    const [from, start] = [ticks(), performance.now()];
    child(200, () => game.currentLevel === 2);
    return (ticks() - from) / 24 / ((performance.now() - start) / 1000);
  };
  play();
  return Math.max(play(), play(), play());
}

/** How much longer a picture takes to be recoloured than to be made negative. */
function recolouring(): number {
  const pixels = new Uint8ClampedArray(4e6);
  const once = (change: () => void) => {
    const start = performance.now();
    change();
    return performance.now() - start;
  };
  const time = (change: () => void) => Math.min(...Array.from({ length: 9 }, () => once(change)));
  const negative = time(() => {
    for (let i = 0; i < pixels.length; i++) pixels[i] = 255 - (pixels[i] ?? 0);
  });
  return time(() => recolour(pixels, { hue: 101, saturation: 17, brightness: 10 })) / negative;
}

/** This machine, so many times slower, stands for two old devices without a graphics chip. */
const SLOW = {
  tablet: { viewport: { width: 1024, height: 768 }, slower: 4 },
  phone: { viewport: { width: 667, height: 375 }, slower: 6 },
};

/** A page that runs a script of this folder beside the game's files. */
async function open(browser: Browser, port: number, script: string, device: BrowserContextOptions): Promise<Page> {
  const page = await (await browser.newContext(device)).newPage();
  page.on('pageerror', error => console.error(String(error)));
  await page.goto(`http://localhost:${port}/manifest.json`);
  await runIn(page, `import './tools/${script}'`);
  return page;
}

/** Pictures a second in a level. */
interface Pace {
  /** Drawn as the game does. */
  fine: number;
  /** As it does after some seconds where that is too slow. */
  coarse: number;
  /** With everything drawn anew. */
  anew: number;
}

async function paces(page: Page, slower: number): Promise<Pace[]> {
  const device = await page.context().newCDPSession(page);
  const found: Pace[] = [];
  await page.evaluate('open()');
  for (let level = 1; level <= 5; level++) {
    const once = async (isCoarse: boolean, everything: boolean) => {
      await page.evaluate(`goTo(${level}, ${isCoarse})`);
      await device.send('Emulation.setCPUThrottlingRate', { rate: slower });
      const pictures = (await page.evaluate(`pace(${everything})`)) as number;
      await device.send('Emulation.setCPUThrottlingRate', { rate: 1 });
      return pictures;
    };
    // The better of two: whatever else the machine does only slows it.
    const pace = async (isCoarse: boolean, everything = false) =>
      Math.max(await once(isCoarse, everything), await once(isCoarse, everything));
    found.push({ fine: await pace(false), coarse: await pace(true), anew: await pace(false, true) });
  }
  await page.close();
  return found;
}

async function inBrowser(): Promise<Cost> {
  const server = await serve(0);
  const { port } = server.address() as AddressInfo;
  const browser = await openBrowser();
  try {
    for (const [name, { viewport, slower }] of Object.entries(SLOW)) {
      const page = await open(browser, port, 'pace-page.ts', { viewport, deviceScaleFactor: 2 });
      for (const [i, { fine, coarse, anew }] of (await paces(page, slower)).entries()) {
        print(`Level ${i + 1} on a slow ${name}`, fine, 'pictures a second', 'at least 20', fine >= 20);
        console.log(`    with everything drawn anew: ${anew.toFixed(1)}`);
        print('  there, on a coarser canvas', coarse, 'pictures a second', 'at least 20', coarse >= 20);
      }
    }
    return (await (await open(browser, port, 'bench-page.ts', {})).evaluate('measure()')) as Cost;
  } finally {
    await browser.close();
    server.close();
  }
}

commandLine({});
await buildGame();
const files = readdirSync(`${root}www`, { recursive: true }).map(file => statSync(`${root}www/${file}`));
const size = files.reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0);
const script = gzipSync(readFileSync(`${root}www/game.js`)).length;
const faster = await simulation();
const longer = recolouring();
const { moments, sound } = await inBrowser();

for (const { level, wish, tick, bare, pictures } of moments) {
  print(`Level ${level}: a tick, for its bare pictures`, tick / bare, 'times', 'at most 1.5', tick / bare <= 1.5);
  console.log(`    at its fullest, with ${wish}: ${pictures} pictures, ${tick.toFixed(1)} ms here`);
}
print('Without drawing, faster than played', faster, 'times', 'at least 200', faster >= 200);
print('Recolouring, slower than making a negative', longer, 'times', 'at most 5', longer <= 5);
print('The script, compressed', script / 1e3, 'KB', 'under 200', script < 200e3);
print('All that is loaded', size / 1e6, 'MB', 'under 12', size < 12e6);
print('Decoded sound', sound / 1e6, 'MB', 'under 60', sound < 60e6);
process.exit();
