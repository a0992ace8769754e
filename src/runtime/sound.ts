/**
 * Sounds by id. A muted sound runs on unheard. The player can be replaced, so that the game also
 * plays where there is none.
 */
export interface SoundHandle {
  readonly id: string;
  readonly loops: boolean;
  volume: number;
  /** May be called at any time, also when it has ended. */
  stop(): void;
}

export interface SoundPlayer {
  /** The master volume, 0 to 1. */
  volume: number;
  play(id: string, loops: boolean): SoundHandle;
}

/** Plays nothing, and remembers which loops would play. */
export class SilentPlayer implements SoundPlayer {
  volume = 1;
  readonly playing = new Set<SoundHandle>();

  play(id: string, loops: boolean): SoundHandle {
    const handle = { id, loops, volume: 1, stop: () => void this.playing.delete(handle) };
    if (loops) this.playing.add(handle);
    return handle;
  }
}

let player: SoundPlayer = new SilentPlayer();

export const soundPlayer = () => player;
export function usePlayer(next: SoundPlayer): void {
  player = next;
}
