/** A running level: how it starts, what each tick and each tap does, and how it ends. */
import { stopLoops } from '../library/sounding.ts';
import { Clip, create } from '../runtime/clip.ts';
import type { Point } from '../runtime/geometry.ts';
import { findTapped } from '../runtime/hits.ts';
import { game, resetScore } from '../state.ts';
import { here } from './actors.ts';
import { mergeStories, setStory } from './after.ts';
import { call } from './calls.ts';
import { carried, getHitPoint, onMouseMove } from './carry.ts';
import { fits, listOf } from './fits.ts';
import { flow } from './flow.ts';
import { actHint } from './hand.ts';
import { playHintAnim } from './hints.ts';
import { hopUp } from './hop.ts';
import { babyReaction } from './idle.ts';
import { counter } from './levels/counter/index.ts';
import { dining } from './levels/dining.ts';
import { kitchen } from './levels/kitchen/index.ts';
import { nursery } from './levels/nursery.ts';
import { shop } from './levels/shop/index.ts';
import { setUpLinks } from './links.ts';
import { checkTaps, prepare } from './prepare.ts';
import type { Level } from './rules.ts';
import { runningLevel, setRunningLevel } from './running.ts';
import { exportRoot, pointer } from './stage.ts';

/** In the order of the day. */
export const LEVELS = [nursery, shop, kitchen, counter, dining] as unknown as readonly Level[];
export const LAST_LEVEL = LEVELS.length;
for (const [i, { after }] of LEVELS.entries()) setStory(`Level${i + 1}`, mergeStories(after, { 'hint end': actHint }));

/** Ticks from the closing scene's beginning to the panel. */
const HAPPY_TICKS = 60;

const handle = () => `step${game.currentLevel}` as 'step1';

export function createStep(): void {
  const next = LEVELS[game.currentLevel - 1];
  const level = create(`Level${game.currentLevel}`);
  if (!next || !(level instanceof Clip)) return;
  exportRoot.add(level);
  game[handle()] = game.currentStep = game.currentScreen = level;
  flow.isDeaf = false;
  setRunningLevel(next);
  setUpLinks();
  level.on('tick', update);
  level.on('mousedown', onMouseDown);
  level.on('tapend', onTapEnd);
  level.on('dragend', onDragEnd);
  pointer.onMove(onMouseMove);
}

/** Whatever was going on in the level goes with it. */
export function removeStep(): void {
  pointer.offMove(onMouseMove);
  stopLoops();
  resetScore();
  flow.isTweenPlaying = false;
  for (const name of ['step1', 'step2', 'step3', 'step4', 'step5'] as const) {
    if (game[name]) exportRoot.remove(game[name]);
    game[name] = null;
  }
  game.currentStep = null;
}

/** In its first tick all have come on stage, and can be sent somewhere. */
function setInitState(level: Level): void {
  game.canShow = false;
  checkTaps(level);
  prepare(level.start);
  // Whoever taps where the hand points means what lies under it.
  here.setTappable('hand', false);
  here.setTappable('bighand', false);
  level.begin();
}

/** Every tick, after all clips have moved on. */
function update(): void {
  const level = runningLevel();
  if (game.levelUp) return;
  if (game.isHappy && ++game.happyCnt >= HAPPY_TICKS) return call.ShowLevelUp();

  if (game.canShow) setInitState(level);
  if (game.Paused) return;

  if (lastGrip) lastGrip.ticks++;
  // On the finger Ninu waits for nothing.
  if (carried() !== 'Dbaby') babyReaction();
  if (game.hintBubble) playHintAnim();
  level.eachTick?.();
}

/** A small finger lands up to so many units beside what it means. */
const FINGER_REACH = 30;
const AROUND = [FINGER_REACH / 2, FINGER_REACH].flatMap(far =>
  Array.from({ length: 8 }, (_, i) => [far * Math.cos((i * Math.PI) / 4), far * Math.sin((i * Math.PI) / 4)] as const),
);

/** In ticks: a second tap by a slip of the finger comes at once. */
const SLIP_TICKS = 24;

/** Where a finger took what is carried, or left it hanging after a drag, and how many ticks ago. */
let lastGrip: { at: Point; ticks: number } | undefined;

const isNearGrip = (far: number) =>
  !!lastGrip && Math.hypot(pointer.position.x - lastGrip.at.x, pointer.position.y - lastGrip.at.y) <= far;

/** Whoever taps near it takes hold of it again. A slip counts from twice as far. */
const gripsAgain = () => isNearGrip(lastGrip && lastGrip.ticks < SLIP_TICKS ? 2 * FINGER_REACH : FINGER_REACH);

/**
 * A free hand takes, a full one puts down: what lies right under the finger, or else what is wished for beside it. The
 * finger then counts as being there.
 */
function takeOrPutDown(): boolean {
  const finger = pointer.position;
  const holds = carried();
  // Whoever has just been lifted isn't set down at once.
  const around = holds && gripsAgain() ? [] : AROUND.map(([x, y]) => ({ x: finger.x + x, y: finger.y + y }));
  for (const place of [finger, ...around]) {
    pointer.position = place;
    const row = holds ? findDrop(holds) : findTap(place !== finger);
    if (!row) continue;
    row.does();
    return true;
  }
  pointer.position = finger;
  return false;
}

const findDrop = (holds: string) =>
  runningLevel().drops.find(row => fits(row, holds) && listOf<string>(row.onto).some(path => getHitPoint(path)));

function findTap(isBeside: boolean) {
  const name = game.canPick && findTapped(exportRoot, pointer.position)?.name;
  if (!name) return undefined;
  return runningLevel().taps.find(
    row => listOf<string>(row.on).includes(name) && fits(row) && !(isBeside && row.exact),
  );
}

function onMouseDown(): void {
  // A thumb on the screen's edge reaches the level also behind the panel.
  if (game.levelUp) return;
  // The panel that soon comes is not meant.
  if (game.isHappy) flow.isDeaf = true;
  if (flow.isTweenPlaying) return;
  const free = !game.dragObject;
  const at = pointer.position;
  if (takeOrPutDown()) lastGrip = free ? { at, ticks: 0 } : undefined;
  else if (game.dragObject) hopUp(game.dragObject);
  else runningLevel().otherwise?.();
}

/** A tap has put down nothing. */
function onTapEnd(): void {
  if (game.dragObject && !gripsAgain()) runningLevel().missed?.(isNearGrip(2 * FINGER_REACH));
}

/** A finger that drags something is lifted. */
function onDragEnd(): void {
  if (flow.isTweenPlaying || !game.dragObject) return;
  lastGrip = takeOrPutDown() ? undefined : { at: pointer.position, ticks: 0 };
}
