/** Ninu on the pointer, between table and oven, with whatever she holds. */
import { stateClip } from '../../../library/clips.ts';
import { figure } from '../../../library/pose.ts';
import { flies, swings } from '../../ninu/carried.ts';
import { front } from '../../ninu/front.ts';
import { WITH } from '../trays.ts';
import { hot, lifting, mittens, sheet } from './table-moods.ts';

// Gives Ninu one figure per state, all built on `front`. The sheet states differ in the frame that
// `WITH` picks, and all but `withtray` go through `hot`, spread because it yields several layers.
// `#6` is an empty seventh place.
stateClip('NI_p2', {
  byherself: figure(front, flies),
  withgloves: figure(front, swings, mittens),
  withtray: figure(front, swings, lifting(sheet({ show: WITH.slicesheet }))),
  withbaketray: figure(front, swings, ...hot(sheet({ show: WITH.bake }))),
  withmix: figure(front, swings, ...hot(sheet({ show: WITH.withmix }))),
  withfinalfood: figure(front, swings, ...hot(sheet({ show: WITH.finalfood }))),
  '#6': null,
});
