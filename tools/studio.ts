/** The page in which pictures are taken: bundles a script, runs it in the browser, and saves the canvas it fills. */
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { build } from 'esbuild';
import { openBrowser } from './browser.ts';
import { buildPictures, fileOf, pictureIds } from './pictures.ts';
import { root } from './svg.ts';

/** What a script of the studio needs to know besides its own order. */
export interface Order {
  /** Where each picture is, by its id. */
  files: Record<string, string>;
  scale: number;
  background: string;
  view?: [x: number, y: number, width: number, height: number];
}

/** Calls `take(order)` of the script, and writes what it has drawn into `out/NAME.png`. */
export async function picture<Own>(
  script: string,
  name: string,
  options: Record<string, string | undefined>,
  own: Own & { scale: number },
): Promise<void> {
  await buildPictures();
  const bundle = await build({
    entryPoints: [`${root}tools/${script}`],
    bundle: true,
    write: false,
    format: 'iife',
    logLevel: 'error',
  });
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 1700, height: 1000 } });
  page.on('pageerror', error => console.error(String(error)));
  page.on('console', message => console.log(message.text()));
  await page.route('**/*', route => {
    const file = `${root}www${new URL(route.request().url()).pathname}`;
    if (file.endsWith('/')) return route.fulfill({ contentType: 'text/html', body: '<body style="margin:0">' });
    return existsSync(file) ? route.fulfill({ body: readFileSync(file) }) : route.fulfill({ status: 404 });
  });
  await page.goto('http://studio.test/');
  await page.addScriptTag({ content: bundle.outputFiles[0]?.text ?? '' });
  const order: Order & Own = {
    files: Object.fromEntries(pictureIds.map(id => [id, fileOf(id)])),
    background: options.bg ?? '#f3e3cf',
    ...(options.view && { view: options.view.split(',').map(Number) as Order['view'] & {} }),
    ...own,
    scale: Number(options.scale ?? own.scale),
  };
  try {
    await page.evaluate(`take(${JSON.stringify(order)})`);
    mkdirSync(`${root}out`, { recursive: true });
    const path = `${root}out/${options.out ?? name}.png`;
    await page.locator('canvas').screenshot({ path });
    console.log(path);
  } catch (problem) {
    // What the page says, without the way it came.
    console.error(String(problem).split('\n')[0]);
    process.exitCode = 1;
  } finally {
    await browser.close();
  }
}
