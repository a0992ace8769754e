/** What falls into the bowl: packets that tip over, streams and heaps. All lies as the bowl does, about its own zero. */
import { type At, at, clip, loopFrom, picker } from '../../../library/clips.ts';
import type { ClipName } from '../../../library/names.ts';
import type { Move, Times } from '../../../library/place.ts';

/** Packets are held by their end; each has an empty frame. */
clip(
  'cornkernelscopy',
  { corn: at('HJYJ', 0, 0, { scale: 0.395, pivot: [76, 180], on: '0' }) },
  { frames: 2, whole: [0] },
);
clip(
  'gratedcheddarcopy',
  { cheese: at('_14', 0, 0, { scale: 0.9, pivot: [42, 70], on: '0' }) },
  { frames: 2, whole: [0] },
);
clip(
  'Onionpaketcopy',
  { onions: at('_31', 0, 0, { scale: 1.15, pivot: [31, 56], on: '0' }) },
  { frames: 2, whole: [0] },
);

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

interface Pour {
  packet: ClipName;
  /** Where it is held. */
  hand: readonly [x: number, y: number];
  stream: At;
  heap: At;
  /** The last frame on which it runs. */
  until: number;
}

/** The packet tips over by frame 8; its last frame shows the packet alone. */
function pour(name: ClipName, { packet, hand: [x, y], stream, heap, until }: Pour): void {
  const full: Move = {};
  const shakes: Times<Move> = Object.fromEntries(
    Array.from({ length: Math.floor((until - 8) / 4) }, (_, i) => [8 + 4 * i, { turn: i % 2 ? 116 : 108 }]),
  );
  clip(
    name,
    {
      packet: at(packet, x, y, { move: { 0: {}, ...shakes } }),
      stream: {
        ...stream,
        how: {
          show: loopFrom(0),
          on: `9-${until}`,
          move: { 9: { grow: 0.1, jump: true }, 14: full, [until - 5]: full, [until]: { grow: 0.1, alpha: 0 } },
        },
      },
      heap: {
        ...heap,
        how: { ...heap.how, on: `14-${until}`, move: { 14: { grow: 0.3, dy: 8, jump: true }, [until - 2]: full } },
      },
    },
    { frames: until + 2 },
  );
}

const hand = [-78, -98] as const;
pour('corndrop', {
  packet: 'cornkernelscopy',
  hand,
  stream: at('corndd', -8, -78),
  heap: at('cornnn', -0.3, -3.6, { show: 2 }),
  until: 43,
});
pour('gratedcheddardrop', {
  packet: 'gratedcheddarcopy',
  hand,
  stream: at('cheddrdrrop', -8, -78),
  heap: at('cheddddsr', -0.3, -12.9),
  until: 38,
});
pour('oniondrop', {
  packet: 'Onionpaketcopy',
  hand,
  stream: at('oniondrop1', -8, -78),
  heap: at('onionn', -2.1, -16.7, { show: 5 }),
  until: 43,
});

clip(
  'hamdrop',
  {
    slices: at('slicehamcopy2', -62, -98, { scale: 1.9, move: { 7: { turn: 41 } } }),
    pieces: at('hamcopy', -0.9, -18.3, {
      scale: 0.95,
      on: '7-20',
      move: { 7: { dy: -40, grow: 0.4, jump: true }, 20: {} },
    }),
  },
  { frames: 22 },
);

/** The egg: whole, cracked, and running out of its two halves. */
clip(
  'EGGddcopy',
  {
    left: at('ee1', -1.8, -22, { move: { 8: { turn: 28 }, 11: { turn: 28 }, 14: { turn: 28, alpha: 0 } } }),
    right: at('ee2', -1.8, -22, { move: { 8: { turn: -31 }, 11: { turn: -31 }, 14: { turn: -31, alpha: 0 } } }),
  },
  { frames: 15 },
);
clip(
  'eggani',
  {
    whole: at('EGGdd', 0, 0, { on: '0-1' }),
    shell: at('EGGddcopy', 0, 0, { on: '2-13', show: loopFrom(0) }),
    runs: at('eggliquid', 0, 0, {
      on: '2-13',
      scale: 0.1,
      move: { 2: {}, 8: { dy: 30, scale: [0.12, 0.3] }, 13: { dy: 60, scale: 0.2, alpha: 0 } },
    }),
  },
  { frames: 15 },
);
