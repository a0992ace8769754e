/**
 * What falls into the bowl: packets that tip over, streams and heaps. All stands where it is seen from Ninu,
 * who holds the packets at their side.
 */
import {
  type At,
  at,
  but,
  clip,
  drawing,
  holder,
  loopFrom,
  middle,
  oval,
  picker,
  type Things,
} from '../../../library/clips.ts';
import type { ClipName } from '../../../library/names.ts';
import type { Move, Times } from '../../../library/place.ts';
import { food } from '../bowl.ts';
import { beside, bowl } from '../worktable.ts';

/** Where her hand holds a packet, when it comes and over the bowl. */
export const HELD = { comes: [-66, 84], tips: [-50, 66] } as const;

/** Each has an empty frame. */
const packet = (name: ClipName, picture: At) =>
  clip(name, { packet: but(picture, { on: '0' }) }, { frames: 2, stops: [0] });
packet('cornkernelscopy', at('HJYJ', 0, 0, { scale: 0.37, pivot: [14, 120] }));
packet('gratedcheddarcopy', at('_14', 0, 0, { scale: 0.78, pivot: [8, 48] }));
packet('Onionpaketcopy', at('_31', 0, 0, { scale: 1.05, pivot: [6, 46] }));

// They tumble as they fall, and as they settle.
const corn = at('_302', 0, 0, { pivot: [8, 0] });
picker('corndd', 9, { '0-2': corn, '3-5': at('_302', 0, 62, { turn: 180, pivot: [8, 0], as: 'turned' }), '6-8': corn });
picker('cheddrdrrop', 6, {
  '0-2': at('_259', 0, 0, { turn: 90, pivot: [0, 13] }),
  '3-5': at('_259', 0, 0, { turn: 90, scale: [1, -1], pivot: [0, 13], as: 'turned' }),
});
const onions = (turns: readonly number[]) =>
  turns.map((turn, i) => at('onion', i % 2 ? 4 : -4, 8 + 17 * i, { turn, as: `onion ${i} ${turn}` }));
picker('oniondrop1', 8, { '0-3': onions([0, 80, 200, 300]), '4-7': onions([60, 150, 250, 10]) });
const heap = at('cornnncopy', 0, 0);
picker('cornnn', 6, { '0-2': heap, '3-5': { ...heap, how: { mirror: true } } });
picker('onionn', 6, { '0-2': at('onionncopy', 0, 0, { mirror: true, as: 'turned' }), '3-5': 'onionncopy' });

/** A kernel that bounces off the heap. */
const hops = (frame: number, from: number, to: number): At =>
  drawing(
    from,
    150,
    { path: oval(0, 0, 3.6, 3.2), fill: '#ffc83d', stroke: '#d48a26', width: 1.2 },
    {
      on: `${frame}-${frame + 8}`,
      move: {
        [frame]: {},
        [frame + 4]: { x: (from + to) / 2, dy: -20, ease: 1 },
        [frame + 8]: { x: to, dy: 2, ease: -1 },
      },
    },
  );

const { x, y } = beside(bowl);
/** In the bowl, as it will lie there. */
const inBowl = (thing: At, symbol = thing.symbol): At => ({ ...thing, symbol, x: x + thing.x, y: y + thing.y });

interface Pour {
  packet: ClipName;
  stream: ClipName;
  heap: At;
  hops?: Things;
  /** The last frame on which it runs. */
  until: number;
}

/** The packet tips over by frame 8; its last frame shows the packet alone. */
function pour(name: ClipName, { packet, stream, heap, hops = {}, until }: Pour): void {
  const [tipX, tipY] = HELD.tips;
  const shakes: Times<Move> = Object.fromEntries(
    Array.from({ length: Math.floor((until - 8) / 4) }, (_, i) => [
      8 + 4 * i,
      { x: tipX, y: tipY, turn: i % 2 ? 112 : 104 },
    ]),
  );
  clip(
    name,
    {
      packet: at(packet, ...HELD.comes, { move: { 0: { dy: -16 }, 3: { ease: -1 }, ...shakes } }),
      ...hops,
      stream: at(stream, -14, 106, {
        show: loopFrom(0),
        on: `9-${until}`,
        move: { 9: { scale: [1, 0.1], jump: true }, 14: {}, [until - 5]: {}, [until]: { dy: 45, scale: [1, 0.1] } },
      }),
      heap: but(heap, { on: `14-${until}`, move: { 14: { grow: 0.3, dy: 8, jump: true }, [until - 2]: {} } }),
    },
    { frames: until + 2 },
  );
}

pour('corndrop', {
  packet: 'cornkernelscopy',
  stream: 'corndd',
  heap: inBowl(food.corn, 'cornnn'),
  hops: { first: hops(18, -10, 24), second: hops(25, -16, -42), third: hops(32, -8, 36) },
  until: 43,
});
pour('gratedcheddardrop', { packet: 'gratedcheddarcopy', stream: 'cheddrdrrop', heap: inBowl(food.cheese), until: 38 });
pour('oniondrop', { packet: 'Onionpaketcopy', stream: 'oniondrop1', heap: inBowl(food.onion, 'onionn'), until: 43 });

holder('slicehamcopy2', middle('gdhg', 0, 0, { scale: 0.209 }));
/** Her fist over the bowl, in which she crumbles the slices. */
const fist = { x: -41, y: 70 } as const;
/** A die of ham falls from between her fingers, `dx` beside the middle of the bowl. */
const die = (frame: number, dx: number): At =>
  drawing(
    fist.x,
    fist.y,
    { path: 'M-5.5 -2L5.5 -3L5 6L-5 7Z', fill: '#f08f8c', stroke: '#c4605f', width: 1.3 },
    { path: 'M-6 -4.6L5.5 -5.5L6 2L-5.5 3Z', fill: '#ffc6c1', stroke: '#d1716f', width: 1.3 },
    {
      on: `${frame}-${frame + 5}`,
      move: { [frame]: {}, [frame + 5]: { x: x + dx, y: y - 24, turn: 3 * dx, ease: -1 } },
    },
  );
clip(
  'hamdrop',
  {
    ...Object.fromEntries([-22, 4, -12, 18, -4, 26, -18, 10, -8].map((dx, i) => [`die ${i}`, die(7 + i, dx)])),
    slices: at('slicehamcopy2', ...HELD.comes, {
      scale: 1.9,
      on: '0-17',
      move: { 7: { x: -40, y: 80, turn: 41 }, 17: { ...fist, turn: 41, grow: 0.25 } },
    }),
    heap: but(inBowl(food.ham), { on: '12-20', move: { 12: { grow: 0.5, dy: 8, jump: true }, 20: {} } }),
  },
  { frames: 22 },
);
