/** What a finger does on a level, from when it comes down until it is lifted. `aim.ts` tells what it means. */
import type { Clip } from '../runtime/clip.ts';
import { distance } from '../runtime/geometry.ts';
import { game } from '../state.ts';
import { type Aim, aimOf, always, findAction, findDrop, whenLifted } from './aim.ts';
import { comeAlong, letHang, onMouseMove } from './carry.ts';
import { flow } from './flow.ts';
import { hopUp } from './hop.ts';
import { runningLevel } from './running.ts';
import { pointer } from './stage.ts';

export function followTouches(level: Clip): void {
  level.on('mousedown', comesDown);
  level.on('takeover', takesOver);
  level.on('dragstart', drawsOn);
  level.on('tapend', () => lifts(false));
  level.on('dragend', () => lifts(true));
  level.on('letgo', () => void (aim = CARRIED));
  pointer.onMove = (at, from) => {
    // What the child carries waits where it hangs; only a mouse always takes it along.
    if (aim.means !== 'another' || !game.byFinger) onMouseMove(at, from);
  };
}

const CARRIED: Aim = { means: 'the carried thing' };

/**
 * What the finger that is down means with a full hand. Another thing it takes only once it is lifted or draws on: until then it
 * may be the heel of a hand, which only lies there while another finger plays.
 */
let aim = CARRIED;

/** In stage units: a thing that comes along from farther away needs no hop, too. */
const NEAR = 30;

function comesDown(): void {
  // A thumb on the screen's edge reaches the level also behind the panel.
  if (game.levelUp) return;
  // The panel that soon comes must ignore these taps for joy.
  if (game.isHappy) flow.isDeaf = true;
  if (flow.isTweenPlaying) return;
  const { dragObject } = game;
  const finger = pointer.position;
  const act = findAction(finger);
  if (act) return act();
  if (dragObject) aim = aimOf(finger);
  if (!dragObject || aim.means === 'another') return runningLevel().otherwise?.();
  comeAlong(dragObject, finger);
  if (Math.hypot(dragObject.aside, dragObject.lift) < NEAR) hopUp(dragObject);
}

/** Another finger takes over: what the child carries comes along to it. */
function takesOver(): void {
  if (game.dragObject && aim.means !== 'another' && !flow.isTweenPlaying) comeAlong(game.dragObject, pointer.position);
}

function drawsOn(): void {
  if (game.byFinger && aim.means === 'another') actOnOther();
}

/** In stage units: a mouse that is let go nearer to where it was pressed has clicked, and only slipped. */
const SLIP = 60;

function lifts(isDrag: boolean): void {
  const { dragObject } = game;
  if (!dragObject || flow.isTweenPlaying) return;
  // With a mouse a child sees herself drag what hangs on it, not what it was pressed on.
  const dragsCarried = !game.byFinger && distance(pointer.position, pointer.pressedAt) >= SLIP;
  if (aim.means === 'another' && !dragsCarried) return actOnOther();
  const putDown = findDrop(pointer.position, isDrag ? always : whenLifted);
  if (putDown) return putDown();
  if (isDrag) letHang(dragObject);
  runningLevel().missed?.(isDrag || aim.means !== 'nothing');
}

/** The other thing is taken, or pressed. */
function actOnOther(): void {
  const { targetObject } = game;
  aim.act?.();
  // If only a pane of the fridge has slid, that finger has no more to do.
  aim = game.targetObject === targetObject ? { means: 'another' } : CARRIED;
}
