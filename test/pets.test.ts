import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/art/index.ts';
import { perform } from './perform.ts';

type Case = [symbol: string, level: 1 | 5, ticks: number, says: string[]];

const CASES: Case[] = [
  [
    'Mc_Rabbitjumplefttoright',
    1,
    60,
    ['23 play jumpSound', '39 stop jumpSound', '39 ninu2: askbunny', '39 bunny: lookninu'],
  ],
  ['Mc_Rabbitjumplefttoright', 5, 60, ['23 play jumpSound', '39 stop jumpSound', '39 bunny: normal']],
  ['Mc_Rabbitpickcrown', 1, 60, ['5 play jumpSound', '31 stop jumpSound', '31 bunny: cribnormal']],
  [
    'Mc_rabbit_jump',
    1,
    70,
    [
      ...[8, 24, 40].flatMap(tick => [`${tick} play jumpSound`, `${tick + 8} stop jumpSound`]),
      '48 ninu2: think',
      '48 bunny: lookninu',
    ],
  ],
  [
    'Mc_rabbit_saynothrow',
    5,
    60,
    [
      '5 play bunnyNo',
      '39 play fruitThrow',
      '50 stop fruitThrow',
      '50 showHint h_apple',
      '50 ninu2: normal',
      '50 bunny: normal',
    ],
  ],
  [
    'Mc_rabbit_saynothrowcopy',
    5,
    60,
    ['5 play bunnyNo', '35 play fruitThrow', '50 stop fruitThrow', '50 ninu2: think', '50 bunny: normal'],
  ],
  [
    'Mc_rabbit_eat',
    5,
    110,
    [
      '14 play bunnyEat',
      '14 showHint h_chilli',
      '14 ninu2: normal',
      '51 stop bunnyEat',
      '65 play bunnyEat',
      '107 stop bunnyEat',
      '107 bunny: normal',
    ],
  ],
  ['birdflytoin1', 1, 60, ['24 ninu2: handahed', '47 loop birdsing', '47 ninu2: singsong', '47 pogo1: blank']],
  ['birdflyto_Near_Remy', 1, 60, ['49 play LaughSound', '49 ninu2: laugh', '49 pogo3: normal', '49 pogo2: blank']],
];

for (const [symbol, level, ticks, says] of CASES) {
  test(`${symbol} hands on in level ${level}`, () => {
    assert.deepEqual(perform(symbol, { level, ticks }), says);
  });
}

test('the second carrot asks for nothing', () => {
  const said = perform('Mc_rabbit_eat', { level: 5, ticks: 110, game: { bunnyeatCount: 2 } });
  assert.equal(
    said.some(line => line.includes('showHint')),
    false,
  );
});
