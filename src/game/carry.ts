/** Tap to pick, tap to drop: a picture of the thing follows the pointer in between. */
import { play } from '../library/sounding.ts';
import type { Clip } from '../runtime/clip.ts';
import { sharedPicture, sizeRatio } from '../runtime/display-list.ts';
import { distance, type Place, type Point } from '../runtime/geometry.ts';
import { covers } from '../runtime/hits.ts';
import type { Thing } from '../runtime/thing.ts';
import { type Step, tween } from '../runtime/tweens.ts';
import { game } from '../state.ts';
import { findThing, here } from './actors.ts';
import { call } from './calls.ts';
import { flow } from './flow.ts';
import { fall, glide, grow, hopUp } from './hop.ts';
import { giveTime, stopBabySound } from './idle.ts';
import type { Drop } from './rules.ts';
import { runningLevel } from './running.ts';
import { pointer } from './stage.ts';

/** Where the pointer has last brought the carried thing. While a finger means another thing, this waits there. */
let hangsAt: Point = pointer.position;
/** Where a finger has taken the carried thing, or let it hang after a drag. Nowhere if it has come by itself. */
export let takenAt: Point | undefined;

/** Whether the pointer is over a thing, by its shape. */
export function getHitPoint(path: string, at: Point = pointer.position): boolean {
  const target = findThing(path);
  return !!target && covers(target, at);
}

/** The name of the carried thing: a proxy's own, or the state that `Dobject` shows. */
export function carried(): string | undefined {
  const { dragObject } = game;
  return dragObject?.name === 'Dobject' ? (dragObject as Clip).currentLabel : dragObject?.name;
}

/**
 * Puts a thing on the pointer: a proxy by its name, or what `Dobject` shows. Its source is hidden:
 * `attachDragObject('Dbag', 'bag')`, `attachDragObject('drag_bread', 'hitObj2')`.
 */
export function attachDragObject(what: string, source?: string, sound = true): void {
  const proxy = findThing(what.startsWith('D') ? what : 'Dobject');
  if (game.dragObject || !proxy) return;
  hold(proxy);
  if (proxy.name === 'Dobject') (proxy as Clip).goTo(what);
  game.targetObject = (source && findThing(source)) || null;
  if (what === 'Dbaby') {
    // Lifted, she sobs no more. Her bubble is hidden, but keeps her wish.
    stopBabySound();
    here.hide('hint');
  } else if (sound) play('clickSound');
  comeFrom(game.targetObject);
  if (game.targetObject) game.targetObject.visible = false;
}

/** In the hand a thing is at least this many times as large as it lay: so the child sees that she has it. */
const IN_HAND = 1.2;

/** In stage units: how high a thing hops when it is taken. Among others of its kind the child sees that she has it. */
const INTO_HAND = 20;

/** What has just been taken hops, and grows from the size that it had where it lay. Ninu glides to the finger from there. */
export function comeFrom(lying: Thing | null | undefined): void {
  const proxy = game.dragObject;
  if (!proxy || !lying) return;
  takenAt = pointer.position;
  if (proxy.name === 'Dbaby') {
    moveTo(proxy, lying.stagePoint);
    return comeAlong(proxy, pointer.position);
  }
  // A pile's hit area has no picture to measure: the proxy's own size is right.
  const size = sizeRatio(lying, proxy) || 1;
  grow(proxy, size, Math.max(1, IN_HAND * size));
  hopUp(proxy, INTO_HAND);
}

/** It hangs where a drag has ended: a tap there takes hold of it again. */
export function letHang(proxy: Thing): void {
  takenAt = hangsAt;
  hopUp(proxy);
}

/** A thing that is put down changes from the hand's size to its own. */
export function shrinkFrom(proxy: Thing | null, thing: Thing): void {
  const size = proxy && sizeRatio(proxy, thing);
  if (size) grow(thing, size * proxy.grown);
}

/** In stage units: from farther away a thing would be seen to jump to its place. */
const FAR = 60;

