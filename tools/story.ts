/**
 * What a calm child's day tells, tick by tick: who is in which state, what is heard, what comes and goes.
 *
 *   npm run story             all of it
 *   npm run story -- HEAD     scene by scene, whether it differs from a commit's, the first lines that do, and which
 *                             of its pictures are painted anew, and which of its sounds recorded
 */
import { spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { Worker } from 'node:worker_threads';
import { commandLine, refuse } from './command-line.ts';
import type { Scene } from './day.ts';
import { buildPictures } from './pictures.ts';
import { root } from './svg.ts';

/** How many lines show where two scenes begin to differ. */
const LINES = 5;

const [commit] = commandLine({}).words;
// The game can be read when its pictures have been measured.
await buildPictures();
const before = commit && oldDay(commit);
const day = await dayIn(root, 'The game');
if (before) compare(await before, day);
else for (const { name, told } of day) console.log(`\n${name}\n${told.join('\n')}`);

/** As the commit's own files tell it. */
async function oldDay(commit: string): Promise<Scene[]> {
  const folder = await checkOut(commit);
  try {
    const [words, oldWords] = [root, folder].map(where => readFileSync(`${where}tools/day.ts`, 'utf8'));
    if (words !== oldWords) console.log(`${commit} has another tools/day.ts: the same may be told in other words`);
    return await dayIn(folder, commit);
  } catch (problem) {
    return refuse(`${commit} can't tell its day: ${problem}`);
  }
}

/** All that the commit holds, built in a folder of its own, which goes however this ends. */
async function checkOut(commit: string): Promise<string> {
  mkdirSync(`${root}out`, { recursive: true });
  const folder = `${mkdtempSync(`${root}out/story-`)}/`;
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));
  // With an index of its own: the project's stays as it is.
  const env = { ...process.env, GIT_INDEX_FILE: `${folder}.index` };
  const git = (...args: string[]) => {
    const { error, status } = spawnSync('git', args, { cwd: root, env, stdio: 'inherit' });
    if (error) refuse(`Git doesn't start: ${error.message}`);
    if (status !== 0) process.exit(1);
  };
  git('read-tree', `${commit}:./`);
  git(`--work-tree=${folder}`, 'checkout-index', '--all');
  // Only pictures that differ are drawn anew.
  for (const known of ['.cache', 'www']) cpSync(root + known, folder + known, { recursive: true });
  await (await import(`${pathToFileURL(folder)}tools/pictures.ts`)).buildPictures();
  return folder;
}

/** Told by a thread of its own, which ends with this one. */
async function dayIn(folder: string, whose: string): Promise<Scene[]> {
  // A thread has to ask for tsx itself.
  const teller = `import('tsx/esm/api').then(tsx => (tsx.register(), import("${pathToFileURL(folder)}tools/day.ts")))`;
  const thread = new Worker(teller, { eval: true });
  const [day] = await Promise.race([once(thread, 'message'), once(thread, 'exit')]);
  if (!Array.isArray(day))
    return refuse(`${whose} can't tell its day: ${typeof day === 'string' ? day : 'tools/day.ts ends without a word'}`);
  // Sorted by tick and name: the order within a tick means nothing.
  for (const { told } of day as Scene[]) told.sort((a, b) => a.localeCompare(b, 'en', { numeric: true }));
  return day;
}

function compare(before: readonly Scene[], now: readonly Scene[]): void {
  for (const [i, { name, told, looks, pictures, sounds }] of now.entries()) {
    const old: Scene = before[i] ?? { name, told: [], looks: [], pictures: {}, sounds: {} };
    const [line, tick] = [partAt(old.told, told), partAt(old.looks, looks)];
    const look = tick < 0 ? 'the same looks' : `other looks from tick ${tick + 1} on`;
    console.log(`${name}: ${line < 0 ? 'the same story' : 'another story'}, ${look}`);
    if (line >= 0) {
      for (const gone of old.told.slice(line, line + LINES)) console.log(`  - ${gone}`);
      for (const come of told.slice(line, line + LINES)) console.log(`  + ${come}`);
    }
    for (const [made, files, oldFiles] of [
      ['painted', pictures, old.pictures],
      // An older tools/day.ts tells nothing of recordings.
      ['recorded', sounds, old.sounds ?? {}],
    ] as const) {
      const anew = Object.keys(files).filter(id => oldFiles[id] && oldFiles[id] !== files[id]);
      if (anew.length) console.log(`  ${made} anew: ${anew.join(', ')}`);
    }
  }
}

/** Where two lists begin to differ, or -1. */
function partAt(before: readonly string[], now: readonly string[]): number {
  const longer = before.length > now.length ? before : now;
  return longer.findIndex((_, i) => before[i] !== now[i]);
}
