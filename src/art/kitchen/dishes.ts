/** The fruit wand, the chilli bowl, the trays and the plate. */
import { at, box, clip, drawing, holder, unseen } from '../../library/clips.ts';

// The fruit wand: stars of fruit on a skewer.
const skewer = { scale: 0.771, turn: 66.5 };
/** It takes taps three times as high as it is. */
clip(
  'Woodskewer',
  {
    area: drawing(0, 0, { path: box(-88.3, -15, 176.9, 30.5), fill: unseen }),
    stick: at('dfgd', -85, -3.6, { scale: 0.397 }),
  },
  { frames: 2, whole: [0, 1] },
);
holder('Woodskewercopy', at('_275', -85, -3.6, { scale: 0.75 }));
holder('wtrmstarcopy', at('_265', -24, -18, { scale: 0.819 }), at('_265', -24, -9, { scale: 0.819, as: 'lower' }));
holder('straapplecopy', at('_267', -23, -18, { scale: 0.718 }), at('_267', -25, -8, { scale: 0.718, as: 'lower' }));
holder(
  'starkiwicopy',
  at('_269', -29.6, -21.9, { scale: 0.688, turn: -7 }),
  at('_269', -20.7, -6.9, { scale: 0.688, turn: -7, as: 'lower' }),
);
holder(
  'rockstarcopy',
  at('_271', -20.3, -25.4, { scale: 0.692, turn: 9.8 }),
  at('_271', -19.9, -10, { scale: 0.692, turn: 9.8, as: 'lower' }),
);
clip(
  'fruitstickdropcopy',
  {
    area: drawing(0, 0, { path: 'M-70.5 -60.6L-3.4 -67.8L59 53.6L-8.2 60.9Z', fill: unseen }),
    watermelon: at('wtrmstarcopy', -15.6, -35.1, { turn: -23.5 }),
    apple: at('straapplecopy', -8.8, -19.3, { turn: -23.5 }),
    melon: at('rockstarcopy', -2.6, -4.4, { turn: -23.5 }),
    kiwi: at('starkiwicopy', 5.2, 10.5, { turn: -23.5 }),
    thin: at('Woodskewercopy', 0.9, 0, skewer),
    stick: at('Woodskewer', 0.9, 0, skewer),
  },
  { frames: 2, whole: [0, 1] },
);

// The chilli bowl, and the tray.
holder('BowlBack', at('_283', -80, -36, { scale: [1.171, 1.449] }));
holder('BawlTop', at('_282', -79.6, -34, { scale: [1.422, 1.733] }));
holder('chiilll', at('hjtuu', -15.3, -9.9, { scale: 0.157 }));
holder(
  'FinalTry',
  at('_274', -125, -61, { scale: 1.293 }),
  at('_253', -119.3, -49, { scale: [3.981, 2.979], turn: 3 }),
);
holder('water1', at('_277', -14, -3, { scale: [0.4, 0.42] }));
