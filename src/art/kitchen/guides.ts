/** Where the hand points in the kitchen. */
import { hand } from '../guides/hands.ts';

hand('Step2hand', [969.5, -85.1, 1.5], {
  sheet: [363, 412, 125],
  butter: [72, 424, 106],
  ninu1: [409, 293, 182],
  atoven: [247, 271, 148],
  oven: [95, 262, -25],
  ninu2: [273, 286, 179],
  attable: [367, 287, 140],
  bowl1: [365, 381, 125],
  bowl: [572, 394, 101],
  plate: [186, 385, 90],
  gloves: [639, 364, 90],
  batter: [544, 393, 90],
  slices: [360, 398, 90],
  '#14': [182, 418, 90],
});

/** On the oven's keypad: from the side that the key is on, so that the others stay free. */
hand(
  'Step2handcopy',
  [-140.5, 274.3, 1.425],
  {
    one: [84, 227, 0],
    six: [151, 274, 180],
    zero: [151, 322, 180],
    on: [82, 349, 0],
    off: [154, 349, 180],
  },
  { frames: 14 },
);
