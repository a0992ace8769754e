/**
 * The kinds of clips. A clip is data, close to what it tells:
 *
 *   picker('Mc_Rabbit_lip', 9, { 0: at('_333', -17, -13, { scale: 0.76 }), 4: at('_335', -13, -12) });
 *   stateClip('Mc_Grandpains4', { normal: 'GPstand', ok: 'GPstandhello', blank: null }, { at: { x: 2, y: -9 } });
 *   holder('onion', middle('_260'));
 *   clip('arrow', { arrow: at('_246', 0, 0, { move: { 6: { dy: 4 }, 12: {} } }) }, { frames: 13 });
 */
import { define, register } from '../runtime/clip.ts';
import { reportMistake } from '../runtime/mistakes.ts';
import { type Drawing, type Gradient, Shape } from '../runtime/thing.ts';
import type { Definition, Key, Mask, Play, Script, Track } from '../runtime/timeline.ts';
import type { LabelOf, SymbolName } from './cast/index.ts';
import type { ClipName } from './names.ts';
import {
  type At,
  at,
  but,
  entriesOf,
  type How,
  isTimes,
  keysOf,
  type Move,
  placeOf,
  type Shown,
  type Stand,
  spans,
  symbolsShown,
  type Times,
} from './place.ts';
import { type Playing, playing } from './playing.ts';

export { at, but, from, inside, itself, loopFrom, middle, on, pops, swap } from './place.ts';

export type Things = Readonly<Record<string, At>>;

type Paths = string | null | Times<string | null>;
/**
 * A window that parts are seen through: a path, or one for each frame where it changes; it may move and grow. `whole`:
 * a whole place lies behind it, which is drawn as one picture.
 */
export type Window = Paths | { path: Paths; x?: number; y?: number; move: Times<Move>; whole?: boolean };

export interface ClipOptions extends Playing {
  masks?: Readonly<Record<string, Window>>;
}

/** Tracks of one thing: one for each symbol that is seen in its place. */
function tracksOf(name: string, thing: At, frames: number, way?: Key[]): Track[] {
  const { how, symbol } = thing;
  const { mask, visible, tappable, shadow, colour } = how;
  const rest = keysOf(placeOf(thing.x, thing.y, how), how.move);
  return symbolsShown(symbol, how, frames).map((one: Shown, index) => ({
    name: index ? `${name}_${one.symbol}` : name,
    ...(index && { part: name }),
    symbol: one.symbol,
    keys: way ?? rest,
    ...(one.on && { on: one.on }),
    ...(one.plays.length && { plays: one.plays }),
    ...(mask && { mask }),
    ...(visible !== undefined && { visible }),
    ...(tappable !== undefined && { tappable }),
    ...((shadow || colour) && { look: { ...(shadow && { shadow }), ...(colour && { colour }) } }),
  }));
}

function masksOf(windows: ClipOptions['masks']): Definition['masks'] {
  if (!windows) return undefined;
  const pathsOf = (window: Paths): Mask['paths'] => {
    if (typeof window === 'string' || !window) return [{ frame: 0, path: window }];
    let open: string | null = null;
    const paths = entriesOf(window).flatMap(({ frame, until, value, limited }) => {
      if (limited)
        return [
          { frame, path: value },
          { frame: until + 1, path: open },
        ];
      open = value;
      return [{ frame, path: value }];
    });
    // Of two that begin on one frame the later counts.
    return [{ frame: 0, path: null }, ...paths].filter(({ frame }, i) => paths[i]?.frame !== frame);
  };
  const maskOf = (window: Window): Mask => {
    if (typeof window === 'string' || !window || !('path' in window)) return { paths: pathsOf(window) };
    const { path, x = 0, y = 0, move, whole } = window as Extract<Window, { path: Paths }>;
    return { paths: pathsOf(path), keys: keysOf(placeOf(x, y, {}), move), ...(whole && { whole }) };
  };
  return Object.fromEntries(Object.entries(windows).map(([name, window]) => [name, maskOf(window)]));
}

/** Up to the last frame that anything is told for. */
export function framesTold(things: readonly Pick<At, 'how'>[], how: Omit<Playing, 'frames'>): number {
  const { stops: halts = [], ends = [], whole = [], through = [], scripts = {}, moments = {}, labels = {}, talk } = how;
  const lists = [halts, ends, whole, through, Object.keys(scripts), Object.keys(moments), Object.values(labels)];
  const told = [...lists.flat(), talk?.to ?? 0].map(Number);
  const until = (times: object) => entriesOf(times as Times<unknown>).map(stop => stop.until);
  for (const { how } of things) {
    if (how.on) told.push(...spans(how.on).map(([, last]) => last));
    if (how.move) told.push(...until(how.move));
    if (isTimes(how.show)) told.push(...until(how.show));
  }
  return Math.max(0, ...told) + 1;
}

