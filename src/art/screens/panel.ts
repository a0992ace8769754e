/** What drops in over a finished level: Ninu is happy, and three buttons lead on. */
import { at, clip, holder, inShape, middle, stateClip, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { both, front } from '../ninu/front.ts';

holder('BtnRestart', middle('Bitmap4', 0, 0, { scale: 0.5 }));
holder('BtnHome', middle('Bitmap3', 0, 0, { scale: 0.5 }));

const middleOfPanel = 397;
clip(
  'Levelup',
  {
    ...inShape({ mc: at('Symbol11', 0, -500) }, middleOfPanel),
    alphaPatch: at('Symbol1_1', 0, 0, { scale: [1.141, 0.874], alpha: 0 }),
  },
  { frames: 1 },
);

const next = at('Symbol24_1', 510.5, 382.9);

/** The round window that she looks out of. */
const round =
  'M397.1 96.6C475 96.6 538.2 160.5 538.2 239.5C538.2 318.5 475 382.5 397.1 382.5C319 382.5 255.9 318.5 255.9 239.5C255.9 160.5 319 96.6 397.1 96.6Z';
clip(
  'Symbol11',
  {
    // Each about its own place, not the panel's middle: a button is seen where it takes taps.
    ...inShape({ lockMC: at('MC_Lock_Next', 550.7, 362.6) }, next.x),
    ...inShape({
      BtnReplay: at('BtnRestart', 402, 412.9),
      BtnNext: next,
      BtnHome: at('BtnHome', 292, 382.9),
    }),
    ninu: at('Symbol35', 396.6, 261.2, { scale: 0.8, mask: 'window' }),
    panel: at('_152', 215, 14),
  },
  { frames: 1, masks: { window: round } },
);

stateClip('MC_Lock_Next', { lock: at('MC_Lock', -14, -17.2, { scale: 0.5 }), unlock: null });

/** Her arms up; only her eyes move. */
pose('Symbol35', front, {
  frames: 1,
  show: { eyes: swap('Babyst4happycopysdsd'), mouth: 7, handL: 2, handR: 2 },
  rest: both({ wholeLeft: { turn: 42 }, left: { turn: 96 } }),
});
