/**
 * Draws moments of a symbol into one PNG, out/SYMBOL.png.
 *
 *   npm run shot -- NI_clap 0 5 10            frames
 *   npm run shot -- Mc_Rabbit2 normal clap+12  labels, and ticks after them
 *   --every=4 (all frames, in steps)  --scale=2  --level=5  --bg=#fbeedd  --view=x,y,w,h  --out=NAME
 */
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { build } from 'esbuild';
import { openBrowser } from './browser.ts';
import { buildPictures, fileOf, pictureIds } from './pictures.ts';
import type { Order } from './shot-page.ts';
import { root } from './svg.ts';

const args = process.argv.slice(2);
const [symbol = 'NI_clap', ...moments] = args.filter(arg => !arg.startsWith('--'));
const options = Object.fromEntries(args.filter(arg => arg.startsWith('--')).map(arg => arg.slice(2).split('=')));

await buildPictures();
const bundle = await build({
  entryPoints: [`${root}tools/shot-page.ts`],
  bundle: true,
  write: false,
  format: 'iife',
  logLevel: 'error',
});
const script = bundle.outputFiles[0]?.text ?? '';

const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width: 1700, height: 1000 } });
page.on('pageerror', error => console.error(String(error)));
page.on('console', message => console.log(message.text()));
await page.route('**/*', route => {
  const file = `${root}www${new URL(route.request().url()).pathname}`;
  if (file.endsWith('/')) return route.fulfill({ contentType: 'text/html', body: '<body style="margin:0">' });
  return existsSync(file) ? route.fulfill({ body: readFileSync(file) }) : route.fulfill({ status: 404 });
});
await page.goto('http://shot.test/');
await page.addScriptTag({ content: script });
const every = Number(options.every ?? 0);
const order: Order = {
  symbol,
  moments: every ? Array.from({ length: Math.ceil(200 / every) }, (_, i) => String(i * every)) : moments,
  files: Object.fromEntries(pictureIds.map(id => [id, fileOf(id)])),
  scale: Number(options.scale ?? 1),
  level: Number(options.level ?? 1),
  background: options.bg ?? '#f3e3cf',
  ...(options.view && { view: options.view.split(',').map(Number) }),
};
if (!order.moments.length) order.moments = ['0'];
await page.evaluate(`shot(${JSON.stringify(order)})`);
mkdirSync(`${root}out`, { recursive: true });
const path = `${root}out/${options.out ?? symbol}.png`;
await page.locator('canvas').screenshot({ path });
await browser.close();
console.log(path);
