/** What a finger means: small ones land beside things, slip, and take hold again of a thing that they have let go. */
import { distance, type Point } from '../runtime/geometry.ts';
import { covers, findOnTop, findTapped } from '../runtime/hits.ts';
import { game } from '../state.ts';
import { rowsByThing } from './actors.ts';
import { bring, carried, getHitPoint, takenAt } from './carry.ts';
import { fits, listOf } from './fits.ts';
import { flow } from './flow.ts';
import type { Drop } from './rules.ts';
import { runningLevel } from './running.ts';
import { exportRoot } from './stage.ts';

/** In stage units: how far beside a thing a small finger may land. */
const FINGER_REACH = 30;
/** In stage units: so near to where the carried thing was taken, a finger beside other things means that thing. */
const BESIDE = 60;
const AROUND = [FINGER_REACH / 2, FINGER_REACH].flatMap(far =>
  Array.from({ length: 8 }, (_, i) => [far * Math.cos((i * Math.PI) / 4), far * Math.sin((i * Math.PI) / 4)] as const),
);

const isWhereTaken = (at: Point, far = FINGER_REACH) => !!takenAt && distance(at, takenAt) <= far;

/** The places that a finger may mean: first the one right under it, then those beside. */
function* placesAt(finger: Point, near?: number): Generator<Point> {
  yield finger;
  // Near where it was taken, a second tap must not put it back.
  if (carried() && isWhereTaken(finger, near)) return;
  for (const [x, y] of AROUND) yield { x: finger.x + x, y: finger.y + y };
}

/** Whether a drop counts now, or only when the finger lifts. */
type Counts = (row: Drop) => boolean;
const atOnce: Counts = ({ whenLifted }) => !whenLifted;
export const whenLifted: Counts = row => !atOnce(row);
export const always: Counts = () => true;

/** How a finger here puts down what is carried, if its place is there. */
export function findDrop(finger: Point, counts: Counts): (() => void) | undefined {
  const held = carried();
  for (const at of placesAt(finger)) {
    const drop = runningLevel().drops.find(
      row =>
        fits(row, held, at) &&
        counts(row) &&
        (at === finger || !row.exact) &&
        listOf<string>(row.onto).some(path => getHitPoint(path, at)),
    );
    if (drop) return () => bring(drop, at, finger);
  }
  return undefined;
}

/** A full hand does only what the level lets it do instead of putting down what it carries. */
function findTap(finger: Point): (() => void) | undefined {
  if (!game.canPick) return undefined;
  const rows = runningLevel().taps.filter(row => fits(row, undefined, finger));
  const taps = rowsByThing(rows, ({ on }) => listOf<string>(on));
  for (const at of placesAt(finger, BESIDE)) {
    const thing = findOnTop(taps.keys(), at);
    const tap = thing && taps.get(thing);
    if (tap && (at === finger || !tap.exact)) return carried() && !tap.instead ? undefined : tap.does?.bind(tap, at);
  }
  return undefined;
}

/** What a finger that comes down here does at once: a free hand takes or presses something, a full one puts its thing down. */
export const findAction = (finger: Point) => (carried() ? findDrop(finger, atOnce) : findTap(finger));

/** Whether a finger that comes down here takes something new, presses something or puts something down. */
export function isMeant(at: Point): boolean {
  if (!game.currentStep || game.levelUp) return !!findTapped(exportRoot, at)?.name;
  return !flow.isTweenPlaying && !!findAction(at);
}

/** What a finger means that has come down with a full hand, and has put nothing down. */
export interface Aim {
  means: 'the carried thing' | 'another' | 'nothing';
  /** Takes or presses the other thing, unless that is done. */
  act?: () => void;
}

export function aimOf(finger: Point): Aim {
  // A finger means the carried thing anywhere on its picture. A mouse is always on it.
  const isOnCarried = game.byFinger && !!game.dragObject && covers(game.dragObject, finger);
  if (isOnCarried || isWhereTaken(finger)) return { means: 'the carried thing' };
  const act = findTap(finger);
  if (act) return { means: 'another', act };
  return { means: isWhereTaken(finger, BESIDE) ? 'the carried thing' : 'nothing' };
}
