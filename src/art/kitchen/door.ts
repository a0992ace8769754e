/** The kitchen's doors swing on their hinge: open in four ticks, and shut in four. */
import { type At, at, clip, type How, holder } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Clip } from '../../runtime/clip.ts';

const OPEN = 4;
const wide = (width: number) => ({ scale: [width, 1] }) as const;
const OUTSIDE: How = { on: '0-2 6-7', move: { '1 7': wide(0.75), '2 6': wide(0.25) } };
const INSIDE: How = { on: '3-5', move: { '3 5': wide(0.5), [OPEN]: {} } };

let leaves = 0;

/** What is seen of a door when it is shut, and when it is open; both hang from the same hinge. */
export function leaf(hinge: number, shut: readonly At[], open: readonly At[]): At {
  const name = `leaf ${++leaves}` as ClipName;
  const side = (called: string, things: readonly At[], how: How) => {
    const symbol = `${name}, ${called}` as ClipName;
    holder(symbol, ...things);
    return at(symbol, hinge, 0, { pivot: [hinge, 0], ...how });
  };
  clip(name, { inside: side('inside', open, INSIDE), outside: side('outside', shut, OUTSIDE) }, { stops: [0, OPEN] });
  return at(name, 0, 0, { as: 'leaf' });
}

/** Scripts for the frames on which a clip's leaf is open or shut: it swings there, unless it is there. */
const swings = (to: number) => (door: Clip) => {
  const leaf = door.find('leaf') as Clip;
  if (leaf.currentFrame !== to) leaf.playFrom(OPEN - to);
};
export const opens = swings(OPEN);
export const shuts = swings(0);
