/**
 * The family car. It is drawn facing left, and always placed mirrored, so that it faces the way it drives.
 * Parked it stands, running it bounces on the spot, and where it brakes it lurches.
 */
import { type At, at, box, clip, drawing, from, holder, itself, swap } from '../../library/clips.ts';
import { figure, type Pose, pose, rig } from '../../library/pose.ts';

clip('carwheel', { wheel: at('wheel', 0, 0, { move: { 12: { turn: -360 } } }) }, { frames: 13 });

holder('wheel', at('_108', -37.9, -37.9, { scale: 0.75 }));
holder('carfrontcopy', at('_112', -252.2, -135.6, { scale: 1.029 }));
holder('cardoor', at('_113', -59, -93.8, { scale: 0.951 }));
holder('Shadowcar', at('_66', -234, 4, { scale: [1.915, 0.577] }));

export const OPEN = 4;
/** It swings open by itself and stands; the next four frames shut it. */
clip(
  'cardoor1',
  { door: at('cardoor', 0, 0, { move: { [OPEN]: { x: -41.3, scale: [0.27, 1] }, 8: {} } }) },
  { frames: 9, stops: [OPEN] },
);

/** A star hangs in the windscreen, and twinkles. */
clip(
  'mc_eye',
  {
    star: at('_109', -20.9, -17.9, { scale: 1.41, on: '0-7 12-38' }),
    bright: at('_110', -23, -17, { scale: 1.459, on: '8-11' }),
  },
  { frames: 39 },
);
holder(
  'carbac',
  at('Bitmap37', -71, -52, { scale: 0.4 }),
  at('mc_eye', -65, -59, { scale: 0.25 }),
  at('_111', -209.3, -119.6, { scale: 1.057 }),
);
holder('Symbol53', at('carbac', 0.5, 2.3, { mirror: true }));

export const parts = {
  door: at('cardoor1', 64.4, 0.6, { show: 0 }),
  ninu: at('Babystndstp5normalcar', 57, -23, { scale: 0.28, turn: 8.7, pivot: [-0.1, -0.4] }),
  front: at('carfrontcopy', -12.1, 11.8),
  granny: at('Mc_Gmnormalcopy', -36, 14, { scale: 0.362, turn: 8.7, pivot: [-27.9, 5.4] }),
  frontWheel: at('carwheel', -157.5, 95.5, { scale: 0.95 }),
  backWheel: at('carwheel', 133.2, 95.5, { scale: 0.95 }),
  back: at('carbac', -12.1, 11.8),
  shadow: at('Shadowcar', -19.3, 111.1),
};
/** With the door open Ninu sits back on the seat, and her legs hang down; else she looks out of the window. */
export const SEAT = { x: 64, y: -10 };
const car = rig(parts);
type Car = Pose<keyof typeof parts, never>;

/** The windows; that of the door reaches as far as it has not swung open. */
const glass = (swung: number) =>
  `M-106 -9C-96 -54 -76 -88 -46 -92L8 -94H${116 - 19.5 * swung}V-9ZM128 -92H142C166 -84 180 -42 182 -9H128Z`;
/** A stretch of garden, mirrored in the windows: three in a row pass without a gap. */
const garden = (from: number) =>
  `M${from} -6V-34C${from + 14} -52 ${from + 34} -52 ${from + 44} -36C${from + 56} -46 ${from + 78} -44 ${from + 86} -30C${from + 110} -42 ${from + 132} -36 ${from + 140} -24L${from + 190} -34V-6Z`;
const mirrors = (passes: Partial<At['how']>) => ({
  gleam: drawing(
    0,
    0,
    {
      path: 'M-66 -4L-22 -98H-6L-50 -4ZM-40 -4L4 -98H10L-34 -4ZM62 -4L100 -98H112L74 -4Z',
      fill: 'rgba(255,255,255,0.7)',
    },
    { mask: 'glass', below: 'front' },
  ),
  garden: drawing(
    0,
    0,
    { path: garden(-190) + garden(0) + garden(-380), fill: '#c8dfb0' },
    { mask: 'glass', below: 'front', ...passes },
  ),
  sky: drawing(0, 0, { path: box(-110, -100, 300, 96), fill: '#dcf0f5' }, { mask: 'glass', below: 'front' }),
});

