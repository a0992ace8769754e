/** The credits: one picture, and the way back. */
import { at, box, clip, holder, inShape, shape, unseen } from '../../library/clips.ts';
import { links } from './corner.ts';

clip(
  'CreditScreen',
  {
    ...links,
    ...inShape({ BtnBack: at('Symbol19_1', 726.1, 430) }),
    orroURL: at('rubhitcopy', 401.7, 240.5, { scale: [2.171, 0.712], pivot: [0.1, 0.1] }),
    btnNIXUrl: at('Symbol10811', 427.1, 410.6, { scale: [4.359, 1.211] }),
    btnPNKUrl: at('Symbol10811', 266.6, 411.6, { scale: [4.091, 1.211] }),
    page: at('dfsdfsd', -6.9, -9.8, { scale: [1.017, 1.03] }),
  },
  { frames: 1 },
);

holder('Symbol19_1', at('Symbol24_1', 0, 0, { mirror: true }));
shape('rubhitcopy', { path: box(-68.9, -129.9, 137.9, 259.9), fill: unseen });
/** A link of other builds: it takes no taps. */
shape('Symbol10811', { path: box(-15.4, -9.4, 30.9, 18.9), fill: 'rgba(204,51,0,0)' });
