/** What Ninu wishes for in the nursery. Most wishes of the shop are here by name only: it has a bubble of its own. */
import { at, middle } from '../../library/clips.ts';
import { bubble, wishes } from '../guides/wish.ts';

bubble('hintbubblennu1step5', 'Mc_hintbubblennu1step5');

const front = at('NI_Normalbagcopy', 459, -156, { scale: 0.225, show: 0 });
wishes('Mc_hintbubblennu1step5', 15, {
  0: ['blank'],
  1: ['h_askfloor', at('Babystnd34normal', 455, -156, { scale: 0.225, mirror: true, show: 0 })],
  3: [
    'h_toys',
    at('ring', 468.1, -162, { scale: 0.124 }),
    at('DOLL', 460.3, -175.3, { scale: 0.361, skew: [-41.7, 138.3] }),
    at('_384', 422, -181, { scale: 0.372 }),
  ],
  4: ['h_bag', middle('_102', 457, -165.5, { scale: 0.36 })],
  5: ['h_asktofly', at('parrotnormal', 460, -157.5, { scale: 0.39, mirror: true, show: 0 })],
  6: ['h_dairysec'],
  7: ['h_foodsec'],
  8: ['h_petfoodsec'],
  9: ['h_fruitsec'],
  10: ['h_fruitthink'],
  11: ['h_opendoor', at('cardoor', 457, -165.5, { scale: 0.29, mirror: true })],
  12: ['h_card'],
  13: ['h_askcar', front],
  14: ['h_askfront', front],
});
