/*
 * Checks the clip runtime with tiny clips made on the spot: timelines, scripts, hits, tweens, the
 * pointer, drawing and sound. A test usually describes a clip with make, puts it on the shared
 * stage with show, moves time on with tick, and compares frames, places or the words that scripts
 * left in said. The stage and said are new for each test, while the tick and name counters run on.
 * The drawing tests add a canvas that only writes down its calls, so pictures can be compared as
 * text.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { loop, stop } from '../src/library/sounding.ts';
import { type Clip, create, define, Stage } from '../src/runtime/clip.ts';
import { displayList } from '../src/runtime/display-list.ts';
import { HOME } from '../src/runtime/geometry.ts';
import { covers, findTapped } from '../src/runtime/hits.ts';
import { useImages } from '../src/runtime/paint.ts';
import { Pointer } from '../src/runtime/pointer.ts';
import { recolour } from '../src/runtime/recolour.ts';
import { Renderer } from '../src/runtime/renderer.ts';
import { SilentPlayer, usePlayer } from '../src/runtime/sound.ts';
import { makeReady, register } from '../src/runtime/symbols.ts';
import { Picture, Shape, type Thing } from '../src/runtime/thing.ts';
import { type Definition, type Key, placeAt, type Track } from '../src/runtime/timeline.ts';
import { runTweens, tween } from '../src/runtime/tweens.ts';

let said: string[] = [];
let stage = new Stage();
/**
 * Never set back: a new stage starts at whatever tick the tests before it have reached.
 */
let now = 0;
let names = 0;
beforeEach(() => {
  said = [];
  stage = new Stage();
});
const tick = (times = 1) => {
  for (let i = 0; i < times; i++) stage.advance(++now);
};
const key = (frame: number, place: Partial<Key> = {}): Key => ({ frame, ...HOME, ...place });
/**
 * A part is called after its symbol unless how names it, which is why inner finds parts by what
 * make returned.
 */
const part = (symbol: string, how: Partial<Track> = {}): Track => ({ name: symbol, symbol, keys: [key(0)], ...how });

/** A clip under a new name, and what it is called. */
function make(definition: Partial<Definition>): string {
  const name = `clip ${++names}`;
  define(name, () => ({ name, frames: 1, tracks: [], ...definition }));
  return name;
}
/**
 * Looks up said when it is called, not when it is made, so it writes to the list that beforeEach
 * has put in place.
 */
const says = (text: string) => () => void said.push(text);
function show(name: string): Clip {
  const clip = create(name) as Clip;
  stage.add(clip);
  return clip;
}
const inner = (clip: Clip, name: string) => clip.find(name) as Clip;
register('room', () => new Picture('room', 10, 10));
register('ball', () => new Picture('ball', 10, 10));
register('table', () => new Picture('table', 10, 10));
register('list', () => new Picture('list', 10, 10));
// Almost invisible, yet found by a tap at full alpha. At half alpha the fill comes to 0.004, which
// no longer counts; the mask test needs both.
register('square', () => new Shape([{ path: 'M0 0H10V10H0Z', fill: 'rgba(0,0,0,0.008)' }]));

test('a clip has all its parts from the start; off stage they wait, hidden they play', () => {
  const loop = make({ frames: 9 });
  const scene = show(make({ frames: 3, tracks: [part(loop, { name: 'late', on: [[1, 2]] }), part(loop)] }));
  const late = inner(scene, 'late');
  const hidden = inner(scene, loop);
  late.name = 'given';
  late.visible = hidden.visible = false;
  tick();
  scene.stop();
  tick(3);
  // The scene stands at frame 0, where late isn't on stage, so late waits at its first frame. The
  // hidden loop has gone through four ticks, to frame 3.
  assert.deepEqual([late.onStage, late.currentFrame, hidden.currentFrame], [false, 0, 3]);
  scene.goTo(1);
  tick(2);
  // What was set off stage is kept when the part comes on. The first of the two ticks gives its
  // frame 0, the second frame 1.
  assert.deepEqual([late.onStage, late.visible, late.name, late.currentFrame], [true, false, 'given', 1]);
  // The scene still holds the part under its track's name, though the part was given another.
  assert.equal((scene as unknown as { late: Clip }).late, late);
});

