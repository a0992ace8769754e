// node tools/run.mjs TOOL [args]: installs what is missing, then runs tools/TOOL.ts.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const stamp = `${root}node_modules/.installed`;
const lock = readFileSync(`${root}package-lock.json`, 'utf8');
const run = (command, args) =>
  spawnSync(command, args, { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' }).status ?? 1;

if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== lock) {
  const failed = run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (failed) process.exit(failed);
  writeFileSync(stamp, lock);
}
const [tool, ...args] = process.argv.slice(2);
process.exit(run(process.execPath, ['--import', 'tsx', `tools/${tool}.ts`, ...args]));
