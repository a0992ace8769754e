/** The mother comes home from work, with her bag. */
import { at, box, clip, drawing, from, holder, inShape, inside, oval, swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Move, Times } from '../../library/place.ts';
import { figure, pose } from '../../library/pose.ts';
import { mother } from './mother.ts';

holder('shadow000', at('_66', -59, -15, { scale: [0.565, 0.534] }));

/** Her handbag, by its handle. */
export const bag = drawing(
  0,
  0,
  { path: 'M-8 14C-8 -4 8 -4 8 14', stroke: '#bf4d4d', width: 3 },
  {
    path: 'M-15 12C-16 12 -17 13 -17 15L-19 33C-19 37 -17 38 -14 38H14C17 38 19 37 19 33L17 15C17 13 16 12 15 12Z',
    fill: '#f77d70',
    stroke: '#bf4d4d',
    width: 1.6,
  },
  { path: 'M-17 14C-10 27 10 27 17 14L15 12H-15Z', fill: '#ffa893', stroke: '#bf4d4d', width: 1.2 },
  { path: oval(0, 23, 2.6), fill: '#ffd463', stroke: '#c98a2f', width: 1 },
).symbol;
/** There it stands, behind the table, as long as she is at home. */
export const BAG = { x: 77.2, y: 131 } as const;

type Side = 'L' | 'R';
type Pair = readonly [x: number, y: number];
/** Where each leg begins under her skirt, and where its shoe lies. */
const HIP = { L: [-12.9, 7.8], R: [8.2, 4.4] } as const;
const SHOE = { L: [-24.5, 65.8], R: [-3.5, 62.5] } as const;
/** Three quick steps in ten frames: each leg in turn pushes off and swings forward. */
const steps = (side: Side): Times<Move> => {
  const sign = side === 'L' ? 1 : -1;
  return { 0: { turn: 22 * sign }, 3: { turn: -22 * sign }, 6: { turn: 16 * sign }, 9: {} };
};
/** Of the picture of skirt and legs only this leg is seen. */
const leg = (side: Side) => ({ path: box(-10, 10, 20, 80), x: HIP[side][0], y: HIP[side][1], move: steps(side) });
function swings(side: Side, picture: '_378' | '_379', [left, top]: Pair, scale: Pair) {
  const [x, y] = HIP[side];
  return at(picture, x, y, { scale, pivot: [(x - left) / scale[0], (y - top) / scale[1]], move: steps(side) });
}
const [corner, size] = [
  [-48.2, -90.8],
  [1.494, 0.964],
] as const;
const legs = 'her steps' as ClipName;
clip(
  legs,
  {
    skirt: at('_378', ...corner, { scale: size, mask: 'skirt' }),
    ...inside('L', { legL: swings('L', '_378', corner, size) }),
    shoeL: swings('L', '_379', SHOE.L, [0.802, 0.802]),
    ...inside('R', { legR: swings('R', '_378', corner, size) }),
    shoeR: swings('R', '_379', SHOE.R, [0.802, 0.802]),
  },
  { frames: 10, masks: { skirt: box(-60, -100, 120, 121), L: leg('L'), R: leg('R') } },
);

const walking = figure(mother, {
  frames: 10,
  add: { bag: at(bag, 60, 92, { with: 'handR', below: 'handR' }) },
  show: { legs: swap(legs, from(0)), eyes: from(10) },
  move: {
    body: {
      0: { turn: 5 },
      1: { dy: -4, turn: 5 },
      3: { turn: 5 },
      4: { dy: -4, turn: 5 },
      6: { turn: 3 },
      7: { dy: -2, turn: 0 },
      9: {},
    },
    wholeLeft: { 0: { turn: -20 }, 3: { turn: 20 }, 6: { turn: -14 }, 9: {} },
    left: { 0: { turn: -20 }, 9: {} },
  },
});

pose('Mom_normalcopy2', mother, { frames: 1 });
clip(
  'momin',
  // Her way is as long as the stage is wide.
  inShape({
    mother: at(walking, -176.7, -91, { on: '0-9', show: from(0), move: { 9: { x: -8.7, y: -70.4 } } }),
    shadow: at('shadow000', -171.9, 148.6, { scale: [0.579, 0.735], on: '0-9', move: { 9: { x: -4, y: 169.2 } } }),
  }),
  {
    frames: 11,
    end: true,
  },
);
/** Never seen in play: she steps nearer. */
clip('momnnunear', {
  mother: at('Mom_normalcopy2', -8.7, -70.4, { move: { 9: { x: 66, y: -64.8, scale: 1.07 } } }),
  shadow: at('shadow000', -4, 169.2, {
    scale: [0.579, 0.735],
    move: { 9: { x: 71.1, y: 191.8, scale: [0.62, 0.79] } },
  }),
});