/** Empty: its windows hide that nobody drives. */
const empty = {
  without: ['ninu', 'granny'],
  masks: { glass: glass(0) },
  add: mirrors({ move: { 18: { dx: 190 } } }),
} satisfies Partial<Car>;
const emptyAtRest = { ...empty, add: mirrors({}) };
const still = { frontWheel: 0, backWheel: 0 } as const;

const running = {
  frames: 19,
  move: {
    door: { 9: { y: 4.5, scale: [1, 0.97] }, 18: {} },
    front: { 9: { y: 14.9, scale: [1, 0.97] }, 18: {} },
    back: { 9: { y: 14.9, scale: [1, 0.97] }, 18: {} },
    frontWheel: { 9: { y: 96.5, scale: [0.95, 0.93] }, 18: {} },
    backWheel: { 9: { y: 96.5, scale: [0.95, 0.93] }, 18: {} },
    shadow: { 9: { y: 111.5, scale: [1, 0.91] }, 18: {} },
    ninu: { 9: { dy: 5.5 }, 18: {} },
    granny: { 9: { dy: 4.4 }, 18: {} },
  },
} satisfies Car;
pose('carrun', car, { ...running, ...empty });
pose('carpink02copy5', car, running);
pose('carpink02copy4', car, { ...running, show: { ninu: swap('Babystndstp5laughcopy') } });
const riding = { ninu: swap('Babystndstp5normalcarhaiflip') };
pose('carpink02', car, { ...running, show: riding });
/** It sets off, and its door falls shut: with both behind it, and empty. */
const shuts = from(OPEN + 1);
pose('carrunhome', car, {
  ...running,
  show: { ...riding, door: shuts },
  move: { ...running.move, ninu: { 0: SEAT, 5: {}, ...running.move.ninu } },
  back: ['ninu', 'granny', 'back', 'shadow'],
});
export const setsOff = figure(car, {
  ...running,
  ...empty,
  show: { door: shuts },
  masks: { glass: { 0: glass(3), 1: glass(2), 2: glass(1), 3: glass(0) } },
});

const lean = { scale: [1, 0.98], skew: [-0.5, 0] } as const;
const braking = {
  frames: 17,
  show: still,
  move: {
    door: { 7: { x: 57.2, y: 3, ...lean }, 16: {} },
    front: { 7: { x: -19.2, y: 13.9, ...lean }, 16: {} },
    back: { 7: { x: -19.2, y: 13.9, ...lean }, 16: {} },
    frontWheel: { 7: { x: -163.8, y: 96.2, scale: [0.95, 0.93], turn: -19 }, 16: {} },
    backWheel: { 7: { x: 126.9, y: 96.2, scale: [0.95, 0.93], turn: -19 }, 16: {} },
    shadow: { 7: { x: -25.4, y: 111.5, ...lean }, 16: {} },
    ninu: { 7: { dx: -5.6, dy: 2.3, turn: -4.2 }, 16: {} },
    granny: { 7: { dx: -3.9, dy: 2.9, turn: -3 }, 16: {} },
  },
} satisfies Car;
pose('carpink02copy3', car, { ...braking, ...emptyAtRest });
pose('carpink02copy6', car, braking);

/** Its door is open, and then shut. */
pose('carstop', car, {
  frames: 2,
  without: ['granny'],
  show: { ...still, door: { 0: OPEN, 1: 0 }, ninu: { 0: itself, 1: null } },
});
/** Its door swings open. */
pose('carstopcopy', car, {
  ...emptyAtRest,
  stops: [OPEN],
  show: { ...still, door: from(0) },
  masks: { glass: { 0: glass(0), 1: glass(1), 2: glass(2), 3: glass(3), 4: glass(4) } },
});
