/** Where the hand points at the table. */
import { hand } from '../guides/hands.ts';

hand('Step4hand', [1135.7, 100, 1.5], {
  ninu1: [520, 269, 0],
  chair: [358, 301, 37],
  bird: [236, 343, 16],
  bunny: [574, 358, 143],
});
