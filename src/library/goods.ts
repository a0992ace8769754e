/**
 * What Ninu buys, and names: the list, the trolleys and the bubbles follow from this table. A new good also needs its
 * place on a shelf, its picture on the finger (`drag_carrot`) and its recording (`carrotSound`); the compiler asks for
 * them.
 */
import type { ClipName } from './names.ts';
import type { Stand } from './place.ts';

interface Row {
  section: 'dairysec' | 'utensilsec' | 'foodsec' | 'fruitsec';
  thing: ClipName;
  /** In Ninu's bubble. */
  says: string;
  /** On these ticks of its recording she speaks: her lips move. Some words are said twice. */
  voice: string;
  list: {
    name: string;
    /** The height of its picture. */
    high: number;
    y: number;
    turn?: number;
    /** In one of two columns its words and its box are smaller. */
    column?: 'left' | 'right';
  };
  /** Its foot is at this point, or its middle if it `lies`. */
  trolley: Stand & { x: number; y: number; lies?: true };
}

/** The hindmost in the trolley first, in whatever order they are bought. */
const goods = {
  rockmelon: {
    section: 'fruitsec',
    thing: 'rockmelona',
    says: 'Rock\nmelon',
    voice: '0-7 11-16 17-22',
    list: { name: 'melon', high: 58, y: -22, column: 'left' },
    trolley: { x: -48, y: -51, scale: 1.05, turn: -6 },
  },
  kiwi: {
    section: 'fruitsec',
    thing: 'kivipaket',
    says: 'Kiwi',
    voice: '1-6 7-12',
    list: { name: 'kiwis', high: 62, y: -84, column: 'right' },
    trolley: { x: 49, y: -51, turn: 5 },
  },
  watermelon: {
    section: 'fruitsec',
    thing: 'watermelon',
    says: 'Watermelon',
    voice: '1-8 9-17',
    list: { name: 'watermelon', high: 64, y: 30, turn: 90, column: 'right' },
    trolley: { x: 17, y: -49, scale: 1.05, turn: 5 },
  },
  corn: {
    section: 'foodsec',
    thing: 'cornkernels',
    says: 'Corn\nkernels',
    voice: '1-10 12-23',
    list: { name: 'corn', high: 104, y: 8 },
    trolley: { x: -20, y: -38, scale: 1.05, turn: -7 },
  },
  ham: {
    section: 'dairysec',
    thing: 'sliceham',
    says: 'Sliced\nham',
    voice: '1-9 11-20',
    list: { name: 'ham', high: 86, y: 139 },
    trolley: { x: 25, y: -36, scale: 1.05, turn: 4 },
  },
  apple: {
    section: 'fruitsec',
    thing: 'applepaking',
    says: 'Apples',
    voice: '0-11 16-27',
    list: { name: 'apples', high: 68, y: -140, column: 'left' },
    trolley: { x: -57, y: -41, scale: 0.95, turn: -5 },
  },
  pan: {
    section: 'utensilsec',
    thing: 'bakingsheet',
    says: 'Baking\nsheet',
    voice: '0-5 7-12 13-19',
    list: { name: 'baking sheet', high: 38, y: -84 },
    trolley: { x: -2, y: -54, scale: 0.8, turn: -78, lies: true },
  },
  cheddar: {
    section: 'dairysec',
    thing: 'gratedcheddar',
    says: 'Grated\ncheddar',
    voice: '0-6 8-14 18-25',
    list: { name: 'cheddar', high: 88, y: 5 },
    trolley: { x: -32, y: -30, turn: -5 },
  },
  bread: {
    section: 'foodsec',
    thing: 'breadbox',
    says: 'Bread\nslice',
    voice: '0-6 8-17',
    list: { name: 'bread', high: 46, y: -120 },
    trolley: { x: 44, y: -52, turn: 118, lies: true },
  },
  egg: {
    section: 'foodsec',
    thing: 'eggstand',
    says: 'Eggs',
    voice: '6-16 22-31',
    list: { name: 'eggs', high: 36, y: 144 },
    trolley: { x: 22, y: -29, scale: 0.62 },
  },
  whisk: {
    section: 'utensilsec',
    thing: 'Whisk',
    says: 'Whisk',
    voice: '0-11 16-26',
    list: { name: 'whisk', high: 120, y: 80, turn: 52 },
    trolley: { x: 57, y: -32, turn: 14 },
  },
  butter: {
    section: 'dairysec',
    thing: 'buttercopy2',
    says: 'Butter',
    voice: '1-10 17-26',
    list: { name: 'butter', high: 68, y: -122 },
    trolley: { x: -7, y: -28, turn: 3 },
  },
  carrot: {
    section: 'fruitsec',
    thing: 'carrotp',
    says: 'Carrots',
    voice: '1-11 17-27',
    list: { name: 'carrots', high: 64, y: 106, column: 'left' },
    trolley: { x: 37, y: -26, scale: 0.72, turn: 9 },
  },
  chilli: {
    section: 'fruitsec',
    thing: 'chillybunch',
    says: 'Chillies',
    voice: '0-8 9-17',
    list: { name: 'chillies', high: 68, y: 156, column: 'right' },
    trolley: { x: 14, y: -29, scale: 0.72, turn: 4 },
  },
} as const satisfies Readonly<Record<string, Row>>;

export type Good = keyof typeof goods;
export type Section = Row['section'];
export const rows = Object.entries(goods) as unknown as readonly (readonly [Good, Row])[];

/** What may lie in a trolley, by name. */
export const trolleyPictures = Object.fromEntries(rows.map(([good, { thing }]) => [`tr_${good}`, thing])) as {
  readonly [One in Good as `tr_${One}`]: (typeof goods)[One]['thing'];
};

/**
 * On the list a good is ticked by the second frame of its box: `chk_ham`. The boxes of pan and whisk, `chk_pan1`, have only
 * one frame: there the tick is a part that is hidden until then.
 */
export const ownTicks = {
  pan: 'chklist.inchk.chk_pan1.tickpan1',
  whisk: 'chklist.inchk.chk_whisk1.tickpan2',
} as const;
type OwnTick = keyof typeof ownTicks;
export const hasOwnTick = (good: Good): good is OwnTick => good in ownTicks;

/** The boxes by name, with their symbols. */
export const listBoxes = {
  ...(Object.fromEntries(rows.filter(([good]) => !hasOwnTick(good)).map(([good]) => [`chk_${good}`, 'done_2'])) as {
    readonly [One in Exclude<Good, OwnTick> as `chk_${One}`]: 'done_2';
  }),
  chk_pan1: 'done_3',
  chk_whisk1: 'done_3copy',
} as const;
