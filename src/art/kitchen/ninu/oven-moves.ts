/** Ninu puts the baking sheet into the oven, and takes it out. */
import { game, level3, loop, play, showHint } from '../../../game/story.ts';
import { type At, from, swap } from '../../../library/clips.ts';
import type { Move, Times } from '../../../library/place.ts';
import { pose } from '../../../library/pose.ts';
import { farTo, nearTo, type Turned, turned } from '../../ninu/turned.ts';
import { ENDS, gloved, sheet } from './oven-moods.ts';

/** Where the sheet lies in the oven, seen from her. */
const INSIDE = { x: -245.7, y: 8.8, scale: 0.649 };

const RESTS = { far: null, near: null } as const;
/** She steps to the oven and stretches for the sheet; the heat makes her blink. */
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

/** The sheet on its way, on these frames. */
const passing = ({ how, ...thing }: At, on: string, move: Times<Move>): Turned => ({
  add: { [how.as ?? 'sheet']: { ...thing, how: { ...how, below: 'nearForearm', on, move } } },
});
const putIn = (thing: At) => [reaches(ENDS, RESTS), passing(thing, '0-8', { 8: INSIDE })];
const takeOut = (thing: At) => [
  reaches(RESTS, ENDS),
  passing(thing, '17-25', { 17: { ...INSIDE, jump: true }, 25: {} }),
];

// The first time: the keys come.
const first: Turned = {
  scripts: { 9: () => level3.send('ovensheet', 'slicesheet') },
  end() {
    level3.send('ovendoor', 'close');
    play('swishSound', 'swishSND');
    level3.hide('ovenbutton');
    level3.playFrom('timer', 1);
    level3.send('ninu2', 'normal');
  },
};
pose('Babystndstpdropoven', turned, ...putIn(sheet('bakingsheetcopy2')), first);
pose('Babystndstpdropovencopy', turned, ...putIn(sheet('bakingsheetcopy7', 'sheet', 2)), first);

// The second time: the clock runs.
pose('Babystndstpdropbreadslice', turned, ...putIn(sheet('bakingsheetcopy2', 'intray')), gloved, {
  scripts: {
    9() {
      level3.send('ovensheet', 'withmix');
      level3.show('ovensheet');
    },
  },
  end() {
    level3.send('ovendoor', 'bake');
    loop('clockSound', 'clockSND');
    level3.show('clock');
    level3.playFrom('clock.clock1', 1);
    level3.send('ninu2', 'wait');
  },
});

const out: Turned = {
  scripts: { 17: () => level3.hide('ovensheet') },
  end() {
    showHint('h_asktable1');
    game.responseTime = 0;
    level3.send('ovendoor', 'close');
    game.isBake = true;
    level3.send('ninu2', 'Expnormalbakesheet');
  },
};
pose('Babystndstppickoven', turned, gloved, ...takeOut(sheet('bakingsheetcopy2', 'intray')), out);
pose('Babystndstppickovencopyggg', turned, gloved, ...takeOut(sheet('bakingsheetcopy2', 'sheet', 3)), out);
