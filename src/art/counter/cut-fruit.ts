/**
 * Whole fruits in two parts round a star: what lies above its arms, and below. The star that is cut out of
 * them fills the hole.
 */
import { clip, drawing, holder, middle } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { PictureName } from '../../library/pictures.ts';

// The star of all stars of fruit, from arm to arm, over the top and under it.
const top =
  'Q-60.8 -11.2 -48.9 -13.3L-27.4 -17.1Q-21 -18.2 -17.7 -22.5L-6.3 -37Q0 -45 6.3 -37L17.7 -22.5Q21 -18.2 27.4 -17.1L48.9 -13.3Q60.8 -11.2 52.8 -4.1';
const foot =
  'L38.3 8.7Q34 12.5 34.6 17.5L36.5 34.3Q37.6 43.6 26.3 40L6 33.4Q0 31.4 -6 33.4L-26.3 40Q-37.6 43.6 -36.5 34.3L-34.6 17.5Q-34 12.5 -38.3 8.7L-52.8 -4.1';
const size = [0.377, 0.359] as const;

const above = `M-52.8 -4.1${top}H300V-300H-300V-4.1Z`;
const below = `M52.8 -4.1${foot}H-300V300H300V-4.1Z`;

/** Where the hole is in the clips that cut the fruit; they place the parts at x, y. */
const hole = { x: -1.2, y: -8.9 };

function part(
  name: ClipName,
  path: string,
  picture: PictureName,
  scale: readonly [number, number],
  x: number,
  y: number,
) {
  const star = { x: hole.x - x, y: hole.y - y };
  clip(
    name,
    { fruit: middle(picture, star.x, star.y, { scale, mask: 'part' }) },
    { masks: { part: { path, ...star, move: { 0: { scale: size } } } } },
  );
}

part('wrt1', above, '_264', [1.226, 1.226], 0.5, -22.6);
part('wtr2', below, '_264', [1.226, 1.226], 0, 3.5);
part('rock1', above, '_270', [1.545, 1.268], 0.2, -21.4);
part('rock', below, '_270', [1.545, 1.268], 0.2, 3.7);
part('kiwi1', above, '_268', [1.383, 1.159], -1.8, -21);
part('kiwi2', below, '_268', [1.383, 1.159], -2.1, 3.4);
for (const [upper, lower] of [
  ['apple2', 'apple1'],
  ['apple2_1', 'apple1_1'],
] as const) {
  part(upper, above, '_266', [0.965, 0.99], -1.9, -21.4);
  part(lower, below, '_266', [0.965, 0.99], -1.7, 1);
}

/** The cutter's mark, before the star comes out. */
const mark = {
  ...drawing(0, 0, { path: `M-52.8 -4.1${top}${foot}Z`, stroke: '#fffdf7', width: 8 }),
  how: { scale: size },
};
holder('starline', mark);
holder('starline_1', mark);
