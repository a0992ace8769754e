/**
 * A figure that takes another pose. For a few ticks its parts are drawn on their way from where they were
 * seen, and its eyes shut if a part changes its picture. Only the drawing is eased: frames, scripts, places and
 * hit areas are the new pose's at once.
 */
import { Clip, create } from './clip.ts';
import { distance, type Place, turnedBy } from './geometry.ts';
import { Picture, type Thing } from './thing.ts';
import type { Track } from './timeline.ts';

/** How much of the old pose is still seen, tick by tick. */
const OLD_SHARE = [0.8, 0.5, 0.22, 0.06];
/** The frames of a blink that the eyes show meanwhile, and the ticks from its beginning until they may blink again. */
const BLINK = [7, 7, 5];
const OPEN_TICKS = 12;
/** In units: a part whose old place is farther away does not glide. */
const FAR = 200;

/** Only on the spot: a figure that appears elsewhere is there at once. */
export const startTransition = (pose: Clip, before: Clip): Transition | undefined =>
  pose.definition.figure === before.definition.figure && pose.x === before.x && pose.y === before.y
    ? new Transition(pose, before)
    : undefined;

const partName = ({ part, name }: Track) => part ?? name;

export class Transition {
  #tick = 0;
  /** The place of a hand is as seen from its forearm. */
  #oldPlaces = new Map<Thing, Place>();
  #forearms = new Map<Thing, Thing>();
  #eyes: Thing[] = [];

  constructor(pose: Clip, before: Clip) {
    const { eyes, hands } = pose.definition.figure ?? {};
    const [parts, oldParts] = [partsOf(pose), partsOf(before)];
    const oldPlaceOf = (part: Thing) => before.transition?.placeOf(part) ?? part;
    let pictureChanges = false;
    for (const [name, part] of parts) {
      const oldPart = oldParts.get(name);
      if (!oldPart) continue;
      const oldPlace = oldPlaceOf(oldPart);
      const [forearm, oldForearm] = [parts, oldParts].map(all => all.get(hands?.[name] ?? ''));
      if (forearm && oldForearm) {
        this.#forearms.set(part, forearm);
        this.#oldPlaces.set(part, seenFrom(oldPlaceOf(oldForearm), oldPlace));
      } else if (distance(oldPlace, part) < FAR) this.#oldPlaces.set(part, { ...oldPlace });
      if (eyes?.includes(name)) this.#eyes.push(part);
      pictureChanges ||= pictureOf(part) !== pictureOf(oldPart);
    }
    if (!pictureChanges) this.#eyes = [];
  }

  /** One tick on; false when it is over. */
  advance(): boolean {
    return ++this.#tick < (this.#eyes.length ? OPEN_TICKS : OLD_SHARE.length);
  }

  placeOf(part: Thing): Place {
    const oldPlace = this.#oldPlaces.get(part);
    const oldShare = OLD_SHARE[this.#tick];
    if (!oldPlace || !oldShare) return part;
    const forearm = this.#forearms.get(part);
    if (!forearm) return onTheWay(oldPlace, part, 1 - oldShare);
    return takenAlong(this.placeOf(forearm), onTheWay(oldPlace, seenFrom(forearm, part), 1 - oldShare));
  }

  /** The part itself, or the same eyes on another frame. */
  lookOf(part: Thing): Thing {
    if (!(part instanceof Clip && this.#eyes.includes(part))) return part;
    const blinksAgain = part.currentFrame > 2 && part.currentFrame < 10;
    const frame = BLINK[this.#tick] ?? (blinksAgain ? 0 : undefined);
    return frame === undefined ? part : standIn(part, frame);
  }
}

function partsOf({ children, definition }: Clip): Map<string, Thing> {
  const tracks = [...definition.tracks].reverse();
  return new Map(children.flatMap((child, i) => (child.onStage ? [[partName(tracks[i] as Track), child]] : [])));
}

/** The topmost picture: enough to tell a smile from a laugh. */
function pictureOf(thing: Thing): string | undefined {
  if (thing instanceof Picture) return thing.id;
  if (!(thing instanceof Clip)) return undefined;
  return pictureOf(thing.children.findLast(child => child.onStage) as Thing);
}

const standIns = new Map<string, Clip>();

/** Another of its kind that shows this frame. */
function standIn({ definition: { name } }: Clip, frame: number): Clip {
  const clip = standIns.get(name) ?? (create(name) as Clip);
  standIns.set(name, clip);
  clip.showFrame(Math.min(frame, clip.frames - 1));
  return clip;
}

const shortest = (angle: number) => angle - 360 * Math.round(angle / 360);

/** Turned the shorter way, and moved along the arc of that turn: so a forearm stays on its arm. */
function onTheWay(from: Place, to: Place, share: number): Place {
  const turn = shortest(to.skewX - from.skewX);
  const half = (turn * Math.PI) / 360;
  const way = Math.abs(half) < 0.01 ? share : Math.sin(share * half) / Math.sin(half);
  const { x, y } = turnedBy({ x: to.x - from.x, y: to.y - from.y }, ((share - 1) * turn) / 2);
  return {
    ...to,
    x: from.x + way * x,
    y: from.y + way * y,
    scaleX: from.scaleX + (to.scaleX - from.scaleX) * share,
    scaleY: from.scaleY + (to.scaleY - from.scaleY) * share,
    skewX: to.skewX - turn * (1 - share),
    skewY: to.skewY - turn * (1 - share),
  };
}

/** A hand's place as seen from its forearm. */
const seenFrom = ({ x, y, skewX }: Place, hand: Place): Place => ({
  ...hand,
  ...turnedBy({ x: hand.x - x, y: hand.y - y }, -skewX),
  skewX: hand.skewX - skewX,
  skewY: hand.skewY - skewX,
});

/** And back: where the forearm takes it. */
function takenAlong({ x, y, skewX }: Place, hand: Place): Place {
  const way = turnedBy(hand, skewX);
  return { ...hand, x: x + way.x, y: y + way.y, skewX: hand.skewX + skewX, skewY: hand.skewY + skewX };
}
