/** Prints what the game costs, as ratios and counts that mean the same on every machine: `npm run bench`. */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';
import { build } from 'esbuild';
import { child, game, openGame, ticks } from '../test/playground.ts';
import type { Cost } from './bench-page.ts';
import { openBrowser } from './browser.ts';
import { buildGame } from './build.ts';
import { serve } from './serve.ts';
import { root } from './svg.ts';

function print(what: string, value: number, unit: string, limit: string, holds: boolean): void {
  console.log(`${holds ? ' ' : '!'} ${what.padEnd(44)}${value.toFixed(1).padStart(8)} ${unit} (${limit})`);
}

/** How much faster than a child the game plays without drawing. */
function simulation(): number {
  const play = () => {
    openGame();
    const [from, start] = [ticks(), performance.now()];
    child(200, () => game.currentLevel === 2);
    return (ticks() - from) / 24 / ((performance.now() - start) / 1000);
  };
  play();
  return Math.max(play(), play(), play());
}

async function inBrowser(): Promise<Cost> {
  const bundle = await build({
    entryPoints: [`${root}tools/bench-page.ts`],
    bundle: true,
    minify: true,
    write: false,
    format: 'iife',
  });
  const server = await serve(0);
  const browser = await openBrowser();
  try {
    const page = await browser.newPage();
    page.on('pageerror', error => console.error(String(error)));
    await page.goto(`http://localhost:${(server.address() as AddressInfo).port}/manifest.json`);
    await page.addScriptTag({ content: bundle.outputFiles[0]?.text ?? '' });
    return (await page.evaluate('measure()')) as Cost;
  } finally {
    await browser.close();
    server.close();
  }
}

await buildGame();
const files = readdirSync(`${root}www`, { recursive: true }).map(file => statSync(`${root}www/${file}`));
const size = files.reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0);
const script = gzipSync(readFileSync(`${root}www/game.js`)).length;
const faster = simulation();
const { moments, sound } = await inBrowser();

for (const { level, wish, tick, bare, pictures } of moments) {
  print(`Level ${level}: a tick, for its bare pictures`, tick / bare, 'times', 'at most 1.5', tick / bare <= 1.5);
  console.log(`    at its fullest, with ${wish}: ${pictures} pictures, ${tick.toFixed(1)} ms here`);
}
print('Without drawing, faster than played', faster, 'times', 'at least 200', faster >= 200);
print('The script, compressed', script / 1e3, 'KB', 'under 200', script < 200e3);
print('All that is loaded', size / 1e6, 'MB', 'under 12', size < 12e6);
print('Decoded sound', sound / 1e6, 'MB', 'under 60', sound < 60e6);
process.exit();
