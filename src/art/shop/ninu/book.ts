/** Ninu reads in the recipe book: she turns a page, searches, thinks, and knows what she will cook. */
import { at, clip, drawing, from, middle, swap } from '../../../library/clips.ts';
import type { Move, Show, Times } from '../../../library/place.ts';
import { pose } from '../../../library/pose.ts';
import { play, stop } from '../../../library/sounding.ts';
import { type Front, front, leftTo, rightTo } from '../../ninu/front.ts';
import { chat, says } from '../../ninu/speaking.ts';
import { calm } from '../../ninu/waiting.ts';

/** The fold between the pages, and how far a page reaches from it. */
const fold = { x: -5.1, top: -2.6, bottom: 21.8 };
const reach = { top: 61, bottom: 73 };

/** A page on its way over: 0 lies on the left, 1 on the right. Its outer edge trails behind. */
function page(way: number): string {
  const point = (rim: 'top' | 'bottom', part: number, behind: number) => {
    const angle = Math.PI * (way - behind * Math.sin(Math.PI * way));
    const [flat, up] = [Math.cos(angle), Math.sin(angle)];
    const bulge = 6 * part * (2 - part) * Math.abs(flat);
    const far = reach[rim] * part;
    return `${(fold.x - flat * far).toFixed(1)} ${(fold[rim] - 0.62 * up * far - bulge).toFixed(1)}`;
  };
  const rim = (name: 'top' | 'bottom') => [point(name, 0.55, -0.1), point(name, 1, 0.12)] as const;
  const [[overTop, topEdge], [overBottom, bottomEdge]] = [rim('top'), rim('bottom')];
  return `M${fold.x} ${fold.top}Q${overTop} ${topEdge}L${bottomEdge}Q${overBottom} ${fold.x} ${fold.bottom}Z`;
}
const [LIFTS, LIES] = [2, 13];
const turning = Array.from({ length: LIES - LIFTS }, (_, i) => {
  const path = page((i + 0.7) / (LIES - LIFTS));
  return [`page${i}`, drawing(0, 0, { path, fill: '#fff4e2', stroke: '#cfa985', width: 1.2 }, { on: `${LIFTS + i}` })];
});

const print = { scale: 0.9 };
/** The open recipe book: the soup's page turns over, and there is what Ninu looks for. */
clip(
  'bookpageani',
  {
    ...Object.fromEntries(turning),
    soup: middle('asdasdasdasdas', -40.7, 2.4, { ...print, on: '0-2' }),
    bites: middle('asdasdddfggg', -41.6, 3.2, { ...print, on: '3-15' }),
    wand: middle('asdrerere', 31.5, 2.6, { scale: 1.2, skew: [-47.7, -14.4], on: '13-15' }),
    fruit: middle('sdsdasds', 31.3, 3.6, { ...print, on: '0-12' }),
    book: at('_213', -82, -12, { scale: 0.743 }),
  },
  { frames: 16 },
);

/** She holds it in her right hand, and tilts it so that we see it, too. */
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

/** Her finger taps at the little quiches; she looks over at the fruit wand, and back again. */
pose('NI_searching', front, reading(15), over, {
  frames: 71,
  show: { eyes: swap('NIeyedown'), handL: 14 },
  rest: { left: { turn: -97 }, handL: { turn: 50 } },
  move: {
    head: { 0: { turn: 2 }, 13: { turn: 5 }, 24: { turn: 2 }, 42: { turn: -6 }, 54: { turn: -6 }, 66: { turn: 2 } },
    eyes: { 30: {}, 38: { dx: 5 }, 54: { dx: 5 }, 64: {} },
    left: { 6: { turn: -10 }, 10: {}, 16: { turn: -10 }, 20: {}, 30: {}, 40: { turn: -16 }, 56: { turn: -16 }, 66: {} },
  },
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
/** She has said it, and the book hops back. */
pose('NI_D1', front, says(cook, { grow: '0-9', shrink: '50-59', tilt: -7 }), reading(15), {
  labels: { continuetalk: 10 },
  show: { handL: { 0: 0, '4-56': 2 }, handR: { 0: 19, 51: 0 } },
  add: {
    book: held(
      { 0: 15, 53: swap('OLASTORYBOOK1copy2') },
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
