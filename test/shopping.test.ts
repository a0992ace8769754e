import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/art/index.ts';
import { perform } from './perform.ts';

test('what Ninu does in the shop plays its times and hands the story on', () => {
  const ends: [clip: string, said: string][] = [
    ['NI_ok', '8 play ninuOk, 56 hand: grannyout'],
    ['NI_pagemove', '4 play pageFlip, 28 stop pageFlip, 28 ninu2: searchrecipe'],
    ['NI_searching', '140 showHintAtOnce h_think, 140 ninu2: thinkrecipe'],
    ['NI_Think2book', '57 ninu2: cooktalk'],
    ['NI_D1', '9 loop talkSound, 90 stop talkSound, 99 loop LaughSound, 99 ninu2: laugh'],
    ['NI_D01', '14 play carrotSound, 56 afterCallName'],
    ['Babystndstp5laughR', '36 loop highlightSound, 36 counterninu: normal'],
  ];
  for (const [clip, said] of ends) {
    const lines = perform(clip, { level: 2, ticks: 150, game: { storeName: 'carrot' } });
    assert.equal(lines.join(', '), said, clip);
  }
});
