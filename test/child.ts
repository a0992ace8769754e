/**
 * A child of three plays: she can't read, but knows the picture in the bubble, the shining arrow and a
 * round button when she sees them. The same child plays in the tests, in the browser and for `npm run film`.
 * What she knows of each level stands in `child/`.
 */
import type { Clip } from '../src/runtime/clip.ts';
import type { Point } from '../src/runtime/geometry.ts';
import type { Pointer } from '../src/runtime/input.ts';
import type { game } from '../src/state.ts';
import { Eyes, inView, type Knows } from './child/eyes.ts';
import { nursery } from './child/nursery.ts';

const LEVELS: Readonly<Record<number, Knows>> = { 1: nursery };

/** With a place on it that she can hit. */
const BUTTONS: readonly (readonly [path: string, x?: number, y?: number])[] = [
  ['BtnPlay'],
  ['BtnStart'],
  ['hintArrow.hintArrow', 14, -163],
];

/** What she touches now: one point for a tap, several for a stroke. Nothing while there is nothing to do. */
export function nextTouch({ currentScreen, currentLevel, dragObject }: typeof game): readonly Point[] | undefined {
  if (!currentScreen) return undefined;
  const eyes = new Eyes(currentScreen);
  const button = BUTTONS.filter(([path]) => eyes.sees(path))
    .map(place => eyes.at(...place))
    .find(inView);
  if (button) return [button];

  const { wishes, looks } = LEVELS[currentLevel] ?? { wishes: {} };
  const seen = looks?.(eyes);
  if (seen) return 'x' in seen ? [seen] : seen;
  const wish = wishes[eyes.state('hint.hint') ?? ''];
  if (!wish) return undefined;
  const [take, put] = wish;
  const bubble = currentScreen.find('hint') as Clip | undefined;
  const asked = bubble?.visible && bubble.currentLabel === 'end';
  // Most things have their middle near their own zero.
  const at = dragObject && put ? eyes.at(put) : asked ? eyes.at(take) : undefined;
  return at && [at];
}

/** A finger on the screen, tick by tick. */
export function* touch(pointer: Pointer, [start, ...path]: readonly Point[]): Generator<void, void, void> {
  if (!start) return;
  pointer.press(start);
  yield;
  yield;
  for (const point of path) {
    pointer.move(point);
    yield;
  }
  pointer.release(path.at(-1) ?? start);
}

/** She looks for something to touch, twice a second. `touched` hears of it. */
export function* play(
  now: typeof game,
  pointer: Pointer,
  touched?: (path: readonly Point[]) => void,
): Generator<void, void, void> {
  for (;;) {
    const path = nextTouch(now);
    if (path) {
      touched?.(path);
      yield* touch(pointer, path);
    }
    for (let i = 0; i < 12; i++) yield;
  }
}
