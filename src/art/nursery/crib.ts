/** Ninu's little brother Remy sleeps in his crib: he breathes, and sleep letters rise. */
import { at, clip, downwards, drawing, holder, picker } from '../../library/clips.ts';
import type { Move, Times } from '../../library/place.ts';
import { figure, rig } from '../../library/pose.ts';
import { words } from '../../library/words.ts';

// The crib has things only in frame 3, so it has to be shown there; the other five are empty.
holder(
  'Mc_Crib',
  at('crib_02step4sdsdd', 1.9, -14.8, { scale: 0.779, mirror: true, show: 3 }),
  at('_253', -172, 100, { scale: [4.3, 1.7] }),
);

/** A toy of the mobile, on its thread. */
const hangs = (x: number, thread: number, path: string, light: string, dark: string, line: string) =>
  drawing(
    x,
    -188,
    { path: `M0 ${-thread}V-14`, stroke: '#cfa985', width: 2 },
    { path, fill: downwards(-20, 20, light, dark), stroke: line, width: 2.4 },
    { scale: 0.78, pivot: [0, -thread] },
  );
/**
 * One round there and back: from -most at 0 to most at 36, and at 71 where it began, so that the
 * loop has no jerk. A negative number starts on the other side: the moon, with -8, begins at 8 and
 * is at -8 by 36.
 */
const swings = (most: number): Times<Move> => ({
  0: { turn: -most },
  18: { turn: 0, ease: -1 },
  36: { turn: most, ease: 1 },
  54: { turn: 0, ease: -1 },
  71: { turn: -most, ease: 1 },
});
/**
 * Drawn about 0, 0 and from -19 to 20 in height, which fits the shading from -20 to 20 in `hangs`.
 * The thread ends at -14, under the star's top edge.
 */
const STAR =
  'M0 -19C3 -17 5 -9 7 -7C12 -7 19 -6 19 -2C18 2 12 5 11 8C12 13 13 19 10 20C6 20 3 15 0 14C-3 15 -6 20 -10 20C-13 19 -12 13 -11 8C-12 5 -18 2 -19 -2C-19 -6 -12 -7 -7 -7C-5 -9 -3 -17 0 -19Z';
const MOON = 'M6 -20C-12 -22 -22 -8 -19 6C-16 20 2 26 14 16C2 16 -6 8 -6 -2C-6 -10 -2 -17 6 -20Z';
const HEART = 'M0 19C-16 8 -24 -4 -20 -13C-16 -22 -4 -20 0 -10C4 -20 16 -22 20 -13C24 -4 16 8 0 19Z';
/** The mobile over the crib is never quite still. */
const mobile = figure(
  rig({
    star: hangs(10, 47, STAR, '#ffeba8', '#f5b145', '#cc8a2e'),
    moon: hangs(66, 68, MOON, '#fffdf7', '#f5dec2', '#cfa985'),
    heart: hangs(123, 47, HEART, '#ffa893', '#de5c5c', '#bb464e'),
  }),
  { move: { star: swings(12), moon: swings(-8), heart: swings(14) } },
);

// Topmost first: the front of the crib over Remy, Remy over the mobile, the back last. Playing
// halts on 3, the only frame with anything in it, so a new thing needs `on: '3'` too.
clip(
  'crib_02step4sdsdd',
  {
    front: at('_410', -124, 20, { scale: 1.28, on: '3' }),
    remy: at('bro_side_babysleepingnewn', 20, 9, { scale: 0.581, stretches: false, on: '3' }),
    mobile: at(mobile, 0, 0, { on: '3' }),
    back: at('_120', -122, -264, { scale: 1.52, on: '3' }),
  },
  { frames: 6, labels: { sleeping: 3 }, stops: [3] },
);

