/**
 * The whole game without a browser: the real controller, rules and clips, as fast as they run.
 *
 *   openGame(); child(30); said → ['Welcome', 'play ClickSound', 'loop ingame1MSC', …]
 */
import assert from 'node:assert/strict';
import { mock } from 'node:test';
import { provide } from '../src/game/calls.ts';
import { carried } from '../src/game/carry.ts';
import { flow } from '../src/game/flow.ts';
import { hintId } from '../src/game/hints.ts';
import { callPause, callUnpause } from '../src/game/pause.ts';
import { pointer } from '../src/game/stage.ts';
import { levels } from '../src/library/cast/index.ts';
import { Clip } from '../src/runtime/clip.ts';
import type { Point } from '../src/runtime/geometry.ts';
import { type SoundHandle, usePlayer } from '../src/runtime/sound.ts';
import { game } from '../src/state.ts';
import { Eyes } from './child/eyes.ts';
import { nextTouch, play, touch } from './child.ts';
import { enter, start, step } from './simulation.ts';

const ACTORS = new Set([...Object.values(levels).flatMap(level => Object.keys(level)), 'hint.hint']);
for (const guide of ['hint', 'hand']) ACTORS.delete(guide);
/** Who is in which state. */
let states = new Map<string, string>();
/** Who plays in the scene that was seen last. */
let actors: [who: string, actor: Clip][] = [];
let seen: Clip | null = null;
/** Of whom it is also told when they come and go, and whether they are there. */
const watched = new Map<string, boolean>();

/** What was seen and heard, in order. */
export let said: string[] = [];
/** Like `said`, but sorted within a tick: first the sounds, then the scene, all others and the wish, each by name. */
export let told: string[] = [];
const KINDS = [/^(play|loop) /, /^\w+$/, /^(?!wish )/, /^wish /];
const kindOf = (line: string) => KINDS.findIndex(kind => kind.test(line));
/** Since the last tick. */
let news: string[] = [];

function say(line: string): void {
  said.push(line);
  news.push(line);
}

/** What ads were asked for, in order. */
export const ads: string[] = [];
provide({ showAd: type => void ads.push(type) });

/** What sounds without end. */
export const loops = new Set<string>();

/** What was told from wish to wish, a line for each: `h_carrot: bunny eatcarrot, ninu2 lookbunny`. */
export function tellWishes(what: RegExp): string[] {
  return told
    .filter(line => line.startsWith('wish ') || what.test(line))
    .join(', ')
    .split(/(?:, )?wish /)
    .map(wish => wish.replace(/^(h_\w+),/, '$1:'));
}

/** A table of that, in which a long line may go on in the next. */
export const linesOf = (table: string) => table.trim().replace(/,\s+/g, ', ').split(/\n\s*/);

export function openGame(seed?: number): void {
  // Only ads wait with `setTimeout`: here none ever comes.
  mock.restoreAll();
  mock.method(globalThis, 'setTimeout', () => 0);
  states = new Map();
  [said, told, news] = [[], [], []];
  loops.clear();
  watched.clear();
  usePlayer({
    volume: 1,
    play(id, endless) {
      say(`${endless ? 'loop' : 'play'} ${id}`);
      if (endless) loops.add(id);
      return { id, loops: endless, volume: 1, stop: () => void loops.delete(id) } satisfies SoundHandle;
    },
  });
  start(seed);
  wait(2);
}

/** Straight into a level: what it takes from those before is as after a fresh start. */
export function openLevel(level: number, seed?: number): void {
  openGame(seed);
  [said, told, news] = [[], [], []];
  enter(level);
  wait();
}

/** From now on it is also told when these come and go: `clock comes`. */
export function watch(...paths: readonly string[]): void {
  for (const path of paths) watched.set(path, isThere(path));
}

function isThere(path: string): boolean {
  const eyes = new Eyes(game.currentScreen as Clip);
  return eyes.sees(path) && eyes.state(path) !== 'blank';
}

function look(): void {
  const scene = game.currentScreen;
  const see = (who: string, state: string) => {
    if (states.get(who) === state) return;
    states.set(who, state);
    if (state && state !== 'blank') say(who === 'scene' ? state : `${who.replace('hint.hint', 'wish')} ${state}`);
  };
  see('scene', scene?.definition.name ?? 'nothing');
  if (scene !== seen) {
    seen = scene;
    actors = [...ACTORS].flatMap(who => {
      const actor = scene?.find(who);
      return actor instanceof Clip && actor.definition.labels?.size ? [[who, actor]] : [];
    });
  }
  for (const [path, was] of watched) {
    const is = isThere(path);
    if (is !== was) say(`${path} ${is ? 'comes' : 'goes'}`);
    watched.set(path, is);
  }
  for (const [who, actor] of actors) see(who, actor.onStage && actor.visible ? (actor.currentLabel ?? '') : '');
  told.push(...news.sort().sort((a, b) => kindOf(a) - kindOf(b)));
  news = [];
}

export function wait(ticks = 1): void {
  for (let i = 0; i < ticks; i++) {
    step();
    look();
  }
}

/** A finger comes down, goes along these points, and is lifted. */
export function drag(...path: readonly Point[]): void {
  for (const _ of touch(pointer, path)) wait();
}

/** Taps, and waits until a thing that is put down from afar has arrived. */
export function tap(at: Point): void {
  drag(at);
  while (flow.isTweenPlaying) wait();
}

/** Where its own zero is, whatever lies there. */
export function tapOn(name: string): void {
  const thing = game.currentScreen?.find(name);
  assert(thing, `${name} isn't there`);
  tap(thing.stagePoint);
}

/** She plays for this many seconds, or until `done`. */
export function child(seconds: number, done = () => false): boolean {
  const hand = play(game, pointer);
  for (let i = 0; i < 24 * seconds && !done(); i++) {
    hand.next();
    wait();
  }
  return done();
}

/** She has to get there in this many seconds: else the test fails, and tells where she is stuck, without Ninu's fretting. */
export function playUntil(done: () => unknown, seconds = 300): void {
  if (child(seconds, () => !!done())) return;
  const touches = nextTouch(game) ? 'taps on' : 'knows nothing to touch: see test/child';
  const last = said.filter(line => !/ normal$|watch|tense|sob/i.test(line)).slice(-8);
  assert.fail(
    `Stuck at the wish ${hintId()}: the child holds ${carried() ?? 'nothing'} and ${touches}. The last: ${last.join(', ')}`,
  );
}

/** The app is left, and its pause picture tapped later. */
export function leave(ticks: number): void {
  callPause();
  wait(ticks);
  callUnpause();
}

/** The device is held upright for a while: nothing is seen, nothing takes taps. */
export function turn(ticks: number): void {
  game.lockGame = 1;
  wait(ticks);
  game.lockGame = null;
}

export { ticks } from './simulation.ts';
export { game };
