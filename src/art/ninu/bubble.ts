/** What Ninu says in the shop and the kitchen. Those who speak it with the bubble turned need it mirrored. */
import { holder, picker } from '../../library/clips.ts';
import { says } from '../../library/words.ts';

const long = [-118.6, -60.2, 0.901, 0.842] as const;
const good = [-103, -60, 0.86, 0.94] as const;

const GOODS = {
  ham: 'Sliced\nham',
  cheddar: 'Grated\ncheddar',
  butter: 'Butter',
  whisk: 'Whisk',
  sheet: 'Muffin\ntray',
  pan: 'Baking\nsheet',
  corn: 'Corn\nkernels',
  bread: 'Bread\nslice',
  egg: 'Eggs',
  apple: 'Apples',
  kiwi: 'Kiwi',
  watermelon: 'Watermelon',
  rockmelon: 'Rock\nmelon',
  carrot: 'Carrots',
  chilli: 'Chillies',
  fishfood: 'Fish\nfood',
  rabbitfood: 'Bunny\nfood',
};
const goods = Object.values(GOODS);

picker(
  'texbnnu5',
  32,
  {
    0: says("Let's cook\nfor Mummy!", long),
    1: says('Oh, Mummy!\nI forgot one thing!', long),
    2: says('Where is it then?\nI want to find it!', long, 'mirrored'),
    3: says('Look!', long, 'mirrored'),
    4: says('Mmmm', [-115.7, -77.7, 0.42, 0.49], 'mirrored'),
    5: says('Wrong!', [-88.8, -53.7, 0.73, 0.76], 'mirrored'),
    6: says('No!', [-60.5, -46, 0.56, 0.66], 'mirrored'),
    7: says('Focus!', [-76.3, -52.9, 0.65, 0.75], 'mirrored'),
    ...Object.fromEntries(goods.map((name, i) => [8 + i, says(name, good, 'mirrored')])),
    25: says("Let's make a\nfruit wand!", [-84.4, -54.7, 0.7, 0.7], 'mirrored'),
    '26-28': says('Yummy!', long, 'mirrored'),
    29: says('Oh, no!', [-39.8, -33.9, 0.44, 0.51]),
    30: says('Come, cook\nwith me!', [-76.7, -49.1, 0.66, 0.7]),
    31: says('Thank you!', [-70.8, -45, 0.51, 0.51], 'mirrored'),
  },
  { stops: [0], labels: Object.fromEntries(Object.keys(GOODS).map((name, i) => [name, 8 + i])) },
);

holder('texbnnu5copy2', ...says('OK', [0, 0, 0.574, 0.714], 'mirrored'));
