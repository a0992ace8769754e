/** The baking sheet with whatever lies on it: in the oven, in Ninu's hands, and as it is carried. */
import { type At, at, holder, picker } from '../../library/clips.ts';
import type { Clip } from '../../runtime/clip.ts';
import { game } from '../../state.ts';

/** Where the slices lie: two in front, over the two behind. */
export const PLACES = [
  [81, 10, {}],
  [-22.5, 8.5, { mirror: true }],
  [29, -12, {}],
  [-73, -12, { mirror: true }],
] as const;

/** A sheet with four slices, all on this frame. */
export function tray(show: number, scale = 1, down = 0): At[] {
  const lying = PLACES.map(([x, y, how]) => at('breadcopy_1', x * scale, y * scale + down, { ...how, scale, show }));
  return [...lying, at('_254', -126.5 * scale, -42 * scale + down, { scale: 1.278 * scale })];
}

/** A sheet that comes into view shows how far the cooking is. */
const asCooked = (clip: Clip) => {
  clip.stop();
  clip.goTo(game.trayLabel);
};
/** Its frames, by what lies on it. */
export const WITH = { withmix: 2, finalfood: 3, slicesheet: 4, bake: 5 } as const;

const held = [0.941, -6.3] as const;
picker(
  'bakingsheetcopy2',
  7,
  {
    [WITH.withmix]: tray(2, ...held),
    [WITH.finalfood]: tray(3, ...held),
    [WITH.slicesheet]: tray(0, ...held),
    [WITH.bake]: tray(1, ...held),
  },
  {
    labels: { blank: 1, ...WITH, blank1: 6 },
    scripts: { 0: asCooked, 1: asCooked },
  },
);
/** Never seen in play. */
picker(
  'bakingsheetcopy3',
  4,
  { 0: tray(1), 1: tray(2), 2: tray(3) },
  { labels: { bake: 0, withmix: 1, finalfood: 2, blank: 3 }, stops: [0] },
);

/** Empty, on the worktable. */
holder('ttdsdsdsd', at('_254', -122, -42, { scale: 1.232 }), at('_253', -124, -14, { scale: [3.825, 2.031] }));

/** As it is carried: a little smaller than on the table, since in her hands it is smaller still. */
export const CARRIED = 0.43;
holder('Symbol87', ...tray(1, CARRIED, 5));
holder('Symbol47', ...tray(3, CARRIED, 5));
