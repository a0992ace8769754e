/** The page in which pictures are taken: bundles a script, runs it in the browser, and saves the canvas it fills. */
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { openBrowser, runIn } from './browser.ts';
import { refuse } from './command-line.ts';
import { buildPictures, fileOf, pictureIds } from './pictures.ts';
import { root } from './svg.ts';

/** What a script of the studio needs to know besides its own order. */
export interface Order {
  /** Where each picture is, by its id. */
  files: Record<string, string>;
  scale: number;
  /** How many times as wide as high the stage is stretched. */
  wide: number;
  background: string;
  view: [x: number, y: number, width: number, height: number] | undefined;
}

/** How it is drawn, unless the command line says otherwise. */
export const LOOK = { scale: 1, wide: 1, view: '', bg: '#f3e3cf', out: '' };

/** Calls `take(order)` of the script, and writes what it has drawn into `out/NAME.png`. */
export async function picture<Own>(
  script: string,
  name: string,
  { scale, wide, view, bg, out }: typeof LOOK,
  own: Own,
): Promise<void> {
  await buildPictures();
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
  await runIn(page, `import './tools/${script}'`);
  const order: Order & Own = {
    ...own,
    files: Object.fromEntries(pictureIds.map(id => [id, fileOf(id)])),
    scale,
    wide,
    background: bg,
    view: view ? (view.split(',').map(Number) as Order['view']) : undefined,
  };
  try {
    await page.evaluate(`take(${JSON.stringify(order)})`);
    mkdirSync(`${root}out`, { recursive: true });
    const path = `${root}out/${out || name}.png`;
    await page.locator('canvas').screenshot({ path });
    console.log(path);
  } catch (problem) {
    // What the page says, without the way it came.
    refuse((problem as Error).message.replace(/^page.evaluate: (Error: )?/, '').split('\n')[0] ?? '');
  }
  await browser.close();
}
