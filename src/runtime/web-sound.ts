/** Plays sounds in a browser. Short ones stay decoded; of the music only the tune that plays. */
import type { SoundHandle, SoundPlayer } from './sound.ts';

/** In bytes: longer files are tunes, decoded anew each time. */
export const LONG = 150_000;
/** Milliseconds that an effect waits for the browser to wake its sound: later it would come much too late. */
const WAKE_PATIENCE = 1000;
/** Milliseconds after which the clock of a playing context has moved, also with most headphones that are slow to begin. */
const CLOCK_CHECK = 2000;
/** How often one sound may play at the same time: one more stops the earliest. */
const AT_ONCE = 4;

/** Older tablets know it under its first name. */
const Context: typeof AudioContext =
  window.AudioContext ?? (window as unknown as { webkitAudioContext: typeof AudioContext }).webkitAudioContext;

function openMaster(context: AudioContext): GainNode {
  const master = context.createGain();
  master.connect(context.destination);
  return master;
}

export class WebSound implements SoundPlayer {
  #context = new Context();
  #master = openMaster(this.#context);
  /** Where the clock stands of a context that says it plays. */
  #standsAt: number | undefined;
  #clockCheck = CLOCK_CHECK;
  readonly #decoded = new Map<string, Promise<AudioBuffer>>();
  /** In the order in which they began. */
  readonly #playing = new Set<SoundHandle>();
  /** The tune that was asked for last; those before it go on until it begins, so that no silence parts them. */
  #tune: SoundHandle | undefined;
  #oldTunes: (() => void)[] = [];

  /** `onLost` plays the loops again: with a dead context they have ended. */
  constructor(
    readonly files: Readonly<Record<string, ArrayBuffer>>,
    readonly onLost: () => void,
  ) {
    for (const [id, file] of Object.entries(files)) if (file.byteLength < LONG) void this.#decode(id);
    // A locked phone would play on, unheard, until its battery is empty.
    if (document.hidden) void this.#context.suspend();
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) void this.#context.suspend();
      else this.#wake();
    });
  }

  get volume(): number {
    return this.#master.gain.value;
  }
  set volume(value: number) {
    this.#master.gain.value = value;
  }

  /** During a call a phone refuses: the next press asks again. */
  #wake(): void {
    this.#context.resume().catch(() => undefined);
  }

  /** For each press. Browsers hold sound back until the first: looping sounds begin then. */
  unlock(): void {
    if (this.#context.currentTime === this.#standsAt) this.#replaceContext();
    const context = this.#context;
    const { currentTime } = context;
    if (context.state !== 'running') this.#wake();
    setTimeout(() => {
      if (context.state === 'running' && context.currentTime === currentTime) this.#standsAt = currentTime;
    }, this.#clockCheck);
  }

  /** After a call a phone may say that it plays, while its clock stands still for good: only a new context is heard. */
  #replaceContext(): void {
    const [dead, { volume }] = [this.#context, this];
    // One that has never begun may belong to a slow loudspeaker: the next one gets more time.
    if (!dead.currentTime) this.#clockCheck += CLOCK_CHECK;
    this.#context = new Context();
    this.#master = openMaster(this.#context);
    this.volume = volume;
    this.#standsAt = undefined;
    this.#playing.clear();
    dead.close().catch(() => undefined);
    this.onLost();
  }

  #endOldTunes(): void {
    for (const fade of this.#oldTunes.splice(0)) fade();
  }

  #decode(id: string): Promise<AudioBuffer> | undefined {
    const known = this.#decoded.get(id);
    const file = this.files[id];
    if (known || !file) return known;
    // Older tablets answer by these calls only, not by a promise.
    const buffer = new Promise<AudioBuffer>((done, fail) => {
      this.#context.decodeAudioData(file.slice(0), done, fail)?.catch(() => undefined);
    });
    buffer.catch(() => console.warn(`No sound in ${id}`));
    if (file.byteLength < LONG) this.#decoded.set(id, buffer);
    return buffer;
  }

  play(id: string, loops: boolean): SoundHandle {
    const context = this.#context;
    const gain = context.createGain();
    gain.connect(this.#master);
    const isTune = loops && (this.files[id]?.byteLength ?? 0) >= LONG;
    const asked = context.currentTime;
    let source: AudioBufferSourceNode | undefined;
    const fade = () => {
      // A sudden end would click: so it fades. An unheard sound is cut off, or it would click when the browser wakes.
      gain.gain.setTargetAtTime(0, context.currentTime, 0.01);
      source?.stop(context.currentTime + 0.05);
      if (context.state !== 'running' || context.currentTime === asked) gain.disconnect();
    };
    const handle: SoundHandle = {
      id,
      loops,
      get volume() {
        return gain.gain.value;
      },
      set volume(value) {
        gain.gain.value = value;
      },
      stop: () => {
        if (!this.#playing.delete(handle)) return;
        if (!isTune) return fade();
        this.#oldTunes.push(fade);
        if (this.#tune === handle) this.#tune = undefined;
        // The next tune may be asked for right after this call.
        void Promise.resolve().then(() => {
          if (!this.#tune) this.#endOldTunes();
        });
      },
    };
    if (isTune) this.#tune = handle;
    if (!loops) {
      setTimeout(() => {
        if (context.currentTime === asked) handle.stop();
      }, WAKE_PATIENCE);
    }
    const others = [...this.#playing].filter(other => other.id === id);
    if (others.length >= AT_ONCE) others[0]?.stop();
    this.#playing.add(handle);
    this.#decode(id)
      ?.then(buffer => {
        if (!this.#playing.has(handle)) return;
        source = context.createBufferSource();
        source.buffer = buffer;
        source.loop = loops;
        source.onended = () => {
          handle.stop();
          gain.disconnect();
        };
        source.connect(gain);
        source.start();
        if (isTune) this.#endOldTunes();
      })
      .catch(handle.stop);
    return handle;
  }
}