/** Things by name, topmost first, then how it plays. */
export function clip(name: ClipName, things: Things, how: ClipOptions = {}): void {
  define(name, () => {
    const frames = how.frames ?? framesTold(Object.values(things), how);
    return definition(name, Object.entries(things), how, frames);
  });
}

/** A clip of these things, each on its own way or on a given one. */
export function definition(
  name: string,
  things: readonly (readonly [name: string, thing: At, way?: Key[]])[],
  how: ClipOptions,
  frames: number,
): Definition {
  const told = framesTold(
    things.map(([, thing]) => thing),
    how,
  );
  if (told > frames) reportMistake(`${name} has ${frames} frames, but something is told for frame ${told - 1}`);
  const masks = masksOf(how.masks);
  return {
    name,
    ...playing(how, frames),
    tracks: things.flatMap(([part, thing, way]) => tracksOf(part, thing, frames, way)),
    ...(masks && { masks }),
  };
}

/** One thing, or several, in a fixed place: most of them hold one picture. */
export function holder(name: ClipName, ...things: readonly At[]): void {
  clip(name, Object.fromEntries(things.map((thing, i) => [thing.how.as ?? `${thing.symbol}${i || ''}`, thing])));
}

type Frame = SymbolName | At | null | readonly (SymbolName | At)[];

const listed = (row: Frame | undefined): readonly (SymbolName | At)[] =>
  Array.isArray(row) ? row : row ? [row as SymbolName | At] : [];

/** A table of what each frame shows. The same symbol on two frames is the same thing. */
function tracksOfRows(rows: readonly (Frame | undefined)[], home: How & { x?: number; y?: number } = {}): Track[] {
  const { x = 0, y = 0, ...how } = home;
  const found: (Track & { keys: Key[]; on: [number, number][]; plays: Play[] })[] = [];
  rows.forEach((row, frame) => {
    /** Where the next new thing belongs, so that each frame keeps its order. */
    let place = 0;
    const names: string[] = [];
    for (const entry of listed(row)) {
      const thing = typeof entry === 'string' ? at(entry, x, y, how) : entry;
      const count = names.filter(name => name === thing.symbol).length;
      names.push(thing.symbol);
      const name = thing.how.as ?? `${thing.symbol}${count ? `_${count + 1}` : ''}`;
      const [made] = tracksOf(name, thing, 1);
      if (!made) continue;
      const key = { ...(made.keys[0] as Key), frame };
      const play: Play = { mode: 'independent', ...made.plays?.[0], frame };
      const known = found.find(track => track.name === name);
      if (known) {
        place = found.indexOf(known) + 1;
        const [first, last] = known.on.at(-1) ?? [];
        if (first !== undefined && last === frame - 1) known.on.splice(-1, 1, [first, frame]);
        else known.on.push([frame, frame]);
        known.keys.push(key);
        known.plays.push(play);
      } else {
        const next = listed(row)
          .slice(names.length)
          .map(other => found.findIndex(track => track.symbol === (typeof other === 'string' ? other : other.symbol)))
          .find(at => at >= place);
        place = next ?? found.length;
        found.splice(place++, 0, { ...made, keys: [{ ...key, frame: 0 }], on: [[frame, frame]], plays: [play] });
      }
    }
  });
  return found.map(({ plays, ...track }) =>
    plays.some(play => play.mode !== 'independent') ? { ...track, plays } : track,
  );
}

/** Pictures of one part, chosen by number; `'4-6'` is three frames. Missing numbers are empty frames. */
export function picker(name: ClipName, frames: number, pictures: Times<Frame>, how: ClipOptions = {}): void {
  define(name, () => {
    const rows: Frame[] = Array.from({ length: frames }, () => null);
    for (const { frame, until, value } of entriesOf(pictures)) rows.fill(value, frame, until + 1);
    const masks = masksOf(how.masks);
    return { name, ...playing(how, frames), tracks: tracksOfRows(rows), ...(masks && { masks }) };
  });
}

interface States<Label extends string> extends Pick<Playing, 'hushes' | 'whole' | 'through'> {
  /** Where the states stand. */
  at?: Stand & { x: number; y: number };
  /** What is there in all states, above them or below. */
  over?: Things;
  under?: Things;
  /** Which of these things are missing in which states. */
  without?: Readonly<Record<string, readonly (Label | `#${number}`)[]>>;
  /** Which of them stand elsewhere in which states. */
  elsewhere?: Readonly<Record<string, Readonly<Partial<Record<Label | `#${number}`, Move>>>>>;
  /** What happens when a state is entered. */
  enter?: Readonly<Partial<Record<Label | `#${number}`, Script>>>;
}

