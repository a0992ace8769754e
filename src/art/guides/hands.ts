/** The hand that shows where to tap, and the mouse's own big hand. */
import type { LabelOf } from '../../library/cast/index.ts';
import { at, box, clip, drawing, holder, stateClip } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';

/** Its fingertip lies under the pointer. */
clip('Symbol17', {
  area: drawing(0, 0, { path: box(-26.2, -22.2, 53, 42.5), fill: 'rgba(102,255,204,0.008)' }),
  hand: at('_10', 0, 0, { pivot: [35, 6], scale: 0.974, turn: -45 }),
});

/** Lies mirrored, and turned by this. */
const lies = { skew: [45.8, -134.2] } as const;
/** A ring spreads from the fingertip and fades. */
const spreads = (first: number, scale: number, wide: number) => ({
  scale,
  on: `${first}-${first === 9 ? 15 : 19}`,
  move: { [first]: {}, [first + 7]: { scale: wide, alpha: 0 } },
});
clip(
  'handCursor',
  {
    palm: at('mc_hand', 8.2, -12.1, {
      ...lies,
      pivot: [20.2, -4.5],
      scale: 0.63,
      move: { 1: {}, 7: { turn: 4.4 }, 13: {} },
    }),
    finger: at('mc_finger', 21.3, -15.8, {
      ...lies,
      pivot: [18.9, 10.5],
      scale: 0.63,
      move: { 1: {}, 7: { x: 22.2, y: -14.6, turn: 20.2 }, 13: {} },
    }),
    small: at('mc_wave_2_handcursor', 39.1, -1.6, { pivot: [-0.1, 1.4], ...spreads(9, 0.323, 0.58) }),
    wide: at('mc_wave_handcursor', 39.2, -1.6, { pivot: [-0.1, 0.9], ...spreads(7, 0.504, 0.91) }),
  },
  { frames: 20 },
);
holder('mc_hand', at('_0127', -27.9, -24.7, { scale: 0.5 }));
holder('mc_finger', at('_0128', -20.6, -17.2, { scale: 0.5 }));
holder('mc_wave_2_handcursor', at('_0129', -10.9, -11, { scale: 0.5 }));
holder('mc_wave_handcursor', at('_0130', -11.2, -11.4, { scale: 0.5 }));

/** A point of the stage, and the direction to point in: 0 is to the right, 90 down, 180 left. */
type Pointed = readonly [x: number, y: number, towards: number];

/**
 * The hand of a level; `home` tells where the level places it, and at which scale. In each state its fingertip is on
 * another point; on "blank" it is out of sight.
 */
export function hand<Name extends ClipName>(
  name: Name,
  home: readonly [x: number, y: number, grow: number],
  points: Readonly<Record<Exclude<LabelOf<Name>, 'blank'>, Pointed> & Record<`#${number}`, Pointed>>,
  how?: { frames: number },
): void {
  const [homeX, homeY, grow] = home;
  const onItsTip = { pivot: [39.1, 0], scale: 0.63, stretches: false } as const;
  const pointing = ([x, y, towards]: Pointed) =>
    at('handCursor', (x - homeX) / grow, (y - homeY) / grow, {
      ...onItsTip,
      skew: [towards >= 90 ? towards - 180 : towards, towards],
    });
  const poses = Object.entries(points as Record<string, Pointed>).map(([place, point]) => [place, pointing(point)]);
  stateClip(name, { blank: at('handCursor', 28.733, -2.2, onItsTip), ...Object.fromEntries(poses) }, how);
}
