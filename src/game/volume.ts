/** The game is heard only in the foreground, not held upright, unpaused, with the sound on and no ad playing. */
import { soundPlayer } from '../runtime/sound.ts';
import { game } from '../state.ts';

/** Not 0: a player may drop a silent sound. These run on unheard, and are where they belong when they are heard again. */
const MUTED = 0.0001;

export function updateVolume(): void {
  const { isSound, active, lockGame, Paused, isAdPlaying } = game;
  soundPlayer().volume = isSound && active && !lockGame && !Paused && !isAdPlaying ? 1 : MUTED;
}
