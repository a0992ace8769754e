/** What shows the way through the shop: three breathing arrows, and the hand. */
import { at, clip, holder, picker } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { words } from '../../library/words.ts';

/** It hangs upside down here, and is turned over where it stands. */
function arrow(name: ClipName, sign: ClipName, says: string, size: number, [high, home]: readonly [number, number]) {
  clip(
    name,
    { arrow: at(sign, 0, 0, { move: { [high]: { scale: 1.12 }, [home]: {} } }) },
    {
      frames: home + 1,
      scripts: {
        0(arrow) {
          arrow.whole = true;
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

/** The hand with its fingertip on a point of the stage, pointing there: 0 is right, 90 down, 180 left. */
function points(x: number, y: number, towards: number) {
  const [size, long] = [0.63, 39.1];
  const angle = (towards * Math.PI) / 180;
  return at(
    'handCursor',
    (x - 1135.7) / 1.5 - size * long * Math.cos(angle),
    (y - 100) / 1.5 - size * long * Math.sin(angle),
    {
      scale: [size, 0.634],
      skew: [towards >= 90 ? towards - 180 : towards, towards],
    },
  );
}
picker(
  'Step1hand',
  19,
  {
    0: points(1179, 96, 0),
    // The car's door, and the place beside it; the door again, on the way home
    1: points(403, 381, 180),
    2: points(228, 427, 45),
    3: points(558, 375, 180),
    // The shelves: kitchen things, fridge, food, fruit
    4: points(105, 206, 180),
    5: points(159, 155, -20),
    6: points(525, 168, 200),
    7: points(384, 152, 225),
    8: points(312, 252, 180),
    9: points(391, 252, 0),
    // The trolley
    10: points(231, 331, 90),
    11: points(282, 350, 180),
    12: points(575, 281, 135),
    // The cashier
    13: points(144, 210, 180),
    // The car's door, to open it and to lift her in
    14: points(600, 388, 200),
    15: points(566, 342, 160),
    // The grandmother, Ninu's bag with the card, Ninu in the car
    16: points(302, 280, 180),
    17: points(424, 312, 180),
    18: points(431, 290, 90),
  },
  { labels: { grannyout: 16 } },
);
