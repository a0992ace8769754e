/** Pogo: perched, flying in to Ninu's hand, and off to the crib. */
import { at, clip, from, loopFrom, stateClip, swap } from '../../library/clips.ts';
import type { Move, Times } from '../../library/place.ts';
import { figure, pose, rig } from '../../library/pose.ts';
import { SHOULDER, spread } from './pogo-parts.ts';

export const perched = rig(
  {
    nearEye: at('birdeyecopy2', -22.7, -45.3),
    beak: at('birdmouth', -44, -28, { show: 8 }),
    nearLeg: at('bird_leg', -17, 26),
    wing: at('bird_wing', -9, -10),
    farEye: at('birdeyeleftcopy', -46.6, -46, { scale: [0.67, 0.94] }),
    face: at('birdface', -22, -25),
    body: at('birdbody', -8, -8),
    tail: at('birdtail', 12, 2),
    farWing: at('bird_wing', -3, -10, { scale: 0.94 }),
    nearFoot: at('bird_feet', -17, 26),
    farLeg: at('bird_leg', 0, 27, { scale: 0.81, turn: 6 }),
    farFoot: at('bird_feet', 0, 27, { scale: 0.81, turn: 6 }),
  },
  {
    head: { about: [-14, -16], parts: ['nearEye', 'beak', 'farEye', 'face'] },
    leg: { about: [-17, 26], parts: ['nearLeg', 'nearFoot'] },
    /** All that his legs carry. */
    trunk: {
      about: [-8, 28],
      parts: ['nearEye', 'beak', 'wing', 'farEye', 'face', 'body', 'tail', 'farWing'],
    },
  },
);

/** One breath: it lifts him until `peak`, quickly at first, and lets him down until `last`. */
export function breathing(peak: number, last: number) {
  const lifts = Array.from({ length: last + 1 }, (_, frame) =>
    frame <= peak ? 1 - (1 - frame / peak) ** 3 : (1 - (frame - peak) / (last - peak)) ** 2,
  );
  /** A part that turns and stretches with it, at most by these amounts. */
  const part = ({ turn = 0, dx = 0, dy = 0, wide = 1, tall = 1 }, size = 1): Times<Move> => {
    const stretch = (most: number, lift: number) => size * (1 + (most - 1) * lift);
    return Object.fromEntries(
      lifts.map((lift, frame) => [
        frame,
        { turn: turn * lift, dx: dx * lift, dy: dy * lift, scale: [stretch(wide, lift), stretch(tall, lift)] as const },
      ]),
    );
  };
  return {
    frames: last + 1,
    move: {
      head: part({ turn: 7.5, dx: 1, dy: -2 }),
      beak: part({ turn: 2.5 }),
      body: part({ turn: 1, wide: 0.98, tall: 1.02 }),
      tail: part({ turn: 3.4 }),
      wing: part({ turn: 3.1, tall: 1.04 }),
      farWing: part({ turn: -2, tall: 1.04 }, 0.94),
      nearLeg: part({ turn: 1 }),
      farLeg: part({ tall: 1.06 }, 0.81),
    },
  };
}
pose('parrotnormal', perched, breathing(14, 25));
pose('sobbingtodogcopy', perched, breathing(14, 25), {
  show: { nearEye: swap('birdeyesobbingcopy'), farEye: swap('birdeyeleftsobbingcopy') },
});

/** In the air, his wings spread. When he takes off or lands on the spot, his parts glide over. */
export const aloft = rig(
  {
    wide: at('Wingsofparrot_fly', 2.5, -11.4, { scale: 0.45, pivot: SHOULDER }),
    beak: at('birdmouth', -60.6, -19.1, { turn: 2, show: 6 }),
    nearEye: at('birdeyecopy2', -38.7, -35.7, { turn: 2 }),
    leg: at('bird_leg', 25.6, 9.2, { scale: 0.9, turn: -102 }),
    farEye: at('birdeyeleftcopy', -62.6, -37.3, { scale: [0.67, 0.94] }),
    face: at('birdface', -38.7, -15.4, { turn: 2 }),
    body: at('birdbody', -2.7, -9.2, { scale: [1.08, 0.9], turn: -36 }),
    tail: at('birdtail', 23.9, -17.8, { turn: -28 }),
    farWide: at('Wingsofparrot_fly', -13.3, -25.8, { scale: 0.37, pivot: SHOULDER, mirror: true }),
    foot: at('bird_feet', 25.6, 9.2, { scale: 0.9, turn: -102 }),
    farLeg: at('bird_leg', 31.1, -2.8, { scale: 0.81, turn: -102 }),
    farFoot: at('bird_feet', 31.1, -2.8, { scale: 0.81, turn: -102 }),
  },
  {
    head: { about: [-24, -12], parts: ['beak', 'nearEye', 'farEye', 'face'] },
    legs: { about: [20, 4], parts: ['leg', 'foot', 'farLeg', 'farFoot'] },
  },
  perched.of,
);

/**
 * One beat of his wings: they carry him up, most on the fourth frame. The clips that show it move him along.
 * His eyes stay open: they would twitch if they began to blink with each beat.
 */
