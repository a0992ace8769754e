/*
 * Walks through the game's screens, panels and pauses by taps and checks where each leads. Most
 * checks read the state of the game right after a fixed number of ticks, so the waits belong to
 * the steps: without them a button or panel would be looked at while it still moves. Each test
 * opens the game or a level itself and then goes on from what its earlier steps have left.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setHintPos, showHint } from '../src/game/hints.ts';
import { callPause, callUnpause } from '../src/game/pause.ts';
import { ShowLevelUp } from '../src/game/screens.ts';
import { pointer } from '../src/game/stage.ts';
import type { Clip } from '../src/runtime/clip.ts';
import type { Point } from '../src/runtime/geometry.ts';
import { soundPlayer } from '../src/runtime/sound.ts';
import { ads, game, openGame, openLevel, playUntil, said, tap, tapOn, wait } from './playground.ts';

const screen = () => game.currentScreen?.definition.name;
/** Presses a button, and waits until it has given way and come back. */
function press(button: string): void {
  tapOn(button);
  wait(10);
}
function pressPanel(button: string): void {
  // The fifth and sixth numbers of the matrix are where the button stands on the stage. Without a
  // panel the list is empty, and the assertion stops the test before a tap goes nowhere.
  const [, , , , x, y] = game.levelUp?.find(`mc.${button}`)?.stageMatrix ?? [];
  assert(x !== undefined && y !== undefined);
  tap({ x, y });
  wait(10);
}

test('from the title to how to play, to the credits, and back', () => {
  openGame();
  for (const [button, page] of [
    ['BtnInstruction', 'Instruction'],
    ['BtnCredit', 'CreditScreen'],
  ] as const) {
    press('BtnSetting');
    press(button);
    assert.equal(screen(), page);
    press('BtnBack');
    assert.equal(screen(), 'Welcome');
    // Coming back must leave the settings folded in, since the next round begins by unfolding them
    // with the same button.
    assert.equal(game.setting_open, false);
  }
});

test('the settings fold out, switch the sound off and on, and fold in again', () => {
  openGame();
  const sound = game.currentScreen?.find('BtnSound');
  // The resting height is noted before the settings open. Unfolding moves the button up by more
  // than 100, so its y gets smaller.
  const rest = sound?.y ?? 0;
  press('BtnSetting');
  assert((sound?.y ?? 0) < rest - 100);
  press('BtnSound');
  assert(soundPlayer().volume < 0.01);
  // The two faces of the button change places: with the sound off, s1 is hidden and s2 is shown.
  assert.deepEqual(
    ['s1', 's2'].map(face => (sound as Clip).find(face)?.visible),
    [false, true],
  );
  press('BtnSound');
  assert.equal(soundPlayer().volume, 1);
  press('BtnSetting');
  assert.equal(sound?.visible, false);
});

test('after a level: next opens its lock first, replay begins the level anew, home leads to the title', () => {
  openLevel(3);
  const before = game.currentStep;
  const panel = () => {
    // The panel is called up directly, so the level need not be played to its end. The 30 ticks
    // let it arrive before a button on it is looked up.
    ShowLevelUp();
    wait(30);
  };

  panel();
  pressPanel('BtnReplay');
  assert.equal(game.currentLevel, 3);
  // The level number alone would also be 3 if nothing had happened. A different step object shows
  // that the level was really built anew.
  assert(game.currentStep && game.currentStep !== before && !game.levelUp);

  panel();
  pressPanel('BtnNext');
  // The first press only shows the reward ad, and the level is still 3. The second one goes on, to
  // frame 3 of the tutorial and level 4.
  assert.deepEqual([ads, game.currentLevel], [['reward'], 3]);
  pressPanel('BtnNext');
  assert.deepEqual([screen(), game.currentScreen?.currentFrame, game.currentLevel], ['Tutorial', 3, 4]);

  press('BtnStart');
  panel();
  pressPanel('BtnHome');
  assert.equal(screen(), 'Welcome');

  // Nursery and shop are replayed together.
  openLevel(2);
  panel();
  pressPanel('BtnReplay');
  assert.equal(screen(), 'Level1');
});

test('who taps on for joy keeps the level, and is heard again when the panel stands', () => {
  openLevel(4);
  playUntil(() => game.isHappy, 600);
  const finished = game.currentStep;
  const tray = { x: 361, y: 443 };
  while (!game.levelUp) tap(tray);
  // Replay glides by under her finger.
  for (let taps = 0; taps < 10; taps++) tap(tray);
  // Still the same step object, so none of the ten taps has set off a replay.
  assert.equal(game.currentStep, finished);
  wait(8);
  pressPanel('BtnHome');
  assert.equal(screen(), 'Welcome');
});

test('whatever reaches the level behind the panel, its buttons answer', () => {
  openLevel(4);
  playUntil(() => game.levelUp, 600);
  const thumb = { x: 0, y: 300 };
  // Before it has been drawn, while it glides in, and once it stands
  for (const ticks of [0, 5, 30]) {
    wait(ticks);
    tap(thumb);
  }
  pressPanel('BtnHome');
  assert.equal(screen(), 'Welcome');
});

