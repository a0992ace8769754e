/** The parts of the rabbit. It faces left. */
import { at, but, clip, drawing, holder, middle, oval, picker, shape } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { type Move, spans, type Times } from '../../library/place.ts';

picker('Mc_Rabbit_body', 3, { 0: at('_319', -66, -43, { scale: 0.905 }) });

holder('Mc_Rabbit_face', at('_328', -60, -86, { scale: 0.7 }));
holder('Mc_Rabbit_ear', at('_327', -30, -90, { scale: 0.6 }));
holder('Mc_Rabbit_teal', at('_326', -20, -20, { scale: 0.6 }));
holder('shadow1', at('_66', -71, -15, { scale: [0.587, 0.536] }));

picker('Mc_Rabbit_lip', 9, {
  0: at('_333', -17, -13, { scale: 0.76 }),
  1: at('_334', -15, -13, { scale: 0.707 }),
  2: at('_334', -18, -14, { scale: [0.815, 0.798] }),
  4: at('_335', -13, -12, { scale: 0.701 }),
  5: at('_337', -10, -13, { scale: 0.667 }),
});

/** The paw that stands, and the forearm that reaches out from the elbow. */
picker('Mc_Rabbit_frontleg', 5, {
  0: at('_325', -19, -19, { scale: 0.682 }),
  1: at('_336', -32, -4, { scale: 0.739 }),
});
/** What joins that forearm to the shoulder. */
holder('Mc_rabbit_arm', at('_310', -12, -12, { scale: 0.5 }));
/** Folded under it, and stretched out in the air. */
picker('Mc_Rabbit_back_leg', 3, {
  0: at('_322', -29, -29, { scale: 0.998 }),
  2: at('_324', -28, -29, { scale: 0.998 }),
});

/** A paw lifted to the chin, and the toes that close over what it holds. */
holder('bannyhand', at('_311', -30, -32, { scale: 0.6 }));
holder('bunnypam', at('_312', -14, -14, { scale: 0.5 }));

interface Look {
  frames?: number;
  /** When the eyes are closed. */
  shut?: string;
  gaze?: readonly [x: number, y: number];
  wander?: Times<Move>;
  tears?: boolean;
}

/** Both eyes: dark irises behind round openings, closed now and then. */
function eyes(
  name: ClipName,
  { frames = 40, shut = '4-6', gaze: [x, y] = [1.2, -0.5], wander, tears }: Look = {},
): void {
  const last = frames - 1;
  const closed = spans(shut);
  const open = closed
    .map(([first], i) => `${(closed[i - 1]?.[1] ?? -1) + 1}-${first - 1}`)
    .concat(`${(closed.at(-1)?.[1] ?? 0) + 1}-${last}`)
    .join(' ');
  const pupil = { on: open, mask: 'eyes', ...(wander && { move: wander }) };
  clip(
    name,
    {
      ...(tears && {
        tearL: at('Eyedroprabbit', -18.3, 15.6, { scale: [1, 1.208] }),
        tearR: at('Eyedroprabbit', 13.8, 16.5, { scale: [1.16, 1.329], mirror: true }),
      }),
      pupilR: at('_329', 5.9 + x, -3.3 + y, { scale: 0.191, mirror: true, turn: -90, ...pupil }),
      pupilL: at('_329', -28.6 + x, -2.6 + y, { scale: 0.17, ...pupil }),
      eyeR: at('_330', 33.1, -7.3, { scale: 0.163, mirror: true, on: open }),
      eyeL: at('_330', -33.3, -6, { scale: 0.144, on: open }),
      browR: at('_331', 19.5, -18.1, { scale: 0.097, mirror: true }),
      browL: at('_331', -23.1, -15.6, { scale: 0.085 }),
      lidR: at('_332', 33.5, -5.8, { scale: 0.146, mirror: true, on: shut }),
      lidL: at('_332', -34.3, -5.7, { scale: 0.136, on: shut }),
    },
    { frames, masks: { eyes: oval(17.2, 7.4, 10.5, 12.2) + oval(-19.2, 7.2, 9.1, 10.7) } },
  );
}

eyes('Mc_Rabbit_eyes');
eyes('Mc_Rabbit_eyesside', { gaze: [-2.8, -1.2] });
eyes('Mc_Rabbit_eyesbottum', { gaze: [-1.6, 2.8] });
eyes('Mc_Rabbit_eyeslooking', { shut: '9-12 35-38', wander: { 13: { dx: -4, jump: true }, 39: { jump: true } } });
eyes('Mc_Rabbit_eyessad', { frames: 30, tears: true });
shape('Eyedroprabbit', { path: oval(0, 0, 7, 3), fill: 'rgba(160,215,240,0.8)' });

const line = { stroke: '#54301f', width: 2.9 };
const brows = { stroke: '#b9a1b2', width: 2.1 };
/** Shut with joy, and shut tight: no. `eyes: swap(glad)`. */
export const glad = drawing(
  0,
  0,
  { path: 'M6.6 10.5C10 -0.5 23.6 -0.5 27.9 9.7Q31.5 8.5 33 4M-31.6 9.7C-29.1 0.4 -19.7 0.4 -16.3 9.7', ...line },
  { path: 'M10.1 -12.4C15.2 -16.7 21.1 -15.8 25.4 -11.6M-29.9 -11.6C-26.5 -15.8 -22.3 -15.8 -18.9 -12.4', ...brows },
).symbol;
export const cross = drawing(
  0,
  0,
  { path: 'M6.6 7C11.8 12.5 22.8 12.5 27.9 5.4Q31 5.4 33 2M-31.6 5.4C-29.1 10.5 -20.6 11.4 -16.3 7', ...line },
  { path: 'M7.5 -6.5C14.3 -8.2 21.1 -11.6 27 -16.7M-17.2 -6.5C-22.3 -8.2 -26.5 -10.7 -29.9 -15', ...brows },
).symbol;

/** What it is fed. The carrot's upper end is bitten off. */
const BITE =
  'M-39 -2 C-34 -10 -29 -17 -24 -17 C-23 -9 -14 -9 -12 -15 C-9 -8 0 -9 1 -17 C8 -17 12 -10 15 -2 V50 C15 66 -39 66 -39 50 Z';
const carrot = at('_316_1', -8.4, 76.7, { scale: [0.979, 0.977], turn: -130.6 });
picker('Mc_Carrotcopy', 3, { 0: carrot, 1: but(carrot, { mask: 'bite', as: 'bitten' }) }, { masks: { bite: BITE } });
picker('bananacopy', 3, {
  0: middle('_315_1', -8.5, -5.9, { turn: -12 }),
  1: middle('redaple', -7, 18, { scale: 0.28, turn: 132.5 }),
  2: at('greenaple', 23, 9.8, { scale: 0.197, turn: 130 }),
});
