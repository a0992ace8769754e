/** Tap to pick, tap to drop: a picture of the thing follows the pointer in between. */
import { play, stop } from '../library/sounding.ts';
import type { Thing } from '../runtime/clip.ts';
import type { Point } from '../runtime/geometry.ts';
import { covers } from '../runtime/pointer.ts';
import { game } from '../state.ts';
import { actor, thing, visible } from './actors.ts';
import { call } from './calls.ts';
import { pointer } from './stage.ts';

/** Where a carried thing waits until it is needed again. */
const AWAY = -300;

/** Whether the pointer is over a thing, by its shape. */
export function getHitPoint(path: string, at: Point = pointer.at): boolean {
  const target = thing(path);
  return !!target && covers(target, at);
}

/** Puts `proxy` on the pointer and hides what it is picked from. */
export function attachDragObject(proxyName: string, sourceName: string): void {
  const proxy = thing(proxyName);
  if (game.dragObject || !proxy) return;
  const source = thing(sourceName) ?? null;
  hold(proxy);
  game.targetObject = source;
  if (source) source.visible = false;
  if (proxyName === 'Dbaby') stop('watchSND', 'sobbingSND', 'tensedSND');
  else if (game.currentLevel !== 2) play('clickSound');
}

/** Also without a tap: a dipped brush comes back to the hand by itself. */
export function hold(proxy: Thing): void {
  game.dragObject = proxy;
  visible('bighand', false);
  // The next tap means what lies under it.
  proxy.tappable = false;
  proxy.visible = true;
  [proxy.x, proxy.y] = [pointer.at.x, pointer.at.y];
}

export function removeDragObject(): void {
  if (!game.dragObject) return;
  game.dragObject.x = AWAY;
  game.dragObject.visible = false;
  game.dragObject = null;
}

/** With a mouse a big hand points while it is free; fingers need none. */
function attachHand(at: Point): void {
  if (game.isMobile || !game.showHand) return;
  const hand = thing('bighand');
  if (!hand) return;
  [hand.x, hand.y] = [at.x, at.y];
  hand.tappable = false;
  hand.visible = !game.dragObject;
  call.hideMouse();
}

export function onMouseMove(at: Point): void {
  attachHand(at);
  if (game.dragObject) [game.dragObject.x, game.dragObject.y] = [at.x, at.y];
  else if (game.LineDraw && actor('bowl1')?.currentLabel === 'withwhisk') stir(at);
}

/** One round through the bowl, back, right and left, sets the whisk going. */
function stir(at: Point): void {
  for (const part of [1, 2, 3]) {
    if (game.lineCounter === part - 1 && getHitPoint(`bowl1.arr.hit${part}`, at)) game.lineCounter = part;
  }
  if (game.lineCounter < 3) return;
  game.lineCounter = 0;
  game.LineDraw = false;
  play('mixSound', 'mixSND');
  visible('bowl1.arr', false);
  actor('bowl1.inwhisk')?.playFrom(1);
  actor('bowl1.inmix')?.playFrom(1);
}
