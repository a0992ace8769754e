/** The fruit stall: four wooden tiers under a striped awning. */
import { type At, box, downwards, drawing } from '../../library/clips.ts';

/** Where fruit stands on each tier. */
export const TIERS = [-41, 1, 37, 71] as const;
/**
 * The back wall runs from TOP to FLOOR and HALF to each side of the middle, so it is 182 wide and
 * 185 high.
 */
const [TOP, FLOOR, HALF] = [-92, 93, 91];

const wood = (top: number, bottom: number) => downwards(top, bottom, '#f6dcb4', '#e3ba88');
const LINE = '#b98a5c';

/** Stripes with round ends, from the middle outwards a little slanted. */
function stripes(which: 0 | 1): string {
  const [count, top, hem, wide, narrow] = [11, -126, -95, 99, 92];
  let path = '';
  // Goes in steps of two: 0 gives the six stripes 0, 2 to 10 with both outer ones, and 1 the five
  // between them, so the two colours never share a stripe.
  for (let i = which; i < count; i += 2) {
    // Divides the width evenly: at the hem stripe 0 runs from -99 to -81, at the top only from -92
    // to about -75.3, hence the slant.
    const across = (n: number, half: number) => -half + (2 * half * n) / count;
    const [left, right] = [across(i, wide), across(i + 1, wide)];
    path += `M${across(i, narrow)} ${top}H${across(i + 1, narrow)}L${right} ${hem}`;
    path += `Q${right} ${hem + 10} ${(left + right) / 2} ${hem + 10}Q${left} ${hem + 10} ${left} ${hem}Z`;
  }
  return path;
}

export const awning: At = drawing(
  0,
  0,
  { path: stripes(0), fill: downwards(-126, -85, '#ff9c8b', '#f2766c'), stroke: '#cf5a58', width: 1 },
  { path: stripes(1), fill: downwards(-126, -85, '#fffdf7', '#fbe6cf'), stroke: '#dcb793', width: 1 },
  { path: box(-94, -128, 188, 6), fill: '#e9bf8f', stroke: LINE, width: 1 },
  { tappable: false },
);

const board = (y: number) => box(-HALF - 2, y - 2, 2 * HALF + 4, 8);
/**
 * The boards come last, over the wall and the wooden front that fills 71 to 93.
 */
export const stall: At = drawing(
  0,
  0,
  {
    path: box(-HALF, TOP, 2 * HALF, FLOOR - TOP),
    fill: downwards(TOP, FLOOR, '#d9e8d6', '#eef5e6'),
    stroke: LINE,
    width: 1,
  },
  { path: box(-HALF, TIERS[3], 2 * HALF, FLOOR - TIERS[3]), fill: wood(TIERS[3], FLOOR), stroke: LINE, width: 1 },
  ...TIERS.map(y => ({ path: board(y), fill: wood(y, y + 6), stroke: LINE, width: 1 })),
);
