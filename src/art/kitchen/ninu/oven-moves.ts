/** Ninu puts the baking sheet into the oven, and takes it out. */
import { type At, from, swap } from '../../../library/clips.ts';
import type { Move, Times } from '../../../library/place.ts';
import { pose } from '../../../library/pose.ts';
import { farTo, nearTo, type Turned, turned } from '../../ninu/turned.ts';
import { WITH } from '../trays.ts';
import { ENDS, gloved, sheet } from './oven-moods.ts';

/** Where the sheet lies in the oven, seen from her. */
const INSIDE = { x: -245.7, y: 8.8, scale: 0.649 };

const RESTS = { far: null, near: null } as const;
/** She steps to the oven and reaches in; the heat makes her blink. */
const reaches = (before: typeof ENDS | typeof RESTS, after: typeof ENDS | typeof RESTS): Turned => ({
  frames: 26,
  show: {
    farEye: { 0: from(1), '8-24': swap('Eyebkink0side', from(0)) },
    nearEye: { 0: from(1), '8-24': swap('Eyeblink0side', from(0)) },
    mouth: { 0: 0, '8-24': 9 },
  },
  move: {
    body: { '8-17': { dx: -50, turn: -8 }, 25: {} },
    head: { '8-17': { turn: 3 }, 25: {} },
    ...farTo({ 0: before.far, '8-17': [-102, 2], 25: after.far }),
    ...nearTo({ 0: before.near, 4: [-34, 74], '8-17': [-40, 50], 21: [-34, 74], 25: after.near }),
  },
  front: ['near'],
});

/** The sheet on its way, on these frames. The way is as long as the stage is wide: so it ends inside the oven. */
const passing = ({ how, ...thing }: At, on: string, move: Times<Move>): Turned => ({
  add: { [how.as ?? 'sheet']: { ...thing, how: { ...how, stretches: false, below: 'nearForearm', on, move } } },
});
const putIn = (thing: At): Turned[] => [
  reaches(ENDS, RESTS),
  passing(thing, '0-8', { 8: INSIDE }),
  { moments: { 9: 'puts' }, end: true },
];
const takeOut = (thing: At): Turned[] => [
  reaches(RESTS, ENDS),
  passing(thing, '17-25', { 17: { ...INSIDE, jump: true }, 25: {} }),
  { moments: { 17: 'takes' }, end: true },
];

pose('Babystndstpdropoven', turned, ...putIn(sheet()));
pose('Babystndstpdropovencopy', turned, ...putIn(sheet({ show: WITH.withmix })));

pose('Babystndstpdropbreadslice', turned, ...putIn(sheet({ as: 'intray' })), gloved);

pose('Babystndstppickoven', turned, gloved, ...takeOut(sheet({ as: 'intray' })));
pose('Babystndstppickovencopyggg', turned, gloved, ...takeOut(sheet({ show: WITH.finalfood })));
