/*
 * Shows the hint cloud of five levels at its labels, the shelves aside, and tests whether a
 * picture in it reaches the cloud's edge. The edge is the mask's outline, placed as at tick 0 and
 * used as a row of test points. A picture that covers one of them crosses the edge, and its level
 * and label go into a set that has to end up empty.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/art/index.ts';
import '../src/library/catalogue.ts';
import { Clip, create, Stage } from '../src/runtime/clip.ts';
import { apply, matrixOf } from '../src/runtime/geometry.ts';
import { covers } from '../src/runtime/hits.ts';
import { outline } from '../src/runtime/outline.ts';
import { placeAt } from '../src/runtime/timeline.ts';

const LEVELS = ['nnu1step5', 'nnu1', 'nnu2', 'nnu2step7', 'nnu3'];
const SHELVES = ['h_utensilsec', 'h_dairysec', 'h_foodsec', 'h_petfoodsec'];
const FIGURES = /^(NI_|Babyst|Mc_Gm)/;
/** Below it the cloud may cut off a figure's body. */
const BREAST = -147;

test("Ninu's cloud cuts off nothing that she wishes for but bodies and shelves, whichever way it is turned", () => {
  const cut = new Set<string>();
  for (const level of LEVELS) {
    const stage = new Stage();
    const cloud = create(`Mc_hintbubble${level}`) as Clip;
    stage.add(cloud);
    stage.advance(0);
    const pictures = cloud.find('pictures') as Clip;
    const { paths = [], keys = [] } = cloud.definition.masks?.cloud ?? {};
    const edge = outline(paths[0]?.path ?? '').flat();
    const rim = edge.map(point => apply(matrixOf(placeAt(keys, 0)), point));
    // Without points no picture could cover one, and the level would pass untested.
    assert.ok(rim.length, `${level} has no cloud`);
    for (const wish of cloud.definition.labels?.keys() ?? []) {
      if (SHELVES.includes(wish)) continue;
      cloud.goTo(wish);
      stage.advance(0);
      const seen = pictures.children.filter(({ onStage }) => onStage);
      const hasBody = seen.some(thing => thing instanceof Clip && FIGURES.test(thing.definition.name));
      // Half transparent, areas that only take taps don't count.
      for (const thing of seen) thing.alpha = 0.5;
      for (const side of [1, -1]) {
        pictures.scaleX = side;
        // y grows downwards: with a body in the cloud a point at -100 is passed over, one at -150
        // still counts.
        if (rim.some(point => !(hasBody && point.y > BREAST) && covers(pictures, point))) cut.add(`${level} ${wish}`);
      }
    }
  }
  assert.deepEqual([...cut], []);
});
