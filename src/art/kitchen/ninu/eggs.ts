/** Three eggs: Ninu knocks each on the bowl's rim, opens it and lets it run in. Her whisking is never seen. */
import { at, clip, drawing, from, holder, loopFrom, middle, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { play, stop } from '../../../library/sounding.ts';
import type { Clip } from '../../../runtime/clip.ts';
import { game } from '../../../state.ts';
import { front, handsTo, leftTo } from '../../ninu/front.ts';
import { atTheBowl, EDGE, RIM, tongue } from './work.ts';

holder('Whiskcopy', middle('_20', 0, -6, { turn: -114.8 }));
// The egg, lying, and the halves of its shell, each with the top of the crack on its origin.
holder('EGGdd', middle('_255', -1.8, 0, { turn: -90, mirror: true }));
holder('ee1', at('_296', -32, -2));
holder('ee2', at('_297', -4, -2));

/** Its halves turn apart about the top of the crack, and fade. */
const half = (symbol: 'ee1' | 'ee2', away: 1 | -1) => {
  const open = { turn: 29 * away, dx: -7 * away };
  return at(symbol, -1, -21.5, { move: { 8: open, 11: { ...open, dy: -6, alpha: 0 } } });
};
clip('EGGddcopy', { left: half('ee1', 1), right: half('ee2', -1) }, { frames: 15 });

/** Whole, cracked, and running out between its halves. */
clip(
  'eggani',
  {
    crack: drawing(-1, -21, { path: 'M0 0L5 6L-3 11L4 17L-4 23L2 29', stroke: '#a8664a', width: 1.8 }, { on: '1' }),
    whole: at('EGGdd', 0, 0, { on: '0-1' }),
    shell: at('EGGddcopy', 0, 0, { on: '2-13', show: loopFrom(0) }),
    // It hangs long and thin, and falls with a plop.
    runs: at('eggliquid', 0, 4, {
      on: '2-13',
      pivot: [0, -36.8],
      move: {
        2: { scale: [0.06, 0.08], jump: true },
        6: { dy: 16, scale: [0.09, 0.26] },
        10: { dy: 44, scale: [0.11, 0.3], ease: -1 },
        12: { dy: 54, scale: [0.19, 0.16] },
        13: { dy: 55, scale: [0.2, 0.16], alpha: 0 },
      },
    }),
  },
  { frames: 15 },
);

/** Where the egg is: three times it goes down on the rim, then over the bowl. */
const [above, rim, over] = [
  [-50, 106],
  [-45, 127],
  [0, 98],
] as const;
const way = { 0: above, 4: above, 8: rim, 14: above, 16: above, 20: rim, 26: above, 28: above, 32: rim, 40: over };
const hand = ([x, y]: readonly [number, number]) => [x - 14, y - 19] as const;
const each = <From, To>(times: Readonly<Record<number, From>>, to: (from: From) => To): Record<number, To> =>
  Object.fromEntries(Object.entries(times).map(([frame, value]) => [frame, to(value)]));

/** What lies in the bowl when the first, second and third egg comes. */
const BEFORE = ['withham', 'egg1', 'egg2'] as const;
const bowlOf = (clip: Clip) => clip.find('inbowl') as Clip;

const oh = swap('Babymouth01lipss', 10);
pose('NI_eggbreak', front, atTheBowl(), {
  frames: 66,
  add: {
    tongue: tongue('4-31'),
    egg: at('eggani', ...above, {
      below: 'handL',
      show: { 0: 0, 32: 1, 40: from(1) },
      on: '0-55',
      move: each(way, ([x, y]) => ({ x, y })),
    }),
  },
  show: { handL: { 0: 8, 65: 0 }, handR: { 0: 0, 33: 8, 65: 0 }, mouth: { 0: 1, 32: oh, 44: 3, 52: 7, 65: 1 } },
  move: {
    head: { 8: { turn: -6.5 }, 32: { turn: -6.5 }, 49: { turn: 3 }, 56: { turn: 3 }, 65: {} },
    ...handsTo({ 0: EDGE, '8-32': RIM, 40: [-18, 78], '49-56': [-36, 80], 65: EDGE }),
    ...leftTo({ ...each(way, hand), '49-56': [-36, 80], 65: EDGE }),
  },
  scripts: {
    0: clip => bowlOf(clip).goTo(BEFORE[game.eggCount - 1] ?? 'withham'),
    32: () => play('eggSound', 'eggSND'),
    52(clip) {
      bowlOf(clip).goTo(bowlOf(clip).currentFrame + 1);
      stop('eggSND');
    },
  },
  end: true,
});

const stirs = { 0: [-30, 92], 10: [14, 96], 27: [-40, 98], 37: [-30, 92] } as const;
pose('NI_whisk', front, atTheBowl({ 0: 9 }), {
  add: {
    tongue: tongue('0-37'),
    whisk: at('Whiskcopy', -26, 134, { with: 'handL', below: 'handL' }),
  },
  show: { handL: 10 },
  move: { head: { 10: { turn: 4 }, 27: { turn: -4 }, 37: {} }, ...handsTo({ 0: RIM }), ...leftTo(stirs) },
  times: [2, 'actionCount'],
  end: true,
});
