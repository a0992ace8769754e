/** The game without its page: the real controller, rules and clips, on a clock that the caller turns. */
import '../src/art/index.ts';
import { createWelcome, startGame } from '../src/game/screens.ts';
import { exportRoot, tick } from '../src/game/stage.ts';
import '../src/library/catalogue.ts';
import { runTweens } from '../src/runtime/tweens.ts';
import { game, resetVisit } from '../src/state.ts';

const TICK = 1000 / 24;
let now = 0;

/** One tick of the story, and of whatever glides. */
export function step(): void {
  now += TICK;
  tick();
  runTweens(now);
}

export const ticks = () => Math.round(now / TICK);

/** Numbers from 0 to 1, the same for the same seed. */
export function dice(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** The title, as after loading. The seed decides the game's random choices. */
export function start(seed = 1): void {
  Math.random = dice(seed);
  for (const left of [...exportRoot.children]) exportRoot.remove(left);
  resetVisit();
  createWelcome();
}

/** From the title straight into a level. */
export function enter(level: number): void {
  game.currentLevel = level;
  startGame();
}
