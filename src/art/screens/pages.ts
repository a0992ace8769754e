/** The page before a level: what comes next, in words for grown-ups who read aloud and in pictures for the child. */
import { at, clip, holder, inShape, middle, on } from '../../library/clips.ts';
import { figure } from '../../library/pose.ts';
import { column, words } from '../../library/words.ts';
import { front } from '../ninu/front.ts';
import { links } from './corner.ts';
import { row, type Shown } from './row.ts';

// These four backgrounds are hung by a point inside the picture, and Tutorial places that point
// near the middle of the stage. For the counter the left edge lands at 411 - 358 × 1.16, about -4,
// so a new offset here needs a new place or scale there.
holder('level01bg', at('levrgrel1', -358, -275));
holder('level01bgcopy', at('level2', -362, -318, { scale: [1.15, 1.01] }));
holder('level01bgcopy2', at('step3bg', -358, -275));
holder('level01bgcopy3', at('level4', -358, -275));
// The panel shows this same face as its BtnNext, so a change here alters both buttons.
clip('Symbol24_1', { face: middle('Bitmap5copy', 0, 0, { scale: 0.5 }) }, { frames: 4 });

interface Page {
  /**
   * Also the key of the page's layers: two pages with the same heading would overwrite each other
   * in Tutorial.
   */
  heading: string;
  /**
   * Line breaks and leading spaces belong to the string, so the lines start at the margin, not
   * indented with the code.
   */
  text: string;
  /** The first line stands on `top`. */
  at: readonly [left: number, right: number, top: number];
  /**
   * From left to right; row shrinks or enlarges a plain picture until it fills 74 in width or 48
   * in height.
   */
  things: readonly Shown[];
}

/**
 * Gives back layers bound to the given frames, to be spread into Tutorial. The row is centred on
 * 388: two things 72 and 48 wide take 136 with their gap, start at 320 and have their middles at
 * 356 and 432.
 */
function page(frames: string, { heading, text, at: [left, right, top], things }: Page) {
  return on(frames, {
    [heading]: words(heading, 385, 120, { size: 27.5, ink: '#0000ff', stretches: 'on tablets' }),
    [`told ${heading}`]: column(text, { left, right, top, line: 31.9, size: 24, ink: '#003333' }),
    ...row(`shown ${heading}`, things, { x: 388, y: 376, gap: 16 }),
  });
}

/**
 * row takes an object as it is, without fitting it, so this width must follow any change to the
 * scale or turn below.
 */
const fruitWand: Shown = {
  width: 72,
  put: (x, y) => at('fruitstickdropcopy3', x, y, { scale: 0.64, turn: -97 }),
};

/** She shows the page, and breathes. */
const ninu = figure(front, {
  frames: 49,
  show: { handL: 2 },
  rest: { left: { turn: 118 }, wholeLeft: { turn: 6 } },
  move: {
    head: { 24: { turn: 3, dy: 1 }, 48: {} },
    body: { 24: { dy: -1.5 }, 48: {} },
    left: { 12: { turn: 7 }, 24: {}, 36: { turn: 7 }, 48: {} },
  },
});

// Topmost first: the dimming lies over the backgrounds but under the board and the figures. A
// background's frames must match those of its page.
clip(
  'Tutorial',
  {
    ...links,
    ...inShape({ BtnStart: at('Symbol18_1', 726, 430) }),
    // The way to the shop is part of the first story: the second frame is never seen.
    ...page('0-1', {
      heading: 'Story 1',
      at: [172, 609, 174.9],
      text: `Ninu is hungry, and so are her two pets.
But look, there are only onions at home!
Will you go shopping with her, and help
her find good things for all of them, and
the whisk and the baking sheet that she
needs for her little quiches?`,
      things: ['_102', 'bfghh', '_25', 'Bitmap7', 'jkkuk', '_23', 'DSGDYT'],
    }),
    ...page('2', {
      heading: 'Story 2',
      at: [173, 609, 185.9],
      text: `All the shopping is done, and Ninu can
start to cook. Today she bakes her very
favourite snack: mini quiches! Help her
in the kitchen, and hand her everything
that she asks for.`,
      things: ['_255', '_24', '_14', '_15', 'Bitmap17', 'Bitmap28'],
    }),
    ...page('3', {
      heading: 'Story 3',
      at: [165, 616, 188.8],
      text: `Thank you! Oh, the mini quiches smell so
good! Now it is time for something sweet:
a fruit wand! Help Ninu to make it, with
all the fruit that the two of you found in
the shop.`,
      things: ['hkyik', '_265', '_267', '_269', '_271', 'hghjg'],
    }),
    ...page('4', {
      heading: 'Story 4',
      at: [164, 614, 193.8],
      text: `Dinner time! Sit down with Ninu and eat
the mini quiches and the fruit wand. Pogo
and Bunny are hungry too, so give them
what they like best.`,
      things: ['bdghh', fruitWand, '_284', 'Bitmap29'],
    }),
    board: at('_150', 132, 83, { scale: 0.895 }),
    // The lines of Ninu and the rabbit lie near the stage's edges: where both are drawn wider, no bow or tail is cut off.
    ...inShape({ ninu: at(ninu, 722, 232, { scale: 0.6 }) }, 743),
    ...inShape({ pogo: at('parrotnormal', 176, 59, { scale: 0.6, mirror: true }) }),
    ...inShape(
      {
        rabbit: at('Mc_rabbit_lookninu', 66, 400, { scale: 0.7, mirror: true }),
        shade: middle('_66', 62, 455, { scale: [0.6, 0.5] }),
      },
      30,
    ),
    dim: at('Symbol1_1', -7.9, -4.7, { scale: [1.13, 0.865], alpha: 0.459 }),
    nursery: at('level01bg', 409.3, 221.8, { scale: [1.161, 1], pivot: [0.1, 0.1], on: '0-1' }),
    kitchen: at('level01bgcopy', 361.2, 265.4, { scale: 1.01, on: '2' }),
    counter: at('level01bgcopy2', 411, 225.1, { scale: [1.16, 1.02], on: '3' }),
    diningRoom: at('level01bgcopy3', 409.4, 237.8, { scale: [1.165, 1.02], pivot: [0.1, 0.1], on: '4' }),
  },
  { frames: 5, stops: [0] },
);

holder('Symbol18_1', at('Symbol24_1'));
