/** The parts of the rabbit. It faces left; its feet are 77 below its middle. */
import { at, clip, holder, oval, picker, shape } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Move, Times } from '../../library/place.ts';
import { spans } from '../../library/place.ts';

holder('Mc_Rabbit_face', at('_328', -60, -86, { scale: 0.7 }));
holder('Mc_Rabbit_ear', at('_327', -30, -90, { scale: 0.6 }));
holder('Mc_Rabbit_teal', at('_326', -20, -20, { scale: 0.6 }));
// The same picture, offset and scale as frame 0 of `Mc_Rabbit_frontleg`, so the two cover each
// other when they are put on one spot.
holder('Mc_rabbit_arm', at('_325', -19, -62, { scale: 0.682 }));
holder('shadow1', at('_66', -71, -15, { scale: [0.587, 0.536] }));
shape('sdssdds', { path: oval(0, 0, 71, 15), fill: 'rgba(122,74,58,0.3)' });

// The keys are frame numbers out of nine, and poses ask for them by number, so the gap at 3 must
// not be closed up. 1 and 2 are one picture in two sizes, 0.66 and 0.71.
picker('Mc_Rabbit_lip', 9, {
  0: at('_333', -20, -20, { scale: 0.76 }),
  1: at('_334', -20, -20, { scale: 0.66 }),
  2: at('_334', -20, -20, { scale: 0.71 }),
  4: at('_335', -20, -20, { scale: 0.701 }),
  5: at('_337', -20, -20, { scale: 0.667 }),
});
picker('Mc_Rabbit_frontleg', 5, {
  0: at('_325', -19, -62, { scale: 0.682 }),
  1: at('_336', -20, -62, { scale: 0.739 }),
});
picker('Mc_Rabbit_back_leg', 3, {
  0: at('_322', -42, -29, { scale: 0.998 }),
  2: at('_324', -28, -29, { scale: 0.998 }),
});

/** Paws that hold food. */
holder('bunnypam', at('_336', -18, -38, { scale: 0.6 }));
// Placed exactly like `bunnypam`, so a change to one of them alone makes the two drift apart.
holder('bannyhand', at('_336', -18, -38, { scale: 0.6 }));

/**
 * Every field may be left out, and so may the whole object: `eyes` then fills in its own defaults.
 */
interface Look {
  frames?: number;
  /** When the eyes are closed. */
  shut?: string;
  /**
   * Added to the place of both irises alike. Negative x looks to the left, negative y upwards.
   */
  gaze?: readonly [x: number, y: number];
  /**
   * Movement of both irises over time, on top of `gaze`.
   */
  wander?: Times<Move>;
}

/** Both eyes: dark irises behind round openings, closed now and then. */
function eyes(name: ClipName, { frames = 40, shut = '4-6', gaze: [x, y] = [0, 0], wander }: Look = {}): void {
  const last = frames - 1;
  // Pairs of first and last frame. They must come in rising order and not overlap, because each
  // open stretch is counted from the end of the pair before it.
  const closed = spans(shut);
  // The open frames are the gaps between the closed ones. With '9-12 35-38' and 40 frames this
  // gives '0-8 13-34 39-39'; with '4-6' it gives '0-3 7-39'. The eyes must be open on the first
  // and the last frame, or a range would come out backwards.
  const open = closed
    .map(([first], i) => `${(closed[i - 1]?.[1] ?? -1) + 1}-${first - 1}`)
    .concat(`${(closed.at(-1)?.[1] ?? 0) + 1}-${last}`)
    .join(' ');
  // The mask cuts the irises to the two ovals given at the end of the clip, so a strong gaze
  // cannot push them out over the face. Without `wander` the spread adds no `move` at all.
  const pupil = { on: open, mask: 'eyes', ...(wander && { move: wander }) };
  // Irises and eyes are on during `open`, the lids during `shut`, so each frame has one or the
  // other, while the brows stay throughout. The tears hang on the clip's name: rename it here and
  // at the call together.
  clip(
    name,
    {
      ...(name === 'Mc_Rabbit_eyessad' && {
        tearL: at('Eyedroprabbit', -18.3, 15.6, { scale: [1, 1.208] }),
        tearR: at('Eyedroprabbit', 13.8, 16.5, { scale: [1.16, 1.329], mirror: true }),
      }),
      pupilR: at('_329', 2 + x, -12 + y, { scale: 0.191, ...pupil }),
      pupilL: at('_329', -34.6 + x, -12.4 + y, { scale: [0.145, 0.185], ...pupil }),
      eyeR: at('_330', 0, -17, { scale: 0.163, on: open }),
      eyeL: at('_330', -10.2, -17.4, { scale: [0.132, 0.16], mirror: true, on: open }),
      browR: at('_331', -2, -26, { scale: 0.097 }),
      browL: at('_331', -7.5, -26, { scale: [0.08, 0.097], mirror: true }),
      lidR: at('_332', 0, -10, { scale: 0.146, on: shut }),
      lidL: at('_332', -9.8, -10.5, { scale: [0.118, 0.146], mirror: true, on: shut }),
    },
    { frames, masks: { eyes: oval(17.2, 3.3, 9.6, 12.6) + oval(-23.6, 2.6, 7.7, 12.4) } },
  );
}

eyes('Mc_Rabbit_eyes');
eyes('Mc_Rabbit_eyesside', { gaze: [-2.6, -1.5] });
eyes('Mc_Rabbit_eyesbottum', { gaze: [-2, 2.6] });
// 13 and 39 are the first open frames after each blink. The irises jump there, so the change of
// gaze happens behind shut lids and no sliding is seen.
eyes('Mc_Rabbit_eyeslooking', { shut: '9-12 35-38', wander: { 13: { dx: -2.6, jump: true }, 39: { jump: true } } });
eyes('Mc_Rabbit_eyessad', { frames: 30 });
shape('Eyedroprabbit', { path: oval(0, 0, 7, 3), fill: 'rgba(160,215,240,0.8)' });

/** What it is fed. */
const carrot = at('_316_1', -8.4, 76.7, { scale: [0.979, 0.977], turn: -130.6 });
// Frame 1 is the same carrot under a mask. `how` is copied as well, so scale and turn are kept and
// frame 0 stays unmasked. The oval reaches from y 2 to 90 (46 less and plus 44), and what lies
// above 2 is gone.
picker(
  'Mc_Carrotcopy',
  3,
  { 0: carrot, 1: { ...carrot, how: { ...carrot.how, mask: 'bite', as: 'bitten' } } },
  { masks: { bite: oval(-12, 46, 42, 44) } },
);
// `show` picks the fruit by these keys, so changing their order changes what a pose holds.
picker('bananacopy', 3, {
  0: at('_315_1', -19, -19, { scale: 0.736 }),
  1: at('redaple', 22.9, 10.9, { scale: 0.197, turn: 132.5 }),
  2: at('greenaple', 23, 9.8, { scale: 0.197, turn: 130 }),
});
