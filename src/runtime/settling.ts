/**
 * A figure that takes another pose. For a few ticks its parts are drawn on their way from where they were
 * seen, and its eyes shut while its face changes. Only the drawing is eased: frames, scripts, places and
 * hit areas are the new pose's at once.
 */
import { Clip, create } from './clip.ts';
import type { Place } from './geometry.ts';
import { Picture, type Thing } from './thing.ts';
import type { Track } from './timeline.ts';

/** How much of the old pose is still seen, tick by tick. */
const OLD = [0.8, 0.5, 0.22, 0.06];
/** The frames of a blink that the eyes show meanwhile, and for how long they then stay open. */
const BLINK = [7, 7, 5];
const OPEN = 12;
/** What is farther away is there at once. */
const FAR = 200;

/** Only on the spot: whoever appears elsewhere is there at once. */
export const settle = (pose: Clip, before: Clip): Settling | undefined =>
  pose.definition.figure === before.definition.figure && pose.x === before.x && pose.y === before.y
    ? new Settling(pose, before)
    : undefined;

const partOf = ({ part, name }: Track) => part ?? name;

export class Settling {
  #tick = 0;
  #from = new Map<Thing, Place>();
  #eyes: Thing[] = [];

  constructor(pose: Clip, before: Clip) {
    const old = seenIn(before);
    let other = false;
    for (const [part, thing] of seenIn(pose)) {
      const was = old.get(part);
      if (!was) continue;
      const seen = before.settling?.placeOf(was) ?? was;
      if (Math.hypot(seen.x - thing.x, seen.y - thing.y) < FAR) this.#from.set(thing, { ...seen });
      if (pose.definition.figure?.eyes?.includes(part)) this.#eyes.push(thing);
      other ||= pictureOf(thing) !== pictureOf(was);
    }
    if (!other) this.#eyes = [];
  }

  /** One tick on; false when the new pose is reached. */
  next(): boolean {
    return ++this.#tick < (this.#eyes.length ? OPEN : OLD.length);
  }

  placeOf(part: Thing): Place {
    const from = this.#from.get(part);
    const old = OLD[this.#tick];
    return from && old ? between(from, part, 1 - old) : part;
  }

  /** The part itself, or the same eyes shut. */
  lookOf(part: Thing): Thing {
    if (!(part instanceof Clip && this.#eyes.includes(part))) return part;
    const blinksAgain = part.currentFrame > 2 && part.currentFrame < 10;
    const frame = BLINK[this.#tick] ?? (blinksAgain ? 0 : undefined);
    return frame === undefined ? part : at(part, frame);
  }
}

function seenIn({ children, definition }: Clip): Map<string, Thing> {
  const tracks = [...definition.tracks].reverse();
  return new Map(children.flatMap((child, i) => (child.onStage ? [[partOf(tracks[i] as Track), child]] : [])));
}

/** The topmost picture: enough to tell a smile from a laugh. */
function pictureOf(thing: Thing): string | undefined {
  if (thing instanceof Picture) return thing.id;
  if (!(thing instanceof Clip)) return undefined;
  return pictureOf(thing.children.findLast(child => child.onStage) as Thing);
}

const still = new Map<string, Clip>();

/** Another of its kind that shows this frame. */
function at({ definition: { name } }: Clip, frame: number): Clip {
  const clip = still.get(name) ?? (create(name) as Clip);
  still.set(name, clip);
  clip.show(Math.min(frame, clip.frames - 1));
  return clip;
}

const shortest = (angle: number) => angle - 360 * Math.round(angle / 360);

/** Turned the shorter way, and moved along the arc of that turn: so a hand stays on its arm. */
function between(from: Place, to: Place, part: number): Place {
  const turn = shortest(to.skewX - from.skewX);
  const half = (turn * Math.PI) / 360;
  const way = Math.abs(half) < 0.01 ? part : Math.sin(part * half) / Math.sin(half);
  const [cos, sin] = [way * Math.cos((part - 1) * half), way * Math.sin((part - 1) * half)];
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  return {
    ...to,
    x: from.x + dx * cos - dy * sin,
    y: from.y + dx * sin + dy * cos,
    scaleX: from.scaleX + (to.scaleX - from.scaleX) * part,
    scaleY: from.scaleY + (to.scaleY - from.scaleY) * part,
    skewX: to.skewX - turn * (1 - part),
    skewY: to.skewY - turn * (1 - part),
  };
}
