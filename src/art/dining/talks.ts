/** Ninu speaks: to her pets, to her mother, and after her first quiche. */
import { at, loopFrom, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { play, stop } from '../../library/sounding.ts';
import { glad } from '../ninu/eyes.ts';
import { type Front, front, leftTo, rightTo } from '../ninu/front.ts';
import { chat, lasting, says } from '../ninu/speaking.ts';

const sentence = (frame: number) => at('texbnnu7', 119.8, -115.7, { mirror: true, show: frame });

/** She beckons with one hand and points to the table with the other. */
pose('NI_callbunyyandpogo', front, says(sentence(7), { shrink: '70-78', tilt: 7, eyes: 'NIeyesideleft' }), {
  show: { handR: { 0: 0, '4-75': 2 }, handL: { 0: 0, '6-74': 5 } },
  move: {
    ...rightTo({ 8: [92, 8], ...chat(8, 70, [92, 8], [106, 20]), 78: null }),
    ...leftTo({ 8: [-44, 92], 70: [-44, 92], 78: null }),
  },
  talk: { sound: 8, from: 9, to: 70, times: 1 },
  end: true,
});

const toMummy = { tilt: 9.3, eyes: 'NIeyethinkcopy' } as const;

/** She waves. */
pose('NI_himom', front, says(sentence(1), { ...toMummy, voice: 24 }), {
  show: { handL: { 0: 0, '4-55': 2 } },
  move: leftTo({ 8: [-96, 8], ...chat(8, 51, [-96, 8], [-112, 16]), 59: null }),
  scripts: { 8: () => play('ninuHi', 'ninuHiSND') },
  end: () => stop('ninuHiSND'),
});

/** Her hand on her chest: it was she. */
const myself = { 8: [-12, 62], 51: [-12, 62], 59: null } as const;
pose('NI_icook', front, says(sentence(2), toMummy), {
  labels: { continuetalk: 9 },
  move: leftTo(myself),
  talk: { sound: 8, from: 9, to: 51, times: 2 },
  end: true,
});

/** At the table, and again in the closing scene. */
export const thanks = (words = sentence(3)): readonly Front[] => [
  says(words, { ...toMummy, voice: 22 }),
  {
    move: leftTo(myself),
    scripts: { 8: () => play('thanksSound', 'thanksSND') },
    end: () => stop('thanksSND'),
  },
];
pose('NI_icookthanks', front, ...thanks());

/** Three times, with her thumb up on the side where it is seen, and her eyes shut. */
pose('NI_yummy', front, {
  frames: 19,
  add: { words: lasting(at('texbnnu7', 71.2, -150.3, { scale: 0.9, mirror: true, show: 0 }), 55) },
  show: { eyes: swap(glad), mouth: { 0: 7, 9: swap('Babymouth01lipss', loopFrom(6)) }, handL: 28 },
  rest: { wholeLeft: { turn: 12 }, left: { turn: 104, scale: [1, 0.7] }, handL: { turn: -16, scale: [1.1, 1.6] } },
  move: {
    head: { 5: { turn: -2, dy: -3 }, 11: { turn: 5.7, dy: 2 }, 18: {} },
    body: { 5: { dy: -3 }, 11: {}, 18: {} },
    left: { 5: { turn: 12 }, 11: { turn: -8 }, 18: {} },
  },
  times: [3, 'yummyCount'],
  end: true,
});
