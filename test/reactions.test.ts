/*
 * Plays Ninu's reactions tick by tick and checks what can be heard and seen of them. Some tests
 * hand a reaction to perform, or open level 2 and read game and the said log after a number of
 * waits. The others put one clip on a stage of their own and measure its parts between ticks.
 * Since game is shared, the rounds first set the fields they start from.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/art/index.ts';
import { front, holding, leftTo } from '../src/art/ninu/front.ts';
import { moods } from '../src/art/ninu/waiting.ts';
import { level2 } from '../src/game/actors.ts';
import { sections } from '../src/game/levels/shop/sections.ts';
import { at } from '../src/library/clips.ts';
import type { ClipName } from '../src/library/names.ts';
import { pose } from '../src/library/pose.ts';
import { Clip, create, Stage } from '../src/runtime/clip.ts';
import { apply, matrixOf } from '../src/runtime/geometry.ts';
import { game } from '../src/state.ts';
import { perform } from './perform.ts';
import { openLevel, said, wait } from './playground.ts';

type Level = 1 | 2 | 3 | 4 | 5;
/**
 * The exact names, kept by as const, type the fourth column of the table below.
 */
const handles = ['laughSND', 'clapSND', 'niceSND'] as const;

/** What Ninu does, the level, what follows, and which of the mood's sounds it ends. */
const ends: [
  does: string,
  level: Level,
  said: string,
  hushed?: (typeof handles)[number],
  before?: Partial<typeof game>,
][] = [
  ['ninu2 laugh', 2, '30 ninu2: normal, 30 wish: h_askfront', 'laughSND'],
  ['frontninu laugh', 2, '30 play appearSound_PantryJoy2, 30 granny3: comein', 'laughSND'],
  ['ninu1 laugh', 3, '30 ninu1: normal, 30 wish: h_whisk', 'laughSND'],
  ['ninu1 laugh', 4, '30 ninu1: normal, 30 wish: h_openshelfdoor, 30 wish at 530 110', 'laughSND'],
  ['ninu2 laugh', 5, '30 ninu2: normal, 30 wish: h_kabab', 'laughSND'],
  ['ninu1 clap', 3, '30 ninu1: normal, 30 wish: h_slicesheet', 'clapSND'],
  ['frontninu think', 2, '57 wish: h_fruitsec, 57 wish at 345 62'],
  ['ninu1 think', 4, '57 ninu1: fingerclap'],
  ['ninu2 think', 5, '57 ninu2: normal, 57 wish: h_carrot'],
  ['ninu1 nice', 3, '36 ninu1: normal, 36 wish: h_butter', 'niceSND', { panelCount: 1 }],
  ['ninu1 hurray', 3, '7 play hurraySound, 34 stop hurraySound, 34 loop LaughSound, 34 ninu1: happy'],
  ['ninu1 hurray', 4, '7 play hurraySound, 34 stop hurraySound, 34 loop LaughSound, 34 ninu1: happy'],
  ['ninu1 lookdown', 3, '39 ninu1: normal'],
];

test('each reaction plays its times, and the story goes on', () => {
  for (const [does, level, said, hushed, before] of ends) {
    // Fake sounds fill all three handles anew for each row. Only so does null at the end show that
    // the reaction let go of its sound.
    const sounds = Object.fromEntries(handles.map(id => [id, { id, loops: true, volume: 1, stop() {} }]));
    // Seventy ticks reach past the latest line in the table, at 57, so a line too many would show
    // up as well. In this loop said is the row's expected text and hides the imported log.
    const lines = perform(does, { level, ticks: 70, game: { ...sounds, ...before, responseTime: 9 } });
    assert.equal(lines.join(', '), said, `${does} in level ${level}`);
    if (hushed) assert.equal(game[hushed], null, `${does} in level ${level}`);
    // Only the hurray rows contain happy, so isHappy must be true after them and false after the
    // others.
    assert.equal(game.isHappy, said.includes('happy'));
  }
});

test('what she holds lies under her hands and over her arms', () => {
  const name = 'a girl with a tray' as ClipName;
  moods([name], holding(at('shdw', 0, 109, { as: 'tray' })));
  const girl = create(name) as Clip;
  // Later children lie higher, so the indices must rise from dress to handR; a sorted copy tests
  // the whole chain at once.
  const order = ['dress', 'forearmR', 'tray', 'handR'].map(part => girl.children.indexOf(girl.find(part) as Clip));
  assert.deepEqual(
    order,
    order.toSorted((a, b) => a - b),
  );
});

test('her eyes lie on her face, also where a browser mixes up what it sorts as equal', () => {
  const name = 'a girl in an old browser' as ClipName;
  moods([name]);
  const { sort } = Array.prototype;
  // Turns the array round before sorting, so that entries that compare as equal come out the other
  // way: [a, b] becomes [b, a]. Layers that lean on a stable sort then end up in the wrong order.
  Array.prototype.sort = function (order) {
    return sort.call(this.reverse(), order);
  };
  const girl = create(name) as Clip;
  // Put back right after create, so that whatever follows sorts as usual.
  Array.prototype.sort = sort;
  assert(girl.children.indexOf(girl.find('eyes') as Clip) > girl.children.indexOf(girl.find('face') as Clip));
});

