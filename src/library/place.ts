/** Where a thing stands, how it moves, and what it shows: the words that all clips are written in. */
import { HOME, type Place } from '../runtime/geometry.ts';
import type { Key, Look, Play, Track } from '../runtime/timeline.ts';
import type { SymbolName } from './cast/index.ts';
import { type PictureName, sizes } from './pictures.ts';

/** How a thing stands: everything left out is as drawn. */
export interface Stand {
  scale?: number | readonly [x: number, y: number];
  /** Degrees, clockwise. */
  turn?: number;
  /** Degrees by which its upright and its level lines lean; 180 apart, it is mirrored. */
  skew?: readonly [x: number, y: number];
  /** Left to right. */
  mirror?: boolean;
  /** Its own point that lies on its place and that it turns about. */
  pivot?: readonly [x: number, y: number];
  alpha?: number;
}

/** A stop on its way. `{}` is rest; dx, dy, turn and grow add to it, all else replaces it. */
export interface Move extends Stand {
  x?: number;
  y?: number;
  dx?: number;
  dy?: number;
  /** Times its size at rest. */
  grow?: number;
  /** On the way here: 1 brakes, -1 gathers speed. */
  ease?: number;
  /** It is here at once, without a way. */
  jump?: boolean;
}

/**
 * Frames: `9` is from frame 9 on (in a `picker` only frame 9), `'9-40'` only these. A move arrives on frame 9, or rests
 * from 9 to 40.
 */
export type Times<T> = { readonly [frames: number | string]: T };

/** What a thing shows: a number holds that frame, `null` is nothing. If left out, it plays by itself. */
export type Show = number | null | ShowMode | Swap;
interface ShowMode {
  readonly mode: 'synched' | 'independent' | 'still';
  readonly start: number;
  readonly hold: boolean;
}
interface Swap {
  readonly symbol: SymbolName;
  readonly show: Show | undefined;
}

/** Goes along with its parent from this frame, and holds the last. */
export const from = (start: number): ShowMode => ({ mode: 'synched', start, hold: true });
/** Goes along with its parent from this frame, round and round. */
export const loopFrom = (start: number): ShowMode => ({ mode: 'synched', start, hold: false });
/** Plays by itself (again). */
export const itself: ShowMode = { mode: 'independent', start: 0, hold: false };
/** Holds its first frame, like a picture of itself: not even its eyes blink. */
export const still: ShowMode = { mode: 'still', start: 0, hold: false };
/** Another symbol in its place. */
export const swap = (symbol: SymbolName, show?: Show): Swap => ({ symbol, show });

export interface How extends Stand, Look {
  /** The frames that it is on stage: `'0-38'`, `'1-9 40-48'`. If left out: all. */
  on?: string;
  show?: Show | Times<Show>;
  move?: Times<Move>;
  /** Its name, where the place doesn't give one. */
  as?: string;
  /** In a pose: the group that it moves with, or several: `'arm body'`; or the hand that carries it, upright. */
  with?: string;
  /** In a pose: the part that it lies right under. If left out, it lies on top. */
  below?: string;
  /** Seen only through this mask of the clip. */
  mask?: string;
  visible?: boolean;
}

export interface At {
  readonly symbol: SymbolName;
  readonly x: number;
  readonly y: number;
  readonly how: How;
}

/** A symbol in its place: `at('_333', -17, -13, { scale: 0.76 })`. */
export const at = (symbol: SymbolName, x = 0, y = 0, how: How = {}): At => ({ symbol, x, y, how });

/** A picture with its middle on its place; it grows, turns and mirrors about it: `middle('_260', 0, 0, { turn: 20 })`. */
export function middle(picture: PictureName, x = 0, y = 0, how: Omit<How, 'pivot'> = {}): At {
  const [width, height] = sizes[picture];
  return at(picture, x, y, { ...how, pivot: [width / 2, height / 2] });
}

/** The same thing, told anew in some ways: `but(bag, { on: '0-9' })`. */
export const but = (thing: At, how: How): At => ({ ...thing, how: { ...thing.how, ...how } });

/** The same frames for several things: `...on('1-14', { cup: at(…), plate: at(…) })`. */
export function on<T extends Record<string, At>>(frames: string, things: T): T {
  return each(things, () => ({ on: frames }));
}

/** Several things seen only through a mask of the clip. */
export function inside<T extends Record<string, At>>(mask: string, things: T): T {
  return each(things, () => ({ mask }));
}

/**
 * Several things that keep their shape where the stage is stretched: each about its own place, or all about one upright
 * line of the scene, as the dinner on its tray: so they stay together. Whoever walks or flies within their own clip
 * is marked there, too, or their way shrinks with them.
 */
export function inShape<T extends Record<string, At>>(things: T, x?: number): T {
  return each(things, thing => ({ stretches: false, axis: (x ?? thing.x) - thing.x }));
}

function each<T extends Record<string, At>>(things: T, how: (thing: At) => How): T {
  const entries = Object.entries(things).map(([name, thing]) => [name, but(thing, how(thing))]);
  return Object.fromEntries(entries) as T;
}

/**
 * Grows out of a point, evenly or braking, and shrinks back into it, as speech bubbles do:
 * `...pops('1-9', '40-48', 0.3)`.
 */
