/**
 * The mouse or the fingers on the stage. The finger that came down last plays, but for two cases. Fingers of one hand tap
 * once: the first that takes something or puts it down. And while a finger holds a thing, another counts only if it puts
 * that down or takes the next.
 */
import { pointer } from '../game/stage.ts';
import { isMeant } from '../game/touch.ts';
import { distance, type Point } from '../runtime/geometry.ts';
import { DRAG_DISTANCE } from '../runtime/pointer.ts';
import { game } from '../state.ts';
import { STAGE } from './screen.ts';

/** Milliseconds: a finger that comes down sooner after another, or after that has moved on, belongs to the same hand. */
const SAME_HAND_TIME = 300;
/** In stage units: a finger farther from the carried thing doesn't hold it. It may be a thumb. */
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

/** The finger that plays, until it is lifted. */
interface PlayingFinger {
  /** It has taken something or put it down, and has not moved on since. */
  taps: boolean;
  /** The carried thing hangs on it: right away, or once it has moved on. */
  holds: boolean;
  /** Where the carried thing hung before this finger came down. */
  hungAt: Point;
  /** Where and when it came down, or has moved on. */
  at: Point;
  time: number;
}

const within = (most: number, place: number) => Math.max(0, Math.min(most, place));

export function followFingers(stage: HTMLElement): void {
  let playingId: number | undefined;
  let playingFinger: PlayingFinger | undefined;

  const on = (names: string, does: (at: Point, finger: Finger, time: number) => void) => {
    const listener = (event: Event) => {
      game.byFinger = !('pointerType' in event) || event.pointerType === 'touch';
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

  on('pointerdown touchstart', (at, { id, alone }, time) => {
    const taps = isMeant(at);
    const hungAt = pointer.position;
    // The heel of the hand may have come down just before, and drawn the thing away from this finger.
    const takesBack =
      !!game.dragObject && !!playingFinger && !playingFinger.holds && distance(at, playingFinger.hungAt) <= GRIP;
    if (playingFinger && !alone) {
      const isSameHand = time - playingFinger.time < SAME_HAND_TIME;
      if (isSameHand && playingFinger.taps) return;
      if (!taps && !takesBack && (isSameHand || (playingFinger.holds && game.dragObject))) return;
    }
    const holds = taps || takesBack || distance(at, hungAt) <= GRIP;
    pointer.press(at);
    playingId = id;
    playingFinger = { taps, holds, hungAt, at, time };
  });
  on('pointermove touchmove', (at, { id, hovers }, time) => {
    if (!hovers && id !== playingId) {
      // Another hand may have tapped the bowl meanwhile: a finger that still rests there stirs on.
      if (playingFinger || !game.LineDraw) return;
      playingId = id;
      pointer.position = at;
    }
    if (playingFinger && distance(at, playingFinger.at) > DRAG_DISTANCE)
      Object.assign(playingFinger, { taps: false, holds: true, at, time });
    pointer.move(at);
  });
  const lift = (id: number, end: () => void) => {
    if (id !== playingId) return;
    playingFinger = undefined;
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
