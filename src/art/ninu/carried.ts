/** Ninu on the pointer while she is carried from one place to another, alone or by her grandmother. */
import { at, clip, holder } from '../../library/clips.ts';
import { figure } from '../../library/pose.ts';
import { granny } from '../family/granny.ts';
import { front } from './front.ts';
import { arm, reaching } from './reach.ts';

holder('Babystndstp5_p', at('Babystndstp5normal', 0, 0, { show: 0 }));

/** She holds Ninu with the arm that is next to her. */
const reach = reaching(arm([-5, -75], [-36.5, -32.4], [-55.8, 18]), { 0: [-75, 15] });
const holding = figure(granny, {
  frames: 1,
  without: ['shadow'],
  move: { right: reach.whole, lowerRight: reach.fore },
});

const alone = { frames: 1, rest: { wholeLeft: { turn: 9 }, wholeRight: { turn: -9 } } };
const ninu = figure(front, alone);
const ninuWithBags = figure(front, {
  ...alone,
  add: {
    shopping: at('bag01', 2.9, 102.4, { scale: 0.8, mirror: true, below: 'forearmL' }),
    bag: at('bagf', -45.1, 88.7, { below: 'forearmL' }),
  },
});

clip(
  'NI_p',
  {
    trolly: at('trolleydragbaby', -1.7, 236.2, { scale: 1.642, on: '2' }),
    turned: at('Babystndstp5_p', 11.9, -64, { scale: 0.7, mirror: true, on: '0' }),
    ninu: at(ninu, 0, 0, { on: '1-2' }),
    ninuWithBags: at(ninuWithBags, -19.9, -9, { scale: 0.7, on: '3' }),
    granny: at(holding, -88, -116, { scale: 0.778, mirror: true, on: '0' }),
    grannyWithBags: at(holding, -61, -51.6, { scale: 0.778, mirror: true, on: '3' }),
  },
  { frames: 4, labels: { withtrolly: 2, withbag: 3 }, stops: [0] },
);
