/**
 * The kinds of clips. A clip is data, close to what it tells:
 *
 *   clip('arrow', { arrow: at('_246', 0, 0, { move: { 6: { dy: 4 }, 12: {} } }) }, { frames: 13 });
 *   holder('onion', middle('_260'));
 *   picker('Mc_Rabbit_lip', 9, { 0: at('_333', -17, -13, { scale: 0.76 }), 4: at('_335', -13, -12) });
 *   stateClip('Mc_Grandpains4', { normal: 'GPstand', ok: 'GPstandhello', blank: null }, { at: { x: 2, y: -9 } });
 *
 * All of them come down to things with names, told by `on`, `show` and `move`, as `place.ts` explains. Figures are made with
 * `pose`, which has a file of its own.
 */
import { define } from '../runtime/clip.ts';
import { HOME } from '../runtime/geometry.ts';
import { reportMistake } from '../runtime/mistakes.ts';
import { register } from '../runtime/symbols.ts';
import { type Drawing, type Gradient, Shape } from '../runtime/thing.ts';
import type { Definition, Key, Mask, Script, Track } from '../runtime/timeline.ts';
import type { LabelOf, SymbolName } from './cast/index.ts';
import type { ClipName } from './names.ts';
import {
  type At,
  at,
  but,
  entriesOf,
  type How,
  isTimes,
  itself,
  keysOf,
  type Move,
  placeOf,
  runsOf,
  type Stand,
  spans,
  symbolsShown,
  type Times,
} from './place.ts';
import { type Playing, playing } from './playing.ts';

export { at, but, from, inShape, inside, itself, loopFrom, middle, on, pops, swap } from './place.ts';

/** By name, topmost first. */
export type Things = Readonly<Record<string, At>>;

type Path = string | null;
/**
 * A window that parts are seen through: a path, or one for each frame where it changes; it may move and grow. `whole`:
 * a whole place lies behind it, which is drawn as one picture.
 */
export type Window = Path | Times<Path> | MovingWindow;
interface MovingWindow {
  path: Path | Times<Path>;
  x?: number;
  y?: number;
  move: Times<Move>;
  whole?: boolean;
}

export interface ClipOptions extends Playing {
  masks?: Readonly<Record<string, Window>>;
  /**
   * The way of a figure that walks and keeps its shape: the upright line about which it does so goes along. So on a
   * stretched stage the figure comes to the same place in the room.
   */
  axis?: Times<Move>;
}

export function clip(name: ClipName, things: Things, how: ClipOptions = {}): void {
  define(name, () => definition(name, Object.entries(things), how));
}

/** One thing, or several, in a fixed place: most of them hold one picture. */
export function holder(name: ClipName, ...things: readonly At[]): void {
  clip(name, named(things));
}

/** What a table shows on a frame: one thing, several or nothing. */
type Frame = SymbolName | At | null | readonly (SymbolName | At)[];

/** Pictures of one part, by number: `4` is that frame only, `'4-6'` are three. Missing numbers are empty frames. */
export function picker(name: ClipName, frames: number, pictures: Times<Frame>, how: ClipOptions = {}): void {
  define(name, () => {
    const table = Object.entries(pictures).map(([when, shown]) => [when, named(shown)]);
    return definition(name, partsOf(Object.fromEntries(table)), { ...how, frames });
  });
}

interface States<Label extends string> extends Pick<Playing, 'hushes' | 'frames'> {
  /** Where the states stand. */
  at?: Stand & { x: number; y: number };
  /** What is there in all states, above them or below. A state may place it anew: `at(…, { as: 'shadow' })`. */
  over?: Things;
  under?: Things;
  /** Which of these things are missing in which states. */
  without?: Readonly<Record<string, readonly (Label | `#${number}`)[]>>;
  /** What happens when a state is entered. */
  enter?: Readonly<Partial<Record<Label | `#${number}`, Script>>>;
}

/**
 * A table of states, one frame each, stopped on the first. `at(…)` stands elsewhere than the others, a list shows
 * several things, `[]` only what is there in all states, `null` nothing. `'#8'` is frame 8, which has no label.
 */
export function stateClip<Name extends ClipName>(
  name: Name,
  states: Readonly<Record<LabelOf<Name>, Frame> & Record<`#${number}`, Frame>>,
  how: States<LabelOf<Name>> = {},
): void {
  define(name, () => {
    const { at: place, over, under, without = {}, enter, ...plays } = how;
    const table: Record<number, Things> = {};
    const labels: Record<string, number> = {};
    const scripts: Record<number, Script> = {};
    for (const [frame, [state, shown]] of (Object.entries(states) as [LabelOf<Name>, Frame][]).entries()) {
      if (!state.startsWith('#')) labels[state] = frame;
      else if (state !== `#${frame}`) reportMistake(`${name}: ${state} stands on frame ${frame}`);
      const script = enter?.[state];
      if (script) scripts[frame] = script;
      const own = named(shown, place);
      // `own` twice: first for its place in the order, then to override `under`.
      const things = shown ? { ...over, ...own, ...under, ...own } : {};
      for (const part of Object.keys(without)) if (without[part]?.includes(state)) delete things[part];
      table[frame] = things;
    }
    return definition(name, partsOf(table), {
      frames: Object.keys(states).length,
      ...plays,
      labels,
      stops: [0],
      scripts,
    });
  });
}

