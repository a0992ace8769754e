/*
 * Puts the car clips into their named states and checks what they say, whether the seat can be
 * tapped and where the bodywork is drawn. The first group of tests hands a symbol with its state,
 * a level and a number of ticks to `perform` and compares the lines it returns. The others add a
 * new clip to a `Stage`, advance it to tick 0 and steer it with `goTo`. They advance the stage
 * after `goTo` before they read anything from the clip.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/art/index.ts';
import { Clip, create, Stage } from '../src/runtime/clip.ts';
import { Picture, type Thing } from '../src/runtime/thing.ts';
import { perform } from './perform.ts';

const CASES: [drives: string, level: 1 | 2, ticks: number, says: string[]][] = [
  ['car callcar', 1, 60, ['52 wish: h_opendoor', '52 wish at 168 278']],
  ['car11 callcar1', 2, 60, ['52 wish: h_opendoor']],
  // It is its first state: it has begun before the first tick.
  ['car comein', 2, 60, ['51 hand: cardoor']],
  ['car goout', 2, 60, ['19 loop LaughSound', '19 car: blank']],
  ['car gohome', 1, 60, ['23 on to level 2']],
  ['car11 gohome', 2, 60, []],
];

for (const [drives, level, ticks, says] of CASES) {
  test(`what follows ${drives} in level ${level}`, () => assert.deepEqual(perform(drives, { level, ticks }), says));
}

test('the seat takes taps while Ninu waits in the car', () => {
  const car = create('carin') as Clip;
  const stage = new Stage();
  stage.add(car);
  stage.advance(0);
  const seated = ['Expnormalcar', 'Exptensecar', 'Expsobbingcar', 'dropninu', 'goout'].filter(state => {
    car.goTo(state);
    stage.advance(1);
    return car.find('ninuhit')?.onStage;
  });
  // `dropninu` and `goout` are in the list above to prove that the seat leaves the stage again.
  assert.deepEqual(seated, ['Expnormalcar', 'Exptensecar', 'Expsobbingcar']);
});

/** Where its bodywork is drawn. */
function body(thing: Thing): number[] | undefined {
  // What is off the stage is skipped with all its children, so undefined means that the bodywork
  // isn't drawn. The search goes depth first and stops at the first match.
  if (!thing.onStage) return undefined;
  if (thing instanceof Picture) return thing.id === '_112' ? thing.stageMatrix.map(Math.round) : undefined;
  if (!(thing instanceof Clip)) return undefined;
  for (const child of thing.children) {
    const found = body(child);
    if (found) return found;
  }
  return undefined;
}

test('it parks, opens and sets off in the same place', () => {
  for (const [symbol, states] of [
    ['carin', { comein: 60, Expnormalcar: 1, Expsobbingcar: 1, dropninu: 1, goout: 1 }],
    ['carincopy2', { callcar: 60, dropninu: 1, gohome: 1 }],
    ['carincopy', { callcar1: 60, dropninu: 1, gohome: 1 }],
  ] as const) {
    const stage = new Stage();
    const car = create(symbol) as Clip;
    stage.add(car);
    stage.advance(0);
    const places = Object.entries(states).map(([state, ticks]) => {
      car.goTo(state);
      for (let tick = 1; tick <= ticks; tick++) stage.advance(tick);
      return body(car);
    });
    // If the bodywork were found in no state, all places would be undefined and so equal: the loop
    // below would pass.
    assert.ok(places[0]);
    for (const place of places) assert.deepEqual(place, places[0], symbol);
  }
});
