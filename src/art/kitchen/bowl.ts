/** The mixing bowl: it fills, is whisked, and the spoon dips in. */
import { at, but, clip, holder, middle, on, type Things } from '../../library/clips.ts';

// In the mixing bowl.
holder('cornnncopy', at('_258', -48.7, -34.4, { scale: 1.126 }));
holder('cheddddsr', at('_259', -40.7, -29.1, { scale: 1.262 }));
// Centred on its own origin, so that the pieces in `onionncopy` turn on the spot instead of
// swinging away from where they are placed.
holder('onion', middle('_260'));
holder('hamcopy', at('_261', -42.2, -26.5, { scale: 1.053 }));
/** Five times its size: bowl and egg squeeze it. */
holder('eggliquid', middle('_262', 0, -36.8, { scale: 4.82 }));
holder(
  'onionncopy',
  at('onion', -2, 8),
  at('onion', -17, 2, { turn: -28 }),
  at('onion', 15, 3, { turn: 24 }),
  at('onion', -8, -7, { turn: 14 }),
  at('onion', 8, -8, { turn: -10 }),
);
/**
 * The scales look tiny because `eggliquid` is already enlarged 4.82 times: 0.19 here comes to
 * about 0.92 of the picture's width. The pivot repeats the offset used in `eggliquid`, so x and y
 * say where the middle of the egg lies; change both together.
 */
const broken = (x: number, y: number, scale: readonly [number, number]) =>
  at('eggliquid', x, y, { scale, mirror: true, pivot: [0, -36.8] });
holder(
  'eaggg',
  broken(-20.5, -12.4, [0.19, 0.159]),
  broken(26.6, -12.9, [0.189, 0.149]),
  broken(3.1, -17.9, [0.208, 0.2]),
);
holder('hfhfghhcopy', middle('Bitmap', 0, 0, { scale: [0.401, 0.396] }));

holder('bfff', at('bghg', -54.5, -26.9, { scale: 0.416 }));
holder('fbbb', at('_257', -55, -16.2, { scale: [0.771, 0.783] }));
/**
 * Both bowls share this front, so what is in them is hidden behind the same rim. `Mc_bowl` limits
 * it to certain frames, while `Mc_bowlcopy` shows it throughout.
 */
const front = at('bfff', 0.1, 9, { scale: 1.112 });

/** Each lies on what fell in before. */
export const food = {
  ham: at('hamcopy', -0.9, -18.3, { scale: 0.95 }),
  onion: at('onionncopy', -2.1, -16.7),
  cheese: at('cheddddsr', -0.3, -12.9),
  corn: at('cornnncopy', -0.3, -3.6),
};
/** Corn, cheese, onion and ham, one frame after the other. */
const falls = (first: number, last: number): Things => ({
  ...on(`${first + 3}-${last}`, { ham: food.ham }),
  ...on(`${first + 2}-${last}`, { onion: food.onion }),
  ...on(`${first + 1}-${last}`, { cheese: food.cheese }),
  ...on(`${first}-${last}`, { corn: food.corn }),
});

/**
 * Defaults for a single egg. Where an entry below gives its own `scale`, it must come after the
 * spread, or this one would win.
 */
const egg = { scale: [0.2, 0.18], mirror: true, pivot: [0, -36.8] } as const;
// Parts are listed from front to back, so the food has to stay between `bfff` and `back`. Each
// label is a stage of the recipe: food piles up from frame 2 to 5, the eggs join on 7, 8 and 9,
// and on 10 all of these give way to `inmix`. Frames 1 and 12 show nothing. The mask leaves the
// whisk visible above y -22 and, within the bowl, down a half ellipse 13 deep, so at the middle it
// is cut off at -9, as if by the near rim.
clip(
  'Mc_bowl',
  {
    inspoon: at('spoonmixirpick', 46.7, -72.5, { on: '13-18' }),
    arr: at('roundarrow', 0.3, -22, { scale: [0.494, 0.162], mirror: true, on: '10' }),
    // Round it run arrows, before the bowl and behind the whisk.
    inwhisk: at('wisky', 2.5, -49.5, { on: '10', mask: 'inside' }),
    ring: at('roundarrow1', 0.3, -22, { on: '10' }),
    bfff: but(front, { on: '0 2-11 13-18' }),
    egg3: at('eggliquid', -24.6, -11, { ...egg, scale: [0.19, 0.159], on: '9' }),
    inmix: at('purrycopy', -0.4, 3.2, { on: '10' }),
    egg2: at('eggliquid', 22.5, -11.5, { ...egg, scale: [0.189, 0.149], on: '8-9' }),
    egg1: at('eggliquid', -1, -16.5, { ...egg, on: '7-9' }),
    stirred: at('hfhfghh', -0.7, -6.2, { show: 5, on: '11' }),
    // Less with each spoonful.
    mixture: at('hfhfghhcopy', -0.7, -6.2, {
      on: '13-18',
      move: {
        14: { dy: 1, jump: true },
        15: { dy: 4.2, jump: true },
        16: { dy: 5.2, jump: true },
        17: { dy: 4.8, grow: 0.93, jump: true },
        18: { dy: 7.1, grow: 0.87, jump: true },
      },
    }),
    // On frame 10 `inmix` shows what is in it.
    ...falls(2, 9),
    back: at('fbbb', 0, -23.9, { scale: 1.112, on: '0 2-11 13-18' }),
    shadow: at('_66', -42, 17, { scale: [0.347, 0.586], on: '0 2-11 13-18' }),
  },
  {
    frames: 19,
    labels: {
      empty: 0,
      blank: 1,
      corn: 2,
      cheese: 3,
      onion: 4,
      ham: 5,
      withham: 6,
      egg1: 7,
      egg2: 8,
      egg3: 9,
      withwhisk: 10,
      mix: 11,
      dipspoon1: 13,
      dipspoon2: 14,
    },
    stops: [0],
    masks: { inside: 'M-99 -199H99V-22H56A56 13 0 0 1 -56 -22H-99Z' },
  },
);

/** As it is carried, empty or full. */
clip(
  'Mc_bowlcopy',
  {
    front,
    eggs: at('eaggg', -3.7, -1.8, { on: '7' }),
    egg2: at('eggliquid', 22.9, -14.6, { ...egg, scale: [0.189, 0.149], on: '6' }),
    egg1: at('eggliquid', -0.6, -13, { ...egg, on: '5-6', move: { 6: { dy: -6.6, jump: true } } }),
    stirred: at('hfhfghh', -0.7, -6.2, { show: 5, on: '8' }),
    ...falls(1, 7),
    back: at('jhjyhj', -60.7, -42.9, { scale: 0.402 }),
  },
  { frames: 9 },
);
