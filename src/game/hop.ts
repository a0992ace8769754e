/** Small movements: things hop when tapped out of turn, fall when they are put down, and grow or shrink as they come or go. */
import { type Point, unapply } from '../runtime/geometry.ts';
import { findOnTop } from '../runtime/hits.ts';
import type { Thing } from '../runtime/thing.ts';
import { type Step, tween } from '../runtime/tweens.ts';
import { findThing, rowsByThing } from './actors.ts';
import { pointer } from './stage.ts';

/** Things that hop together, by their names in the scene, and how high each hops. */
export type Heights = Readonly<Record<string, number>>;

const HEIGHT = 10;
/** Fainter things can be tapped, but are not seen. */
const SEEN = 0.3;

/**
 * Of these, the thing that is seen on top under the finger hops; if none is seen there, the one that can be tapped there. The
 * wish in its bubble is always one of them: `otherwise: hopping('bunny', { crib: 10, pogo3: 10 })`. It tells whether there was
 * such a thing.
 */
export const hopping = (...loose: readonly (string | Heights)[]) => {
  const groups = ['hint', ...loose].map(thing => (typeof thing === 'string' ? { [thing]: HEIGHT } : thing));
  return () => {
    const things = rowsByThing(groups, Object.keys);
    const touched = (faintest?: number) => findOnTop(things.keys(), pointer.position, faintest);
    const thing = touched(SEEN) ?? touched();
    hop(thing && things.get(thing));
    return !!thing;
  };
};

export function hop(heights: Heights = {}): void {
  for (const [path, height] of Object.entries(heights)) {
    const thing = findThing(path);
    if (thing) hopUp(thing, height);
  }
}

export function hopUp(thing: Thing, height = HEIGHT): void {
  tween(thing, [...bounce(height), ...bounce(0.3 * height)]);
}

/** On a page: the person or pet that has been tapped hops, but not the table that Ninu has before her. */
export function hopFigure(tapped: Thing): void {
  let part = tapped;
  while (part.parent && !part.parent.definition.figure) part = part.parent;
  const figure = part.parent;
  const parts = figure?.children.filter(child => figure.nameOf(child) !== 'table') ?? [];
  if (parts.includes(part)) for (const child of parts) hopUp(child);
}

/** The things that lie about on the title, and the pictures below the words. */
const LOOSE = /^(corn|butter|egg\d|stars|shown .+)$/;

/** On a page: the thing that has been tapped hops, too. */
export function hopLoose(tapped: Thing): void {
  for (let part = tapped; part.parent; part = part.parent) {
    if (LOOSE.test(part.parent.nameOf(part) ?? '')) return hopUp(part);
  }
}

/** Put in from above. */
export function fall(thing: Thing, height: number): void {
  thing.lift = height;
  tween(thing, [{ to: { lift: 0 }, time: 17 * Math.sqrt(height) }, ...bounce(0.9 * Math.sqrt(height))]);
}

/** Comes to its place from this distance, in stage units. It is only drawn so: its timeline may move it, too. */
export function glide(thing: Thing, from: Point): void {
  const [a, b, c, d] = thing.parent?.stageMatrix ?? [1, 0, 0, 1];
  const { x, y } = unapply([a, b, c, d, 0, 0], from) ?? from;
  [thing.aside, thing.lift] = [x, -y];
  tween(thing, [{ to: { aside: 0, lift: 0 }, time: 300, ease: 'sine-out' }]);
}

/** About four ticks. */
const GROWS = { time: 160, ease: 'sine-out' } as const;

/** For the rules the thing is there at once; only its picture grows out of its middle. */
export function appear(thing: Thing | undefined): void {
  if (!thing) return;
  thing.visible = true;
  grow(thing, 0.2);
}

/** Changes from one size to another: 1 is its own. */
export function grow(thing: Thing, from: number, to = 1): void {
  thing.grown = from;
  tween(thing, [{ to: { grown: to }, ...GROWS }]);
}

/** For the rules the thing is gone at once; only its picture shrinks back into its middle. */
export function vanish(thing: Thing | null | undefined): void {
  if (!thing?.visible) return;
  thing.visible = false;
  thing.remains = 0.8;
  tween(thing, [{ to: { remains: 0 }, ...GROWS }]);
}

function bounce(height: number): Step[] {
  const time = 35 * Math.sqrt(height);
  return [
    { to: { lift: height }, time, ease: 'sine-out' },
    { to: { lift: 0 }, time, ease: 'quad-in-out' },
  ];
}
