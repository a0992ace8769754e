/** What lies on the worktable and the counter, in pieces and as it is carried or wished for. */
import { at, holder, middle } from './clips.ts';

// In the mixing bowl, and stirring it.
holder('cornnncopy', at('_258', -48.7, -34.4, { scale: 1.126 }));
holder('cheddddsr', at('_259', -40.7, -29.1, { scale: 1.262 }));
holder('onion', middle('_260'));
holder('hamcopy', at('_261', -42.2, -26.5, { scale: 1.053 }));
/** Five times its size: bowl and egg squeeze it. */
holder('eggliquid', middle('_262', 0, -36.8, { scale: 4.82 }));
holder(
  'onionncopy',
  at('onion', -2, 8),
  at('onion', -17, 2, { turn: -28 }),
  at('onion', 15, 3, { turn: 24 }),
  at('onion', -8, -7, { turn: 14 }),
  at('onion', 8, -8, { turn: -10 }),
);
const egg = (x: number, y: number, scale: readonly [number, number]) =>
  at('eggliquid', x, y, { scale, mirror: true, pivot: [0, -36.8] });
holder('eaggg', egg(-20.5, -12.4, [0.19, 0.159]), egg(26.6, -12.9, [0.189, 0.149]), egg(3.1, -17.9, [0.208, 0.2]));
holder('hfhfghhcopy', middle('Bitmap', 0, 0, { scale: [0.401, 0.396] }));
holder('Whiskcopy', middle('_20', 0, -6, { turn: -114.8 }));
holder('Whiskcopy2_1', at('_299', -20.5, -40.5));
/** The bowl lays them flat: the hand is so tall to look right there. Its fingertip is on the origin. */
holder('roundarrow1', middle('_310pngcopy', 0, 0, { scale: 1.793 }));
holder('roundarrowhand', at('_312pngcopy', -115, -263, { scale: [1.56, 4.75] }));

/** The whole bowl, small. */
holder(
  'Symbol31',
  at('bfff', 0, 4.9, { scale: 0.602 }),
  middle('Bitmap', 0, -6.5, { scale: [0.204, 0.171] }),
  middle('_257', 0, -12.4, { scale: 0.464 }),
);

// The brush, dry and buttered, and the oven gloves.
holder('brush', middle('JYJYGG', 0, 0, { scale: 0.398 }));
holder('brushcopy', middle('_250', 0, 0, { scale: [0.702, 0.64] }));
const glove = { scale: 0.702, skew: [-126.7, -161.7] } as const;
holder('Symbol10', at('_263', 11.8, 27, glove), at('_263', 21.1, 13.8, glove));

// The egg, lying, and the halves of its shell, each with the top of the crack on its origin.
holder('EGGdd', middle('_255', -1.8, 0, { turn: -90, mirror: true }));
holder('ee1', at('_296', -32, -2));
holder('ee2', at('_297', -4, -2));

// On the slices of bread, and the steam above them.
holder('mmmfghffghcopy', at('_243', -21, -8, { scale: [0.434, 0.266] }));
holder('mmmfghffgh_1', at('_243', -21, -8, { scale: [0.434, 0.266] }));
holder('mmmfghffghcopy2', at('ot', 15.6, -8.7, { scale: [0.482, 0.321], mirror: true }));
holder('Symbol27', middle('nfgnyh', 0, 0, { scale: [1.07, 1.29] }));
holder('Symbol30', middle('nhffhh', 0, 0, { scale: [1.21, 2.1] }));

/** One baked bite. */
holder(
  'breadcopy24xfxvxf',
  at('_245', -19, -6, { scale: 0.615 }),
  at('mmmfghffghcopy2', 3.7, -4.1, { scale: [1.013, 1.39], skew: [2.4, 3.3] }),
  at('_244', -25, -25, { scale: 0.615 }),
);

// Stars of fruit, and what cuts them.
holder('wtrmstar', middle('_265', 0, 0, { scale: 0.75 }));
holder('straapple', middle('_267', 0, 0, { scale: 0.66 }));
holder('straapple_1', middle('_267', 0, 0, { scale: 0.66 }));
holder('starkiwi', middle('_269', 0, 0, { scale: 0.617 }));
holder('rockstar', middle('_271', 0, 0, { scale: 0.66 }));
holder('rockstar_1', middle('vdfasd', 0, 0, { scale: 0.66 }));
holder('starpress', at('_273', -41, -34));
holder('cdis', at('_272', -120, -43));

// The water jug; it turns about its middle.
holder('waterjug_up', middle('dfsggr', 0, 0, { scale: 0.7 }));
holder('water3', middle('_281', -2.4, 5.7, { scale: 0.7 }));
holder('water11', middle('_317', 0, 0, { scale: 0.97 }));

// Shadows: under Ninu with the tray, a fruit on the board, the jug.
holder('nnushadow_1', at('_66', -64, -18, { scale: [0.52, 0.66] }));
holder('Symbol3', middle('_66', 0, 0, { scale: [0.43, 0.93] }));
holder('Symbol3_1', middle('_66', 0, 0, { scale: [0.43, 0.93] }));
holder('Symbol44', middle('_66', 0, 0, { scale: [0.32, 0.36] }));

// Carried: ham, tray, plate, butter, egg, whisk, glass, and four bites.
holder('slicehamcopy2', middle('gdhg', 0, 0, { scale: 0.209 }));
holder('Symbol42', middle('_274', 0, 0, { scale: 0.7 }));
holder('Symbol43', middle('bdghh', 0, 0, { scale: 0.72 }));
holder('Symbol46', middle('muku', 0, 0, { scale: 0.2 }));
holder('Symbol48', middle('_255', 0, 0, { scale: 0.54 }));
holder('Symbol49', middle('_20', 0, 0, { scale: 0.6 }));
holder('Symbol51', middle('bfgh', 0, 0, { scale: 0.53 }));
const bite = { scale: 0.54, mirror: true };
holder(
  'Symbol86',
  at('breadcopy24xfxvxf', 0, 11, bite),
  at('breadcopy24xfxvxf', -21, 1, bite),
  at('breadcopy24xfxvxf', 21, 1, bite),
  at('breadcopy24xfxvxf', 0, -9, bite),
);

// In Ninu's wishes: kiwi, watermelon, apple, rock melon, the baking sheet, corn.
holder('Symbol22', middle('fggt', 0, 0, { scale: 0.79 }));
holder('Symbol23', middle('_313pngcopy', 0, 0, { scale: 0.8 }));
holder('Symbol24', middle('_314pngcopy', 0, 0, { scale: 0.74 }));
holder('Symbol25', middle('_315pngcopy', 0, 0, { scale: 0.75 }));
holder('Symbol32', middle('_316pngcopy', 0, 0, { scale: 0.22 }));
holder('Symbol33', middle('_317pngcopy', 0, 0, { scale: 0.78 }));
