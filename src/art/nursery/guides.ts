/** What shows a child the way through the nursery: the pointing hand, and the arrow that leads outside. */
import { at, clip, holder } from '../../library/clips.ts';
import { hand } from '../guides/hands.ts';

hand('Step5hand', [1135.7, 100, 1.5], {
  ninu1: [204.5, 263.2, 179.5],
  rug: [364.6, 422.5, 124.6],
  basket: [143.4, 347.4, 103.4],
  '#4': [364.6, 422.5, 124.6],
  cardoor: [386.3, 367.7, -14.1],
  '#6': [247.4, 402.1, -14.1],
});

/** Falls into view, springs, and waits, shining. */
clip(
  'Symbol52',
  {
    hintArrow: at('iconk1', 12, 135, {
      scale: 0.612,
      mirror: true,
      move: { 8: { y: 251.4 }, 12: { y: 247.8, pivot: [-0.1, 0.1] }, 15: { y: 254 } },
    }),
  },
  { labels: { comein: 1 }, stops: [0], end: true },
);
clip(
  'iconk1',
  {
    small: at('abccopyfdfdf', 14.5, -163.3, { scale: 1.05, on: '0-7 15' }),
    large: at('abccopydfswe', 14.5, -163.3, { scale: 1.05, on: '8-14' }),
    sign: at('fghgh', -62, -357),
  },
  { frames: 16 },
);
holder('abccopyfdfdf', at('dfgtge', -69, -76, { scale: 0.78 }));
holder('abccopydfswe', at('bfbfgb', -78, -85, { scale: 0.646 }));
