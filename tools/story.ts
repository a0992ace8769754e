/**
 * What a calm child's day tells, tick by tick: who is in which state, what is heard, what comes and goes.
 *
 *   npm run story             all of it
 *   npm run story -- HEAD     scene by scene, whether it differs from a commit's, and the first lines that do
 */
import { execFileSync, fork } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdirSync, rmSync } from 'node:fs';
import { commandLine, refuse } from './command-line.ts';
import type { Scene } from './day.ts';
import { buildPictures } from './pictures.ts';
import { root } from './svg.ts';

/** So many lines show how two scenes part. */
const LINES = 5;

const [commit] = commandLine({}).words;
// The game can be read when its pictures have been measured.
await buildPictures();
const before = commit && (await dayOf(commit));
const { tellDay } = await import('./day.ts');
const day = tellDay();
if (process.send) process.send(day);
else if (before) compare(before, day);
else for (const { name, told } of day) console.log(`\n${name}\n${told.join('\n')}`);

/** This very command tells it, in a folder with all that the commit holds. */
async function dayOf(commit: string): Promise<Scene[]> {
  const folder = `${root}out/story/`;
  const clear = () => rmSync(folder, { recursive: true, force: true });
  clear();
  mkdirSync(folder, { recursive: true });
  process.once('exit', clear).once('SIGINT', () => process.exit(1));
  try {
    // With an index of its own: the project's stays as it is.
    const env = { ...process.env, GIT_INDEX_FILE: `${folder}.index` };
    execFileSync('git', ['--work-tree=.', 'checkout', commit, '--', '.'], { cwd: folder, env, stdio: 'pipe' });
  } catch {
    refuse(`Git knows no commit ${commit}`);
  }
  // Only pictures that differ are drawn anew.
  for (const known of ['.cache', 'www/images', 'tools/story.ts', 'tools/day.ts']) {
    cpSync(root + known, folder + known, { recursive: true });
  }
  const teller = fork(`${folder}tools/story.ts`, { cwd: folder });
  const [day] = await once(teller, 'message');
  await once(teller, 'exit');
  return day;
}

function compare(before: readonly Scene[], now: readonly Scene[]): void {
  for (const [i, { name, told, looks }] of now.entries()) {
    const old = before[i] ?? { told: [], looks: [] };
    const [line, tick] = [partAt(old.told, told), partAt(old.looks, looks)];
    if (line >= 0) {
      console.log(`${name} differs:`);
      for (const gone of old.told.slice(line, line + LINES)) console.log(`  - ${gone}`);
      for (const come of told.slice(line, line + LINES)) console.log(`  + ${come}`);
    } else console.log(`${name} is the same${tick < 0 ? '' : `, but looks different from tick ${tick + 1} on`}`);
  }
}

/** Where two lists begin to differ, or -1. */
function partAt(before: readonly string[], now: readonly string[]): number {
  const longer = before.length > now.length ? before : now;
  return longer.findIndex((_, i) => before[i] !== now[i]);
}
