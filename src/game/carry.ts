/** Tap to pick, tap to drop: a picture of the thing follows the pointer in between. */
import { play } from '../library/sounding.ts';
import type { Clip } from '../runtime/clip.ts';
import { sharedPicture, sizeRatio } from '../runtime/display-list.ts';
import { distance, type Point } from '../runtime/geometry.ts';
import { covers } from '../runtime/hits.ts';
import type { Thing } from '../runtime/thing.ts';
import { game } from '../state.ts';
import { findThing, here } from './actors.ts';
import { call } from './calls.ts';
import { flow } from './flow.ts';
import { fall, glide, grow } from './hop.ts';
import { stopBabySound } from './idle.ts';
import { runningLevel } from './running.ts';
import { pointer } from './stage.ts';

/** Whether the pointer is over a thing, by its shape. */
export function getHitPoint(path: string, at: Point = pointer.position): boolean {
  const target = findThing(path);
  return !!target && covers(target, at);
}

/** What is carried: a proxy by its name, or what `Dobject` shows. */
export function carried(): string | undefined {
  const { dragObject } = game;
  return dragObject?.name === 'Dobject' ? (dragObject as Clip).currentLabel : dragObject?.name;
}

/**
 * Puts a thing on the pointer: a proxy by its name, or what `Dobject` shows. What it is taken from is hidden:
 * `attachDragObject('Dbag', 'bag')`, `attachDragObject('drag_bread', 'hitObj2')`.
 */
export function attachDragObject(what: string, source?: string, sound = true): void {
  const proxy = findThing(what.startsWith('D') ? what : 'Dobject');
  if (game.dragObject || !proxy) return;
  hold(proxy);
  // To take the right thing is progress, too.
  game.responseTime = 0;
  if (proxy.name === 'Dobject') (proxy as Clip).goTo(what);
  game.targetObject = (source && findThing(source)) || null;
  if (what === 'Dbaby') {
    // Who is lifted sobs no more. Her bubble is hidden, but keeps her wish.
    stopBabySound();
    here.hide('hint');
  } else {
    growFrom(game.targetObject);
    if (sound) play('clickSound');
  }
  if (game.targetObject) game.targetObject.visible = false;
}

/** In the hand a thing is at least so many times as large as it lay: she sees that she has it. */
const IN_HAND = 1.2;

/** What is taken has the size at once that is seen where it lies, and then the hand's. */
export function growFrom(lying: Thing | null | undefined): void {
  const proxy = game.dragObject;
  if (!proxy || !lying) return;
  // Of several that lie together only a place is known: each is as large there.
  const size = sizeRatio(lying, proxy) || 1;
  grow(proxy, size, Math.max(1, IN_HAND * size));
}

/** What is put down takes its own size from the hand's. */
export function shrinkFrom(proxy: Thing | null, thing: Thing): void {
  const size = proxy && sizeRatio(proxy, thing);
  if (size) grow(thing, size * proxy.grown);
}

/** Let go so far from its place, it would be seen to jump there. */
const FAR = 60;

/** What is put down settles in its place with a little bounce, or glides there from far away. Behind a table Ninu only goes across. */
export function land(thing: Thing, proxy: Thing): void {
  if (proxy.name === 'Dbaby') {
    const { x, y } = seenAt(proxy);
    return glide(thing, { x: x - thing.x, y: runningLevel().behindTable ? 0 : y - thing.y });
  }
  // What lies in another thing would come up through it: it comes from the finger.
  if (thing.parent !== proxy.parent) [proxy.aside, proxy.lift] = [0, 0];
  shrinkFrom(proxy, thing);
  const [{ middle: to }, { middle: from }] = sharedPicture(thing, proxy);
  if (distance(from, to) < FAR) fall(thing, 14);
  else glide(thing, { x: from.x - to.x, y: from.y - to.y });
}

/** Also without a tap: a dipped brush comes back to the hand by itself. */
export function hold(proxy: Thing): void {
  here.hide('bighand');
  game.dragObject = proxy;
  // The next tap means what lies under it.
  proxy.tappable = false;
  proxy.visible = true;
  // What hung there before may have been larger, or still on its way.
  grow(proxy, 1);
  glide(proxy, { x: 0, y: 0 });
  moveTo(proxy, pointer.position);
}

/** A thing on the stage itself, with the offset that is only drawn. */
const seenAt = ({ x, y, aside, lift }: Thing): Point => ({ x: x + aside, y: y - lift });

function moveTo(proxy: Thing, { x, y }: Point): void {
  [proxy.x, proxy.y] = [x, y];
  const { behindTable } = runningLevel();
  if (proxy.name !== 'Dbaby' || !behindTable) return;
  const [from, small] = behindTable.left;
  const [to, large] = behindTable.right;
  const share = Math.max(0, Math.min(1, (x - from) / (to - from)));
  proxy.y = behindTable.y;
  proxy.scaleX = proxy.scaleY = small + share * (large - small);
}

export function removeDragObject(): void {
  if (game.dragObject) game.dragObject.visible = false;
  game.dragObject = null;
}

/** With a mouse a big hand points while nothing is carried; fingers need none. */
function attachHand(at: Point): void {
  if (game.isMobile || !game.showHand) return;
  if (game.byFinger) return here.hide('bighand');
  const hand = here.find('bighand');
  if (!hand) return;
  [hand.x, hand.y] = [at.x, at.y];
  hand.tappable = false;
  hand.visible = !game.dragObject;
  call.hideMouse();
}

export function onMouseMove(at: Point, from: Point): void {
  attachHand(at);
  if (flow.isTweenPlaying) return;
  const { dragObject } = game;
  if (dragObject) {
    const seen = seenAt(dragObject);
    moveTo(dragObject, at);
    // A finger comes down without a way: what it carries is seen to come along, from where it was.
    if (at === from) glide(dragObject, { x: seen.x - dragObject.x, y: seen.y - dragObject.y });
  }
  runningLevel().strokes?.(at, from);
}
