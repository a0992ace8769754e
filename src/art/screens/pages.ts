/** The page before a level: what comes next, for whoever reads it aloud. One frame for each level. */
import { at, clip, holder, on } from '../../library/clips.ts';
import { column, words } from '../../library/words.ts';
import { links } from './corner.ts';

/** Its heading stands around y, its first line on `top`. */
function page(frames: string, heading: string, y: number, [left, right, top]: [number, number, number], text: string) {
  const told = column(text, { left, right, top, line: 31.9, size: 25, ink: '#003333' });
  const headed = words(heading, 385, y, { size: 27.5, ink: '#0000FF' });
  return on(frames, { [heading]: headed, [`told ${heading}`]: told });
}

clip(
  'Tutorial',
  {
    ...links,
    BtnStart: at('Symbol18_1', 726, 430),
    // The way to the shop is part of the first story: the second frame is never seen.
    ...page(
      '0-1',
      'Story 1',
      121,
      [172, 609, 174.9],
      `Ninu is hungry, and so are Pogo and
her rabbit. But her kitchen is empty!
Will you go to the shop with her, and
help her choose all the good things
that go into the pot, and the spoons
and bowls to cook with?`,
    ),
    ...page(
      '2',
      'Story 2',
      114.3,
      [173, 609, 185.9],
      `All the shopping is done, and Ninu's
apron is on. Today she bakes what she
likes best of all: mini quiches! Please
help her in the kitchen, and hand her
whatever she asks for.`,
    ),
    ...page(
      '3',
      'Story 3',
      114.3,
      [165, 616, 188.8],
      `Thank you! The mini quiches smell
wonderful. Now for something sweet:
a fruit wand! Help Ninu make it from
the fruit that you two picked at the
shop.`,
    ),
    ...page(
      '4',
      'Story 4',
      117.2,
      [164, 614, 193.8],
      `Dinner time! Sit down with Ninu and
try the mini quiches and the fruit wand.
Pogo and the rabbit are hungry too:
give them what they like best.`,
    ),
    board: at('_150', 132, 83, { scale: 0.895 }),
    dim: at('Symbol1_1', -7.9, -4.7, { scale: [1.13, 0.865], alpha: 0.459 }),
    nursery: at('level01bg', 409.3, 221.8, { scale: [1.161, 1], pivot: [0.1, 0.1], on: '0-1' }),
    kitchen: at('level01bgcopy', 361.2, 265.4, { scale: 1.01, on: '2' }),
    counter: at('level01bgcopy2', 411, 225.1, { scale: [1.16, 1.02], on: '3' }),
    diningRoom: at('level01bgcopy3', 409.4, 237.8, { scale: [1.165, 1.02], pivot: [0.1, 0.1], on: '4' }),
  },
  { frames: 5, stops: [0] },
);

holder('Symbol18_1', at('Symbol24_1'));
