/*
 * Checks what the rabbit and the parrot set off in levels 1 and 5. Most tests let perform send a
 * pet to a state and compare the lines it returns; some set counters beforehand, or read the game
 * object that perform leaves behind. The last test works without a level: it puts a pet alone on a
 * stage and compares where its body is at the end of a movement and in the state that follows.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/art/index.ts';
import '../src/library/catalogue.ts';
import { Clip, create, Stage } from '../src/runtime/clip.ts';
import { game } from '../src/state.ts';
import { perform } from './perform.ts';

type Case = [does: string, level: 1 | 5, ticks: number, says: string[]];

/**
 * The same state may stand here for two levels, since its end depends on the level: after comein
 * the rabbit turns to ninu2 in level 1, but just goes to normal in level 5.
 */
const CASES: Case[] = [
  ['bunny comein', 1, 60, ['23 play jumpSound', '39 stop jumpSound', '39 bunny: lookninu', '39 ninu2: askbunny']],
  ['bunny comein', 5, 60, ['23 play jumpSound', '39 stop jumpSound', '39 bunny: normal']],
  ['bunny gocrib', 1, 60, ['5 play jumpSound', '31 stop jumpSound', '31 bunny: cribnormal']],
  [
    'bunny jump',
    1,
    70,
    [
      ...[8, 24, 40].flatMap(tick => [`${tick} play jumpSound`, `${tick + 8} stop jumpSound`]),
      '48 bunny: lookninu',
      '48 ninu2: think',
    ],
  ],
  [
    'bunny nobanana',
    5,
    60,
    [
      '5 play bunnyNo',
      '39 play fruitThrow',
      '50 stop fruitThrow',
      '50 bunny: normal',
      '50 ninu2: normal',
      '50 wish: h_apple',
    ],
  ],
  [
    'bunny noapple',
    5,
    60,
    ['5 play bunnyNo', '35 play fruitThrow', '50 stop fruitThrow', '50 bunny: normal', '50 ninu2: think'],
  ],
  [
    'bunny eatcarrot',
    5,
    110,
    [
      '14 play bunnyEat',
      '14 ninu2: normal',
      '14 wish: h_chilli',
      '51 stop bunnyEat',
      '65 play bunnyEat',
      '107 stop bunnyEat',
      '107 bunny: normal',
    ],
  ],
  ['pogo1 comein', 1, 60, ['24 ninu2: handahed', '47 loop birdsing', '47 ninu2: singsong', '47 pogo1: blank']],
  ['pogo2 gocrib', 1, 60, ['49 play LaughSound', '49 ninu2: laugh', '49 pogo2: blank', '49 pogo3: normal']],
  ['bird fly', 5, 80, ['72 bird: normal', '72 wish: h_banana', '72 wish at 235 200']],
  ['bird goaway', 5, 50, ['42 bird: blank']],
];

for (const [does, level, ticks, says] of CASES) {
  test(`${does} goes on in level ${level}`, () => {
    assert.deepEqual(perform(does, { level, ticks }), says);
  });
}

test('with the second carrot Ninu thinks of Pogo no more', () => {
  // One carrot is already counted. Without that, the same scene wishes for h_chilli at tick 14, as
  // the table above tells.
  const said = perform('bunny eatcarrot', { level: 5, ticks: 110, game: { bunnyeatCount: 1 } });
  assert.equal(
    said.some(line => line.includes('wish')),
    false,
  );
});

test('Pogo eats two chillies, and flies home', () => {
  const meal = ['16 play birdEat', '51 stop birdEat', '67 play birdEat', '97 stop birdEat'];
  for (const [eaten, then] of [
    [0, ['97 bird: normal']],
    [1, ['97 play flySound', '97 bird: goaway']],
  ] as const) {
    // The meal takes the same ticks both times. Only the count set before decides whether tick 97
    // leads to normal or to goaway.
    const said = perform('bird eat', { level: 5, ticks: 110, game: { birdeatCount: eaten } });
    assert.deepEqual(said, [...meal, ...then]);
  }
});

test("whatever the rabbit is given, Ninu's patience begins anew", () => {
  for (const does of ['bunny nobanana', 'bunny noapple', 'bunny eatcarrot']) {
    perform(does, { level: 5, ticks: 60, game: { responseTime: 9 } });
    // Can be read here because perform resets the game before a scene, not after it.
    assert.equal(game.responseTime, 0, does);
  }
});

test('the pets stay where their hop or flight has brought them', () => {
  for (const [pet, comes, path, frames, rests, at] of [
    ['Mc_Rabbit2', 'comein', 'Mc_Rabbitjumplefttoright.rabbit', 39, 'normal', 'Mc_rabbit_normal'],
    ['Mc_Rabbit2', 'gocrib', 'Mc_Rabbitpickcrown.rabbit', 31, 'cribnormal', 'Mc_rabbit_normal'],
    ['Mc_parrot', 'fly', 'birdflytodog_step01.lands', 72, 'normal', 'normaltodog'],
  ] as const) {
    const stage = new Stage();
    const actor = create(pet);
    assert(actor instanceof Clip);
    stage.add(actor);
    let ticks = 0;
    // Both calls move the same actor on the same count of ticks, so the resting state is entered
    // straight from the last frame of the movement. A body that isn't found gives an empty list.
    const bodyIn = (state: string, path: string, frames: number) => {
      actor.goTo(state);
      for (let i = 0; i < frames; i++) stage.advance(++ticks);
      return actor.find(`${path}.body`)?.stageMatrix ?? [];
    };
    // The actor has to be on stage before it can be sent to a state.
    stage.advance(++ticks);
    const landed = bodyIn(comes, path, frames);
    const sits = bodyIn(rests, at, 1);
    // A missing value counts as 99, which puts it far outside the tolerance instead of making the
    // result NaN.
    const off = landed.map((value, i) => Math.abs(value - (sits[i] ?? 99)));
    // The length is asked for first because Math.max of nothing is -Infinity, and a body that was
    // never found would pass.
    assert(landed.length && Math.max(...off) < 0.3, `${comes}: ${landed} and ${sits}`);
  }
});
