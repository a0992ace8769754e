/** Under and around the goods: lace and shadows for boards, little crates, and the fruit stall with its awning. */
import { type At, box, downwards, drawing, oval } from '../../library/clips.ts';

const EDGE = '#b98a5c';
const wood = (top: number, bottom: number) => downwards(top, bottom, '#f8e2bf', '#e2b988');
const range = (count: number) => Array.from({ length: count }, (_, i) => i);

/** What stands on boards of these heights darkens them, from end to end. */
export function shadows(heights: readonly number[], half: number): At {
  const path = heights.map(y => oval(0, y - 0.5, half, 2.4)).join('');
  return drawing(0, 0, { path, fill: 'rgba(96,52,40,0.18)' });
}

/** Paper lace hangs from the boards on which goods stand at these heights. */
export function lace(heights: readonly number[]): At {
  const path = heights.map(y => `M-68 ${y + 5}${'q4 7 8 0'.repeat(17)}Z`).join('');
  return drawing(0, 0, { path, fill: '#fffaf2', stroke: 'rgba(150,90,70,0.3)', width: 0.5 });
}

/** The front of a crate, with what stands in it behind; the middle of its foot lies on x, y. */
export const crate = (x: number, y: number, light: string, dark: string, edge: string): At =>
  drawing(
    x,
    y,
    {
      path: 'M-29 -14H29L27 -1Q27 0 26 0H-26Q-27 0 -27 -1Z',
      fill: downwards(-14, 0, light, dark),
      stroke: edge,
      width: 1,
    },
    { path: box(-26, -12.4, 48, 1), fill: 'rgba(255,255,255,0.55)' },
  );

// The fruit stall

/** Where fruit stands on each tier. */
export const TIERS = [-41, 1, 37, 71] as const;
const [TOP, FLOOR, HALF] = [-92, 93, 91];

/** Every other stripe, a little slanted, with a round end. */
function stripes(first: 0 | 1): string {
  const [count, top, hem, wide, narrow] = [11, -126, -95, 99, 92];
  const across = (n: number, half: number) => -half + (2 * half * n) / count;
  return range(count)
    .filter(i => i % 2 === first)
    .map(i => {
      const [left, right] = [across(i, wide), across(i + 1, wide)];
      const middle = (left + right) / 2;
      return `M${across(i, narrow)} ${top}H${across(i + 1, narrow)}L${right} ${hem}Q${right} ${hem + 10} ${middle} ${hem + 10}Q${left} ${hem + 10} ${left} ${hem}Z`;
    })
    .join('');
}

export const awning: At = drawing(
  0,
  0,
  { path: stripes(0), fill: downwards(-126, -85, '#ffb3ab', '#f58b85'), stroke: '#d1716f', width: 1 },
  { path: stripes(1), fill: downwards(-126, -85, '#fffdf7', '#fbe6cf'), stroke: '#dcb793', width: 1 },
);

/** Paper grass: blades that hang over the front of a tier, or stand up behind the fruit. */
function grass(y: number, long: number): string {
  const count = 40;
  const step = (2 * HALF) / count;
  const blades = range(count).map(i => {
    const tip = long * (0.7 + ((i * 7) % 5) * 0.12);
    return `q${step * 0.2} ${tip * 0.6} ${step * (0.3 + ((i * 3) % 4) * 0.14)} ${tip}L${-HALF + (i + 1) * step} ${y}`;
  });
  return `M${-HALF} ${y}${blades.join('')}Z`;
}

const tier = (y: number) => [
  { path: grass(y - 3, -6), fill: '#b9dc95' },
  { path: box(-HALF - 2, y - 4, 2 * HALF + 4, 6), fill: '#fbeacb', stroke: EDGE, width: 0.8 },
  { path: box(-HALF - 4, y + 1, 2 * HALF + 8, 8), fill: wood(y + 1, y + 9), stroke: EDGE, width: 1 },
  { path: grass(y + 1, 6), fill: downwards(y, y + 7, '#b4da8c', '#93c766') },
];

export const stall: At = drawing(
  0,
  0,
  {
    path: box(-HALF, TOP, 2 * HALF, FLOOR - TOP),
    fill: downwards(TOP, FLOOR, '#f6d3ca', '#fdeae3'),
    stroke: EDGE,
    width: 1,
  },
  { path: box(-HALF, TOP, 2 * HALF, 14), fill: downwards(TOP, TOP + 14, 'rgba(150,70,60,0.3)', 'rgba(150,70,60,0)') },
  { path: box(-HALF, TIERS[3], 2 * HALF, FLOOR - TIERS[3]), fill: wood(TIERS[3], FLOOR), stroke: EDGE, width: 1 },
  { path: [-61, -30, 0, 30, 61].map(x => box(x, TIERS[3] + 9, 0.6, 14)).join(''), fill: 'rgba(140,90,50,0.5)' },
  ...TIERS.flatMap(tier),
);
