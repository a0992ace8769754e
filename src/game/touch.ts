/** Small fingers land beside things, slip, and take hold again of a thing that they have let go: this tells what they mean. */
import type { Clip } from '../runtime/clip.ts';
import { distance, type Point } from '../runtime/geometry.ts';
import { covers, findOnTop, findTapped } from '../runtime/hits.ts';
import { game } from '../state.ts';
import { rowsByThing } from './actors.ts';
import { bring, carried, comeAlong, getHitPoint, onMouseMove } from './carry.ts';
import { fits, listOf } from './fits.ts';
import { flow } from './flow.ts';
import { hopUp } from './hop.ts';
import type { Drop } from './rules.ts';
import { runningLevel } from './running.ts';
import { exportRoot, pointer } from './stage.ts';

export function followTouches(level: Clip): void {
  level.on('mousedown', onMouseDown);
  level.on('tapend', onTapEnd);
  level.on('dragend', onDragEnd);
  level.on('letgo', () => {
    isHolding = false;
    instead = undefined;
  });
  pointer.onMove = (at, from) => {
    if (instead && pointer.drags) takeInstead();
    // What she carries waits where it hangs; only a mouse always takes it along.
    if (!instead || !game.byFinger) onMouseMove(at, from);
  };
}

/** In stage units: how far beside a thing a small finger may land. */
const FINGER_REACH = 30;
/** In stage units: this near to where she last held the carried thing a finger rather means that than something beside. */
const BESIDE = 60;
const AROUND = [FINGER_REACH / 2, FINGER_REACH].flatMap(far =>
  Array.from({ length: 8 }, (_, i) => [far * Math.cos((i * Math.PI) / 4), far * Math.sin((i * Math.PI) / 4)] as const),
);

/** Where a finger took the carried thing, or left it hanging after a drag: a tap there takes hold of it again. */
let lastGrip: Point | undefined;

const isNearGrip = (at: Point, far = FINGER_REACH) => !!lastGrip && distance(at, lastGrip) <= far;

/** A finger means the carried thing anywhere on its picture. Under a mouse that picture always lies. */
const isOnCarried = (at: Point) =>
  isNearGrip(at) || (game.byFinger && !!game.dragObject && covers(game.dragObject, at));

/** The finger that is down has come down on the carried thing: to be lifted there is no miss. */
let isHolding = false;

/**
 * A finger has come down with a full hand, and means another thing: this takes or presses it, once the finger is lifted or
 * draws on. Until then it may be the heel of a hand, which only rests there while another finger plays.
 */
let instead: (() => void) | undefined;

/** The places that a finger may mean: first the one right under it, then those beside. */
function* placesAt(finger: Point, near?: number): Generator<Point> {
  yield finger;
  // Near where it was taken, a second tap must not put it back.
  if (carried() && isNearGrip(finger, near)) return;
  for (const [x, y] of AROUND) yield { x: finger.x + x, y: finger.y + y };
}

/** Whether a drop counts now, or only when the finger lifts. */
type Counts = (row: Drop) => boolean;

/** The action of a finger at this point: a free hand takes something or presses it, a full one puts down what it carries. */
function findAction(finger: Point, counts: Counts): (() => void) | undefined {
  return carried() ? findDrop(finger, counts) : findTap(finger);
}

function findDrop(finger: Point, counts: Counts): (() => void) | undefined {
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

function takeOrPutDown(counts: Counts): boolean {
  const act = findAction(pointer.position, counts);
  act?.();
  return !!act;
}

const atOnce: Counts = ({ whenLifted }) => !whenLifted;
const whenLifted: Counts = row => !atOnce(row);
const always: Counts = () => true;

/** Whether a finger that comes down here takes something or puts it down, or presses a button of a page. */
export function isMeant(at: Point): boolean {
  if (!game.currentStep || game.levelUp) return !!findTapped(exportRoot, at)?.name;
  return !flow.isTweenPlaying && !!findAction(at, atOnce);
}

/** In stage units: how high a thing hops when it is taken. Among others of its kind the child sees that she has it. */
const INTO_HAND = 20;

function onMouseDown(): void {
  // A thumb on the screen's edge reaches the level also behind the panel.
  if (game.levelUp) return;
  // The panel that soon comes must ignore these taps for joy.
  if (game.isHappy) flow.isDeaf = true;
  if (flow.isTweenPlaying) return;
  const { dragObject } = game;
  const finger = pointer.position;
  if (takeOrPutDown(atOnce)) {
    if (dragObject) lastGrip = undefined;
    else hopIntoHand();
    return;
  }
  isHolding = !!dragObject && isOnCarried(finger);
  if (dragObject && !isHolding) instead = findTap(finger);
  if (!dragObject || instead) return runningLevel().otherwise?.();
  comeAlong(dragObject, finger);
  // To come along from afar is answer enough.
  if (Math.hypot(dragObject.aside, dragObject.lift) < FINGER_REACH) hopUp(dragObject);
}

function hopIntoHand(): void {
  lastGrip = pointer.position;
  if (game.dragObject && carried() !== 'Dbaby') hopUp(game.dragObject, INTO_HAND);
}

function takeInstead(): void {
  const { targetObject } = game;
  instead?.();
  // If only a pane of the fridge has slid, that finger has no more to do.
  instead = game.targetObject === targetObject ? () => undefined : undefined;
  if (!instead) hopIntoHand();
}

/** A thing that is still in the hand may be put down now, or else the tap has missed. */
function onTapEnd(): void {
  if (!game.dragObject || flow.isTweenPlaying) return;
  if (instead) return takeInstead();
  if (takeOrPutDown(whenLifted)) lastGrip = undefined;
  else runningLevel().missed?.(isHolding || isNearGrip(pointer.position, BESIDE));
}

/** A finger is lifted that has dragged something, and may have put it down on its way. */
function onDragEnd(): void {
  if (flow.isTweenPlaying) return;
  if (instead) takeInstead();
  if (instead) return;
  const { dragObject } = game;
  if (dragObject && !takeOrPutDown(always)) {
    lastGrip = pointer.position;
    hopUp(dragObject);
    runningLevel().missed?.(true);
  } else lastGrip = undefined;
}
