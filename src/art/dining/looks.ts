/** Ninu watches how the others like it. */
import { at, from, holder, swap } from '../../library/clips.ts';
import { figure, pose } from '../../library/pose.ts';
import { glad } from '../ninu/eyes.ts';
import { both, type Front, front } from '../ninu/front.ts';

/** Her mother has eaten up, and says how she likes it. */
const PRAISE = 98;
const hop = (start: number) => ({ [start]: { dy: 3 }, [start + 4]: { dy: -9, ease: 1 }, [start + 9]: {} });
export const clasped = {
  show: { handL: 7, handR: 5 },
  rest: both({ wholeLeft: { turn: 6 }, left: { turn: -86 }, handL: { turn: -50 } }),
} satisfies Front;
/** Up at her mother, her hands clasped: will she like it? She does, and Ninu hops for joy. */
export const eager = figure(front, clasped, {
  show: {
    eyes: { 0: swap('NIeyethinkcopy'), [PRAISE]: swap(glad), [PRAISE + 30]: swap('NIeyethinkcopy') },
    mouth: { 0: 1, [PRAISE]: 7 },
  },
  move: {
    head: { 12: { turn: 2.7 }, 24: {}, 36: { turn: 2.7 }, 48: {}, '60-90': { turn: 5 }, 96: {} },
    // At last she holds her breath.
    body: {
      ...{ 12: { dy: -1.1 }, 24: {}, 36: { dy: -1.1 }, 48: {}, '60-90': { dy: -4 } },
      ...Object.assign({}, ...[0, 12, 24, 36, 48, 60].map(later => hop(PRAISE + later))),
    },
  },
});

/** First at the rabbit, then at Pogo; and she laughs. */
pose('NI_Normalbaglook', front, {
  frames: 46,
  show: {
    eyes: {
      0: from(1),
      8: swap('NIeyedownside', 0),
      19: swap('NIeyedownside', from(0)),
      27: swap('NIeyesidecopy', 0),
      38: swap('NIeyesidecopy', from(1)),
      45: from(1),
    },
    mouth: 7,
  },
  move: {
    head: { 8: { turn: 7.5 }, 19: { turn: 7.5 }, 27: { turn: -6.7 }, 38: { turn: -6.7 }, 45: {} },
  },
  end: true,
});

// Never seen in play.
holder('nnushadow_1', at('_66', -64, -18, { scale: [0.52, 0.66] }));
const eye = { scale: [0.207, 0.193] } as const;
holder(
  'NIeyecry',
  at('b_', -36, -16, { scale: 0.1, turn: -15 }),
  at('b_', 30, -16, { scale: 0.1, turn: 15, mirror: true }),
  at('_366', -54, -15, eye),
  at('_366', 48, -15, { ...eye, mirror: true }),
  at('eyedropscopy', -36, 20, { scale: 0.557 }),
  at('eyedropscopy', 30, 20, { scale: 0.557, mirror: true }),
);
pose('NIcrybag', front, {
  frames: 17,
  show: { eyes: swap('NIeyecry'), mouth: 4, handL: 3, handR: 3 },
  rest: both({ left: { turn: 130 } }),
  move: {
    head: { 8: { turn: 2.2, dx: 4 }, 16: {} },
    body: { 4: { dy: -1.2 }, 8: {}, 12: { dy: -1.2 }, 16: {} },
    ...both({
      left: { 4: { turn: 11 }, 8: {}, 12: { turn: 11 }, 16: {} },
      handL: { 4: { turn: 40 }, 8: {}, 12: { turn: 40 }, 16: {} },
    }),
  },
  front: ['head'],
});
