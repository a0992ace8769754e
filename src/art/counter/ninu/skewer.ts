/** Ninu makes her fruit wand: she holds the skewer across her chest, and threads all stars on it. */
import { at, from, itself, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { glint } from '../../guides/glint.ts';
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
/** The skewer pierces all stars at once: ta-da! She holds it up until it lies on the tray. */
const PIERCED = { x: 60, y: 52 };
const SHOWN = { x: 22, y: 40 };
pose('NI_fruitstick', front, holds, {
  frames: 31,
  add: {
    glint1: glint(36, 68, 1.2, 21),
    glint2: glint(64, 2, 1.5, 22),
    glint3: glint(88, 40, 1, 24),
    bunch: at('fruitall', 96, 72, {
      turn,
      below: 'handR',
      on: '0-20',
      move: { 0: {}, 9: { x: 114, y: 36, ease: 1 }, 13: { x: 112, y: 37 }, 18: PIERCED, 20: PIERCED },
    }),
    wand: at('fruitstickdrop', ...STICK, {
      turn,
      below: 'forearmL',
      show: { 0: 0, 21: 1 },
      move: { 0: {}, 13: { dx: -4 }, 18: PIERCED, 21: PIERCED, 24: { ...SHOWN, ease: 1 }, 30: SHOWN },
    }),
  },
  show: {
    handR: { 0: 11, 21: 2 },
    eyes: { 0: swap('NIeyedown', 0), 21: swap('NIeyedown', from(0)), 30: itself },
    mouth: { 0: 1, 20: 7 },
  },
  move: {
    eyes: { '0-20': { dy: 4 }, 24: {} },
    head: { 9: { turn: 6 }, 18: { turn: 3, dy: 3 }, 25: { turn: -3 }, 30: { turn: 2 } },
    ...leftTo({ 0: HAND, 13: [-65, 78], 18: [-10, 70], 21: [-10, 70], 24: [-48, 58], 30: [-48, 58] }),
    ...rightTo({
      0: [108, 78],
      9: [122, 44],
      13: [121, 45],
      18: [80, 58],
      21: [80, 58],
      24: [76, 24],
      27: [80, 12],
      30: [76, 24],
    }),
  },
  end: true,
});
