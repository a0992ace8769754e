/** The mouse or the fingers on the canvas. One of them plays. */
import { pointer } from '../game/stage.ts';
import { putsDown, takesOver } from '../game/touch.ts';
import { distance, type Point } from '../runtime/geometry.ts';
import { DRAG_DISTANCE } from '../runtime/pointer.ts';
import { game } from '../state.ts';
import { STAGE } from './screen.ts';

/**
 * So many milliseconds belong to one finger, from when it came down or has moved on: others that come down then are one
 * tap of a whole hand, or a thumb that touches the screen's edge during a drag.
 */
const BUSY = 300;
/** Who drags something may stand still for so long, to look where it belongs: nobody takes it away. */
const LOOKS = 3000;

/** Whether another finger may play that comes down so long after the playing one has moved on. */
function mayPlay(at: Point, since: number): boolean {
  if (since >= LOOKS || putsDown(at)) return true;
  return since >= BUSY && (!pointer.drags || !game.dragObject || takesOver(at));
}

interface Finger {
  id: number;
  clientX: number;
  clientY: number;
  /** No other is down. */
  alone: boolean;
  /** A mouse without a pressed button. */
  hovers: boolean;
}

/** Tablets of 2013 know touches only. */
function fingersOf(event: PointerEvent | TouchEvent): Finger[] {
  if (!('touches' in event)) {
    const { pointerId: id, clientX, clientY, isPrimary: alone, buttons } = event;
    return [{ id, clientX, clientY, alone, hovers: buttons === 0 }];
  }
  event.preventDefault();
  const alone = event.touches.length < 2;
  return Array.from(event.changedTouches, ({ identifier: id, clientX, clientY }) => {
    return { id, clientX, clientY, alone, hovers: false };
  });
}

export function followFingers(canvas: HTMLElement): void {
  /** Who came down last plays: a thumb that rests on the screen holds up none of the others. */
  let playingId: number | undefined;
  let lastMoved = 0;
  let start: Point = { x: 0, y: 0 };

  const on = (names: string, does: (at: Point, finger: Finger, time: number) => void) => {
    const listener = (event: Event) => {
      game.byFinger = !('pointerType' in event) || event.pointerType === 'touch';
      const { left, top, width, height } = canvas.getBoundingClientRect();
      for (const finger of fingersOf(event as PointerEvent | TouchEvent)) {
        const x = ((finger.clientX - left) / width) * STAGE.width;
        const y = ((finger.clientY - top) / height) * STAGE.height;
        does({ x, y }, finger, event.timeStamp);
      }
    };
    const [modern = '', old = ''] = names.split(' ');
    canvas.addEventListener('PointerEvent' in window ? modern : old, listener);
  };

  on('pointerdown touchstart', (at, { id, alone }, time) => {
    if (!alone && !mayPlay(at, time - lastMoved)) return;
    [playingId, lastMoved, start] = [id, time, at];
    pointer.press(at);
  });
  on('pointerup touchend', (at, { id }) => id === playingId && pointer.release(at));
  on('pointermove touchmove', (at, { id, hovers }, time) => {
    if (!hovers && id !== playingId) return;
    if (distance(at, start) > DRAG_DISTANCE) [lastMoved, start] = [time, at];
    pointer.move(at);
  });
  // A finger leaves when it is lifted, or when the device takes it away.
  on('pointerleave touchcancel', (at, { id }) => {
    if (id === playingId) pointer.letGo();
    // The big hand leaves the stage with the mouse.
    if (!game.byFinger) pointer.move(at);
  });
}