export function pops(grow: string, shrink: string, small: number, ease = 0): Pick<How, 'on' | 'move'> {
  const [[begin, full], [last, end]] = [span(grow), span(shrink)];
  const tiny: Move = { grow: small, alpha: 0 };
  return {
    on: `${begin}-${end}`,
    move: { [begin]: { ...tiny, jump: true }, [full]: { ease }, [last]: {}, [end]: tiny },
  };
}

/** `'9-40'` or `'9'` as first and last frame. */
export function span(text: string): [first: number, last: number] {
  const [first = '0', last = first] = text.split('-');
  return [Number(first), Number(last)];
}

export const spans = (text: string) => text.trim().split(/\s+/).map(span);

const asPair = (value: number | readonly [number, number]) => (typeof value === 'number' ? [value, value] : value);

export const placeOf = (x: number, y: number, how: Stand): Place => applyMove({ ...HOME, x, y }, how);

/** The place of one stop on the way of a thing that rests at `rest`. */
export function applyMove(rest: Place, move: Move): Place {
  const place = { ...rest };
  const { x, y, dx = 0, dy = 0, scale, skew, mirror, pivot, alpha, turn = 0, grow = 1 } = move;
  place.x = (x ?? rest.x) + dx;
  place.y = (y ?? rest.y) + dy;
  if (scale !== undefined) [place.scaleX = 1, place.scaleY = 1] = asPair(scale);
  if (skew) [place.skewX, place.skewY] = skew;
  if (mirror !== undefined) place.skewY = place[skew ? 'skewY' : 'skewX'] + (mirror ? 180 : 0);
  if (pivot) [place.regX, place.regY] = pivot;
  if (alpha !== undefined) place.alpha = alpha;
  place.scaleX *= grow;
  place.scaleY *= grow;
  place.skewX += turn;
  place.skewY += turn;
  return place;
}

/** The entries in the order of their frames. `limited`: for these frames only, not from there on. */
export function entriesOf<T>(times: Times<T>): { frame: number; until: number; value: T; limited: boolean }[] {
  return Object.entries(times)
    .flatMap(([when, value]) =>
      when.split(' ').map(part => {
        const [frame, until] = span(part);
        return { frame, until, value, limited: part.includes('-') };
      }),
    )
    .sort((a, b) => a.frame - b.frame);
}

export function keysOf(rest: Place, times?: Times<Move>): Key[] {
  if (!times) return [{ frame: 0, ...rest }];
  const list: Key[] = [];
  for (const { frame, until, value } of entriesOf(times)) {
    if (!list.length && frame > 0) list.push({ frame: 0, ...rest });
    const place = applyMove(rest, value);
    list.push({ frame, ...place, glide: frame > 0 && !value.jump ? (value.ease ?? 0) : undefined });
    if (until > frame) list.push({ frame: until, ...place });
  }
  return list;
}

/** Whether it is told by frames, not once for all. */
export const isTimes = <T>(told: T | Times<T>): told is Times<T> =>
  typeof told === 'object' && told !== null && Object.keys(told).every(frames => /^\d/.test(frames));

/** Which value counts when: one for some frames only (`'9-40'`) overrides one without an end (`9`). */
export function runsOf<T>(told: T | Times<T>, frames: number): { value?: T; first: number; last: number }[] {
  if (!isTimes(told)) return [{ value: told, first: 0, last: frames - 1 }];
  const entries = entriesOf(told);
  const ranked = [false, true].flatMap(limited => entries.filter(entry => entry.limited === limited));
  const runs: { entry?: (typeof entries)[0]; value?: T; first: number; last: number }[] = [];
  for (let frame = 0; frame < frames; frame++) {
    const entry = ranked.findLast(({ frame: first, until, limited }) => frame >= first && (frame <= until || !limited));
    const run = runs.at(-1);
    if (run && run.entry === entry) run.last = frame;
    else runs.push({ entry, value: entry?.value, first: frame, last: frame });
  }
  return runs;
}

/** What stands in one place over time: one entry for each symbol that is ever seen there. */
export function symbolsShown(
  symbol: SymbolName,
  { on, show }: How,
  frames: number,
): Pick<Track, 'symbol' | 'on' | 'plays'>[] {
  const limits = on === undefined ? undefined : spans(on);
  if (show === undefined) return [{ symbol, on: limits }];
  const runs = runsOf(show, frames).flatMap(({ value, first, last }) => {
    if (value === null) return [];
    const seen = typeof value === 'object' && 'symbol' in value ? value : { symbol, show: value };
    return (limits ?? [[first, last]])
      .map(([from, until]) => ({ ...seen, first: Math.max(first, from), last: Math.min(last, until) }))
      .filter(({ first, last }) => first <= last);
  });
  return [...new Set(runs.map(({ symbol }) => symbol))].map(symbol => {
    const own = runs.filter(run => run.symbol === symbol);
    return {
      symbol,
      on: own.map(({ first, last }) => [first, last]),
      plays: own.map(({ first, show }) => playOf(show, first)),
    };
  });
}

function playOf(show: Show | undefined, frame: number): Play {
  if (typeof show === 'number') return { frame, mode: 'single', start: show };
  if (show && 'mode' in show) return { frame, ...show };
  return { frame, mode: 'independent' };
}
