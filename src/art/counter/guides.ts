/** Where the hand points at the counter. */
import { hand } from '../guides/hands.ts';

hand('Step3hand', 12, [1135.7, 100, 1.5], {
  // Ninu at the counter, her place at the fridge; Ninu there, her place at the counter
  1: [306, 290, 4],
  2: [486, 310, 55],
  3: [474, 276, 3],
  4: [342, 288, 36],
  // the left door
  5: [238, 127, -23],
  // the board, the fruit plate
  6: [361, 425, 118],
  7: [546, 392, 100],
  // the right door
  8: [326, 82, -34],
  // the chillies in the fridge, the tray, its left end
  9: [687, 225, 55],
  10: [414, 402, 148],
  11: [284, 432, 55],
});
