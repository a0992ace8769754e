/** Draws the pictures and runs all tests, or those whose file names hold one of the given words. */
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { openBrowser } from './browser.ts';
import { commandLine, refuse } from './command-line.ts';
import { buildPictures } from './pictures.ts';
import { root } from './svg.ts';

const { words } = commandLine({});
const tests = readdirSync(`${root}test`).filter(file => file.endsWith('.test.ts'));
for (const word of words)
  if (!tests.some(file => file.includes(word)))
    refuse(`No test is named ${word}, only ${tests.join(', ').replaceAll('.test.ts', '')}`);
const files = tests
  .filter(file => !words.length || words.some(word => file.includes(word)))
  .map(file => `test/${file}`);
// Whoever has no browser, or one that doesn't start, hears of it now, not after minutes.
if (files.includes('test/browser.test.ts')) await (await openBrowser()).close();
await buildPictures();
// tsx puts a whole file into one line: only with source maps does a failing test name its own.
const node = ['--enable-source-maps', '--import', 'tsx', '--test', ...files];
const run = spawnSync(process.execPath, node, { cwd: root, stdio: 'inherit' });
process.exit(run.status ?? 1);
