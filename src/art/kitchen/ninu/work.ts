/** Ninu bent over her work at the table: what she looks at lies under her hands. */
import { at, but, drawing, swap } from '../../../library/clips.ts';
import type { Show, Times } from '../../../library/place.ts';
import type { Front } from '../../ninu/front.ts';
import { beside, bowl, table } from '../worktable.ts';

/** The hand on the left at the edge of the table, behind which it is hidden when the scene's own table is back. */
export const EDGE = [-58, 88] as const;
/** On the rim of the bowl. */
export const RIM = [-52, 123] as const;

/** She bows her head. */
export const looksDown = {
  show: { eyes: swap('NIeyedown') },
  rest: { eyes: { dy: 8 }, mouth: { dy: 5 }, face: { dy: 2 } },
} as const satisfies Front;

const tip = {
  path: 'M-5 -1.5C-5.5 5 -3 8.5 0.5 8.5C4.5 8.5 6.5 4 5 -4.5',
  fill: '#ff8d84',
  stroke: '#b9584c',
  width: 1.6,
};
/** The tip of her tongue in the corner of her mouth: so hard is the work. */
export const tongue = (frames: string) => {
  const [first = 0, last = 0] = frames.split('-').map(Number);
  const wags = Array.from({ length: Math.floor((last - first) / 6) }, (_, i) => [
    first + 6 * i,
    { turn: i % 2 ? -10 : 8 },
  ]);
  return drawing(9, 5, tip, { with: 'head body', on: frames, move: Object.fromEntries(wags) });
};
/** Her tongue goes once over her lips, from frame `from` on. */
export const licks = (from: number, frames: number, [x, y] = [-10, 0]) =>
  drawing(x, y, tip, {
    with: 'head body',
    on: `${from}-${from + frames}`,
    move: { [from]: { turn: 20 }, [from + frames / 2]: { dx: 10, dy: 3 }, [from + frames]: { dx: 20, turn: -20 } },
  });

const { x, y } = beside(bowl);
const top = beside(table);
/** Over table and bowl of her own. What lies below `handL` falls in behind the rim. */
export const atTheBowl = (shows?: Times<Show>) =>
  ({
    ...looksDown,
    add: {
      rim: at('bfff', x + 0.1, y + 9, { scale: 1.112, below: 'handL' }),
      inbowl: at('Mc_bowl', x, y, { below: 'handR', ...(shows && { show: shows }) }),
      table: but(top, { below: 'face' }),
    },
  }) satisfies Front;
