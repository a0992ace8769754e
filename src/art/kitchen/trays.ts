/** The baking sheet with whatever lies on it: in the oven, in Ninu's hands, and as it is carried. */
import { type At, at, holder, picker } from '../../library/clips.ts';
import type { Clip } from '../../runtime/clip.ts';
import { game } from '../../state.ts';

/** Where the slices lie: two in front, over the two behind. */
const PLACES = [
  { x: 81, y: 10 },
  { x: -22.5, y: 8.5, mirror: true },
  { x: 29, y: -12 },
  { x: -73, y: -12, mirror: true },
] as const;

/** A sheet with four slices, all on this frame. */
export function tray(show: number, scale = 1, down = 0): At[] {
  const lying = PLACES.map(({ x, y, ...how }) =>
    at('breadcopy_1', x * scale, y * scale + down, { ...how, scale, show }),
  );
  return [...lying, at('_254', -126.5 * scale, -42 * scale + down, { scale: 1.278 * scale })];
}

/** A sheet that comes into view shows how far the cooking is. */
const asCooked = (clip: Clip) => {
  clip.stop();
  clip.goTo(game.trayLabel);
};
/** Its frame with buttered bread. */
export const BUTTERED = 4;

const held = [0.941, -6.3] as const;
picker(
  'bakingsheetcopy2',
  7,
  { 2: tray(2, ...held), 3: tray(3, ...held), [BUTTERED]: tray(0, ...held), 5: tray(1, ...held) },
  {
    labels: { blank: 1, withmix: 2, finalfood: 3, slicesheet: BUTTERED, bake: 5, blank1: 6 },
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
