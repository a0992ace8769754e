/** Where the hand points at the counter. */
import { at, picker } from '../../library/clips.ts';
import { pointingFrom } from '../guides/hands.ts';

const points = pointingFrom(1135.7, 100);
picker(
  'Step3hand',
  12,
  {
    0: at('handCursor', 4.1, -2.2, { scale: 0.63 }),
    // Ninu at the counter, her place at the fridge; Ninu there, her place at the counter
    1: points(281, 287, 4),
    2: points(486, 310, 55),
    3: points(452, 276, 3),
    4: points(342, 288, 36),
    // the left door
    5: points(238, 127, -23),
    // the board, the fruit plate
    6: points(361, 425, 118),
    7: points(550, 375, 100),
    // the right door
    8: points(326, 82, -34),
    // the chillies in the fridge, the tray, its left end
    9: points(687, 225, 55),
    10: points(416, 388, 148),
    11: points(319, 428, 127),
  },
  { stops: [0] },
);
