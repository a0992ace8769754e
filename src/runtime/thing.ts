/** Things on the stage: where each stands, what it looks like, and who hears its taps. The simplest are pictures and shapes. */
import type { Clip } from './clip.ts';
import { type Matrix, matrixOf, multiply, type Place, type Point } from './geometry.ts';
import type { Look } from './timeline.ts';

/** It gets the clip that ticks, or the thing that the event rises from. */
type Listener = (target: Thing) => void;
/**
 * "tick" after each tick of a clip; the others rise to the stage from what was pressed, but "dragend" from what lies under
 * the pointer. A press ends as a tap or as a drag, or as neither if the device takes the finger away; "letgo" follows in any
 * case. "takeover": another finger goes on with the press.
 */
export type EventName = 'tick' | 'mousedown' | 'takeover' | 'click' | 'tapend' | 'dragstart' | 'dragend' | 'letgo';

export abstract class Thing implements Place {
  x = 0;
  y = 0;
  scaleX = 1;
  scaleY = 1;
  skewX = 0;
  skewY = 0;
  regX = 0;
  regY = 0;
  alpha = 1;
  /** In units: how much higher it is drawn, while it hops or glides to its place. */
  lift = 0;
  /** In units: how much farther right it is drawn, while it glides to its place. */
  aside = 0;
  /** How many times as large it is drawn, about its middle. */
  grown = 1;
  /** Hidden, it is still drawn at this part of its size, while it goes. */
  remains = 0;
  /** Given by code, to a button for example: a tap on any part of it then reports the thing itself. */
  name = '';
  parent: Clip | null = null;
  /** Set by code; the timeline sets `onStage`. */
  visible = true;
  onStage = false;
  look: Look | undefined;
  mask: string | undefined;
  #listeners?: Map<EventName, Set<Listener>>;

  on(event: EventName, listener: Listener): void {
    this.#listeners ??= new Map();
    const set = this.#listeners.get(event) ?? new Set();
    this.#listeners.set(event, set.add(listener));
  }

  emit(event: EventName, target: Thing): void {
    for (const listener of [...(this.#listeners?.get(event) ?? [])]) listener(target);
  }

  get hasListeners(): boolean {
    return this.#listeners !== undefined;
  }

  /** From its own units to the stage's. */
  get stageMatrix(): Matrix {
    const own = matrixOf(this);
    return this.parent ? multiply(this.parent.stageMatrix, own) : own;
  }

  /** Where its own zero lies on the stage. */
  get stagePoint(): Point {
    const [, , , , x, y] = this.stageMatrix;
    return { x, y };
  }

  /** On the stage with all that hold it. */
  get connected(): boolean {
    return this.onStage && this.parent?.connected === true;
  }
}

/** One picture, its top left corner on its own origin. */
export class Picture extends Thing {
  constructor(
    readonly id: string,
    readonly width: number,
    readonly height: number,
    /** Where it is solid: for each of some rows its first and last 64th, as two letters; in blank rows two spaces. */
    readonly solid?: string,
    /** The part that its image holds: left, top, width and height. The rest is blank. */
    readonly filled: readonly [number, number, number, number] = [0, 0, width, height],
  ) {
    super();
  }
}

export interface Drawing {
  path: string;
  fill?: string | Gradient;
  stroke?: string;
  width?: number;
}
/** Colours along a line, or around a point when it has radii. */
export interface Gradient {
  from: readonly [x: number, y: number, radius?: number];
  to: readonly [x: number, y: number, radius?: number];
  stops: readonly (readonly [offset: number, colour: string])[];
}

export class Shape extends Thing {
  constructor(readonly drawings: readonly Drawing[]) {
    super();
  }
}
