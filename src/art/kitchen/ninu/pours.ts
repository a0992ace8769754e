/** Ninu puts food into the bowl: she tips a packet over it, and breaks eggs on its rim. */
import { call, game, level3, loop, play, showHint, stop } from '../../../game/story.ts';
import { at, from, swap } from '../../../library/clips.ts';
import type { ClipName } from '../../../library/names.ts';
import { pose } from '../../../library/pose.ts';
import type { Script } from '../../../runtime/timeline.ts';
import { type Front, front, leftTo } from '../../ninu/front.ts';
import { beside, bowl, table } from '../worktable.ts';

const own = beside(bowl);
/** Table and bowl of her own, which her hands reach over. */
const reachesOver: Front = {
  add: {
    rim: at('bfff', own.x, own.y + 9, { scale: 1.112, below: 'handL' }),
    bowl: { ...own, how: { ...own.how, below: 'handL' } },
    table: { ...beside(table), how: { ...beside(table).how, below: 'face' } },
  },
};

const backAtTheTable = () => {
  level3.show('bowl1');
  level3.show('table1');
};

interface Drop {
  pour: ClipName;
  /** What the bowl shows before and after. */
  bowl: readonly [number, number];
  /** The last frame on which it runs; the packet is gone; the last frame of all. */
  until: number;
  away: number;
  last: number;
  scripts?: Front['scripts'];
  end: Script;
}

function drops(name: ClipName, { pour, bowl: [before, after], until, away, last, scripts, end }: Drop): void {
  const back = until + 1;
  pose(name, front, { frames: last + 1 }, reachesOver, {
    add: {
      rim: at('bfff', own.x, own.y + 9, { scale: 1.112, below: 'handL' }),
      pour: at(pour, own.x, own.y, {
        below: 'handL',
        show: from(0),
        on: `0-${away}`,
        move: { [back]: {}, [away]: { alpha: 0 } },
      }),
      bowl: { ...own, how: { ...own.how, below: 'handL', show: { 0: before, [back]: after } } },
    },
    show: {
      handL: { 0: 11, [last]: 0 },
      eyes: { 0: swap('NIeyedown', 0), [away]: swap('NIeyedown', from(0)), [last]: from(0) },
      mouth: { 0: 7, [last]: 1 },
    },
    move: {
      head: { 8: { turn: -6 }, [back]: { turn: -6 }, [last]: {} },
      ...leftTo({ 0: [-84, 74], [away]: [-84, 74], [last]: null }),
    },
    ...(scripts && { scripts }),
    end,
  });
}

/** The next in the panel is wished for. */
const next = (place: 1 | 2 | 3, food: 'corn' | 'cheese' | 'onion', wish: 'h_cheese' | 'h_onion' | 'h_ham') => () => {
  level3.send(`panel.inpanel.panelObj${place}`, food);
  game.responseTime = 0;
  backAtTheTable();
  level3.send('bowl1', food);
  level3.send('ninu1', 'normal');
  showHint(wish);
};

drops('NI_drop', { pour: 'corndrop', bowl: [0, 2], until: 43, away: 51, last: 59, end: next(1, 'corn', 'h_cheese') });
drops('NI_drop2', {
  pour: 'gratedcheddardrop',
  bowl: [2, 3],
  until: 38,
  away: 44,
  last: 52,
  end: next(2, 'cheese', 'h_onion'),
});
drops('NI_drop3', { pour: 'oniondrop', bowl: [3, 4], until: 43, away: 49, last: 57, end: next(3, 'onion', 'h_ham') });
drops('NI_drop4', {
  pour: 'hamdrop',
  bowl: [4, 5],
  until: 20,
  away: 26,
  last: 34,
  scripts: {
    27() {
      level3.send('panel.inpanel.panelObj4', 'ham');
      level3.playFrom('panel', 'goback');
    },
  },
  end: () => call.afterHamDrop(),
});

/** What lies in the bowl when the first, second and third egg comes. */
const BEFORE = ['withham', 'egg1', 'egg2'] as const;
pose('NI_eggbreak', front, { frames: 66 }, reachesOver, {
  add: {
    rim: at('bfff', own.x, own.y + 9, { scale: 1.112, below: 'handL', on: '40-55' }),
    egg: at('eggani', -56, 118, {
      below: 'handL',
      show: { 0: 0, 32: 1, 40: from(1) },
      on: '0-55',
      move: { 8: { dy: 14 }, 14: {}, 20: { dy: 14 }, 26: {}, 32: { dy: 14 }, 40: { x: 1 } },
    }),
    inbowl: { ...own, how: { ...own.how, below: 'handL' } },
  },
  show: {
    handL: { 0: 8, 65: 0 },
    handR: { 0: 0, 33: 8, 65: 0 },
    eyes: { 0: swap('NIeyedown'), 65: from(0) },
    mouth: { 0: 1, 8: 3, 65: 1 },
  },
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
      65: null,
    }),
  },
  scripts: {
    0: clip => void (clip.find('inbowl') as typeof clip | undefined)?.goTo(BEFORE[game.eggCount - 1] ?? 'withham'),
    32: () => play('eggSound', 'eggSND'),
    52(clip) {
      const inbowl = clip.find('inbowl') as typeof clip | undefined;
      inbowl?.goTo(inbowl.currentFrame + 1);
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
