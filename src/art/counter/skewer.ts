/** The fruit wand: stars on a skewer, bare and full, and the bunch of stars before they are threaded. */
import { at, box, clip, drawing, holder, middle, on, unseen } from '../../library/clips.ts';

clip(
  'Woodskewer',
  {
    area: drawing(0, 0, { path: box(-88.3, -15, 176.9, 30.5), fill: unseen }),
    stick: at('dfgd', -85, -3.6, { scale: 0.397 }),
  },
  { frames: 2, stops: [0] },
);
holder('Woodskewercopy', at('_275', -85, -3.6, { scale: 0.75 }));

/** Two stars of a fruit, close together, and how far from the skewer's middle they are threaded. */
const STARS = [
  ['wtrmstarcopy', '_265', 0.7, -32],
  ['straapplecopy', '_267', 0.62, -8],
  ['rockstarcopy', '_271', 0.62, 15],
  ['starkiwicopy', '_269', 0.57, 38],
] as const;
for (const [name, picture, scale] of STARS) {
  holder(name, middle(picture, 1.5, 0, { scale }), middle(picture, -4, 0.5, { scale }));
}

/** It leans steeply in its own clips. */
export const LEANS = 66.5;
const [across, down] = [Math.cos((LEANS * Math.PI) / 180), Math.sin((LEANS * Math.PI) / 180)];
export const threaded = Object.fromEntries(
  STARS.map(([star, , , along], i) => [
    star,
    at(star, along * across, along * down, { turn: LEANS + (i % 2 ? 6 : -6) }),
  ]),
);
export const stick = at('Woodskewer', 0.9, 0, { scale: 0.771, turn: LEANS });

clip('fruitstickdrop', { ...on('1', threaded), stick }, { frames: 2 });
clip(
  'fruitstickdropcopy',
  {
    area: drawing(0, 0, { path: 'M-70.5 -60.6L-3.4 -67.8L59 53.6L-8.2 60.9Z', fill: unseen }),
    ...threaded,
    stick,
    shadow: middle('_253', -7, 4, { scale: [1.9, 1.7], turn: LEANS }),
  },
  { frames: 2, stops: [0] },
);
holder('Symbol50', ...STARS.map(([star, , , along]) => at(star, along, 0)), at('Woodskewercopy'));

/** In her hand, before they are threaded. */
holder('fruitall', ...Object.values(threaded));
