/** How scripts play sounds: `play('noSound', 'SOUND_NO')`, `loop('sobSound', 'sobbingSND')`, `stop('SOUND_NO')`. */
import { type SoundHandle, soundPlayer } from '../runtime/sound.ts';
import { game, type HandleName, handleNames } from '../state.ts';
import type { SoundName } from './sounds.ts';

export function playSound(id: SoundName, loops = false): SoundHandle {
  return soundPlayer().play(id, loops);
}

function start(id: SoundName, loops: boolean, handle?: HandleName): SoundHandle {
  // A new sound in a handle ends the old one: no loop may outlive every way of stopping it.
  if (handle) stop(handle);
  const sound = playSound(id, loops);
  if (handle) game[handle] = sound;
  return sound;
}

/** Once. */
export const play = (id: SoundName, handle?: HandleName) => start(id, false, handle);
/** Until its handle is stopped. */
export const loop = (id: SoundName, handle: HandleName) => start(id, true, handle);

export function stop(...handles: HandleName[]): void {
  for (const handle of handles) {
    game[handle]?.stop();
    game[handle] = null;
  }
}

/** Looping voices and effects end with their level or page; music plays on. */
export function stopLoops(): void {
  stop(...handleNames.filter(name => !name.endsWith('MSC') && game[name]?.loops));
}

/** The device has lost all that it played. */
export function playLoopsAgain(): void {
  for (const name of handleNames) {
    const lost = game[name];
    if (lost?.loops) loop(lost.id as SoundName, name).volume = lost.volume;
  }
}
