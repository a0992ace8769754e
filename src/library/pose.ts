/**
 * Figures. A rig is one table of parts in their places at rest, topmost first, with groups that turn as
 * one piece; a pose tells only how it differs:
 *
 *   const front = rig({ handL: at(…), …, face: at(…) }, { head: { about: [0, 25], parts: ['eyes', 'mouth', 'face'] } });
 *   pose('NI_watchbagcopy', front, { frames: 25, move: { head: { 12: { turn: 2.7 }, 24: {} } } });
 *
 * Poses share layers: `pose('NI_tensewithtray', front, tense(), holding(at('foodtray', 0.6, 109.3)))`. A later layer
 * - adds to `front`, `back` and `without`, and to what a part's `rest` tells;
 * - replaces what was told of the same part in `show`, `move`, `add`, `under` and `inside`, of the same mask in `masks`,
 *   and for the same frame in `scripts`;
 * - replaces all other keys as a whole: `labels`, `stops`, `moments`.
 *
 * A pose may begin and end with its hands anywhere: when a figure goes from pose to pose, its parts are
 * seen gliding over for four ticks, and it blinks if one changes its picture. So tell neither the way in nor the way out.
 */
import { define } from '../runtime/clip.ts';
import { HOME } from '../runtime/geometry.ts';
import { reportMistake } from '../runtime/mistakes.ts';
import type { Definition, Figure, Key } from '../runtime/timeline.ts';
import { goAlong, hasMoves } from './along.ts';
import { type ClipOptions, definition, framesTold, type Things } from './clips.ts';
import type { ClipName } from './names.ts';
import {
  type At,
  applyMove,
  but,
  entriesOf,
  type How,
  keysOf,
  type Move,
  placeOf,
  type Show,
  type Times,
} from './place.ts';

interface Group<Part extends string = string> {
  about: readonly [x: number, y: number];
  parts: readonly Part[];
}

export interface Rig<Part extends string = string, GroupName extends string = string> {
  parts: Readonly<Record<Part, At>>;
  /** The inner ones first: a forearm, then the whole arm. */
  groups: Readonly<Record<GroupName, Group<Part>>>;
  /** The figure that it shows: its parts glide from pose to pose. */
  of: Figure;
}

export const rig = <Part extends string, GroupName extends string = never>(
  parts: Record<Part, At>,
  groups = {} as Record<GroupName, Group<NoInfer<Part>>>,
  of: Figure = {},
): Rig<Part, GroupName> => ({ parts, groups, of });

export interface Pose<Part extends string, GroupName extends string> extends ClipOptions {
  /** How a part stands all through the pose. */
  rest?: Readonly<Partial<Record<Part | GroupName, Move>>>;
  show?: Readonly<Partial<Record<Part, Show | Times<Show>>>>;
  move?: Readonly<Partial<Record<Part | GroupName, Times<Move>>>>;
  /**
   * What else is there, on top of the figure or beneath it: `bag: at('bagf', -46, 85, { with: 'body', below: 'forearmL' })`
   * rises with her breath and lies right under that forearm. `with: 'handL'` goes where that hand goes, upright.
   */
  add?: Things;
  under?: Things;
  without?: readonly Part[];
  /** Parts that are seen only through a mask of the pose. */
  inside?: Readonly<Partial<Record<Part, string>>>;
  /** Parts or groups that lie above all others here, or below. */
  front?: readonly (Part | GroupName)[];
  back?: readonly (Part | GroupName)[];
}

export function pose<Part extends string, GroupName extends string>(
  name: ClipName,
  rig: Rig<Part, GroupName>,
  ...layers: Pose<Part, GroupName>[]
): void {
  define(name, () => poseOf(name, rig, mergeLayers(layers)));
}

/** What all layers tell together. */
type WholePose = ClipOptions & Required<Omit<Pose<string, string>, keyof ClipOptions>>;

function mergeLayers(layers: readonly Pose<string, string>[]): WholePose {
  const all = Object.assign({}, ...layers);
  for (const key of ['show', 'move', 'add', 'under', 'inside', 'masks', 'scripts'] as const) {
    all[key] = Object.assign({}, ...layers.map(layer => layer[key]));
  }
  for (const key of ['front', 'back', 'without'] as const) all[key] = layers.flatMap(layer => layer[key] ?? []);
  const rest: Record<string, Move> = {};
  for (const layer of layers) {
    for (const [part, move] of Object.entries(layer.rest ?? {})) rest[part] = { ...rest[part], ...move };
  }
  return { ...all, rest };
}

