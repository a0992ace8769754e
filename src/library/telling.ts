/** A clip tells that it has ended, or that a moment in it has come. The story hears it here, and tells what follows. */
import type { Clip } from '../runtime/clip.ts';

type Heard = (clip: Clip, moment?: string) => void;

let hear: Heard = () => undefined;

export const tell: Heard = (clip, moment) => hear(clip, moment);

export function hearClips(listener: Heard): void {
  hear = listener;
}
