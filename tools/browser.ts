/** Chromium: from the setting CHROMIUM, or the PATH; else Chrome or Edge; on Debian as root it is installed. */
import { execFileSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { build } from 'esbuild';
import { type Browser, chromium, type LaunchOptions, type Page } from 'playwright-core';
import { refuse } from './command-line.ts';
import { root } from './svg.ts';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'msedge'];

function onPath(): string | undefined {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of NAMES) {
      try {
        accessSync(join(folder, name), constants.X_OK);
        return join(folder, name);
      } catch {
        // Not here: look on.
      }
    }
  }
  return undefined;
}

const launch = (which: LaunchOptions) =>
  chromium.launch({
    ...which,
    // A busy machine takes its time.
    timeout: 120_000,
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
  });

function install(): string {
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    const install = ['install', '-y', '-qq', '--no-install-recommends', 'chromium'];
    execFileSync('apt-get', install, { stdio: ['ignore', 'ignore', 'inherit'] });
    const now = onPath();
    if (now) return now;
  }
  return refuse('No browser found. Install Chromium, Chrome or Edge, or name it: CHROMIUM=/path/to/chrome');
}

export async function openBrowser(): Promise<Browser> {
  const known = process.env.CHROMIUM ?? onPath();
  if (known) return launch({ executablePath: known });
  // On Windows and on a Mac they are in places of their own.
  for (const channel of ['chrome', 'msedge']) {
    try {
      return await launch({ channel });
    } catch {
      // Not here: look on.
    }
  }
  return launch({ executablePath: install() });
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
