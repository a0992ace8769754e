/*
 * Sends mischief with eight seeds through each of five levels, 40 tests, and then once through a
 * whole day.
 */
import { test } from 'node:test';
import { disturbDay, disturbLevel } from './mischief.ts';

// `npm run mischief` sends thousands.
for (const level of [1, 2, 3, 4, 5]) {
  for (const seed of [1, 2, 3, 4, 5, 6, 7, 8]) {
    test(`whatever a child does in level ${level}, its story is told, and told once: ${seed}`, () => {
      disturbLevel(level, seed);
    });
  }
}

test('whatever she does all day, she comes to its end', () => disturbDay(1));
