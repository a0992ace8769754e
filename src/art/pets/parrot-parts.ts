/** The parts of Pogo. He faces left; his feet stand 35 below the root of his tail. */
import { at, clip, holder, picker } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';

holder('birdface', at('_346', -39.1, -66.4, { scale: 1.417 }));
holder('birdbody', at('_343', -42.2, -36, { scale: 0.994 }));
holder('birdbodycopy', at('_343', -42.2, -36, { scale: 0.994 }));
holder('birdtail', at('_341', -12.4, -6.6, { scale: 0.599 }));
holder('bird_wing', at('_342', -15, -13.4, { scale: 0.898 }));
holder('bird_leg', at('_340', -9.6, -9.7, { scale: 1.175 }));
holder('bird_feet', at('_339', -12.1, 9.3, { scale: 0.563 }));

/** A wing spread out from its shoulder at (-112, -10), to the right; it flutters. */
picker('Wingsofparrot_fly', 4, {
  '0-1': at('_354', -140, -111, { scale: 1.065 }),
  '2-3': at('_354', -141.5, -113.4, { scale: [1.13, 1.065], skew: [0, 5.3] }),
});

/** The beak, from wide open to nearly shut. */
const beak = (upper: number, lower: number) => [
  at('_345', -17.3, -16.5, { scale: 1.039, turn: upper }),
  at('_344', -13.2, -2.2, { scale: [0.658, 0.658 * lower] }),
];
picker('birdmouth', 9, {
  '0-1': beak(0, 1),
  '2-3': beak(-2, 0.83),
  '4-5': beak(-4, 0.73),
  '6-7': beak(3, 1),
  8: beak(0, 0.64),
});

const OPENING =
  'M-9.4 1.4 C-10 -7.2 -5 -10.8 .7 -10.8 C6.5 -10.8 10 -5.8 9.4 1.4 C8.6 8 5 10.8 0 10.8 C-5 10.8 -8.6 8 -9.4 1.4 Z';

/** One eye: it blinks every 45 ticks. */
function eye(name: ClipName, x = 0, tears = false): void {
  clip(
    name,
    {
      ...(tears && { tear: at('sobingdropcopy', -4.8, 12, { scale: [0.37, 0.406], turn: 90, pivot: [15.6, -6.4] }) }),
      brow: at('_349', -8.5, -20, {
        ...(tears && { turn: -18 }),
        move: { 4: { dy: 1, jump: true }, 6: { dy: 2, jump: true }, 9: { jump: true } },
      }),
      lid: at('_350', -16.6, -38, {
        mask: 'opening',
        move: { 4: { dy: 14, jump: true }, 6: { dy: 24, jump: true }, 9: { jump: true } },
      }),
      pupil: at('_348', -11.8 + x, -11.3, { scale: 1.25, mask: 'opening' }),
      ring: at('_347', -11.2, -13.5, { scale: 0.688 }),
    },
    { frames: 45, masks: { opening: OPENING } },
  );
}
eye('birdeyecopy2');
eye('birdeyeleftcopy', 1);
eye('birdeyeleftcopy2', 1);
eye('birdeyesobbingcopy', 0, true);
eye('birdeyeleftsobbingcopy', 1, true);