pose('birdtodog_step01_1', aloft, {
  frames: 8,
  show: { nearEye: 0, farEye: 0 },
  rest: { wide: { turn: -62 }, farWide: { turn: 78 } },
  move: {
    wide: { 1: { turn: -10 }, 3: { turn: 92 }, 4: { turn: 84 }, 6: { turn: 8 }, 7: {} },
    farWide: { 1: { turn: 6 }, 3: { turn: -70 }, 4: { turn: -62 }, 6: { turn: -6 }, 7: {} },
    head: { 3: { turn: 4, dy: -8 }, 6: {}, 7: {} },
    body: { 3: { scale: [0.97, 0.98], dy: -5 }, 6: {}, 7: {} },
    tail: { 3: { turn: 9, dy: -4 }, 6: {}, 7: {} },
    legs: { 3: { turn: 12, dy: -4 }, 6: {}, 7: {} },
  },
});

/** Seen from the front: mirrored, he looks the same. */
const FRONT: Record<keyof typeof aloft.parts, Move> = {
  face: { x: 5, y: -17.9, turn: -24 },
  nearEye: { x: 10.5, y: -34, scale: [0.9, 0.97], turn: -2 },
  farEye: { x: -16.5, y: -34, scale: [0.9, 0.97] },
  beak: { x: -3, y: -15, turn: -42 },
  body: { x: -3, y: -6, scale: [1, 0.95], turn: -12 },
  tail: { x: -16, y: -10, scale: [0.4, 1] },
  leg: { x: 7, y: 24, turn: 92 },
  foot: { x: 7, y: 24, turn: 92 },
  farLeg: { x: -13, y: 24, scale: 0.9, turn: 92 },
  farFoot: { x: -13, y: 24, scale: 0.9, turn: 92 },
  wide: { x: 23, y: -14, scale: 0.41, turn: 62 },
  farWide: { x: -29, y: -14, scale: 0.41, turn: -78 },
};
/** He turns round with one beat of his wings, and looks at us meanwhile. The clips that show it mirror him on frame 4. */
export const turns = figure(aloft, {
  frames: 8,
  show: { nearEye: 0, farEye: 0 },
  back: ['legs'],
  rest: { wide: { turn: -62 }, farWide: { turn: 78 } },
  move: Object.fromEntries(Object.entries(FRONT).map(([part, front]) => [part, { 0: {}, '3-4': front, 7: {} }])),
});

/** He brakes with his wings, sinks down on his feet and folds them. */
export const lands = figure(
  perched,
  spread('0-14', { 0: -0.6, 2: 1, 4: -0.6, 6: 1, 8: -0.6, 10: 0.8, 12: -0.5, 14: 'folded' }),
  {
    frames: 17,
    move: {
      trunk: { 0: {}, 4: { turn: 10 }, 8: { turn: 10 }, 13: { turn: 4 }, 15: { scale: [1.04, 0.93] }, 16: {} },
      leg: { 0: { turn: 20 }, 13: { turn: 10 }, 14: {} },
    },
  },
);

const inTheAir = { scale: 0.932, turn: -4.3, pivot: [-22.6, -3.8] } as const;

clip(
  'birdflytoin1',
  {
    pogo: at('birdtodog_step01_1', -41.7, -79.6, {
      ...inTheAir,
      // On his way he keeps his shape about a line that is Ninu's own middle when he sits on her hand.
      stretches: false,
      axis: -170,
      on: '0-46',
      show: { 0: loopFrom(0), 38: swap(lands, from(6)) },
      move: { 46: { x: -833.3, y: 186.7 } },
    }),
  },
  { frames: 48, moments: { 24: 'nears' }, end: true },
);

clip(
  'birdflyto_Near_Remy',
  {
    pogo: at('birdtodog_step01_1', -115.8, -33.7, {
      ...inTheAir,
      on: '0-48',
      show: {
        0: loopFrom(0),
        1: swap(turns, from(0)),
        9: loopFrom(1),
        23: swap(turns, from(0)),
        31: loopFrom(1),
        38: swap(lands, from(6)),
      },
      // Up from her hand, out to the window, round, and down on the crib. He looks where he flies.
      move: {
        0: { turn: 20 },
        4: { x: -88, y: -84, turn: 4.3 },
        5: { x: -49, y: -96, mirror: true, turn: 4.3, jump: true },
        9: { x: -44, y: -134, mirror: true, turn: 18 },
        13: { x: -26, y: -182, mirror: true, turn: 20 },
        20: { x: -6, y: -280, mirror: true, turn: 24 },
        26: { x: -6, y: -362, mirror: true, turn: 4.3 },
        27: { x: -44, y: -375, turn: 4.3, jump: true },
        31: { x: -50, y: -415, turn: -8 },
        '37-38': { x: -116, y: -452, turn: 2 },
        46: { x: -208.4, y: -366.5, turn: -0.4, scale: 0.988 },
      },
    }),
  },
  { frames: 50, end: true },
);

stateClip(
  'pdtand',
  {
    normal: 'parrotnormal',
    '#1': 'sobbingtodogcopy',
    comein: at('birdflytoin1', 56.6, 50),
    gocrib: at('birdflyto_Near_Remy', 56.6, 50),
    blank: null,
  },
  { at: { x: -32.1, y: 13, pivot: [-0.1, -0.1] } },
);
