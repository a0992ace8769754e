/** The dining table: the pets get what they like, Ninu eats, and Mummy tastes what Ninu cooked. */
import type { LabelOf, levels, WishOf } from '../../library/cast/index.ts';
import { loop, play, stop } from '../../library/sounding.ts';
import type { Clip } from '../../runtime/clip.ts';
import { game } from '../../state.ts';
import { level5 } from '../actors.ts';
import { type After, each } from '../after.ts';
import type { Errand } from '../errands.ts';
import { hintId, isAsked, setHintPos, showHint } from '../hints.ts';
import { hopping } from '../hop.ts';
import { holding, ladder } from '../idle.ts';
import type { Carried, Level } from '../rules.ts';
import { pointer } from '../stage.ts';

/** Ticks until her mother frets. */
const MUMMYS_PATIENCE = 80;

/** Taking one thing leaves the pile: only this unseen hit area is hidden. */
const TAPPED = {
  basket: 'basket.baskethit',
  drag_chilli: 'drag_chilli.chillihit',
  drag_mini: 'drag_mini.minihit',
} as const;

type Table = typeof levels.level5;
type Guest = 'ninu2' | 'bunny' | 'bird' | 'mom2';
interface Meal {
  asked: WishOf<'level5'>;
  from: keyof typeof TAPPED;
  food: Carried<'level5'>;
  /** The guest who gets it, and what all do then. */
  to: Guest;
  does: { [Who in Guest]?: LabelOf<Table[Who]> };
  next?: WishOf<'level5'>;
}

/** The rabbit holds its food in its paws, and Pogo in his foot. */
const PAWS = {
  drag_banana: 'bunny.Mc_rabbit_saynothrow.food',
  drag_apple: 'bunny.Mc_rabbit_saynothrowcopy.food',
  drag_carrot: 'bunny.Mc_rabbit_eat.food',
  drag_chilli: 'bird.chillyeating.foot.chilli',
} as const;

const basket = { from: 'basket', to: 'bunny' } as const;
const chilli = { from: 'drag_chilli', food: 'drag_chilli', to: 'bird' } as const;
const quiche = { from: 'drag_mini', food: 'drag_mini' } as const;

const MEALS: readonly Meal[] = [
  { asked: 'h_banana', ...basket, food: 'drag_banana', does: { ninu2: 'lookbunny', bunny: 'nobanana' } },
  { asked: 'h_apple', ...basket, food: 'drag_apple', does: { ninu2: 'lookbunny', bunny: 'noapple' } },
  { asked: 'h_carrot', ...basket, food: 'drag_carrot', does: { ninu2: 'lookbunny', bunny: 'eatcarrot' } },
  { asked: 'h_chilli', ...chilli, does: { bird: 'eat', ninu2: 'lookatboth' } },
  { asked: 'h_chilli1', ...chilli, does: { bird: 'eat', ninu2: 'normal' }, next: 'h_mini' },
  { asked: 'h_mini', ...quiche, to: 'ninu2', does: { ninu2: 'eatmini' } },
  {
    asked: 'h_carrot1',
    ...basket,
    food: 'drag_carrot',
    does: { ninu2: 'normal', bunny: 'eatcarrot' },
    next: 'h_mini1',
  },
  { asked: 'h_mini1', ...quiche, to: 'ninu2', does: { ninu2: 'eatmini' } },
  { asked: 'h_mommini', ...quiche, to: 'mom2', does: { mom2: 'eat', ninu2: 'lookmom' } },
];

const served = ({ asked, from, food, to, does, next }: Meal): Errand<'level5'> => ({
  asked,
  take: from,
  hides: TAPPED[from],
  carries: food,
  taken: () => level5.next(from),
  onto: to === 'bird' ? 'bird.pogohit' : to,
  ...(food in PAWS && { lands: PAWS[food as keyof typeof PAWS] }),
  put() {
    level5.show(TAPPED[from]);
    // After the first quiche she says "Yummy!", after the second she laughs.
    if (does.ninu2 === 'eatmini') game.askCount++;
    for (const who of Object.keys(does) as Guest[]) {
      const state = does[who];
      if (state) level5.send(who, state);
    }
  },
  ...(next && { next }),
});

