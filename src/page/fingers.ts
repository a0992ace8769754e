/**
 * Which finger plays: one at a time, however many are down.
 *
 * - A finger that comes down plays if it takes something or puts it down, or if the one that plays holds nothing. The
 *   fingers of one hand tap once.
 * - Any other takes over once it moves on near the one that plays, unless that is moving, too: two fingers of a hand draw one
 *   thing. With an empty hand it only stirs.
 * - Farther away it takes over once it has drawn a long way, if the one that plays hasn't moved at all: that may be the heel
 *   of a hand. A finger that was down before the thing was taken never does so: it may be the thumb that holds the tablet.
 */
import { aimOf, isMeant } from '../game/aim.ts';
import { hangsAt } from '../game/carry.ts';
import { pointer } from '../game/stage.ts';
import { distance, type Point } from '../runtime/geometry.ts';
import { DRAG_DISTANCE } from '../runtime/pointer.ts';
import { game } from '../state.ts';
import { listen } from './device.ts';

/** Milliseconds: so soon after a tap the next finger is of the same hand; so soon after a move a finger still draws. */
const JUST_NOW = 300;
/** In stage units: a finger farther from the carried thing doesn't hold it, until it has drawn this far. */
const GRIP = 60;

/** A finger that is down, or the pressed mouse. */
interface Finger {
  /** Where it came down, or has moved on to. */
  at: Point;
  /** Where it was when a finger last began to play. */
  start: Point;
  /** It was down before the thing was taken, and hasn't played since. */
  mayBeThumb?: boolean;
  /** The carried thing hangs on it. A tool that goes to work comes back to it. */
  holds?: boolean;
  /** When it took something or put it down, unless it has moved on since: then a helper may tap at once. */
  tapped?: number;
  /** When it last moved on. */
  moved?: number;
}

const isJustNow = (then: number | undefined, now: number) => then !== undefined && now - then < JUST_NOW;

export function followFingers(stage: HTMLElement): void {
  const down = new Map<number, Finger>();
  let playing: Finger | undefined;
  /** The one from which the finger that plays has taken over: it may take the thing back. */
  let robbed: Finger | undefined;

  const play = (finger: Finger, does: 'press' | 'takeOver') => {
    const hungAt = game.dragObject && hangsAt;
    for (const each of down.values()) {
      each.start = each.at;
      each.mayBeThumb ||= !hungAt;
    }
    pointer[does](finger.at);
    finger.mayBeThumb = false;
    finger.holds = !!game.dragObject && (!hungAt || distance(finger.at, hungAt) <= GRIP);
    robbed = does === 'takeOver' ? playing : undefined;
    playing = finger;
  };

  /** A finger that doesn't play moves on, while the one that plays lies still: does it take over? */
  const joinIn = (finger: Finger) => {
    const { at, start, mayBeThumb } = finger;
    const goesOn = game.dragObject ? distance(at, pointer.position) <= GRIP : game.LineDraw;
    if (goesOn) return play(finger, 'takeOver');
    if (!game.dragObject || mayBeThumb || distance(at, start) <= GRIP) return;
    if (playing?.moved && finger !== robbed) return;
    // It means what lay under it where it began.
    const { means } = aimOf(start);
    // A finger may wait with what it has taken: a hand that slides where nothing lies doesn't draw that away.
    if (means === 'nothing' && playing?.tapped) return;
    if (means === 'another') pointer.press(start);
    else pointer.letGo();
    // The thing comes along to where the finger is now.
    play(finger, 'takeOver');
  };

  const leave = (id: number, end = () => pointer.letGo()) => {
    const finger = down.get(id);
    down.delete(id);
    if (!finger || finger !== playing) return;
    playing = undefined;
    end();
  };

  listen(stage, {
    comesDown({ id, at, time, alone }) {
      // Of a finger that left unseen nothing may stay.
      for (const gone of alone ? down.keys() : [id]) leave(gone);
      const finger: Finger = { at, start: at };
      down.set(id, finger);
      if (isJustNow(playing?.tapped, time)) return;
      const taps = isMeant(at);
      if (taps || !playing?.holds) play(finger, 'press');
      if (taps) finger.tapped = time;
    },
    moves({ id, at, time }) {
      const finger = down.get(id);
      if (finger && distance(at, finger.at) > DRAG_DISTANCE) {
        if (finger !== playing && !isJustNow(playing?.moved, time)) joinIn(finger);
        Object.assign(finger, { at, moved: time, tapped: undefined });
        if (finger === playing) finger.holds ||= !!game.dragObject && distance(at, finger.start) > GRIP;
      }
      // The mouse also moves while it isn't pressed.
      if (finger ? finger === playing : !game.byFinger) pointer.move(at);
    },
    lifts: ({ id, at }) => leave(id, () => pointer.release(at)),
    vanishes: ({ id }) => leave(id),
  });
}
