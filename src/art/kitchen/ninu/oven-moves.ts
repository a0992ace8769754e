/** Ninu puts the baking sheet into the oven, and takes it out. */
import { call, game, level3, loop, play, showHint } from '../../../game/story.ts';
import { type At, from } from '../../../library/clips.ts';
import type { ClipName } from '../../../library/names.ts';
import { pose } from '../../../library/pose.ts';
import { farTo, nearTo, type Turned, turned } from '../../ninu/turned.ts';
import { gloved, sheet } from './oven-moods.ts';

/** Where the sheet lies in the oven. */
const INSIDE = { x: -202.8, y: -18.6 };

const reaching: Turned = {
  frames: 26,
  show: { farEye: swapped('Eyebkink0side'), nearEye: swapped('Eyeblink0side') },
  move: {
    head: { 8: { turn: -5, dx: -10 }, 17: { turn: -5, dx: -10 }, 25: {} },
    ...farTo({ 0: [-96, 104], 8: [-122, 23], 17: [-122, 23], 25: [-96, 104] }),
    ...nearTo({ 0: [22, 100], 8: [0, 70], 17: [0, 70], 25: [22, 100] }),
  },
  front: ['near'],
};
function swapped(symbol: ClipName) {
  return { 0: from(1), '8-24': { symbol, show: 1 } };
}

const putIn = (thing: At): Turned => ({
  add: { [thing.how.as ?? 'sheet']: { ...thing, how: { ...thing.how, on: '0-8', move: { 8: INSIDE } } } },
});
const takeOut = (thing: At): Turned => ({
  add: {
    [thing.how.as ?? 'sheet']: {
      ...thing,
      how: { ...thing.how, on: '17-25', move: { 17: { ...INSIDE, jump: true }, 25: {} } },
    },
  },
});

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
pose('Babystndstpdropoven', turned, { frames: 26 }, reaching, putIn(sheet('bakingsheetcopy2')), first);
pose('Babystndstpdropovencopy', turned, { frames: 26 }, reaching, putIn(sheet('bakingsheetcopy7', 'sheet', 2)), first);

// The second time: the clock runs.
pose(
  'Babystndstpdropbreadslice',
  turned,
  { frames: 26 },
  reaching,
  gloved,
  putIn(sheet('bakingsheetcopy2', 'intray')),
  {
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
  },
);

const passes = () => {
  call.setVisibility();
  level3.hide('ovensheet');
};
const out: Turned = {
  scripts: { 0: () => call.setVisibility(), 17: passes, 18: passes, 19: passes },
  end() {
    showHint('h_asktable1');
    game.responseTime = 0;
    level3.send('ovendoor', 'close');
    game.isBake = true;
    level3.send('ninu2', 'Expnormalbakesheet');
  },
};
pose(
  'Babystndstppickoven',
  turned,
  { frames: 26 },
  reaching,
  gloved,
  takeOut(sheet('bakingsheetcopy2', 'intray')),
  out,
);
pose(
  'Babystndstppickovencopyggg',
  turned,
  { frames: 26 },
  reaching,
  gloved,
  takeOut(sheet('bakingsheetcopy2', 'sheet', 3)),
  out,
);
