/**
 * Makes the sounds anew, all or those named, and prints what to judge them by; `--heard` only prints.
 * Debian has all that this needs, and nothing else does:
 * apt-get install --no-install-recommends festival festvox-us-slt-hts htsengine fluidsynth musescore-general-soundfont
 *   lame pocketsphinx pocketsphinx-en-us
 */
import { heading, judge } from '../sounds/recipes/judge.ts';
import { make } from '../sounds/recipes/make.ts';
import { type SoundName, sounds } from '../src/library/sounds.ts';
import { openBrowser } from './browser.ts';
import { root } from './svg.ts';

const args = process.argv.slice(2);
const names = args.filter(arg => !arg.startsWith('--'));
const unknown = names.filter(name => !(name in sounds));
if (unknown.length) throw new Error(`No such sound: ${unknown.join(', ')}`);
const wanted = (names.length ? names : Object.keys(sounds)) as SoundName[];

if (!args.includes('--heard')) for (const id of wanted) make(id, `${root}sounds`);
const browser = await openBrowser();
const page = await browser.newPage();
console.log(heading);
for (const id of wanted) console.log(await judge(page, id));
await browser.close();
