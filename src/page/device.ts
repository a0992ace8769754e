/** What the device tells of the fingers on the stage, and of the mouse. */
import { hideHand } from '../game/carry.ts';
import type { Point } from '../runtime/geometry.ts';
import { game } from '../state.ts';
import { STAGE } from './screen.ts';

/** A finger or the mouse. A pen is a finger that also moves above the glass. */
interface Touch {
  id: number;
  /** On the stage. */
  at: Point;
  /** In milliseconds. */
  time: number;
  /** It comes down alone: fingers, pen and mouse count apart. */
  alone: boolean;
  /** The mouse, with no button pressed. */
  isMouseUp: boolean;
}

type Hear = (touch: Touch) => void;

interface Listener {
  comesDown: Hear;
  /** The mouse and a pen do so also while they aren't down. */
  moves: Hear;
  lifts: Hear;
  /** It is no longer down, even if nobody has seen it lift. */
  vanishes: Hear;
}

/** Tablets of 2013 know touches only. */
function pointersOf(event: PointerEvent | TouchEvent) {
  if (!('touches' in event)) {
    const { pointerId: id, clientX, clientY, isPrimary: alone, pointerType, buttons } = event;
    return [{ id, clientX, clientY, alone, isMouseUp: pointerType === 'mouse' && buttons === 0 }];
  }
  const alone = event.touches.length < 2;
  return Array.from(event.changedTouches, ({ identifier: id, clientX, clientY }) => {
    return { id, clientX, clientY, alone, isMouseUp: false };
  });
}

const within = (most: number, place: number) => Math.max(0, Math.min(most, place));

export function listen(stage: HTMLElement, { comesDown, moves, lifts, vanishes }: Listener): void {
  const on = (names: string, hear: Hear) => {
    const [modern = '', old = ''] = names.split(' ');
    stage.addEventListener('PointerEvent' in window ? modern : old, event => {
      const byFinger = (event as PointerEvent).pointerType !== 'mouse';
      // After a mouse: fingers need no hand, and a pen has the cursor, also while it hovers.
      if (byFinger && !game.byFinger) hideHand();
      game.byFinger = byFinger;
      const { left, top, width, height } = stage.getBoundingClientRect();
      for (const { clientX, clientY, ...touch } of pointersOf(event as PointerEvent | TouchEvent)) {
        const x = ((clientX - left) / width) * STAGE.width;
        const y = ((clientY - top) / height) * STAGE.height;
        // A thing let go beside the stage would be out of sight: so a finger there means the edge. A mouse can come back.
        const at = byFinger ? { x: within(STAGE.width, x), y: within(STAGE.height, y) } : { x, y };
        hear({ ...touch, at, time: event.timeStamp });
      }
    });
  };
  const movesOn = (touch: Touch) => {
    // The button of a mouse may have been let go beside the stage.
    if (touch.isMouseUp) vanishes(touch);
    moves(touch);
  };
  on('pointerdown touchstart', comesDown);
  on('pointermove touchmove', movesOn);
  on('pointerup touchend', lifts);
  // A pressed mouse may come back, and goes on.
  on('pointerleave touchcancel', touch => (game.byFinger ? vanishes : movesOn)(touch));
}