/** What she brings. */
const DINNER = ['tray', 'drag_mini', 'drag_chilli', 'drag_kabab', 'water'] as const;

const errands: readonly Errand<'level5'>[] = [
  {
    asked: 'h_askchair',
    take: 'ninu1',
    carries: 'Dbaby',
    onto: 'dropninu1',
    becomes: 'ninu2',
    // She sets the tray down while she sits down.
    lands: ['ninu2', ...DINNER],
    put() {
      for (const dish of DINNER) level5.show(dish);
      level5.send('ninu2', 'callpets');
    },
  },
  ...MEALS.map(served),
  // She eats it before Mummy comes.
  {
    asked: 'h_kabab',
    take: 'drag_kabab',
    carries: 'drag_kabab',
    onto: 'ninu2',
    put: () => level5.send('ninu2', 'eatkabab'),
  },
];

/** After Pogo's first chilli, and after her own second quiche. */
function afterLaugh(): void {
  showHint(hintId() === 'h_chilli' ? 'h_chilli1' : 'h_kabab');
  level5.send('ninu2', 'normal');
}

/** The meal, from Ninu's first step to her mother's praise. */
const after: After<'level5'> = {
  'ninu1 comein'() {
    showHint('h_askchair');
    setHintPos(390, 130);
    level5.send('ninu1', 'Expnormaltray');
  },
  'ninu2 callpets'() {
    play('flySound', 'flySND');
    level5.send('bird', 'fly');
    level5.send('bunny', 'comein');
    game.responseTime = 0;
    level5.send('ninu2', 'normal');
  },
  'bunny comein': () => level5.send('bunny', 'normal'),
  'bird fly'() {
    stop('flySND');
    showHint('h_banana');
    setHintPos(235, 200);
    level5.send('bird', 'normal');
  },

  'bunny nobanana'() {
    showHint('h_apple');
    level5.send('ninu2', 'normal');
    level5.send('bunny', 'normal');
  },
  'bunny noapple'() {
    level5.send('ninu2', 'think');
    game.responseTime = 0;
    level5.send('bunny', 'normal');
  },
  'ninu2 think'() {
    showHint('h_carrot');
    level5.send('ninu2', 'normal');
  },
  /** With the first carrot, which the clip counts, she thinks of Pogo. */
  'bunny eatcarrot bites'() {
    if (game.bunnyeatCount !== 1) return;
    showHint('h_chilli');
    level5.send('ninu2', 'normal');
  },
  'bunny eatcarrot': () => level5.send('bunny', 'normal'),

  'ninu2 lookatboth'() {
    loop('LaughSound', 'laughSND');
    level5.send('ninu2', 'laugh');
  },
  'ninu2 laugh': afterLaugh,
  /** After two chillies he has had enough. */
  'bird eat'() {
    if (game.birdeatCount === 1) level5.send('bird', 'normal');
    if (game.birdeatCount !== 2) return;
    play('flySound', 'flySND');
    level5.send('bird', 'goaway');
  },
  'bird goaway'() {
    stop('flySND');
    level5.send('bird', 'blank');
  },

  'ninu2 eatmini'() {
    if (game.askCount === 1) {
      play('yummySound', 'yummySND');
      level5.send('ninu2', 'yummy');
    } else {
      loop('LaughSound', 'laughSND');
      level5.send('ninu2', 'laugh');
    }
  },
  'ninu2 yummy'() {
    stop('yummySND');
    showHint('h_carrot1');
    level5.send('ninu2', 'normal');
  },
  'ninu2 eatkabab'() {
    level5.send('mom2', 'comein');
    game.responseTime = 0;
    level5.send('ninu2', 'normal');
  },

  'mom2 comein'() {
    level5.send('ninu2', 'lookmom');
    level5.send('mom2', 'sayhi');
  },
  'mom2 sayhi'() {
    level5.send('ninu2', 'sayhi');
    level5.send('mom2', 'lookninu');
  },
  'ninu2 sayhi'() {
    level5.send('mom2', 'askninu');
    level5.send('ninu2', 'lookmom');
  },
  'mom2 askninu'() {
    level5.send('ninu2', 'cooktalk');
    level5.send('mom2', 'lookninu');
  },
  /** Now it is Mummy who wishes. */
  'ninu2 cooktalk'() {
    setHintPos(330, 95, 'right');
    showHint('h_mommini');
    level5.send('mom2', 'normal');
    level5.send('ninu2', 'normal');
  },
  'mom2 eat': () => level5.send('mom2', 'tasty'),
  'mom2 tasty'() {
    level5.send('ninu2', 'thanks');
    level5.send('mom2', 'lookninu');
  },
  'ninu2 thanks'() {
    loop('LaughSound', 'laughSND');
    level5.send('mom2', 'laugh');
    level5.send('bunny', 'laugh');
    level5.send('ninu2', 'happy');
    game.isHappy = true;
  },

  /** Between two meals she looks for what is going on, and for whom the next dish is. */
  ...each(['ninu1', 'ninu2'], { 'normal looks': looksAround }),
};

