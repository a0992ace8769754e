/** The corner of every page and level: the kitchen's mark, and the buttons of other builds. */
import { at, clip, drawing, holder, inShape, middle } from '../../library/clips.ts';

/** This build shows only the mark. */
const hidden = { visible: false };

holder('MC_FullScreen1', middle('FullScreen1', 0, 0, { scale: 0.5 }));
holder('MC_FullScreen2', middle('FullScreen2', 0, 0, { scale: 0.5 }));

/**
 * Pages spread this whole map among their own parts, so the hidden buttons still exist under their
 * names and only `visible` is off. The mark alone goes without `hidden`, and it alone passes
 * through `inShape`, with 761 as its line.
 */
export const links = {
  BtnYouTube: at('Symbol9copy6', 114.7, 35.1, { pivot: [0.1, 0.1], ...hidden }),
  fullScreenBtn: at('Symbol19copy6', 190.3, 35, hidden),
  ...inShape({ BtnNIX: at('Symbol1copy4', 650.1, 35.1, { scale: 0.9, pivot: [0.1, 0.1] }) }, 761),
  BtnFacebook: at('Symbol30copy5', 38.8, 35, hidden),
  moreBtn: at('moreGamescopy3', 48.8, 433.8, { scale: [0.741, 0.733], ...hidden }),
};

/** In other builds it shines under the pointer, on its second frame. */
clip(
  'Symbol1copy4',
  {
    shine: at('Mc_logoTotal_Linkcopy3', -56.3, -2, { pivot: [-12, 5.9], on: '1' }),
    mark: at('lim1', -161.5, -36.5, { on: '0 2-3' }),
    lit: at('lim2', -162, -37, { on: '1' }),
  },
  { frames: 4, stops: [0] },
);
// The sparkles sweep from x -127 to 173.8 by frame 26 and are back where they began on 56, the
// last of the 57 frames, so a new round joins on without a jump.
clip(
  'Mc_logoTotal_Linkcopy3',
  {
    sparkles: at('mcParticleInternal_linknwcopy3', -127, -3.4, {
      scale: 0.618,
      turn: 11.2,
      pivot: [-0.1, -0.1],
      move: { 26: { x: 173.8, y: -9.4 }, 56: {} },
    }),
  },
  { frames: 57 },
);

/** Each drifts from its first place and size to its last. */
const SPARKLES = [
  [-26.5, 13.2, 40, -52.6, -19.1, 7],
  [30.3, -29.9, 21, 41.2, -36.4, 8],
  [3.2, -5.3, 22, -8, -45, 12],
  [7.5, 29.4, 28, -16.5, 5.1, 5],
  [42.2, -2.2, 24, 94.2, 10.6, 5],
  [48.3, 41.1, 41, 90, 87.1, 7],
  [-9.5, 61.8, 22, -34.9, 91.1, 4],
  [19.5, 54.7, 23, 23.8, 89.4, 5],
] as const;
/**
 * The star reaches from -20 to 20, so it is 40 wide. The sizes in the table are divided by that
 * 40: redraw it larger, and the divisor must change too.
 */
const sparkle = drawing(0, 0, { path: 'M0 -20Q2 -2 20 0Q2 2 0 20Q-2 2 -20 0Q-2 -2 0 -20Z', fill: '#FFFFFF' });
// One symbol is placed once for each row, and the index makes the names differ, since equal keys
// would overwrite each other. The first row starts at scale 40 / 40 = 1 and shrinks to 7 / 40 =
// 0.175 by frame 13, the last of 14.
clip(
  'mcParticleInternal_linknwcopy3',
  Object.fromEntries(
    SPARKLES.map(([x, y, size, toX, toY, small], i) => [
      `sparkle${i}`,
      at(sparkle.symbol, x, y, { scale: size / 40, move: { 13: { x: toX, y: toY, scale: small / 40 } } }),
    ]),
  ),
  { frames: 14 },
);

holder('Symbol30copy5', at('fb', -30.5, -29.7, { scale: 0.401 }));
holder('Symbol9copy6', at('utube', -31.1, -30.3, { scale: 0.41 }));
holder('moreGamescopy3', at('FlowerLogo', -65.5, -73.4, { scale: 0.462 }));
// The two pictures are told apart by the names given in `as`, not by their symbols.
holder(
  'Symbol19copy6',
  at('MC_FullScreen1', 0.1, 0.2, { as: 'fullScreen1' }),
  at('MC_FullScreen2', -0.5, 0.3, { as: 'fullScreen2' }),
);