/** In and out, within 21 frames. */
const breathes = (dx: number, dy: number) => ({ move: { 10: { dx, dy }, 20: {} } });
// What breathes has its keys at 10 and 20, and 20 is both rest and the last frame: the parts rise
// together and the loop closes. With other keys a hand would slide against the body. The letters
// run on 50 frames of their own. Ninu's thought in acts.ts shows this clip too.
clip(
  'bro_side_babysleepingnewn',
  {
    letters: at('zzzzzzzz', -34, -96, { scale: 1.3, mirror: true }),
    bag: at('_130', -5, -71, { move: { 10: { dy: -2, scale: [1, 1.014] }, 20: {} } }),
    lowerPalm: at('bro_side_baby_plam_02', 16.2, 6.4, { pivot: [-3.7, 17.4], show: 0, ...breathes(0.1, -1.2) }),
    lowerHand: at('bro_side_baby_hand', 49.1, 41.3, { pivot: [16.1, 16.1], show: 1, ...breathes(0.1, -1.2) }),
    mouth: at('bro_side_baby_lips', -18.8, -21.7, { pivot: [-1.9, 0.1], show: 0, ...breathes(-1.3, -0.1) }),
    eyes: at('bro_side_baby_eye_blink', -61.6, -23.3, { show: 8, ...breathes(-1.5, -0.1) }),
    upperPalm: at('bro_side_baby_plam_01', 29.3, -13.8, {
      turn: 17,
      pivot: [12.4, -11.1],
      show: 0,
      ...breathes(0.1, -1.2),
    }),
    upperHand: at('bro_side_baby_hand1', 32, -58.7, { turn: 17, pivot: [0, -24.9], show: 1, ...breathes(0.1, -1.2) }),
    head: at('bro_side_baby_head_01', -85.6, -3.8, { show: 1, ...breathes(-1.6, -0.1) }),
    body: at('bro_side_baby_body', 33.7, 18.7, {
      show: 1,
      move: { 10: { dx: 0.4, dy: -1.1, scale: [1.01, 1.02] }, 20: {} },
    }),
  },
  { frames: 21 },
);

// The picture sits in frame 1, which the sleeper asks for with `show`; 0 has none. The head and
// both hands do the same, while the lips and the upper palm use 0.
picker('bro_side_baby_body', 2, { 1: at('_132', -67, -80) });
picker('bro_side_baby_head_01', 2, { 1: at('_121', -94, -81, { scale: 0.938 }) });
const asleep = { scale: 0.62, turn: -64 };
// One picture twice, and all 35 frames are alike, so he doesn't blink whichever frame is shown.
picker('bro_side_baby_eye_blink', 35, {
  '0-34': [at('_125', -42.8, 56.4, asleep), at('_125', -15.7, 0.9, { ...asleep, as: 'upper' })],
});
picker('bro_side_baby_lips', 8, { 0: at('_129', -48.6, 29, { scale: 0.8, turn: -64 }) });
// The arm we see belongs to the sleeping bag.
picker('bro_side_baby_hand', 2, { 1: at('_131', -18, -27, { scale: 0.76 }) });
picker('bro_side_baby_hand1', 2, { 1: at('_131', -3.4, 25.4, { scale: [0.571, 0.674], skew: [154.5, -19.7] }) });
picker('bro_side_baby_plam_01', 2, { 0: at('_387', -21.4, 3.8, { scale: [0.853, 0.87], turn: -46 }) });
holder('bro_side_baby_plam_02', at('_387', -21.3, -7.4, { scale: [0.915, 0.89], skew: [-121, 59] }));

/** One letter is on its way when the next begins. */
clip(
  'zzzzzzzz',
  {
    first: at('zzzzzzz', 6.6, -22.4, {
      scale: [0.913, 0.9],
      skew: [0, 9.5],
      alpha: 0.391,
      move: {
        29: { x: 31.8, y: -91.5, scale: 1, skew: [0, 0], alpha: 0 },
        30: { x: 0, y: 0, scale: 1, skew: [0, 0], alpha: 1, jump: true },
        49: { x: 11.5, y: -31, scale: 1, skew: [0, 0], alpha: 0.391 },
      },
    }),
    second: at('zzzzzzz', 0, 0, {
      scale: [1.195, 1],
      skew: [0, 10.6],
      move: {
        30: { x: 7.8, y: -50.5, scale: 1, skew: [0, 0], alpha: 0.391 },
        49: { x: 19.2, y: -80, scale: 1, skew: [0, 0], alpha: 0 },
      },
    }),
  },
  { frames: 50 },
);
// The ink is see-through already, and the letters' `alpha` comes on top: at 0.391 about 0.702 *
// 0.391 = 0.27 is left.
holder('zzzzzzz', words('Z', 0, 0, { size: 34, ink: 'rgba(0,102,153,0.702)' }));
