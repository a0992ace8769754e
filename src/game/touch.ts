/** What a small finger means: it lands beside things, slips, and takes hold again of what it has let go. */
import type { Clip } from '../runtime/clip.ts';
import type { Point } from '../runtime/geometry.ts';
import { findTapped } from '../runtime/hits.ts';
import { game } from '../state.ts';
import { carried, getHitPoint } from './carry.ts';
import { fits, listOf } from './fits.ts';
import { flow } from './flow.ts';
import { hopUp } from './hop.ts';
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

const isNearGrip = (far: number) =>
  !!lastGrip && Math.hypot(pointer.position.x - lastGrip.at.x, pointer.position.y - lastGrip.at.y) <= far;

/** Whoever taps near it takes hold of it again. A slip counts from twice as far. */
const gripsAgain = () => isNearGrip(lastGrip && lastGrip.ticks < SLIP_TICKS ? 2 * FINGER_REACH : FINGER_REACH);

/**
 * A free hand takes, a full one puts down: what lies right under the finger, or else what is wished for beside it. The
 * finger then counts as being there.
 */
function takeOrPutDown(): boolean {
  const finger = pointer.position;
  const holds = carried();
  // Whoever has just been lifted isn't set down at once.
  const around = holds && gripsAgain() ? [] : AROUND.map(([x, y]) => ({ x: finger.x + x, y: finger.y + y }));
  for (const place of [finger, ...around]) {
    pointer.position = place;
    const isBeside = place !== finger;
    const row = holds ? findDrop(holds, isBeside) : findTap(isBeside);
    if (!row) continue;
    row.does();
    return true;
  }
  pointer.position = finger;
  return false;
}

const findDrop = (holds: string, isBeside: boolean) =>
  runningLevel().drops.find(
    row => fits(row, holds) && !(isBeside && row.exact) && listOf<string>(row.onto).some(path => getHitPoint(path)),
  );

function findTap(isBeside: boolean) {
  const name = game.canPick && findTapped(exportRoot, pointer.position)?.name;
  if (!name) return undefined;
  return runningLevel().taps.find(
    row => listOf<string>(row.on).includes(name) && fits(row) && !(isBeside && row.exact),
  );
}

function onMouseDown(): void {
  // A thumb on the screen's edge reaches the level also behind the panel.
  if (game.levelUp) return;
  // The panel that soon comes is not meant.
  if (game.isHappy) flow.isDeaf = true;
  if (flow.isTweenPlaying) return;
  const free = !game.dragObject;
  const at = pointer.position;
  if (takeOrPutDown()) lastGrip = free ? { at, ticks: 0 } : undefined;
  else if (game.dragObject) hopUp(game.dragObject);
  else runningLevel().otherwise?.();
}

/** A tap has put down nothing. */
function onTapEnd(): void {
  if (game.dragObject && !gripsAgain()) runningLevel().missed?.(isNearGrip(2 * FINGER_REACH));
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
