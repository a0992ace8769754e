/**
 * The mouse or the fingers on the canvas. One of them plays: who came down last. But the fingers of a hand tap once: with the
 * first that takes something or puts it down. And what a finger has taken hold of stays with it until it is lifted: another
 * may only put that down, or take the next thing.
 */
import { pointer } from '../game/stage.ts';
import { isMeant } from '../game/touch.ts';
import { distance, type Point } from '../runtime/geometry.ts';
import { DRAG_DISTANCE } from '../runtime/pointer.ts';
import { game } from '../state.ts';
import { STAGE } from './screen.ts';

/** Who comes down within so many milliseconds after another, or after that has moved on, belongs to the same hand. */
const HAND = 300;
/** Who comes down farther from what hangs there has taken hold of nothing: it may be a thumb. */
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
  let playingId: number | undefined;
  /**
   * Until it is lifted: whether it has taken something or put it down, whether it still holds something, and where and when
   * it has moved on.
   */
  let playing: { taps: boolean; holds: boolean; at: Point; time: number } | undefined;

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
    const taps = isMeant(at);
    if (playing && !alone) {
      const isSameHand = time - playing.time < HAND;
      if (isSameHand && playing.taps) return;
      if (!taps && (isSameHand || playing.holds)) return;
    }
    const isClose = !game.dragObject || distance(at, pointer.position) <= GRIP;
    pointer.press(at);
    playingId = id;
    playing = { taps, holds: isClose && !!game.dragObject, at, time };
  });
  on('pointermove touchmove', (at, { id, hovers }, time) => {
    if (!hovers && id !== playingId) return;
    if (playing && distance(at, playing.at) > DRAG_DISTANCE) Object.assign(playing, { at, time });
    pointer.move(at);
  });
  const lift = (id: number, end: () => void) => {
    if (id !== playingId) return;
    playing = undefined;
    end();
  };
  on('pointerup touchend', (at, { id }) => lift(id, () => pointer.release(at)));
  // A finger leaves when it is lifted, or when the device takes it away.
  on('pointerleave touchcancel', (at, { id }) => {
    lift(id, () => pointer.letGo());
    // The big hand leaves the stage with the mouse.
    if (!game.byFinger) pointer.move(at);
  });
}
