/** The dining table's chair, tray and fruit, and the guests' limbs. */
import { at, holder, middle } from './clips.ts';

holder('chair', at('_357', -84, -109));
holder('table32', at('_338', -73, -67, { scale: 0.631 }), at('_253', -68, -13, { scale: [2.067, 1.795] }));
// Things are told topmost first, so `_66` lies under `_356`; in the other order it would cover it.
holder('ball1', at('_356', -38, -36, { scale: 0.827 }), at('_66', -28, 23, { scale: [0.266, 0.346] }));
holder('foodtray', at('Bitmap9', -108.9, -50));

// The plate in Ninu's wishes: four bites, three, two.
const bite = (x: number, y: number) => at('breadcopy24dssfs', x, y, { scale: 0.508 });
/**
 * Made once and shared by the three clips below, so a bite keeps its spot however many are shown:
 * `left` is at (-23.1, -4) in each of them.
 */
const [front, right, back, left] = [bite(-4.6, 8.2), bite(18.7, -0.5), bite(0.2, -12.7), bite(-23.1, -4)];
const plate = at('jkukuyk', -47.7, -22.3, { scale: 0.474 });
// The plate comes last to lie beneath the bites. These share one symbol, so `named` tells them
// apart by apostrophes: `right` is plain `breadcopy24dssfs`, `front` gets one, `back` two and
// `left` three.
holder('Symbol90copyfgffr', right, front, back, left, plate);
holder('Symbol90copydfdfg', right, back, left, plate);
holder('Symbol90copyfdrrr', back, left, plate);

// In the fruit basket.
holder('banana', at('_315', -18, -30, { scale: 1.08 }));
holder('Rapple', at('_313', -15.5, -20, { scale: 0.97 }));
holder('gapple', at('_314', -15.5, -20, { scale: 0.97 }));
holder('Mc_Carrot', at('_316', -14.5, -31, { scale: 0.92 }));

// Ninu's mother.
holder('motherfacecopy', at('_358', -78, -101, { scale: 0.96 }));
holder('mh7', at('_372', -47, -81, { scale: 0.94 }));
holder('mh5', at('_373', -37.6, -41.3, { scale: 0.966 }));
holder('mh6', at('_377', -36.5, -44.4, { scale: 1.091 }));
holder('mh1copy', at('_374', -13.8, -38.2, { scale: 0.785 }));
// `_379` is there twice, so the second, at -3.5, is named `_379'`. Both lie under `_378`.
holder(
  'momleg',
  at('_378', -48.2, -90.8, { scale: [1.494, 0.964] }),
  at('_379', -24.5, 65.8, { scale: 0.802 }),
  at('_379', -3.5, 62.5, { scale: 0.802 }),
);
holder('shadow000', at('_66', -59, -15, { scale: [0.565, 0.534] }));

// Pogo, angry.
holder('birdebrowcopy', middle('_351'));
holder('nbjh', middle('_352', 0, 0, { scale: 0.981 }));
