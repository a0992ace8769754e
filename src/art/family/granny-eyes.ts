/**
 * The grandmother's eyes. Each is drawn for the viewer's right; the other one is shown mirrored.
 * They look ahead, aside, or down at a child.
 */
import { at, clip, downwards, holder, inside, oval, shape } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Drawing } from '../../runtime/thing.ts';

const LASH = '#6b5560';
const SKIN = '#fbc9ad';
/**
 * Serves both as the white of the eye and as the opening the iris is seen through, so the iris
 * cannot show beyond the white. The shut outline shares its upper edge and differs below: its
 * lowest middle lies near 6.9 instead of 9.5.
 */
const open =
  'M-10.8 4.6 C-10.6 -2 -6.6 -5.4 -1 -5.4 C4.6 -5.4 8 -2 8.4 4.2 C7.6 7.8 4 9.5 -1.2 9.5 C-6.4 9.5 -10 7.8 -10.8 4.6 Z';
/** Down to where the lids meet. */
const shut = 'M-10.8 4.6 C-10.6 -2 -6.6 -5.4 -1 -5.4 C4.6 -5.4 8 -2 8.4 4.2 C5 7.6 -7 7.8 -10.8 4.6 Z';

const white = { path: open, fill: '#fffdfb' };
const brow = 'M-10.4 -1.6 C-7 -6.4 2.6 -7.4 8.4 -2.8 C3 -4 -4.8 -3.8 -10.4 -1.6 Z';
/**
 * Its lower border is the same curve as the edge below, run the other way. The edge is a separate
 * open line so that the lash colour follows the rim and not the sides and top of the skin; change
 * both curves together.
 */
const lid = { path: 'M-13 4.4 V-9 H12 V4 C6 7.4 -8 7.6 -13 4.4 Z', fill: SKIN };
const edge = { path: 'M-13 4.4 C-8 7.6 6 7.4 12 4', stroke: LASH, width: 1.5 };

/** Brown, with the window's light in it: on the same side in both eyes, though one is mirrored. */
const ball = (light: number): Drawing[] => [
  {
    path: oval(0, 0, 7),
    fill: downwards(-7, 7, '#4a2616', '#7d4524', '#c98445'),
  },
  { path: oval(0, -0.4, 4.4), fill: '#2b130c' },
  { path: oval(light, -2.6, 2.4, 2.7), fill: '#ffffff' },
  { path: oval(-1.1 * light, 3.5, 1.2), fill: 'rgba(255,255,255,0.75)' },
];

// Two sets of the same drawings, the first for the eye that is shown mirrored, the second for the
// other. They differ in the iris alone. The names follow no single pattern (Symbol59copy), so they
// are written out.
for (const [top, raised, lowered, iris, base, closing, closed] of [
  ['Symbol55', 'Symbol57', 'Symbol59', 'Symbol61', 'Symbol62', 'Symbol63', 'Symbol64'],
  ['Symbol55_1', 'Symbol57_1', 'Symbol59copy', 'Symbol61_1', 'Symbol62_1', 'Symbol63_1', 'Symbol64_1'],
] as const) {
  shape(top, { path: brow, fill: '#e9e3e8', stroke: '#a091a6', width: 0.9 });
  shape(raised, { path: 'M-13 3 V-9 H12 V3 C6 4.6 -8 4.6 -13 3 Z', fill: SKIN });
  shape(lowered, lid, edge);
  // The first set has its light at 2.3 and is mirrored when shown, which puts it at -2.3, where
  // the second set has it from the start.
  shape(iris, ...ball(iris === 'Symbol61' ? 2.3 : -2.3));
  shape(base, white, {
    path: 'M-11.4 4.6 C-11 -2.6 -6.8 -6 -1 -6 C4.8 -6 8.6 -2.6 9.2 2.8',
    stroke: LASH,
    width: 1.7,
  });
  shape(closing, white);
  shape(closed, { path: 'M-11.4 4.2 C-7 8.4 5 8.2 9 3.8', stroke: LASH, width: 1.7 });
}
/** Laughter lines beside her eye. */
shape('Symbol56', {
  path: 'M-1.6 -1.6 C-0.4 -1 0.8 -1 2 -1.4 M-1.8 1.2 C-0.8 2.2 0.4 2.8 1.6 2.8',
  stroke: '#d98b6c',
  width: 0.8,
});

