/** The whisk waits to be stirred: round and round, to and fro, or with taps. It follows the finger. */
import { play } from '../../../library/sounding.ts';
import { distance, type Point } from '../../../runtime/geometry.ts';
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
/** How often it must come to another part, or be tapped. */
const ENOUGH = 3;

/** In stage units: the stroke that brings the whisk stirs only after turning back this far, not on its way through. */
const BACK = 20;
/** Where that finger first moved on, and how far from there it has come, until it turns back. */
let arrival: { at?: Point; far: number } | undefined;

/** It has been put into the bowl. */
export function awaitStirring(): void {
  game.LineDraw = true;
  arrival = { far: 0 };
  appear(level3.thing('bowl1.arr'));
  appear(level3.thing('bowl1.ring'));
}

function turnsBack(at: Point): boolean {
  if (!arrival) return true;
  arrival.at ??= at;
  const far = distance(at, arrival.at);
  arrival.far = Math.max(arrival.far, far);
  return far < arrival.far - BACK;
}

export function stirs(at: Point, isTap = false): void {
  if (!game.LineDraw || level3.state('bowl1') !== 'withwhisk') return;
  if (isTap || turnsBack(at)) arrival = undefined;
  const part = PARTS.find(({ zone }) => getHitPoint(zone, at));
  if (!part || (!isTap && level3.state('bowl1.inwhisk') === part.whisk)) return;
  level3.send('bowl1.inwhisk', part.whisk);
  if (!arrival && ++game.lineCounter >= ENOUGH) whisks();
}

function whisks(): void {
  game.lineCounter = 0;
  game.LineDraw = false;
  play('mixSound', 'mixSND');
  vanish(level3.thing('bowl1.arr'));
  vanish(level3.thing('bowl1.ring'));
  level3.start('bowl1.inwhisk');
  level3.start('bowl1.inmix');
}
