/** One pointer over a stage: presses, clicks and moves, by mouse or finger. */
import type { Clip } from './clip.ts';
import type { Point } from './geometry.ts';
import { tapped } from './hits.ts';
import type { EventName, Thing } from './thing.ts';

type Moved = (at: Point, from: Point) => void;

/** Whose finger wanders farther than this before it is lifted, in stage units, has dragged something. */
export const DRAG = 18;

export class Pointer {
  /** Where it was last, also between events. */
  at: Point = { x: 0, y: 0 };
  #pressed: Thing | undefined;
  #since: Point = this.at;
  #dragged = false;
  #moves = new Set<Moved>();

  constructor(readonly stage: Clip) {}

  /** How far it is from where it last came down or was lifted. */
  get came(): number {
    return Math.hypot(this.at.x - this.#since.x, this.at.y - this.#since.y);
  }

  press(at: Point): void {
    // A finger arrives without a way: what it carries comes along.
    this.at = at;
    this.move(at);
    this.#dragged = false;
    this.#pressed = tapped(this.stage, at);
    this.#tell('mousedown', this.#pressed);
    this.#since = at;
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
    this.#since = at;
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
    this.#dragged ||= this.came > DRAG;
  }

  #tell(event: EventName, target: Thing | undefined): void {
    for (let thing: Thing | null | undefined = target; thing; thing = thing.parent) {
      if (target) thing.emit(event, { target, ...this.at });
    }
  }
}
