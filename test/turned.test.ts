/*
 * Checks Ninu's turned poses and the sounds tied to her moods. Clips are put on a bare stage and
 * advanced by hand, or run through perform, and then read: which sounds the game object still
 * holds, when a laugh hands on, and how well hands and forearms meet.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/art/index.ts';
import { farTo, nearTo, turned } from '../src/art/ninu/turned.ts';
import type { ClipName } from '../src/library/names.ts';
import { pose } from '../src/library/pose.ts';
import { type Clip, create, Stage } from '../src/runtime/clip.ts';
import { apply, matrixOf } from '../src/runtime/geometry.ts';
import { game } from '../src/state.ts';
import { perform } from './perform.ts';

const sounds = ['watchSND', 'tensedSND', 'sobbingSND', 'clapSND', 'laughSND'] as const;

test("each mood of Ninu but crying ends the others' sounds", () => {
  const moods = {
    normal: '',
    laugh: 'laughSND',
    watch: 'watchSND',
    tense: 'tensedSND',
    sobbing: 'sobbingSND',
    clap: 'clapSND',
  };
  // Expected where a state ends none of the sounds. In the table below, the text beside a state
  // names the sounds that outlast it, in the order of the list above.
  const all = sounds.join();
  const cases: [clip: ClipName, keeps: Record<string, string>][] = [
    [
      'Mc_Babystanding_Step4',
      { ...moods, lookdown: '', tenseparrot: 'tensedSND', singsong: '', withbag: '', blank: all },
    ],
    ['Mc_Babystnd34_Step_04', { ...moods, crying: all, blank: all }],
    ['Mc_Babystndstep5', { ...moods, cry: all, blank: all }],
  ];
  for (const [clip, states] of cases) {
    for (const [state, keeps] of Object.entries(states)) {
      const stage = new Stage();
      const baby = create(clip) as Clip;
      stage.add(baby);
      stage.advance(0);
      // Starts from a different state, so that going to the tested one is a real change, also for
      // 'normal'.
      baby.goTo(state === 'normal' ? 'watch' : 'normal');
      // Put in place after that first change, so that only the tested state can have removed them.
      for (const id of sounds) game[id] = { id, loops: true, volume: 1, stop() {} };
      baby.goTo(state);
      assert.equal(sounds.filter(id => game[id]).join(), keeps, `${clip} ${state}`);
    }
  }
});

test('out of the car she laughs until three laughs are counted, but at least once, and then waits', () => {
  const laugh = (laughCount: number) => perform('outninu1 laugh', { level: 2, ticks: 80, game: { laughCount } });
  // From 0 she needs three rounds and ends at tick 62; with 3 counted already, one round ends at
  // tick 20. The 42 ticks between are two rounds of 21.
  assert.deepEqual(laugh(0), ['62 outninu1: normal']);
  assert.deepEqual(laugh(3), ['20 outninu1: normal']);
});

/** How far apart the hand and the end of its forearm are at worst. */
function gap(name: ClipName): number {
  const stage = new Stage();
  const girl = create(name) as Clip;
  stage.add(girl);
  let worst = 0;
  for (let frame = 0; frame < girl.definition.frames; frame++) {
    stage.advance(frame);
    for (const side of ['near', 'far']) {
      const [hand, forearm] = [girl.find(`${side}Hand`), girl.find(`${side}Forearm`)];
      // A frame in which the hand or the forearm isn't on stage has nothing to compare.
      if (!hand?.onStage || !forearm?.onStage) continue;
      // The forearm ends 45.6 below its own origin; its matrix brings that point to where the hand
      // is measured.
      const { x, y } = apply(matrixOf(forearm), { x: 0, y: 45.6 });
      worst = Math.max(worst, Math.hypot(hand.x - x, hand.y - y));
    }
  }
  return worst;
}

test('her hands stay on her arms, and reach what they are sent to', () => {
  const name = 'a girl who reaches' as ClipName;
  // At tick 8 the near hand is sent to 25, 101 and the far one to -80, 20.
  const move = { ...nearTo({ 8: [25, 101], 20: null }), ...farTo({ 8: [-80, 20], 20: null }) };
  // Has to come before gap and create, which look the clip up by this name. The 21 frames are
  // ticks 0 to 20.
  pose(name, turned, { frames: 21, move });
  for (const clip of [
    name,
    'Babystnd34sobing',
    'Babystndstp5cry',
    'Babystndstp5clap',
    'Babystnd34_Say_sweetdream',
  ] as const) {
    assert.ok(gap(clip) < 3, `${clip}: ${gap(clip)}`);
  }
  const girl = create(name) as Clip;
  const stage = new Stage();
  stage.add(girl);
  // Advances tick by tick and stops at 8, the moment at which both hands should have arrived.
  for (let tick = 0; tick <= 8; tick++) stage.advance(tick);
  const [near, far] = [girl.find('nearHand'), girl.find('farHand')];
  assert.deepEqual(
    [near?.x, near?.y, far?.x, far?.y].map(v => Math.round(v ?? 0)),
    [25, 101, -80, 20],
  );
});
