/** The clips of the screens, and those that guide the child: what they say and when, and where things are. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/art/index.ts';
import { levels } from '../src/library/cast/index.ts';
import { type Clip, create, Stage } from '../src/runtime/clip.ts';
import { multiply } from '../src/runtime/geometry.ts';
import { game } from '../src/state.ts';
import { perform } from './perform.ts';
import { openLevel, wait } from './playground.ts';

/** Ticks until the first wish has grown in. */
const GROWN = 31;

function show(symbol: string): Clip {
  const clip = create(symbol) as Clip;
  // Set before the first tick, so that scripts of the first frame already find this clip in game.
  game.currentScreen = game.currentStep = clip;
  const stage = new Stage();
  stage.add(clip);
  stage.advance(1);
  return clip;
}

test('when a wish has grown in, the child is waited for', () => {
  openLevel(1);
  const waits = Array.from({ length: 40 }, () => {
    wait();
    return game.ninuHintCalled;
  });
  // Index 31 is the 32nd wait: the flag stays false for 31 ticks and turns true on the next. If it
  // never did, indexOf would give -1.
  assert.equal(waits.indexOf(true), GROWN);
});

test('the arrow falls, and then calls', () => {
  // The whole log of 20 ticks is compared, so the sound must begin on tick 13 exactly and nothing
  // else may be noted.
  assert.deepEqual(perform('hintArrow', { level: 1, ticks: 20 }), ['13 loop highlightSound']);
});

/** Where the ring spreads, and what the hand points at. */
test('the pointing hand touches its target', () => {
  const table: [level: string, place: string, x: number, y: number][] = [
    ['Level1', 'ninu1', 204, 262],
    ['Level1', 'rug', 363, 422],
    ['Level1', 'basket', 142, 347],
    ['Level1', 'cardoor', 386, 366],
    ['Level2', 'cardoor', 403, 381],
    ['Level2', 'besidecar', 228, 427],
  ];
  for (const [name, place, x, y] of table) {
    const level = show(name);
    const hand = level.find('hand') as Clip;
    hand.goTo(place);
    // Children include the parts for other places, which wait off stage; the one on stage now is
    // the hand for this place.
    const tapping = hand.children.find(child => child.onStage) as Clip;
    // The fingertip is a fixed point in the hand's own units. Multiplying the stage matrix by a
    // shift to that point leaves its place on the stage in the last two numbers.
    const [, , , , tipX, tipY] = multiply(tapping.stageMatrix, [1, 0, 0, 1, 39.1, -1.6]);
    assert.ok(Math.hypot(tipX - x, tipY - y) < 2, `${name} ${place}: ${tipX}, ${tipY}`);
  }
});

test('every page has its links, every level all that its rules call by name', () => {
  const stories = ['Level1', 'Level2', 'Level3', 'Level4', 'Level5'] as const;
  for (const page of ['Welcome', 'Instruction', 'CreditScreen', 'Tutorial', ...stories]) {
    const clip = show(page);
    // These must exist on each page even when they are hidden; the dotted name leads to a part
    // inside another. Which of them can be seen is checked below.
    for (const link of ['BtnFacebook', 'BtnYouTube', 'fullScreenBtn.fullScreen1', 'BtnNIX', 'moreBtn']) {
      assert.ok(clip.find(link), `${page}: ${link}`);
    }
    const shown = ['BtnFacebook', 'BtnYouTube', 'fullScreenBtn', 'BtnNIX', 'moreBtn'].filter(
      link => clip.find(link)?.visible,
    );
    assert.deepEqual(shown, ['BtnNIX'], page);
  }
  for (const [i, story] of stories.entries()) {
    const level = show(story);
    // Levels and stories are matched by position, so both lists must keep the same order.
    for (const name of Object.keys(Object.values(levels)[i] ?? {})) assert.ok(level.find(name), `${story}: ${name}`);
  }
});

test('on the title Ninu whisks twice, then laughs without end', () => {
  const title = show('Welcome');
  const ninu = title.find('animbaby') as Clip;
  const stage = title.parent as Stage;
  // show has already given the stage its tick 1, so counting goes on from there, and 1 is taken
  // off again below.
  let tick = 1;
  // The limit of 200 ends the loop if the label never changes; the comparison with 73 then fails.
  while (ninu.currentLabel === 'page move' && tick < 200) stage.advance(++tick);
  assert.deepEqual([tick - 1, ninu.currentLabel, game.laughSND?.id, game.mixCount], [73, 'laugh', 'LaughSound', 0]);
  for (let i = 0; i < 100; i++) stage.advance(++tick);
  assert.equal(ninu.currentLabel, 'laugh');
});
