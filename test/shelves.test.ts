import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/library/catalogue.ts';
import '../src/art/index.ts';
import { sizeOf } from '../src/art/shop/goods.ts';
import { cast } from '../src/library/cast/index.ts';
import { type Clip, create, Stage } from '../src/runtime/clip.ts';
import { apply } from '../src/runtime/geometry.ts';
import { covers, tapped } from '../src/runtime/hits.ts';
import type { Thing } from '../src/runtime/thing.ts';
import './alone.ts';

function stand(shelf: string) {
  const stage = new Stage();
  const panel = create(shelf) as Clip;
  stage.add(panel);
  let tick = 0;
  const wait = (ticks: number) => {
    for (let i = 0; i < ticks; i++) stage.advance(++tick);
  };
  wait(1);
  return { stage, panel, wait };
}

/** How much of it a finger can reach, from 0 to 1. */
function reach(stage: Stage, good: Thing): number {
  const [wide, high] = sizeOf((good as Clip).definition.name);
  let [all, free] = [0, 0];
  for (let x = -0.45; x <= 0.45; x += 0.1) {
    for (let y = -0.45; y <= 0.45; y += 0.1) {
      const point = apply(good.stageMatrix, { x: x * wide, y: y * high });
      if (!covers(good, point)) continue;
      all++;
      if (tapped(stage, point) === good) free++;
    }
  }
  return free / all;
}

/** The goods on the list, and on which shelf they are. */
const WANTED = {
  cuboadfront: ['cheddar', 'ham', 'butter'],
  cuboadfrontutensil: ['whisk', 'pan'],
  cuboadfrontcopy: ['corn', 'bread', 'egg'],
  fruitstall: ['apple', 'kiwi', 'rockmelon', 'watermelon', 'carrot', 'chilli'],
} as const;

/** The freest of each kind. */
function freest(shelf: keyof typeof WANTED, { stage, panel }: ReturnType<typeof stand>) {
  return WANTED[shelf].map(kind => {
    const names = Object.keys(cast[shelf].inside).filter(name => name.replace(/\d$/, '') === kind);
    return Math.max(...names.map(name => reach(stage, panel.find(name) as Thing)));
  });
}

for (const shelf of ['cuboadfrontutensil', 'cuboadfrontcopy', 'fruitstall'] as const) {
  test(`${shelf}: nothing stands before what is on the list`, () => {
    for (const free of freest(shelf, stand(shelf))) assert(free > 0.9);
  });
}

test('the fridge gives nothing until a door slides, and either door gives all that is on the list', () => {
  assert.deepEqual(freest('cuboadfront', stand('cuboadfront')), [0, 0, 0]);
  for (const door of ['door1', 'door2']) {
    const fridge = stand('cuboadfront');
    (fridge.panel.find(door) as Clip).playFrom(0);
    fridge.wait(6);
    for (const free of freest('cuboadfront', fridge)) assert(free > 0.7, door);
  }
});

test('whoever taps a pile takes what lies on top', () => {
  const PILES = { lower2: 'butter1', lower4: 'butter2', tin0: 'sheet', tray1: 'pan', loaf5: 'bread5', left0: 'egg1' };
  const shelves = Object.keys(WANTED).map(stand);
  const fridge = shelves[0]?.panel;
  for (const door of ['door1', 'door2']) if (fridge) (fridge.find(door) as Thing).visible = false;
  for (const [below, top] of Object.entries(PILES)) {
    const { stage, panel } = shelves.find(({ panel }) => panel.find(below)) as ReturnType<typeof stand>;
    const good = panel.find(below) as Thing;
    assert.equal(tapped(stage, apply(good.stageMatrix, { x: 0, y: 8 })), panel.find(top), below);
  }
});
