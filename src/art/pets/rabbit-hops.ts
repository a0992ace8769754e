/** The rabbit hops in, jumps for Ninu, and hops to the crib. */
import { at, clip, from, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { play, stop } from '../../library/sounding.ts';
import { rabbit } from './rabbit.ts';

/** The ears come after the head. */
const flap = { 5: { turn: 8 }, 9: { turn: 32 }, 13: { turn: 18 }, 18: { turn: -14 }, 22: { turn: 14 }, 27: {} };

/** One hop on the spot; the clips that show it move the rabbit along. */
pose('Mc_rabbit_cyclejumpset', rabbit, {
  frames: 30,
  add: {
    nearArm: at('Mc_rabbit_arm', -3, 46, { on: '0-15 22-29', with: 'near all', below: 'body' }),
    farArm: at('Mc_rabbit_arm', -27, 46, { on: '9-15', with: 'far all', below: 'farFront' }),
  },
  under: {
    shadow: at('shadow1', 13.4, 77.3, {
      scale: [1.073, 1.318],
      turn: -4,
      move: {
        5: { scale: [0.87, 1.07], x: 5.9, alpha: 0.699 },
        13: { scale: [0.7, 0.87], x: 17, alpha: 0.391 },
        22: { scale: [0.96, 1.18], x: 5.9, alpha: 0.801 },
        27: {},
      },
    }),
  },
  show: {
    eyes: swap('Mc_Rabbit_eyesbottum'),
    mouth: 2,
    nearFront: { 0: 0, '9-15': 1 },
    farFront: { 0: 0, '9-15': 1 },
    nearHind: { 0: 0, '9-12': 2 },
    farHind: { 0: 0, '9-12': 2 },
  },
  move: {
    // It gathers itself, stretches into the air, and lands softly.
    all: {
      3: { dy: 5, scale: [1.05, 0.89] },
      5: { dy: -11, scale: [0.97, 1.06], turn: 5 },
      9: { dy: -92, turn: 14 },
      13: { dy: -99, turn: 2 },
      18: { dy: -72, turn: -11 },
      22: { dy: 6, scale: [1.07, 0.88] },
      25: { dy: -2, scale: [0.99, 1.03] },
      27: {},
    },
    head: { 3: { turn: -5, dy: 3 }, 9: { turn: -4 }, 18: { turn: 8 }, 22: { turn: -6, dy: 3 }, 27: {} },
    nearEar: flap,
    farEar: flap,
    near: { 5: {}, 9: { turn: 62 }, 13: { turn: 56 }, 16: { turn: 30 }, 22: {} },
    far: { 5: {}, 9: { turn: 66 }, 13: { turn: 60 }, 16: { turn: 18 }, 22: {} },
    nearFront: { 9: { x: -9.6, y: 70.6, turn: -74, jump: true }, 16: { jump: true } },
    farFront: { 9: { x: -33.6, y: 70.6, turn: -84, jump: true }, 16: { jump: true } },
  },
});

const hop = 'Mc_rabbit_cyclejumpset';
/** The last hop is as high as the others in half the time: every second frame of it. */
const quickly = Object.fromEntries(Array.from({ length: 8 }, (_, i) => [23 + i, 6 + 2 * i]));
clip(
  'Mc_Rabbitjumplefttoright',
  {
    rabbit: at(hop, -636.7, 52.4, {
      // Its way is as long as the stage is wide.
      stretches: false,
      scale: 0.84,
      mirror: true,
      on: '0-38',
      show: { 0: from(9), 13: from(22), 18: from(0), ...quickly, 31: from(22) },
      move: {
        '13-23': { x: -259.5, y: 10.8, scale: 0.8 },
        31: { x: -0.2, y: 4.7, scale: 0.8 },
      },
    }),
  },
  {
    frames: 40,
    scripts: { 23: () => play('jumpSound', 'jumpSND') },
    end: () => stop('jumpSND'),
  },
);

clip(
  'Mc_Rabbitpickcrown',
  {
    rabbit: at(hop, -0.2, 4.7, {
      scale: 0.8,
      mirror: true,
      on: '0-30',
      show: from(0),
      move: { 5: {}, 22: { x: 14.1, y: -108.6, scale: 0.65 } },
    }),
  },
  {
    frames: 32,
    scripts: { 5: () => play('jumpSound', 'jumpSND') },
    end: () => stop('jumpSND'),
  },
);

const swing = { 4: { turn: 8 }, 8: { turn: 32 }, 10: { turn: 6 }, 13: { turn: -24 }, 16: {} };

/** Three jumps for Ninu, each with its sound. */
pose('Mc_rabbit_jump', rabbit, {
  frames: 17,
  under: {
    shadow: at('shadow1', 12.1, 77.3, {
      scale: [1.073, 1.318],
      turn: -4,
      move: { 10: { x: 13.4, scale: [0.77, 0.95], alpha: 0.5 }, 16: {} },
    }),
  },
  show: {
    mouth: { 0: 2, 4: 0, 16: 2 },
    nearHind: { 0: 0, '8-12': 2 },
    farHind: { 0: 0, '8-12': 2 },
  },
  move: {
    all: {
      4: { dy: 5, scale: [1.05, 0.91] },
      8: { dy: -92, scale: [0.94, 1.13] },
      10: { dy: -130 },
      13: { dy: 5, scale: [1.05, 0.91], ease: -1 },
      16: {},
    },
    near: { 4: {}, 10: { turn: 24 }, 13: {} },
    far: { 4: {}, 10: { turn: 14 }, 13: {} },
    head: { 4: { turn: -4 }, 8: { turn: 5 }, 13: { turn: -5 }, 16: {} },
    nearEar: swing,
    farEar: swing,
  },
  scripts: { 8: () => play('jumpSound', 'jumpSND'), 16: () => stop('jumpSND') },
  times: [3, 'jumpCount'],
  end: true,
});
