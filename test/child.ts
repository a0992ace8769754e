/**
 * A child of three plays: she can't read, but knows the picture in the bubble, the shining arrow and a
 * round button when she sees them. The same child plays in the tests, in the browser and for `npm run film`.
 * What she knows of each level stands in `child/`.
 */
import type { Point } from '../src/runtime/geometry.ts';
import type { Pointer } from '../src/runtime/pointer.ts';
import type { game } from '../src/state.ts';
import { counter } from './child/counter.ts';
import { dining } from './child/dining.ts';
import { Eyes, type Knows } from './child/eyes.ts';
import { kitchen } from './child/kitchen.ts';
import { nursery } from './child/nursery.ts';
import { shop } from './child/shop.ts';

const LEVELS: Readonly<Record<number, Knows>> = { 1: nursery, 2: shop, 3: kitchen, 4: counter, 5: dining };
const BUTTONS = ['BtnPlay', 'BtnStart', 'mc.BtnNext', 'BtnPlayAgain', 'BtnBack'];

/** What she touches now: one point for a tap, several for a stroke. Nothing while there is nothing to do. */
export function nextTouch(now: typeof game): readonly Point[] | undefined {
  const scene = now.levelUp ?? now.currentScreen;
  if (!scene) return undefined;
  const eyes = new Eyes(scene, now.dragObject?.name);
  const { arrows = [], looks, wishes } = LEVELS[now.currentLevel] ?? { wishes: {} };
  const touch = eyes.first([...BUTTONS, ...arrows]) ?? looks?.(eyes) ?? wished(eyes, wishes) ?? eyes.pointed();
  return touch && 'x' in touch ? [touch] : touch;
}

function wished(eyes: Eyes, wishes: Knows['wishes']): Point | undefined {
  const [take, put] = wishes[eyes.state('hint.hint') ?? ''] ?? [];
  if (eyes.holds) return put ? eyes.at(put) : undefined;
  return take && eyes.sees('hint') && eyes.state('hint') === 'end' ? eyes.at(take) : undefined;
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
