/** What a clip is made of, as data: its parts, where they stand on each frame, and its scripts. */
import type { Clip } from './clip.ts';
import { HOME, type Place } from './geometry.ts';

/** From this frame on the part stands here; with `glide` it moves here from the key before. */
export interface Key extends Readonly<Place> {
  frame: number;
  /** 0 moves evenly, up to 1 brakes, down to -1 gathers speed. */
  glide?: number;
}

/**
 * How a part plays from this frame on. "independent": by itself. "synched": along with its parent,
 * from `start`, going round or holding its last frame. "single": only frame `start`.
 * "still": the same, and nothing in it moves either.
 */
export interface Play {
  frame: number;
  mode: 'independent' | 'synched' | 'single' | 'still';
  start?: number;
  hold?: boolean;
}

/** First and last frame. */
type Span = readonly [number, number];

export interface Look {
  shadow?: { colour: string; x?: number; y?: number; blur?: number };
  colour?: { brightness?: number; saturation?: number; hue?: number };
  /**
   * Whether it is stretched with the stage, or keeps its shape. 'on tablets': it keeps its shape on phones only, as it has
   * no room to be wider. If left out: like what holds it.
   */
  stretches?: boolean | 'on tablets';
  /** The upright line that stays in its place meanwhile: how far to the right of its own place, in its parent's units. */
  axis?: number;
}

export interface Track {
  name: string;
  symbol: string;
  keys: readonly Key[];
  /** If left out: on every frame. */
  on?: readonly Span[];
  /** If left out: by itself. */
  plays?: readonly Play[];
  /** The part's name: a part that shows several symbols has a track for each. */
  part?: string;
  /** The name of the mask that it is seen through. */
  mask?: string;
  look?: Look;
  visible?: boolean;
}

/** A window of a clip: parts under this mask are seen only inside its path; without a path, everywhere. */
export interface Mask {
  paths: readonly { frame: number; path: string | null }[];
  keys?: readonly Key[];
  /** All that is seen through it is drawn as one picture. */
  whole?: boolean;
}

export type Script = (clip: Clip) => void;

/** What poses of one figure have in common: its parts glide from pose to pose. */
export interface Figure {
  /** The parts that blink when a part changes its picture: shut on their frame 7, at least half shut on 5. */
  eyes?: readonly string[];
  /** The forearm that takes each hand along. */
  hands?: Readonly<Record<string, string>>;
}

export interface Definition {
  name: string;
  figure?: Figure;
  frames: number;
  labels?: ReadonlyMap<string, number>;
  /** The topmost first. */
  tracks: readonly Track[];
  masks?: Readonly<Record<string, Mask>>;
  /** How far the axis has moved on each frame, from where `Look` has it: it goes along with a figure that walks. */
  axis?: readonly Key[];
  scripts?: Readonly<Record<number, Script>>;
  /** Runs when the clip leaves the stage, whatever took it away. */
  onLeave?: Script;
}

/** The last entry at or before a frame. */
export function indexAt<T extends { frame: number }>(list: readonly T[], frame: number): number {
  let at = list.length - 1;
  while (at > 0 && (list[at] as T).frame > frame) at--;
  return at;
}

export function glidesAfter(keys: readonly Key[], at: number): boolean {
  return keys[at + 1]?.glide !== undefined;
}

/**
 * Writes the place on a frame into `target`; `at` is the key that holds there. Written out, not looped: it runs for every
 * moving part on every frame.
 */
export function writePlace(keys: readonly Key[], at: number, frame: number, target: Place): void {
  const key = keys[at] as Key;
  const next = keys[at + 1];
  let share = 0;
  if (next?.glide !== undefined) {
    const t = (frame - key.frame) / (next.frame - key.frame);
    share = t + next.glide * t * (1 - t);
  }
  const to = share && next ? next : key;
  target.x = key.x + (to.x - key.x) * share;
  target.y = key.y + (to.y - key.y) * share;
  target.scaleX = key.scaleX + (to.scaleX - key.scaleX) * share;
  target.scaleY = key.scaleY + (to.scaleY - key.scaleY) * share;
  target.skewX = key.skewX + (to.skewX - key.skewX) * share;
  target.skewY = key.skewY + (to.skewY - key.skewY) * share;
  target.regX = key.regX + (to.regX - key.regX) * share;
  target.regY = key.regY + (to.regY - key.regY) * share;
  target.alpha = key.alpha + (to.alpha - key.alpha) * share;
}

/** Where the keys lead on a frame. */
export function placeAt(keys: readonly Key[], frame: number): Place {
  const place = { ...HOME };
  writePlace(keys, indexAt(keys, frame), frame, place);
  return place;
}
