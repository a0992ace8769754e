/** The mother's eyes. Each pair blinks by itself. */
import { type At, at, clip, drawing, from, middle } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { PictureName } from '../../library/pictures.ts';

/** The middles of both; the farther one is mirrored and narrower. */
const EYES = { L: { x: -26.1, wide: 1 }, R: { x: 28.7, wide: -0.88 } } as const;
const Y = 7.2;

/** What the eyeballs are seen through, around the middle of an eye. */
const OPEN =
  'M-14.4 2.8C-13.5 -8 -6.5 -11.5 1 -11.5C9 -11.5 13.8 -6.5 14.4 1.9C13 10.2 7.4 14 0 14C-7.4 14 -13 9.3 -14.4 2.8Z';
const HALF = 'M-14.4 4.4C-9 -2 8 -3 14.4 3.4C13 10.2 7.4 14 0 14C-7.4 14 -13 9.3 -14.4 4.4Z';
const both = (path: string) =>
  Object.values(EYES)
    .map(({ x, wide }) => path.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, a, b) => `${x + a * wide} ${Y + Number(b)}`))
    .join('');

/** A picture for each eye, told for the nearer one from its middle. */
const pair = (picture: PictureName, x: number, y: number, [width, height]: readonly [number, number], how: At['how']) =>
  Object.fromEntries(
    Object.entries(EYES).map(([side, { x: middle, wide }]) => [
      `${picture}${side}`,
      at(picture, middle + x * wide, Y + y, { scale: [width * wide, height], ...how }),
    ]),
  );

interface Eyes {
  frames?: number;
  /** First frames of the blink: half shut, shut, half open, open. */
  blink?: readonly [closing: number, shut: number, opening: number, open: number];
  /** Where she looks, in units from straight ahead. */
  look?: readonly [x: number, y: number];
  /** The inner ends of her brows are up. */
  sad?: boolean;
  /** In units: how much higher her brows are in wonder. */
  wonder?: number;
}

function eyes(called: string, how: Eyes = {}): ClipName {
  const name = called as ClipName;
  const { frames = 40, blink = [3, 6, 8, 10], look = [0, 0], sad = false, wonder = 0 } = how;
  const [closing, shut, opening, open] = blink;
  const last = frames - 1;
  const [wide, half] = [`0-${closing - 1} ${open}-${last}`, `${closing}-${shut - 1} ${opening}-${open - 1}`];
  /** The brows sink with the lids. */
  const sinks = {
    [closing]: { dy: 1, jump: true },
    [shut]: { dy: 2, jump: true },
    [opening]: { dy: 1, jump: true },
    [open]: { jump: true },
  };
  const ball = (side: keyof typeof EYES) =>
    middle('_365', EYES[side].x + look[0], Y + look[1], { scale: [0.251, 0.287], on: `${wide} ${half}`, mask: 'lids' });
  clip(
    name,
    {
      ...(sad
        ? pair('_380', -16.4, -32.2, [0.494, 0.354], { move: sinks })
        : pair('_364', -16, -28.9 - wonder, [0.198, 0.178], { move: sinks })),
      ballL: ball('L'),
      ballR: ball('R'),
      ...pair('_360', -21.7, -15.6, [0.22, 0.377], { on: wide }),
      ...pair('_361', -22.7, -14.3, [0.248, 0.395], { on: half }),
      ...pair('_362', -21.7, -8.4, [0.275, 0.3], { on: `${shut}-${opening - 1}` }),
      ...pair('_363', -17.5, -17.4, [0.301, 0.294], {}),
    },
    { frames, masks: { lids: { 0: both(OPEN), [closing]: both(HALF), [open]: both(OPEN) } } },
  );
  return name;
}

eyes('mom_eye_01');
eyes('mom_eye_01sad', { sad: true });
export const atNinu = eyes('mom_eye_01lookdowncopy', { frames: 45, blink: [3, 6, 9, 10], look: [4.6, 2.6] });
/** At Ninu, moved; at the laid table, in wonder; at the plate, or at what she holds. */
export const moved = eyes('her eyes are moved', { look: [4.6, 2.6], wonder: 4 });
export const marvels = eyes('her eyes marvel', { look: [4, 4.4], wonder: 5 });
export const atPlate = eyes('her eyes on the plate', { look: [3.4, 5.4] });

/** At us, and at what she would like to taste. */
export const longing = 'her eyes are longing' as ClipName;
clip(
  longing,
  {
    atUs: at('mom_eye_01', 0, 0, { on: '0-39', show: from(0) }),
    atPlate: at(atPlate, 0, 0, { on: '40-71', show: from(7) }),
  },
  { frames: 72 },
);

const arc = ({ x, wide }: { x: number; wide: number }) =>
  `M${x - 14.4 * wide} ${Y + 6}C${x - 10 * wide} ${Y - 7.5} ${x + 9 * wide} ${Y - 7.5} ${x + 14 * wide} ${Y + 5.5}`;
const lash = ({ x, wide }: { x: number; wide: number }) =>
  `M${x - 14 * wide} ${Y + 5}C${x - 18 * wide} ${Y + 5} ${x - 20 * wide} ${Y + 2} ${x - 21 * wide} ${Y - 1}`;
/** Shut with joy. */
export const joy = drawing(0, 0, {
  path: Object.values(EYES)
    .map(eye => arc(eye) + lash(eye))
    .join(''),
  stroke: '#54301f',
  width: 3,
}).symbol;
