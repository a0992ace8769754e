/**
 * Clips, which hold things on their timelines.
 *
 *   const level = create('Level1');
 *   stage.add(level);
 *   stage.advance(1);                    in its first tick all come on stage, and can be sent somewhere
 *   level.find('ninu2')?.goTo('clap');
 */
import { reportMistake } from './mistakes.ts';
import { make, register } from './symbols.ts';
import { Thing } from './thing.ts';
import { type Definition, glidesAfter, indexAt, type Play, type Track, writePlace } from './timeline.ts';
import { startTransition, type Transition } from './transition.ts';

/** Counts every change of what is on the stage, so that a running tick notices it. */
let stageChanges = 0;

export class Clip extends Thing {
  playing = true;
  /** Runs from its first frame, script included, when its parent next advances its children. */
  entering = true;
  mode: Play['mode'] = 'independent';
  currentFrame = 0;
  /** While it takes over from another pose of the same figure. */
  transition: Transition | undefined;
  protected parts: Thing[] | undefined;
  #tracks: Track[] = [];
  #keyIndices: number[] = [];
  #partsPlaced = false;
  /** In its last tick it was there to be seen. */
  #wasVisible = false;
  #lastTick = -1;

  constructor(readonly definition: Definition) {
    super();
  }

  /** The lowest first. */
  get children(): readonly Thing[] {
    this.parts ??= this.#makeParts();
    return this.parts;
  }

