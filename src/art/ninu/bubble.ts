/** What Ninu says while she shops and cooks. Clips that mirror the bubble need its words mirrored. */
import { holder, picker } from '../../library/clips.ts';
import { rows } from '../../library/goods.ts';
import { says } from '../../library/words.ts';

/**
 * Shared by frames 0 to 3 and 26 to 28, as `named` is by all the goods: a change here moves every
 * one of those lines.
 */
const long = [-118.6, -60.2, 0.901, 0.842] as const;
const named = [-103, -60, 0.86, 0.94] as const;

/** Things that she doesn't buy yet have their words, too. */
const words: Readonly<Record<string, string>> = {
  sheet: 'Muffin\ntray',
  fishfood: 'Fish\nfood',
  rabbitfood: 'Bunny\nfood',
  ...Object.fromEntries(rows.map(([good, { says }]) => [good, says])),
};
const FIRST = 8;
/**
 * A word's position here is its frame: ham is 8, cheddar 9, and rabbitfood, the seventeenth, is
 * 24. The list is full, since 25 has a sentence of its own; one more word would land there and be
 * overwritten by it.
 */
const ORDER =
  'ham cheddar butter whisk sheet pan corn bread egg apple kiwi watermelon rockmelon carrot chilli fishfood rabbitfood';
const ordered = ORDER.split(' ');
/** New words come behind all others: so none shifts another. */
const LAST = 31;
/**
 * Goods missing from `ORDER` follow in the order of `words`, the first at 31 + 1 = 32. The result
 * gives both the frames and their labels.
 */
const frameOf = Object.fromEntries([
  ...ordered.map((good, i) => [good, FIRST + i] as const),
  ...Object.keys(words)
    .filter(good => !ordered.includes(good))
    .map((good, i) => [good, LAST + 1 + i] as const),
]);

// The length is the highest frame plus one: 32 without extra goods, 34 with two. `LAST` is in the
// maximum so that the fixed sentences up to 31 fit in any case.
picker(
  'texbnnu5',
  Math.max(LAST, ...Object.values(frameOf)) + 1,
  {
    0: says("Let's cook\nfor Mummy!", long),
    1: says('Oh, Mummy!\nI forgot one thing!', long),
    2: says('Where is it then?\nI want to find it!', long, 'mirrored'),
    3: says('Look!', long, 'mirrored'),
    4: says('Mmmm', [-115.7, -77.7, 0.42, 0.49], 'mirrored'),
    5: says('Wrong!', [-88.8, -53.7, 0.73, 0.76], 'mirrored'),
    6: says('No!', [-60.5, -46, 0.56, 0.66], 'mirrored'),
    7: says('Focus!', [-76.3, -52.9, 0.65, 0.75], 'mirrored'),
    ...Object.fromEntries(Object.entries(words).map(([good, word]) => [frameOf[good], says(word, named, 'mirrored')])),
    25: says("Let's make a\nfruit wand!", [-84.4, -54.7, 0.7, 0.7], 'mirrored'),
    '26-28': says('Yummy!', long, 'mirrored'),
    29: says('Oh, wow!', [-52, -36, 0.48, 0.51]),
    30: says('Come, cook\nwith me!', [-76.7, -49.1, 0.66, 0.7]),
    31: says('Thank you!', [-70.8, -45, 0.51, 0.51], 'mirrored'),
  },
  { stops: [0], labels: frameOf },
);

holder('texbnnu5copy2', ...says('Okay!', [0, 0, 0.574, 0.714], 'mirrored'));
