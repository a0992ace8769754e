/*
 * Plays single clips of the grandparents for 120 ticks in level 1 or 2 and compares the lines that
 * `perform` reports, joined into one string, with a table. The same rows check two fields of the
 * shared `game`, whose starting values are handed to `perform`. The second test does without
 * `perform`: it advances a bare Stage itself and compares where the legs are in the walking and in
 * the standing picture.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Clip, create, Stage } from '../src/runtime/clip.ts';
import { game } from '../src/state.ts';
import { perform } from './perform.ts';

/** Who does what, the level, what follows, and whether Ninu's patience begins anew. */
const clips: [does: string, level: 1 | 2, said: string, patient?: 'patient'][] = [
  ['granny1 comein', 1, '10 granny1: normal, 10 ninu2: grannytalk'],
  ['granny3 comein', 2, '10 frontninu: lookright, 10 granny3: countertalk'],
  ['granny2 goout', 2, '10 granny2: blank, 10 wish: h_book', 'patient'],
  ['granny1 sayok', 1, '8 play grannyOk, 58 granny1: normal, 58 ninu2: normal, 58 wish: h_bag', 'patient'],
  ['granny1 careremy', 1, '81 grandpa1: ok, 81 granny1: normal'],
  ['granny2 talkninu', 2, '99 granny2: normal, 99 ninu2: ok'],
  ['granny3 countertalk', 2, '69 loop highlightSound, 69 frontninu: normal, 69 granny3: normal', 'patient'],
  ['grandpa1 comein', 1, '10 grandpa1: normal'],
  ['grandpa1 ok', 1, '7 play grandpaOk, 49 play byeSound, 49 grandpa1: normal, 49 ninu2: bye'],
];

test('the grandparents come, speak and hand the story on', () => {
  for (const [clip, level, said, patient] of clips) {
    // responseTime starts at 9 so that a clip which resets it can be told from one that leaves it
    // alone: 'granny1 sayok' must end with 0, 'granny1 comein' with 9.
    const lines = perform(clip, { level, ticks: 120, game: { responseTime: 9, talkCount: 0 } });
    assert.equal(lines.join(', '), said, `${clip} in level ${level}`);
    assert.equal(game.responseTime, patient ? 0 : 9, clip);
    assert.equal(game.talkCount, 0, clip);
  }
});

test('they stop walking where they stand', () => {
  for (const [symbol, walking, standing] of [
    ['Mc_Grandmastandingins4', 'granmaacome.legs', 'Mc_Gmnormal.legs'],
    ['Mc_Grandpains4', 'grandfacome.legs', 'GPstandnormalstep03.legs'],
  ] as const) {
    const stage = new Stage();
    const states = create(symbol) as Clip;
    stage.add(states);
    states.goTo('comein');
    for (let tick = 0; tick <= 9; tick++) stage.advance(tick);
    // A path that isn't found gives an empty matrix and so NaN for the distance. NaN is not below
    // 8, so a missing picture fails the test.
    const [stopped, stands] = [walking, standing].map(path => states.find(path)?.stageMatrix ?? []);
    // Their feet do; above them they still rock back.
    assert.ok(Math.hypot(...[4, 5].map(i => (stopped?.[i] ?? NaN) - (stands?.[i] ?? NaN))) < 8, symbol);
  }
});
