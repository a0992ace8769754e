/*
 * Checks the sound files on disk against the tables that name them, in both directions for the
 * recorded takes. It also reads the length of the spoken names from the MP3 headers, to hold them
 * against the lip movements.
 */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { test } from 'node:test';
import { noises, takes } from '../sounds/recipes/takes.ts';
import { rows } from '../src/library/goods.ts';
import { spans } from '../src/library/place.ts';
import { sounds } from '../src/library/sounds.ts';

const path = (file: string) => new URL(`../sounds/${file}.mp3`, import.meta.url);

test('each sound has an MP3 file of its own, and all are loaded soon', () => {
  const files = Object.values(sounds);
  assert.equal(new Set(files).size, files.length);
  for (const file of files) {
    const start = readFileSync(path(file)).subarray(0, 3);
    // An MP3 starts either with an ID3 tag or with a frame, whose first eleven bits are set.
    assert.ok(start.toString('latin1') === 'ID3' || (start.readUInt16BE() & 0xffe0) === 0xffe0, file);
  }
  assert.ok(files.reduce((sum, file) => sum + statSync(path(file)).size, 0) < 4.5e6);
});

test('each take is recorded, and each recording is a take, whose author is named', () => {
  const recorded = readdirSync(new URL('../sounds/takes', import.meta.url));
  const known = [...Object.keys(takes), ...noises];
  assert.deepEqual(recorded.sort(), known.map(take => `${take}.flac`).sort());
  const license = readFileSync(new URL('../sounds/license.txt', import.meta.url), 'utf8');
  // The name has to open a line of the license, after two spaces.
  for (const noise of noises) assert.match(license, new RegExp(`^  ${noise}\\b`, 'm'));
});

/** In ticks; what the encoder added is left out. */
function length(file: string): number {
  const mp3 = readFileSync(path(file));
  const info = mp3.indexOf('Info') < 0 ? mp3.indexOf('Xing') : mp3.indexOf('Info');
  // Three bytes hold two numbers of 12 bits: the samples added in front and those added at the
  // end. With 50 frames of 1152 samples, 576 and 1152 added, 55872 samples remain, about 30.4
  // ticks.
  const added = mp3.readUIntBE(info + 141, 3);
  return ((mp3.readUInt32BE(info + 8) * 1152 - (added >> 12) - (added & 0xfff)) / 44100) * 24;
}

test('the lips that name a good move as long as its recording, which dies away after that', () => {
  for (const [good, { voice }] of rows) {
    const [, last = 0] = spans(voice).at(-1) ?? [];
    const left = length(sounds[`${good}Sound`]) - last;
    // Six ticks are a quarter of a second.
    assert(
      left > 0 && left < 6,
      `${good}: its recording ends ${left.toFixed(1)} ticks after the lips, see "voice" in src/library/goods.ts`,
    );
  }
});
