/**
 * Which finger plays: one at a time, however many are down. The others wait: a palm on the glass, the thumb that holds the
 * tablet, or more fingers of the hand that plays.
 *
 * - A finger that comes down plays if it takes, presses or puts down something at once. All others are then forgotten until
 *   they are lifted. Until it moves, a finger that comes down right after it is of the same hand, and waits.
 * - Any other finger that comes down plays unless the playing finger holds the thing: it holds what it has taken, has come
 *   down on, or has drawn a long way. On a page it holds the button that it presses. While it only rests on another thing than
 *   the carried one, a finger that comes down where nothing can be taken has to wait, too.
 * - A waiting finger that moves on while the playing finger lies still may take over. If both lie side by side, it does so at
 *   once.
 * - From farther away the waiting finger has to come a long way first. If the playing finger has moved, the waiting finger
 *   must have held the thing before. It then takes what lies where it came down. If nothing lies there, the waiting finger may
 *   be an arm that slides: an arm takes the thing only from a finger that has come down and done nothing else.
 * - Two fingers of a hand draw one thing, and nobody knows which of them aims. So the thing is put down where it belongs if
 *   one of them is lifted there, and the other just after, or before.
 */
import { type Aim, aimOf, isMeant } from '../game/aim.ts';
import { pointer } from '../game/stage.ts';
import { distance, type Point } from '../runtime/geometry.ts';
import { game } from '../state.ts';
import { listen } from './device.ts';

/** In milliseconds. */
const JUST_NOW = 300;
/** In stage units: a finger that moves no farther only rolls. */
const ROLL = 25;
/** In stage units: how far fingers lie apart that have hold of one thing. */
const NEAR = 60;
/** In stage units: a finger that has come farther draws. */
const LONG_WAY = 75;

/** A finger that is down, or the pressed mouse. */
interface Finger {
  /** Where it came down. */
  start: Point;
  /** Where it lies, or lay before it rolled. */
  at: Point;
  /** What it came down on with a full hand, when it began to play; or the thing that it has taken, or drawn a long way. */
  holds: Aim['means'];
  /** When it came down, if it took something, put something down or pressed a button. */
  tapped?: number;
  /** When it last moved on. */
  moved?: number;
  /** Where the thing belongs, if another finger that had moved, too, was lifted there; and when that was. */
  goal?: { at: Point; time: number };
}

const isJustNow = (then: number | undefined, now: number) => then !== undefined && now - then < JUST_NOW;

export function followFingers(stage: HTMLElement): void {
  const down = new Map<number, Finger>();
  let playing: Finger | undefined;

  /** The thing comes along to the finger. */
  const letPlay = (finger: Finger) => {
    pointer.takeOver(finger.at);
    playing = finger;
  };

  /** A waiting finger moves on, while the playing one lies still or has left: does it take over? */
  const tryToPlay = (finger: Finger, wasNear: boolean) => {
    const { start, at, holds } = finger;
    // An empty hand may stir: in the bowl every finger does.
    if (game.dragObject ? wasNear : game.LineDraw) return letPlay(finger);
    if (!game.dragObject || distance(at, start) <= LONG_WAY) return;
    if (playing?.moved && holds !== 'the carried thing') return;
    if (aimOf(start).means === 'nothing' && (!playing || playing.tapped)) return;
    // As if it came down only now: if another thing lies there, it takes that.
    pointer.press(start);
    letPlay(finger);
  };

  /** Without `end`, nothing is put down. */
  const leave = (id: number, end = () => pointer.letGo()) => {
    const finger = down.get(id);
    down.delete(id);
    if (!finger || finger !== playing) return;
    playing = undefined;
    end();
  };

  listen(stage, {
    comesDown({ id, at, time, alone }) {
      // Others may have left unseen: the first finger of its kind ends them all, even a pen.
      for (const gone of alone ? down.keys() : [id]) leave(gone);
      const isSameHand = !playing?.moved && isJustNow(playing?.tapped, time);
      const taps = !isSameHand && isMeant(at);
      // In the bowl every finger stirs, and none is forgotten.
      if (taps && !game.LineDraw) down.clear();
      const finger: Finger = { start: at, at, holds: 'nothing', tapped: taps ? time : undefined };
      down.set(id, finger);
      const means = game.dragObject ? aimOf(at).means : undefined;
      const keepsTurn = playing?.holds === 'the carried thing' || (playing?.holds === 'another' && means === 'nothing');
      if (isSameHand || (!taps && keepsTurn)) return;
      pointer.press(at);
      playing = finger;
      // An empty hand may have taken something, or press a button of a page.
      finger.holds = means ?? (game.dragObject || (taps && !game.currentStep) ? 'the carried thing' : 'nothing');
    },
    moves({ id, at, time }) {
      const finger = down.get(id);
      if (!finger) {
        // The mouse moves the thing also while it isn't pressed, but never takes it from a finger.
        if (!game.byFinger && !playing) pointer.move(at);
        return;
      }
      if (distance(at, finger.at) > ROLL) {
        const wasNear = distance(finger.at, pointer.position) <= NEAR;
        Object.assign(finger, { at, moved: time });
        // While the playing finger is on its way, nobody takes over.
        if (!isJustNow(playing?.moved, time)) tryToPlay(finger, wasNear);
      }
      if (finger !== playing) return;
      if (game.dragObject && distance(at, finger.start) > LONG_WAY) finger.holds = 'the carried thing';
      pointer.move(at);
    },
    lifts({ id, at, time }) {
      const finger = down.get(id);
      // Of two fingers that draw one thing, this may be the one that aims.
      if (finger?.moved && game.dragObject && isMeant(at)) {
        if (!playing) letPlay(finger);
        else if (playing.moved) playing.goal = { at, time };
      }
      const goal = finger?.goal;
      leave(id, () => pointer.release(goal && isJustNow(goal.time, time) ? goal.at : at));
    },
    vanishes: ({ id }) => leave(id),
  });
}
