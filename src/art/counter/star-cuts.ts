/**
 * A fruit on the board becomes two stars: the cutter has left its mark, the star leaps out, its hole stays for a
 * moment, then the fruit is gone and a second star lies beside the first. The clips that cut go along with it.
 */
import { at, clip, drawing, middle, on } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { PictureName } from '../../library/pictures.ts';
import { hole, star as outline, size } from './star.ts';

interface Cut {
  picture: PictureName;
  scale: readonly [number, number];
  /** Its two parts in their places. */
  above: readonly [ClipName, number, number];
  below: readonly [ClipName, number, number];
  star: ClipName;
  /** What is seen in the hole, and how wide the whole fruit's shadow is. */
  inside: string;
  shadow: readonly [number, number];
}

const MELON: Cut = {
  picture: '_264',
  scale: [1.226, 1.226],
  above: ['wrt1', 0.5, -22.6],
  below: ['wtr2', 0, 3.5],
  star: 'wtrmstar',
  inside: '#b93238',
  shadow: [1, 1],
};
const APPLE: Cut = {
  picture: '_266',
  scale: [0.965, 0.99],
  above: ['apple2_1', -1.9, -21.4],
  below: ['apple1_1', -1.7, 1],
  star: 'straapple',
  inside: '#e3c48a',
  shadow: [0.718, 0.757],
};
const CUTS: Readonly<Partial<Record<ClipName, Cut>>> = {
  starshapewtrm: MELON,
  starshapewtrmcopy: MELON,
  starshaperock: {
    picture: '_270',
    scale: [1.545, 1.259],
    above: ['rock1', 0.2, -21.4],
    below: ['rock', 0.2, 3.7],
    star: 'rockstar',
    inside: '#d9782f',
    shadow: [0.86, 0.86],
  },
  starshapekiwi: {
    picture: '_268',
    scale: [1.383, 1.159],
    above: ['kiwi1', -1.8, -21],
    below: ['kiwi2', -2.1, 3.4],
    star: 'starkiwi',
    inside: '#5d9a35',
    shadow: [0.64, 0.757],
  },
  starshapeapple: APPLE,
  starshapeapple_1: { ...APPLE, above: ['apple2', -1.9, -21.4], below: ['apple1', -1.7, 1], star: 'straapple_1' },
};

/** The fruit is there until the star has landed. */
const fades = { on: '1-11', move: { 6: {}, 12: { alpha: 0 } } };

for (const [name, { picture, scale, above, below, star, inside, shadow }] of Object.entries(CUTS)) {
  const [first, second] = [at(star, -1.2, -6.4), at(star, 4.9, -6.4)];
  clip(
    name as ClipName,
    {
      whole: middle(picture, hole.x, hole.y, { scale, on: '0' }),
      ...on('12-16', { second: { ...second, how: { move: { 12: { alpha: 0 }, 16: {} } } } }),
      first: { ...first, how: { move: { 2: {}, 5: { dy: -26, ease: 1 }, 9: { ease: -1 } } } },
      outline: at('starline', hole.x, hole.y, { on: '1-2' }),
      below: at(...below, fades),
      above: at(...above, fades),
      hole: { ...drawing(hole.x, hole.y, { path: outline, fill: inside }, fades), how: { ...fades, scale: size } },
      shadow: at('Symbol3', -0.2, 6.9, { scale: shadow, on: '0-11', move: { 6: {}, 12: { alpha: 0 } } }),
    },
    { frames: 17, stops: [0] },
  );
}
