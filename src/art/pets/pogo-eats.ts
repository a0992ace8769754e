/** Pogo eats a chilli out of his foot. How hot it is! How good! */
import { at, swap } from '../../library/clips.ts';
import type { Times } from '../../library/place.ts';
import { pose } from '../../library/pose.ts';
import { play, stop } from '../../library/sounding.ts';
import { game } from '../../state.ts';
import { wags } from '../wagging.ts';
import { perched } from './pogo.ts';
import { flame, heat, steam } from './pogo-chilli.ts';
import { gladEye, shadow, spread } from './pogo-parts.ts';

/**
 * Each pair is near eye, then far eye. The wide ones are held on frame 0, since these eyes would
 * otherwise blink from frame 4.
 */
const LOOKS = {
  down: [swap('birdeyedown'), swap('birdeyeleftdown')],
  glad: [swap(gladEye), swap(gladEye)],
  wide: [swap('birdeyecopy2', 0), swap('birdeyeleftcopy', 0)],
} as const;
/** Both eyes. */
const eyes = (looks: Times<keyof typeof LOOKS>) => {
  // Turns frame-to-look into frame-to-picture for one eye: 16: 'glad' becomes 16: swap(gladEye).
  const one = (eye: 0 | 1) =>
    Object.fromEntries(Object.entries(looks).map(([frame, look]) => [frame, LOOKS[look][eye]]));
  return { nearEye: one(0), farEye: one(1) };
};

/**
 * Frames of birdmouth: 0 is wide open, 2 half open, 4 and 5 nearly shut. The plain beak and the
 * red ones share this table, so that they open together.
 */
const beak = {
  0: 0,
  9: 4,
  16: 2,
  22: 5,
  27: 2,
  32: 5,
  37: 2,
  42: 5,
  51: 0,
  60: 4,
  67: 2,
  71: 0,
  81: 4,
  88: 5,
  92: 2,
  95: 5,
};
/**
 * The glow on his face; the steps in REDDER keep pace with it, reddest on 71-86 while this is at
 * its full strength.
 */
const burns = {
  0: { alpha: 0 },
  24: { alpha: 0 },
  46: { alpha: 0.7 },
  66: { alpha: 0.7 },
  72: { alpha: 1 },
  86: { alpha: 1 },
  97: { alpha: 0 },
};
/** His beak turns red with it, in small steps: one that fades in would let his tongue shine through. */
const REDDER = ['26-29 95-96', '30-33 94', '34-37 93', '38-41 91-92', '42-45 90', '46-68 89', '69-70 87-88', '71-86'];
/**
 * The ranges neither overlap nor leave a gap from 26 to 96, so just one red beak shows at a time.
 * The sixth, on 46-68 and 89, has share 6/8: hue -30, saturation 22.5, brightness -22.5.
 */
const hotBeaks = REDDER.map((on, step) => {
  const share = (step + 1) / REDDER.length;
  const hotBeak = at('birdmouth', -44, -28, {
    colour: { hue: -40 * share, saturation: 30 * share, brightness: -30 * share },
    with: 'head trunk',
    below: 'nearEye',
    on,
    show: beak,
  });
  // The step keeps the names apart; equal ones would overwrite each other when the pairs become
  // parts.
  return [`hotBeak${step}`, hotBeak];
});

/**
 * He reaches this at 8 and 59, one frame before the foot shows the chilli bitten, then gone.
 */
const leans = { turn: -12, dx: -6, dy: 8 };
/**
 * First and last frame must match the '70-87' given to spread, which hides the folded wings for
 * just that long.
 */
const flaps = { 70: 'folded', 72: 1, 75: 0.7, 78: 1, 81: 0.7, 84: 1, 87: 'folded' } as const;

// Until 67 the foot with the chilli stands in for nearFoot, its -104 undoing the leg's 104; at 68
// his own foot returns as the leg comes to rest.
pose('chillyeating', perched, spread('70-87', flaps), {
  frames: 98,
  under: { shadow },
  add: {
    steamA: steam(38, -20, -64, 14),
    flame: flame(71, -43, -66),
    steamB: steam(80, -36, -72, -18),
    steamC: steam(81, -4, -72, 20),
    steamD: steam(81, -22, -78, 4),
    ...Object.fromEntries(hotBeaks),
    foot: at('bird_feetcopy', -17, 46, {
      turn: -104,
      with: 'leg',
      below: 'nearLeg',
      on: '0-67',
      show: { 0: 0, 9: 1, 60: 2 },
      move: { 60: {}, 67: { turn: 70 } },
    }),
    heat: heat(-30, -28, { with: 'head trunk', below: 'farEye', move: burns }),
  },
  show: {
    ...eyes({ 0: 'down', 16: 'glad', 32: 'wide', 51: 'down', 60: 'glad', 69: 'wide', 86: 'glad' }),
    beak,
    nearFoot: { '0-67': null, 68: 0 },
  },
  move: {
    head: {
      8: leans,
      ...wags(15, 33, 3, {}, { dy: 3, turn: -2 }),
      ...wags(37, 49, 2, { turn: 3 }, { turn: -2 }),
      51: {},
      59: leans,
      66: {},
      72: { turn: 44, dx: 3, dy: -4 },
      79: { turn: 40, dx: 3, dy: -4 },
      81: { turn: -5 },
      ...wags(86, 95, 3, { turn: -5 }, { turn: 5 }),
    },
    trunk: { 66: {}, 69: { scale: [1.04, 0.93] }, 72: { scale: [0.95, 1.08] }, 86: { scale: [0.97, 1.04] }, 95: {} },
    leg: {
      0: { turn: 104 },
      8: { turn: 112 },
      15: { turn: 104 },
      51: { turn: 104 },
      59: { turn: 118 },
      67: { turn: 30 },
      68: {},
    },
  },
  hushes: ['birdEatSND'],
  scripts: {
    // Counted as he starts, not when he has finished.
    0: () => void game.birdeatCount++,
    // Sounds while he chews, and ends as he bends for the second bite.
    16: () => play('birdEat', 'birdEatSND'),
    51: () => stop('birdEatSND'),
    67: () => play('birdEat', 'birdEatSND'),
  },
  // The second sound, begun at 67, has no other stop among the scripts.
  end: () => stop('birdEatSND'),
});
