/** What Ninu wishes for in the shop. */
import { at, clip, inside, on } from '../../library/clips.ts';
import { bubble, CLOUD, cloud } from '../guides/wish.ts';

bubble('hintbubblennu1', 'Mc_hintbubblennu1');

const labels = {
  blank: 0,
  h_carninu: 1,
  h_removecard: 2,
  h_book: 3,
  h_utensilsec: 4,
  h_dairysec: 5,
  h_foodsec: 6,
  h_petfoodsec: 7,
  h_fruitsec: 8,
  h_fruitthink: 9,
  h_think: 10,
  h_opendoor: 11,
  h_card: 12,
  h_askcar: 13,
  h_askfront: 14,
};

clip(
  'Mc_hintbubblennu1',
  {
    ...inside('cloud', {
      ...on('1', {
        ninu: at('Babystndstp5normal', 480, -154, { scale: 0.2, mirror: true, show: 0 }),
        granny: at('Mc_Gmnormal', 434, -154, { scale: 0.24, show: 0 }),
      }),
      ...on('8-9', { stall: at('Bitmap32', 415, -180, { scale: 0.35 }) }),
    }),
    cloud,
  },
  { frames: 15, labels, stops: [0], masks: { cloud: CLOUD } },
);
