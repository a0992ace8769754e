/** Ninu's eyes from the front: each set blinks, and some look about, by itself. */
import { at, but, clip, drawing, from, picker, type Things } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { PictureName } from '../../library/pictures.ts';
import type { Move, Times } from '../../library/place.ts';

/** What the irises are seen through. */
const OPEN =
  'M-39.3 10.2 C-40 -0.5 -34.6 -6.2 -27.3 -6.2 C-20.6 -6.2 -16.3 0.2 -16.6 9.5 C-17.3 17.5 -22 20.5 -28 20.5 C-34 20.5 -38.6 17.5 -39.3 10.2 Z M33.1 10.2 C33.8 -0.5 28.4 -6.2 21.1 -6.2 C14.4 -6.2 10.1 0.2 10.4 9.5 C11.1 17.5 15.8 20.5 21.8 20.5 C27.8 20.5 32.4 17.5 33.1 10.2 Z';
const HALF =
  'M-39.6 5.7 C-36 -1.1 -20 -2 -16.4 3.8 C-16.6 16.4 -22 20.5 -28 20.5 C-34 20.5 -39 16.4 -39.6 5.7 Z M33.4 5.7 C29.8 -1.1 13.8 -2 10.2 3.8 C10.4 16.4 15.8 20.5 21.8 20.5 C27.8 20.5 32.8 16.4 33.4 5.7 Z';

/** The lower lid, which never moves. */
const BOTTOM = 20.5;

interface Eyes {
  frames?: number;
  /** First frames of the blink: half closed, closed, open again. */
  blink?: readonly [half: number, shut: number, open: number];
  /** Where the irises look, in units from straight ahead. */
  look?: readonly [x: number, y: number];
  /** Where they go from there. */
  wander?: Times<Move>;
  /** How far the lids are up: a look down lowers them. */
  lids?: number;
  tense?: boolean;
  over?: Things;
}

export function eyes(name: ClipName, how: Eyes = {}): void {
  const { frames = 40, blink = [4, 7, 10], look = [0, 0], wander, lids: up = 1, tense = false, over = {} } = how;
  const [half, shut, open] = blink;
  const lowered = (y: number) => BOTTOM + (y - BOTTOM) * up;
  const last = frames - 1;
  const seen = `0-${shut - 1} ${open}-${last}`;
  // The brows sink a little with the lids.
  const sink = { [half]: { dy: 1, jump: true }, [shut]: { dy: 2, jump: true }, [open]: { jump: true } };
  const brow = tense
    ? ([at('_205', -40, -18.4, { scale: 0.368 }), at('_205', 33.8, -18.4, { scale: 0.368, mirror: true })] as const)
    : ([
        at('_00011', -37.5, -18.8, { scale: 0.15 }),
        at('_00011', 31.3, -18.8, { scale: 0.15, mirror: true }),
      ] as const);
  const lids = (picture: PictureName, on: string): Things => ({
    [`${picture}L`]: at(picture, -54, lowered(-22), { scale: [0.274, 0.259 * up], on }),
    [`${picture}R`]: at(picture, 48, lowered(-22), { scale: [0.28, 0.261 * up], mirror: true, on }),
  });
  const opening = (path: string) => path.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => `${x} ${lowered(Number(y))}`);
  const [x, y] = look;
  // Under lowered lids they are smaller, so that they stay round.
  const round = up < 1 ? ([0.198, 0.212] as const) : ([0.243, 0.292] as const);
  const irises = { on: seen, mask: 'lids', ...(wander && { move: wander }) };
  clip(
    name,
    {
      ...over,
      browL: but(brow[0], { move: sink }),
      browR: but(brow[1], { move: sink }),
      irisL: at('_00010', -28 + x, 6.6 + y, { scale: round, pivot: [44.5, 48], ...irises }),
      irisR: at('_00010', 21.4 + x, 6.6 + y, { scale: round, pivot: [44.5, 48], mirror: true, ...irises }),
      ...lids('_0007', `0-${half - 1} ${open}-${last}`),
      ...lids('_008', `${half}-${shut - 1}`),
      ...lids('_0009', `${shut}-${open - 1}`),
    },
    { frames, masks: { lids: { 0: opening(OPEN), [half]: opening(HALF), [open]: opening(OPEN) } } },
  );
}

