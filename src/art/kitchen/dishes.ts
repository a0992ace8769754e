/** The fruit wand, the chilli bowl, the trays and the plate. */
import { at, box, clip, drawing, holder, middle, unseen } from '../../library/clips.ts';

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
/** Two stars of each fruit, one on the other. */
for (const [name, star, size] of [
  ['wtrmstarcopy', '_265', 0.8],
  ['straapplecopy', '_267', 0.7],
  ['rockstarcopy', '_271', 0.7],
  ['starkiwicopy', '_269', 0.66],
] as const) {
  holder(name, middle(star, 0, -2, { scale: size }), middle(star, 0, 4, { scale: size, as: 'lower' }));
}
/** In a row, on a skewer that lies as `skewer` does; its lower end is bare, to hold it by. Each star is turned. */
export const threaded = (turn: number) =>
  Object.fromEntries(
    (['wtrmstarcopy', 'straapplecopy', 'rockstarcopy', 'starkiwicopy'] as const).map((star, i) => [
      star,
      at(star, 10.4 * i - 17.5, 24 * i - 42, { scale: 0.74, turn }),
    ]),
  );
clip(
  'fruitstickdropcopy',
  {
    area: drawing(0, 0, { path: 'M-70.5 -60.6L-3.4 -67.8L59 53.6L-8.2 60.9Z', fill: unseen }),
    ...threaded(104),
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
