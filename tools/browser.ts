/** Chromium: the one that the setting CHROMIUM names, or the first that starts; if there is none, it is installed. */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { build } from 'esbuild';
import { type Browser, chromium, type LaunchOptions, type Page } from 'playwright-core';
import { refuse } from './command-line.ts';
import { root } from './svg.ts';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'msedge'];

/** Where a browser may be: on the PATH, on Windows and on a Mac in places of their own, and last the tests' own one. */
const places = (): LaunchOptions[] => [
  ...(process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => NAMES.map(name => join(folder, name)))
    .filter(file => existsSync(file))
    .map(executablePath => ({ executablePath })),
  { channel: 'chrome' },
  { channel: 'msedge' },
  {},
];

const launch = (which: LaunchOptions) =>
  chromium.launch({
    ...which,
    // A busy machine takes its time.
    timeout: 120_000,
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
  });

/** In a few lines: what the browser itself has written, or else what Playwright says first. */
function reasonOf({ message }: Error): string {
  const written = message.match(/(?<=^\[pid=\d+\]\[err\] ).+/gm);
  return (written ?? message.split('\n', 1)).slice(0, 5).join('\n');
}

/** Why the browsers that are here don't start. Some are only a notice that tells how to install them. */
const reasons = new Set<string>();

async function findBrowser(): Promise<Browser | undefined> {
  for (const place of places()) {
    try {
      return await launch(place);
    } catch (problem) {
      const error = problem as Error;
      // A browser that isn't here needs no reason.
      if (!/^.*(is not found|doesn't exist|is not supported)/.test(error.message)) reasons.add(reasonOf(error));
    }
  }
  return undefined;
}

const run = (command: string, ...args: string[]) =>
  spawnSync(command, args, { cwd: root, stdio: ['ignore', 'ignore', 'inherit'] }).status === 0;

/** On Debian as root for all, elsewhere, or where that brings only a notice, for the tests alone. */
const installations = [
  () =>
    process.getuid?.() === 0 &&
    run('apt-get', 'update', '-qq') &&
    run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', 'chromium'),
  () => run(process.execPath, 'node_modules/playwright-core/cli.js', 'install', '--only-shell', 'chromium'),
];

export async function openBrowser(): Promise<Browser> {
  const { CHROMIUM } = process.env;
  if (CHROMIUM) return launch({ executablePath: CHROMIUM }).catch(problem => refuse(reasonOf(problem)));
  const found = await findBrowser();
  if (found) return found;
  console.log('Installing Chromium …');
  for (const install of installations) {
    const installed = install() && (await findBrowser());
    if (installed) return installed;
  }
  const advice = 'No browser starts. Install Chromium, Chrome or Edge, or name one: CHROMIUM=/path/to/chrome';
  return refuse([...reasons, advice].join('\n'));
}

/** Runs a script of the project in a page, with all that it imports: `runIn(page, "import './test/ear.ts'")`. */
export async function runIn(page: Page, contents: string): Promise<void> {
  const script = await build({
    stdin: { contents, resolveDir: root },
    bundle: true,
    write: false,
    format: 'iife',
    logLevel: 'error',
  });
  await page.addScriptTag({ content: script.outputFiles[0]?.text ?? '' });
}

if (process.argv[1] === import.meta.filename) await (await openBrowser()).close();
