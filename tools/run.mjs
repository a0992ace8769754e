// node tools/run.mjs TOOL [args]: installs what is missing, then runs tools/TOOL.ts.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const stamp = `${root}node_modules/.installed`;
// Some packages are made for one kind of machine only.
const wanted = `${process.platform} ${process.arch} ${readFileSync(`${root}package-lock.json`, 'utf8')}`;
const here = { cwd: root, stdio: 'inherit' };

// An old Node lacks this, and would end our tools without a word. npm refuses it, and names those that the game needs.
const isOld = !import.meta.filename;
if (isOld || !existsSync(stamp) || readFileSync(stamp, 'utf8') !== wanted) {
  const options = '--engine-strict --include=dev --include=optional --no-workspaces --no-audit --no-fund';
  // On Windows only a shell finds npm.
  const { status } = spawnSync(`npm ci ${options} --loglevel=error`, { ...here, shell: true });
  if (status !== 0) process.exit(status ?? 1);
  writeFileSync(stamp, wanted);
}
const [tool, ...args] = process.argv.slice(2);
process.exit(spawnSync(process.execPath, ['--import', 'tsx', `tools/${tool}.ts`, ...args], here).status ?? 1);
