import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/art/index.ts';
import { front, holding, leftTo } from '../src/art/ninu/front.ts';
import { moods } from '../src/art/ninu/waiting.ts';
import { at } from '../src/library/clips.ts';
import type { ClipName } from '../src/library/names.ts';
import { pose } from '../src/library/pose.ts';
import { Clip, create, define, Stage } from '../src/runtime/clip.ts';
import { apply, HOME, matrixOf } from '../src/runtime/geometry.ts';
import type { Track } from '../src/runtime/timeline.ts';
import { game, resetVisit } from '../src/state.ts';
import { perform } from './perform.ts';

type Level = 1 | 2 | 3 | 4 | 5;
const handles = ['laughSND', 'clapSND', 'niceSND'] as const;

/** The reaction, the level, what it says, and which of the mood's sounds it ends. */
const ends: [clip: string, level: Level, said: string, hushed: string, before?: Partial<typeof game>][] = [
  ['NI_Laughcopy2', 2, '30 showHint h_askfront, 30 ninu2: normal', 'laughSND'],
  [
    'NI_Laughcopy2',
    2,
    '30 play appearSound_PantryJoy2, 30 granny3: comein, 30 ninu2: normal',
    'laughSND',
    { totalToyCount: 3 },
  ],
  ['NI_Laughcopy2', 3, '30 showHint h_whisk, 30 ninu1: normal', 'laughSND'],
  ['NI_Laughcopy2', 4, '30 showHint h_openshelfdoor, 30 setHintPos 530 110, 30 ninu1: normal', 'laughSND'],
  ['NI_Laughcopy2', 5, '30 afterLaugh', 'laughSND'],
  ['NI_Laughcopy2', 1, '', ''],
  ['NI_clap', 2, '30 afterClap', 'clapSND'],
  ['NI_clap', 3, '30 afterClap', 'clapSND'],
  ['NI_clap', 4, '', ''],
  ['NI_Think2', 2, '57 showHint h_fruitsec, 57 setHintPos 345 62', ''],
  ['NI_Think2', 4, '57 ninu1: fingerclap', ''],
  ['NI_Think2', 5, '57 showHint h_carrot, 57 ninu2: normal', ''],
  ['NI_Nice2', 3, '36 afterNice', 'niceSND'],
  ['NIhurry', 2, '7 play hurraySound, 34 stop hurraySound, 34 afterHurray', ''],
  ['NIhurry', 3, '7 play hurraySound, 34 stop hurraySound, 34 loop LaughSound, 34 ninu1: happy', ''],
  ['NIhurry', 4, '7 play hurraySound, 34 stop hurraySound, 34 loop LaughSound, 34 ninu1: happy', ''],
  ['NI_lookdown', 3, '39 ninu1: normal', ''],
  ['NI_Normalbaglookdown', 3, '24 ninu1: normal', ''],
];

test('each reaction plays its times and hands the story on', () => {
  for (const [clip, level, said, hushed, before] of ends) {
    const sounds = Object.fromEntries(handles.map(id => [id, { id, loops: true, volume: 1, stop() {} }]));
    const lines = perform(clip, { level, ticks: 70, game: { ...sounds, ...before, responseTime: 9 } });
    assert.equal(lines.join(', '), said, `${clip} in level ${level}`);
    assert.equal(handles.filter(id => !game[id]).join(), hushed, `${clip} in level ${level}`);
    assert.equal(game.isHappy, said.includes('happy'));
  }
});

test('what she holds lies under her hands and over her arms', () => {
  const name = 'a girl with a tray' as ClipName;
  moods([name], holding(at('shdw', 0, 109, { as: 'tray' })));
  const girl = create(name) as Clip;
  const order = ['dress', 'forearmR', 'tray', 'handR'].map(part => girl.children.indexOf(girl.find(part) as Clip));
  assert.deepEqual(
    order,
    order.toSorted((a, b) => a - b),
  );
});

test('what is in one hand goes where the hand goes, and stays upright', () => {
  const name = 'a girl who eats' as ClipName;
  const bite = at('shdw', -20, 30, { with: 'handL' });
  pose(name, front, { frames: 10, add: { bite }, move: leftTo({ 0: [-34, 60], 9: [-60, 80] }) });
  const girl = create(name) as Clip;
  const [hand, bitten] = [girl.find('handL'), girl.find('bite')] as Clip[] as [Clip, Clip];
  const stage = new Stage();
  stage.add(girl);
  const seen: number[][] = [];
  for (let tick = 0; tick < 10; tick++) {
    stage.advance(tick);
    seen.push([hand.x, bitten.x - hand.x, bitten.y - hand.y, bitten.skewX].map(Math.round));
  }
  assert.deepEqual([seen[0]?.[0], seen[9]?.[0]], [-34, -60]);
  for (const [, ...apart] of seen) assert.deepEqual(apart, [14, -30, 0]);
});

