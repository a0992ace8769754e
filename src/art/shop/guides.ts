/** What shows the way through the shop: three breathing arrows, and the hand. */
import { at, box, clip, drawing, holder, unseen } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Stand } from '../../library/place.ts';
import { words } from '../../library/words.ts';
import { hand } from '../guides/hands.ts';

interface Arrow {
  says: string;
  size: number;
  /** On these frames it is largest, and as before again. */
  breath: readonly [high: number, home: number];
  /** The sign hangs upside down, and is turned over where it stands. */
  stands: Stand;
  /** The door that it points to, from its own middle: while the arrow is there, a tap on the door is one on the arrow. */
  door?: string;
}

function arrow(name: ClipName, sign: ClipName, { says, size, breath: [high, home], stands, door }: Arrow) {
  clip(
    name,
    {
      arrow: at(sign, 0, 0, { ...stands, move: { [high]: { grow: 1.12 }, [home]: {} } }),
      ...(door && { door: drawing(0, 0, { path: door, fill: unseen }) }),
    },
    { frames: home + 1 },
  );
  const letters = { size, scale: [1, -1] } as const;
  holder(
    sign,
    words(says, 4, 3, { ...letters, ink: '#fffdf7' }),
    words(says, 4, 1.1, { ...letters, ink: 'rgba(40,80,30,0.4)' }),
    at('_246', -52, -31, { scale: 0.51 }),
  );
}
arrow('bathroombtncopy', 'batharrowcopy', {
  says: 'Go Inside',
  size: 16.5,
  breath: [14, 30],
  stands: { scale: 0.634, skew: [-152, 28] },
  door: box(30, -122, 120, 200),
});
const overhead: Stand = { scale: 0.64, skew: [177.3, -2.7] };
arrow('bathroombtncopy2', 'batharrowcopy2', { says: 'Go To Counter', size: 13.5, breath: [9, 18], stands: overhead });
arrow('bathroombtncopy3', 'batharrowcopy3', {
  says: 'Go Outside',
  size: 15.5,
  breath: [9, 18],
  stands: overhead,
  // Not where the trolley stands before it
  door: box(-10, -47, 204, 154) + box(98, 107, 96, 72),
});

hand('Step1hand', [1135.7, 100, 1.5], {
  cardoor: [403, 381, 180],
  besidecar: [228, 427, 45],
  '#3': [558, 375, 180],
  utensil: [105, 206, 180],
  dairy: [159, 155, -20],
  food: [525, 168, 200],
  fruit: [384, 152, 225],
  '#8': [312, 252, 180],
  '#9': [391, 252, 0],
  trolley: [231, 331, 90],
  '#11': [282, 350, 180],
  '#12': [575, 281, 135],
  cashier: [144, 210, 180],
  homecardoor: [594, 346, 195],
  homecarseat: [566, 342, 160],
  grannyout: [302, 280, 180],
  card: [424, 312, 180],
  carninu: [431, 290, 90],
});
