/** Ninu reads in the recipe book: she turns a page, searches, thinks, and knows what she will cook. */
import { game, level2, loop, play, showHintAtOnce, stop } from '../../../game/story.ts';
import { at, clip, from, swap } from '../../../library/clips.ts';
import type { Show, Times } from '../../../library/place.ts';
import { pose } from '../../../library/pose.ts';
import { type Front, front, leftTo, rightTo } from '../../ninu/front.ts';
import { chat, says } from '../../ninu/speaking.ts';
import { calm } from '../../ninu/waiting.ts';

clip(
  'bookpageani',
  {
    leftBefore: at('asdasdasdasdas', -62, -6, { scale: 0.743, on: '0-3' }),
    leftAfter: at('asdasdddfggg', -65.7, -5.3, { scale: 0.743, on: '4-15' }),
    rightAfter: at('asdrerere', -3.3, 0.3, { skew: [-47.7, -14.4], on: '12-15' }),
    rightBefore: at('sdsdasds', 7.2, -4.6, { scale: 0.743, on: '0-11' }),
    book: at('_213', -82, -12, { scale: 0.743 }),
  },
  { frames: 16 },
);

/** The open book on her hand. */
const reading = (pages: Show | Times<Show>) =>
  ({
    show: { handR: 19 },
    add: { book: at('bookpageani', 18.2, 85.5, { turn: -4.7, show: pages, with: 'body', below: 'handR' }) },
    move: rightTo({ 0: [52.4, 117.2] }),
  }) satisfies Front;

pose('NI_Normalbook', front, calm(), reading(0));

pose('NI_pagemove', front, reading({ 0: 0, 7: from(0) }), {
  frames: 29,
  show: { eyes: { 0: 0, '4-27': swap('NIeyedown') }, mouth: 7 },
  move: {
    head: { 12: { turn: 6.7 }, 20: { turn: 6.7 }, 28: {} },
    ...leftTo({ 12: [-27, 63], 19: [-27, 63], 28: null }),
  },
  front: ['left'],
  scripts: { 4: () => play('pageFlip', 'pageFlipSND') },
  end() {
    stop('pageFlipSND');
    level2.send('ninu2', 'searchrecipe');
  },
});

pose('NI_searching', front, reading(15), {
  frames: 71,
  show: { eyes: swap('NIeyedown'), handL: 14 },
  move: {
    head: { 13: { turn: 4.9 }, 24: { turn: 1.5 }, 30: { turn: 1.5 }, 42: { turn: -2.8 }, 48: { turn: -2.8 }, 60: {} },
    ...leftTo({
      0: [-34, 58],
      13: [-35, 61],
      24: [-34, 58],
      30: [-34, 58],
      42: [-10, 66],
      48: [-10, 66],
      60: [-34, 58],
    }),
  },
  front: ['left'],
  times: [2, 'actionCount'],
  end() {
    showHintAtOnce('h_think');
    level2.send('ninu2', 'thinkrecipe');
  },
});

pose('NI_Think2book', front, reading(15), {
  frames: 20,
  show: { eyes: swap('NIeyethink'), handL: 14 },
  move: { head: { 9: { turn: -3.7 }, 19: {} }, ...leftTo({ 0: [-50, 35], 9: [-48, 32], 19: [-50, 35] }) },
  front: ['left'],
  times: [3, 'thinkCount'],
  end() {
    game.ninuHintCalled = false;
    level2.hide('hint');
    level2.send('ninu2', 'cooktalk');
  },
});

const cook = at('texbnnu5', -57.5, -150, { show: 0 });
pose('NI_D1', front, says(cook, { grow: '0-9', shrink: '50-59', tilt: -7 }), reading(15), {
  labels: { continuetalk: 10 },
  show: { handL: { 0: 0, '4-58': 29 } },
  move: leftTo({ 9: [-90, 20], ...chat(10, 50, [-90, 20], [-98, 26]), 59: null }),
  talk: { sound: 9, from: 10, to: 50, times: 2 },
  end() {
    level2.show('drag_book2');
    loop('LaughSound', 'laughSND');
    level2.send('ninu2', 'laugh');
  },
});
