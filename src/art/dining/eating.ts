/**
 * How Ninu eats: she bends to each bite, her cheeks fill, she chews with her eyes shut, and swallows.
 *
 *   pose('NI_eatquince', front, eats([0, 9, 15, 46], [46, 55, 61, 92]), { … })
 */
import { at, from, itself, swap } from '../../library/clips.ts';
import type { Move, Show, Times } from '../../library/place.ts';
import { glad } from '../ninu/eyes.ts';
import type { Front } from '../ninu/front.ts';

/** On which frames food is on its way, bitten off, chewed, and gone. */
type Bite = readonly [lift: number, bite: number, chew: number, gone: number];

/** As long as she chews on something. */
const BEAT = 5;

export function eats(...bites: readonly Bite[]) {
  const eyes: Record<number, Show> = {};
  const mouth: Record<number, Show> = {};
  const head: Record<number, Move> = {};
  const body: Record<number, Move> = {};
  const empty = { grow: 0.6, alpha: 0 };
  const left: Record<number, Move> = { 0: empty };
  const right: Record<number, Move> = { 0: empty };
  for (const [lift, bite, chew, gone] of bites) {
    const swallows = gone - 8;
    eyes[lift] = swap('NIeyedown', 0);
    eyes[bite] = swap('NIeyedown', from(2));
    eyes[chew] = swap(glad);
    eyes[swallows] = itself;
    mouth[lift] = 7;
    mouth[bite] = 2;
    head[lift] = {};
    head[bite] = { turn: 7.2, dx: -4, dy: 5 };
    head[chew] = {};
    body[lift] = {};
    body[bite] = { dy: -1.5 };
    left[bite] = right[bite] = empty;
    left[bite + 3] = right[bite + 3] = { grow: 0.9 };
    // From one cheek to the other.
    for (let frame = chew, side = 1; frame < swallows; frame += BEAT, side = -side) {
      mouth[frame] = side > 0 ? 8 : 2;
      head[frame] = { turn: 1.6 * side, dy: side > 0 ? 1 : -0.5 };
      left[frame] = { grow: side > 0 ? 1.04 : 0.9 };
      right[frame] = { grow: side > 0 ? 0.9 : 1.04 };
    }
    mouth[swallows] = 1;
    head[swallows] = { dy: -2 };
    head[swallows + 3] = { dy: 2.5 };
    body[gone] = head[gone] = {};
    left[swallows] = right[swallows] = { grow: 0.9 };
    left[swallows + 3] = right[swallows + 3] = empty;
  }
  const last = bites.at(-1)?.[3] ?? 0;
  const cheek = (x: number, mirror: boolean, move: Times<Move>) =>
    at('kyy', x, 0, { scale: 0.47, pivot: [100, 80], mirror, with: 'head', below: 'mouth', move });
  return {
    frames: last + 1,
    add: { cheekL: cheek(-36, false, left), cheekR: cheek(36, true, right) },
    show: { eyes, mouth },
    move: { head, body },
  } satisfies Front;
}
