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
} from '../../game/story.ts';
import { at, from, itself, pops, shape, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { lettered } from '../../library/words.ts';
import type { HandleName } from '../../state.ts';
import { front } from './front.ts';

pose('NI_Laughcopy2', front, {
  frames: 11,
  show: { mouth: 7 },
  rest: { left: { turn: 28 }, right: { turn: -28 } },
  move: {
    head: { 5: { turn: 2.3, dy: -2 }, 10: {} },
    body: { 5: { dy: -3 }, 10: {} },
    left: { 5: { turn: 16 }, 10: {} },
    right: { 5: { turn: -16 }, 10: {} },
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
      turnBubble();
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

/** The hint bubble points to the other side. */
function turnBubble(): void {
  const bubble = here.find('hint');
  if (bubble) bubble.scaleX *= -1;
}

/** Both palms meet in front of her chest. */
export const clapping = {
  frames: 11,
  show: { mouth: 7, handL: 7, handR: 5 },
  rest: { left: { turn: -112 }, right: { turn: 112 }, wholeLeft: { turn: -12 }, wholeRight: { turn: 12 } },
  move: {
    head: { 5: { turn: 2.3, dy: -2 }, 10: {} },
    body: { 5: { dy: -2.5 }, 10: {} },
    left: { 5: { turn: 26 }, 10: {} },
    right: { 5: { turn: -26 }, 10: {} },
  },
  front: ['head'],
} as const;

const clapped = () => {
  call.afterClap();
  stop('clapSND');
};
pose('NI_clap', front, { ...clapping, times: [3, 'clapCount'], end: { 2: clapped, 3: clapped } });

/** A finger at the chin. */
pose('NI_Think2', front, {
  frames: 20,
  show: { eyes: swap('NIeyethink'), handL: 14 },
  rest: { left: { turn: -152 } },
  move: { head: { 9: { turn: -3.7 }, 19: {} }, left: { 9: { turn: -3 }, 19: {} }, body: { 9: { dy: -1.5 }, 19: {} } },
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
  rest: { left: { turn: 140 } },
  move: { head: { 9: { turn: 5.7 }, 18: {} }, left: { 9: { turn: 14 }, 18: {} }, body: { 9: { dy: -2 }, 18: {} } },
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
    badge: at('Symbol5copy', 20, -10, {
      on: '7-26',
      move: {
        7: { scale: 0.206, alpha: 0, turn: 26, jump: true },
        14: { x: 96, y: -120 },
        22: { x: 104, y: -132, grow: 1.09 },
        26: { x: 110, y: -142, grow: 1.16, alpha: 0 },
      },
    }),
  },
  show: { handL: 2, handR: 2, mouth: { 0: 7, 7: 16, 14: 7 } },
  rest: { left: { turn: 128 }, right: { turn: -128 } },
  move: {
    head: { 4: { dy: 2 }, 14: { turn: 4.4, dy: -3, ease: 1 }, 27: {} },
    body: { 4: { dy: 3 }, 14: { dy: -7, ease: 1 }, 27: {} },
    left: { 4: { turn: -14 }, 14: { turn: 22, ease: 1 }, 20: { turn: 12 }, 27: {} },
    right: { 4: { turn: 14 }, 14: { turn: -22, ease: 1 }, 20: { turn: -12 }, 27: {} },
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
    head: { 9: { turn: 7.2 }, 17: {}, 25: { turn: 4.7 }, 33: {}, 41: { turn: 4.7 }, 48: {} },
    left: { 9: { turn: 150 }, 17: { turn: 125 }, 25: { turn: 150 }, 33: { turn: 125 }, 40: { turn: 150 }, 48: {} },
    body: { 5: { dy: 2.5 }, 9: {} },
  },
  scripts: { 9: () => play('noSound', 'SOUND_NO') },
  end: missed(1, 'SOUND_NO'),
});

pose('NI_Wrong', front, {
  frames: 45,
  add: bubble(5, '5-12', '36-44'),
  show: { handL: 29, handR: 29, mouth: { 0: 0, '12-43': 4 } },
  move: {
    head: { 12: { turn: -9.7 }, 19: { turn: -6.2 }, 36: { turn: -6.2 }, 44: {} },
    left: { 12: { turn: 118, ease: 1 }, 19: { turn: 108 }, 36: { turn: 108 }, 44: {} },
    right: { 12: { turn: -118, ease: 1 }, 19: { turn: -108 }, 36: { turn: -108 }, 44: {} },
    body: { 12: { dy: -2 }, 36: { dy: -2 }, 44: {} },
  },
  front: ['head'],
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
    eyes: { 0: swap('Eyefrontblink', from(2)), 7: swap('Eyefrontblink', from(7)), 15: swap('Eyefrontblink', 39) },
    mouth: { 0: swap('Babymouth01lipss', 0), '15-46': swap('Babymouth01lipss', from(0)) },
  },
  move: {
    head: { 7: { turn: -1.5 }, 15: { turn: 3.7 }, 47: { turn: 3.7 }, 54: {} },
    left: { 7: { turn: -40 }, 15: { turn: -118, ease: 1 }, 47: { turn: -118 }, 54: {} },
    right: { 7: { turn: 40 }, 15: { turn: 118, ease: 1 }, 47: { turn: 118 }, 54: {} },
    body: { 7: { dy: 2 }, 15: { dy: -2 }, 47: { dy: -2 }, 54: {} },
  },
  scripts: { 15: () => play('focus', 'focusSND') },
  end: missed(0, 'focusSND'),
});
