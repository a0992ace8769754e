/**
 * The cashier behind her desk: she waits, takes the card and draws it through her machine. Here she faces
 * left; on the stage she is mirrored.
 */
import { at, clip, holder, itself, picker, stateClip, swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { PictureName } from '../../library/pictures.ts';
import { pose, rig } from '../../library/pose.ts';
import { play } from '../../library/sounding.ts';
import type { Clip } from '../../runtime/clip.ts';
import { arm, reaching } from '../ninu/reach.ts';

// Both halves of her arm hang down and turn about (0, -18), her flat hand about the wrist, on its origin.
holder('doc_head01', at('_225', -40, -56, { scale: 0.752 }));
holder('doc_01_body', at('_226', -48, -84, { scale: 0.816 }));
holder('doc_01_hip', at('_232', -52, -67, { scale: 0.775 }));
holder('doc_01_arm', at('_227', -16, -39, { scale: 0.825 }));
holder('doc_01_hand1', at('_228', -13, -43, { scale: 0.766 }));
holder('hh9', at('_230', -24.3, -7.1, { scale: 0.491 }));
picker('doc_01_plam', 4, { 0: at('_229', -14, -23, { scale: 0.65 }) });

/** The payment card. */
clip('visa', { card: at('_39', -8, -5, { scale: 0.266, on: '0' }) }, { frames: 2, stops: [0] });

picker('doc_01_lips', 4, {
  0: at('_221', -9.1, -4.1, { scale: 0.324 }),
  1: at('_222', -9.3, -4.7, { scale: 0.333 }),
});

/** The hand with the card; its wrist lies on the origin. */
picker('ghand', 3, {
  1: [
    at('Bitmap1', -22.9, -4.1, { scale: 0.533 }),
    at('visa', -26, -6, { scale: 1.604, mirror: true, as: 'card' }),
    at('hh9'),
  ],
});

/** What the eyeballs are seen through, of an eye in the middle; her far eye is narrower. */
const OPEN = 'M-14.5 3C-13.5 -8.5 -6.5 -13 1 -13C9.5 -13 14 -7.5 14.5 2C13 10 7.5 14 0 14C-7.5 14 -13 9.5 -14.5 3Z';
const HALF = 'M-14.5 3C-8 -4 8 -5 14.5 2C13 10 7.5 14 0 14C-7.5 14 -13 9.5 -14.5 3Z';
const both = (path: string) =>
  [
    { x: 13.3, wide: -0.46 },
    { x: -12.9, wide: 0.41 },
  ]
    .map(({ x, wide }) =>
      path.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, a, b) => `${(x + a * wide).toFixed(1)} ${(b * 0.46).toFixed(1)}`),
    )
    .join('');

function eyes(name: ClipName, [x, y]: readonly [x: number, y: number]): void {
  const lids = (picture: PictureName, on: string, scale: number, px: number, py: number) =>
    at(picture, 0, 0, { on, scale, pivot: [px, py] });
  const ball = (middle: number) =>
    at('_219', middle + x, y, { scale: 0.59, pivot: [11.5, 11.5], on: '0-6 10-34', mask: 'lids' });
  const brow = (middle: number, mirror: boolean) =>
    at('_220', middle, -12, {
      scale: 0.457,
      pivot: [17.8, 4.5],
      mirror,
      move: { 4: { dy: 0.6, jump: true }, 10: { jump: true } },
    });
  clip(
    name,
    {
      browNear: brow(13.8, false),
      browFar: brow(-13.3, true),
      ballNear: ball(13.3),
      ballFar: ball(-12.9),
      open: lids('_216', '0-3 10-34', 0.927, 24.7, 11.2),
      half: lids('_217', '4-6', 0.928, 25.1, 11.4),
      shut: lids('_218', '7-9', 0.873, 26.2, 8.2),
    },
    { frames: 35, masks: { lids: { 0: both(OPEN), 4: both(HALF), 10: both(OPEN) } } },
  );
}
eyes('doc_01_eye', [-0.9, 0.5]);
eyes('doc_01_eyecopy', [-3, 3.6]);

