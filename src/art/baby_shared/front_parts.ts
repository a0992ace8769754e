/** The parts of Ninu from the front. */
import { at, holder, picker } from '../../library/clips.ts';

holder(
  'NIfacecopy_1',
  at('_74', -132, -103, { scale: 0.558 }),
  at('_74', 133.6, -102, { scale: 0.558, mirror: true }),
  at('_200', -97, -91, { scale: 0.795 }),
  at('_119', -97, -91, { scale: 0.795 }),
);
holder(
  'NIdresscopy_1',
  at('_118', -60.5, -18.5, { scale: 0.82 }),
  at('_103', -59.1, 94.3, { scale: 0.84 }),
  at('_117', -20, -32, { scale: 0.8 }),
);
picker('NIpam_1', 43, { 0: at('_82', 15.7, -13.9, { scale: 0.698, mirror: true }) });
picker('NIlips_1', 28, { 1: at('_201', -30, -13, { scale: 0.633 }) });
picker('B_leg2copysdsd_1', 1, { 0: at('_104', -28, -49, { scale: 0.68 }) });
picker('babylegLsdsdcopy2_1', 1, { 0: [at('_105', -29, -14.5, { scale: 1.42 })] });
holder(
  'Ninl_legscopy',
  at('B_leg3copy_1', -36.4, 5.9),
  at('B_leg3copy_1', 36.1, 5.9, { mirror: true }),
  at('B_leg2copy_1', -34.1, -45.2, { scale: [1.053, 1.055], skew: [-5.2, -6.6], pivot: [-9.4, -28.4] }),
  at('B_leg2copy_1', 37.1, -44.1, { scale: [1.062, 1.048], skew: [9.3, -166.6], pivot: [-9.5, -28.6] }),
);
holder(
  'NIeye',
  at('_00011', -37.5, -18.8, { scale: 0.15 }),
  at('_00011', 31.3, -18.8, { scale: 0.15, mirror: true }),
  at('_00010', -38, -6.6, { scale: [0.225, 0.262] }),
  at('_00010', 31.5, -6.6, { scale: [0.23, 0.263], mirror: true }),
  at('_0007', -54, -22, { scale: [0.274, 0.259] }),
  at('_0007', 48, -22, { scale: [0.28, 0.261], mirror: true }),
);
