/** The chilli bowl in pieces, and the tray. */
import { at, holder, middle } from '../../library/clips.ts';

// Wraps pictures at fixed offsets and sizes, so that each can be placed as one symbol; `FinalTry`
// alone joins two, `_274` before `_253`.
holder('BowlBack', at('_283', -80, -36, { scale: [1.171, 1.449] }));
holder('BawlTop', at('_282', -79.6, -34, { scale: [1.422, 1.733] }));
holder('chiilll', at('hjtuu', -15.3, -9.9, { scale: 0.157 }));
holder('FinalTry', at('_274', -125, -61, { scale: 1.293 }), middle('_253', 8, 17, { scale: [4.7, 2.5] }));
holder('water1', at('_277', -14, -3, { scale: [0.4, 0.42] }));
