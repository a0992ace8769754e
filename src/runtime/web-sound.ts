/** Plays sounds in a browser. Short ones stay decoded; of the music only the tune that plays. */
import type { SoundHandle, SoundPlayer } from './sound.ts';

/** Longer files than this are decoded anew each time. */
export const LONG = 150_000;
/** So many of one sound at once; then the earliest gives way. */
const AT_ONCE = 4;

/** Older tablets know it under its first name. */
const Context: typeof AudioContext =
  window.AudioContext ?? (window as unknown as { webkitAudioContext: typeof AudioContext }).webkitAudioContext;

export class WebSound implements SoundPlayer {
  readonly #context = new Context();
  readonly #master = this.#context.createGain();
  readonly #decoded = new Map<string, Promise<AudioBuffer>>();
  readonly #playing = new Map<string, SoundHandle[]>();

  constructor(readonly files: Readonly<Record<string, ArrayBuffer>>) {
    this.#master.connect(this.#context.destination);
    for (const [id, file] of Object.entries(files)) if (file.byteLength < LONG) void this.#decode(id);
  }

  get volume(): number {
    return this.#master.gain.value;
  }
  set volume(value: number) {
    this.#master.gain.value = value;
  }

  /** Browsers hold sound back until the first press; what loops begins then. */
  unlock(): void {
    if (this.#context.state !== 'running') void this.#context.resume();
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
    const gain = this.#context.createGain();
    gain.connect(this.#master);
    let source: AudioBufferSourceNode | undefined;
    let stopped = false;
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
        if (stopped) return;
        stopped = true;
        // Cut off in full voice, it would click.
        const now = this.#context.currentTime;
        gain.gain.setTargetAtTime(0, now, 0.01);
        source?.stop(now + 0.05);
        const others = this.#playing.get(id) ?? [];
        this.#playing.set(
          id,
          others.filter(other => other !== handle),
        );
      },
    };
    // A held back effect would come much too late.
    if (!loops && this.#context.state !== 'running') return handle;
    const others = this.#playing.get(id) ?? [];
    if (others.length >= AT_ONCE) others[0]?.stop();
    this.#playing.set(id, [...(this.#playing.get(id) ?? []), handle]);
    this.#decode(id)
      ?.then(buffer => {
        if (stopped) return;
        source = this.#context.createBufferSource();
        source.buffer = buffer;
        source.loop = loops;
        source.onended = () => {
          handle.stop();
          gain.disconnect();
        };
        source.connect(gain);
        source.start();
      })
      .catch(handle.stop);
    return handle;
  }
}