/** Large enough for a grown-up beside the grandmother. */
const scale = 1.25;
const shoulder = [67.3, 158] as const;
const elbow = [40.3, 198] as const;
const wrist = [-3.3, 208.9] as const;
const parts = {
  mouth: at('doc_01_lips', 82.8, 121.8, { scale, show: 1 }),
  eyes: at('doc_01_eye', 83.4, 96, { scale }),
  palm: at('doc_01_plam', 86, 214, { scale, pivot: [0.2, -7.3], turn: 84, show: 0 }),
  restingForearm: at('doc_01_hand1', 128.5, 206, { scale, pivot: [0, -18], turn: 78 }),
  restingArm: at('doc_01_arm', 116.8, 159.2, { scale, pivot: [0, -18], turn: -14 }),
  hand: at('hh9', ...wrist, { scale, turn: -4 }),
  forearm: at('doc_01_hand1', ...elbow, { scale, pivot: [0, -18], turn: 76 }),
  desk: at('Bitmap14', -209, 87, { stretches: true }),
  head: at('doc_head01', 92.6, 131.6, { scale, pivot: [-1.3, 34.2] }),
  body: at('doc_01_body', 92.6, 131.6, { scale, pivot: [1.5, -51.5] }),
  // Any wider than the desk is drawn, they would peep out beside it.
  hips: at('doc_01_hip', 92.6, 131.6, { scale, pivot: [3.8, -109.5], stretches: true }),
  arm: at('doc_01_arm', ...shoulder, { scale, pivot: [0, -18], turn: 34 }),
};
const cashier = rig(
  parts,
  {
    /** About the neck. */
    face: { about: [92.6, 131.6], parts: ['mouth', 'eyes', 'head'] },
    /** The arm that reaches for the card: about the elbow, and all of it about the shoulder. */
    lower: { about: elbow, parts: ['hand', 'forearm'] },
    whole: { about: shoulder, parts: ['hand', 'forearm', 'arm'] },
    /** All of her, about the hips behind the desk. */
    lean: { about: [92.6, 290], parts: (Object.keys(parts) as (keyof typeof parts)[]).filter(part => part !== 'desk') },
  },
  { eyes: ['eyes'] },
);

/** Her reaching hand goes to these points. */
function handTo(points: Parameters<typeof reaching>[1]) {
  const { whole, fore } = reaching(arm({ shoulder, elbow, wrist }), points);
  return { whole, lower: fore };
}

pose('doc_normal', cashier, {
  frames: 29,
  move: { face: { 14: { turn: -2.2, dy: 0.8 }, 28: {} }, lean: { 14: { turn: -0.6 }, 28: {} } },
});

/** She has the card, draws it through the slot, and the machine counts the money. */
pose('doc_normaltakecard', cashier, {
  frames: 31,
  show: {
    eyes: { 0: swap('doc_01_eyecopy', 0), 30: itself },
    mouth: { 0: 0, 30: 1 },
    hand: { 0: swap('ghand', 1), 30: itself },
  },
  add: { money: at('Mc_moneymachinecopy', -182, 184, { stretches: true, below: 'hand' }) },
  move: {
    face: { 0: { turn: 3 }, 8: { turn: -6, ease: 1 }, 14: { turn: -6 }, 22: { turn: -3 }, 30: {} },
    lean: { 8: { turn: -4, ease: 1 }, 22: { turn: -4 }, 30: {} },
    ...handTo({ 0: [2, 168], 8: [0, 188], 14: [-12, 196], 22: [-28, 198], 30: null }),
  },
  scripts: {
    14: () => play('cardSound'),
    22: cashier => (cashier.find('money') as Clip).playFrom(1),
  },
  stops: [30],
});

const place = { scale: 0.903, mirror: true, pivot: [102.5, 257.9] } as const;
stateClip(
  'girl_001copy',
  { normal: 'doc_normal', cardswap: at('doc_normaltakecard', 0, 0, { ...place, as: 'lady' }) },
  {
    at: { x: 0, y: 0, ...place },
    over: { ladyhit: at('hit', 9.4, -134.4, { scale: [0.271, 0.363], pivot: [-0.2, -0.1] }) },
  },
);
