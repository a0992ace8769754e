/** Four fruits, whole and as two stars each, and the plate that they lie on. */
import { type At, at, clip, drawing, holder, middle, on, oval, type Things } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';

/** Side by side; the left one lies behind. */
const pair = (star: ClipName): Things => ({
  right: at(star, 5.8, 0.8, { scale: 0.5, turn: 7 }),
  left: at(star, -5.6, -1.4, { scale: 0.5, turn: -9, mirror: true }),
});

interface Fruit {
  clip: ClipName;
  whole: At;
  star: ClipName;
  bunch: ClipName;
  bunchStar?: ClipName;
  slice: string;
}
const FRUITS: readonly Fruit[] = [
  {
    clip: 'apple',
    whole: middle('_266', 0, 0, { scale: 0.432 }),
    star: 'straapple',
    bunch: 'applecopy',
    slice: '#fff4d6',
  },
  {
    clip: 'kiwi',
    whole: middle('vnkyuku', 0, 0, { scale: 0.136 }),
    star: 'starkiwi',
    bunch: 'kiwicopy',
    slice: '#8fcb5f',
  },
  {
    clip: 'watermelon_1',
    whole: middle('hkyik', 0, 0, { scale: 0.276 }),
    star: 'wtrmstar',
    bunch: 'watermeloncopy',
    slice: '#ee5148',
  },
  {
    clip: 'rockmelon',
    whole: middle('nbhnf', 0, 0, { scale: 0.196 }),
    star: 'rockstar_1',
    bunch: 'rockmeloncopy',
    bunchStar: 'rockstar',
    slice: '#ff9d4d',
  },
];
for (const { clip: name, whole, star, bunch, bunchStar = star, slice } of FRUITS) {
  clip(name, { ...on('0', { whole }), ...on('2', pair(star)) }, { frames: 3, labels: { cut: 2 }, whole: [0, 1, 2] });
  clip(
    bunch,
    { ...on('0', pair(bunchStar)), slice: drawing(0, 0, { path: oval(0, 0, 11, 8), fill: slice }, { on: '1' }) },
    { frames: 2, whole: [0] },
  );
}

const dish = at('dish', -0.2, 0.2, { scale: [1.001, 0.856], skew: [0, 2.8], pivot: [-0.2, 0.2] });
/** Where the fruits lie on it: those behind come last. */
const PLACES = { apple: [-2.6, 4.2], kiwi: [22.7, 1.5], watermelon: [-17.4, -5.8], rockmelon: [17.2, -7.9] } as const;
type Name = keyof typeof PLACES;
const names = Object.keys(PLACES) as Name[];
const symbolOf = (name: Name) => (name === 'watermelon' ? 'watermelon_1' : name);

/** On the plate, some with a thin shadow. */
const fruits = (...shaded: Name[]): Things =>
  Object.fromEntries(
    names.map(name => [
      name,
      at(
        symbolOf(name),
        PLACES[name][0],
        PLACES[name][1],
        shaded.includes(name) ? { shadow: { colour: '#5d3a24', x: 1, y: 1 } } : {},
      ),
    ]),
  );

clip('fuirtplate', on('0', { ...fruits(), dish }), { frames: 2, labels: { blank: 1 }, stops: [0] });
clip('fuirtplatecopy2', { ...fruits('apple', 'kiwi', 'rockmelon'), dish }, { stops: [0] });
holder(
  'fuirtplatecopy3',
  ...names.map(name => ({
    ...(FRUITS.find(fruit => fruit.clip === symbolOf(name))?.whole as At),
    x: PLACES[name][0],
    y: PLACES[name][1],
  })),
  dish,
);
/** On the counter: the fruits one by one, their stars together, the empty dish. */
clip(
  'fuirtplatecopy4',
  {
    ...on('0', fruits('kiwi', 'rockmelon')),
    ...on('1', Object.fromEntries(names.map(name => [`${name}s`, at(`${name}copy`, ...PLACES[name])]))),
    dish: { ...dish, how: { ...dish.how, on: '0-2' } },
    shadow: at('_253', -52.8, 2.8, { scale: [0.934, 1.651], skew: [-65.8, -20.2], on: '0-2' }),
  },
  { frames: 4, labels: { blank: 3 }, whole: [0, 1, 2] },
);
