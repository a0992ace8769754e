/** Children who do everything but play: nothing that they do may leave the game stuck, or tell its story twice. */
import assert from 'node:assert/strict';
import { findThing } from '../src/game/actors.ts';
import { runningLevel } from '../src/game/running.ts';
import { exportRoot, pointer } from '../src/game/stage.ts';
import { Clip } from '../src/runtime/clip.ts';
import { apply, type Point } from '../src/runtime/geometry.ts';
import type { Thing } from '../src/runtime/thing.ts';
import { nextTouch } from './child.ts';
import { child, drag, game, leave, loops, openGame, openLevel, playUntil, said, turn, wait } from './playground.ts';
import { dice } from './simulation.ts';

/** What answers to taps, now or another time: the buttons of a page, or all that the level's tables name. */
function findThings(): Thing[] {
  const named = (thing: Thing): Thing[] => {
    if (!thing.onStage || !thing.visible) return [];
    return [...(thing.name ? [thing] : []), ...(thing instanceof Clip ? thing.children.flatMap(named) : [])];
  };
  if (!game.currentStep || game.levelUp) return named(exportRoot);
  const { taps, drops } = runningLevel();
  const paths = new Set([...taps.flatMap(({ on }) => on), ...drops.flatMap(({ onto }) => onto)]);
  return [...paths].flatMap(path => findThing(path) ?? []).filter(thing => thing.connected && thing.visible);
}

/** She doesn't wait until anything has arrived. */
const tap = (at: Point) => drag(at);

/** Faster than the game ticks. */
function tapTwice(at: Point): void {
  for (let i = 0; i < 2; i++) {
    pointer.press(at);
    pointer.release(at);
  }
}

type Dice = () => number;
const anywhere = (random: Dice): Point => ({ x: random() * 800, y: random() * 480 });
/** Where a thumb holds the tablet: on the very edge of the stage, or just past it. */
const edge = (random: Dice): Point => ({ x: [-1, 0, 800, 801][Math.floor(random() * 4)] ?? 0, y: random() * 480 });

/** In which states Ninu may be while a voice sounds that doesn't end by itself. */
const VOICES: Readonly<Record<string, RegExp>> = {
  LaughSound: /laugh|happy/,
  birdsing: /sing/,
  clapSound: /clap/,
  clockSound: /wait|watch|tense|sob/,
  eatSound: /eat/,
  highlightSound: /normal|watch|withbag/,
  pourSound: /lookwater/,
  sobSound: /sob/,
  talkSound: /talk|stopsing|ask|callpets|fingerclap/,
};

/** No voice goes on after what is seen, and there is one tune at a time. */
function listen(): void {
  const voices = [...loops].filter(id => !/MSC|^welcome|^Win/.test(id));
  assert(loops.size - voices.length < 2, `two tunes: ${[...loops]}`);
  // On the title Ninu laughs, and at the end Mummy eats, too.
  const state = game.currentStep ? (game.currentBaby?.currentLabel ?? '') : 'laugh, eat';
  for (const voice of voices) {
    assert(!game.levelUp && VOICES[voice]?.test(state), `${voice} goes on: ${game.levelUp ? 'the panel' : state}`);
  }
}

/** Mischief until it is done, or this many times. */
function misbehave(random: Dice, times: number, done: () => boolean): void {
  const upTo = (most: number) => Math.ceil(random() * most);
  const thing = (): Point => {
    const things = findThings();
    const one = things[upTo(things.length) - 1];
    return one ? apply(one.stageMatrix, { x: 0, y: 0 }) : anywhere(random);
  };
  /** What a good child would touch now. */
  const right = (): Point => nextTouch(game)?.[0] ?? thing();
  const spot = () => [anywhere, thing, right, edge][upTo(4) - 1]?.(random) ?? anywhere(random);
  const mischief: readonly (readonly [share: number, does: () => void])[] = [
    [24, () => tap(anywhere(random))],
    [26, () => tap(thing())],
    [4, () => tap(edge(random))],
    [16, () => void child(1, done)],
    [5, () => drag(spot(), anywhere(random), anywhere(random), spot())],
    [5, () => tapTwice(spot())],
    // What she has put down may still be on its way.
    [4, () => [right(), spot()].forEach(tap)],
    // A thumb that rests there: the page hears no more of it when another finger comes down.
    [4, () => pointer.press(spot())],
    [4, () => leave(upTo(60))],
    [1, () => leave(24 * 60)],
    [4, () => turn(upTo(60))],
    [3, () => wait(upTo(300))],
  ];
  for (let turns = 0; turns < times && !done(); turns++) {
    let lot = random() * 100;
    mischief.find(([share]) => (lot -= share) < 0)?.[1]();
    wait(upTo(8) - 1);
    listen();
  }
}

/** The nursery leads on to the shop, the others to their panel. */
const through = (level: number) => () => (level === 1 ? game.currentLevel === 2 && game.startHint : !!game.levelUp);
const open = (level: number, seed: number) => (level === 1 ? openGame(seed) : openLevel(level, seed));

/** What comes as often for every child: each wish, and what all do besides waiting, and besides what two taps at once skip. */
const story = () =>
  said.filter(line => !/^(play|loop|D[a-z]+) |normal|watch|tense|sob|dropninu|^[A-Z]\w+$/.test(line)).sort();
const stories: string[][] = [];
function told(level: number): string[] {
  if (!stories[level]) {
    open(level, 1);
    playUntil(through(level), 600);
    stories[level] = story();
  }
  return stories[level];
}

export function disturbLevel(level: number, seed: number): void {
  const expected = told(level);
  open(level, seed);
  const random = dice(seed);
  misbehave(random, 1000, through(level));
  playUntil(through(level), 600);
  listen();
  assert.deepEqual(story(), expected);
  // She taps on for joy, and one who plays gets on from there.
  const panelHasGone = () => !game.levelUp;
  for (let taps = 0; taps < 20 && !panelHasGone(); taps++) tap((random() < 0.5 ? edge : anywhere)(random));
  playUntil(panelHasGone, 60);
}

/** From the title to the next day's nursery. On each panel she may go home or begin anew, and then comes here once more. */
export function disturbDay(seed: number): void {
  openGame(seed);
  const random = dice(seed);
  for (const screen of 'Level2 Level3 Level4 Level5 YouWin Welcome Level1'.split(' ')) {
    const reached = () => game.currentScreen?.definition.name === screen;
    misbehave(random, random() * 200, reached);
    playUntil(reached, 1500);
    listen();
  }
}
