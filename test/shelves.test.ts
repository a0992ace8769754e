/*
 * Checks that a finger can get at the goods on the shelves and on the list. stand puts one panel
 * on a stage, reach feels over a good point by point, and freest does so for a shelf's listed
 * goods and keeps the best copy of each. The tests then set a lower bound for each shelf, or tap
 * one point of a pile.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/library/catalogue.ts';
import '../src/art/index.ts';
import { sizeOf } from '../src/art/shop/goods.ts';
import { cast } from '../src/library/cast/index.ts';
import { rows } from '../src/library/goods.ts';
import { type Clip, create, Stage } from '../src/runtime/clip.ts';
import { apply } from '../src/runtime/geometry.ts';
import { covers, findOnTop } from '../src/runtime/hits.ts';
import type { Thing } from '../src/runtime/thing.ts';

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
function reach(panel: Clip, good: Thing): number {
  // The good's origin is its middle, so the grid below runs from -0.45 to 0.45 of its size and
  // leaves out the outermost rim.
  const [wide, high] = sizeOf((good as Clip).definition.name);
  let [all, free] = [0, 0];
  for (let x = -0.45; x <= 0.45; x += 0.1) {
    for (let y = -0.45; y <= 0.45; y += 0.1) {
      const point = apply(good.stageMatrix, { x: x * wide, y: y * high });
      // Points in the gaps of its outline count neither way. If none hit it, 0 / 0 gives NaN,
      // which fails every comparison made here.
      if (!covers(good, point)) continue;
      all++;
      if (findOnTop(panel.children, point) === good) free++;
    }
  }
  return free / all;
}

const SECTIONS = {
  cuboadfront: 'dairysec',
  cuboadfrontutensil: 'utensilsec',
  cuboadfrontcopy: 'foodsec',
  fruitstall: 'fruitsec',
} as const;

/** For each good on the list: how much of the best one a finger can reach. */
function freest(shelf: keyof typeof SECTIONS, { panel }: ReturnType<typeof stand>) {
  const listed = rows.filter(([, { section }]) => section === SECTIONS[shelf]);
  return listed.map(([good]) => {
    // Copies differ by one digit at the end: butter1 and butter2 both belong to butter. One copy
    // within reach is enough, hence the maximum.
    const names = Object.keys(cast[shelf].inside).filter(name => name.replace(/\d$/, '') === good);
    return [good, Math.max(...names.map(name => reach(panel, panel.find(name) as Thing)))] as const;
  });
}

// The fridge, cuboadfront, is left out because its doors cover the goods; it has a test of its
// own.
for (const shelf of ['cuboadfrontutensil', 'cuboadfrontcopy', 'fruitstall'] as const) {
  test(`${shelf}: nothing stands before what is on the list`, () => {
    for (const [good, free] of freest(shelf, stand(shelf))) assert(free > 0.9, `${good}: ${free}`);
  });
}

test('the fridge gives nothing until a door slides, and either door gives all that is on the list', () => {
  for (const [good, free] of freest('cuboadfront', stand('cuboadfront'))) assert.equal(free, 0, good);
  for (const door of ['door1', 'door2']) {
    // A new fridge for each door, so that the other one is still closed.
    const fridge = stand('cuboadfront');
    (fridge.panel.find(door) as Clip).playFrom(0);
    fridge.wait(6);
    for (const [good, free] of freest('cuboadfront', fridge)) assert(free > 0.7, `${good} behind ${door}`);
  }
});

test('on the list nothing covers a good', () => {
  const { panel, wait } = stand('MC_CheckList_in');
  for (const [good, { section, thing }] of rows) {
    // The list's labels are the section names without sec: dairysec is shown at dairy. The tick
    // lets the panel take that frame before it is measured.
    panel.goTo(section.replace('sec', ''));
    wait(1);
    assert.equal(reach(panel, panel.find(thing) as Thing), 1, good);
  }
});

test('whoever taps a pile takes what lies on top', () => {
  // Each lower good, and what must be taken when it is tapped.
  const PILES = { lower2: 'butter1', lower4: 'butter2', tin0: 'sheet', tray1: 'pan', loaf5: 'bread5', left0: 'egg1' };
  const shelves = Object.keys(SECTIONS).map(stand);
  const fridge = shelves[0]?.panel;
  // The fridge is the first key of SECTIONS. Its closed doors would otherwise be found before the
  // goods behind them.
  for (const door of ['door1', 'door2']) if (fridge) (fridge.find(door) as Thing).visible = false;
  for (const [below, top] of Object.entries(PILES)) {
    const { panel } = shelves.find(({ panel }) => panel.find(below)) as ReturnType<typeof stand>;
    const good = panel.find(below) as Thing;
    // The tap lands 8 units below the middle of the lower good, where the upper one must cover it.
    assert.equal(findOnTop(panel.children, apply(good.stageMatrix, { x: 0, y: 8 })), panel.find(top), below);
  }
});