test('a level that is left waits, also for its wish, until it is gone on with', () => {
  openGame();
  press('BtnPlay');
  press('BtnStart');
  callPause();
  wait(60);
  const bubble = game.currentStep?.find('hint');
  // The bubble must exist, or the result would be undefined and not false. It may be hidden or
  // still on its way, but it must not have arrived.
  assert.equal(bubble?.visible && (bubble as Clip).currentLabel === 'end', false);
  assert(soundPlayer().volume < 0.01);
  // The same 60 ticks that changed nothing during the pause now bring the bubble to its end.
  callUnpause();
  wait(60);
  assert.equal((bubble as Clip).currentLabel, 'end');
  assert.equal(soundPlayer().volume, 1);
});

test('on the title Ninu hops behind her table, and Play gives way until the finger leaves it, and keeps one at its rim', () => {
  openGame();
  const face = { x: 245, y: 200 };
  const [title, table] = [game.currentScreen as Clip, { x: 330, y: 450 }];
  const lift = (part: string) => title.find(`animbaby.inbaby.${part}`)?.lift;
  tap(table);
  // The table lies in front of her: a tap on it must not reach the face behind.
  assert.equal(lift('face'), 0);
  tap(face);
  assert(lift('face') && !lift('table'));

  const play = title.find('BtnPlay');
  // Four ways to leave the button without pressing it: lifting beside it, lifting beyond the
  // stage, losing the touch, and a new touch off the stage. After each the button must grow back
  // from 0.9 to 1, and the title must stay.
  const ends: readonly (() => void)[] = [
    () => pointer.release({ x: 620, y: 200 }),
    () => pointer.release({ x: 900, y: 200 }),
    () => pointer.letGo(),
    // A thumb comes down past the stage's edge.
    () => pointer.press({ x: -1, y: 200 }),
  ];
  for (const end of ends) {
    pointer.press({ x: 502, y: 292 });
    wait(12);
    assert.equal(play?.grown, 0.9);
    end();
    wait(6);
    assert.deepEqual([play?.grown, screen()], [1, 'Welcome']);
  }

  // It pulses, and its rim draws back from the finger.
  while (play && play.scaleX < 0.99) wait();
  // The button is nearly at full size when the finger comes down at its rim. It then shrinks to
  // 0.9 under the finger, and a release at the same point must still count.
  const rim = { x: 580, y: 292 };
  pointer.press(rim);
  wait(12);
  pointer.release(rim);
  wait(12);
  assert.equal(screen(), 'Tutorial');
});

test('what she wishes for is never seen mirrored, though her bubble turns to the other side', () => {
  openLevel(4);
  for (const side of ['left', 'right'] as const) {
    setHintPos(400, 120, side);
    showHint('h_cutter');
    wait(40);
    const mirrored = ['hint', 'hint.hint.pictures'].map(what => {
      const [a = 0, b = 0, c = 0, d = 0] = game.currentStep?.find(what)?.stageMatrix ?? [];
      // A negative determinant, a * d - b * c, means mirrored: with a -1, d 1 and the others 0, it
      // is -1.
      return a * d < b * c;
    });
    // On the left the bubble is mirrored but its pictures are not, so they must be turned back
    // somewhere inside it. On the right neither is.
    assert.deepEqual(mirrored, [side === 'left', false]);
  }
});

test('what lies about on a page hops, too', () => {
  openGame();
  const hops = (thing: string, at: Point) => {
    tap(at);
    assert(game.currentScreen?.find(thing)?.lift, thing);
  };
  hops('butter', { x: 502, y: 417 });
  playUntil(() => game.levelInstruction);
  wait();
  hops('shown Story 1 4', { x: 388, y: 376 });
});

test('whatever is tapped out of turn answers with a hop', () => {
  // Each row waits for a line in said, so the things are tapped at a moment when something else,
  // or nothing, is wanted.
  const scenes: [level: number, comes: string, hop: string[]][] = [
    [1, 'wish h_opendoor', ['granny2', 'outninu', 'car']],
    [2, 'car comein', ['car']],
    [2, 'ninu2 lookleft', ['granny2', 'ninu2', 'trolly']],
    [2, 'wish h_opendoor', ['granny5', 'outninu', 'outtrolly']],
    [3, 'wish h_clickninu', ['ovendoor', 'fridge', 'shelfLeft']],
    [4, 'wish h_cutter', ['ninu1', 'plate', 'water', 'fruitplate', 'ovendoor']],
    [5, 'wish h_banana', ['bunny', 'bird', 'ninu2', 'drag_mini', 'hint']],
  ];
  for (const [level, comes, hop] of scenes) {
    openLevel(level);
    playUntil(() => said.includes(comes));
    wait(40);
    for (const thing of hop) {
      tapOn(thing);
      assert(game.currentStep?.find(thing)?.lift, thing);
      // Half a second for the hop before the next thing is tapped.
      wait(12);
    }
    // Nobody is there: all are looked for, and none is unknown.
    tap({ x: 1, y: 1 });
    // Nothing has been picked up either, not even drag_mini in the last row, which hops but must
    // stay where it is until its turn.
    assert.equal(game.dragObject, null);
  }
});
