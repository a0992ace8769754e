/** Types, lint and format; `npm run check -- --write` mends what can be mended. */
import { spawnSync } from 'node:child_process';
import { buildPictures } from './pictures.ts';
import { root } from './svg.ts';

await buildPictures();
/** A package's own script, which Node runs on every system. */
const run = (script: string, ...args: string[]) =>
  spawnSync(process.execPath, [`node_modules/${script}`, ...args], { cwd: root, stdio: 'inherit' }).status !== 0;
const failed = [
  run('@biomejs/biome/bin/biome', 'check', ...process.argv.slice(2)),
  run('typescript/bin/tsc', '-p', '.'),
];
process.exit(failed.includes(true) ? 1 : 0);
