/** A running level: how it starts, what each tick and each tap does, and how it ends. */
import { stopLoops } from '../library/sounding.ts';
import { Clip, create } from '../runtime/clip.ts';
import type { Point } from '../runtime/geometry.ts';
import { tapped } from '../runtime/hits.ts';
import { game, resetScore } from '../state.ts';
import { here } from './actors.ts';
import { tells, together } from './after.ts';
import { call } from './calls.ts';
import { carried, getHitPoint, onMouseMove } from './carry.ts';
import { fits, some } from './fits.ts';
import { flow } from './flow.ts';
import { actHint } from './hand.ts';
import { playHintAnim } from './hints.ts';
import { babyReaction } from './idle.ts';
import { counter } from './levels/counter/index.ts';
import { dining } from './levels/dining.ts';
import { kitchen } from './levels/kitchen/index.ts';
import { nursery } from './levels/nursery.ts';
import { shop } from './levels/shop/index.ts';
import { setUpLinks } from './links.ts';
import { prepare } from './prepare.ts';
import type { Level } from './rules.ts';
import { run, running } from './running.ts';
import { exportRoot, pointer } from './stage.ts';

/** In the order of the day. */
export const LEVELS = [nursery, shop, kitchen, counter, dining] as unknown as readonly Level[];
export const LAST_LEVEL = LEVELS.length;
for (const [i, level] of LEVELS.entries()) tells(`Level${i + 1}`, together(level.after, { 'hint end': actHint }));

/** Ticks from the closing scene's beginning to the panel. */
const HAPPY = 60;

const handle = () => `step${game.currentLevel}` as 'step1';

export function createStep(): void {
  const next = LEVELS[game.currentLevel - 1];
  const level = create(`Level${game.currentLevel}`);
  if (!next || !(level instanceof Clip)) return;
  exportRoot.add(level);
  game[handle()] = game.currentStep = game.currentScreen = level;
  flow.leaving = false;
  run(next);
  setUpLinks();
  level.on('tick', update);
  level.on('mousedown', onMouseDown);
  level.on('tapend', missed);
  level.on('dragend', drop);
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
  prepare(level.start);
  // Whoever taps where the hand points means what lies under it.
  here.tappable('hand', false);
  here.tappable('bighand', false);
  level.begin();
}

/** Every tick, after all clips have moved on. */
function update(): void {
  const level = running();
  if (game.levelUp) return;
  if (game.isHappy && ++game.happyCnt >= HAPPY) return call.ShowLevelUp();

  if (game.canShow) setInitState(level);
  if (game.Paused) return;

  if (hangs) hangs.ticks++;
  // On the finger Ninu waits for nothing.
  if (carried() !== 'Dbaby') babyReaction();
  if (game.hintBubble) playHintAnim();
  level.eachTick?.();
}

/** A small finger lands up to so many units beside what it means. */
const BESIDE = 30;
const AROUND = [BESIDE / 2, BESIDE].flatMap(far =>
  Array.from({ length: 8 }, (_, i) => [far * Math.cos((i * Math.PI) / 4), far * Math.sin((i * Math.PI) / 4)] as const),
);

/** In ticks: a second tap by a slip of the finger comes at once. */
const SLIPS = 24;

/** Where a finger took what is carried, or left it hanging after a drag, and how many ticks ago. */
let hangs: { at: Point; ticks: number } | undefined;

const near = (far: number) => !!hangs && Math.hypot(pointer.at.x - hangs.at.x, pointer.at.y - hangs.at.y) <= far;

/** Whoever taps near it takes hold of it again. A slip counts from twice as far. */
const holdsOn = () => near(hangs && hangs.ticks < SLIPS ? 2 * BESIDE : BESIDE);

/**
 * A free hand takes, a full one puts down: what lies right under the finger, or else what is wished for beside it. The
 * finger then counts as being there.
 */
function answers(): boolean {
  const { at } = pointer;
  const holds = carried();
  // Whoever has just been lifted isn't set down at once.
  const around = holds && holdsOn() ? [] : AROUND.map(([x, y]) => ({ x: at.x + x, y: at.y + y }));
  for (const place of [at, ...around]) {
    pointer.at = place;
    const row = holds ? dropHere(holds) : tapHere(place !== at);
    if (!row) continue;
    row.does();
    return true;
  }
  pointer.at = at;
  return false;
}

const dropHere = (holds: string) =>
  running().drops.find(row => fits(row, holds) && some<string>(row.onto).some(path => getHitPoint(path)));

function tapHere(beside: boolean) {
  const name = game.canPick && tapped(exportRoot, pointer.at)?.name;
  return running().taps.find(row => name && some<string>(row.on).includes(name) && fits(row) && !(beside && row.exact));
}

function onMouseDown(): void {
  if (flow.isTweenPlaying) return;
  const free = !game.dragObject;
  const { at } = pointer;
  if (answers()) hangs = free ? { at, ticks: 0 } : undefined;
  else if (free) running().otherwise?.();
}

/** A tap has put down nothing. */
function missed(): void {
  if (game.dragObject && !holdsOn()) running().missed?.(near(2 * BESIDE));
}

/** A finger that drags something is lifted. */
function drop(): void {
  if (!flow.isTweenPlaying && game.dragObject) hangs = answers() ? undefined : { at: pointer.at, ticks: 0 };
}
