/** The whisk waits to be stirred: round and round, to and fro, or with taps. It follows the finger. */
import { play } from '../../../library/sounding.ts';
import type { Point } from '../../../runtime/geometry.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import { getHitPoint } from '../../carry.ts';
import { vanish } from '../../hop.ts';

/** Behind, to the right, to the left; and the whisk's frame there. */
const PARTS = [
  { zone: 'bowl1.arr.hit1', there: 8 },
  { zone: 'bowl1.arr.hit2', there: 12 },
  { zone: 'bowl1.arr.hit3', there: 4 },
] as const;
/** So often it must come to another part, or be tapped. */
const ENOUGH = 3;
/** A quick stroke passes over a part of the bowl between two moves: so far apart are the points that count. */
const STEP = 6;

export function strokes(to: Point, from: Point): void {
  if (!game.LineDraw || level3.state('bowl1') !== 'withwhisk') return;
  const way = Math.hypot(to.x - from.x, to.y - from.y);
  const steps = Math.max(1, Math.ceil(way / STEP));
  for (let i = 1; i <= steps; i++) {
    const at = { x: from.x + ((to.x - from.x) * i) / steps, y: from.y + ((to.y - from.y) * i) / steps };
    const part = PARTS.find(({ zone }) => getHitPoint(zone, at));
    if (!part || (way && level3.find('bowl1.inwhisk')?.currentFrame === part.there)) continue;
    level3.send('bowl1.inwhisk', part.there);
    game.lineCounter++;
  }
  if (game.lineCounter >= ENOUGH) whisks();
}

function whisks(): void {
  game.lineCounter = 0;
  game.LineDraw = false;
  play('mixSound', 'mixSND');
  vanish(level3.thing('bowl1.arr'));
  vanish(level3.thing('bowl1.ring'));
  level3.playFrom('bowl1.inwhisk', 1);
  level3.playFrom('bowl1.inmix', 1);
}
