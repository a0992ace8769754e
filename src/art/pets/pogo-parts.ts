/** The parts of Pogo. He faces left. */
import { at, clip, drawing, holder, middle, picker } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Move, Times } from '../../library/place.ts';

holder('sobingdropcopy', at('eyedropshspe01', 16.3, -8.3, { scale: [1.071, 0.654], turn: -1.2, pivot: [15.7, -9.1] }));
/** An angry brow. */
holder('birdebrowcopy', middle('_351'));
/** A puff of steam. */
holder('nbjh', middle('_352', 0, 0, { scale: 0.981 }));

holder('birdface', at('_346', -39.1, -66.4, { scale: 1.417 }));
holder('birdbody', at('_343', -42.2, -36, { scale: 0.994 }));
holder('birdtail', at('_341', -12.4, -6.6, { scale: 0.599 }));
holder('bird_wing', at('_342', -15, -13.4, { scale: 0.898 }));
holder('bird_leg', at('_340', -9.6, -9.7, { scale: 1.175 }));
holder('bird_feet', at('_339', -12.1, 9.3, { scale: 0.563 }));

/** A wing spread out from its shoulder, to the right; it flutters. */
picker('Wingsofparrot_fly', 4, {
  '0-1': at('_354', -140, -111, { scale: 1.065 }),
  '2-3': at('_354', -141.5, -113.4, { scale: [1.13, 1.065], skew: [0, 5.3] }),
});

export const SHOULDER = [-112, -10] as const;
/** His wings spread on these frames: 1 is lifted, -1 beaten down. They open from `folded`, and fold again. */
export function spread(on: string, beats: Times<number | 'folded'>) {
  const wing = { pivot: SHOULDER, with: 'trunk', on } as const;
  const beat = (turn: number, folded: Move) =>
    Object.fromEntries(
      Object.entries(beats).map(([frame, lift]) => [frame, lift === 'folded' ? folded : { turn: lift * turn }]),
    );
  return {
    add: {
      wide: at('Wingsofparrot_fly', -4, -14, {
        ...wing,
        scale: 0.36,
        below: 'face',
        move: beat(-60, { turn: 32, scale: 0.23 }),
      }),
      farWide: at('Wingsofparrot_fly', -10, -18, {
        ...wing,
        scale: 0.34,
        mirror: true,
        below: 'farWing',
        move: beat(52, { turn: -40, scale: 0.15 }),
      }),
    },
    show: { wing: { [on]: null }, farWing: { [on]: null } },
  };
}

/** Under his feet, on the table. */
export const shadow = at('_66', -36, 28.5, { scale: [0.243, 0.415] });

/** The beak, more or less open: its halves turn about their hinge, and the tongue shows. */
const beak = (open: number, lower = 1) => [
  at('_345', 4.5, -2.4, { scale: 1.039, turn: 2 + 22 * open, pivot: [21, 13.6] }),
  ...(open > 0.3
    ? [drawing(3, 2, { path: TONGUE, fill: '#ff8d84', stroke: '#cc5a58', width: 1.2 }, { turn: -8 * open })]
    : []),
  at('_344', 1, 0.4, { scale: [0.658 + 0.2 * open, 0.658 * lower], turn: -34 * open, pivot: [20, 4] }),
  ...(open > 0.3 ? [drawing(0, 0, { path: MOUTH, fill: '#9c3440' })] : []),
];
const TONGUE = 'M0 -2 C-5 -4 -12 -1 -14 4 C-15 8 -11 9 -8 7 C-4 5 0 4 1 2 Z';
const MOUTH = 'M3 -6 C-3 -8 -10 -6 -13 -2 C-12 4 -7 10 0 9 C4 6 5 0 3 -6 Z';
picker('birdmouth', 9, {
  '0-1': beak(1),
  '2-3': beak(0.45),
  '4-5': beak(0.1),
  '6-7': beak(0),
  8: beak(-0.1, 0.64),
});

const OPENING =
  'M-9.4 1.4 C-10 -7.2 -5 -10.8 .7 -10.8 C6.5 -10.8 10 -5.8 9.4 1.4 C8.6 8 5 10.8 0 10.8 C-5 10.8 -8.6 8 -9.4 1.4 Z';

interface Look {
  gaze?: readonly [x: number, y: number];
  /** Now and then they look there. */
  glance?: readonly [x: number, y: number];
  /** Degrees by which the brow leans. */
  brow?: number;
  tears?: boolean;
  cross?: boolean;
}

/** One eye: it blinks every 45 ticks. */
function eye(
  name: ClipName,
  { gaze: [x, y] = [0, 0], glance: [dx, dy] = [0, 0], brow = 0, tears, cross }: Look = {},
): void {
  clip(
    name,
    {
      ...(tears && { tear: at('sobingdropcopy', -4.8, 12, { scale: [0.37, 0.406], turn: 90, pivot: [15.6, -6.4] }) }),
      brow: at(cross ? 'birdebrowcopy' : '_349', cross ? 0 : -8.5, cross ? -11 : -20, {
        turn: brow,
        move: { 4: { dy: 1, jump: true }, 6: { dy: 2, jump: true }, 9: { jump: true } },
      }),
      lid: at('_350', -17.3, -38, {
        scale: [1.3, 1.2],
        mask: 'opening',
        move: { 4: { dy: 14, jump: true }, 6: { dy: 24, jump: true }, 9: { jump: true } },
      }),
      pupil: at('_348', -11.8 + x, -11.3 + y, {
        scale: 1.25,
        mask: 'opening',
        move: { 9: { dx, dy, jump: true }, 32: { jump: true } },
      }),
      ring: at('_347', -11.2, -13.5, { scale: 0.688 }),
    },
    { frames: 45, masks: { opening: OPENING } },
  );
}
eye('birdeyecopy2');
eye('birdeyeleftcopy', { gaze: [1, 0] });
eye('birdeyesobbingcopy', { brow: -18, tears: true });
eye('birdeyeleftsobbingcopy', { gaze: [1, 0], brow: -18, tears: true });
// At the table he has an eye on the chillies; then he looks down at the one in his foot.
eye('birdeye', { glance: [-2.6, 3] });
eye('birdeyeleft', { gaze: [1, 0], glance: [-2, 3] });
eye('birdeyedown', { gaze: [-2.4, 3.4] });
eye('birdeyeleftdown', { gaze: [-0.8, 3.4] });
// Never seen in play.
eye('birdeyetencecopy', { gaze: [-3, 2], brow: 14 });
eye('birdeyelefttencecopy', { gaze: [-1, 0], brow: 14 });
eye('birdeyeangry', { gaze: [-2.5, 1.5], cross: true });
eye('birdeyelefttenceangry', { gaze: [-1, 0], cross: true });

/** Shut with joy. */
export const gladEye = drawing(0, 0, {
  path: 'M-9.5 4 C-7 -7 6 -7 9 3.5',
  stroke: '#54301f',
  width: 3,
}).symbol;
