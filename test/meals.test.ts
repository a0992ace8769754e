/*
 * Turns each row of a table into a test of its own: one clip is played in level 5 for 130 ticks,
 * and what `perform` reports must match the row exactly, tick numbers and order included. The
 * latest entry comes at 113, so something unexpected shortly after it would be noticed, too.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { perform } from './perform.ts';

/** What is said and heard at the table, and when; how many quiches Ninu has had decides how she likes them. */
const SAID: readonly (readonly [does: string, says: string, quiches?: number])[] = [
  ['ninu1 comein', '25 ninu1: Expnormaltray, 25 wish: h_askchair, 25 wish at 390 130'],
  [
    'ninu2 callpets',
    '8 loop talkSound, 70 stop talkSound, 78 play flySound, 78 bird: fly, 78 bunny: comein, 78 ninu2: normal',
  ],
  ['ninu2 lookatboth', '45 loop LaughSound, 45 ninu2: laugh'],
  [
    'ninu2 eatmini',
    '15 play eatSound, 46 stop eatSound, 61 play eatSound, 92 stop eatSound, 92 play yummySound, 92 ninu2: yummy',
    1,
  ],
  [
    'ninu2 eatmini',
    '15 play eatSound, 46 stop eatSound, 61 play eatSound, 92 stop eatSound, 92 loop LaughSound, 92 ninu2: laugh',
    2,
  ],
  ['ninu2 yummy', '54 ninu2: normal, 54 wish: h_carrot1'],
  ['ninu2 eatkabab', '15 loop eatSound, 113 stop eatSound, 113 mom2: comein, 113 ninu2: normal'],
  ['ninu2 sayhi', '8 play ninuHi, 59 stop ninuHi, 59 mom2: askninu, 59 ninu2: lookmom'],
  [
    'ninu2 cooktalk',
    '8 loop talkSound, 93 stop talkSound, 101 mom2: normal, 101 ninu2: normal, 101 wish: h_mommini, 101 wish at 330 95',
  ],
  [
    'ninu2 thanks',
    '8 play thanksSound, 59 loop LaughSound, 59 stop thanksSound, 59 bunny: laugh, 59 mom2: laugh, 59 ninu2: happy',
  ],
  ['mom2 comein', '10 mom2: sayhi, 10 ninu2: lookmom'],
  ['mom2 sayhi', '8 play momHi, 69 stop momHi, 69 mom2: lookninu, 69 ninu2: sayhi'],
  ['mom2 askninu', '92 mom2: lookninu, 92 ninu2: cooktalk'],
  ['mom2 eat', '15 play eatSound, 47 stop eatSound, 64 play eatSound, 95 stop eatSound, 95 mom2: tasty'],
  ['mom2 tasty', '8 play momTasty, 65 stop momTasty, 72 mom2: lookninu, 72 ninu2: thanks'],
];
// Rows without a number are played with askCount 0. 'ninu2 eatmini' stands here twice: after 1 it
// leads to yummy, after 2 to laugh.
for (const [does, says, askCount = 0] of SAID) {
  // The number goes into the title when it isn't 0, which keeps the two eatmini tests apart.
  test(`${does} goes on${askCount ? ` after quiche ${askCount}` : ''}`, () => {
    assert.deepEqual(perform(does, { level: 5, ticks: 130, game: { askCount } }), says.split(', '));
  });
}
