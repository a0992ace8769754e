/** A clip only says that it has ended, or that a moment in it has come. What follows is told by the story, which hears it here. */
import type { Clip } from '../runtime/clip.ts';

type Heard = (clip: Clip, moment?: string) => void;

let hear: Heard = () => undefined;

export const tell: Heard = (clip, moment) => hear(clip, moment);

export function hearClips(listener: Heard): void {
  hear = listener;
}
