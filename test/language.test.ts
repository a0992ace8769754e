/** The words that clips are written in: what a mistake in them says, and what a window hides. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { front } from '../src/art/ninu/front.ts';
import '../src/art/index.ts';
import '../src/library/catalogue.ts';
import { at, clip, middle, picker } from '../src/library/clips.ts';
import type { ClipName } from '../src/library/names.ts';
import { sizes } from '../src/library/pictures.ts';
import { pose } from '../src/library/pose.ts';
import { Clip, create } from '../src/runtime/clip.ts';
import { matrixOf } from '../src/runtime/geometry.ts';

const made = (name: string) => {
  // `create` may also make things that are no clips, and the assertion narrows the type so that
  // `children` and `definition` can be read.
  const one = create(name);
  assert(one instanceof Clip);
  return one;
};

test('a mistake in a clip names the culprit', () => {
  const cake = at('hit', 0, 0, { below: 'hat' });
  // Five frames are numbered 0 to 4, so '3-9' asks for a frame that doesn't exist, and the label
  // at 5 below is just one too far.
  clip('late' as ClipName, { dot: at('hit', 0, 0, { on: '3-9' }) }, { frames: 5 });
  clip('lost' as ClipName, { dot: at('hit') }, { frames: 5, labels: { end: 5 } });
  // Ranges include their end: '2-3' reaches frame 3, while three frames end at 2.
  picker('full' as ClipName, 3, { 0: 'hit', '2-3': 'hit' });
  picker('half' as ClipName, 2, { 0: 'hit', 1: at('hit', 0, 0, { stretches: false }) });
  picker('endless' as ClipName, 3, { 0: 'hit' }, { stops: [4] });
  pose('hatless' as ClipName, front, { frames: 5, add: { cake } });
  pose('slow' as ClipName, front, { frames: 5, move: { head: { 9: {} } } });
  const says: [string, RegExp][] = [
    ['late', /late has 5 frames.* 9/],
    ['lost', /lost has 5 frames.* 5/],
    ['full', /full has 3 frames.* 3/],
    ['half', /hit keeps its shape in some states only/],
    ['endless', /endless has 3 frames.* 4/],
    ['hatless', /cake lies below hat/],
    ['slow', /slow has 5 frames.*head.* 9/],
    ['nobody', /no symbol nobody/],
  ];
  // The definitions above stand outside `assert.throws` and so must pass quietly; a mistake may
  // show only when the clip is made or its children are read.
  for (const [name, mistake] of says) assert.throws(() => made(name).children, mistake);
});

test('a window that is told for some frames hides nothing on the others', () => {
  const square = 'M0 0H1V1H0Z';
  // '2-3' covers frames 2 and 3, and '4-5' takes over at 4 without a gap. A null path means no
  // window, so one must stand at 0 and again at 6, the first frame after the last range.
  clip('wipe' as ClipName, { dot: at('hit') }, { frames: 9, masks: { hole: { '2-3': square, '4-5': 'M0 0H2V2H0Z' } } });
  assert.deepEqual(made('wipe').definition.masks?.hole?.paths, [
    { frame: 0, path: null },
    { frame: 2, path: square },
    { frame: 4, path: 'M0 0H2V2H0Z' },
    { frame: 6, path: null },
  ]);
});

test('a picture placed by its middle keeps it there, however it stands', () => {
  const [width, height] = sizes._260;
  [{}, { scale: [2, 3] as const }, { turn: 40 }, { mirror: true }].forEach((how, i) => {
    const name = `held ${i}` as ClipName;
    clip(name, { ring: middle('_260', 5, 7, how) });
    const [a, b, c, d, x, y] = matrixOf(made(name).children[0] ?? assert.fail());
    // Sends the picture's own middle, half its width and height, through the matrix. It must land
    // on 5, 7 however the picture is scaled, turned or mirrored; rounding takes up small errors of
    // the arithmetic.
    const where = [(a * width + c * height) / 2 + x, (b * width + d * height) / 2 + y];
    assert.deepEqual(where.map(Math.round), [5, 7], JSON.stringify(how));
  });
});
