/** Makes the sounds anew, all or those named, and prints what to judge them by; `--heard` only prints. */
import { existsSync } from 'node:fs';
import { heading, judge } from '../sounds/recipes/judge.ts';
import { make } from '../sounds/recipes/make.ts';
import { type SoundName, sounds } from '../src/library/sounds.ts';
import { openBrowser } from './browser.ts';
import { commandLine, refuse } from './command-line.ts';
import { root } from './svg.ts';

/** The Debian packages that this command needs, each with a file that it brings. */
const packages = {
  fluidsynth: 'bin/fluidsynth',
  lame: 'bin/lame',
  'musescore-general-soundfont': 'share/sounds/sf3/MuseScore_General_Full.sf3',
  sox: 'bin/sox',
};

const { words: names, options } = commandLine({ heard: false });
const unknown = names.filter(name => !(name in sounds));
if (unknown.length) refuse(`There is no sound ${unknown.join(', ')}: their names stand in src/library/sounds.ts`);
const wanted = (names.length ? names : Object.keys(sounds)) as SoundName[];

const missing = Object.entries(packages).flatMap(([name, file]) => (existsSync(`/usr/${file}`) ? [] : [name]));
if (missing.length)
  refuse(`Sounds are made on Debian, with:\napt-get install --no-install-recommends ${missing.join(' ')}`);

try {
  if (!options.heard) for (const id of wanted) make(id, `${root}sounds`);
} catch (problem) {
  // With a plain error a recipe tells what it lacks. Any other kind is a bug, and keeps its trace.
  if ((problem as Error).constructor !== Error) throw problem;
  refuse((problem as Error).message);
}
const browser = await openBrowser();
const page = await browser.newPage();
console.log(heading);
for (const id of wanted) console.log(await judge(page, id));
await browser.close();
