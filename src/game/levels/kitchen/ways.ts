/** Ninu is carried to the oven and back to the table. */
import type { LabelOf, WishOf } from '../../../library/cast/index.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import type { Errand } from '../../errands.ts';
import { setHintPos, showHint } from '../../hints.ts';

type Wish = WishOf<'level3'>;

interface Way {
  asked: Wish;
  to: 'oven' | 'table';
  /** What she carries on the way. */
  shows: () => LabelOf<'NI_p2'>;
  /** How far down the bubble stands there. */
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
    shows: () => 'byherself',
    bubble: 120,
    next: () => 'h_bowl',
    put: () => level3.send('ninu1', 'normal'),
  },
  toOven('h_askoven1', 'withgloves', 'h_openbakeoven', 'Expnormalgloves'),
  // First with the toasted bread, then with the quiches
  {
    asked: 'h_asktable1',
    to: 'table',
    shows: () => (game.askTable ? 'withfinalfood' : 'withbaketray'),
    bubble: 120,
    next: () => (game.askTable++ ? 'h_bakefoodsheet' : 'h_bakesheet'),
    put: () => level3.send('ninu1', 'Expnormalbakesheet'),
  },
  toOven('h_askovenwithbakesheet', 'withmix', 'h_openoven1', 'Expnormalbakesheet'),
];

/** Where she stands before and after, and the bubble's place and side there. */
const PLACES = {
  oven: { from: 'ninu1', to: 'ninu2', onto: 'dropninu2', x: 400, side: 'right' },
  table: { from: 'ninu2', to: 'ninu1', onto: ['dropninu1', 'table1'], x: 170, side: 'left' },
} as const;

export const ways = WAYS.map(({ asked, to: place, shows, bubble, next, put }): Errand<'level3'> => {
  const { from, to, onto, x, side } = PLACES[place];
  return {
    asked,
    take: from,
    carries: 'Dbaby',
    taken() {
      level3.send('Dbaby', shows());
      level3.send(from, 'blank');
    },
    onto,
    becomes: to,
    lands: to,
    put() {
      level3.show(to);
      setHintPos(x, bubble, side);
      showHint(next());
      put();
    },
  };
});
