/**
 * The mouse or the fingers on the stage. One finger plays, the others that are down only rest.
 *
 * - A finger that comes down plays if it takes something or puts it down, or if the finger that plays holds nothing. The
 *   fingers of one hand tap once.
 * - A finger that rests beside the carried thing plays once it moves on, and goes on with what another has begun, unless
 *   that one is just drawing. Elsewhere it only rests. With an empty hand it does nothing but stir.
 * - Fingers of one hand often land one after the other, and the thing comes along to the last. If that one only rests, an
 *   earlier one has the thing back once it has moved away.
 */
import { isMeant } from '../game/aim.ts';
import { hangsAt, hideHand } from '../game/carry.ts';
import { pointer } from '../game/stage.ts';
import { distance, type Point } from '../runtime/geometry.ts';
import { DRAG_DISTANCE } from '../runtime/pointer.ts';
import { game } from '../state.ts';
import { STAGE } from './screen.ts';

/** Milliseconds: so soon after a tap the next finger is of the same hand; so soon after a move a finger still draws. */
const JUST_NOW = 300;
/** In stage units: a finger farther from the carried thing doesn't hold it, until it has drawn it this far. It may be a thumb. */
const GRIP = 60;

interface Finger {
  id: number;
  clientX: number;
  clientY: number;
  /** No other is down. */
  alone: boolean;
  /** A mouse without a pressed button. */
  hovers: boolean;
}

/** Tablets of 2013 know touches only. A pen is a finger, which may also hover: then it does nothing. */
function fingersOf(event: PointerEvent | TouchEvent): Finger[] {
  if (!('touches' in event)) {
    const { pointerId: id, clientX, clientY, isPrimary: alone, pointerType, buttons } = event;
    return [{ id, clientX, clientY, alone, hovers: pointerType === 'mouse' && buttons === 0 }];
  }
  event.preventDefault();
  const alone = event.touches.length < 2;
  return Array.from(event.changedTouches, ({ identifier: id, clientX, clientY }) => {
    return { id, clientX, clientY, alone, hovers: false };
  });
}

/** The finger that plays, until it is lifted or another plays. */
interface PlayingFinger {
  id: number;
  /** Where it came down. */
  start: Point;
  /** The carried thing hangs on it. A tool that goes to work comes back to it. */
  holds: boolean;
  /** When it took something or put it down, unless it has moved on since: then a helper may tap at once. */
  tapped: number | undefined;
  /** When it last moved on. */
  moved?: number;
}

const isJustNow = (then: number | undefined, now: number) => then !== undefined && now - then < JUST_NOW;

const within = (most: number, place: number) => Math.max(0, Math.min(most, place));

export function followFingers(stage: HTMLElement): void {
  /** The fingers that are down: where each came down, or has moved on to. */
  const down = new Map<number, Point>();
  let playing: PlayingFinger | undefined;
  /** The fingers that have lost the carried thing to another, and where each was then. */
  const lost = new Map<number, Point>();

  const on = (names: string, does: (at: Point, finger: Finger, time: number) => void) => {
    const listener = (event: Event) => {
      const byFinger = (event as PointerEvent).pointerType !== 'mouse';
      // After a mouse: fingers need no hand, and a pen has the cursor, also while it hovers.
      if (byFinger && !game.byFinger) hideHand();
      game.byFinger = byFinger;
      const { left, top, width, height } = stage.getBoundingClientRect();
      for (const finger of fingersOf(event as PointerEvent | TouchEvent)) {
        const x = ((finger.clientX - left) / width) * STAGE.width;
        const y = ((finger.clientY - top) / height) * STAGE.height;
        // A thing let go beside the stage would be out of sight: so a finger there means the edge. A mouse can come back.
        const at = game.byFinger ? { x: within(STAGE.width, x), y: within(STAGE.height, y) } : { x, y };
        does(at, finger, event.timeStamp);
      }
    };
    const [modern = '', old = ''] = names.split(' ');
    stage.addEventListener('PointerEvent' in window ? modern : old, listener);
  };

  const play = (does: 'press' | 'takeOver', id: number, start: Point, tapped?: number) => {
    const hungAt = game.dragObject && hangsAt;
    if (!hungAt) lost.clear();
    else if (playing) lost.set(playing.id, pointer.position);
    pointer[does](start);
    const holds = !!game.dragObject && (!hungAt || distance(start, hungAt) <= GRIP);
    playing = { id, start, holds, tapped };
  };
  const lift = (id: number, end: () => void) => {
    down.delete(id);
    if (id !== playing?.id) return;
    playing = undefined;
    end();
  };

  on('pointerdown touchstart', (at, { id, alone }, time) => {
    // Of a finger that left unseen nothing may stay.
    if (alone) {
      down.clear();
      playing = undefined;
    }
    down.set(id, at);
    // A new finger may have the number of one that has left.
    lost.delete(id);
    if (isJustNow(playing?.tapped, time)) return;
    const taps = isMeant(at);
    if (taps || !playing?.holds) play('press', id, at, taps ? time : undefined);
  });
  on('pointermove touchmove', (at, { id, hovers }, time) => {
    // The button of a mouse was let go beside the stage.
    if (hovers) lift(id, () => pointer.letGo());
    const from = down.get(id);
    if (from && distance(at, from) > DRAG_DISTANCE) {
      down.set(id, at);
      // Once the finger that came last draws the thing, the others have lost it for good.
      if (id === playing?.id && !playing.moved) lost.clear();
      const had = lost.get(id);
      // Not at its first long move: two fingers of a hand may draw at once, and the other is only heard after it.
      const drawsBack = !!had && distance(from, had) > GRIP;
      const mayPlay = game.dragObject ? drawsBack || distance(from, pointer.position) <= GRIP : game.LineDraw;
      if (id !== playing?.id && mayPlay && !isJustNow(playing?.moved, time)) play('takeOver', id, from);
      if (id === playing?.id) {
        playing.holds ||= !!game.dragObject && distance(at, playing.start) > GRIP;
        playing.tapped = undefined;
        playing.moved = time;
      }
    }
    if (!game.byFinger || id === playing?.id) pointer.move(at);
  });
  on('pointerup touchend', (at, { id }) => lift(id, () => pointer.release(at)));
  // A finger leaves when it is lifted, or when the device takes it away. A pressed mouse may come back, and goes on.
  on('pointerleave touchcancel', (at, { id, hovers }) => {
    if (game.byFinger || hovers) lift(id, () => pointer.letGo());
    // The big hand leaves the stage with the mouse.
    if (!game.byFinger) pointer.move(at);
  });
}
