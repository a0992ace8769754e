/** The card machine's window: a box opens, coins fall into it, and it shines. */
import { at, clip, downwards, from, holder, inside, oval, shape } from '../../library/clips.ts';
import type { Move, Times } from '../../library/place.ts';
import { play, stop } from '../../library/sounding.ts';
import { lettered } from '../../library/words.ts';
import type { Gradient } from '../../runtime/thing.ts';

holder('coin', at('_234', -4, -1, { scale: 0.244 }));
/**
 * Even corners are the points of the star, odd ones the notches between, 36 degrees apart: corner
 * 0 is "8.6 0.0", corner 1 "2.7 1.9".
 */
const corner = (n: number) => {
  const [radius, angle] = [n % 2 ? 3.3 : 8.6, (n * Math.PI) / 5];
  return `${(radius * Math.cos(angle)).toFixed(1)} ${(radius * Math.sin(angle)).toFixed(1)}`;
};
shape('glow_Star1', { path: `M${Array.from({ length: 10 }, (_, n) => corner(n)).join('L')}Z`, fill: '#ffffff' });
// Five points look the same every 72 degrees, so after 143.1 the star looks almost as it did at
// frame 0 and a repeat hardly jumps.
clip('glow_Star', { star: at('glow_Star1', 0, 0.1, { move: { 19: { turn: 143.1, dy: -0.1 } } }) }, { frames: 20 });

/** Its lower left corner lies on the origin. */
const GLASS =
  'M5 -71C50 -74 94 -74 139 -71Q143 -70 144 -66C145 -45 145 -24 143 -6Q142 -1 137 0C94 2 50 2 7 0Q2 -1 1 -6C-1 -24 -1 -45 0 -66Q1 -70 5 -71Z';

/** The golden box. */
shape(
  'Symbol2',
  {
    path: 'M-56 -15Q-59 -19 -54 -19H54Q59 -19 56 -15L50 15Q49 19 44 19H-44Q-49 19 -50 15Z',
    fill: downwards(-19, 19, '#ffe9a3', '#ffd463', '#f0a93c'),
    stroke: '#c98a2b',
    width: 2,
  },
  { path: 'M-48 -12H30', stroke: 'rgba(255,255,255,0.8)', width: 3 },
  { path: 'M0 12C-14 3 -11 -6 -5 -6C-2 -6 0 -4 0 -2C0 -4 2 -6 5 -6C11 -6 14 3 0 12Z', fill: '#f77d70' },
);

const money = lettered('+$$', 30);
shape('sctext', { path: money, stroke: '#a8662a', width: 5 }, { path: money, fill: '#ffd463' });

/**
 * Both circles share the centre, so the stops are fractions of the radius. It has to equal that of
 * the oval filled with it, or the fade ends too early or is cut off.
 */
const light = (radius: number, ...stops: Gradient['stops']): Gradient => ({
  from: [0, 0, 0],
  to: [0, 0, radius],
  stops,
});
shape('glow_Glow3', {
  path: oval(0, 0, 40),
  fill: light(40, [0, 'rgba(255,255,255,1)'], [0.4, 'rgba(255,255,255,1)'], [1, 'rgba(255,255,255,0)']),
});
// Clear up to 29 from the centre, brightest at 46.4 and clear again at 58: a ring, where the disc
// above is solid up to 16.
shape('glow_Glow4', {
  path: oval(0, 0, 58),
  fill: light(58, [0.5, 'rgba(255,255,255,0)'], [0.8, 'rgba(255,255,255,1)'], [1, 'rgba(255,255,255,0)']),
});

/** Eight sparkles fly off, one after another: when, and where to in degrees. */
const SPARKLES = [
  [0, 225],
  [0, 10],
  [2, 90],
  [2, 240],
  [4, -35],
  [4, 140],
  [6, -60],
  [7, 180],
] as const;
/**
 * Three places on a straight line from the middle, at 6, 56 and 73. As y grows downwards, 90
 * degrees is straight down: the sparkle [2, 90] is 6 below at frame 2, 56 at frame 8, and has
 * faded out 73 below at frame 14.
 */
