/** A child who does everything but play: no tap, pause or turn of hers may ever leave the game stuck. */
import assert from 'node:assert/strict';
import { exportRoot, pointer } from '../src/game/stage.ts';
import { Clip, type Thing } from '../src/runtime/clip.ts';
import { apply, type Point } from '../src/runtime/geometry.ts';
import { touch } from './child.ts';
import { child, game, leave, loops, said, tap, turn, wait } from './playground.ts';
import { dice } from './simulation.ts';

/** Any number of them, for the tests of each level: SEEDS=500 npm test level1 */
export const seeds = Array.from({ length: Number(process.env.SEEDS ?? 8) }, (_, i) => i + 1);

/** Whatever has been given a name, and so answers to taps. */
function* named(thing: Thing): Generator<Thing> {
  if (!thing.onStage || !thing.visible) return;
  if (thing.name) yield thing;
  if (thing instanceof Clip) for (const part of thing.children) yield* named(part);
}

function drag(path: readonly Point[]): void {
  for (const _ of touch(pointer, path)) wait();
}

/** Faster than the game ticks. */
function tapTwice(at: Point): void {
  for (let i = 0; i < 2; i++) {
    pointer.press(at);
    pointer.release(at);
  }
}

/** The page hears no more of a finger when another comes down. */
function tapBesideThumb(thumb: Point, at: Point): void {
  pointer.press(thumb);
  wait(4);
  tap(at);
}

/** No voice goes on after what is seen: in which states Ninu may be while it sounds. */
export const listening = (voices: Readonly<Record<string, RegExp>>) => () => {
  const state = game.currentBaby?.currentLabel ?? '';
  for (const [voice, states] of Object.entries(voices)) {
    assert(!loops.has(voice) || states.test(state), `${voice} goes on: ${state}`);
  }
};

/** She does mischief until it is done, or for a long time; then she plays, and must get there. */
export function disturbed(seed: number, done: () => boolean, afterEach?: () => void): void {
  const random = dice(seed);
  const upTo = (most: number) => Math.ceil(random() * most);
  const anywhere = (): Point => ({ x: random() * 800, y: random() * 480 });
  const thing = (): Point => {
    const things = [...named(exportRoot)];
    const one = things[upTo(things.length) - 1];
    return one ? apply(one.stageMatrix, { x: 0, y: 0 }) : anywhere();
  };
  const mischief: readonly (readonly [share: number, does: () => void])[] = [
    [30, () => tap(anywhere())],
    [30, () => tap(thing())],
    [16, () => void child(1, done)],
    [4, () => drag([thing(), anywhere(), anywhere(), thing()])],
    [4, () => tapTwice(thing())],
    [4, () => tapBesideThumb(anywhere(), thing())],
    [4, () => leave(upTo(60))],
    [1, () => leave(24 * 60)],
    [4, () => turn(upTo(60))],
    [3, () => wait(upTo(300))],
  ];
  for (let turns = 0; turns < 1000 && !done(); turns++) {
    let lot = random() * 100;
    mischief.find(([share]) => (lot -= share) < 0)?.[1]();
    wait(upTo(8) - 1);
    afterEach?.();
  }
  assert(child(600, done), `hangs after ${said.slice(-8).join(', ')}`);
}
