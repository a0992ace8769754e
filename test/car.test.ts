import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/art/index.ts';
import { type Clip, create, Stage } from '../src/runtime/clip.ts';
import { perform } from './perform.ts';

const CASES: [drives: string, level: 1 | 2 | 3, ticks: number, says: string[]][] = [
  ['carentercopy2', 1, 60, ['52 showHint h_opendoor', '52 setHintPos 168 278']],
  ['carentercopy2', 2, 60, ['52 showHint h_opendoor']],
  ['carentercopy2', 3, 60, []],
  ['carentercopy3', 2, 60, ['52 hand: 1']],
  ['cargo', 2, 60, ['19 ninu1: laugh', '19 loop LaughSound', '19 car: blank']],
  ['cargohome', 1, 60, ['23 startGame']],
  ['cargohome', 2, 60, []],
];

for (const [drives, level, ticks, says] of CASES) {
  test(`${drives} hands on in level ${level}`, () => assert.deepEqual(perform(drives, { level, ticks }), says));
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
  assert.deepEqual(seated, ['Expnormalcar', 'Exptensecar', 'Expsobbingcar']);
});
