/** Finds, in the page of `npm run bench`, the moment of a level with most to draw. */
import { exportRoot, pointer } from '../src/game/stage.ts';
import { Clip } from '../src/runtime/clip.ts';
import { onMistake } from '../src/runtime/mistakes.ts';
import type { Thing } from '../src/runtime/thing.ts';
import { game } from '../src/state.ts';
import { play } from '../test/child.ts';
import { enter, start, step } from '../test/simulation.ts';

interface Full {
  tick: number;
  wish: string;
  pictures: number;
}

/** Ticks that a child needs at most for a level. */
const LEVEL = 24 * 60 * 8;

// As in the shipped game.
onMistake(() => undefined);

/** A child plays the level; after each of her ticks `look` may end it. */
export function watch(level: number, look: (tick: number) => boolean): void {
  start();
  enter(level);
  const child = play(game, pointer);
  for (let tick = 0; tick < LEVEL && game.currentLevel === level && !game.levelUp && !look(tick); tick++) {
    child.next();
    step();
  }
}

function drawn(thing: Thing): number {
  if (!thing.onStage || !thing.visible) return 0;
  return thing instanceof Clip ? thing.children.reduce((sum, child) => sum + drawn(child), 0) : 1;
}

export function fullest(level: number): Full {
  let full = { tick: 0, wish: '', pictures: 0 };
  watch(level, tick => {
    const pictures = drawn(exportRoot);
    if (pictures > full.pictures) {
      const wish = (game.currentScreen?.find('hint.hint') as Clip | undefined)?.currentLabel ?? '';
      full = { tick, wish, pictures };
    }
    return false;
  });
  return full;
}
