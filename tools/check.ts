/** Types, lint and format; `npm run check -- --write` mends what can be mended. */
import { spawnSync } from 'node:child_process';
import { buildPictures } from './pictures.ts';
import { root } from './svg.ts';

await buildPictures();
const run = (command: string, ...args: string[]) =>
  spawnSync(`${root}node_modules/.bin/${command}`, args, { cwd: root, stdio: 'inherit' }).status !== 0;
const failed = [run('biome', 'check', ...process.argv.slice(2)), run('tsc', '-p', '.')];
process.exit(failed.includes(true) ? 1 : 0);
