/** The stage that the controller puts screens and levels on, and the pointer over it. */
import { Stage } from '../runtime/clip.ts';
import { Pointer } from '../runtime/pointer.ts';

export const exportRoot = new Stage();
export const pointer = new Pointer(exportRoot);

let ticks = 0;
export const tick = () => exportRoot.advance(++ticks);