/** Things by their own names, or else by their symbols'; a second one gets an apostrophe. A mere symbol stands at `place`. */
function named(frame: Frame, place: States<string>['at'] = { x: 0, y: 0 }): Things {
  const things: Record<string, At> = {};
  for (const told of [frame ?? []].flat() as (SymbolName | At)[]) {
    const thing = typeof told === 'string' ? at(told, place.x, place.y, place) : told;
    let name = thing.how.as ?? (thing.symbol as string);
    while (things[name]) name += "'";
    things[name] = thing;
  }
  return things;
}

/** A thing with its name, and its way, where that is not its own `move`. */
type Part = readonly [name: string, thing: At, way?: readonly Key[]];

/**
 * The parts of a table that says for each frame what is there. The same name on two frames is one thing, which may
 * stand elsewhere there, or show something else.
 */
function partsOf(table: Times<Things>): Part[] {
  const rows = entriesOf(table);
  const names: string[] = [];
  for (const { value: things } of rows) {
    // Each frame keeps its order: a newcomer goes right above what it lies on there.
    let place = names.length;
    for (const name of Object.keys(things).reverse()) {
      if (!names.includes(name)) names.splice(place, 0, name);
      place = names.indexOf(name);
    }
  }
  return names.map(name => {
    const told = rows.flatMap(({ frame, until, value }) => (value[name] ? { frame, until, ...value[name] } : []));
    const other = told.find(({ symbol }) => symbol !== told[0]?.symbol);
    if (other) reportMistake(`${name} is ${told[0]?.symbol}, then ${other.symbol}: that takes \`swap\``);
    const isMixed = told.some(({ how }) => how.stretches !== told[0]?.how.stretches);
    if (isMixed) reportMistake(`${name} keeps its shape in some states only: \`stretches\` holds for all`);
    const shows = told.map(({ frame, until, how }) => [`${frame}-${until}`, how.show ?? itself]);
    const way = told.map(({ frame, x, y, how }) => ({ frame, ...placeOf(x, y, how) }));
    return [name, but(told[0] as At, { show: { 0: null, ...Object.fromEntries(shows) } }), way];
  });
}

/** What all clips come down to. If `frames` is left out, the last frame is the last that anything is told for. */
export function definition(name: string, parts: readonly Part[], how: ClipOptions): Definition {
  const told = framesTold(
    parts.map(([, thing]) => thing.how),
    how,
  );
  const { frames = told, masks = {}, axis } = how;
  if (told > frames) reportMistake(`${name} has ${frames} frames, but something is told for frame ${told - 1}`);
  return {
    name,
    ...playing(how, frames),
    tracks: parts.flatMap(part => tracksOf(part, frames)),
    masks: Object.fromEntries(Object.entries(masks).map(([name, window]) => [name, maskOf(window, frames)])),
    axis: axis && keysOf(HOME, axis),
  };
}

/** As many frames as anything is told for: of the things, or of the clip itself. */
export function framesTold(things: readonly How[], clip: ClipOptions): number {
  const { stops = [], ends = [], scripts, moments, labels = {}, talk, masks = {} } = clip;
  const frames = [stops, ends, Object.keys({ ...scripts, ...moments }), Object.values(labels)].flat();
  const told = [talk?.to ?? 0, ...frames.map(Number)];
  const until = (times: Times<unknown>) => entriesOf(times).map(({ until }) => until);
  for (const { on, move, show } of things) {
    if (on) told.push(...spans(on).map(([, last]) => last));
    if (move) told.push(...until(move));
    if (isTimes(show)) told.push(...until(show));
  }
  for (const { path, move } of Object.values(masks).map(asMoving)) {
    if (move) told.push(...until(move));
    if (isTimes(path)) told.push(...until(path));
  }
  return Math.max(...told) + 1;
}

/** One for each symbol that is seen in the place of a thing. */
function tracksOf([name, thing, way]: Part, frames: number): Track[] {
  const { symbol, how } = thing;
  const { mask, visible } = how;
  const keys = way ?? keysOf(placeOf(thing.x, thing.y, thing.how), how.move);
  return symbolsShown(symbol, how, frames).map(({ symbol, on, plays }, i) => ({
    name: i ? `${name}_${symbol}` : name,
    part: name,
    symbol,
    keys,
    on,
    plays,
    mask,
    visible,
    look: how,
  }));
}

const asMoving = (window: Window) =>
  (typeof window === 'object' && window && 'path' in window ? window : { path: window }) as MovingWindow;

function maskOf(window: Window, frames: number): Mask {
  const { path, x = 0, y = 0, move, whole } = asMoving(window);
  return {
    paths: runsOf(path, frames).map(({ value = null, first }) => ({ frame: first, path: value })),
    keys: move && keysOf(placeOf(x, y, {}), move),
    whole,
  };
}

// Drawn things that are no pictures.

export function shape(name: ClipName, ...drawings: Drawing[]): void {
  register(name, () => new Shape(drawings));
}

let drawings = 0;

/** A drawing in its place that needs no name: `drawing(0, 0, { path: oval(0, 0, 9), fill: '#fff' }, { on: '3-5' })`. */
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
