/** Brush and spoon: on the pointer, dipping, spreading butter on a slice, dropping the mixture on it. */
import { at, but, clip, drawing, type How, holder, middle, picker, stateClip } from '../../library/clips.ts';
import type { Move, Times } from '../../library/place.ts';
import type { Clip } from '../../runtime/clip.ts';
import { game } from '../../state.ts';

// The brush, dry and buttered.
holder('brush', middle('JYJYGG', 0, 0, { scale: 0.398 }));
holder('brushcopy', middle('_250', 0, 0, { scale: [0.702, 0.64] }));

/** On the pointer. */
const held = { turn: -39.3 };
stateClip('brushmouseover', {
  drag_brush: at('brush', 28.5, -22.1, held),
  buttered: at('brushcopy', 28.5, -22.1, held),
});

/** It leans to the left, and turns about its bristles, which are down on the right. */
const raised: Move = { x: 9.6, y: 26.3, skew: [58.7, -133.9] };
/** As a finger holds it over the middle of the dish, or of a slice: so each clip begins and ends. */
const onDish: Move = { x: 4.8, y: 63.5, skew: [39.3, -140.7] };
const onSlice: Move = { ...onDish, x: 9.1, y: 55.3 };
const down: Move = { x: 18.3, y: 48.4, skew: [69.2, -123.4] };
const flat: Move = { x: 16.9, y: 42.1, skew: [61.8, -130.8] };
const working = (symbol: 'brush' | 'brushcopy', scale: number, on: string, move: Times<Move>) =>
  at(symbol, 0, 0, { scale, pivot: [-40, 0], on, move });

/** Into the butter dish, through the butter and up again. */
clip(
  'brushdipping',
  {
    dry: working('brush', 1, '0-5', { 0: onDish, 3: raised, 6: down }),
    buttered: working('brushcopy', 1, '6-25', {
      '6-7': down,
      17: { ...down, x: -10.5, y: 42.4 },
      21: raised,
      25: onDish,
    }),
  },
  {
    frames: 27,
    end: true,
  },
);

/** Grows to the left, under the bristles. */
const smear = (y: number, [first, last]: readonly [number, number]) =>
  at('butterp', 25.6, y, {
    pivot: [19.5, 0],
    on: `${first}-48`,
    move: { [first]: { scale: [0.05, 1], jump: true }, [last]: { scale: 1 } },
  });
const glint = drawing(
  -6,
  47,
  { path: 'M0 -11Q1 -1 11 0Q1 1 0 11Q-1 1 -11 0Q-1 -1 0 -11Z', fill: '#ffffff' },
  { on: '40-48', move: { 40: { grow: 0, jump: true }, 44: { turn: 45 }, 48: { grow: 0, turn: 90 } } },
);
const lifted: Times<Move> = { 40: { ...flat, x: -9.1, y: 38.5, jump: true }, 44: raised, 47: onSlice };
clip(
  'brushdippingcopy3',
  {
    buttered: working('brushcopy', 1.1, '0-39', {
      0: onSlice,
      7: down,
      17: { ...down, x: -12.5, y: 46 },
      24: { ...raised, x: 9.9, y: 32 },
      30: flat,
      40: { ...flat, x: -9.1, y: 38.5 },
    }),
    dry: working('brush', 1.1, '40-47', lifted),
    butteredYet: working('brushcopy', 1.1, '40-47', lifted),
    glint,
    second: smear(46.7, [30, 40]),
    first: smear(54.7, [7, 17]),
  },
  {
    frames: 49,
    moments: { 0: 'begins' },
    scripts: {
      0(clip) {
        // The butter is for two slices.
        const dry = game.sliceCount % 2 === 0;
        (clip.find('dry') as Clip).visible = dry;
        (clip.find('butteredYet') as Clip).visible = !dry;
      },
    },
    end: true,
  },
);

