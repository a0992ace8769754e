/*
 * Runs single states of Ninu by themselves through perform and compares the timed list of what
 * they set off: sounds, and the next state, hint, hand or wish.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { perform } from './perform.ts';

test('what Ninu does in the shop plays its times and hands the story on', () => {
  const ends: [does: string, said: string][] = [
    ['ninu2 ok', '8 play ninuOk, 56 hand: grannyout'],
    ['ninu2 turnpages', '4 play pageFlip, 28 stop pageFlip, 28 ninu2: searchrecipe'],
    ['ninu2 searchrecipe', '140 hint: end, 140 ninu2: thinkrecipe, 140 wish: h_think'],
    ['ninu2 thinkrecipe', '57 ninu2: cooktalk'],
    ['ninu2 cooktalk', '9 loop talkSound, 90 stop talkSound, 99 loop LaughSound, 99 ninu2: laugh'],
    ['counterninu removecard', '29 counterninu: Expnormalcard, 29 wish: h_card'],
    ['counterninu laugh', '36 loop highlightSound, 36 counterninu: normal'],
  ];
  for (const [does, said] of ends) {
    // The 150 ticks have to outlast the slowest state, searchrecipe, which hands on at tick 140.
    const lines = perform(does, { level: 2, ticks: 150 });
    assert.equal(lines.join(', '), said, does);
  }
});
