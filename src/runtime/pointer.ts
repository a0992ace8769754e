/** One pointer over a stage: presses, clicks and moves, by mouse or finger. */
import type { Clip } from './clip.ts';
import { distance, type Point } from './geometry.ts';
import { findTapped } from './hits.ts';
import type { EventName, Thing } from './thing.ts';

/** In stage units: a finger that moves farther than this before it is lifted has dragged something. */
const DRAG_DISTANCE = 18;

export class Pointer {
  /** Where it was last, also between events. */
  position: Point = { x: 0, y: 0 };
  /** Where it began to play. */
  pressedAt: Point = this.position;
  /** Hears every move, and each press: then `from` is missing. */
  onMove: ((at: Point, from?: Point) => void) | undefined;
  #pressedThing: Thing | undefined;
  #dragged = false;

  constructor(readonly stage: Clip) {}

  press(at: Point): void {
    // Another finger may still be down elsewhere: it no longer plays.
    this.letGo();
    this.#dragged = false;
    this.#comeDown(at, 'mousedown');
  }

  /** Another finger, which is on its way, goes on with what the one that plays has begun. */
  takeOver(at: Point): void {
    this.#startDrag();
    this.#comeDown(at, 'takeover');
  }

  #comeDown(at: Point, event: EventName): void {
    this.position = this.pressedAt = at;
    this.onMove?.(at);
    // A finger that takes over where nothing lies goes on with what was pressed before: that has to hear how it ends.
    this.#pressedThing = findTapped(this.stage, at) ?? this.#pressedThing;
    this.#dispatch(event, this.#pressedThing);
  }

  /** A click is a press and a release on the same thing. */
  release(at: Point): void {
    this.#setPosition(at);
    const pressed = this.#pressedThing;
    const under = findTapped(this.stage, at);
    if (pressed && pressed === under) this.#dispatch('click', pressed);
    if (this.#dragged) this.#dispatch('dragend', under);
    else this.#dispatch('tapend', pressed);
    this.letGo();
  }

  /** A finger, or a pressed mouse, is on its way. */
  get drags(): boolean {
    return this.#dragged && this.#pressedThing !== undefined;
  }

  /** Nothing is pressed any more, however that has ended. */
  letGo(): void {
    const pressed = this.#pressedThing;
    this.#pressedThing = undefined;
    this.#dispatch('letgo', pressed);
  }

  /** The finger that is down moves on, or the mouse, whether it is pressed or not. */
  move(at: Point): void {
    const from = this.position;
    this.#setPosition(at);
    this.onMove?.(at, from);
  }

  /** A drag stays one, also when it comes back to where it began. */
  #setPosition(at: Point): void {
    this.position = at;
    if (distance(at, this.pressedAt) > DRAG_DISTANCE) this.#startDrag();
  }

  #startDrag(): void {
    if (this.#dragged) return;
    this.#dragged = true;
    this.#dispatch('dragstart', this.#pressedThing);
  }

  #dispatch(event: EventName, target: Thing | undefined): void {
    for (let thing: Thing | null | undefined = target; thing; thing = thing.parent) {
      if (target) thing.emit(event, target);
    }
  }
}
