/** Pogo at the table: how he sits there, and his states. */
import { at, stateClip, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { breathing, perched } from './parrot.ts';
import { shadow } from './pogo-parts.ts';

pose('normaltodog', perched, breathing(11, 24), {
  under: { shadow },
  show: { nearEye: swap('birdeye'), farEye: swap('birdeyeleft') },
});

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
    without: { pogohit: ['blank', '#8'] },
  },
);
