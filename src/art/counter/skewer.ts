/** The skewer while stars of fruit are threaded on it; bare and full it lies beside the tray's dishes. */
import { at, clip, holder, on } from '../../library/clips.ts';

const stars = [
  ['wtrmstarcopy', -14.7, -19.6],
  ['straapplecopy', -4.4, -5.7],
  ['rockstarcopy', 5, 7.4],
  ['starkiwicopy', 16, 20.1],
] as const;
/** In her hand, as a column. */
holder('fruitall', ...stars.map(([star, x, y]) => at(star, x, y, { turn: -23.5 })));

const turned = { scale: 0.771, turn: 66.5 };
const threaded = { turn: -23.5 };
clip(
  'fruitstickdrop',
  {
    ...on('1', {
      watermelon: at('wtrmstarcopy', -15.6, -35.1, threaded),
      apple: at('straapplecopy', -8.8, -19.3, threaded),
      melon: at('rockstarcopy', -2.6, -4.4, threaded),
      kiwi: at('starkiwicopy', 5.2, 10.5, threaded),
    }),
    stick: at('Woodskewer', 0.9, 0, turned),
  },
  { frames: 2 },
);
holder('Symbol50', ...stars.map(([star], i) => at(star, 18 * i - 27, 0)), at('Woodskewercopy', 0, 0));