/** Slowly to the left, farther to the right, and back. */
const glance: Times<Move> = {
  16: { dx: -2, jump: true },
  19: { dx: -4, jump: true },
  29: { dx: -2, jump: true },
  32: { jump: true },
  42: { dx: 2.5, jump: true },
  46: { dx: 5, jump: true },
  57: { dx: 2.5, jump: true },
  60: { jump: true },
};

eyes('NIeye');
eyes('NIeyethink', { look: [3.6, -2] });
eyes('NIeyethinkcopy2', { look: [-4.5, 0] });
/** Up at her mother, across to Pogo, down to the rabbit, and off to call them. */
eyes('NIeyethinkcopy', { look: [-3.8, -3.5] });
eyes('NIeyesidecopy', { look: [-5, 0] });
eyes('NIeyedownside', { look: [4, 7], lids: 0.84 });
eyes('NIeyesideleft', { look: [4.5, 2.5] });
eyes('NIeyewatch', { frames: 73, wander: glance });
eyes('NIeyetense_1', { frames: 73, wander: glance, tense: true });
/** A tear under each. */
const sob: Eyes = {
  blink: [3, 5, 8],
  tense: true,
  over: {
    tearL: at('NIteardrop_1', -35, 25, { scale: 0.62, turn: 90 }),
    tearR: at('NIteardrop_1', 29, 25, { scale: 0.62, skew: [-90, 90] }),
  },
};
eyes('NIeyesob_1', sob);
/** On the nursery's floor they blink more often, in the panel's happy portrait more seldom. */
eyes('Babycrysobing', { ...sob, frames: 25 });
eyes('Babyst4happycopysdsd', { frames: 50 });

const arc = (x: number) => `M${x - 12} 10C${x - 9} -2 ${x + 9} -2 ${x + 12} 10`;
/** Shut with joy: `eyes: swap(glad)`. */
export const glad = drawing(
  0,
  0,
  { path: `${arc(-28)}M-40 10q-3 0 -4.5 -3${arc(22)}M34 10q3 0 4.5 -3`, stroke: '#54301f', width: 2.9 },
  {
    path: 'M-38 -17C-33 -23 -24 -24 -17 -19C-24 -21 -31 -20 -38 -17ZM32 -17C27 -23 18 -24 11 -19C18 -21 25 -20 32 -17Z',
    fill: '#6a3926',
  },
).symbol;

/** Looking down at what she does, with raised brows: under a soft lid her eyes stay round and bright. */
const lowered = (x: number, side: { mirror?: true }) => ({
  [`iris${x}`]: at('_00010', x < 0 ? -28 : 21.6, 14, {
    scale: [0.243, 0.262],
    pivot: [44.5, 48],
    mask: 'open',
    on: '0-6 10-39',
    ...side,
  }),
  [`lid${x}`]: at('_008', x, -22, { scale: [0.277, 0.259], on: '0-6 10-39', ...side }),
  [`shut${x}`]: at('_0009', x, -22, { scale: [0.277, 0.259], on: '7-9', ...side }),
});
clip(
  'NIeyedown',
  {
    browL: at('_00011', -37.5, -20.8, { scale: 0.15 }),
    browR: at('_00011', 31.3, -20.8, { scale: 0.15, mirror: true }),
    ...lowered(-54, {}),
    ...lowered(48, { mirror: true }),
  },
  { frames: 40, masks: { open: HALF } },
);

let looks = 0;
/** She looks down at what she holds, and up at us again: `eyes: swap(upAndDown())`. */
export function upAndDown(): ClipName {
  const name = `look ${++looks}` as ClipName;
  clip(
    name,
    {
      up: at('NIeye', 0, 0, { on: '0-39', show: from(0) }),
      down: at('NIeyedown', 0, 2, { on: '40-94', show: from(7) }),
    },
    { frames: 95 },
  );
  return name;
}

/** One lid: up, half down, shut, none. No pose shows it. */
picker('NIeyelid', 4, {
  0: at('_0007', -26.2, -21.6, { scale: 0.3 }),
  1: at('_008', -26.2, -21.6, { scale: 0.3 }),
  2: at('_0009', -26.2, -21.6, { scale: 0.3 }),
});

clip(
  'NIteardrop_1',
  { drop: at('eyedropshspe01', 0, 0, { move: { 6: { dy: -1.2, scale: [1, 0.69] }, 12: {} } }) },
  { frames: 13 },
);
