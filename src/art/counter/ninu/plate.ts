/** Ninu brings the fruit from the fridge: she toddles along the counter, sets the plate down and comes back. */
import { at, but, from, itself, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { over } from '../../ninu/beside.ts';
import { both, front, leftTo, rightTo } from '../../ninu/front.ts';
import { beside, plate, table } from '../places.ts';

/** How far she walks, and where the plate stands then. */
const WAY = 198;
const down = beside(plate);
const { skew } = down.how;

/** The hand on the left, at its rim. */
export const RIM = [-67, 85] as const;

const steps = (first: number, from: number, to: number) =>
  Object.fromEntries(
    [0, 2, 4, 7].map((frame, i) => [first + frame, { dx: from + ((to - from) * frame) / 7, dy: i % 2 ? -4 : 0 }]),
  );

const walk = { ...steps(0, 0, WAY), ...steps(32, WAY, 0) };

pose('NI_dropfuirtpleatcopyhfhg', front, over(beside(table)), {
  frames: 40,
  axis: walk,
  add: {
    carried: at('fuirtplatecopy2', 2, 76, {
      scale: 1.464,
      skew,
      below: 'handR',
      on: '0-16',
      move: { ...steps(0, 0, WAY), 9: { dx: WAY }, 17: { x: down.x, y: down.y - 13, scale: 1.62 } },
    }),
    set: but(down, { below: 'handR', on: '17-21', move: { 17: { dy: -13, scale: 1.62 }, 21: {} } }),
  },
  show: {
    handL: { 0: 30, 17: 24, 32: 0 },
    handR: { 0: 30, 17: 24, 32: 0 },
    eyes: { 0: swap('NIeyedown', 1), '24-31': swap('NIeyedown', from(1)), 32: itself },
    mouth: { 0: 1, 22: 7 },
  },
  move: {
    ...both({ handL: { '0-9': { turn: 20 }, '17-31': { turn: -40 }, 32: {} } }),
    head: { 9: { turn: 2 }, 17: { turn: 8.7, dy: 3 }, 24: { turn: 8.7, dy: 3 }, 32: {} },
    body: {
      ...walk,
      9: { dx: WAY },
      17: { dx: WAY, dy: 20 },
      24: { dx: WAY, dy: 20 },
    },
    ...leftTo({ 0: RIM, 9: RIM, 17: [-66, 112], 22: [-66, 112], 32: [-40, 72] }),
    ...rightTo({ 0: [-RIM[0], RIM[1]], 9: [-RIM[0], RIM[1]], 17: [74, 108], 22: [74, 108], 32: [40, 72] }),
  },
  moments: { 22: 'puts' },
  end: true,
});
