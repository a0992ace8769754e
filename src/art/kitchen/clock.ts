/** The kitchen clock: once round, and the quiches are done. */
import { at, clip, downwards, drawing, oval, shape } from '../../library/clips.ts';

/**
 * Draws a watch whose hand goes round once in 144 frames while a yellow sector grows behind it.
 * Both follow `ANGLES`: the hand takes its entries as keyframes, and `angleOn` works out the
 * frames between them so that `sector` can cut a mask for each. A changed entry therefore moves
 * hand and sector together.
 */
const LAST = 144;
/** Where the hand is on these frames, in degrees; in between it turns evenly. */
const ANGLES = [
  [0, 0],
  [13, 48.9],
  [32, 88.2],
  [52, 136.4],
  [72, 180],
  [109, 270],
  [122, 299.5],
  [133, 320],
  [LAST, 360],
] as const;

function angleOn(frame: number): number {
  // The pair around a frame is entry `next - 1` and entry `next`; at least 1, because frame 0
  // finds entry 0, which has none before it. Frame 42 lies between 32 and 52, so it gets 88.2 +
  // 48.2 * 10 / 20 = 112.3 degrees.
  const next = Math.max(
    1,
    ANGLES.findIndex(([at]) => at >= frame),
  );
  const [[from, start], [to, end]] = [ANGLES[next - 1] ?? ANGLES[0], ANGLES[next] ?? ANGLES[0]];
  return start + ((end - start) * (frame - from)) / (to - from);
}

/** From twelve o'clock on, clockwise, beyond the clock's rim. */
function sector(angle: number): string {
  // No step is wider than 45 degrees, so the straight edges between corners 40 out come no nearer
  // than about 37 to the middle, outside the oval of 30.3. At least one step, or angle 0 would
  // divide by zero.
  const steps = Math.max(1, Math.ceil(angle / 45));
  const corner = (_: unknown, i: number) => {
    const a = (((angle * i) / steps) * Math.PI) / 180;
    return `L${(40 * Math.sin(a)).toFixed(1)} ${(-40 * Math.cos(a)).toFixed(1)}`;
  };
  return `M0 0${Array.from({ length: steps + 1 }, corner).join('')}Z`;
}

const marks = Array.from({ length: 8 }, (_, i) => {
  const [sin, cos] = [Math.sin((i * Math.PI) / 4), -Math.cos((i * Math.PI) / 4)];
  return `M${(24 * sin).toFixed(1)} ${(21 * cos).toFixed(1)}L${(28 * sin).toFixed(1)} ${(24.5 * cos).toFixed(1)}`;
}).join('');

// Frame 0 rests without yellow, 1 to 144 turn, and 145 comes after the full round; hence `LAST +
// 2` frames.
clip(
  'Mc_clockHand_1_nwatch',
  {
    hand: at('minutehand_1_nwatch', 0, 0, {
      move: Object.fromEntries(ANGLES.map(([frame, angle]) => [frame, { turn: angle }])),
    }),
    marks: drawing(0, 0, { path: marks, stroke: '#54301f', width: 1.6 }),
    elapsed: drawing(0, 0, { path: oval(0, 0, 30.3, 26.6), fill: '#ffd463' }, { on: `1-${LAST + 1}`, mask: 'elapsed' }),
  },
  {
    masks: {
      elapsed: Object.fromEntries(Array.from({ length: LAST }, (_, i) => [i + 1, sector(angleOn(i + 1))])),
    },
    frames: LAST + 2,
    stops: [0],
    end: true,
  },
);

shape(
  'minutehand_1_nwatch',
  { path: 'M-2.4 0L-1.6 -18L0 -22.2L1.6 -18L2.4 0Z', fill: '#54301f' },
  { path: 'M-2.4 0L-1.6 -18L0 -22.2L0 0Z', fill: '#8a5a3c' },
  { path: oval(0, 0, 3), fill: '#54301f' },
  { path: oval(-0.5, -0.6, 1.2), fill: '#d2914f' },
);
shape(
  'roundbutton_nwatch',
  { path: oval(0, 0, 20.8), stroke: '#d9702a', width: 3.6 },
  { path: oval(0, 0, 20.9), stroke: '#ff9d4d', width: 2.4 },
  { path: 'M-14.8 -14.8A20.9 20.9 0 0 1 6 -20', stroke: '#ffd9ae', width: 1 },
);
// Parts are listed from front to back, unlike the paths within a shape. The scale makes the
// clock's oval nearly round, about 26.4 by 26.2, just inside the face of 26.6; the rim covers the
// seam.
clip('newwatch_nwatch', {
  gloss: drawing(0, -11.3, {
    path: oval(0, 0, 24, 13),
    fill: downwards(-13, 13, 'rgba(255,255,255,0.6)', 'rgba(255,255,255,0)'),
  }),
  clock1: at('Mc_clockHand_1_nwatch', 0.2, -0.2, { scale: [0.87, 0.985], turn: -0.5 }),
  rim: at('roundbutton_nwatch', 0, 0, { scale: 1.371 }),
  face: drawing(0, 0, { path: oval(0, 0, 26.6), fill: '#9c3440' }),
});