  #makeParts(): Thing[] {
    this.#tracks = [...this.definition.tracks].reverse();
    this.#keyIndices = this.#tracks.map(() => 0);
    return this.#tracks.map(track => {
      const child = create(track.symbol);
      child.parent = this;
      child.name = '';
      child.mask = track.mask;
      child.look = track.look;
      child.visible = track.visible ?? true;
      writePlace(track.keys, 0, 0, child);
      return child;
    });
  }

  /** A part by its name, or by a path of names: `find('lady.money')`. */
  find(path: string): Thing | undefined {
    const [name, ...rest] = path.split('.');
    const { children } = this;
    const found = children[this.#tracks.findIndex(track => track.name === name)];
    return rest.length && found ? (found instanceof Clip ? found.find(rest.join('.')) : undefined) : found;
  }

  nameOf(part: Thing): string | undefined {
    return this.#tracks[this.children.indexOf(part)]?.name;
  }

  get frames(): number {
    return this.definition.frames;
  }

  /** The last label at or before the current frame. */
  get currentLabel(): string | undefined {
    let label: string | undefined;
    let labelFrame = -1;
    for (const [name, frame] of this.definition.labels ?? []) {
      if (frame <= this.currentFrame && frame > labelFrame) [label, labelFrame] = [name, frame];
    }
    return label;
  }

  stop(): void {
    this.playing = false;
  }

  /** Goes to a frame or label and stops there; its script runs at once, unless the clip is there already. */
  goTo(target: number | string): void {
    this.playing = false;
    this.#jumpTo(target);
  }

  /** Goes there and plays on. */
  playFrom(target: number | string): void {
    this.playing = true;
    this.#jumpTo(target);
  }

  #jumpTo(target: number | string): void {
    const { name, frames, labels } = this.definition;
    if (!frames) return;
    let frame = typeof target === 'number' ? target : labels?.get(target);
    if (frame === undefined || frame >= frames) reportMistake(`${name} has no frame ${target}`);
    if (!this.onStage) reportMistake(`${name} is sent to ${target}, but isn't on stage`);
    if (frame === undefined || !this.onStage) return;
    frame = Math.max(0, Math.min(frame, frames - 1));
    if (frame === this.currentFrame) return;
    this.entering = false;
    this.currentFrame = frame;
    this.#placeParts();
    this.#runScript();
  }

  #runScript(): void {
    const script = this.definition.scripts?.[this.currentFrame];
    if (script && this.mode === 'independent' && this.connected) script(this);
  }

  /** Shows one frame, as a part that goes along with its parent. */
  showFrame(frame: number): void {
    this.entering = false;
    if (frame === this.currentFrame && this.#partsPlaced) return;
    if (frame >= this.frames) reportMistake(`${this.definition.name} has no frame ${frame}`);
    this.currentFrame = frame;
    this.#placeParts();
  }

  /** Comes on stage anew: its first frame is seen at once, its script runs when it enters. */
  restart(): void {
    this.transition = undefined;
    this.playing = true;
    this.entering = true;
    this.currentFrame = 0;
    this.#placeParts();
  }

  /** Puts the parts where the current frame wants them. */
  #placeParts(): void {
    this.#partsPlaced = true;
    const { children, currentFrame: frame } = this;
    let oldPose: Clip | undefined;
    let newPose: Clip | undefined;
    for (let i = 0; i < this.#tracks.length; i++) {
      const track = this.#tracks[i] as Track;
      const child = children[i] as Thing;
      const on = !track.on || track.on.some(([first, last]) => frame >= first && frame <= last);
      if (!on) {
        if (!child.onStage) continue;
        removeFromStage(child);
        if (child instanceof Clip && child.definition.figure) oldPose = child;
        continue;
      }
      const { keys } = track;
      if (keys.length > 1) {
        const keyIndex = indexAt(keys, frame);
        if (keyIndex !== this.#keyIndices[i] || glidesAfter(keys, keyIndex)) writePlace(keys, keyIndex, frame, child);
        this.#keyIndices[i] = keyIndex;
      }
      const arrives = !child.onStage;
      if (arrives) {
        child.onStage = true;
        stageChanges++;
      }
      if (!(child instanceof Clip)) continue;
      const play = track.plays?.[indexAt(track.plays, frame)];
      const begins = arrives || child.mode === 'still';
      child.mode = play?.mode ?? 'independent';
      if (play && play.mode !== 'independent') child.showFrame(frameOf(play, frame, child.frames));
      else if (begins) child.restart();
      if (arrives && child.definition.figure) newPose = child;
    }
    if (oldPose && newPose && this.#wasVisible) newPose.transition = startTransition(newPose, oldPose);
  }

  /** Tells it and all that was on stage in it that they have left. */
  runLeaveScripts(): void {
    for (const child of this.parts ?? []) if (child.onStage && child instanceof Clip) child.runLeaveScripts();
    if (this.mode === 'independent') this.definition.onLeave?.(this);
  }

  /** One tick: the next frame, its script, then the parts, the lowest first, then "tick". */
  advance(tick: number): void {
    this.#lastTick = tick;
    this.#wasVisible = this.visible && (!this.parent || this.parent.#wasVisible);
    if (!this.entering && this.transition?.advance() === false) this.transition = undefined;
    if (this.mode === 'independent') {
      if (this.entering) {
        this.entering = false;
        this.#placeParts();
        this.#runScript();
      } else if (this.playing && this.frames > 1) {
        this.currentFrame = (this.currentFrame + 1) % this.frames;
        this.#placeParts();
        this.#runScript();
      }
    }
    const { children } = this;
    let changesBefore = stageChanges;
    for (let i = 0; i < children.length; i++) {
      const child = children[i];
      if (!child?.onStage || !(child instanceof Clip) || child.#lastTick === tick || child.mode === 'still') continue;
      child.advance(tick);
      if (stageChanges !== changesBefore) {
        // A script changed the stage: stop when this clip is gone, and let newcomers begin in this tick.
        if (!this.connected) return;
        changesBefore = stageChanges;
        i = -1;
      }
    }
    if (this.hasListeners) this.emit('tick', this);
  }
}

function frameOf({ mode, start = 0, frame: from, hold }: Play, frame: number, frames: number): number {
  if (mode === 'single' || mode === 'still') return start;
  const at = start + frame - from;
  return hold ? Math.min(at, frames - 1) : at % Math.max(1, frames);
}

function removeFromStage(thing: Thing): void {
  thing.onStage = false;
  stageChanges++;
  if (thing instanceof Clip) thing.runLeaveScripts();
}

/** Holds the screens and levels, which code puts on and takes off. */
export class Stage extends Clip {
  #changesBefore = stageChanges;

  constructor() {
    super({ name: 'stage', frames: 1, tracks: [] });
    this.parts = [];
    this.onStage = true;
    this.entering = false;
  }

  override get connected(): boolean {
    return true;
  }

  /** Nothing has come or gone since the last tick. */
  get unchanged(): boolean {
    return stageChanges === this.#changesBefore;
  }

  override advance(tick: number): void {
    super.advance(tick);
    this.#changesBefore = stageChanges;
  }

  add(thing: Thing): void {
    (this.parts as Thing[]).push(thing);
    thing.parent = this;
    thing.onStage = true;
    stageChanges++;
  }

  remove(thing: Thing): void {
    const parts = this.parts as Thing[];
    if (!parts.includes(thing)) return;
    parts.splice(parts.indexOf(thing), 1);
    removeFromStage(thing);
    thing.parent = null;
  }
}

const definitions = new Map<string, () => Definition>();

/** A clip by its definition, or the name of a clip that it is the same as. */
export function define(name: string, source: string | (() => Definition)): void {
  let known: Definition | undefined;
  const definition = () => {
    if (!known) {
      known = typeof source === 'string' ? (definitions.get(source)?.() ?? emptyDefinition(source)) : source();
      definePartGetters(known);
    }
    return known;
  };
  register(name, () => new Clip(definition()));
  definitions.set(name, definition);
}

const emptyDefinition = (name: string) => ({ name, frames: 0, tracks: [] });

/**
 * In the browser's console parts can be reached by their names: `game.step1.ninu2.currentLabel`. All clips are of one
 * class with these getters, which runs twice as fast as a class for each symbol.
 */
function definePartGetters({ tracks }: Definition): void {
  for (const { name } of tracks) {
    if (name in Clip.prototype) continue;
    Object.defineProperty(Clip.prototype, name, {
      get(this: Clip) {
        return this.find(name);
      },
    });
  }
}

export function create(name: string): Thing {
  const made = make(name);
  if (!made) reportMistake(`There is no symbol ${name}, or nobody imports its file`);
  return made ?? new Clip(emptyDefinition(name));
}
