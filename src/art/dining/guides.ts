/** Where the hand points at the table. */
import { hand } from '../guides/hands.ts';

hand('Step4hand', 5, [1135.7, 100, 1.5], {
  // Ninu with her tray, her chair, Pogo, the rabbit
  1: [520, 269, 0],
  2: [358, 301, 37],
  3: [236, 343, 16],
  4: [574, 358, 143],
});
