/** The toys and the bag of the nursery: as they lie about, and as they hang from the pointer. */
import { at, clip, holder } from '../../library/clips.ts';
import { edge } from '../edge.ts';

holder('ring', at('_382', -121, -161, { scale: 1.942 }));

holder('DOLL', at('_383', -35, -48, { scale: 0.718 }));
holder(
  'ttt',
  at('_384', -39, -30, { scale: 0.695 }),
  at('_253', -40.5, 18.6, { scale: [1.182, 0.73], skew: [-30.7, -10.2] }),
);

clip(
  'toys',
  {
    area: at('hit', -1.6, -2.3, { scale: [0.703, 0.146] }),
    train: at('ttt', -92.1, -7.8, { on: '0' }),
    ring: at('ring', 87.7, 5.8, { scale: 0.211, skew: [119.7, 118.3], shadow: edge(3), on: '0' }),
    doll: at('DOLL', -1.2, 1.3, { scale: 0.675, skew: [-56.7, 123.3], shadow: edge(1), on: '0' }),
  },
  { frames: 2, stops: [0] },
);

/** Above the finger: they lie at the lower edge of the screen. */
holder(
  'MC_All_Toy_P',
  at('ring', 17.2, -20.5, { scale: 0.178, skew: [-0.5, -1.9] }),
  at('DOLL', 4, -43, { scale: 0.56, skew: [-41.7, 138.3], as: 'doll' }),
  at('_384', -59, -50, { scale: 0.543 }),
);

clip('monybagcopy', { bag: at('_102', -25.5, -50, { scale: 0.65, on: '0' }) }, { frames: 2, stops: [0] });
clip(
  'monybagcopy2',
  { bag: at('_102', -30.6, -49, { scale: 0.7, skew: [0, 4.6], on: '0' }) },
  { frames: 2, stops: [0, 1] },
);
