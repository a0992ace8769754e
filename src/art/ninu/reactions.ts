/** Ninu laughs, claps, thinks, praises herself, cheers and looks down; she says no, wrong, and focus. */

import {
  call,
  game,
  here,
  inView,
  level2,
  level3,
  level4,
  level5,
  loop,
  play,
  setHintPos,
  showHint,
  stop,
  turnHint,
} from '../../game/story.ts';
import { at, from, itself, loopFrom, pops, shape, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { lettered } from '../../library/words.ts';
import type { HandleName } from '../../state.ts';
import { both, front } from './front.ts';

pose('NI_Laughcopy2', front, {
  frames: 11,
  show: { mouth: 7 },
  rest: both({ wholeLeft: { turn: 6 }, left: { turn: 34 } }),
  move: {
    body: { 4: { dy: -4 }, 10: {} },
    head: { 5: { turn: 2.3, dy: -2 }, 10: {} },
    ...both({
      left: { 5: { turn: 18 }, 10: {} },
      handL: { 3: { turn: -10 }, 7: { turn: 12 }, 10: {} },
    }),
  },
  front: ['head'],
  times: [3, 'laughCount'],
  end: {
    2() {
      if (game.totalToyCount === 0) {
        showHint('h_askfront');
        game.responseTime = 0;
      } else {
        play('appearSound_PantryJoy2', 'appearSND');
        level2.send('granny3', 'comein');
      }
      level2.send('ninu2', 'normal');
      stop('laughSND');
    },
    3() {
      game.responseTime = 0;
      showHint('h_whisk');
      stop('laughSND');
      level3.send('ninu1', 'normal');
    },
    4() {
      showHint('h_openshelfdoor');
      turnHint();
      setHintPos(530, 110);
      game.responseTime = 0;
      stop('laughSND');
      level4.send('ninu1', 'normal');
    },
    5() {
      call.afterLaugh();
      stop('laughSND');
      game.responseTime = 0;
    },
  },
});

/** Both palms meet in front of her chest; apart, the forearms point to us and are short. */
export const clapping = {
  frames: 11,
  show: { mouth: 7, handL: 7, handR: 5 },
  rest: both({
    wholeLeft: { turn: 16, dx: -4 },
    left: { turn: -106, scale: [1, 0.62] },
    handL: { turn: -30, scale: [1, 1.5] },
  }),
  move: {
    head: { 5: { turn: 2.3, dy: -2 }, 10: {} },
    body: { 5: { dy: -3 }, 10: {} },
    ...both({
      wholeLeft: { 5: { turn: -10, dx: 4, ease: -1 }, 10: {} },
      left: { 5: { turn: 20, scale: 1, ease: -1 }, 10: {} },
      handL: { 5: { turn: -20, scale: 1, ease: -1 }, 10: {} },
    }),
  },
  front: ['head'],
} as const;

const clapped = () => {
  call.afterClap();
  stop('clapSND');
};
pose('NI_clap', front, { ...clapping, times: [3, 'clapCount'], end: { 2: clapped, 3: clapped } });

/** A finger taps at the chin. */
pose('NI_Think2', front, {
  frames: 20,
  show: { eyes: swap('NIeyethink'), handL: 14 },
  rest: { wholeLeft: { turn: -6 }, left: { turn: -146 }, handL: { turn: 14 } },
  move: {
    head: { 9: { turn: -3.7 }, 19: {} },
    body: { 10: { dy: -1.5 }, 19: {} },
    left: { 9: { turn: -4 }, 19: {} },
    handL: { 4: { turn: -7 }, 7: { turn: 3 }, 10: { turn: -7 }, 13: { turn: 3 }, 16: { turn: -4 }, 19: {} },
  },
  front: ['left'],
  times: [3, 'thinkCount'],
  end: {
    2() {
      game.responseTime = 0;
      const bubble = level2.find('hint');
      if (bubble) bubble.visible = false;
      game.ninuHintCalled = false;
      showHint('h_fruitsec');
      setHintPos(380, 210);
      game.currentBaby?.goTo('normal');
    },
    4() {
      game.responseTime = 0;
      level4.send('ninu1', 'fingerclap');
    },
    5() {
      game.responseTime = 0;
      showHint('h_carrot');
      level5.send('ninu2', 'normal');
    },
  },
});

pose('NI_Nice2', front, {
  frames: 19,
  show: { mouth: swap('Babymouth01lipss', itself), handL: 28, eyes: { 0: itself, 9: 0 } },
  rest: { left: { turn: 104, scale: [1, 0.8] }, handL: { turn: -14, scale: [1, 1.25] } },
  move: {
    head: { 9: { turn: 5.7 }, 18: {} },
    body: { 3: { dy: 1.5 }, 9: { dy: -2.5 }, 18: {} },
    left: { 3: { turn: -10 }, 8: { turn: 20, ease: 1 }, 18: {} },
    handL: { 5: { turn: -10 }, 11: { turn: 8 }, 18: {} },
  },
  times: [2, 'niceCount'],
  end() {
    stop('niceSND');
    call.afterNice();
  },
});

/** Arms up, and a blue "Hurray!" flies off. */
pose('NIhurry', front, {
  frames: 35,
  add: {
    badge: at('Symbol5copy', 30, -16, {
      on: '7-26',
      move: {
        7: { scale: 0.206, alpha: 0, turn: 26, jump: true },
        14: { x: 172, y: -136, turn: 6, ease: 1 },
        22: { x: 178, y: -150, turn: 6, grow: 1.09 },
        26: { x: 180, y: -158, turn: 6, grow: 1.16, alpha: 0 },
      },
    }),
  },
  show: { handL: 2, handR: 2, mouth: { 0: 7, 7: 16, 14: 7 } },
  rest: both({ wholeLeft: { turn: 38 }, left: { turn: 100 } }),
  move: {
    head: { 5: { dy: 2 }, 14: { turn: 4.4, dy: -3, ease: 1 }, 27: {} },
    body: { 4: { dy: 4 }, 12: { dy: -7, ease: 1 }, 27: {} },
    ...both({
      wholeLeft: { 4: { turn: -22 }, 11: { turn: 16, ease: 1 }, 27: {} },
      left: { 5: { turn: -30 }, 13: { turn: 8, ease: 1 }, 18: { turn: -4 }, 23: { turn: 8 }, 27: {} },
      handL: { 7: { turn: -24 }, 15: { turn: 14 }, 20: { turn: -10 }, 27: {} },
    }),
  },
  front: ['head'],
  scripts: { 7: () => play('hurraySound', 'hurraySND') },
  end: {
    2(clip) {
      stop('hurraySND');
      call.afterHurray();
      clip.goTo(0);
    },
    3: won,
    4: won,
  },
});

function won(clip: { goTo(frame: number): void }): void {
  stop('hurraySND');
  game.isHappy = true;
  loop('LaughSound', 'laughSND');
  here.send('ninu1', 'happy');
  clip.goTo(0);
}

const hurray = lettered('Hurray!', 56);
shape('Symbol5copy', { path: hurray, stroke: '#0066CC', width: 16 }, { path: hurray, fill: '#ffffff' });

/** The thing in the trolley gets its name; in the kitchen she looks up again. */
const lookedDown = {
  2() {
    inView('zoomninu')?.goTo('callname');
    inView('zoomninu.babycall')?.playFrom(0);
  },
  3: () => level3.send('ninu1', 'normal'),
};

pose('NI_lookdown', front, {
  frames: 40,
  show: {
    eyes: { 0: from(1), '9-29': swap('NIeyedown', 0), '30-38': swap('NIeyedown', from(0)), 39: from(1) },
    mouth: { 0: 1, '9-38': 7 },
  },
  move: { head: { 9: { turn: -6.2, dy: 2 }, 30: { turn: -6.2, dy: 2 }, 39: {} } },
  end: lookedDown,
});

pose('NI_Normalbaglookdown', front, {
  frames: 25,
  show: { eyes: swap('NIeyedown') },
  move: { head: { 12: { turn: 2.7 }, 24: {} }, body: { 12: { dy: -1.2 }, 24: {} } },
  end: lookedDown,
});

// After a thing that is not on the list.

const bubble = (frame: number, grow: string, shrink: string) => ({
  word: at('texbnnu5', 79.3, -130.6, { mirror: true, show: frame, ...pops(grow, shrink, 0.3) }),
});

/** The next miss gets the next answer, and things can be picked again. */
const missed = (next: number, sound: HandleName) => (clip: { goTo(frame: number): void }) => {
  if (game.currentLevel === 2) {
    game.expCount = next;
    game.responseTime = 0;
    stop(sound);
    inView('zoomninu')?.goTo('normal');
  }
  clip.goTo(0);
  game.canPick = true;
};

pose('NI_No2', front, {
  frames: 49,
  add: bubble(6, '1-9', '40-48'),
  show: { handL: { 0: 0, '10-41': 23 }, mouth: { 0: 1, '9-40': 16 }, eyes: { 0: from(0), 9: from(8), 17: 0 } },
  move: {
    head: { 4: { turn: -2 }, 9: { turn: 7.2 }, 17: {}, 25: { turn: 4.7 }, 33: {}, 41: { turn: 4.7 }, 48: {} },
    body: { 5: { dy: 2.5 }, 11: {} },
    wholeLeft: { 9: { turn: 18 }, 40: { turn: 18 }, 48: {} },
    left: {
      4: { turn: -8 },
      10: { turn: 172, ease: 1 },
      17: { turn: 146 },
      25: { turn: 172 },
      33: { turn: 146 },
      40: { turn: 172 },
      48: {},
    },
    handL: {
      10: { turn: -14 },
      14: { turn: 14 },
      20: { turn: -14 },
      28: { turn: 14 },
      36: { turn: -14 },
      41: {},
    },
  },
  scripts: { 9: () => play('noSound', 'SOUND_NO') },
  end: missed(1, 'SOUND_NO'),
});

pose('NI_Wrong', front, {
  frames: 45,
  add: bubble(5, '5-12', '36-44'),
  show: { handL: 29, handR: 29, mouth: { 0: 0, '12-43': 4 } },
  move: {
    head: { 5: { turn: 2 }, 12: { turn: -9.7, ease: 1 }, 19: { turn: -6.2 }, 36: { turn: -6.2 }, 44: {} },
    body: { 5: { dy: 2 }, 12: { dy: -3, ease: 1 }, 19: {}, 36: {}, 44: {} },
    ...both({
      wholeLeft: { 12: { turn: 12, ease: 1 }, 36: { turn: 12 }, 44: {} },
      left: { 13: { turn: 112, ease: 1 }, 19: { turn: 104 }, 36: { turn: 104 }, 44: {} },
      handL: { 8: { turn: -20 }, 15: { turn: 30 }, 20: { turn: 22 }, 37: { turn: 22 }, 44: {} },
    }),
  },
  back: ['left', 'right', 'armL', 'armR', 'legs'],
  scripts: { 12: () => play('wrong', 'worngSND') },
  end: missed(2, 'worngSND'),
});

const pointing = { '2-6': swap('c_finger', 0), '7-47': swap('c_finger', 13), '48-53': swap('c_finger', 11) };
pose('NI_Focus', front, {
  frames: 55,
  add: bubble(7, '7-15', '48-54'),
  show: {
    handL: { 0: 0, ...pointing },
    handR: { 0: 0, ...pointing },
    forearmL: { 0: itself, '7-47': swap('NIhand1copy3') },
    eyes: { 0: swap('Eyefrontblink', from(2)), 7: swap('Eyefrontblink', from(7)), 15: swap('Eyefrontblink', 39) },
    mouth: { 0: swap('Babymouth01lipss', 0), '15-46': swap('Babymouth01lipss', loopFrom(0)) },
  },
  move: {
    head: { 7: { turn: -1.5 }, 15: { turn: 3.7, ease: 1 }, 47: { turn: 3.7 }, 54: {} },
    body: { 7: { dy: 2 }, 15: { dy: -2, ease: 1 }, 47: { dy: -2 }, 54: {} },
    ...both({ left: { 7: { turn: -40 }, 16: { turn: -146, ease: 1 }, 47: { turn: -146 }, 54: {} } }),
  },
  scripts: { 15: () => play('focus', 'focusSND') },
  end: missed(0, 'focusSND'),
});
