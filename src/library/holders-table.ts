/** The dining table's chair, tray and fruit, and the guests' limbs. */
import { at, holder, middle } from './clips.ts';

holder('chair', at('_357', -84, -109));
holder('foodtray', at('Bitmap9', -108.9, -50));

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
