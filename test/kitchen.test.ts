import assert from 'node:assert/strict';
import { test } from 'node:test';
import { level3 } from '../src/game/actors.ts';
import { pointer } from '../src/game/stage.ts';
import { apply, type Point } from '../src/runtime/geometry.ts';
import { game, openLevel, said, tap, wait } from './playground.ts';

/** The large keypad, as it stands when Ninu has put the bread into the oven. */
function openKeypad(): void {
  openLevel(3);
  level3.playFrom('timer', 1);
  wait(10);
}

/** Taps on the corners of a key's drawn face; `true` when it went down at one of them. */
function press(key: 'one' | 'six' | 'zero' | 'btnOn' | 'btnOff', [x, y]: readonly [number, number]): boolean {
  const found = level3.find(`timer.intimer.${key}`);
  if (!found) return false;
  tap(apply(found.stageMatrix, { x, y }));
  return found.currentFrame === 1;
}
const CORNERS = [
  [-5.5, -2.8],
  [5.5, -2.8],
  [5.5, 2.8],
  [-5.5, 2.8],
] as const;

test('the oven takes one, six, zero and on, each on its whole face, and in this order only', () => {
  for (const corner of CORNERS) {
    openKeypad();
    for (const due of ['one', 'six', 'zero', 'btnOn'] as const) {
      for (const wrong of ['one', 'six', 'zero', 'btnOn', 'btnOff'] as const) {
        const before = level3.find(`timer.intimer.${wrong}`)?.currentFrame;
        if (wrong !== due) assert.equal(press(wrong, [0, 0]), before === 1, `${wrong} before ${due}`);
      }
      assert(press(due, corner), `${due} at ${corner}`);
    }
    wait(10);
    assert.equal(level3.find('ovenbutton.tempTxt')?.currentLabel, '160');
  }
});

/** The whisk is in the bowl; whether this stroke begins to whisk. */
function whisks(...path: readonly Point[]): boolean {
  openLevel(3);
  game.LineDraw = true;
  level3.send('bowl1', 'withwhisk');
  wait();
  const [start = { x: 0, y: 0 }] = path;
  pointer.press(start);
  for (const point of path) pointer.move(point);
  pointer.release(start);
  return said.includes('play mixSound');
}

/** Round the bowl, once and a little more, from the top on. */
const round = (radius: number, points: number, way = 1): Point[] =>
  Array.from({ length: Math.ceil(points * 1.3) }, (_, i) => {
    const angle = (way * i * 2 * Math.PI) / points - Math.PI / 2;
    return { x: 349 + radius * Math.cos(angle), y: 385 + 0.6 * radius * Math.sin(angle) };
  });

test('any round stroke over the bowl whisks: wide or narrow, slow or so quick that it is three points', () => {
  for (const radius of [16, 48]) {
    for (const points of [3, 4, 40]) assert(whisks(...round(radius, points)), `${radius} wide, ${points} points`);
  }
  assert(whisks(...round(30, 20, -1), ...round(30, 20, -1)), 'the other way round, twice');
  assert(!whisks({ x: 349, y: 400 }), 'a tap');
  assert(!whisks({ x: 200, y: 300 }, { x: 520, y: 300 }, { x: 520, y: 320 }), 'a stroke beside the bowl');
});
