/** A running level: how it starts, what each tick and each tap does, and how it ends. */
import { play, stop, stopLoops } from '../library/sounding.ts';
import { Clip, create, type TapEvent } from '../runtime/clip.ts';
import { game } from '../state.ts';
import { actor, prepare, send, tappable, visible } from './actors.ts';
import { call } from './calls.ts';
import { getHitPoint, onMouseMove, removeDragObject } from './carry.ts';
import { flow } from './flow.ts';
import { asks, playHintAnim, stands } from './hints.ts';
import { babyReaction, momReaction, stopBabySound } from './idle.ts';
import { level1 } from './level1.ts';
import { level2 } from './level2.ts';
import { level3 } from './level3.ts';
import { level4 } from './level4.ts';
import { level5 } from './level5.ts';
import { setUpLinks } from './links.ts';
import type { LevelRules } from './rules.ts';
import { exportRoot, pointer } from './stage.ts';

/**
 * The type promises rules for any number, yet a level outside 1 to 5 gives undefined. Hence the
 * question marks after rules().
 */
const LEVELS: Readonly<Record<number, LevelRules>> = { 1: level1, 2: level2, 3: level3, 4: level4, 5: level5 };
/** Ticks from the closing scene's beginning to the panel. */
const HAPPY = 60;
/** Ticks until the car of level 2 comes, and until Ninu of level 4 begins to think. */
const BEGIN = 30;

const rules = () => LEVELS[game.currentLevel];
/**
 * Gives 'step3' in level 3. The cast to 'step1' only lets the compiler accept the name as a field
 * of game.
 */
const handle = () => `step${game.currentLevel}` as 'step1';

/**
 * Does nothing when the level has no rules or its field already holds a clip, so calling it twice
 * doesn't put two levels on the stage. The clip is added and stored first, because setInitState
 * runs begin, which looks up clips by name.
 */
export function createStep(): void {
  if (!rules() || game[handle()]) return;
  const level = create(`Level${game.currentLevel}`);
  if (!(level instanceof Clip)) return;
  exportRoot.add(level);
  game[handle()] = game.currentStep = game.currentScreen = level;
  flow.leaving = false;
  setUpLinks();
  setInitState(level);
}

/**
 * start is prepared before begin runs, so begin can override it: level 2 hides granny1 that way.
 * Setting canShow and putting orderWait at 0 arms the first tick.
 */
function setInitState(level: Clip): void {
  flow.endGame = flow.levelupDone = false;
  prepare(rules()?.start ?? []);
  // Whoever taps where the hand points means what lies under it.
  tappable('hand', false);
  tappable('bighand', false);
  rules()?.begin();
  level.on('tick', update);
  level.on('mousedown', onMouseDown);
  pointer.onMove(onMouseMove);
  game.canPick = game.showHand = game.canShow = true;
  game.orderWait = 0;
}

/**
 * Sounds, pointer and flags are cleared only if a level is running, but the five step fields are
 * emptied in any case. That also lets createStep build the same level again. offMove has to get
 * the very function that onMove was given.
 */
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
  // The order matters: joy is counted before the endGame check, and orders come before the pause
  // check, so a paused game still asks for orders but neither waits nor frets.
  if (flow.levelupDone) {
    game.showHand = false;
    visible('bighand', false);
  }
  // Read once and used twice: sounds stop here, and again after babyReaction, which may have
  // started one in this very tick.
  const carriesNinu = game.dragObject !== null && game.dragObject.name === 'Dbaby';
  if (carriesNinu) stop('watchSND', 'tensedSND', 'sobbingSND', 'clapSND', 'laughSND');
  for (const [done, goods] of [
    [game.foodDone, ['tr_egg', 'tr_bread', 'tr_corn']],
    [game.dairyDone, ['tr_cheddar', 'tr_butter', 'tr_ham']],
  ] as const) {
    if (!done) continue;
    for (const name of goods) {
      const good = game.currentTrolly?.find(name);
      if (good) good.visible = true;
    }
  }

  // Counts only while Ninu is happy. On the 60th tick the panel is called and endGame ends this
  // and later ticks early. In level 1 the count runs on but doesn't call the panel.
  if (game.isHappy && ++game.happyCnt >= HAPPY && game.currentLevel !== 1) {
    call.ShowLevelUp();
    flow.endGame = true;
    game.isHappy = false;
    game.happyCnt = 0;
  }
  if (flow.endGame) return;

  // orderWait goes from 0 to 1 in the first tick, so the block runs once; clearing canShow then
  // keeps it shut.
  if (game.canShow && ++game.orderWait === 1) {
    const { blank = '', does } = rules()?.firstTick ?? {};
    prepare([{ names: blank, taps: true, unseen: 'blank' }]);
    does?.();
    game.orderWait = 0;
    game.canShow = false;
  }
  if (!flow.busy && game.totalToyCount < 4) call.getOrder();
  if (game.Paused) return;

  if (game.dragObject) visible('bighand', false);
  babyReaction();
  if (carriesNinu) stopBabySound();
  if (game.hintBubble) playHintAnim();
  // Ticks are counted only until startHint is set, and paused ticks don't count. On the 30th the
  // car comes, once.
  if (game.currentLevel === 2 && !game.startHint && ++game.startCount >= BEGIN) {
    game.startHint = true;
    game.startCount = 0;
    play('carArrive', 'carArriveSND');
    send('car', 'comein');
  }
  if (game.currentLevel === 4 && !game.startHint1 && ++game.startCount1 >= BEGIN) {
    game.startHint1 = true;
    game.startCount1 = 0;
    send('ninu1', 'think');
  }
  if (game.currentLevel === 3) call.setVisibility();
  if (game.currentLevel === 5) momReaction();
}

/** One tap drops what is carried; with a free hand it also picks. */
function onMouseDown({ target }: TapEvent): void {
  if (flow.isTweenPlaying) return;
  const { name } = target;
  if (game.dragObject) drop();
  if (game.currentLevel === 2 && game.dragObject && game.targetObject) call.setTweenValue();
  // If no drop matched, the thing is still in hand and nothing else may be picked. If a drop
  // emptied the hand, the same tap goes on to the taps below.
  if (game.dragObject) return;
  const pick = rules()?.taps.find(
    tap => tap.on === name && (!tap.asked || asks(...tap.asked.split(' '))) && (!tap.when || tap.when()),
  );
  pick?.does();
}

/**
 * The first entry that fits wins, and the place is tested last. With Dbaby carried and h_askcar
 * standing, the h_askfloor entry fails on its id and the one for hitdoor is tried. With no match
 * nothing changes.
 */
function drop(): void {
  const carried = game.dragObject?.name;
  const match = rules()?.drops.find(({ carries, asked, hidden, onto }) => {
    const ids = asked.split(' ');
    return carries === carried && (hidden ? stands(...ids) : asks(...ids)) && getHitPoint(onto);
  });
  match?.does();
}

/** Puts the mouse's big hand away. */
export function hideBigHand(): void {
  const hand = actor('bighand');
  if (!hand) return;
  hand.x = -200;
  hand.visible = false;
}
