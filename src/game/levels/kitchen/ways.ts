/** Ninu is carried to the oven and back to the table. */
import type { LabelOf, WishOf } from '../../../library/cast/index.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import { lift } from '../../carry.ts';
import { putDown } from '../../errands.ts';
import { setHintPos } from '../../hints.ts';
import type { Drop, Tap } from '../../level.ts';
import { holdsSheet } from './recipe.ts';

type Wish = WishOf<'level3'>;

interface Way {
  asked: Wish;
  to: 'oven' | 'table';
  /** What she carries on the way. */
  shows: () => LabelOf<'NI_p2'> | number;
  /** How high the bubble stands there. */
  bubble: number;
  next: () => Wish;
  put: () => void;
}

const toOven = (
  asked: Wish,
  shows: LabelOf<'NI_p2'>,
  next: Wish,
  put: LabelOf<'Mc_Babystndstep6'>,
  bubble = 160,
): Way => ({
  asked,
  to: 'oven',
  shows: () => shows,
  bubble,
  next: () => next,
  put: () => level3.send('ninu2', put),
});

const WAYS: readonly Way[] = [
  toOven('h_askoven', 'withtray', 'h_openoven', 'Expnormalsheet', 120),
  {
    asked: 'h_asktable',
    to: 'table',
    shows: () => 0,
    bubble: 120,
    next: () => 'h_bowl',
    put: () => level3.send('ninu1', 'normal'),
  },
  toOven('h_askoven1', 'withgloves', 'h_openbakeoven', 'Expnormalgloves'),
  {
    asked: 'h_asktable1',
    to: 'table',
    shows: () => (game.askTable ? 'withfinalfood' : 'withbaketray'),
    bubble: 120,
    next: () => (game.askTable++ ? 'h_bakefoodsheet' : 'h_bakesheet'),
    put: holdsSheet,
  },
  toOven('h_askovenwithbakesheet', 'withmix', 'h_openoven1', 'Expnormalbakesheet'),
];

/** Where she stands before and after, the hand that shows her new place, and the bubble's place and side there. */
const PLACES = {
  oven: { from: 'ninu1', to: 'ninu2', onto: ['dropninu2', 'ovenhit'], hand: 4, x: 400, side: -1 },
  table: { from: 'ninu2', to: 'ninu1', onto: ['dropninu1', 'table1'], hand: 7, x: 170, side: 1 },
} as const;

export const wayTaps = WAYS.map(({ asked, to, shows }): Tap<'level3'> => {
  const { from, hand } = PLACES[to];
  return {
    on: from,
    asked,
    does() {
      lift(from, { shows: shows(), hand });
      level3.send(from, 'blank');
    },
  };
});

export const wayDrops = WAYS.map(({ asked, to: place, bubble, next, put }): Drop<'level3'> => {
  const { to, onto, x, side } = PLACES[place];
  return {
    carries: 'Dbaby',
    asked,
    hidden: true,
    onto,
    does() {
      putDown(next());
      level3.show(to);
      game.currentBaby = level3.find(to) ?? null;
      const hint = level3.find('hint');
      if (hint) hint.scaleX = side;
      setHintPos(x, bubble);
      put();
    },
  };
});
