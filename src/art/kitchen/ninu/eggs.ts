/** Three eggs: Ninu knocks each on the bowl's rim, opens it and lets it run in. */
import { game, level3, loop, play, showHint, stop } from '../../../game/story.ts';
import { at, clip, from, loopFrom } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import type { Clip } from '../../../runtime/clip.ts';
import { front, leftTo, rightTo } from '../../ninu/front.ts';
import { atTheBowl, backAtTheTable, EDGE } from './work.ts';

/** Whole, cracked, and running out of its two halves. */
clip(
  'EGGddcopy',
  {
    left: at('ee1', -1.8, -22, { move: { 8: { turn: 28 }, 11: { turn: 28 }, 14: { turn: 28, alpha: 0 } } }),
    right: at('ee2', -1.8, -22, { move: { 8: { turn: -31 }, 11: { turn: -31 }, 14: { turn: -31, alpha: 0 } } }),
  },
  { frames: 15 },
);
clip(
  'eggani',
  {
    whole: at('EGGdd', 0, 0, { on: '0-1' }),
    shell: at('EGGddcopy', 0, 0, { on: '2-13', show: loopFrom(0) }),
    runs: at('eggliquid', 0, 0, {
      on: '2-13',
      scale: 0.1,
      move: { 2: {}, 8: { dy: 30, scale: [0.12, 0.3] }, 13: { dy: 60, scale: 0.2, alpha: 0 } },
    }),
  },
  { frames: 15 },
);

/** What lies in the bowl when the first, second and third egg comes. */
const BEFORE = ['withham', 'egg1', 'egg2'] as const;
const bowlOf = (clip: Clip) => clip.find('inbowl') as Clip;

pose('NI_eggbreak', front, atTheBowl(), {
  frames: 66,
  add: {
    egg: at('eggani', -56, 118, {
      below: 'handL',
      show: { 0: 0, 32: 1, 40: from(1) },
      on: '0-55',
      move: { 8: { dy: 14 }, 14: {}, 20: { dy: 14 }, 26: {}, 32: { dy: 14 }, 40: { x: 1 } },
    }),
  },
  show: { handL: { 0: 8, 65: 0 }, handR: { 0: 0, 33: 8, 65: 0 }, mouth: { 0: 1, 8: 3, 65: 1 } },
  move: {
    head: { 8: { turn: -6.5 }, 32: { turn: -6.5 }, 49: { turn: 3 }, 65: {} },
    ...leftTo({
      0: [-70, 90],
      8: [-62, 110],
      14: [-70, 90],
      20: [-62, 110],
      26: [-70, 90],
      32: [-62, 110],
      40: [-20, 100],
      56: [-26, 100],
      65: EDGE.left,
    }),
    ...rightTo({ 0: [60, 118], 65: EDGE.right }),
  },
  scripts: {
    0: clip => bowlOf(clip).goTo(BEFORE[game.eggCount - 1] ?? 'withham'),
    32: () => play('eggSound', 'eggSND'),
    52(clip) {
      bowlOf(clip).goTo(bowlOf(clip).currentFrame + 1);
      stop('eggSND');
    },
  },
  end() {
    backAtTheTable();
    const ready = game.eggCount >= 3;
    if (ready) loop('LaughSound', 'laughSND');
    else {
      showHint('h_egg');
      game.responseTime = 0;
    }
    level3.send('ninu1', ready ? 'laugh' : 'normal');
    const zone = ready ? 'hitObj2' : 'hitObj1';
    level3.show(zone);
    level3.tappable(zone);
  },
});