let figures = 0;

/** A figure that needs no name: `at(figure(granny, { … }), 158, -72)`. */
export function figure<Part extends string, GroupName extends string>(
  rig: Rig<Part, GroupName>,
  ...layers: Pose<Part, GroupName>[]
): ClipName {
  const name = `figure ${++figures}` as ClipName;
  pose(name, rig, ...layers);
  return name;
}

/** How long it is, what is seen in it, and which way each thing goes. */
function poseOf(name: ClipName, rig: Rig, pose: WholePose): Definition {
  const frames = pose.frames ?? framesTold(toldByFrames(pose), pose);
  checkPose(name, rig, pose, frames);
  const groups = movingGroups(rig, pose);
  const wayOf = (part: string, thing: At): Key[] => {
    const goesWith = thing.how.with?.split(' ') ?? [];
    const hands = goesWith.flatMap(hand => (rig.parts[hand] ? [wayOf(hand, rig.parts[hand])] : []));
    const around = groups.filter(({ group, parts }) => parts.includes(part) || goesWith.includes(group));
    return goAlong(ownWay(part, thing, pose), hands, around, frames);
  };
  const things = thingsSeen(rig, pose).map(
    ([part, thing]) => [part, dressed(part, thing, pose), wayOf(part, thing)] as const,
  );
  return { ...definition(name, things, { ...pose, frames }), figure: rig.of };
}

/** All that is told by frames. */
const toldByFrames = ({ move, show, add, under }: WholePose): How[] => [
  ...Object.values(move).map(move => ({ move })),
  ...Object.values(show).map(show => ({ show })),
  ...Object.values({ ...add, ...under }).map(({ how }) => how),
];

function checkPose(name: ClipName, rig: Rig, { move, add }: WholePose, frames: number): void {
  for (const [part, way = {}] of Object.entries(move)) {
    const last = Math.max(...entriesOf(way).map(({ until }) => until));
    if (last >= frames) reportMistake(`${name} has ${frames} frames, but ${part} moves on frame ${last}`);
  }
  for (const [thing, { how }] of Object.entries(add)) {
    if (how.below && !rig.parts[how.below])
      reportMistake(`${name}: ${thing} lies below ${how.below}, which is nowhere`);
  }
}

/** The topmost first. */
function thingsSeen(rig: Rig, { add, under, without, front, back }: WholePose): [part: string, thing: At][] {
  const added = (below?: string) => Object.entries(add).filter(([, thing]) => thing.how.below === below);
  const parts = partsInOrder(rig, front, back);
  const things: [string, At][] = [
    ...added(),
    ...parts.flatMap((part): [string, At][] => [[part, rig.parts[part] as At], ...added(part)]),
    ...Object.entries(under),
  ];
  return things.filter(([part]) => !without.includes(part));
}

function partsInOrder({ parts, groups }: Rig, front: readonly string[], back: readonly string[]): string[] {
  const all = (names: readonly string[]) => names.flatMap(name => groups[name]?.parts ?? [name]);
  const [above, below] = [all(front), all(back)];
  const rankOf = (part: string) => (above.includes(part) ? 0 : below.includes(part) ? 2 : 1);
  // Rank by rank, not with `sort`: old browsers mix up parts of the same rank.
  return [0, 1, 2].flatMap(rank => Object.keys(parts).filter(part => rankOf(part) === rank));
}

/** With the face, the hand or the mask that the pose gives it. */
function dressed(part: string, thing: At, pose: WholePose): At {
  // Not with `??`: `null` shows nothing.
  const { [part]: show = thing.how.show } = pose.show;
  const { [part]: mask = thing.how.mask } = pose.inside;
  return but(thing, { show, mask });
}

/** Apart from all that it goes along with. */
function ownWay(part: string, { x, y, how }: At, pose: WholePose): Key[] {
  return keysOf(applyMove(placeOf(x, y, how), pose.rest[part] ?? {}), pose.move[part] ?? how.move);
}

function movingGroups({ groups }: Rig, { rest, move }: WholePose) {
  return Object.entries(groups)
    .map(([group, told]) => ({ ...told, group, way: keysOf(applyMove(HOME, rest[group] ?? {}), move[group]) }))
    .filter(({ way }) => hasMoves(way));
}
