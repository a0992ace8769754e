/** One pointer over a stage: presses, clicks and moves, by mouse or finger. */
import type { Clip } from './clip.ts';
import type { Point } from './geometry.ts';
import { tapped } from './hits.ts';
import type { EventName, Thing } from './thing.ts';

type Moved = (at: Point, from: Point) => void;

/** Whose finger wanders farther than this before it is lifted, in stage units, has dragged something. */
export const DRAG = 18;

export class Pointer {
  /** Where it was last, also between events; pressed, where that was understood to be. */
  at: Point = { x: 0, y: 0 };
  #pressed: Thing | undefined;
  #down: Point = this.at;
  #dragged = false;
  #moves = new Set<Moved>();

  constructor(readonly stage: Clip) {}

  press(at: Point): void {
    // A finger arrives without a way: what it carries comes along.
    this.at = this.#down = at;
    this.move(at);
    this.#dragged = false;
    this.#pressed = tapped(this.stage, at);
    this.#tell('mousedown', this.#pressed);
  }

  /** A click is a press and a release on the same thing. */
  release(at: Point): void {
    this.#goesTo(at);
    const pressed = this.#pressed;
    const under = tapped(this.stage, at);
    this.#pressed = undefined;
    if (pressed && pressed === under) this.#tell('click', pressed);
    if (this.#dragged) this.#tell('dragend', under);
    else this.#tell('tapend', pressed);
  }

  /** With a mouse every move counts, with a finger only while it is down. */
  move(at: Point): void {
    const from = this.at;
    this.#goesTo(at);
    for (const listener of [...this.#moves]) listener(at, from);
  }

  onMove(listener: Moved): void {
    this.#moves.add(listener);
  }

  offMove(listener: Moved): void {
    this.#moves.delete(listener);
  }

  /** A drag stays one, also when it comes back to where it began. */
  #goesTo(at: Point): void {
    this.at = at;
    this.#dragged ||= Math.hypot(at.x - this.#down.x, at.y - this.#down.y) > DRAG;
  }

  #tell(event: EventName, target: Thing | undefined): void {
    for (let thing: Thing | null | undefined = target; thing; thing = thing.parent) {
      if (target) thing.emit(event, target);
    }
  }
}