/** Blinks once in its 31 frames. */
function eye(name: ClipName, [x, y]: readonly [number, number], side: 'left' | 'right'): void {
  // Picks from the first or second set. The two type parameters keep the exact clip names, which a
  // plain string would lose.
  const piece = <Left extends ClipName, Right extends ClipName>(left: Left, right: Right) =>
    side === 'left' ? left : right;
  // The blink runs open 0-4, half shut 5-6, shut 7-9, open 10-30. Brow, lid, whites, closing line
  // and mask all keep to these bounds; shift one and the others must follow, or a frame shows two
  // states of the eye or none. The iris stays on throughout, and lid and mask hide it. A step with
  // nothing but a jump puts a part back to its first place at once.
  clip(
    name,
    {
      brow: at(piece('Symbol55', 'Symbol55_1'), 0, -5.9, {
        move: {
          '5-6': { y: -4.8, skew: [0, 3.9], jump: true },
          '7-9': { x: -0.3, y: -4.6, skew: [0, 5.1], jump: true },
          10: { jump: true },
        },
      }),
      ...(side === 'right' && {
        corner: at('Symbol56', 16.3, 4, {
          move: {
            '5-6': { x: 16.1, y: 4.2, jump: true },
            '7-9': { x: 16.5, y: 6.5, jump: true },
            10: { jump: true },
          },
        }),
      }),
      ...inside('opening', {
        raised: at(piece('Symbol57', 'Symbol57_1'), -0.2, -10, { on: '0-4 10-30' }),
        lid: at(piece('Symbol59', 'Symbol59copy'), -0.1, -4.8, {
          on: '5-9',
          move: { '7-9': { x: -0.4, y: -0.9, jump: true } },
        }),
        iris: at(piece('Symbol61', 'Symbol61_1'), x, y),
      }),
      open: at(piece('Symbol62', 'Symbol62_1'), 0, 0, { on: '0-4 10-30' }),
      closing: at(piece('Symbol63', 'Symbol63_1'), 0, 0, { on: '5-6' }),
      closed: at(piece('Symbol64', 'Symbol64_1'), 0, 0, { on: '7-9' }),
    },
    { frames: 31, masks: { opening: { 0: open, 7: shut, 10: open } } },
  );
}

eye('gmeyecopy2', [-1.5, 1.5], 'left');
eye('gmeye', [-1.5, 1.5], 'right');
// Mirrored when shown, so x counts the other way: 2.6 here becomes -2.6 and goes with the -4.4 of
// the right eye, and both look to the same side. To turn her gaze, move the two with opposite
// signs.
eye('gmeyelook', [2.6, 5.5], 'left');
eye('gmeyelook2', [-4.4, 5.2], 'right');
eye('gmeyelokingdown2copy', [1.9, 6.1], 'left');
eye('gmeyeatskp2copy', [-4.6, 5.7], 'right');

// How she looks at the grandfather: open, then shut as she turns back.

shape('Dadieyebrow', {
  path: 'M-9.4 0.4 C-7.6 -5 1.6 -8.4 7.6 -4.6 C1.6 -5 -5 -2.8 -9.4 0.4 Z',
  fill: '#e9e3e8',
  stroke: '#a091a6',
  width: 0.9,
});
// One ball for both eyes: its light sits in the middle, so mirroring does not move it.
shape('gmeball', ...ball(0));
holder('xxanhmgs', at('Symbol56'));

function glance(name: ClipName, [x, y]: readonly [number, number], corner = false): void {
  // Frame 0 is held while she speaks, and 14-21 are played as she turns back. These eight frames
  // fill the time from until to the last frame: with until 41, frames 41-48 show 14-21, and at 49
  // her usual eyes return. In 1-13 and 22-44 no part is on, so a pose must not stop there.
  const seen = '0 14-21';
  clip(
    name,
    {
      brow: at('Dadieyebrow', -16.2, -5.5, {
        scale: 1.1,
        turn: 15,
        pivot: [-13.6, 5.7],
        on: seen,
        move: { 19: { turn: 3.5, jump: true }, 21: { turn: 5, jump: true } },
      }),
      ...(corner && {
        corner: at('xxanhmgs', 16.1, 4, {
          on: seen,
          move: { 19: { x: 15.5, y: 3.9, jump: true }, 21: { x: 16, y: 6.2, jump: true } },
        }),
      }),
      ...inside('opening', {
        raised: at('Symbol57', 0, -10.1, { on: '0 14-18' }),
        lid: at('Symbol59', 0, -4.7, { on: '19-21', move: { 21: { y: -0.9, jump: true } } }),
        ball: at('gmeball', x, y, { on: seen }),
      }),
      open: at('Symbol62', 0, 0, { on: '0 14-18' }),
      closing: at('Symbol63', 0, 0, { on: '19-20' }),
      closed: at('Symbol64', 0, 0, { on: '21' }),
    },
    { frames: 45, masks: { opening: { 0: open, 21: shut, 22: open } } },
  );
}

// Shown mirrored, -4.7 becomes 4.7 and agrees with the 3.7 of the other eye: she looks to the
// right.
glance('gmeyecopy', [-4.7, 1.1]);
glance('gmeyecopy3', [3.7, 0.8], true);
