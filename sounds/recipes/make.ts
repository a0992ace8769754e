// Makes the MP3 file of a sound, as loud as it should be beside the others.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type SoundName, sounds } from '../../src/library/sounds.ts';
import { arrange } from './band.ts';
import { level, mix, writeWav } from './dsp.ts';
import { effects } from './effects.ts';
import { shell } from './food.ts';
import { play } from './midi.ts';
import { names, voices } from './people.ts';
import { tunes } from './tunes.ts';

/** In LUFS. Voices lead, effects sit below, what is heard for long is quietest. */
const VOICE = -18;
/** The words that a child learns here. */
const NAME = -16.5;
const EFFECT = -24;
/** No noise may startle: none peaks higher than the voices. */
const CALM = 0.5;
const LOUDNESS: Readonly<Partial<Record<SoundName, number>>> = {
  LaughSound: -19,
  talkSound: -20,
  birdYesSound: -20,
  bunnyNo: -20,
  tensedSound: -21,
  // The waiting parents hear it, too, again and again.
  sobSound: -25,
  watchSound: -21,
  carClose: -21,
  fridgeClose: -21,
  dropSound: -25,
  birdSob: -25,
  birdsing: -26,
  carOpen: -26,
  clapSound: -26,
  pageFlip: -26,
  swishSound: -26,
  ClickSound: -27,
  keyPress: -25,
  pourSound: -25,
  highlightSound: -28,
  // Over it she names what is ticked.
  tick: -29,
  ovenSound: -26,
  clockSound: -30,
  // The game plays a level's tune at 0.3, the title's at 0.2, the last at 1.
  ingame1MSC: -22,
  ingame2MSC: -22,
  ingame3MSC: -22,
  ingame4MSC: -22,
  welcomeSound: -19,
  WinSound: -32,
};

/** One channel, or two for music. */
function channels(id: SoundName): Float64Array[] {
  const tune = tunes[id];
  if (tune) {
    const { notes, length } = arrange(tune);
    return play(notes, length, tune.bpm);
  }
  const recipe = effects[id as keyof typeof effects] ?? voices[id];
  if (!recipe) throw new Error(`There is no recipe for ${id}`);
  if (id !== 'eggSound') return [recipe()];
  // One file serves the egg that breaks and its name in the shop: a crack, then the word.
  return [mix([level([shell()], EFFECT, CALM)[0]!, 1], [level([recipe()], NAME)[0]!, 1, 0.26])];
}

export function make(id: SoundName, folder: string): void {
  const usual = id in effects ? EFFECT : id in names ? NAME : VOICE;
  const made = level(channels(id), LOUDNESS[id] ?? usual, id in effects ? CALM : undefined);
  const work = mkdtempSync(join(tmpdir(), 'sound-'));
  try {
    writeWav(join(work, 'sound.wav'), made);
    // LAME's own tag stays in: by it browsers cut what the encoder adds, so that loops have no gap.
    const quality = made.length === 1 ? ['-m', 'm', '-V', '4'] : ['-m', 'j', '-V', '7', '--resample', '32'];
    execFileSync('lame', ['--quiet', ...quality, join(work, 'sound.wav'), join(folder, `${sounds[id]}.mp3`)]);
  } finally {
    rmSync(work, { recursive: true });
  }
}
