/*
 * Plays the levels by looking at where a hand points, and collects the steps at which a tap there,
 * or near it, changes nothing. `pointing` reads pose and fingertip from the running step, and
 * `tapAtTips` goes through levels 1 to 5, tapping at a fixed offset from the tip. The last test
 * taps nowhere itself, but watches levels 3 and 4 while a thing is carried.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Clip } from '../src/runtime/clip.ts';
import type { Point } from '../src/runtime/geometry.ts';
import { Eyes } from './child/eyes.ts';
import { game, openLevel, playUntil, tap, wait } from './playground.ts';

/** The level's own, and the one on the oven's keys. */
const HANDS = ['hand', 'timer.hand'];
/** Ticks between seeing a hand and tapping there. */
const DELAY = 34;

const find = (path: string) => game.currentStep?.find(path) as Clip | undefined;
const wish = () => find('hint.hint')?.currentLabel;
/**
 * Either sign is enough, because a level may lead straight on to the next one without a panel.
 */
const done = (level: number) => game.levelUp !== null || game.currentLevel !== level;

/** In which pose a hand points, and where. */
function pointing(): readonly [pose: string, tip: Point] | undefined {
  const eyes = game.currentStep && new Eyes(game.currentStep);
  const hand = HANDS.find(hand => eyes?.pointed(hand));
  const tip = hand && eyes?.pointed(hand);
  return tip ? [`${hand} ${eyes?.state(hand)}`, tip] : undefined;
}

/** Plays all levels, and taps this far from each fingertip: how often, and at which steps nothing follows. */
function tapAtTips(right: number, down: number): readonly [taps: number, lost: string[]] {
  let taps = 0;
  const lost: string[] = [];
  for (const level of [1, 2, 3, 4, 5]) {
    openLevel(level);
    while (!done(level)) {
      playUntil(() => pointing() || done(level));
      wait(DELAY);
      // The hand is looked up again after the delay. If it has gone meanwhile, no tap is counted
      // and the loop looks for the next one.
      const [pose, tip] = pointing() ?? [];
      if (!tip) continue;
      // Only the pose counts, not the tip: a hand that merely moves is not an answer, while one
      // that vanishes is.
      const understood = () => pointing()?.[0] !== pose;
      taps++;
      tap({ x: tip.x + right, y: tip.y + down });
      wait(9);
      if (understood()) continue;
      lost.push(`level ${level}, ${pose}, ${wish()}`);
      playUntil(understood, 60);
    }
  }
  return [taps, lost];
}

test('whoever taps the fingertip is understood, at every step of every level', () => {
  const [, lost] = tapAtTips(0, 0);
  assert.deepEqual(lost, []);
});

test('a small finger lands beside it, and is nearly always understood, too', () => {
  const ways = [
    [30, 0],
    [21, 21],
    [0, 30],
    [-21, 21],
    [-30, 0],
    [-21, -21],
    [0, -30],
    [21, -21],
  ] as const;
  const all = ways.map(([right, down]) => tapAtTips(right, down));
  const taps = all.reduce((sum, [taps]) => sum + taps, 0);
  const lost = all.flatMap(([, lost]) => lost);
  // Strictly less than 3 percent: of 200 taps 5 may be lost, but not 6. Without any taps 0 < 0
  // fails as well.
  assert(lost.length < 0.03 * taps, `${lost.length} of ${taps} taps:\n${lost.join('\n')}`);
});

test('in the kitchen and at the counter the hand or a pale picture shows where a carried thing belongs', () => {
  const unclear = new Set<string>();
  for (const [level, places] of [
    [3, ['sheet', 'butter', 'bowl', 'bowl1']],
    [4, ['cuttingboard', 'tray']],
  ] as const) {
    openLevel(level);
    const shown = () => pointing() || places.some(place => find(place)?.alpha === 0.5);
    // Serves as the end condition and as a probe: it notes unclear moments in passing, and the set
    // keeps each wish once.
    const looks = () => {
      if (game.dragObject && !shown()) unclear.add(`level ${level}, ${wish()}`);
      return done(level);
    };
    playUntil(looks);
  }
  assert.deepEqual([...unclear], []);
});
