/** Ninu at the fridge: she takes the plate of fruit out of it, and waits with it to be carried back. */
import { at, from, itself, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { farTo, holding, nearTo, turned } from '../../ninu/turned.ts';
import { calm, laughing, sobbing, turnedMoods, waits } from '../../ninu/turned-moods.ts';

// At the oven she waits the same way.
pose('Babystndstp5normalL', turned, calm);
pose('Babystndstp5laughL', turned, laughing());
waits('L');

/** The plate before her, and her far hand under its rim. */
const HELD = [-42, 92] as const;
const RIM = [-84, 107] as const;
const withFruit = holding(at('fuirtplatecopy3', ...HELD, { scale: 1.2, mirror: true }), undefined, RIM);
turnedMoods(['Babystndstp5normalfuirt', 'Babystndstp5normaltense'], withFruit);
pose('Babystndstp5sobbingfuirt', turned, sobbing, withFruit);

/** On its shelf, seen from her. */
const INSIDE = { x: -288, y: 79, scale: 1.29 };
pose('Babystndstp5normalfuirtpick', turned, {
  frames: 24,
  // So her hand reaches the shelf on a stretched stage, too.
  axis: { '8-11': { x: INSIDE.x }, 23: {} },
  add: {
    plate: at('fuirtplate', ...HELD, {
      scale: 1.2,
      mirror: true,
      below: 'nearForearm',
      on: '8-23',
      move: { 8: { ...INSIDE, jump: true }, 11: INSIDE, 15: { ...INSIDE, x: -240, y: 72, scale: 1.3 }, 23: {} },
    }),
  },
  show: {
    farEye: { 0: from(2), '8-22': swap('Eyebkink0side', 0), 23: itself },
    nearEye: { 0: from(2), '8-22': swap('Eyeblink0side', 0), 23: itself },
    nearHand: { 0: 0, 8: 6, 23: 0 },
    farHand: { 0: 8, 4: 12 },
  },
  move: {
    body: { 8: { dx: -120, turn: -6 }, 11: { dx: -120, turn: -6 }, 15: { dx: -110 }, 23: {} },
    legs: { 8: { dx: -120 }, 11: { dx: -120 }, 15: { dx: -110 }, 23: {} },
    head: { 8: { turn: 3 }, 15: { turn: 3 }, 23: {} },
    ...farTo({ 0: null, '8-11': [-112, 60], 15: [-110, 84], 23: RIM }),
    ...nearTo({ 0: null, '8-11': [-50, 70], 15: [-20, 84], 23: [22, 100] }),
  },
  front: ['near'],
  moments: { 8: 'takes' },
  end: true,
});
