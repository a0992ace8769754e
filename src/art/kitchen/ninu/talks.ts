/** What Ninu says at the worktable, and how she looks down at her work. */
import { call, game, level3, play, showHint, stop } from '../../../game/story.ts';
import type { Wish } from '../../../library/cast/index.ts';
import { at, from, loopFrom, pops, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import type { HandleName } from '../../../state.ts';
import { both, type Front, front, gloved, leftTo, rightTo } from '../../ninu/front.ts';

const speaking = (frames: string) => ({
  0: swap('Babymouth01lipss', 0),
  [frames]: swap('Babymouth01lipss', loopFrom(0)),
});

/** Come, cook with me! */
pose('NI_D01copy', front, {
  frames: 57,
  labels: { continuetalk: 15 },
  add: { words: at('texbnnu5', -134.2, -94.3, { show: 30, ...pops('3-14', '49-56', 0.3) }) },
  show: { mouth: speaking('14-49') },
  move: {
    head: { 7: { turn: -5.2 }, 14: { turn: 5.3 }, 32: { turn: 2 }, 49: { turn: 5.3 }, 56: {} },
    ...both({ left: { 7: { turn: 110 }, 49: { turn: 110 }, 56: {} } }),
  },
  talk: { sound: 14, from: 15, to: 49, times: 2 },
  end() {
    call.setActObject();
    game.responseTime = 0;
    level3.send('ninu1', 'normal');
  },
});

/** In her gloves she waits for what comes next. */
const asks = (wish: Wish, sound: HandleName) => () => {
  stop(sound);
  showHint(wish);
  game.responseTime = 0;
  level3.send('ninu1', 'Expnormalgloves');
};

/** Oh, what gloves! */
pose('NI_Ohh', front, { frames: 65 }, gloved, {
  add: { words: at('texbnnu5', -134.2, -114, { show: 29, ...pops('26-34', '57-64', 0.3) }) },
  show: { eyes: { 0: from(0), '8-63': swap('NIeyedown') }, mouth: speaking('34-57') },
  move: {
    head: { 8: { turn: 4.5 }, 21: { turn: 0.3 }, 34: { turn: 4.5 }, 57: { turn: 4.5 }, 64: {} },
    ...leftTo({ 0: null, 8: [-30, 66], 57: [-30, 66], 64: null }),
    ...rightTo({ 0: null, 8: [30, 66], 57: [30, 66], 64: null }),
  },
  scripts: { 34: () => play('ninuOh', 'SOUND_OH') },
  end() {
    game.isBake = true;
    level3.send('ovensheet', 'bake');
    asks('h_askoven1', 'SOUND_OH')();
  },
});

/** Thank you! */
pose('NI_nice', front, { frames: 53 }, gloved, {
  add: { words: at('texbnnu5', 96.7, -119.3, { mirror: true, show: 31, ...pops('0-8', '44-52', 0.3) }) },
  show: { mouth: speaking('8-44') },
  move: {
    head: { 8: { turn: 5.2 }, 26: { turn: 2 }, 44: { turn: 5.2 }, 52: {} },
    ...leftTo({ 0: null, 8: [-50, 56], 44: [-50, 56], 52: null }),
  },
  scripts: { 0: () => level3.send('hand', 0), 8: () => play('thanksSound', 'thanksSND') },
  end: asks('h_foodsheet', 'thanksSND'),
});

/** Yes! */
pose('NI_Yes', front, { frames: 48 }, gloved, {
  show: { mouth: speaking('14-39') },
  move: {
    head: { 8: { turn: 8.7 }, 14: { turn: 1.7 }, 26: { turn: 6 }, 39: { turn: 1.7 }, 47: {} },
    ...leftTo({ 0: null, 14: [-26, 60], 39: [-26, 60], 47: null }),
  },
  scripts: { 14: () => play('yesSound', 'yesSND') },
  end: asks('h_removegloves', 'yesSND'),
});

pose('NI_Laughwithgloves', front, { frames: 11 }, gloved, {
  show: { mouth: 7 },
  move: { head: { 5: { turn: 2.3, dy: -4 }, 10: {} }, body: { 5: { dy: -2 }, 10: {} } },
  times: [3, 'laughCount'],
  end: asks('h_spoon', 'laughSND'),
});

const lookingDown: Front = {
  frames: 25,
  show: { eyes: swap('NIeyedown') },
  move: { head: { 12: { turn: 2.7 }, 24: {} }, body: { 12: { dy: -1.2 }, 24: {} } },
};
pose('NI_Normalbaglookdownbread', front, { frames: 25 }, lookingDown);
pose('NI_Normalbaglookdownbreadwithgloves', front, { frames: 25 }, lookingDown, gloved);
