/**
 * How Ninu eats: she bends to each bite, her cheeks fill, she chews with her eyes shut, and swallows.
 *
 *   pose('NI_eatquince', front, eats([0, 9, 15, 46], [46, 55, 61, 92]), { … })
 */
import { at, from, itself, swap } from '../../library/clips.ts';
import type { Move, Show, Times } from '../../library/place.ts';
import { BEAT, cheeks } from '../cheeks.ts';
import { glad } from '../ninu/eyes.ts';
import type { Front } from '../ninu/front.ts';

/** On which frames food is on its way, bitten off, chewed, and gone. */
type Bite = readonly [lift: number, bite: number, chew: number, gone: number];
/** Frames from when she swallows a bite until it is gone. */
const GULP = 8;

export function eats(...bites: readonly Bite[]) {
  const eyes: Record<number, Show> = {};
  const mouth: Record<number, Show> = {};
  const head: Record<number, Move> = {};
  for (const [lift, bite, chew, gone] of bites) {
    const gulp = gone - GULP;
    Object.assign(eyes, {
      [lift]: swap('NIeyedown', 0),
      [bite]: swap('NIeyedown', from(2)),
      [chew]: swap(glad),
      [gulp]: itself,
    });
    for (let frame = chew, side = 1; frame < gulp; frame += BEAT, side = -side) {
      mouth[frame] = side > 0 ? 8 : 2;
      head[frame] = { turn: 1.6 * side, dy: 0.8 * side };
    }
    Object.assign(mouth, { [lift]: 7, [bite]: 2, [gulp]: 1 });
    Object.assign(head, {
      [lift]: {},
      [bite]: { turn: 7.2, dx: -4, dy: 5 },
      [gulp]: { dy: -2 },
      [gulp + 3]: { dy: 2.5 },
      [gone]: {},
    });
  }
  const [left, right] = cheeks(...bites.map(([, bite, chew, gone]) => [bite, chew, gone - GULP + 3] as const));
  const cheek = (x: number, mirror: boolean, move: Times<Move>) =>
    at('kyy', x, 0, { scale: 0.47, pivot: [100, 80], mirror, with: 'head', below: 'mouth', move });
  return {
    frames: (bites.at(-1)?.[3] ?? 0) + 1,
    add: { cheekL: cheek(-36, false, left), cheekR: cheek(36, true, right) },
    show: { eyes, mouth },
    move: { head },
  } satisfies Front;
}
