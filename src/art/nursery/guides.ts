/** What shows a child the way through the nursery: the pointing hand, and the arrow that leads outside. */
import { loop } from '../../game/story.ts';
import { at, clip, holder, picker } from '../../library/clips.ts';

const hand = (x: number, y: number, ...skew: [number, number]) =>
  at('handCursor', x, y, { scale: [0.63, 0.634], skew });

const onTheFloor = hand(-500.1, 194.7, -55.7, 124.6);
picker(
  'Step5hand',
  7,
  {
    0: hand(4.1, -2.2, 0.7, 0.5),
    // Ninu at the start, the floor, the toy basket
    1: hand(-596.2, 108.6, -0.7, 179.5),
    2: onTheFloor,
    3: hand(-655.8, 141, -76.9, 103.4),
    4: onTheFloor,
    // the car's door, Ninu in the street
    5: hand(-523.5, 184.5, -13.8, -14.1),
    6: hand(-616.1, 207.4, -13.8, -14.1),
  },
  { stops: [0] },
);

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
  {
    stops: [0],
    scripts: {
      1(clip) {
        clip.whole = clip.tappable = true;
      },
    },
    end: () => loop('highlightSound', 'highlightSND'),
  },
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
