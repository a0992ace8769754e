/** The recipe book: a page turns over, and what will be cooked hops out of it. */
import { at, but, type ClipOptions, clip, drawing, middle } from '../../library/clips.ts';
import type { Move, Times } from '../../library/place.ts';
import { figure, rig } from '../../library/pose.ts';

/** The fold between the pages, and how far a page reaches from it. */
const fold = { x: -5.1, top: -2.6, bottom: 21.8 };
const reach = { top: 61, bottom: 73 };

/** A page on its way over: 0 lies on the left, 1 on the right. Its outer edge trails behind. */
function page(way: number): string {
  const point = (rim: 'top' | 'bottom', share: number, behind: number) => {
    const angle = Math.PI * (way - behind * Math.sin(Math.PI * way));
    const [flat, up] = [Math.cos(angle), Math.sin(angle)];
    const bulge = 6 * share * (2 - share) * Math.abs(flat);
    const far = reach[rim] * share;
    return `${(fold.x - flat * far).toFixed(1)} ${(fold[rim] - 0.62 * up * far - bulge).toFixed(1)}`;
  };
  const rim = (name: 'top' | 'bottom') => [point(name, 0.55, -0.1), point(name, 1, 0.12)] as const;
  const [[overTop, topEdge], [overBottom, bottomEdge]] = [rim('top'), rim('bottom')];
  return `M${fold.x} ${fold.top}Q${overTop} ${topEdge}L${bottomEdge}Q${overBottom} ${fold.x} ${fold.bottom}Z`;
}
const [LIFTS, LIES] = [2, 13];
const turning = Array.from({ length: LIES - LIFTS }, (_, i) => {
  const path = page((i + 0.7) / (LIES - LIFTS));
  return [`page${i}`, drawing(0, 0, { path, fill: '#fff4e2', stroke: '#cfa985', width: 1.2 }, { on: `${LIFTS + i}` })];
});

const print = { scale: 0.9 };
const bites = middle('asdasdddfggg', -41.6, 3.2, print);
const wand = middle('asdrerere', 31.5, 2.6, { scale: 1.2, skew: [-47.7, -14.4] });
const book = at('_213', -82, -12, { scale: 0.743 });
/** The open recipe book: the batter's page turns over, and there is what Ninu looks for. */
clip(
  'bookpageani',
  {
    ...Object.fromEntries(turning),
    batter: middle('asdasdasdasdas', -40.7, 2.4, { ...print, on: '0-2' }),
    bites: but(bites, { on: '3-15' }),
    wand: but(wand, { on: '13-15' }),
    fruit: middle('sdsdasds', 31.3, 3.6, { ...print, on: '0-12' }),
    book,
  },
  { frames: 16 },
);

/** It hops out of the book, wiggles, and falls back. */
const hop = (start: number, turn: number): Times<Move> => ({
  [start]: {},
  [start + 1]: { dy: 1, grow: 0.9 },
  [start + 5]: { dy: -15, grow: 1.7, turn: -turn, ease: 1 },
  [start + 8]: { dy: -17, grow: 1.8, turn },
  [start + 11]: { dy: -17, grow: 1.8, turn: -turn },
  [start + 14]: { dy: -15, grow: 1.7, turn: turn / 2 },
  [start + 18]: { ease: -1 },
  [start + 20]: { dy: 1, grow: 0.9 },
  [start + 22]: {},
});

/** The open book, where the quiches hop on these frames, and the wand on those. */
export const dancing = (quiches: readonly number[], wands: readonly number[], how: ClipOptions) =>
  figure(rig({ wand, bites, book }), {
    ...how,
    move: {
      bites: Object.assign({}, ...quiches.map(start => hop(start, 7))),
      wand: Object.assign({}, ...wands.map(start => hop(start, -9))),
    },
  });
