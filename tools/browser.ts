/** Chromium: from the setting CHROMIUM, or the PATH; on Debian as root it is installed. */
import { execFileSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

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

function find(): string {
  const known = process.env.CHROMIUM ?? onPath();
  if (known) return known;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    const install = ['install', '-y', '-qq', '--no-install-recommends', 'chromium'];
    execFileSync('apt-get', install, { stdio: ['ignore', 'ignore', 'inherit'] });
    const now = onPath();
    if (now) return now;
  }
  throw new Error('No Chromium found. Install Chromium or Chrome, or name it: CHROMIUM=/path/to/chrome');
}

export const openBrowser = () =>
  chromium.launch({
    executablePath: find(),
    // A busy machine takes its time.
    timeout: 120_000,
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
  });
