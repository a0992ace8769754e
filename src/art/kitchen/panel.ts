/** The panel at the right edge: it slides in with the next things to take. */
import { at, clip, holder, middle, stateClip, type Things } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';

// The slices of bread in `sheet.ts` have this glow under them too, so a new size here changes
// both.
holder('Symbol82', at('Ueeeeeeeeee', -58, -37.3, { scale: [1.969, 1.265] }));
// `slot` shrinks it again: 4.228 × 0.192 is about 0.81 of the picture's width.
holder('levelupframe', at('_312_1', -297, -246, { scale: 4.228 }));

// The scales of these four multiply with those in `Allobjectpanelcopy`: the corn ends at 0.192 × 2
// = 0.384, the ham at 0.641 × 1.8, about 1.15.
clip('cornkernelscopy3', { corn: middle('HJYJ', 0, 0, { scale: 0.192 }) });
clip('gratedcheddarcopy3', { cheese: middle('_14', 0, 0, { scale: 0.417 }) });
clip('slicehamcopy', { ham: middle('_15', 0, 0, { scale: 0.641 }) });
clip('Onionpaketcopy3', { onions: middle('_31', 0, 0, { scale: 0.405 }) });

/** Two packs of four, low enough to show the eggs. Those in front are taken first. */
const pack = (name: string, x: number, y: number, until: readonly [number, number, number, number]): Things => ({
  [`${name} front`]: at('_313_1', x - 22, y + 4, { scale: [0.36, 0.28] }),
  ...Object.fromEntries(
    (
      [
        [10.5, -6, 0.55],
        [-10.5, -6, 0.55],
        [9.5, -14, 0.5],
        [-9.5, -14, 0.5],
      ] as const
    ).map(([dx, dy, scale], i) => [
      `${name} egg ${i}`,
      middle('_255', x + dx, y + dy, { scale, turn: dx / 2, on: `0-${until[i]}` }),
    ]),
  ),
  [`${name} back`]: at('_314_1', x - 22, y - 9, { scale: [0.36, 0.26] }),
});
// The numbers are the last frame in which each egg is still there. With 0, 1, 3, 2 the front pair
// goes first, then the left one behind; the second pack stays full. Frames 0 to 3 thus show eight,
// seven, six and five eggs.
clip(
  'eggtray',
  { ...pack('first', -10, 9, [0, 1, 3, 2]), ...pack('second', 10, -4, [3, 3, 3, 3]) },
  { frames: 4, stops: [0] },
);

/**
 * Fills both `#0` and `sheet`, so no empty place comes before it.
 */
const sheet = middle('_254', 0, 2, { scale: 0.47 });
/**
 * `show` is the frame of `eggtray`. The keys with `#` carry their own position counted from 0:
 * `egg` is the ninth, so `#10` to `#12` follow it directly, and each step on takes one egg away.
 */
const eggs = (show: number) => at('eggtray', 0, 4, { scale: 1.3, show });
/** Each thing has an empty place after it; three of the eggs can be taken. */
stateClip('Allobjectpanelcopy', {
  '#0': sheet,
  sheet,
  '#2': null,
  butter: at('butter', 0, 0, { scale: 3 }),
  '#4': null,
  brush: at('brush', 0, 0, { turn: -30, scale: 0.92 }),
  '#6': null,
  bread: middle('yhyy', 0, 0, { scale: 0.34 }),
  '#8': null,
  egg: eggs(0),
  '#10': eggs(1),
  '#11': eggs(2),
  '#12': eggs(3),
  '#13': null,
  corn: at('cornkernelscopy3', 0, 0, { scale: 2 }),
  '#15': null,
  cheese: at('gratedcheddarcopy3', 0, 0, { scale: 2.3 }),
  '#17': null,
  ham: at('slicehamcopy', 0, 0, { scale: 1.8 }),
  '#19': null,
  onion: at('Onionpaketcopy3', 0, 0, { scale: 2.8 }),
  '#21': null,
  whisk: middle('_20', 0, 0, { turn: -45.8, scale: 0.95 }),
  '#23': null,
  '#24': 'Whisk',
  '#25': 'dish',
  '#26': at('Ovencopy', 0, 0, { scale: 0.475 }),
  blank: null,
});

/**
 * Spreading `false` adds nothing, so a slot without glow simply has no shadow.
 */
const slot = (y: number, glows = true) =>
  at('levelupframe', 0, y, {
    scale: [0.192, 0.194],
    mirror: true,
    ...(glows && { shadow: { colour: '#990000', blur: 4 } }),
  });
/**
 * Hidden at first; it has to be made visible by name.
 */
const glow = (x: number, y: number) => at('Symbol82', x, y, { visible: false });
/**
 * `i` counts from 0, the names from 1: `panelObj4` is at -160 + 106.7 × 3 = 160.1, on `box4`.
 */
const place = (symbol: ClipName, i: number) => at(symbol, 0, -160 + 106.7 * i);
// The touch zones `hitObj1` to `hitObj4` belong to `Level3` and do not move along. Its scale of
// 0.793 puts the first place at about 266.2 - 160 × 0.793 = 139, inside the zone from 99.4 to
// 182.7. Shift a place here, and its zone must follow.
clip('HUD', {
  panelObj1: place('Allobjectpanelcopy', 0),
  panelObj2: place('Allobjectpanelcopy2', 1),
  panelObj3: place('Allobjectpanelcopy3', 2),
  panelObj4: place('Allobjectpanelcopy4', 3),
  glowplace4: glow(3.3, 165.5),
  glowplace3: glow(2, 55.3),
  glowplace2: glow(5, -46.4),
  glowplace1: glow(3.3, -156),
  box1: slot(-160, false),
  box2: slot(-53.3),
  box3: slot(53.3),
  box4: slot(160),
  board: at('_311_1', -72, -231),
});

/** In, a little too far, and back; then out. */
clip(
  'iconbox',
  {
    inpanel: at('HUD', 192.6, 0, {
      stretches: false,
      on: '0-22',
      move: { 7: { x: -13.6 }, 11: { x: -3.6 }, 15: { x: -13.6 }, 22: { x: 192.6 } },
    }),
  },
  {
    frames: 24,
    labels: { end: 11, goback: 12 },
    stops: [0, 23],
    ends: [11],
  },
);
