/**
 * Whole fruits in two parts round a star: what lies above its arms, and below. The star that is cut out of
 * them fills the hole.
 */
import { clip, drawing, holder, middle } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { PictureName } from '../../library/pictures.ts';
import { hole, over, size, star, under } from './star.ts';

const above = `M-52.8 -4.1${over}L54 -3.3H300V-300H-300V-3.3H-54Z`;
const below = `M52.8 -4.1${under}H-300V300H300V-4.1Z`;

function part(
  name: ClipName,
  path: string,
  picture: PictureName,
  scale: readonly [number, number],
  x: number,
  y: number,
) {
  const place = { x: hole.x - x, y: hole.y - y };
  clip(
    name,
    { fruit: middle(picture, place.x, place.y, { scale, mask: 'part' }) },
    { masks: { part: { path, ...place, move: { 0: { scale: size } } } } },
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
  ...drawing(0, 0, { path: star, stroke: '#fffdf7', width: 8 }),
  how: { scale: size },
};
holder('starline', mark);
holder('starline_1', mark);
