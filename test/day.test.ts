/** The whole day, from the title to the next one: every level, every panel with its lock, the closing scene. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { closing, level5 } from '../src/game/actors.ts';
import { exportRoot } from '../src/game/stage.ts';
import { displayList } from '../src/runtime/display-list.ts';
import type { Point } from '../src/runtime/geometry.ts';
import type { Thing } from '../src/runtime/thing.ts';
import { Eyes } from './child/eyes.ts';
import { ads, game, loops, openGame, playUntil, said, ticks, wait } from './playground.ts';

const SCENES = new Set(['Welcome', 'Tutorial', 'Level1', 'Level2', 'Level3', 'Level4', 'Level5', 'YouWin']);
const at = (scene: string) => game.currentScreen?.definition.name === scene;

/** The wish that is seen. */
let bubble: string | undefined = 'blank';
/** The last dot of the bubble's tail. */
const TAIL = ['hint.hint.cloud', 74, 43] as const;

/** Each wish has a bubble of its own, which points to whoever wishes: none changes before her eyes. */
function followBubble(): void {
  const eyes = game.currentStep && new Eyes(game.currentStep);
  const now = eyes?.sees('hint') ? eyes.state('hint.hint') : 'blank';
  assert(bubble === 'blank' || now === 'blank' || now === bubble, `${bubble} becomes ${now}`);
  bubble = now;
  if (!eyes || now === 'blank') return;
  const who = now === 'h_mommini' ? level5.thing('mom2') : game.currentBaby;
  const [cloud, tail, her] = [eyes.at('hint.hint.cloud'), eyes.at(TAIL), who?.stagePoint] as [Point, Point, Point];
  assert(
    (tail.x - cloud.x) * (her.x - cloud.x) > 0,
    `${now}: the bubble points away from whoever wishes, see setHintPos`,
  );
}

/** On a long phone only the room is stretched: every face is as wide as in its drawing. */
function lookAtFaces(): void {
  if (ticks() % 24) return;
  const drawn = new Map(displayList(exportRoot, 1, 1).map(({ thing, matrix }) => [thing, matrix[0]]));
  for (const { thing, matrix } of displayList(exportRoot, 1.3, 1)) {
    const isStretched = Math.abs(matrix[0] - (drawn.get(thing) ?? matrix[0])) > 1e-6;
    assert(!isStretched || !faceAround(thing), `${faceAround(thing)} is stretched, see inShape`);
  }
}

/** Whose eye it is, or part of one. */
function faceAround(thing: Thing): string | undefined {
  const { parent } = thing;
  if (!parent) return undefined;
  const { figure, name } = parent.definition;
  return figure?.eyes?.includes(parent.nameOf(thing) ?? '') ? name : faceAround(parent);
}

test('a child plays the whole day, and comes back to the title', () => {
  openGame();
  playUntil(() => {
    followBubble();
    lookAtFaces();
    return at('YouWin');
  }, 1200);
  // Each panel's first press opens its lock.
  assert.deepEqual(ads.splice(0), ['reward', 'reward', 'reward', 'reward']);

  const closes: string[] = [];
  for (let tick = 0; tick < 300; tick++) {
    wait();
    const now = ['animmom', 'animbaby'].map(who => closing.find(who as 'animmom')?.currentLabel).join(', ');
    if (closes.at(-1)?.replace(/^\d+ /, '') !== now) closes.push(`${tick} ${now}`);
  }
  assert.deepEqual(closes, ['0 eat, laugh bag', '95 tasty, laugh bag', '167 lookninu, thanks', '226 laugh, laugh']);
  assert.deepEqual([...loops], ['WinSound', 'LaughSound']);

  playUntil(() => at('Welcome'), 10);
  assert.deepEqual([ads, [...loops], game.currentLevel], [['interstitial'], ['welcomeSound'], 1]);
  assert.deepEqual(
    said.filter(line => SCENES.has(line)),
    'Welcome Tutorial Level1 Level2 Tutorial Level3 Tutorial Level4 Tutorial Level5 YouWin Welcome'.split(' '),
  );
});
