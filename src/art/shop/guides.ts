/** What shows the way through the shop: three breathing arrows, and the hand. */
import { at, clip, holder } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { words } from '../../library/words.ts';
import { hand } from '../guides/hands.ts';

/** It hangs upside down here, and is turned over where it stands. */
function arrow(name: ClipName, sign: ClipName, says: string, size: number, [high, home]: readonly [number, number]) {
  clip(
    name,
    { arrow: at(sign, 0, 0, { move: { [high]: { scale: 1.12 }, [home]: {} } }) },
    {
      frames: home + 1,
      scripts: {
        0(arrow) {
          arrow.tappedAsWhole = true;
        },
      },
    },
  );
  const letters = { size, scale: [1, -1] } as const;
  holder(
    sign,
    words(says, 4, 3, { ...letters, ink: '#fffdf7' }),
    words(says, 4, 1.1, { ...letters, ink: 'rgba(40,80,30,0.4)' }),
    at('_246', -52, -31, { scale: 0.51 }),
  );
}
arrow('bathroombtncopy', 'batharrowcopy', 'Go Inside', 16.5, [14, 30]);
arrow('bathroombtncopy2', 'batharrowcopy2', 'Go To Counter', 13.5, [9, 18]);
arrow('bathroombtncopy3', 'batharrowcopy3', 'Go Outside', 15.5, [9, 18]);

hand(
  'Step1hand',
  19,
  [1135.7, 100, 1.5],
  {
    // The car's door, and the place beside it; the door again, on the way home
    1: [403, 381, 180],
    2: [228, 427, 45],
    3: [558, 375, 180],
    // The shelves: kitchen things, fridge, food, fruit
    4: [105, 206, 180],
    5: [159, 155, -20],
    6: [525, 168, 200],
    7: [384, 152, 225],
    8: [312, 252, 180],
    9: [391, 252, 0],
    // The trolley
    10: [231, 331, 90],
    11: [282, 350, 180],
    12: [575, 281, 135],
    // The cashier
    13: [144, 210, 180],
    // The car's door, to open it and to lift her in
    14: [594, 346, 195],
    15: [566, 342, 160],
    // The grandmother, Ninu's bag with the card, Ninu in the car
    16: [302, 280, 180],
    17: [424, 312, 180],
    18: [431, 290, 90],
  },
  { grannyout: 16 },
);
