/** Ninu on the pointer while she is carried from one place to another, alone or by her grandmother. */
import { at, clip, type How } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { figure, pose } from '../../library/pose.ts';
import { granny } from '../family/granny.ts';
import { both, front, handsTo } from './front.ts';
import { withBag } from './outside.ts';
import { farTo, nearTo, turned } from './turned.ts';

/** In her grandmother's arms: her legs dangle. */
pose('Babystndstp5_p', turned, withBag, {
  rest: { legs: { dx: -14, dy: -34, turn: 14 } },
  move: { legs: { 12: { turn: 7, dx: 5 }, 24: {} }, ...farTo({ 0: [-58, 100] }), ...nearTo({ 0: [10, 96] }) },
});

/** At the side of her grandmother, who hugs her with a long arm. The other arm isn't seen. */
const inArms = (ninu: ClipName, x: number, how: How) => {
  const both = figure(granny, {
    frames: 1,
    without: ['shadow', 'armL', 'forearmL', 'handL'],
    add: { ninu: at(ninu, 100, -30, { scale: 0.83, below: 'armL' }) },
    rest: { right: { turn: -27, scale: 1.25 }, lowerRight: { turn: -57 }, handR: { grow: 0.85 } },
    front: ['right'],
  });
  return at(both, x, -54, { scale: 0.65, ...how });
};

/** Her legs swing; flying, she spreads her arms. */
export const swings = {
  frames: 25,
  rest: { legs: { dx: 4, turn: -4 } },
  move: { legs: { 12: { dx: -8, turn: 8 }, 24: {} }, head: { 12: { turn: 2.5 }, 24: {} } },
};
export const flies = {
  ...swings,
  move: { ...swings.move, ...both({ wholeLeft: { 0: { turn: 40 }, 12: { turn: 48 }, 24: { turn: 40 } } }) },
};
const ninu = figure(front, flies);
const ninuWithBags = figure(front, {
  ...swings,
  rest: { legs: { dx: 4, dy: -26, turn: -4 } },
  move: { ...swings.move, ...handsTo({ 0: [-26, 113] }) },
  add: {
    shopping: at('bag01', 2.9, 143, { scale: 1.05, below: 'forearmR' }),
    bag: at('bagf', -45.1, 88.7, { below: 'forearmR' }),
  },
});

clip(
  'NI_p',
  {
    trolly: at('trolleydragbaby', -1.7, 160.2, { scale: 1.642, on: '2' }),
    ninu: at(ninu, 0, -76, { scale: 0.8, on: '1-2' }),
    granny: inArms('Babystndstp5_p', 65, { mirror: true, on: '0' }),
    // On the side where she has stood
    grannyWithBags: inArms(ninuWithBags, -65, { on: '3' }),
  },
  { frames: 4, labels: { withgranny: 0, byherself: 1, withtrolly: 2, withbag: 3 }, stops: [0] },
);
