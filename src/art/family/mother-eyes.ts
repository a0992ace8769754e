/** The mother's eyes: each pair blinks by itself. */
import { at, clip, drawing, middle } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { PictureName } from '../../library/pictures.ts';

/** What an eyeball is seen through, around the middle of its eye. */
const OPEN =
  'M-14.4 2.8C-13.5 -8 -6.5 -11.5 1 -11.5C9 -11.5 13.8 -6.5 14.4 1.9C13 10.2 7.4 14 0 14C-7.4 14 -13 9.3 -14.4 2.8Z';
const HALF = 'M-14.4 4.4C-9 -2 8 -3 14.4 3.4C13 10.2 7.4 14 0 14C-7.4 14 -13 9.3 -14.4 4.4Z';
/** The middles of both eyes; the farther one is mirrored and narrower. */
const NEAR = { x: -26.1, y: 7.2, wide: 1, mirror: false };
const FAR = { x: 28.7, y: 7.2, wide: -0.88, mirror: true };
const BOTH = [NEAR, FAR];

const both = (path: string) =>
  BOTH.map(({ x, y, wide }) =>
    path.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, a, b) => `${(x + a * wide).toFixed(1)} ${(y + Number(b)).toFixed(1)}`),
  ).join('');

interface Eyes {
  frames?: number;
  /** First frames of the blink: half closed, shut, half open, open. */
  blink?: readonly [number, number, number, number];
  /** Where she looks, in units from straight ahead. */
  look?: readonly [x: number, y: number];
  sad?: boolean;
}

function eyes(name: ClipName, { frames = 40, blink = [3, 6, 8, 10], look = [0, 0], sad = false }: Eyes = {}): void {
  const [closing, shut, opening, open] = blink;
  const last = frames - 1;
  const seen = `0-${shut - 1} ${opening}-${last}`;
  /** The brows sink with the lids. */
  const sinks = { [closing]: { dy: 1 }, [shut]: { dy: 2 }, [opening]: { dy: 1 }, [open]: {} };
  const move = Object.fromEntries(Object.entries(sinks).map(([frame, to]) => [frame, { ...to, jump: true }]));
  const pair = (part: (eye: typeof NEAR) => ReturnType<typeof at>, label: string) => ({
    [`${label}L`]: part(NEAR),
    [`${label}R`]: part(FAR),
  });
  const lid = (picture: PictureName, on: string, x: number, y: number, [width, height]: readonly [number, number]) =>
    pair(
      eye =>
        at(picture, eye.x + x * eye.wide, eye.y + y, {
          scale: [width * Math.abs(eye.wide), height],
          mirror: eye.mirror,
          on,
        }),
      picture,
    );
  clip(
    name,
    {
      ...pair(
        ({ x, wide, mirror }) =>
          sad
            ? at('_380', x - 16.4 * wide, -25, { scale: [0.494 * Math.abs(wide), 0.354], mirror, move })
            : at('_364', x - 16 * wide, -21.7, { scale: [0.198 * Math.abs(wide), 0.178], mirror, move }),
        'brow',
      ),
      ...pair(
        ({ x, y }) => middle('_365', x + look[0], y + look[1], { scale: [0.251, 0.287], on: seen, mask: 'lids' }),
        'ball',
      ),
      ...lid('_360', `0-${closing - 1} ${open}-${last}`, -21.7, -15.6, [0.22, 0.377]),
      ...lid('_361', `${closing}-${shut - 1} ${opening}-${open - 1}`, -22.7, -14.3, [0.248, 0.395]),
      ...lid('_362', `${shut}-${opening - 1}`, -21.7, -8.4, [0.275, 0.3]),
      ...lid('_363', `0-${last}`, -17.5, -17.4, [0.301, 0.294]),
    },
    { frames, masks: { lids: { 0: both(OPEN), [closing]: both(HALF), [open]: both(OPEN) } } },
  );
}

eyes('mom_eye_01');
eyes('mom_eye_01sad', { sad: true });
/** At Ninu. */
eyes('mom_eye_01lookdowncopy', { frames: 45, blink: [3, 6, 9, 10], look: [4, 4] });

const arc = ({ x, y, wide }: typeof NEAR) =>
  `M${x - 14.4 * wide} ${y + 6}C${x - 10 * wide} ${y - 7.5} ${x + 9 * wide} ${y - 7.5} ${x + 14 * wide} ${y + 5.5}`;
/** Shut with joy. */
export const joy = drawing(0, 0, { path: BOTH.map(arc).join(''), stroke: '#54301f', width: 3 }).symbol;
