/** Ninu puts corn, cheese, onion and ham into the bowl. */
import { at, from, swap } from '../../../library/clips.ts';
import type { ClipName } from '../../../library/names.ts';
import { pose } from '../../../library/pose.ts';
import { type Front, front, handsTo, leftTo } from '../../ninu/front.ts';
import { HELD } from './food.ts';
import { atTheBowl, EDGE, RIM, tongue } from './work.ts';

/**
 * Poses Ninu as she tips four ingredients into the bowl, one pose each. `drops` sets hands, eyes,
 * mouth, bowl and falling food by the same three frame numbers, so they change together. Each pose
 * starts with the bowl frame that the one before it left, so they fit only in the order written.
 */
interface Drop {
  pour: ClipName;
  /** What the bowl shows before and after. */
  bowl: readonly [number, number];
  /** All is in, `pour` is gone, and her hands are home. */
  frames: readonly [empty: number, gone: number, last: number];
}

/**
 * Needs 8 < `empty` < `gone` < `last`: the numbers serve as keys beside 0 and 8, and equal keys
 * would overwrite each other.
 */
function drops(
  name: ClipName,
  { pour, bowl: [before, after], frames: [empty, gone, last] }: Drop,
  how: Front = {},
): void {
  pose(
    name,
    front,
    atTheBowl({ 0: before, [empty]: after }),
    {
      add: {
        tongue: tongue(`8-${empty - 1}`),
        pour: at(pour, ...HELD.tips, {
          pivot: HELD.tips,
          below: 'handL',
          show: from(0),
          on: `0-${gone}`,
          move: { [empty]: {}, [gone]: { turn: -40, alpha: 0 } },
        }),
      },
      show: {
        handL: { 0: 11, [last]: 0 },
        eyes: { 0: swap('NIeyedown', 0), [gone]: swap('NIeyedown', from(0)), [last]: from(0) },
        mouth: { 0: 1, [empty]: 7, [last]: 1 },
      },
      move: {
        head: { 8: { turn: -6 }, [empty]: { turn: -6 }, [last]: {} },
        ...handsTo({ 0: EDGE, 8: RIM, [gone]: RIM, [last]: EDGE }),
        ...leftTo({ 0: HELD.comes, 8: HELD.tips, [gone]: HELD.tips, [last]: EDGE }),
      },
      end: true,
    },
    how,
  );
}

// `empty` is the frame after the food's last: `corndrop` runs until 43, so the bowl changes at 44.
drops('NI_drop', { pour: 'corndrop', bowl: [0, 2], frames: [44, 51, 59] });
drops('NI_drop2', { pour: 'gratedcheddardrop', bowl: [2, 3], frames: [39, 44, 52] });
drops('NI_drop3', { pour: 'oniondrop', bowl: [3, 4], frames: [44, 49, 57] });
// The moment at 27 comes one frame after `hamdrop` is gone.
drops('NI_drop4', { pour: 'hamdrop', bowl: [4, 5], frames: [21, 26, 34] }, { moments: { 27: 'empties' } });
