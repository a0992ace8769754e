/** The jug pours a glass of water: it lifts, tilts until the water runs out of its spout, and is put back. */
import { at, box, clip, drawing, picker, stateClip } from '../../library/clips.ts';
import type { Move, Times } from '../../library/place.ts';
import { loop, stop } from '../../library/sounding.ts';
import { glass, rim, shadow } from './water.ts';

/** It ripples. */
const ripple = (a: number, b: number) => ({
  path: `M2.6 -3Q-1.6 -3.4 ${-2 + a} 8Q${-1.2 - b} 20 ${-1.6 + b} 32Q${-1.4 - a} 44 -1.8 56H1.8Q${1.4 + b} 44 ${1.6 - a} 32Q${1.2 + a} 20 ${1.8 + b} 8Q2 2 2.6 -3Z`,
  fill: '#a5d8f3',
});
// Head and foot of the stream are the same in all four shapes and only the sides between them
// sway, so it stays joined at both ends. At height 8 the first has its left side at -2 + 0.4 =
// -1.6 and its right at 1.8 - 0.3 = 1.5.
picker('water2', 4, {
  0: drawing(0, 0, ripple(0.4, -0.3)),
  1: drawing(0, 0, ripple(-0.3, 0.4)),
  2: drawing(0, 0, ripple(0.2, 0.5)),
  3: drawing(0, 0, ripple(-0.5, -0.2)),
});

/**
 * Both the jug and the water in it take this path, so they turn as one. Frame 59 repeats 57 to
 * hold the deepest tilt.
 */
const jug: Times<Move> = {
  0: {},
  9: { x: 4, y: -28.5, turn: -15 },
  26: { x: 7, y: -23.5, turn: -50.2 },
  57: { x: 2, y: -37.1, turn: -68.4, ease: 1 },
  59: { x: 2, y: -37.1, turn: -68.4 },
  74: { y: -28.5, turn: -15 },
  84: {},
};
/** The water's level in it, its middle and its width there: it stays level while the jug turns. */
const LEVELS: Readonly<Record<number, readonly [x: number, y: number, width: number, height: number]>> = {
  0: [-6, 0.1, 1, 1],
  9: [-1.8, -30.2, 0.94, 0.9],
  18: [3.1, -25.5, 1.02, 0.7],
  26: [-0.1, -24, 1.3, 0.5],
  57: [2.3, -22.5, 1.22, 0.5],
  59: [2.3, -22.5, 1.22, 0.5],
  64: [4.2, -23, 1.18, 0.6],
  74: [-4.4, -20.7, 0.98, 0.9],
  84: [-6, 9.9, 1, 1],
};
/**
 * Makes moves of the table for the surface and for the mask that cuts the water, so the cut
 * follows the surface: frame 26 puts both at y -24. `Object.entries` gives the frames as text,
 * hence '57', which eases as the jug and the stream do.
 */
const level = (place: (at: readonly [number, number, number, number]) => Move): Times<Move> =>
  Object.fromEntries(
    Object.entries(LEVELS).map(([frame, at]) => [frame, { ...place(at), ease: frame === '57' ? 1 : 0 }]),
  );

/** Under the spout. */
const stream: Times<Move> = {
  22: { x: -48.4, y: -27, scale: [0.353, 0.06], alpha: 0, jump: true },
  26: { x: -48, y: -17.9, scale: [1, 0.82], alpha: 1 },
  57: { x: -48.4, y: -14.6, scale: [1, 0.48], alpha: 1, ease: 1 },
  59: { x: -48.4, y: -14.6, scale: [1, 0.48], alpha: 1 },
  64: { x: -51, y: -24, scale: [0.35, 0.06], alpha: 0 },
};
/** Along it, from the jug's neck. */
const LIP: Times<Move> = { 24: { alpha: 0, jump: true }, 26: {}, 57: { y: -14, ease: 1 }, 61: { y: -17, alpha: 0 } };
const shade = { pivot: [0, 0], grow: 0.76, alpha: 0.48 } as const;

// In the glass, the mask grows from 0.232 of its height to the whole between frames 26 and 57,
// about 4.9 to 21.1 up from its foot, while `top` rises from 27.8 to 11.4 with it. The pivot of
// `water` brings it to -6.1, 16.4 at rest, where water.ts has it. The sound stops on 65, just
// after the stream has faded.
clip(
  'water_juganil4',
  {
    glass,
    stream: at('water2', -48, -17.9, { on: '22-64', move: stream }),
    lip: drawing(
      -48,
      -17,
      { path: 'M13 -9Q5 -7 -1.8 2L1.6 3Q7 -4 15 -4Z', fill: '#a5d8f3' },
      { on: '24-61', move: LIP },
    ),
    jug: at('waterjug_up', 0, 2.4, { move: jug }),
    surface: at('water11', -6, 0.1, { move: level(([x, y, width, height]) => ({ x, y, scale: [width, height] })) }),
    water: at('water3', 0, 2.4, { pivot: [6.1, -14], mask: 'jug', move: jug }),
    top: at('water1', -47.6, 11.4, {
      on: '26-84',
      move: { 26: { x: -47.4, y: 27.8, scale: [0.763, 1.18], jump: true }, 57: {} },
    }),
    drink: at('_278', -61, 11, { on: '26-84', mask: 'glass' }),
    rim,
    shadow: { ...shadow, how: { on: '0-9 75-84', move: { 9: shade, 75: shade, 84: {} } } },
  },
  {
    masks: {
      jug: { path: box(-60, 0, 120, 90), move: level(([, y]) => ({ y })) },
      glass: {
        path: box(-13.8, -21.1, 27.5, 21.1),
        x: -47.6,
        y: 32.3,
        move: { 26: { scale: [0.93, 0.232] }, 57: { scale: 1 } },
      },
    },
    hushes: ['pourSND'],
    scripts: { 26: () => loop('pourSound', 'pourSND'), 65: () => stop('pourSND') },
    end: true,
  },
);

const stands = { scale: 0.906 };
/**
 * The jug's shadow, worked out to where a clip placed by `stands` would have it: -2.2 + 0.906 * 40
 * = 34.04 down.
 */
const under = at('Symbol44', 13.8 + 0.906 * shadow.x, -2.2 + 0.906 * shadow.y, stands);
// `water_jug` and `water_jug1copy` have no shadow and get `under`; the other two bring their own
// and would show it twice.
stateClip('water_animation', {
  glassempty: [at('water_jug', 13.8, -2.2, stands), under],
  pour: at('water_juganil4', 13.8, -2.2, stands),
  glassfull: at('water_juganil4copy', 13.8, -2.2, stands),
  glassgone: [at('water_jug1copy', 13.8, -2.2, stands), under],
});
