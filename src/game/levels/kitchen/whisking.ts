/** The whisk waits for a stroke round the bowl: behind, to the right, to the left. */
import { play } from '../../../library/sounding.ts';
import type { Point } from '../../../runtime/geometry.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import { getHitPoint } from '../../carry.ts';

const ROUND = ['bowl1.arr.hit1', 'bowl1.arr.hit2', 'bowl1.arr.hit3'] as const;
/** A quick stroke passes over a part of the bowl between two moves: so far apart are the points that count. */
const STEP = 6;

export function strokes(to: Point, from: Point): void {
  if (!game.LineDraw || level3.find('bowl1')?.currentLabel !== 'withwhisk') return;
  const steps = Math.max(1, Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / STEP));
  for (let i = 0; i <= steps; i++) {
    const at = { x: from.x + ((to.x - from.x) * i) / steps, y: from.y + ((to.y - from.y) * i) / steps };
    const next = ROUND[game.lineCounter];
    if (next && getHitPoint(next, at)) game.lineCounter++;
  }
  if (game.lineCounter < ROUND.length) return;
  game.lineCounter = 0;
  game.LineDraw = false;
  play('mixSound', 'mixSND');
  level3.hide('bowl1.arr');
  level3.playFrom('bowl1.inwhisk', 1);
  level3.playFrom('bowl1.inmix', 1);
}
