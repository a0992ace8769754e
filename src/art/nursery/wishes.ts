/** What Ninu wishes for in level 1. */
import { at, clip, inside, on } from '../../library/clips.ts';
import { bubble, CLOUD, cloud } from '../guides/wish.ts';

bubble('hintbubblennu1step5', 'Mc_hintbubblennu1step5');

/** The wishes in the shop are here by name only: level 2 has a bubble of its own. */
const labels = {
  blank: 0,
  h_askfloor: 1,
  h_toys: 3,
  h_bag: 4,
  h_asktofly: 5,
  h_dairysec: 6,
  h_foodsec: 7,
  h_petfoodsec: 8,
  h_fruitsec: 9,
  h_fruitthink: 10,
  h_opendoor: 11,
  h_card: 12,
  h_askcar: 13,
  h_askfront: 14,
};

clip(
  'Mc_hintbubblennu1step5',
  {
    ...inside('cloud', {
      ...on('1', { turned: at('Babystnd34normal', 459, -156, { scale: 0.225, show: 0 }) }),
      ...on('3', {
        ring: at('ring', 468.1, -162, { scale: 0.124 }),
        doll: at('DOLL', 460.3, -175.3, { scale: 0.361, skew: [-41.7, 138.3] }),
        train: at('_384', 422, -181, { scale: 0.372 }),
      }),
      ...on('4', { bag: at('_102', 438, -215, { scale: 0.471 }) }),
      ...on('5', { parrot: at('parrotnormal', 464, -154, { scale: 0.5, show: 0 }) }),
      ...on('11', { door: at('cardoor', 458.5, -158, { scale: 0.4 }) }),
      ...on('13-14', { front: at('NI_Normalbagcopy', 459, -156, { scale: 0.225, show: 0 }) }),
    }),
    cloud,
  },
  { frames: 15, labels, stops: [0], masks: { cloud: CLOUD } },
);
