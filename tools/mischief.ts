/**
 * Sends mischievous children into each level and through the whole day, on several cores, and names those who got stuck:
 *
 *   npm run mischief               1,000 in each level, 100 through the day; CORES=3 leaves the others to you
 *   npm run mischief -- 3          only the kitchen
 *   npm run mischief -- day 17     one of them once more
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { commandLine, numberOf, refuse } from './command-line.ts';
import { buildPictures } from './pictures.ts';

const CHILDREN: Readonly<Record<string, number>> = { 1: 1000, 2: 1000, 3: 1000, 4: 1000, 5: 1000, day: 100 };

/** What went wrong, and with whom. */
type Stuck = Record<string, number[]>;

function disturb(place: string, first: number, last = first, step = 1): Stuck {
  const stuck: Stuck = {};
  for (let seed = first; seed <= last; seed += step) {
    try {
      if (place === 'day') disturbDay(seed);
      else disturbLevel(Number(place), seed);
    } catch (problem) {
      (stuck[String(problem)] ??= []).push(seed);
    }
  }
  return stuck;
}

/** The cores take turns: of three, the first takes the children 1, 4, 7 and so on. */
async function disturbAll(place: string): Promise<Stuck> {
  const parts = Array.from({ length: cores }, async (_, i) => {
    const part = [place, i + 1, CHILDREN[place], cores].map(String);
    const [stuck] = await once(fork(import.meta.filename, part), 'message');
    return Object.entries(stuck as Stuck);
  });
  const all: Stuck = {};
  for (const [problem, seeds] of (await Promise.all(parts)).flat()) (all[problem] ??= []).push(...seeds);
  return all;
}

const cores = numberOf('CORES', process.env.CORES ?? String(availableParallelism()));
const [only, ...numbers] = commandLine({}).words;
const [seed, last, step] = numbers.map(number => numberOf('A child', number));
if (only && !(only in CHILDREN)) refuse(`There is no place ${only}, only ${Object.keys(CHILDREN).join(', ')}`);

// The game can be read when its pictures have been measured.
if (!process.send) await buildPictures();
const { disturbDay, disturbLevel } = await import('../test/mischief.ts');
if (process.send) {
  process.send(disturb(only ?? '', seed ?? 1, last, step));
} else {
  for (const place of only ? [only] : Object.keys(CHILDREN)) {
    const start = Date.now();
    const stuck = Object.entries(seed ? disturb(place, seed) : await disturbAll(place));
    const count = stuck.flatMap(([, seeds]) => seeds).length;
    const minutes = ((Date.now() - start) / 60_000).toFixed(1);
    console.log(`${place}: ${count} of ${seed ? 1 : CHILDREN[place]} got stuck, in ${minutes} minutes`);
    for (const [problem, seeds] of stuck) console.log(`  ${seeds.slice(0, 5).join(', ')}: ${problem}`);
    if (count) process.exitCode = 1;
  }
}
