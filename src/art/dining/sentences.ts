/** What is said at the table. The clips that speak mirror the bubble, so its words are mirrored, too. */
import { picker } from '../../library/clips.ts';
import { says } from '../../library/words.ts';

/** Of the bubble's picture. */
const [WIDE, HIGH] = [345.2, 175.6];
const MIDDLE = { x: 174.2, y: 92.1 };

/** Its right edge stays beside the speaker, however long the sentence is. */
function sentence(text: string, left: number, top: number, width: number, height: number) {
  const [across, down] = [width / WIDE, height / HIGH];
  return says(text, [left + MIDDLE.x * across, top + MIDDLE.y * down, across, down], 'mirrored');
}

picker('texbnnu7', 8, {
  0: sentence('Yummy!', -201.3, -124.6, 236.8, 109.9),
  1: sentence('Hi, Mummy!', -147.1, -120.2, 183, 103.6),
  2: sentence('I cooked for you,\nMummy!', -192, -131.2, 227.8, 122.9),
  3: sentence('Thank you!', -192, -130.8, 227.8, 108.9),
  4: sentence('Hello, Ninu!', -144, -108.9, 179.5, 94.8),
  5: sentence('Mmm! Who has\ncooked this?', -223, -134.2, 258.9, 131.7),
  6: sentence('Mmm, this is\nso tasty!', -158.2, -126.5, 193.3, 101.8),
  7: sentence('Bunny! Pogo!\nDinner time!', -192.5, -148.2, 227.8, 138.7),
});
