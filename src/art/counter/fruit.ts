/** Four fruits, whole and as two stars each, and the plate that they lie on. */
import { type At, at, clip, drawing, holder, middle, on, oval, type Things } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';

// Their stars.
holder('wtrmstar', middle('_265', 0, 0, { scale: 0.75 }));
holder('straapple', middle('_267', 0, 0, { scale: 0.66 }));
holder('starkiwi', middle('_269', 0, 0, { scale: 0.617 }));
holder('rockstar', middle('_271', 0, 0, { scale: 0.66 }));
holder('rockstar_1', middle('vdfasd', 0, 0, { scale: 0.66 }));

interface Fruit {
  /** Its name, where it isn't the fruit's own. */
  symbol?: ClipName;
  whole: At;
  star: ClipName;
  /** Its flesh. */
  colour: string;
  /** Where it lies on the plate. */
  x: number;
  y: number;
}
type Name = 'apple' | 'kiwi' | 'watermelon' | 'rockmelon';

/** Those behind come last. */
const FRUITS: Readonly<Record<Name, Fruit>> = {
  apple: { whole: middle('_266', 0, 0, { scale: 0.432 }), star: 'straapple', colour: '#fff4d6', x: -2.6, y: 4.2 },
  kiwi: { whole: middle('vnkyuku', 0, 0, { scale: 0.136 }), star: 'starkiwi', colour: '#8fcb5f', x: 22.7, y: 1.5 },
  watermelon: {
    symbol: 'watermelon_1',
    whole: middle('hkyik', 0, 0, { scale: 0.276 }),
    star: 'wtrmstar',
    colour: '#ee5148',
    x: -17.4,
    y: -5.8,
  },
  rockmelon: {
    whole: middle('nbhnf', 0, 0, { scale: 0.196 }),
    star: 'rockstar_1',
    colour: '#ff9d4d',
    x: 17.2,
    y: -7.9,
  },
};
const fruits = Object.entries(FRUITS) as [Name, Fruit][];
const symbolOf = (name: Name) => FRUITS[name].symbol ?? (name as ClipName);
const bunchOf = (name: Name) => `${name}copy` as const;

for (const [name, { whole, star, colour }] of fruits) {
  /** Side by side; the left one lies behind. */
  const stars = (star: ClipName): Things => ({
    right: at(star, 5.8, 0.8, { scale: 0.5, turn: 7 }),
    left: at(star, -5.6, -1.4, { scale: 0.5, turn: -9, mirror: true }),
  });
  clip(
    symbolOf(name),
    { ...on('0', { whole }), ...on('2', stars(star)) },
    { frames: 3, labels: { whole: 0, cut: 2 }, stops: [0] },
  );
  clip(
    bunchOf(name),
    {
      ...on('0', stars(star === 'rockstar_1' ? 'rockstar' : star)),
      slice: drawing(0, 0, { path: oval(0, 0, 11, 8), fill: colour }, { on: '1' }),
    },
    { frames: 2, stops: [0] },
  );
}

/**
 * All four on the plate; some throw a thin shadow. From the fridge to the counter Ninu carries the plate mirrored, and so
 * it stands there: then they are mirrored back, so that their light comes from the left.
 */
const lie = (mirror: boolean, ...shaded: Name[]): Things => {
  const shadow = { colour: '#5d3a24', x: 1, y: 1 };
  return Object.fromEntries(
    fruits.map(([name, { x, y }]) => [
      name,
      at(symbolOf(name), x, y, { mirror, ...(shaded.includes(name) && { shadow }) }),
    ]),
  );
};
const dish = at('dish', -0.2, 0.2, { scale: [1.001, 0.856], skew: [0, 2.8], pivot: [-0.2, 0.2] });

clip('fuirtplate', on('0', { ...lie(false), dish }), { frames: 2, labels: { blank: 1 }, stops: [0] });
clip('fuirtplatecopy2', { ...lie(true, 'apple', 'kiwi', 'rockmelon'), dish }, { stops: [0] });
holder('fuirtplatecopy3', ...fruits.map(([, { whole, x, y }]) => ({ ...whole, x, y })), dish);

/** On the counter: the fruits one by one, their stars together, the empty dish. */
clip(
  'fuirtplatecopy4',
  {
    ...on('0', lie(true, 'kiwi', 'rockmelon')),
    ...on(
      '1',
      Object.fromEntries(fruits.map(([name, { x, y }]) => [`${name}s`, at(bunchOf(name), x, y, { mirror: true })])),
    ),
    ...on('0-2', { dish, shadow: middle('_253', -4, 6.5, { scale: [1.63, 1.3] }) }),
  },
  { frames: 4, labels: { fruit: 0, stars: 1, empty: 2, blank: 3 }, stops: [0] },
);
