/** The car comes and goes. */
import { at, type ClipOptions, clip, from, loopFrom } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { stop } from '../../library/sounding.ts';
import { setsOff } from './car.ts';

/** Its way is as long as the stage is wide, but the car keeps its shape. */
const drives = { mirror: true, stretches: false };

/** It rolls in, ever slower, and brakes. */
function arrives(name: ClipName, running: ClipName, braking: ClipName, how: ClipOptions): void {
  clip(
    name,
    {
      running: at(running, -860.8, 0.3, {
        ...drives,
        on: '0-35',
        show: loopFrom(0),
        move: { 35: { x: -0.3, ease: 0.5 } },
      }),
      braking: at(braking, -0.3, 0.3, { mirror: true, on: '36-52', show: from(0) }),
    },
    { frames: 53, ...how },
  );
}

arrives('carentercopy3', 'carpink02copy5', 'carpink02copy6', {
  scripts: { 0: () => stop('carSND') },
  end: true,
});
arrives('carentercopy2', 'carrun', 'carpink02copy3', { end: true });

/** It pulls back a little, leans, and is off. */
const off = (last: number, x: number) =>
  ({ 5: { x: -16, scale: [0.99, 1], skew: [-2.1, 180] }, [last]: { x } }) as const;
clip('cargo', { car: at(setsOff, -0.3, 0.3, { ...drives, show: from(0), move: off(19, 650) }) }, { end: true });
// At the end it is gone: drawn wider than the stage has it, it would peep in from beyond the edge.
clip(
  'cargohome',
  { car: at('carrunhome', -0.3, 0.3, { ...drives, on: '0-22', show: from(0), move: off(23, 811.9) }) },
  { end: true },
);