/** A thing settles in its place with a little bounce, or glides there from far away. Ninu always glides. */
export function land(thing: Thing, proxy: Thing): void {
  if (proxy.name === 'Dbaby') {
    const { x, y } = seenAt(proxy);
    const { behindTable } = runningLevel();
    // All that lands with her, such as the dinner, keeps its place beside her.
    const ninu = game.currentBaby ?? thing;
    return glide(thing, { x: x - ninu.x, y: behindTable ? -(behindTable.seat ?? 0) : y - ninu.y });
  }
  // A hop doesn't count. Inside another clip the thing starts where the proxy's glide would end.
  if (!proxy.aside || thing.parent !== proxy.parent) [proxy.aside, proxy.lift] = [0, 0];
  shrinkFrom(proxy, thing);
  const [{ middle: to }, { middle: from }] = sharedPicture(thing, proxy);
  if (distance(from, to) < FAR) fall(thing, 14);
  else glide(thing, { x: from.x - to.x, y: from.y - to.y });
}

/** Hangs a thing on the pointer, also without a tap: a dipped brush comes back by itself. */
export function hold(proxy: Thing): void {
  here.hide('bighand');
  giveTime();
  game.dragObject = proxy;
  takenAt = undefined;
  // `carried()` looks at its name.
  proxy.name = proxy.parent?.nameOf(proxy) ?? '';
  proxy.visible = true;
  // The thing that hung there before may have been larger, or still on its way.
  grow(proxy, 1);
  glide(proxy, { x: 0, y: 0 });
  moveTo(proxy, pointer.position);
}

/** A thing on the stage itself, with the offset that is only drawn. */
const seenAt = ({ x, y, aside, lift }: Thing): Point => ({ x: x + aside, y: y - lift });

/** Where a thing hangs that is carried to a point of the stage, and how large Ninu is there. */
function placeInHand(proxy: Thing, { x, y }: Point): Point & Partial<Place> {
  const { behindTable } = runningLevel();
  if (proxy.name !== 'Dbaby' || !behindTable) return { x, y };
  const [from, small] = behindTable.left;
  const [to, large] = behindTable.right;
  const share = Math.max(0, Math.min(1, (x - from) / (to - from)));
  const scale = small + share * (large - small);
  return { x, y: behindTable.y, scaleX: scale, scaleY: scale };
}

function moveTo(proxy: Thing, at: Point): void {
  hangsAt = at;
  Object.assign(proxy, placeInHand(proxy, at));
}

/** The carried thing comes along to a finger that has come down elsewhere. */
export function comeAlong(proxy: Thing, finger: Point): void {
  const [seen, { scaleX }] = [seenAt(proxy), proxy];
  moveTo(proxy, finger);
  if (proxy.scaleX !== scaleX) grow(proxy, scaleX / proxy.scaleX);
  glide(proxy, { x: seen.x - proxy.x, y: seen.y - proxy.y });
}

/** The carried thing goes somewhere by itself. Taps are ignored until it is there. */
export function fly(proxy: Thing, way: Step, then: () => void): void {
  flow.isTweenPlaying = true;
  tween(proxy, [{ ...way, to: { ...way.to, aside: 0, lift: 0 } }], () => {
    flow.isTweenPlaying = false;
    then();
  });
}

/**
 * Puts the carried thing down at the place that a finger means. If the thing hangs far from the finger, it first goes
 * there, and is then put down as if it had been dragged.
 */
export function bring({ walks, goesTo, does }: Drop, at: Point, finger: Point): void {
  const { dragObject: proxy } = game;
  const isFar = proxy && distance(seenAt(proxy), placeInHand(proxy, finger)) > FAR;
  if (!isFar || walks || pointer.drags) return does(at);
  fly(proxy, { to: placeInHand(proxy, goesTo?.(at) ?? at), time: 200, ease: 'sine-out' }, () => does(at));
}

export function removeDragObject(): void {
  if (game.dragObject) game.dragObject.visible = false;
  game.dragObject = null;
}

/** The page's own cursor takes the place of the big hand. */
export function hideHand(): void {
  here.hide('bighand');
  call.showMouse();
}

/** With a mouse a big hand points while nothing is carried. */
function attachHand(at: Point): void {
  if (game.isMobile || !game.showHand || game.byFinger) return;
  const hand = here.find('bighand');
  if (!hand) return;
  [hand.x, hand.y] = [at.x, at.y];
  hand.visible = !game.dragObject;
  call.hideMouse();
}

/** For a finger that comes down, `from` is missing: `touch.ts` decides then where the carried thing goes. */
export function onMouseMove(at: Point, from?: Point): void {
  attachHand(at);
  if (flow.isTweenPlaying) return;
  if (from && game.dragObject) moveTo(game.dragObject, at);
  runningLevel().strokes?.(at, from);
}
