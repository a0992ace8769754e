/** Draws the pictures and runs all tests, or those whose file names hold one of the given words. */
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type BuildOptions, build, type Plugin } from 'esbuild';
import { buildGame } from './build.ts';
import { commandLine, refuse } from './command-line.ts';
import { buildPictures } from './pictures.ts';
import { root } from './svg.ts';

const { words } = commandLine({});
const tests = readdirSync(`${root}test`).filter(file => file.endsWith('.test.ts'));
for (const word of words)
  if (!tests.some(file => file.includes(word)))
    refuse(`No test is named ${word}, only ${tests.join(', ').replaceAll('.test.ts', '')}`);
const files = tests.filter(file => !words.length || words.some(word => file.includes(word)));
const run = (...args: readonly string[]) =>
  spawnSync(process.execPath, ['--import', 'tsx', ...args], { cwd: root, stdio: 'inherit' }).status ?? 1;
const hasBrowserTests = files.some(file => file.startsWith('browser'));
// These run side by side: so a browser that is missing is installed before, once. Where none can be had, this tells why, and
// the other tests run all the same.
if (hasBrowserTests) run('tools/browser.ts');
await buildPictures();

/** A slip of the pen is told here, once, and ends all: else every test would tell it. */
const compile = (options: BuildOptions) =>
  build({ absWorkingDir: root, bundle: true, format: 'esm', logLevel: 'error', ...options }).catch(() =>
    process.exit(1),
  );
await compile({ entryPoints: ['src/page/main.ts'], write: false });
if (hasBrowserTests) await buildGame();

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
process.exit(run('--enable-source-maps', '--test', '--test-timeout=600000', ...written));
