/** Ninu on the pointer, between counter and fridge: alone, and with the fruit. */
import { at, stateClip } from '../../../library/clips.ts';
import { figure } from '../../../library/pose.ts';
import { hot, lifting, sheet } from '../../kitchen/ninu/table-moods.ts';
import { WITH } from '../../kitchen/trays.ts';
import { flies, swings } from '../../ninu/carried.ts';
import { front } from '../../ninu/front.ts';
import { RIM } from './plate.ts';

/** The level scales her again, by her place. */
const size = { scale: 0.79 };
const flying = at(figure(front, flies), 0, 0, size);
const carrying = (...how: Parameters<typeof figure<keyof typeof front.parts, keyof typeof front.groups>>[1][]) =>
  at(figure(front, swings, ...how), 0, 0, size);

stateClip('NI_step7', {
  '#0': flying,
  withfruit: carrying(lifting(at('fuirtplatecopy2', 0, 80, { scale: 1.464, mirror: true }), 30, 20, RIM)),
  // Never seen: the kitchen has `NI_p2`.
  withbaketray: carrying(...hot(sheet({ show: WITH.bake }))),
  withmix: carrying(...hot(sheet({ show: WITH.withmix }))),
  withfinalfood: carrying(...hot(sheet({ show: WITH.finalfood }))),
  '#5': null,
});
