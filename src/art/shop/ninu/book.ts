/** Ninu reads in the recipe book: she turns a page, searches, thinks, and knows what she will cook. */
import { at, from, swap } from '../../../library/clips.ts';
import type { Move, Show, Times } from '../../../library/place.ts';
import { pose } from '../../../library/pose.ts';
import { play, stop } from '../../../library/sounding.ts';
import { glad } from '../../ninu/eyes.ts';
import { type Front, front, leftTo, rightTo } from '../../ninu/front.ts';
import { chat, says } from '../../ninu/speaking.ts';
import { calm } from '../../ninu/waiting.ts';
import { dancing } from '../recipe-book.ts';

/** She holds it in one hand, and tilts it so that we see it, too. */
const held = (pages: Show | Times<Show>, move?: Times<Move>) =>
  at('bookpageani', 8, 84, { turn: -3, scale: [1.3, 1.75], show: pages, with: 'body', below: 'handR', move });
const reading = (pages: Show | Times<Show>) =>
  ({
    show: { handR: 19 },
    rest: { handR: { turn: 62 } },
    add: { book: held(pages) },
    move: rightTo({ 0: [78, 112] }),
  }) satisfies Front;

pose('NI_Normalbook', front, calm(), reading(0));

/** Her free arm comes from the side, over the book. */
const over = { rest: { wholeLeft: { turn: 37 } }, front: ['left'] } satisfies Front;

/** Over it goes. */
pose('NI_pagemove', front, reading({ 0: 0, 7: from(0) }), over, {
  frames: 29,
  show: { eyes: { 0: 0, '4-28': swap('NIeyedown') }, handL: { 0: 0, '6-15': 3 } },
  move: {
    head: { 8: { turn: -3 }, 18: { turn: 5 }, 28: { turn: 2 } },
    wholeLeft: { 0: { turn: -30 }, 7: {} },
    left: { 7: { turn: -24 }, 10: { turn: -70 }, 15: { turn: -146 }, 21: { turn: -112 }, 28: { turn: -97 } },
  },
  scripts: { 4: () => play('pageFlip', 'pageFlipSND') },
  end: () => stop('pageFlipSND'),
});

/** Her finger taps at the little quiches, and at the fruit wand; then she beams. She searches twice. */
const [QUICHES, WAND, JOY, AGAIN] = [7, 29, 48, 70];
/** The second time she knows it, and both dance. */
const BOTH = AGAIN + JOY;
const alive = dancing([QUICHES, AGAIN + QUICHES, BOTH], [WAND, AGAIN + WAND, BOTH], {
  frames: 2 * AGAIN + 1,
  stops: [2 * AGAIN],
});

/** What will she cook? The little quiches! And the fruit wand! */
pose('NI_searching', front, reading(swap(alive)), {
  frames: AGAIN + 1,
  show: {
    eyes: { 0: swap('NIeyedown'), [`${JOY + 2}-65`]: swap(glad) },
    handL: 14,
  },
  rest: { handL: { turn: 50 } },
  move: {
    head: {
      0: { turn: 2 },
      [QUICHES]: { turn: -2, dy: 1 },
      [QUICHES + 6]: { turn: -5, dy: -2 },
      [QUICHES + 18]: { turn: -3 },
      [WAND]: { turn: 3, dy: 1 },
      [WAND + 6]: { turn: 6, dy: -2 },
      [JOY]: { turn: 4 },
      [JOY + 5]: { turn: -4, dy: -2 },
      [JOY + 11]: { turn: 4, dy: -2 },
      [JOY + 17]: { turn: -2 },
      [AGAIN]: { turn: 2 },
    },
    body: { [JOY + 2]: {}, [JOY + 5]: { dy: -3 }, [JOY + 8]: {}, [JOY + 11]: { dy: -3 }, [JOY + 14]: {} },
    ...leftTo({
      0: [-62, 58],
      [QUICHES]: [-58, 68],
      // Oh! She pulls it back.
      [QUICHES + 5]: [-104, 22],
      [QUICHES + 14]: [-102, 26],
      [WAND - 3]: [0, 60],
      [WAND]: [6, 70],
      [WAND + 5]: [-20, 58],
      [JOY - 2]: [-24, 60],
      [JOY + 4]: [-104, 22],
      [JOY + 14]: [-102, 26],
      [AGAIN]: [-62, 58],
    }),
  },
  front: ['left'],
  times: [2, 'actionCount'],
  end: true,
});

/** A finger at her chin. */
pose('NI_Think2book', front, reading(15), over, {
  frames: 20,
  show: { eyes: swap('NIeyethink'), handL: 14 },
  rest: { left: { turn: -158 }, handL: { turn: -20 } },
  move: {
    head: { 9: { turn: -3.7 }, 19: {} },
    handL: { 4: { turn: -8 }, 9: {}, 14: { turn: -8 }, 19: {} },
  },
  times: [3, 'thinkCount'],
  end: true,
});

const cook = at('texbnnu5', -57.5, -150, { show: 0 });
/** On its table. */
const home = { x: -231.6, y: 45.8, scale: [1.092, 0.792], skew: [-27.1, 0] } as const;
/** These two! They dance while she says it. */
const wanted = dancing([12, 52], [14, 54], { stops: [76] });
/** She says it, and the book hops back. */
pose('NI_D1', front, says(cook, { grow: '0-9', shrink: '50-59', tilt: -7 }), reading(15), {
  labels: { continuetalk: 10 },
  show: { handL: { 0: 0, '4-56': 2 }, handR: { 0: 19, 51: 0 } },
  add: {
    book: held(
      { 0: swap(wanted), 53: swap('OLASTORYBOOK1copy2') },
      { 50: {}, 55: { ...home, x: -140, y: -30 }, 59: { ...home, y: 4 } },
    ),
  },
  move: {
    ...leftTo({ 9: [-90, 20], ...chat(10, 50, [-90, 20], [-98, 26]), 59: null }),
    ...rightTo({ 0: [78, 112], 50: [78, 112], 59: null }),
    handR: { 50: {}, 59: { turn: -62 } },
  },
  talk: { sound: 9, from: 10, to: 50, times: 2 },
  end: true,
});