test('a tick: the frame and its script, then the parts from the lowest up, then "tick"', () => {
  const top = make({ scripts: { 0: says('top') } });
  const low = make({ scripts: { 0: says('low') } });
  // Tracks are listed from the top down, so low comes second and yet runs first.
  const scene = show(make({ tracks: [part(top), part(low)], scripts: { 0: says('scene') } }));
  scene.on('tick', says('tick'));
  tick();
  assert.deepEqual(said, ['scene', 'low', 'top', 'tick']);
});

test('a part that comes on starts anew; sent elsewhere before, it never enters its first frame', () => {
  const labels = new Map([['away', 1]]);
  const actor = make({ frames: 2, labels, scripts: { 0: says('first'), 1: says('away') } });
  const scene = show(make({ frames: 2, tracks: [part(actor, { on: [[1, 1]] })] }));
  const it = inner(scene, actor);
  tick();
  assert.throws(() => it.goTo('away'), /isn't on stage/);
  tick();
  assert.deepEqual(said, ['first']);
  it.stop();
  // Off and on again without a tick between. The actor would begin anew at frame 0, but goTo comes
  // before the tick, so "first" isn't said a second time.
  scene.goTo(0);
  scene.goTo(1);
  it.goTo('away');
  tick();
  assert.deepEqual([said, it.currentFrame], [['first', 'away'], 1]);
});

test('what a part sends for in a tick begins in the same tick', () => {
  const next = make({ frames: 9, scripts: { 0: says('next') } });
  const first = make({ frames: 3, scripts: { 2: clip => clip.parent?.goTo(1) } });
  const scene = show(
    make({
      frames: 2,
      tracks: [part(first, { on: [[0, 0]] }), part(next, { on: [[1, 1]] })],
      scripts: { 0: c => c.stop() },
    }),
  );
  // next lies below first, so its turn in the third tick has gone by when first sends the scene to
  // frame 1. It must still begin in that tick.
  tick(3);
  assert.deepEqual([said, inner(scene, next).currentFrame], [['next'], 0]);
  tick();
  assert.equal(inner(scene, next).currentFrame, 1);
});

test('going to a frame runs its script at once, and the frame it left is not drawn', () => {
  let plays = 0;
  const three = make({
    frames: 11,
    scripts: { 0: () => void plays++, 10: clip => (plays < 3 ? clip.playFrom(0) : clip.stop()) },
  });
  const clip = show(three);
  tick(30);
  // Tick 11 reaches frame 10, whose script goes back to 0 within the same tick. A round so takes
  // ten ticks: the third begins on tick 21, and tick 31 reaches the end and stops.
  assert.deepEqual([plays, clip.playing], [3, true]);
  tick();
  assert.deepEqual([plays, clip.playing, clip.currentFrame], [3, false, 10]);
  // The clip is at frame 10 already, so the script that would stop it doesn't run again and it
  // plays. The failing call after it may change neither frame nor playing.
  clip.playFrom(10);
  assert.throws(() => clip.playFrom('nowhere'), /has no frame nowhere/);
  assert.deepEqual([clip.currentFrame, clip.playing], [10, true]);

  const one = show(make({ scripts: { 0: says('once') } }));
  tick();
  one.goTo(0);
  assert.deepEqual(said, ['once']);
});

test('the current label is the last one at or before the frame', () => {
  // Not in the order of their frames: the label goes by frame, not by place in the map, so 3 gives
  // b and 5 gives twice.
  const labels = new Map([
    ['twice', 4],
    ['b', 2],
  ]);
  const clip = show(make({ frames: 6, labels }));
  tick();
  const seen = [0, 2, 3, 5].map(frame => {
    clip.goTo(frame);
    return clip.currentLabel;
  });
  assert.deepEqual(seen, [undefined, 'b', 'b', 'twice']);
});

test('parts play by themselves, along with their parent, or hold one frame', () => {
  const drop = make({ frames: 2 });
  // Frame 1 is shown below, but while the parent sets the film's frame its scripts don't run.
  const film = make({ frames: 4, tracks: [part(drop)], scripts: { 1: says('never') } });
  // A synched frame is start plus the scene frames since the entry began. From 2 on that gives 2
  // and 3, then hold keeps it at 3; from 6 on it wraps round after the fourth frame: 2, 3, 0, 1.
  const plays: Track['plays'] = [
    { frame: 0, mode: 'single', start: 1 },
    { frame: 2, mode: 'synched', start: 2, hold: true },
    { frame: 6, mode: 'synched', start: 2 },
  ];
  const scene = show(make({ frames: 20, tracks: [part(film, { plays })] }));
  const it = inner(scene, film);
  const frames: number[] = [];
  const drops: number[] = [];
  for (let i = 0; i < 10; i++) {
    tick();
    frames.push(it.currentFrame);
    drops.push(inner(it, drop).currentFrame);
  }
  assert.deepEqual(frames, [1, 1, 2, 3, 3, 3, 2, 3, 0, 1]);
  assert.deepEqual(drops, [0, 1, 0, 1, 0, 1, 0, 1, 0, 1], 'what plays by itself in them goes on');
  assert.deepEqual(said, []);
});

test('a still part is a picture of itself: nothing in it moves before it plays, from its beginning', () => {
  const drop = make({ frames: 9 });
  let begun = 0;
  const film = make({ frames: 9, tracks: [part(drop)], scripts: { 0: () => void begun++ } });
  const plays: Track['plays'] = [
    { frame: 0, mode: 'still' },
    { frame: 3, mode: 'independent' },
  ];
  const it = inner(show(make({ frames: 9, tracks: [part(film, { plays })] })), film);
  const seen = () => [begun, it.currentFrame, inner(it, drop).currentFrame];
  tick(3);
  // Three ticks in the still span, and not even the script of frame 0 has run.
  assert.deepEqual(seen(), [0, 0, 0]);
  tick(3);
  // The scene's frames 3 to 5 give both film and drop their frames 0 to 2.
  assert.deepEqual(seen(), [1, 2, 2]);
});

test('numbers move between keys, braking when told; what jumps is there at once', () => {
  // A key's glide tells how it is reached from the one before. With 0 the way is even, here 2 a
  // frame. With 1 it slows down: frame 5 has three quarters of the way from 8 to 10, which is 9.5.
  // Without one, x stays 10 at frame 6 and is 50 at 7.
  const keys = [key(0), key(4, { x: 8, skewX: 40, glide: 0 }), key(6, { x: 10, glide: 1 }), key(7, { x: 50 })];
  const scene = show(make({ frames: 9, tracks: [part('square', { keys })] }));
  const xs = Array.from({ length: 9 }, () => {
    tick();
    return scene.find('square')?.x;
  });
  assert.deepEqual(xs, [0, 2, 4, 6, 8, 9.5, 10, 50, 50]);

  const there = { x: 2, y: 4, scaleX: 3, scaleY: 5, skewX: 6, skewY: 8, regX: 10, regY: 12, alpha: 0 };
  // Halfway from HOME, where scales and alpha are 1 and the rest is 0: scaleX goes from 1 to 3 and
  // so is 2.
  const halfway = { x: 1, y: 2, scaleX: 2, scaleY: 3, skewX: 3, skewY: 4, regX: 5, regY: 6, alpha: 0.5 };
  assert.deepEqual(placeAt([key(0), key(2, { ...there, glide: 0 })], 1), halfway);
});

test('a script may take its own level away and start the next one', () => {
  const watcher = make({ scripts: { 0: says('gone, and silent') } });
  const next = make({ scripts: { 0: says('next') } });
  let level: Clip | undefined;
  const end = make({
    scripts: {
      // end lies below watcher and runs first. It takes the level away in the middle of the
      // level's own tick, after which neither watcher nor the tick listener may speak.
      0() {
        if (level) stage.remove(level);
        // Only puts the clip on the stage; its script runs later in the same tick, after
        // "finished" is noted.
        show(next);
        said.push('finished');
      },
    },
  });
  level = show(make({ tracks: [part(watcher), part(end)], onLeave: says('left') }));
  level.on('tick', says('no tick'));
  tick();
  assert.deepEqual(said, ['left', 'finished', 'next']);
});

test('what lies on top is found inside its mask, a named thing as a whole', () => {
  const cup = make({ tracks: [part('square')] });
  // Lets the cup through from x 0 to 5. A tap at 7 therefore falls on the square below, while one
  // at 2 finds the cup, not the square inside it.
  const masks = { hole: { paths: [{ frame: 0, path: 'M0 0H5V10H0Z' }] } };
  const scene = show(make({ masks, tracks: [part(cup, { mask: 'hole' }), part('square')] }));
  tick();
  const it = inner(scene, cup);
  it.name = 'cup';
  const at = (x: number) => findTapped(stage, { x, y: 5 });
  assert.equal(at(2), it);
  assert.equal(at(7), scene.find('square'));
  assert.equal(at(20), undefined);
  it.alpha = 0.5;
  assert.equal(at(2), scene.find('square'), 'what is nearly unseen does not count when it is half transparent');
});

test('a drop is tested in the own units of its goal, also of a hidden one', () => {
  const goal = make({ tracks: [part('square')] });
  // skewY 180 mirrors and scaleX doubles, so the square reaches from 100 left to 80. The point 85
  // is 7.5 in its own units; 105 gives -2.5 and 75 gives 12.5, both outside.
  const scene = show(make({ tracks: [part(goal, { keys: [key(0, { x: 100, scaleX: 2, skewY: 180 })] })] }));
  tick();
  const it = inner(scene, goal);
  it.visible = false;
  const at = (x: number) => covers(it, { x, y: 5 });
  assert.deepEqual([at(85), at(105), at(75)], [true, false, false]);
  (it.find('square') as Shape).visible = false;
  assert.equal(at(85), false, 'a hidden part of it does not count');
});

test('the later of two movements wins, however long the other lasts, and both tell their end unless the thing has gone', () => {
  const [thing, gone] = [show('square'), show('square')];
  runTweens(0);
  tween(thing, [{ to: { x: 100 }, time: 300 }], says('first'));
  tween(thing, [{ to: { x: 10 }, time: 200 }], says('second'));
  tween(gone, [{ to: { x: 10 }, time: 80 }], says('never'));
  runTweens(50);
  // A quarter of the second movement's 200 has passed, hence a quarter of 10. The first one no
  // longer moves x: at 350 it only tells its end.
  assert.equal(thing.x, 2.5);
  // Gone at 50, before its movement would end at 80.
  stage.remove(gone);
  for (const time of [100, 250, 350]) runTweens(time);
  assert.deepEqual([thing.x, said], [10, ['second', 'first']]);
});

test('the pointer is remembered between events; a click begins and ends on the same thing', () => {
  const scene = show(make({ tracks: [part('square'), part('square', { name: 'far', keys: [key(0, { x: 50 })] })] }));
  tick();
  const pointer = new Pointer(stage);
  scene.on('mousedown', says('down'));
  scene.on('click', says('click'));
  pointer.press({ x: 5, y: 5 });
  // Pressed on one square and let go on the other, so no click. The next pair stays on far, which
  // spans 50 to 60, though the point moves.
  pointer.release({ x: 55, y: 5 });
  pointer.press({ x: 55, y: 5 });
  pointer.release({ x: 58, y: 6 });
  assert.deepEqual([said, pointer.position], [['down', 'down', 'click'], { x: 58, y: 6 }]);
});

test('a press that another finger takes over, even where nothing lies, ends for what was pressed', () => {
  const scene = show(make({ tracks: [part('square')] }));
  tick();
  const pointer = new Pointer(stage);
  scene.on('letgo', says('let go'));
  pointer.press({ x: 5, y: 5 });
  // Nothing lies at 500, but the press still belongs to the square, which hears of its end only on
  // release.
  pointer.takeOver({ x: 500, y: 5 });
  assert.deepEqual(said, []);
  pointer.release({ x: 500, y: 5 });
  assert.deepEqual(said, ['let go']);
});

test('while the game loads its clips are made ready, so that no scene waits for them; the console tells of mistakes', context => {
  // Records the calls instead of printing them; the test runner puts console.error back when the
  // test ends.
  const { mock } = context.mock.method(console, 'error', () => undefined);
  const mistake = new Error('It has no frames');
  define('a wrong clip', () => {
    throw mistake;
  });
  let built = 0;
  define('a long scene', () => {
    built++;
    return { name: 'a long scene', frames: 1, tracks: [] };
  });
  // The clip that fails must not keep the other from being built. What is built here serves create
  // later, so the count stays 1.
  makeReady(1);
  assert.equal(mock.calls[0]?.arguments[0], mistake);
  assert.equal(built, 1);
  create('a long scene');
  assert.equal(built, 1);
});

/** A canvas that writes down what is drawn on it, and where. */
function paper() {
  let drawn: string[] = [];
  let at: number[] = [];
  // The last two of the six matrix numbers are the shift, so an entry reads "room 0,0"; scale
  // isn't written down.
  const note = (what: string) => void drawn.push(`${what} ${at.slice(4)}`);
  // The canvas has an id as the images do, so drawing one canvas onto another is noted as "kept".
  const context = {
    canvas: { id: 'kept', width: 800, height: 480 },
    setTransform: (...matrix: number[]) => void (at = matrix),
    drawImage: ({ id }: { id: string }) => note(id),
    clip: (mask?: { path: string }) => mask && note(mask.path),
    beginPath() {},
    rect() {},
    clearRect() {},
    save() {},
    restore() {},
  } as unknown as CanvasRenderingContext2D;
  const look = () => {
    const seen = drawn;
    drawn = [];
    return seen;
  };
  return { context, look };
}

/** Draws a scene tick by tick, and tells what was drawn: on the canvas, and on the one behind it. */
function drawing(definition: Partial<Definition>) {
  const behind = paper();
  // Must be in place before the renderer asks for a canvas or a path. Any canvas made through
  // document writes to the one paper behind.
  Object.assign(globalThis, {
    document: { createElement: () => ({ getContext: () => behind.context }) },
    Path2D: class {
      constructor(readonly path: string) {}
    },
  });
  const { context, look } = paper();
  useImages({ room: { id: 'room' }, ball: { id: 'ball' } } as unknown as Record<string, CanvasImageSource>);
  const scene = show(make(definition));
  const renderer = new Renderer(context);
  const draw = () => {
    tick();
    renderer.draw(stage, 1, 1);
    return look();
  };
  return { scene, draw, behind: behind.look, renderer };
}

const HOLE = 'M0 0H200V10H0Z';

test('what stands still at the bottom is drawn once; a mask moves with its keys', () => {
  const masks = { hole: { paths: [{ frame: 0, path: HOLE }], keys: [key(0), key(99, { x: 99, glide: 0 })] } };
  const rolls = [key(0), key(99, { x: 198, glide: 0 })];
  const tracks = [part('ball', { keys: rolls, mask: 'hole' }), part('room')];
  const { scene, draw, behind } = drawing({ frames: 100, masks, tracks });
  assert.deepEqual(draw(), ['room 0,0', `${HOLE} 0,0`, 'ball 0,0']);
  for (let i = 0; i < 20; i++) draw();
  // At frame 21 the mask has moved 1 a tick and the ball 2. The room now comes from the canvas
  // behind, where it was painted just once in all these ticks.
  assert.deepEqual([draw(), behind()], [['kept 0,0', `${HOLE} 21,0`, 'ball 42,0'], ['room 0,0']]);
  // Once the room moves it is no longer part of what stands still, and is drawn directly again.
  (scene.find('room') as Thing).x = 5;
  assert.deepEqual(draw(), ['room 5,0', `${HOLE} 22,0`, 'ball 44,0']);
});

test('a slight move is drawn every other time', () => {
  const breathes = [key(0), key(99, { x: 49.5, glide: 0 })];
  const { draw } = drawing({ frames: 100, tracks: [part('ball', { keys: breathes })] });
  // The ball moves half a unit a tick. At 0.5 and 1.5 nothing is drawn and the canvas stays as it
  // was.
  assert.deepEqual([draw(), draw(), draw(), draw()], [['ball 0,0'], [], ['ball 1,0'], []]);
});

test('what is seen through a growing window as one picture is drawn once', () => {
  const keys = [key(0), key(99, { scaleX: 100, glide: 0 })];
  // With whole, the room is painted behind on the first tick and only the mask changes after that.
  // Its growth doesn't show in the entries, which hold just the shift.
  const masks = { hole: { paths: [{ frame: 0, path: HOLE }], keys, whole: true } };
  const { draw, behind } = drawing({ frames: 100, masks, tracks: [part('room', { mask: 'hole' })] });
  for (const seen of [['room 0,0'], [], []]) assert.deepEqual([draw(), behind()], [[`${HOLE} 0,0`, 'kept 0,0'], seen]);
});

test('what canvases may have lost is painted anew, also behind the one that is seen', () => {
  const keys = [key(0), key(99, { x: 99, glide: 0 })];
  const masks = { hole: { paths: [{ frame: 0, path: HOLE }], keys, whole: true } };
  const ball = part('ball', { keys, look: { colour: { hue: 90 } } });
  const tracks = [ball, part('room', { name: 'window', mask: 'hole' }), part('room')];
  const { draw, behind, renderer } = drawing({ frames: 100, masks, tracks });
  const painted = () => {
    for (let i = 0; i < 20; i++) draw();
    return behind().map(what => what.split(' ')[0]);
  };
  // The window's room, the recoloured ball and the room at the bottom are painted behind once
  // each, then not again until forget.
  assert.deepEqual([painted(), painted()], [['room', 'ball', 'room'], []]);
  renderer.forget();
  assert.deepEqual(painted(), ['room', 'ball', 'room']);
});

test('on a stretched stage a figure keeps its shape, but not the table that it brings along, and a list only on phones', () => {
  const figure = make({
    tracks: [part('ball', { keys: [key(0, { x: 50 })] }), part('table', { look: { stretches: true } })],
    // It has walked.
    axis: [key(0, { x: 20 })],
  });
  // The figure's own axis of 20 and this 10 put its upright line at 30, or 130 on the stage, with
  // the ball 20 to the right of it. At 2 by 1 the line goes to 260 and the ball to 280. At 1 by 2
  // the line stays and the 20 become 23, hence 153.
  const look = { stretches: false, axis: 10 };
  const list = part('list', { keys: [key(0, { x: 30 })], look: { stretches: 'on tablets' } });
  show(make({ tracks: [part(figure, { keys: [key(0, { x: 100 })], look }), list, part('room')] }));
  tick();
  const seen = (scaleX: number, scaleY: number) =>
    displayList(stage, scaleX, scaleY).map(
      ({ thing, matrix: [width, , , , x] }) => `${(thing as Picture).id} ${width} ${x}`,
    );
  assert.deepEqual(seen(2, 1), ['room 2 0', 'list 1 60', 'table 2 200', 'ball 1 280']);
  // On a tablet no more than 1.15 times as wide as it was.
  assert.deepEqual(seen(1, 2), ['room 1 0', 'list 1 30', 'table 1 100', 'ball 1.15 153']);
});

test('recoloured, brown turns into a bright green, and grey stays grey', () => {
  const pixels = new Uint8ClampedArray([200, 100, 50, 255, 80, 80, 80, 255]);
  recolour(pixels, { hue: 101, saturation: 17, brightness: 10 });
  assert.deepEqual([...pixels], [4, 175, 25, 255, 90, 90, 90, 255]);
});

test('a sound can be stopped at any time, and a loop ends when its handle is given away', () => {
  const player = new SilentPlayer();
  usePlayer(player);
  loop('sobSound', 'sobbingSND');
  // The same handle again, so the first sound must stop.
  loop('LaughSound', 'sobbingSND');
  assert.deepEqual(
    [...player.playing].map(({ id }) => id),
    ['LaughSound'],
  );
  // The second sobbingSND finds its sound stopped already, and nothing was begun here under
  // jumpSND; neither may throw.
  stop('sobbingSND', 'sobbingSND', 'jumpSND');
  assert.equal(player.playing.size, 0);
});
