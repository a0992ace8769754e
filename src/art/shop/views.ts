/** A shop section from close by: Ninu with her trolley before the shelf, in a golden frame. A circle opens and closes it. */
import { at, clip, downwards, drawing, holder, inShape, inside, on, oval } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';

/**
 * The circle opens from frame 0 to 14, the view rests at 15, and the circle closes from 16 to 30.
 */
const END = 15;
/**
 * Everything is on until the frame before this one, so the view ends on an empty frame.
 */
const LAST = 31;

interface View {
  shelf: ClipName;
  shelfAt: readonly [x: number, y: number, scale: number];
  /**
   * Her bag and trolley are placed from this point too, and move along with her.
   */
  ninuAt: readonly [x: number, y: number];
}

/**
 * The mask is a circle of radius 1, so its scale is its radius: from 4.6 to 514.2, well past the
 * farthest corner of the frame, some 400 away. Its path leaves out the resting frame. Things are
 * told from the front: Ninu with her trolley, the shelf, the frame with its wall and floor, and
 * the dark.
 */
function view(name: ClipName, { shelf, shelfAt: [x, y, scale], ninuAt: [ninuX, ninuY] }: View): void {
  clip(
    name,
    on(
      `0-${LAST - 1}`,
      inside('eye', {
        ...inShape(
          {
            bag: at('monybag', ninuX - 53, ninuY + 106, { scale: [0.572, 0.784], mirror: true }),
            zoomtrolly: at('trolleycopy', ninuX - 1.9, ninuY + 105, { scale: 0.96 }),
            zoomninu: at('Mc_NIstanding5', ninuX, ninuY, { scale: 0.58 }),
          },
          ninuX,
        ),
        inpanel: at(shelf, x, y, { scale }),
        frame: at('patchhcopy', -8.5, 21.6, { scale: 0.96 }),
        // The shop floor behind it, in the dark
        dark: at('blackpatch', 27, 41.7, { scale: [1.1, 1], alpha: 0.898 }),
      }),
    ),
    {
      frames: LAST + 1,
      labels: { end: END, goback: END + 1 },
      masks: {
        eye: {
          path: { [`0-${END - 1}`]: oval(0, 0, 1), [`${END + 1}-${LAST - 1}`]: oval(0, 0, 1) },
          x: 64.7,
          y: 27.4,
          move: {
            0: { scale: 4.6 },
            [END - 1]: { scale: 514.2 },
            [END + 1]: { scale: 514.2 },
            [LAST - 1]: { scale: 4.6 },
          },
        },
      },
      ends: [END],
      moments: { [END + 1]: 'begins' },
      end: true,
    },
  );
}

// In the three cabinet views the shelf's y is 15.9 more than hers, so shift both together or she
// no longer stands level with it.
view('zoom1', {
  shelf: 'cuboadfront',
  shelfAt: [84.8, 21.2, 1.699],
  ninuAt: [-156.6, 5.3],
});
view('utensilzoom1', {
  shelf: 'cuboadfrontutensil',
  shelfAt: [84.9, 26.4, 1.699],
  ninuAt: [-156.6, 10.5],
});
view('zoom2', {
  shelf: 'cuboadfrontcopy',
  shelfAt: [83, 14, 1.699],
  ninuAt: [-156.6, -1.9],
});
view('zoom3', {
  shelf: 'fruitstall',
  shelfAt: [69.2, 45.8, 1.774],
  ninuAt: [-176.6, 14.8],
});

/**
 * The order counts: the first view is on at frame 1, the second at 2 and so on, and the labels of
 * the clip below name these same frames. Frame 0 stays empty.
 */
const VIEWS = {
  inZoomdairy: 'zoom1',
  inZoomutensil: 'utensilzoom1',
  inZoomother: 'zoom2',
  inZoomvegetables: 'zoom3',
} as const;
clip(
  'Mc_zoomstall',
  Object.fromEntries(Object.entries(VIEWS).map(([name, symbol], i) => [name, at(symbol, 8, -2.4, { on: `${i + 1}` })])),
  { frames: 5, labels: { dairysec: 1, utensilsec: 2, foodsec: 3, fruitsec: 4 }, stops: [0] },
);

/** Where the shelf stands: a papered wall and a wooden floor, framed in gold. Any lower, the stage would cut off the frame. */
const [WIDE, HIGH, LOW] = [273.6, 219.2, 210.2];
/** So high that the floor is seen under her basket, not the wall. */
const FLOOR = 104;
/**
 * The rounding grows with the edge, so the centres of the corners stay put and a wider sheet runs
 * parallel to the first: 273.6 - 16 and 274.6 - 17 both give 257.6.
 */
const sheet = (edge: number) => {
  const [x, top, low, round] = [WIDE + edge, -HIGH - edge, LOW + edge, 16 + edge];
  return `M${-x} ${top + round}Q${-x} ${top} ${round - x} ${top}H${x - round}Q${x} ${top} ${x} ${top + round}V${low - round}Q${x} ${low} ${x - round} ${low}H${round - x}Q${-x} ${low} ${-x} ${low - round}Z`;
};
/**
 * Stripes and gaps are 39 wide each. The last stripe ends at 257, just before the rounding begins
 * at 257.6, so no square corner sticks out of the sheet.
 */
const stripes = Array.from({ length: 7 }, (_, i) => `M${-250 + i * 78} ${-HIGH}h39V${FLOOR}h-39Z`).join('');
holder(
  'gdfgdfg',
  drawing(
    0,
    0,
    { path: sheet(0), fill: downwards(-HIGH, FLOOR, '#fdeee0', '#fff7ec') },
    { path: stripes, fill: 'rgba(248,214,205,0.35)' },
    {
      path: `M${-WIDE} ${FLOOR}H${WIDE}V${LOW - 16}Q${WIDE} ${LOW} ${WIDE - 16} ${LOW}H${16 - WIDE}Q${-WIDE} ${LOW} ${-WIDE} ${LOW - 16}Z`,
      fill: downwards(FLOOR, LOW, '#f3dcbc', '#e8c79c'),
    },
    { path: `M${-WIDE} ${FLOOR}H${WIDE}`, stroke: '#e0bd93', width: 2 },
  ),
);
// Each stroke is narrower than the one beneath, which leaves a brown rim of 1.75 on both sides of
// the gold. The wall and floor are told last and lie behind, so the gold covers their edge.
holder(
  'patchhcopy',
  drawing(
    0,
    0,
    { path: sheet(0), stroke: '#c98a2b', width: 12 },
    { path: sheet(0), stroke: '#ffd463', width: 8.5 },
    { path: sheet(1), stroke: '#fff0b8', width: 2 },
  ),
  at('gdfgdfg'),
);
