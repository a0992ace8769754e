/** Draws the pictures and runs all tests, or those whose file names hold one of the given words. */
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type BuildOptions, build, type Plugin } from 'esbuild';
import { openBrowser } from './browser.ts';
import { commandLine, refuse } from './command-line.ts';
import { buildPictures } from './pictures.ts';
import { root } from './svg.ts';

const { words } = commandLine({});
const tests = readdirSync(`${root}test`).filter(file => file.endsWith('.test.ts'));
for (const word of words)
  if (!tests.some(file => file.includes(word)))
    refuse(`No test is named ${word}, only ${tests.join(', ').replaceAll('.test.ts', '')}`);
const files = tests.filter(file => !words.length || words.some(word => file.includes(word)));
// Whoever has no browser, or one that doesn't start, hears of it now, not after minutes.
if (files.includes('browser.test.ts')) await (await openBrowser()).close();
await buildPictures();

/** A slip of the pen is told here, once, and ends all: else every test would tell it. */
const compile = (options: BuildOptions) =>
  build({ absWorkingDir: root, bundle: true, format: 'esm', logLevel: 'error', ...options }).catch(() =>
    process.exit(1),
  );
await compile({ entryPoints: ['src/page/main.ts'], write: false });

/** The written tests import one another; the game and the tools stay where they are. */
const imports: Plugin = {
  name: 'imports',
  setup({ onResolve }) {
    onResolve({ filter: /^\./ }, ({ path, resolveDir }) => {
      const file = join(resolveDir, path);
      // A file that is gone has left a copy of an earlier run, which would answer. The compiler names who imports it.
      if (path.endsWith('.ts') && !existsSync(file)) return undefined;
      const isTest = file.startsWith(join(root, 'test/'));
      return { path: isTest ? path.replace(/ts$/, 'js') : path, external: true };
    });
  },
};
// An assertion that fails looks for its own words in its file. tsx puts a file into one line, where Node 20 searches for
// minutes: so the tests are written with their lines, and tsx loads only what they test.
await compile({
  entryPoints: ['test/**/*.ts'],
  outdir: '.cache',
  packages: 'external',
  sourcemap: 'inline',
  plugins: [imports],
});
const written = files.map(file => `.cache/${file.replace(/ts$/, 'js')}`);
// An endless loop ends after ten minutes, and is told: no file takes so long.
const node = ['--enable-source-maps', '--import', 'tsx', '--test', '--test-timeout=600000', ...written];
const run = spawnSync(process.execPath, node, { cwd: root, stdio: 'inherit' });
process.exit(run.status ?? 1);
