/** Ninu brings the tray that she has laid. */
import { at, clip, from, holder, inShape } from '../../library/clips.ts';
import type { Move, Times } from '../../library/place.ts';
import { figure, pose } from '../../library/pose.ts';
import { front, holding } from '../ninu/front.ts';
import { moods } from '../ninu/waiting.ts';

holder('foodtray', at('Bitmap9', -108.9, -50));

const tray = holding(at('foodtray', 0.6, 109.3, { scale: 0.8 }));
moods(['NI_normalwithtray', 'NI_tensewithtray', 'NI_sobbingwithtray'], tray);
/** On the pointer. */
pose('NI_p3', front, tray, { frames: 1 });

/** She toddles in quick steps: a foot is up on each of these frames, the left one first, and she sways over the other. */
const STEPS = [1, 4, 7, 10, 12];
const steps = (up: (left: boolean) => Move): Times<Move> => ({
  0: {},
  ...Object.fromEntries(
    STEPS.flatMap((frame, i) => [
      [frame, up(i % 2 === 0)],
      [frame + 2, {}],
    ]),
  ),
});
const leg = (left: boolean) => {
  const side = { mirror: !left, move: steps(up => (up === left ? { dy: -16 } : {})) };
  const x = left ? -1 : 1;
  return [
    at('B_leg3copy_1', 36.2 * x, 207.8, { ...side, show: 0 }),
    at('B_leg2copy_1', 35.5 * x, 157.2, { ...side, scale: 1.05, turn: left ? -6 : 10, pivot: [-9.4, -28.5], show: 0 }),
  ] as const;
};
const [shoeL, legL] = leg(true);
const [shoeR, legR] = leg(false);
const toddling = figure(front, tray, {
  frames: 15,
  without: ['legs'],
  under: { shoeL, shoeR, legL, legR },
  move: { body: steps(left => ({ turn: left ? 3 : -3, dy: -4 })), head: steps(left => ({ turn: left ? -2 : 2 })) },
});
clip(
  'come',
  // Her way is as long as the stage is wide.
  inShape({
    ninu: at(toddling, 0, -36.9, {
      on: '10-24',
      show: from(0),
      move: { 10: { x: 411.2, jump: true }, 24: { x: 0.8 } },
    }),
    shadow: at('shdw', 0, 202.1, { scale: 2.032, on: '10-24', move: { 10: { x: 413.3, jump: true }, 24: { x: 2.9 } } }),
  }),
  {
    frames: 26,
    end: true,
  },
);
