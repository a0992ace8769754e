/** Builds the game and runs all tests, or those whose file names hold one of the given words. */
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { buildPictures } from './pictures.ts';
import { root } from './svg.ts';

const words = process.argv.slice(2);
await buildPictures();
const files = readdirSync(`${root}test`)
  .filter(file => file.endsWith('.test.ts') && (!words.length || words.some(word => file.includes(word))))
  .map(file => `test/${file}`);
const run = spawnSync(process.execPath, ['--import', 'tsx', '--test', ...files], { cwd: root, stdio: 'inherit' });
process.exit(run.status ?? 1);
