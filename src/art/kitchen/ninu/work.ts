/** Ninu bent over her work at the table: what she looks at lies under her hands. */
import { level3 } from '../../../game/story.ts';
import { at, swap } from '../../../library/clips.ts';
import type { Show, Times } from '../../../library/place.ts';
import type { Front } from '../../ninu/front.ts';
import { beside, bowl, table } from '../worktable.ts';

/** Her hands behind the edge of the table: below it they are hidden as soon as the scene's own table is back. */
export const EDGE = { left: [-58, 88], right: [58, 88] } as const;

/** She bows her head. */
export const looksDown = {
  show: { eyes: swap('NIeyedown') },
  rest: { eyes: { dy: 8 }, mouth: { dy: 5 }, face: { dy: 2 } },
} as const satisfies Front;

const { x, y } = beside(bowl);
const top = beside(table);
/** Over table and bowl of her own. What lies below her left hand falls in behind the rim. */
export const atTheBowl = (shows?: Times<Show>) =>
  ({
    ...looksDown,
    add: {
      rim: at('bfff', x, y + 9, { scale: 1.112, below: 'handL' }),
      inbowl: at('Mc_bowl', x, y, { below: 'handR', ...(shows && { show: shows }) }),
      table: { ...top, how: { ...top.how, below: 'face' } },
    },
  }) satisfies Front;

export function backAtTheTable(): void {
  level3.show('bowl1');
  level3.show('table1');
}