/**
 * A table of states, one frame each, stopped on the first. `null` shows nothing, a list several things,
 * `at(…)` stands elsewhere than the others. `'#8'` is frame 8, which has no label. A label that is
 * declared twice is told once more with a `*`: the later frame is meant by it.
 */
export function stateClip<Name extends ClipName>(
  name: Name,
  states: Readonly<Record<LabelOf<Name>, Frame> & Record<`#${number}` | `${string}*`, Frame>>,
  how: States<LabelOf<Name>> = {},
): void {
  define(name, () => {
    const names = Object.keys(states);
    names.forEach((state, frame) => {
      if (state.startsWith('#') && state !== `#${frame}`) throw new Error(`${name}: ${state} stands on frame ${frame}`);
    });
    const labels = new Map(
      names.flatMap((state, frame) => (state.startsWith('#') ? [] : [[state.replace('*', ''), frame] as const])),
    );
    const frameOf = (state: string) => (state.startsWith('#') ? Number(state.slice(1)) : (labels.get(state) ?? -1));
    const moved = (thing: At, states: Readonly<Record<string, Move | undefined>>): At => {
      const there = Object.entries(states).map(([state, move]) => [frameOf(state), { ...move, jump: true }] as const);
      const back = there.map(([frame]) => [frame + 1, { jump: true }] as const);
      return but(thing, { move: Object.fromEntries([...back, ...there]) });
    };
    const around = (things: Things = {}): Track[] =>
      Object.entries(things).flatMap(([part, thing]) => {
        const missing = (how.without?.[part] ?? []).map(frameOf);
        const frames = names.map((_, frame) => frame).filter(frame => !missing.includes(frame));
        const elsewhere = how.elsewhere?.[part];
        return tracksOf(part, elsewhere ? moved(thing, elsewhere) : thing, names.length).map(track =>
          missing.length ? { ...track, on: frames.map(frame => [frame, frame] as const) } : track,
        );
      });
    const enter = Object.entries(how.enter ?? {}).map(([state, does]) => [frameOf(state), does as Script] as const);
    const { hushes = [], whole = [], through = [] } = how;
    const { labels: _, ...plays } = playing(
      { stops: [0], hushes, whole, through, scripts: Object.fromEntries(enter) },
      names.length,
    );
    return {
      name,
      ...plays,
      labels,
      tracks: [...around(how.over), ...tracksOfRows(Object.values(states), how.at), ...around(how.under)],
    };
  });
}

// Drawn things that are no pictures.

export function shape(name: ClipName, ...drawings: Drawing[]): void {
  register(name, () => new Shape(drawings));
}

let drawings = 0;

/** A drawing in its place that no other clip shows: `drawing(0, 0, { path: oval(0, 0, 9), fill: '#fff' }, { on: '3-5' })`. */
export function drawing(x: number, y: number, ...parts: (Drawing | How)[]): At {
  const name = `drawing ${++drawings}`;
  const drawn = parts.filter(part => 'path' in part);
  register(name, () => new Shape(drawn));
  return at(name as SymbolName, x, y, Object.assign({}, ...parts.filter(part => !('path' in part))));
}

/** A fill that changes from top to bottom, evenly. */
export const downwards = (top: number, bottom: number, ...colours: readonly string[]): Gradient => ({
  from: [0, top],
  to: [0, bottom],
  stops: colours.map((colour, i) => [i / (colours.length - 1), colour]),
});

/** A fill of which nothing is seen, but which takes taps. */
export const unseen = 'rgba(253,234,226,0.008)';

export const box = (left: number, top: number, width: number, height: number) =>
  `M${left} ${top}h${width}v${height}h${-width}Z`;

/** A place on the stage that takes taps or drops. */
export const zone = (left: number, top: number, right: number, bottom: number, symbol: ClipName = 'hit'): At =>
  at(symbol, (left + right) / 2, (top + bottom) / 2, { scale: [(right - left) / 372.5, (bottom - top) / 465.5] });

export const oval = (x: number, y: number, radiusX: number, radiusY = radiusX) =>
  `M${x - radiusX} ${y}a${radiusX} ${radiusY} 0 1 1 ${2 * radiusX} 0a${radiusX} ${radiusY} 0 1 1 ${-2 * radiusX} 0Z`;

export type { At, How };
