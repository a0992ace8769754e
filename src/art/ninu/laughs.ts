/** Ninu laughs: three times, or as long as all are happy. */
import { at, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { glad } from './eyes.ts';
import { both, type Front, front } from './front.ts';

/** She bounces, her fists beside her cheeks. */
export const laughing = {
  frames: 11,
  show: { mouth: 7 },
  rest: both({ wholeLeft: { turn: 14 }, left: { turn: 132 }, handL: { turn: 20 } }),
  move: {
    head: { 5: { turn: 2.3, dy: -2 }, 10: {} },
    body: { 2: { dy: 1 }, 5: { dy: -4, ease: 1 }, 10: {} },
    ...both({
      left: { 2: { turn: -8 }, 6: { turn: 12 }, 10: {} },
      handL: { 3: { turn: -14 }, 7: { turn: 10 }, 10: {} },
    }),
  },
  front: ['head'],
} as const satisfies Front;

pose('NI_Laughcopy2', front, { ...laughing, times: [3, 'laughCount'], end: true });

/** Her eyes shut with joy, and hearts rise all around her. */
pose('NI_Laughcopy', front, laughing, {
  show: { eyes: swap(glad) },
  add: {
    heart1: at('Heart001', -96, -70, { scale: 0.5, mirror: true }),
    heart2: at('Heart001', 92, -96, { scale: 0.65, turn: -10 }),
    heart3: at('Heart001', -84, 10, { scale: 0.36, mirror: true }),
    heart4: at('Heart001', 84, 4, { scale: 0.42, turn: 12 }),
  },
});
