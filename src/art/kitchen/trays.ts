/** The baking sheet with whatever lies on it: in the oven, in Ninu's hands, and as it is carried. */
import { type At, at, type ClipOptions, holder, itself, picker } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Show } from '../../library/place.ts';
import type { Clip } from '../../runtime/clip.ts';
import { game } from '../../state.ts';

/** Where the slices lie: two in front, over the two behind. */
const PLACES = [
  { x: 81, y: 10 },
  { x: -22.5, y: 8.5, mirror: true },
  { x: 29, y: -12 },
  { x: -73, y: -12, mirror: true },
] as const;

/** A sheet with four slices, of one symbol or one each. */
export function tray(slices: ClipName | readonly ClipName[], show: Show, scale = 1, down = 0): At[] {
  const lying = PLACES.map(({ x, y, ...how }, i) => {
    const symbol = typeof slices === 'string' ? slices : (slices[i] as ClipName);
    return at(symbol, x * scale, y * scale + down, { ...how, scale, show });
  });
  return [...lying, at('_254', -126.5 * scale, -42 * scale + down, { scale: 1.278 * scale })];
}

/** A sheet that comes into view shows how far the cooking is. */
const asCooked = (clip: Clip) => {
  clip.stop();
  clip.goTo(game.trayLabel);
};
/** Its frame with buttered bread. */
export const BUTTERED = 4;
const states: ClipOptions = {
  labels: { blank: 1, withmix: 2, finalfood: 3, slicesheet: BUTTERED, bake: 5, blank1: 6 },
  scripts: { 0: asCooked, 1: asCooked },
};

const held = [0.941, -6.3] as const;
picker(
  'bakingsheetcopy2',
  7,
  {
    2: tray('breadcopy3_1', 2, ...held),
    3: tray(['breadcopy14', 'breadcopy12', 'breadcopy13', 'breadcopy11'], 3, ...held),
    4: tray('breadcopy_1', itself, ...held),
    5: tray(['breadcopy18', 'breadcopy15', 'breadcopy17', 'breadcopy16'], 1, ...held),
  },
  states,
);
for (const [name, slice, ...place] of [
  ['bakingsheetcopy7', 'breadcopy_1', ...held],
  ['bakingsheetcopy12', 'breadcopy_1', ...held],
  ['bakingsheetcopy10', 'breadcopy'],
  ['bakingsheetcopy11', 'breadcopy2'],
] as const) {
  const showing = (show: Show) => tray(slice, show, ...place);
  picker(name, 7, { 2: showing(2), 3: showing(3), 4: showing(itself), 5: showing(1) }, states);
}
picker(
  'bakingsheetcopy3',
  4,
  { 0: tray('breadcopy2', 1), 1: tray('breadcopy2', 2), 2: tray('breadcopy2', 3) },
  { labels: { bake: 0, withmix: 1, finalfood: 2, blank: 3 }, stops: [0] },
);

/** Empty, on the worktable. */
holder('ttdsdsdsd', at('_254', -122, -42, { scale: 1.232 }), at('_253', -124, -14, { scale: [3.825, 2.031] }));

/** As it is carried: a little smaller than on the table, since in her hands it is smaller still. */
export const CARRIED = 0.43;
const carried = [CARRIED, 5] as const;
// Hot from the oven
const steam = PLACES.map(({ x, y }) => at('smoke01', x * CARRIED - 1, y * CARRIED, { scale: [0.16, 0.05] }));
holder('Symbol87', ...steam, ...tray(['breadcopy22', 'breadcopy20', 'breadcopy21', 'breadcopy19'], 1, ...carried));
holder('Symbol47', ...tray('breadcopy_1', 3, ...carried));