test('what is in one hand goes where the hand goes, and stays upright', () => {
  const name = 'a girl who eats' as ClipName;
  // The hand begins at -34, 60, so the bite lies 14 to the right of it and 30 above. At frame 9,
  // with the hand at -60, 80, it must be at -46, 50.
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

/** How far her hand is seen from the end of her forearm. */
function gapAtWrist(pose: Clip): number {
  // During a transition placeOf tells where a part is seen on its way, while the part's own
  // numbers already hold the goal. Without such a place the part's own numbers count.
  const seen = (name: string) => {
    const part = pose.find(name) as Clip;
    return pose.transition?.placeOf(part) ?? part;
  };
  // The end of the forearm is a point in the forearm's own units; the matrix carries it into those
  // of the pose, in which the hand has its x and y.
  const [hand, wrist] = [seen('handL'), apply(matrixOf(seen('forearmL')), { x: 3.7, y: 19.8 })];
  return Math.hypot(hand.x - wrist.x, hand.y - wrist.y);
}

test('from pose to pose her hands are seen on their way, on her arms, and she blinks', () => {
  const stage = new Stage();
  const girl = create('Mc_Babystanding_Step4') as Clip;
  stage.add(girl);
  stage.advance(0);
  const [rest, clap] = ['bodyBabynormal', 'NI_clapcopy'].map(pose => girl.find(pose) as Clip) as [Clip, Clip];
  const part = (name: string) => clap.find(name) as Clip;
  const seen = (name: string) => clap.transition?.placeOf(part(name)) ?? part(name);
  // Taken before goTo, as the starting point against which the way is measured.
  const { x, y } = rest.find('handL') as Clip;
  girl.goTo('clap');
  const left: number[] = [];
  const blink: number[] = [];
  for (let tick = 1; tick <= 5; tick++) {
    stage.advance(tick);
    const [hand, goal] = [seen('handL'), part('handL')];
    // The share of the way still to go: 1 at the resting place, 0 at the goal.
    left.push(Math.hypot(hand.x - goal.x, hand.y - goal.y) / Math.hypot(x - goal.x, y - goal.y));
    assert.ok(gapAtWrist(clap) < 9, `${tick}`);
    const eyes = clap.transition?.lookOf(part('eyes'));
    blink.push(eyes instanceof Clip ? eyes.currentFrame : -1);
  }
  assert.deepEqual(
    left.toSorted((a, b) => b - a),
    left,
  );
  // One frame of the eyes for each tick; -1 would mean that lookOf gave no clip.
  assert.deepEqual(blink, [7, 7, 5, 0, 0]);
  // Much of the way is left after one tick and none after five, so the hand neither jumps nor
  // comes late.
  assert.ok((left[0] ?? 0) > 0.7 && left[4] === 0, left.join());
});

test('a hand stays on its forearm, also when it would sooner turn the other way', () => {
  const stage = new Stage();
  const girl = create('Mc_NIstanding6') as Clip;
  stage.add(girl);
  stage.advance(0);
  girl.goTo('Expnormalgloves');
  stage.advance(1);
  girl.goTo('gloveslaugh');
  // goTo sets up the transition at once, so a pose can be found by it before the next tick.
  const laugh = girl.children.find(child => child instanceof Clip && child.transition) as Clip;
  for (let tick = 2; tick <= 6; tick++) {
    stage.advance(tick);
    assert.ok(gapAtWrist(laugh) < 9, `${tick}`);
  }
});

test('who was out of sight has taken the new pose when she is seen again', () => {
  const stage = new Stage();
  const girl = create('Mc_Babystanding_Step4') as Clip;
  stage.add(girl);
  const clap = () => girl.find('NI_clapcopy') as Clip;
  // Two rounds, at ticks 0 and 2: she takes the normal pose first unseen, then seen.
  for (const [tick, visible] of [false, true].entries()) {
    girl.visible = visible;
    girl.goTo('normal');
    stage.advance(2 * tick);
    // Visible in both rounds before clap, so that only the last tick makes the difference. If she
    // was hidden then, there must be no transition.
    girl.visible = true;
    girl.goTo('clap');
    assert.equal(clap().transition !== undefined, visible);
  }
});

/** Before an open shelf. */
function atShelf(section: (typeof sections)[number]['name']): Clip {
  openLevel(2);
  // Her car has come.
  game.startHint = true;
  game.currentStep?.goTo('gameplay');
  level2.send('zoomScreen', section);
  wait(40);
  assert(game.currentBaby);
  return game.currentBaby;
}

test('a missed drop is answered with no, wrong, focus; then she waits again, and things can be picked', () => {
  // Section, state, sound, the tick on which she is back to normal, and expCount after it.
  const answers = [
    ['dairysec', 'sayno', 'noSound', 49, 1],
    ['utensilsec', 'wrong', 'wrong', 45, 2],
    ['foodsec', 'focus', 'focus', 55, 0],
  ] as const;
  for (const [section, state, sound, last, next] of answers) {
    const ninu = atShelf(section);
    Object.assign(game, { canPick: false, expCount: 0 });
    ninu.goTo(state);
    // Both sides of the end are checked: sayno still holds after 48 ticks, and on the 49th she is
    // normal and canPick is true.
    wait(last - 1);
    assert.deepEqual([ninu.currentLabel, game.canPick], [state, false]);
    wait();
    assert.deepEqual([ninu.currentLabel, game.canPick, game.expCount], ['normal', true, next]);
    assert(said.includes(`play ${sound}`));
  }
});

test('at every open shelf she names what she looked down at', () => {
  for (const { name } of sections) {
    const ninu = atShelf(name);
    game.storeName = 'carrot';
    ninu.goTo('lookdown');
    // lookdown passes into callname by itself, and that into normal; the test sends her only once.
    wait(40);
    assert.equal(ninu.currentLabel, 'callname');
    wait(57);
    assert.equal(ninu.currentLabel, 'normal');
    assert(said.includes('play carrotSound'));
  }
});