test('from pose to pose her hands are seen on their way, on her arms, and she blinks; all else is there at once', () => {
  const stage = new Stage();
  const girl = create('Mc_Babystanding_Step4') as Clip;
  stage.add(girl);
  stage.advance(0);
  const [rest, clap] = ['bodyBabynormal', 'NI_clapcopy'].map(pose => girl.find(pose) as Clip) as [Clip, Clip];
  const part = (name: string) => clap.find(name) as Clip;
  const seen = (name: string) => clap.settling?.placeOf(part(name)) ?? part(name);
  const { x, y } = rest.find('handL') as Clip;
  girl.goTo('clap');
  const left: number[] = [];
  const blink: number[] = [];
  for (let tick = 1; tick <= 5; tick++) {
    stage.advance(tick);
    const [hand, forearm] = [seen('handL'), seen('forearmL')];
    const goal = part('handL');
    left.push(Math.hypot(hand.x - goal.x, hand.y - goal.y) / Math.hypot(x - goal.x, y - goal.y));
    const wrist = apply(matrixOf(forearm), { x: 3.7, y: 19.8 });
    assert.ok(Math.hypot(hand.x - wrist.x, hand.y - wrist.y) < 9, `${tick}`);
    const eyes = clap.settling?.lookOf(part('eyes'));
    blink.push(eyes instanceof Clip ? eyes.currentFrame : -1);
  }
  assert.deepEqual(
    left.toSorted((a, b) => b - a),
    left,
  );
  assert.deepEqual(blink, [7, 7, 5, 0, 0]);
  assert.ok((left[0] ?? 0) > 0.7 && left[4] === 0, left.join());
});

test('a missed drop is answered with no, wrong, focus; then things can be picked again', () => {
  const answers = [
    ['NI_No2', 'noSound', 9, 48, 1],
    ['NI_Wrong', 'wrong', 12, 44, 2],
    ['NI_Focus', 'focus', 15, 54, 0],
  ] as const;
  for (const [clip, sound, begins, last, next] of answers) {
    const before = { canPick: false, expCount: 0, responseTime: 9 };
    const said = perform(clip, { level: 2, ticks: 70, game: before });
    assert.deepEqual(said, [`${begins} play ${sound}`, `${last} stop ${sound}`]);
    assert.deepEqual([game.canPick, game.expCount, game.responseTime], [true, next, 0]);
    assert.deepEqual(perform(clip, { level: 4, ticks: 70, game: before }), [`${begins} play ${sound}`]);
    assert.deepEqual([game.canPick, game.expCount, game.responseTime], [true, 0, 9]);
  }
});

test('at an open shelf she goes back to normal after a miss, and names what she looked down at', () => {
  const clip = (name: string, frames: [part: string, symbol: string][], labels: string[] = []) =>
    define(name, () => ({
      name,
      frames: frames.length,
      labels: new Map(labels.map((label, frame) => [label, frame])),
      scripts: { 0: shown => shown.stop() },
      tracks: frames.map(
        ([part, symbol], i): Track => ({ name: part, symbol, keys: [{ frame: 0, ...HOME }], on: [[i, i]] }),
      ),
    }));
  const views = ['inZoomdairy', 'inZoomutensil', 'inZoomother', 'inZoomvegetables'];
  const states: [string, string][] = ['NI_Normalbagcopy', 'NI_Wrong', 'NI_lookdown'].map(name => [name, name]);
  clip('the call', [['word', 'NI_Normalbagcopy']]);
  clip('zoomed Ninu', [...states, ['babycall', 'the call']], ['normal', 'wrong', 'lookdown', 'callname']);
  clip('a view', [['zoomninu', 'zoomed Ninu']]);
  clip('the views', [['closed', 'NI_Normalbagcopy'], ...views.map((view): [string, string] => [view, 'a view'])]);
  clip('the shop', [['zoomScreen', 'the views']]);

  for (const [open, view] of views.entries()) {
    resetVisit();
    const stage = new Stage();
    const shop = create('the shop') as Clip;
    Object.assign(game, { currentLevel: 2, currentStep: shop });
    stage.add(shop);
    const screen = shop.find('zoomScreen') as Clip;
    const ninu = (screen.find(view) as Clip).find('zoomninu') as Clip;
    const play = (label: string) => {
      ninu.goTo(label);
      for (let tick = 1; tick < 60; tick++) stage.advance(tick);
      return ninu.currentLabel;
    };
    stage.advance(0);
    screen.goTo(open + 1);
    assert.equal(play('wrong'), 'normal', view);
    assert.equal(play('lookdown'), 'callname', view);
  }
});
