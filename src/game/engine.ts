/** A running level: how it starts, what each tick and each tap does, and how it ends. */
import { stop, stopLoops } from '../library/sounding.ts';
import { Clip, create } from '../runtime/clip.ts';
import { tapped } from '../runtime/hits.ts';
import type { TapEvent, Thing } from '../runtime/thing.ts';
import { game } from '../state.ts';
import { here } from './actors.ts';
import { tells, together } from './after.ts';
import { call } from './calls.ts';
import { carried, getHitPoint, onMouseMove, removeDragObject } from './carry.ts';
import { fits, some } from './fits.ts';
import { flow } from './flow.ts';
import { actHint } from './hand.ts';
import { playHintAnim } from './hints.ts';
import { babyReaction, stopBabySound } from './idle.ts';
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
  if (!next || game[handle()]) return;
  const level = create(`Level${game.currentLevel}`);
  if (!(level instanceof Clip)) return;
  exportRoot.add(level);
  game[handle()] = game.currentStep = game.currentScreen = level;
  flow.leaving = false;
  run(next);
  setUpLinks();
  setInitState(level);
}

function setInitState(level: Clip): void {
  flow.endGame = flow.levelupDone = flow.isTweenPlaying = false;
  prepare(running().start);
  // Whoever taps where the hand points means what lies under it.
  here.tappable('hand', false);
  here.tappable('bighand', false);
  running().begin();
  level.on('tick', update);
  level.on('mousedown', onMouseDown);
  level.on('tapend', missed);
  level.on('dragend', drop);
  pointer.onMove(onMouseMove);
  game.canPick = game.showHand = game.canShow = true;
}

export function removeStep(): void {
  if (game.currentStep) {
    flow.endGame = flow.levelupDone = false;
    pointer.offMove(onMouseMove);
    // Whatever was going on in the level goes with it.
    removeDragObject();
    game.targetObject = game.currentTrolly = null;
    flow.isTweenPlaying = game.hintBubble = game.isHappy = false;
    game.hintCount = game.happyCnt = 0;
    stopLoops();
  }
  game.currentStep = null;
  for (const name of ['step1', 'step2', 'step3', 'step4', 'step5'] as const) {
    if (game[name]) exportRoot.remove(game[name]);
    game[name] = null;
  }
}

/** Every tick, after all clips have moved on. */
function update(): void {
  const level = running();
  if (flow.levelupDone) {
    game.showHand = false;
    here.hide('bighand');
  }
  const carriesNinu = carried() === 'Dbaby';
  if (carriesNinu) stop('watchSND', 'tensedSND', 'sobbingSND', 'clapSND', 'laughSND');

  if (game.isHappy && ++game.happyCnt >= HAPPY) {
    call.ShowLevelUp();
    flow.endGame = true;
    game.isHappy = false;
    game.happyCnt = 0;
  }
  if (flow.endGame) return;

  if (game.canShow) {
    game.canShow = false;
    prepare(level.start.filter(({ unseen }) => unseen === 'blank'));
    level.firstTick?.();
  }
  if (game.Paused) return;

  babyReaction();
  if (carriesNinu) stopBabySound();
  if (game.hintBubble) playHintAnim();
  level.eachTick?.();
}

/**
 * A small finger lands up to so many units beside what it means. What lies right under it answers first; where nothing
 * does, what is wished for now is looked for round about.
 */
const BESIDE = 30;
const AROUND = [BESIDE / 2, BESIDE].flatMap(far =>
  Array.from({ length: 8 }, (_, i) => [far * Math.cos((i * Math.PI) / 4), far * Math.sin((i * Math.PI) / 4)] as const),
);
const around = () => AROUND.map(([x, y]) => ({ x: pointer.at.x + x, y: pointer.at.y + y }));

/** What is carried is put down if it belongs where the pointer is: by a tap, or when a finger that drags it is lifted. */
function drop(): void {
  const holds = carried();
  if (flow.isTweenPlaying || !holds) return;
  // Whoever has just been lifted isn't set down at once.
  const places = pointer.came > 2 * BESIDE ? [pointer.at, ...around()] : [pointer.at];
  const hit = (path: string) => places.some(at => getHitPoint(path, at));
  running()
    .drops.find(row => fits(row, holds) && (!row.onto || some<string>(row.onto).some(hit)))
    ?.does();
}

/** The finger came down beside where the carried thing belongs: lifted there, it has missed; it may also drag it on. */
let misses = false;

function missed(): void {
  if (misses && game.dragObject) running().missed?.();
}

/** One tap drops what is carried; with a free hand it also picks. */
function onMouseDown({ target }: TapEvent): void {
  misses = false;
  if (flow.isTweenPlaying) return;
  const free = !game.dragObject;
  if (!free) drop();
  // Whoever taps what hangs on the finger takes hold of it again.
  misses = game.dragObject !== null && pointer.came > BESIDE;
  if (game.dragObject || answers(target) || !free || running().otherwise?.()) return;
  around().some(at => answers(tapped(exportRoot, at), true));
}

function answers(thing: Thing | undefined, beside = false): boolean {
  const row =
    game.canPick &&
    thing &&
    running().taps.find(row => some<string>(row.on).includes(thing.name) && fits(row) && !(beside && row.exact));
  if (row) row.does();
  return !!row;
}

/** Puts the mouse's big hand away. */
export function hideBigHand(): void {
  const hand = here.find('bighand');
  if (!hand) return;
  hand.x = -200;
  hand.visible = false;
}
