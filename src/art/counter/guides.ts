/** Where the hand points at the counter. */
import { hand } from '../guides/hands.ts';

// `ninu1` and `atfridge` belong together, as do `ninu2` and `atcounter`: first Ninu herself, then
// the place she is to go.
hand('Step3hand', [1135.7, 100, 1.5], {
  ninu1: [306, 290, 4],
  atfridge: [486, 310, 55],
  ninu2: [474, 276, 3],
  atcounter: [342, 288, 36],
  leftdoor: [238, 127, -23],
  worktop: [361, 425, 118],
  fruitplate: [546, 392, 100],
  rightdoor: [326, 82, -34],
  chilli: [687, 225, 55],
  tray: [414, 402, 148],
  trayleft: [284, 432, 55],
});
