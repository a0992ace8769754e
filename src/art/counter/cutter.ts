/** The star cutter: on the counter and in Ninu's hand, on the pointer, and pressed into a fruit. */
import { at, box, but, clip, drawing, holder, unseen } from '../../library/clips.ts';
import { under } from './star.ts';

holder('starpress', at('_273', -41, -34));

/** It takes taps beside its picture, too. */
const area = drawing(0, 0, { path: box(-58.1, -38.8, 110.7, 88.5), fill: unseen });
const cutter = at('hghjg', -40, -34, { scale: 0.445 });
clip('Mc_Heartshapecuttercopy', { area, cutter }, { frames: 2, stops: [0] });
clip('Mc_Heartshapecuttercopy4xff', { area, cutter: at('ioiuo', -36.5, -24, { scale: 0.528 }) });

/** Down into the fruit and up again; what has sunk into it isn't seen. */
const press = { '8-11': { dy: 9.4 }, 19: {} };
clip(
  'Mc_Heartshapecuttercopy2',
  {
    plate: at('starpress', 2.2, -2.9, { scale: 0.927, mask: 'above', move: press }),
    blade: but(cutter, { mask: 'above', move: press }),
  },
  {
    masks: {
      above: {
        path: `M62 -9L52.8 -4.1${under}L-62 -9V-300H62Z`,
        x: 2.7,
        y: 9,
        move: { 0: { dy: 4, scale: 0.631 }, '8-11': { scale: 0.631 }, 19: { dy: 4, scale: 0.631 } },
      },
    },
  },
);
