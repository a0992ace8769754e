/**
 * A fruit on the board becomes two stars: the cutter has left its mark, the star leaps out, its hole stays for a
 * moment, then the fruit is gone and a second star lies beside the first. It goes along with the clips that cut.
 */
import { at, clip, downwards, drawing, holder, middle } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { PictureName } from '../../library/pictures.ts';
import type { Move, Times } from '../../library/place.ts';
import { glint } from '../guides/glint.ts';
import { hole, star as outline, over, size, under } from './star.ts';

/** The cutter's mark, before the star comes out. */
holder('starline', drawing(0, 0, { path: outline, stroke: '#fffdf7', width: 8 }, { scale: size }));
/** Under a fruit. */
holder('Symbol3', middle('_66', 0, 0, { scale: [0.43, 0.93] }));

interface Cut {
  picture: PictureName;
  scale: readonly [number, number];
  /** What is left of it around the hole: above the star's arms, and below them. */
  above: ClipName;
  below: ClipName;
  star: ClipName;
  /** The flesh in the hole, dark behind and light in front, and how wide the whole fruit's shadow is. */
  inside: readonly [deep: string, near: string];
  shadow: readonly [number, number];
}
export type Whole = 'starshapewtrm' | 'starshaperock' | 'starshapekiwi' | 'starshapeapple';

const CUTS: Readonly<Record<Whole, Cut>> = {
  starshapewtrm: {
    picture: '_264',
    scale: [1.226, 1.226],
    above: 'wrt1',
    below: 'wtr2',
    star: 'wtrmstar',
    inside: ['#8f2029', '#ee5148'],
    shadow: [1, 1],
  },
  starshaperock: {
    picture: '_270',
    scale: [1.545, 1.259],
    above: 'rock1',
    below: 'rock',
    star: 'rockstar',
    inside: ['#b8601e', '#ff9d4d'],
    shadow: [0.86, 0.86],
  },
  starshapekiwi: {
    picture: '_268',
    scale: [1.383, 1.159],
    above: 'kiwi1',
    below: 'kiwi2',
    star: 'starkiwi',
    inside: ['#47762a', '#8fcb5f'],
    shadow: [0.64, 0.757],
  },
  starshapeapple: {
    picture: '_266',
    scale: [0.965, 0.99],
    above: 'apple2',
    below: 'apple1',
    star: 'straapple',
    inside: ['#c79a55', '#fff0c4'],
    shadow: [0.718, 0.757],
  },
};

function part(name: ClipName, { picture, scale }: Cut, path: string): void {
  const masks = { part: { path, move: { 0: { scale: size } } } };
  clip(name, { fruit: middle(picture, 0, 0, { scale, mask: 'part' }) }, { masks });
}
for (const cut of Object.values(CUTS)) {
  part(cut.above, cut, `M-52.8 -4.1${over}L54 -3.3H300V-300H-300V-3.3H-54Z`);
  part(cut.below, cut, `M52.8 -4.1${under}H-300V300H300V-4.1Z`);
}

/** The fruit fades while the star comes down. */
const fades = { on: '1-11', move: { 7: {}, 12: { alpha: 0 } } };
/** Up and towards us, hangs there for a moment, and down to the left. */
const leaps: Times<Move> = {
  2: { dy: 2 },
  5: { dx: -8, dy: -50, turn: -24, grow: 1.6, ease: 1 },
  7: { dx: -12, dy: -52, turn: 10, grow: 1.65 },
  10: { dx: -8, turn: 0, ease: -1 },
  11: { dx: -8, dy: 2, scale: [1.08, 0.88] },
  13: { dx: -8 },
};

/** Juice flies off a fruit from this frame on. */
export const splash = (fruit: Whole, first: number, x = 0, y = -14) => {
  const drop = (dx: number, dy: number) =>
    drawing(
      x,
      y,
      { path: 'M0 -4Q3.4 0.6 2.4 2.6Q0 5 -2.4 2.6Q-3.4 0.6 0 -4Z', fill: CUTS[fruit].inside[1] },
      {
        scale: 1.5,
        on: `${first}-${first + 5}`,
        move: {
          [first]: { jump: true },
          [first + 3]: { dx, dy, ease: 1 },
          [first + 5]: { dx: dx * 1.2, dy: dy + 10, alpha: 0 },
        },
      },
    );
  return { drop1: drop(-46, -18), drop2: drop(50, -22), drop3: drop(26, -44), drop4: drop(-24, -38) };
};

for (const [name, { picture, scale, above, below, star, inside, shadow }] of Object.entries(CUTS) as [Whole, Cut][]) {
  clip(
    name,
    {
      whole: middle(picture, hole.x, hole.y, { scale, on: '0' }),
      glint1: glint(-34, -44, 1, 3),
      glint2: glint(30, -52, 1.2, 5),
      glint3: glint(26, -26, 0.8, 10),
      ...splash(name, 3),
      second: at(star, 8, -3.4, { on: '12-16', move: { 12: { x: -6, alpha: 0 }, 16: { ease: 1 } } }),
      first: at(star, -1.2, -6.4, { move: leaps }),
      outline: at('starline', hole.x, hole.y, { on: '1-2' }),
      below: at(below, hole.x, hole.y, fades),
      above: at(above, hole.x, hole.y, fades),
      hole: drawing(hole.x, hole.y, { path: outline, fill: downwards(-40, 40, ...inside) }, { ...fades, scale: size }),
      shadow: at('Symbol3', -0.2, 6.9, { scale: shadow, on: '0-11', move: { 7: {}, 12: { alpha: 0 } } }),
      small: at('Symbol3', 0, 6.9, { scale: [0.5, 0.5], on: '7-16', move: { 7: { alpha: 0, jump: true }, 12: {} } }),
    },
    { frames: 17, stops: [0] },
  );
}
