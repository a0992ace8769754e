/** Pogo at the table: how he sits there, and his states. */
import { at, clip, from, stateClip, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { breathing, perched } from './pogo.ts';
import { shadow } from './pogo-parts.ts';

// The breath peaks at frame 11 and is back to no lift at frame 24, as at frame 0, so the 25 frames
// repeat without a jerk.
pose('normaltodog', perched, breathing(11, 24), {
  under: { shadow },
  show: { nearEye: swap('birdeye'), farEye: swap('birdeyeleft') },
});

// Never seen in play.
pose('tencetodog', perched, breathing(15, 31), {
  under: { shadow },
  show: { nearEye: swap('birdeyetencecopy'), farEye: swap('birdeyelefttencecopy') },
});
// Frame 0 stays empty; the puff swells from 0.365 to 1.43 and has faded out by frame 18.
clip(
  'angrysmoke',
  {
    puff: at('nbjh', 26, 0, {
      on: '1-18',
      move: {
        1: { grow: 0.365, jump: true },
        9: { x: 1, y: -2, ease: 0.9 },
        18: { x: -26, y: -6, grow: 1.43, alpha: 0, ease: 0.9 },
      },
    }),
  },
  { frames: 19 },
);
// A breath ending at 18 makes 19 frames, as many as the smoke has, so both start over together.
pose('pangry', perched, breathing(8, 18), {
  add: { smoke: at('angrysmoke', 22, -48, { mirror: true, show: from(0) }) },
  under: { farSmoke: at('angrysmoke', -62, -48, { scale: 0.8, show: from(0) }), shadow },
  show: { nearEye: swap('birdeyeangry'), farEye: swap('birdeyelefttenceangry') },
});

// The flight in ends at offset 0, 0, where the sitting poses are drawn, so changing state doesn't
// shift him.
stateClip(
  'Mc_parrot',
  {
    normal: 'normaltodog',
    tense: 'tencetodog',
    Angry: 'pangry',
    sob: 'sobbingtodog',
    eat: 'chillyeating',
    fly: 'birdflytodog_step01',
    goaway: 'birdflytogoaway',
    blank: null,
    '#8': null,
  },
  {
    at: { x: -32.1, y: 13 },
    over: { pogohit: at('hit', -39.3, -12.8, { scale: [0.333, 0.228] }) },
  },
);