const lying = at('dfgregr', -58, 1.5, { scale: 0.411, turn: -81.5 });
/** Empty, full. */
picker('spooncopy2', 2, { 0: lying, 1: [at('mmmfghffgh', 41.2, 1.4), lying] });
/** On the table. */
clip('spooncopy', { spoon: but(lying, { on: '0' }) }, { frames: 2, stops: [0] });
clip('spooncopy3', { spoon: at('dfgregr', -6.4, -23.4, { scale: 0.168 }) });

/** On the pointer and at work it is equally large, and a little larger than it lay. It turns about its full end. */
const SIZE = 1.08;
/** Bowl and bread are drawn smaller themselves: this makes up for it. */
const [inBowl, onBread] = [SIZE / 0.853, SIZE / 0.81];
const spoon = (scale: number, how: How, x = 0, y = 0) => at('spooncopy2', x, y, { scale, pivot: [41.2, 1.4], ...how });
// Like the brush: as a finger holds it over the middle of the bowl, or of a slice.
const overBowl: Move = { x: -63.6, y: 85.6, skew: [-34.7, 145.3] };
const overSlice: Move = { x: -64.1, y: 67.3, skew: overBowl.skew };
const above: Move = { x: -43.8, y: 19.5, skew: [-17.2, 162.8] };
/** Above the mixture: what has dipped into it isn't seen. */
const SURFACE = 'M-160 -160H100V46Q-46 78 -160 46Z';
clip(
  'spoonmixirpick',
  {
    spoon: spoon(inBowl, {
      on: '0-21',
      show: { 0: 0, 8: 1 },
      mask: 'surface',
      move: {
        '0-1': overBowl,
        4: above,
        8: { x: -40.2, y: 69.4, skew: [-49.1, 130.9] },
        14: { x: -59.4, y: 69.1, skew: [-39.1, 140.9] },
        17: above,
        21: overBowl,
      },
    }),
  },
  {
    frames: 23,
    stops: [0],
    masks: { surface: { '4-16': SURFACE } },
    moments: { 17: 'scoops' },
    end: true,
  },
);

/** The hollow in the bread, and all above it: what falls in lies behind the crust. */
const HOLLOW = 'M-160 -160H60V48H-29C-29 54 -33 56.2 -38.5 56.4C-44 57 -50 57 -54.5 56.4C-60 56.2 -64 54 -64 48H-160Z';
clip(
  'spoonmixirdropcopy3',
  {
    spoon: spoon(onBread, {
      on: '0-20',
      show: { 0: 1, 8: 0 },
      move: {
        0: overSlice,
        4: { ...overSlice, x: -33, y: 10.2 },
        8: { x: -42.4, y: 26, skew: [-49.1, 130.9] },
        14: { x: -36, y: 6, skew: [-49.1, 130.9] },
        20: overSlice,
      },
    }),
    mixture: at('mmmfghffgh', 0, 0, {
      on: '8-20',
      mask: 'hollow',
      move: {
        8: { x: -40.9, y: 28.8, scale: onBread, skew: [-49.1, 130.9], jump: true },
        14: { x: -49.8, y: 37.9, scale: [0.82, 1.35], skew: [-55.6, 124.4] },
        17: { x: -46.5, y: 50.3, scale: [1.13, 1.55], skew: [-2.4, 176.7] },
      },
    }),
  },
  {
    frames: 22,
    masks: { hollow: HOLLOW },
    moments: { 0: 'begins' },
    end: true,
  },
);

/** On the pointer, by its neck. */
export const heldSpoon = (show: 0 | 1, size = 1, down = 9.9) =>
  spoon(SIZE * size, { skew: overBowl.skew ?? [0, 0], show }, -12.7 * size, down * size);
picker(
  'Dragobjectspoon',
  2,
  { 0: heldSpoon(1), 1: heldSpoon(0) },
  { labels: { full: 0, drag_spoon: 0, empty: 1 }, stops: [0] },
);
