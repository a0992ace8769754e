/** Pogo's foot with a chilli: whole, bitten, eaten. */
import { at, oval, picker } from '../../library/clips.ts';

const foot = at('_353', -8.7, -6.2, { scale: 0.83 });
const chilli = at('_284', 0, 0, { scale: 0.443, turn: 151.3, pivot: [44, 26.5] });

picker(
  'bird_feetcopy',
  3,
  { 0: [foot, chilli], 1: [foot, { ...chilli, how: { ...chilli.how, mask: 'left', as: 'bitten' } }], 2: foot },
  { masks: { left: oval(3.7, 1.7, 19.5, 7) } },
);
