/** The whisk waits to be stirred: round and round, to and fro, or with taps. It follows the finger. */
import { play } from '../../../library/sounding.ts';
import { between, distance, type Point } from '../../../runtime/geometry.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import { getHitPoint } from '../../carry.ts';
import { appear, vanish } from '../../hop.ts';

/** Where the whisk is when a finger stirs there. Of two that overlap the first counts. */
const PARTS = [
  { zone: 'bowl1.arr.hit1', whisk: 'behind' },
  { zone: 'bowl1.arr.hit2', whisk: 'right' },
  { zone: 'bowl1.arr.hit3', whisk: 'left' },
] as const;
/** How many strokes whisk. Whoever only brings the whisk, and leaves again, makes fewer. */
const ENOUGH = 3;

/**
 * In stage units: the finger draws a string of this length behind it, and turns when that is pulled another way. So a hand
 * that rests there and trembles turns nothing.
 */
const STRING = 8;
/** The loose end of the string. */
let end: Point | undefined;
/** Which way the string was pulled when the stroke began. */
let way: Point | undefined;

/** It has been put into the bowl. */
export function awaitStirring(): void {
  game.LineDraw = true;
  game.lineCounter = 0;
  end = way = undefined;
  appear(level3.thing('bowl1.arr'));
  appear(level3.thing('bowl1.ring'));
}

/** Whether the finger sets out here, or turns, by a quarter round or back. */
function turns(at: Point): boolean {
  end ??= at;
  const pull = { x: at.x - end.x, y: at.y - end.y };
  const far = distance(at, end);
  if (far <= STRING) return false;
  end = between(at, end, STRING / far);
  if (way && pull.x * way.x + pull.y * way.y > 0) return false;
  way = pull;
  return true;
}

export function stirs(at: Point, isTap = false): void {
  if (!game.LineDraw || level3.state('bowl1') !== 'withwhisk') return;
  const part = PARTS.find(({ zone }) => getHitPoint(zone, at));
  if (!part) return;
  level3.send('bowl1.inwhisk', part.whisk);
  if (isTap) end = way = undefined;
  if ((isTap || turns(at)) && ++game.lineCounter >= ENOUGH) whisks();
}

function whisks(): void {
  game.LineDraw = false;
  game.lineCounter = 0;
  play('mixSound', 'mixSND');
  vanish(level3.thing('bowl1.arr'));
  vanish(level3.thing('bowl1.ring'));
  level3.start('bowl1.inwhisk');
  level3.start('bowl1.inmix');
}
