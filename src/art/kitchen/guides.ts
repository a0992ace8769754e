/** Where the hand points in the kitchen. */
import { hand } from '../guides/hands.ts';

hand('Step2hand', 15, [969.5, -85.1, 1.5], {
  // the sheet, the butter
  1: [363, 412, 125],
  2: [72, 424, 106],
  // Ninu at the table, her place at the oven
  3: [409, 293, 182],
  4: [247, 271, 148],
  5: [95, 262, -25],
  // Ninu at the oven, her place at the table
  6: [273, 286, 179],
  7: [367, 287, 140],
  // the bowl before her, the other one
  8: [365, 381, 125],
  9: [572, 394, 101],
  // the plate, the gloves, the other bowl, the slices, and the table's left end
  10: [186, 385, 90],
  11: [639, 364, 90],
  12: [544, 393, 90],
  13: [360, 398, 90],
  14: [182, 418, 90],
});

/** On the oven's keypad: from the side that the key is on, so that the others stay free. */
hand('Step2handcopy', 14, [-140.5, 274.3, 1.425], {
  1: [84, 227, 0],
  2: [151, 274, 180],
  3: [151, 322, 180],
  4: [82, 349, 0],
  5: [154, 349, 180],
});