function looksAround(pose: Clip): void {
  const wish = hintId() ?? '';
  if (level5.state('bird') === 'fly') pose.playFrom('guests');
  else if (level5.state('mom2') !== 'blank') pose.playFrom('mummy');
  else if (level5.state('bird') === 'eat' || /chilli/.test(wish)) pose.playFrom('pogo');
  else if (level5.state('bunny') === 'eatcarrot' || /banana|apple|carrot/.test(wish)) pose.playFrom('rabbit');
}

/** Her mother waits for her plate. While a finger draws something, she doesn't fret. */
function momReaction(): void {
  if (!isAsked(['h_mommini']) || (pointer.drags && game.dragObject)) return;
  if (game.charresponseTime >= MUMMYS_PATIENCE) {
    if (level5.state('mom2') === 'normal') level5.send('mom2', 'tense');
    game.charresponseTime = 0;
  }
  game.charresponseTime++;
}

export const dining: Level<'level5'> = {
  begin() {
    level5.sendAway('bird', 'ninu2', 'mom1', 'mom2', 'bunny');
    level5.hide(...DINNER);
    game.currentBaby = level5.find('ninu1') ?? null;
    setHintPos(390, 130);
    showHint('h_askchair');
    level5.send('ninu1', 'comein');
    level5.send('drag_chilli', 'full');
  },

  errands,
  taps: [],
  drops: [],

  // All at the table have much to say to each other: meanwhile the child may rouse them.
  otherwise: hopping(
    'basket',
    'bunny',
    'drag_kabab',
    'drag_chilli',
    'drag_mini',
    'water',
    // With all that stands on it
    { tray: 6, drag_mini: 6, drag_chilli: 6, drag_kabab: 6, water: 6 },
    'bird',
    'ninu2',
    'ninu1',
    'mom2',
    'chair',
    'ball',
  ),

  points: [
    { asked: 'h_askchair', hand: 'ninu1' },
    { carries: 'Dbaby', asked: 'h_askchair', hand: 'chair' },
    { carries: 'drag_chilli', asked: ['h_chilli', 'h_chilli1'], hand: 'bird' },
    { carries: 'drag_banana', asked: 'h_banana', hand: 'bunny' },
    { carries: 'drag_apple', asked: 'h_apple', hand: 'bunny' },
    { carries: 'drag_carrot', asked: ['h_carrot', 'h_carrot1'], hand: 'bunny' },
  ],

  behindTable: { y: 217, left: [403, 0.735], right: [561, 0.64], seat: 85 },
  waits: [...ladder, ...holding('tray')],
  patience: 90,
  ponders: ['h_mommini'],

  eachTick: momReaction,

  after,
};
