/** The skewer while stars of fruit are threaded on it; bare and full it lies beside the tray's dishes. */
import { at, clip, holder, on } from '../../library/clips.ts';
import { threaded } from '../kitchen/dishes.ts';

/** In her hand, as they are on the skewer. */
const stars = threaded(-23.5);
holder('fruitall', ...Object.values(stars));
clip(
  'fruitstickdrop',
  { ...on('1', stars), stick: at('Woodskewer', 0.9, 0, { scale: 0.771, turn: 66.5 }) },
  { frames: 2 },
);
holder(
  'Symbol50',
  ...Object.values(stars).map(({ symbol }, i) => at(symbol, 24 * i - 36, 0, { scale: 0.7 })),
  at('Woodskewercopy', 0, 0),
);
