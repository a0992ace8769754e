import assert from 'node:assert/strict';
import { readFileSync, statSync } from 'node:fs';
import { test } from 'node:test';
import { sounds } from '../src/library/sounds.ts';

const path = (file: string) => new URL(`../sounds/${file}.mp3`, import.meta.url);

test('each sound has an MP3 file of its own, and all are loaded soon', () => {
  const files = Object.values(sounds);
  assert.equal(new Set(files).size, 87);
  for (const file of files) {
    const start = readFileSync(path(file)).subarray(0, 3);
    assert.ok(start.toString('latin1') === 'ID3' || (start.readUInt16BE() & 0xffe0) === 0xffe0, file);
  }
  assert.ok(files.reduce((sum, file) => sum + statSync(path(file)).size, 0) < 4.5e6);
});
