/** Ninu makes her fruit wand: she holds the skewer across her chest, and threads all stars on it. */
import { game, level4, showHint } from '../../../game/story.ts';
import { at, from, itself, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { type Front, front, leftTo, rightTo } from '../../ninu/front.ts';
import { moods } from '../../ninu/waiting.ts';

/** Its middle, and her hand at its blunt end. */
const STICK = [8, 60] as const;
const HAND = [-62, 78] as const;
const holds: Front = { show: { handL: 10 }, rest: { handL: { turn: -40 } }, move: leftTo({ 0: HAND }) };

moods(['NI_Normalstick', 'NI_tensestick', 'NI_sobbingstick'], holds, {
  add: { stick: at('Woodskewer', ...STICK, { scale: 0.771, turn: -12, with: 'body', below: 'handL' }) },
});

/** So its stars stand upright. */
const turn = -78.5;
const sinks = { 24: {}, 30: { dy: 56 } };
pose('NI_fruitstick', front, holds, {
  frames: 31,
  add: {
    bunch: at('fruitall', 84, 40, {
      turn,
      below: 'handR',
      on: '0-20',
      move: { 0: { dy: 26 }, 9: { dx: 8, dy: -8, ease: 1 }, 13: { x: 76, y: 46 }, 20: { x: STICK[0], y: STICK[1] } },
    }),
    stick: at('fruitstickdrop', ...STICK, { turn, below: 'forearmL', show: { 0: 0, 21: 1 }, move: sinks }),
  },
  show: {
    handR: { 0: 11, 21: 0 },
    eyes: { 0: swap('NIeyedown', 0), 21: swap('NIeyedown', from(0)), 30: itself },
    mouth: { 0: 1, 20: 7 },
  },
  move: {
    head: { 9: { turn: 6 }, 20: { turn: -2, dy: 2 }, 30: {} },
    ...leftTo({ 0: HAND, 24: HAND, 30: null }),
    ...rightTo({ 0: [88, 62], 9: [96, 34], 13: [84, 48], 20: [52, 62], 30: null }),
  },
  // The wand lies on the tray.
  end: {
    4() {
      level4.show('kabab');
      showHint('h_water');
      game.responseTime = 0;
      level4.send('ninu1', 'normal');
    },
  },
});