const flight = (begin: number, towards: number): Times<Move> => {
  const angle = (towards * Math.PI) / 180;
  const to = (far: number): Move => ({ dx: far * Math.cos(angle), dy: far * Math.sin(angle) });
  return {
    [begin]: to(6),
    [begin + 6]: { ...to(56), scale: 0.62, ease: 1 },
    [begin + 12]: { ...to(73), scale: 0.5, alpha: 0 },
  };
};
// The last sparkle begins at 7 and is gone at 19, the last of the 20 frames. One that begins later
// needs a longer clip.
clip(
  'glow_Star2',
  Object.fromEntries(
    SPARKLES.map(([begin, towards], i) => [
      `star${i}`,
      at('glow_Star', 0, 0, { on: `${begin}-${begin + 12}`, move: flight(begin, towards) }),
    ]),
  ),
  { frames: 20 },
);
clip(
  'glow_Starmain',
  {
    burst: at('glow_Star2', 0, 0, { scale: 0.441, on: '2-14' }),
    disc: at('glow_Glow3', 0, 0, { scale: 0.536, on: '2-9', move: { 2: { alpha: 0 }, 5: {}, 9: { alpha: 0 } } }),
    ring: at('glow_Glow4', 0, 0, {
      scale: 0.347,
      on: '0-12',
      move: { 0: { alpha: 0 }, 2: { scale: 0.33 }, 7: { scale: 0.24 }, 12: { scale: 0.05, alpha: 0 } },
    }),
  },
  { frames: 15 },
);

/** When each coin falls, and how far beside the middle. */
const COINS = [
  [0, 0],
  [1, -9],
  [4, 7],
  [11, -4],
  [14, 3],
] as const;
// Each coin takes 12 frames, so the last, from 14 to 26, just fits into 27. Those left of the
// middle turn to the left, the others to the right. Reversed, since clips are told topmost first:
// a later coin falls in front of the earlier ones.
clip(
  'Mc_Coindrop',
  Object.fromEntries(
    COINS.map(([begin, x], i) => [
      `coin${i}`,
      at('coin', x, 0, {
        scale: [0.918, 1.6],
        on: `${begin}-${begin + 12}`,
        move: { [begin]: {}, [begin + 12]: { dy: 29.1, turn: x < 0 ? -30 : 30 } },
      }),
    ]).reverse(),
  ),
  { frames: 27 },
);

/**
 * The box squeezed and aslant, at both ends of its move: it unfolds from frame 1 to 11, stays open
 * until 37 and folds up again by 47.
 */
const shut: Move = { scale: [0.642, 0.823], skew: [0, 4.6], dx: 12 };
// Nothing is on at frame 0, where the clip waits, so it has to be played from frame 1. The sign
// stays outside the mask because it rises above the upper edge of the glass. The box is told
// before the coins and hides them as they drop in.
clip(
  'Mc_moneymachinecopy',
  {
    sign: at('sctext', 80, -80, {
      mirror: true,
      on: '11-37',
      move: {
        11: { grow: 0.81, alpha: 0 },
        16: { grow: 1.24, dx: -4, dy: -12 },
        23: { grow: 1.73, dx: -8, dy: -26, ease: 1 },
        32: { grow: 1.73, dx: -8, dy: -26 },
        37: { alpha: 0 },
      },
    }),
    ...inside('glass', {
      box: at('Symbol2', 72, -14, { on: '1-47', move: { 1: shut, 11: { ease: 1 }, 37: {}, 47: shut } }),
      glowEffect: at('glow_Starmain', 72, -40, {
        scale: 1.1,
        on: '20-49',
        shadow: { colour: 'rgba(153,255,0,1)', blur: 5 },
      }),
      coins: at('Mc_Coindrop', 62, -74, { scale: [3.6, 2.6], on: '11-36', show: from(0) }),
    }),
  },
  {
    frames: 50,
    masks: { glass: GLASS },
    stops: [0],
    scripts: { 16: () => play('moneySound', 'moneySND') },
    hushes: ['moneySND'],
    end: () => stop('moneySND'),
  },
);
