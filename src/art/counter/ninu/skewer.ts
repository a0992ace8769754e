/** Ninu makes her fruit wand: she holds the skewer across her chest, and threads all stars on it. */
import { at, itself, swap } from '../../../library/clips.ts';
import type { Move } from '../../../library/place.ts';
import { pose } from '../../../library/pose.ts';
import { glint } from '../../guides/glint.ts';
import { type Front, front, leftTo, rightTo } from '../../ninu/front.ts';
import { moods } from '../../ninu/waiting.ts';
import { beside, wand } from '../places.ts';

/** Its middle, and her hand at its blunt end. */
const STICK = [8, 60] as const;
const HAND = [-62, 78] as const;
const holds: Front = { show: { handL: 10 }, rest: { handL: { turn: -40 } }, move: leftTo({ 0: HAND }) };

moods(['NI_Normalstick', 'NI_tensestick', 'NI_sobbingstick'], holds, {
  add: { stick: at('Woodskewer', ...STICK, { scale: 0.771, turn: -12, with: 'body', below: 'handL' }) },
});

/** So its stars stand upright. */
const turn = -78.5;
/** The skewer pierces all stars at once: ta-da! She holds it up over its place on the tray, and lets go. */
const PIERCED = { x: 60, y: 52 };
const { x, how } = beside(wand);
const SHOWN = { x, y: 42, scale: how.scale, skew: how.skew } as Move;
pose('NI_fruitstick', front, holds, {
  frames: 31,
  add: {
    glint1: glint(46, 84, 1.2, 21),
    glint2: glint(96, -8, 1.5, 22),
    glint3: glint(124, 36, 1, 24),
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
      move: { 0: {}, 13: { dx: -4 }, 18: PIERCED, 22: PIERCED, 25: { ...SHOWN, ease: 1 }, 30: SHOWN },
    }),
  },
  show: {
    handL: { 0: 10, 23: 2 },
    handR: { 0: 11, 20: 10 },
    eyes: { 0: swap('NIeyedown', 0), 30: itself },
    mouth: { 0: 1, 20: 7 },
  },
  move: {
    eyes: { '0-20': { dy: 4 }, 24: {} },
    head: { 9: { turn: 6 }, 18: { turn: 3, dy: 3 }, 25: { turn: -3 }, 30: { turn: 2 } },
    // The other hand takes it over.
    handL: { 22: {}, 25: { turn: 40 } },
    handR: { 18: {}, 22: { turn: 40 } },
    ...leftTo({ 0: HAND, 13: [-65, 78], 18: [-10, 70], 22: [-10, 70], 25: [-104, 40], 27: [-108, 28], 30: [-104, 40] }),
    ...rightTo({ 0: [108, 78], 9: [122, 44], 13: [121, 45], 18: [80, 58], 22: [4, 74], '25-30': [15, 78] }),
  },
  end: true,
});
