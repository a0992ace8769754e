/**
 * The counter before Ninu, with board, fruit and plate. Where her hands reach over them, her clips bring their
 * own, exactly in place of these: `beside(table)`, `beside(board)`, `beside(fruit('starshapekiwi'))`.
 */
import type { SymbolName } from '../../library/cast/index.ts';
import { at } from '../../library/clips.ts';
import { seenFrom } from '../ninu/beside.ts';

export const ninu = at('Mc_NIstanding6step7', 362.4, 303.3, { scale: 0.858 });
export const table = at('tblecopyfhhhf', 554.3, 438.9, { scale: 0.857, stretches: true });
export const board = at('cuttingboardd', 367.5, 426.3, { scale: 0.858 });
export const plate = at('fuirtplatecopy4', 536, 403.7, { scale: 1.442, skew: [0.9, -179.1] });

/** The fruit wand, on the tray. */
export const wand = at('fruitstickdropcopy', 416.4, 440.3, { scale: [0.682, 0.767], skew: [-99.1, -109.8] });

/** What lies on the board: whole, or while it is cut. */
export const fruit = (symbol: SymbolName) => at(symbol, 362.5, 411, { scale: 0.858 });

/** Where she stands in her states. */
export const stands = { x: -2.4, y: -54.5 };

/** A thing here, seen from her poses. */
export const beside = seenFrom(ninu, stands);
