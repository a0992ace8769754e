/** What a small finger means: it lands beside things, slips, and takes hold again of what it has let go. */
import type { Clip } from '../runtime/clip.ts';
import { distance, type Point } from '../runtime/geometry.ts';
import { findTapped } from '../runtime/hits.ts';
import { game } from '../state.ts';
import { carried, getHitPoint } from './carry.ts';
import { fits, listOf } from './fits.ts';
import { flow } from './flow.ts';
import { hopUp } from './hop.ts';
import type { Level } from './rules.ts';
import { runningLevel } from './running.ts';
import { exportRoot, pointer } from './stage.ts';

export function followTouches(level: Clip): void {
  level.on('tick', () => {
    if (lastGrip) lastGrip.ticks++;
  });
  level.on('mousedown', onMouseDown);
  level.on('tapend', onTapEnd);
  level.on('dragend', onDragEnd);
}

/** A small finger lands up to so many units beside what it means. */
const FINGER_REACH = 30;
const AROUND = [FINGER_REACH / 2, FINGER_REACH].flatMap(far =>
  Array.from({ length: 8 }, (_, i) => [far * Math.cos((i * Math.PI) / 4), far * Math.sin((i * Math.PI) / 4)] as const),
);

/** In ticks: a second tap by a slip of the finger comes at once. */
const SLIP_TICKS = 24;

/** Where a finger took what is carried, or left it hanging after a drag, and how many ticks ago. */
let lastGrip: { at: Point; ticks: number } | undefined;

const isNearGrip = (far: number, at = pointer.position) => !!lastGrip && distance(at, lastGrip.at) <= far;

/** Whoever taps near it takes hold of it again. A slip counts from twice as far. */
const gripsAgain = (at?: Point) =>
  isNearGrip(lastGrip && lastGrip.ticks < SLIP_TICKS ? 2 * FINGER_REACH : FINGER_REACH, at);

/** What a finger may mean: what lies right under it, and then what lies beside. */
function* placesAt(finger: Point): Generator<Point> {
  yield finger;
  // Whoever has just been lifted isn't set down at once.
  if (carried() && gripsAgain(finger)) return;
  for (const [x, y] of AROUND) yield { x: finger.x + x, y: finger.y + y };
}

type Row = Level['drops'][number];

/** A free hand takes, a full one puts down, by those rows that count now. The finger then counts as being there. */
function takeOrPutDown(counts: (row: Row) => boolean = () => true): boolean {
  const finger = pointer.position;
  const holds = carried();
  for (const place of placesAt(finger)) {
    const isBeside = place !== finger;
    pointer.position = place;
    const row = holds ? findDrop(holds, place, row => counts(row) && !(isBeside && row.exact)) : findTap(isBeside);
    if (!row) continue;
    row.does();
    return true;
  }
  pointer.position = finger;
  return false;
}

const findDrop = (holds: string, at: Point, counts: (row: Row) => boolean) =>
  runningLevel().drops.find(
    row => fits(row, holds) && counts(row) && listOf<string>(row.onto).some(path => getHitPoint(path, at)),
  );

function findTap(isBeside: boolean) {
  const name = game.canPick && findTapped(exportRoot, pointer.position)?.name;
  if (!name) return undefined;
  return runningLevel().taps.find(
    row => listOf<string>(row.on).includes(name) && fits(row) && !(isBeside && row.exact),
  );
}

/** So many ticks after the first finger of a hand all have come down. */
const HAND_TICKS = 7;

/** Whether a second finger that comes down here puts down what the first one holds, unless that has only just taken it. */
export function putsDown(at: Point): boolean {
  const holds = carried();
  if (!holds || (lastGrip && lastGrip.ticks < HAND_TICKS)) return false;
  return [...placesAt(at)].some(place => findDrop(holds, place, ({ exact, whenLifted }) => !exact && !whenLifted));
}

/** A second finger takes over what the first one holds, but only close by; tells whether it does. */
export function takesOver(at: Point): boolean {
  const isClose = distance(at, pointer.position) <= 2 * FINGER_REACH;
  if (isClose) lastGrip = { at, ticks: 0 };
  return isClose;
}

function onMouseDown(): void {
  // A thumb on the screen's edge reaches the level also behind the panel.
  if (game.levelUp) return;
  // The panel that soon comes is not meant.
  if (game.isHappy) flow.isDeaf = true;
  if (flow.isTweenPlaying) return;
  const free = !game.dragObject;
  const at = pointer.position;
  if (takeOrPutDown(({ whenLifted }) => !whenLifted)) lastGrip = free ? { at, ticks: 0 } : undefined;
  else if (game.dragObject) hopUp(game.dragObject);
  else runningLevel().otherwise?.();
}

/** What is still in the hand may be meant to be put down now, or else the tap has missed. */
function onTapEnd(): void {
  if (!game.dragObject || takeOrPutDown(({ whenLifted }) => !!whenLifted)) return;
  if (!gripsAgain()) runningLevel().missed?.(isNearGrip(2 * FINGER_REACH));
}

/** A finger is lifted that has dragged something, and may have put it down on its way. */
function onDragEnd(): void {
  if (flow.isTweenPlaying) return;
  const { dragObject } = game;
  if (dragObject && !takeOrPutDown()) {
    lastGrip = { at: pointer.position, ticks: 0 };
    hopUp(dragObject);
  } else lastGrip = undefined;
}
