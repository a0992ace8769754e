/** A finger also works on its way, not only where it comes down or lifts: it stirs, and wipes with brush and spoon. */
import { between, distance, type Point } from '../../../runtime/geometry.ts';
import { game } from '../../../state.ts';
import { carried, getHitPoint } from '../../carry.ts';
import { dropOf } from '../../errands.ts';
import { fits } from '../../fits.ts';
import { pointer } from '../../stage.ts';
import { brush } from './brush.ts';
import { whisk } from './recipe.ts';
import { spoon } from './spoon.ts';
import { stirs } from './whisking.ts';

/** In stage units, from one point of the way to the next: a quick stroke may pass over a whole slice between two moves. */
const STEP = 6;

const putsWhiskIn = dropOf(whisk);
const WORK = [...brush.work, ...spoon.work];

export function strokes(to: Point, from?: Point): void {
  if (!from) {
    if (!game.dragObject) stirs(to, true);
    return;
  }
  const steps = Math.max(1, Math.ceil(distance(to, from) / STEP));
  for (let i = 1; i <= steps; i++) worksAt(between(from, to, i / steps));
}

/** What the finger does at one point of its way. */
function worksAt(at: Point): void {
  if (!game.dragObject) return stirs(at);
  // With a tool, hovering does no work.
  if (!pointer.drags) return;
  if (!fits(putsWhiskIn, carried()) || !getHitPoint('bowl1', at)) return wipes(at);
  // Drawn into the bowl, the whisk stirs on with the same finger. The stroke that brings it doesn't count.
  putsWhiskIn.does(at);
  game.lineCounter = -1;
}

/** To draw a tool through its dish or over a slice is enough. To draw it past Ninu does nothing. */
function wipes(over: Point): void {
  const work = WORK.find(row => fits(row, carried()));
  if (work && getHitPoint(work.dish, over)) work.does(over, true);
}
