/** A running level: how it starts, what each tick does, and how it ends. */
import { stopLoops } from '../library/sounding.ts';
import { Clip, create } from '../runtime/clip.ts';
import { game, resetScore } from '../state.ts';
import { mergeStories, setStory } from './after.ts';
import { carried } from './carry.ts';
import { withErrands } from './errands.ts';
import { flow } from './flow.ts';
import { actHint } from './hand.ts';
import { playHintAnim } from './hints.ts';
import { babyReaction } from './idle.ts';
import { counter } from './levels/counter/index.ts';
import { dining } from './levels/dining.ts';
import { kitchen } from './levels/kitchen/index.ts';
import { nursery } from './levels/nursery.ts';
import { shop } from './levels/shop/index.ts';
import type { Level } from './rules.ts';
import { runningLevel, setRunningLevel } from './running.ts';
import { ShowLevelUp, startGame } from './screens.ts';
import { exportRoot, pointer } from './stage.ts';
import { followTouches } from './touch.ts';

/** In the order of the day. */
export const LEVELS = ([nursery, shop, kitchen, counter, dining] as unknown as readonly Level[]).map(withErrands);
export const LAST_LEVEL = LEVELS.length;
for (const [i, { after }] of LEVELS.entries()) setStory(`Level${i + 1}`, mergeStories(after, { 'hint end': actHint }));

/** Ticks from `isHappy` to the panel. */
const HAPPY_TICKS = 60;

const stepName = () => `step${game.currentLevel}` as 'step1';

export function createStep(): void {
  const next = LEVELS[game.currentLevel - 1];
  const level = create(`Level${game.currentLevel}`);
  if (!next || !(level instanceof Clip)) return;
  changeScreen(level);
  game[stepName()] = game.currentStep = level;
  setRunningLevel(next);
  level.on('tick', update);
  followTouches(level);
}

/** A screen or level takes the place of whatever was there. The music plays on. */
export function changeScreen(screen: Clip): void {
  pointer.onMove = undefined;
  stopLoops();
  resetScore();
  flow.isTweenPlaying = flow.isDeaf = false;
  for (const old of [...exportRoot.children]) exportRoot.remove(old);
  exportRoot.add(screen);
  game.currentScreen = screen;
}

/** In its first tick all have come on stage, and can be sent somewhere. */
function setInitState(level: Level): void {
  game.canShow = false;
  level.begin();
}

/** Every tick, after all clips have moved on. */
function update(): void {
  const level = runningLevel();
  if (game.levelUp) return;
  // The nursery leads straight into the shop.
  if (level !== LEVELS[game.currentLevel - 1]) return startGame();
  if (game.isHappy && ++game.happyCnt >= HAPPY_TICKS) return ShowLevelUp();

  if (game.canShow) setInitState(level);
  if (game.Paused) return;

  // On the finger Ninu waits for nothing.
  if (carried() !== 'Dbaby') babyReaction();
  if (game.hintBubble) playHintAnim();
  level.eachTick?.();
}
