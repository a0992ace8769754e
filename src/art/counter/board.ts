/** The cutting board, and what lies on it. */
import { type At, at, box, clip, drawing, holder, middle, on, picker, unseen } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';

holder('cdis', at('_272', -120, -43));

/**
 * The two clips below share this place. The fading board lands on it exactly: -3 and -120 make
 * -123, -6 and -43 make -49, so nothing jumps when one replaces the other.
 */
const wood = at('_272', -123, -49);
const shadow = middle('_253', 3, 17, { scale: [4.3, 2.5] });
// It rests on frame 0; `fades` swaps in the clip that fades, without the shadow.
clip(
  'cuttingboardd',
  { ...on('0', { wood, shadow }), ...on('1', { fades: at('cboardis', -3, -6) }) },
  { frames: 2, labels: { fades: 1 }, stops: [0] },
);
// The board is gone by frame 14, and the clip stops on the empty frame 15, so it doesn't start
// over.
clip('cboardis', { board: at('cdis', 0, 0, { on: '0-14', move: { 14: { alpha: 0 } } }) }, { frames: 16, stops: [15] });
clip(
  'cuttingboarddcopyfgrffb',
  { ...on('0', { wood }), ...on('1', { board: at('cdis', -3, -6) }) },
  { frames: 2, stops: [0] },
);

/** A fruit takes taps round about, too; an empty board does on all its middle. */
const area = drawing(0, 0, { path: box(-39, -32, 81.8, 49.7), fill: unseen });
const wide = drawing(0, 0, { path: box(-64.4, -43.5, 132.7, 72.9), fill: unseen });
const lies = (fruit: ClipName, show: number): At[] => [area, at(fruit, 0.2, -1.3, { scale: 0.858, show })];
// Labels are frame numbers here, so they must move along with the pictures: `cutkiwi` is 4, where
// the kiwi starts at its frame 16, and `kiwi` is 9, where it starts at 0.
picker(
  'Symbol88',
  13,
  {
    0: lies('starshapewtrm', 16),
    2: lies('starshaperock', 16),
    4: lies('starshapekiwi', 16),
    6: lies('starshapeapple', 16),
    8: lies('starshapeapple', 0),
    9: lies('starshapekiwi', 0),
    10: lies('starshapewtrm', 0),
    11: lies('starshaperock', 0),
    '1 3 5 12': wide,
    7: area,
  },
  {
    labels: {
      cutwatermelon: 0,
      cutrockmelon: 2,
      cutkiwi: 4,
      cutapple: 6,
      apple: 8,
      kiwi: 9,
      watermelon: 10,
      rockmelon: 11,
      blank: 12,
    },
    stops: [0],
  },
);
