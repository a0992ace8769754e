/**
 * Ninu cuts a star out of a fruit: she bends over the board, steadies the fruit, leans on the cutter with all
 * her weight, takes it out again, and the star leaps into the air.
 */
import { at, but, from, itself, swap } from '../../../library/clips.ts';
import type { ClipName } from '../../../library/names.ts';
import { pose } from '../../../library/pose.ts';
import { tongue } from '../../kitchen/ninu/work.ts';
import { over } from '../../ninu/beside.ts';
import { front, leftTo, rightTo } from '../../ninu/front.ts';
import { beside, board, fruit, table } from '../places.ts';
import { splash, type Whole } from '../star-cuts.ts';
import { HELD, hands } from './cutter.ts';

const RIGHT = [-HELD.hand[0], HELD.hand[1]] as const;
/** On the fruit, over its star. */
const ON = [-0.2, 169.2] as const;
/** Her hand on the cutter's knob; her bend is added to it. */
const PRESSES = [-7, 120] as const;

/** She bends down, and leaps for joy. */
const bends = {
  9: { dy: 28 },
  18: { dy: 34 },
  22: { dy: 34 },
  30: { dy: 28 },
  39: {},
  45: { dy: -7, ease: 1 },
  52: {},
} as const;

interface Cut {
  fruit: Whole;
  /** Where her other hand holds it. */
  side: number;
}

function cuts(name: ClipName, { fruit: whole, side }: Cut): void {
  const lies = beside(fruit(whole));
  pose(name, front, over(beside(table)), {
    frames: 57,
    masks: { chest: { path: 'M-90 0H90V69.5H45Q0 77 -45 69.5H-90Z', move: bends } },
    add: {
      // Bent low, she leans over the edge of the table.
      chest: but(front.parts.dress, { with: 'body', below: 'face', mask: 'chest', on: '7-32' }),
      tongue: tongue('8-37'),
      cutter: at('Mc_Heartshapecuttercopy', ...HELD.cutter, {
        scale: 0.569,
        below: 'handR',
        on: '0-9 40-56',
        move: { 9: { x: ON[0], y: ON[1] }, 40: { jump: true } },
      }),
      press: at('Mc_Heartshapecuttercopy2', ...ON, {
        scale: 0.569,
        below: 'handR',
        on: '10-39',
        show: from(0),
        move: { 30: {}, 39: { x: HELD.cutter[0], y: HELD.cutter[1] } },
      }),
      ...splash(whole, 18, lies.x, lies.y),
      fruit: but(lies, {
        below: 'handR',
        show: { 0: 0, 30: 1, 40: from(1) },
        move: { 11: {}, '18-21': { scale: [1.08, 0.9], dy: 1.5 }, 26: { scale: [0.97, 1.03] }, 29: {} },
      }),
      board: but(beside(board), { below: 'armL' }),
    },
    show: {
      handL: 30,
      handR: { 0: 30, '5-34': 8, '43-53': 2 },
      eyes: { 0: from(0), '10-29': swap('NIeyedown', 0), '30-39': swap('NIeyedown', from(0)), 40: itself },
      mouth: { 0: 1, 40: 7 },
    },
    rest: hands,
    move: {
      head: {
        9: { turn: -5, dy: 3 },
        18: { turn: -3, dy: 5 },
        22: { turn: -3, dy: 5 },
        30: { turn: -5, dy: 3 },
        39: {},
        45: { turn: 5, ease: 1 },
        50: { turn: 4 },
        56: {},
      },
      eyes: { 10: { dy: 4 }, 36: { dy: 4 }, 39: {} },
      body: bends,
      ...leftTo({ 0: HELD.hand, 9: PRESSES, 30: PRESSES, 39: HELD.hand }),
      ...rightTo({
        0: RIGHT,
        9: [side, 118],
        30: [side, 118],
        39: RIGHT,
        40: RIGHT,
        45: [72, 28],
        50: [72, 28],
        56: RIGHT,
      }),
    },
    end: true,
  });
}

cuts('NI_cutwtrmeloncopyghgfh', { fruit: 'starshapewtrm', side: 54 });
cuts('NI_cutrockmeloncopysddsd', { fruit: 'starshaperock', side: 50 });
cuts('NI_cutkiwifruit', { fruit: 'starshapekiwi', side: 46 });
cuts('NI_cutapplecopyghghtg', { fruit: 'starshapeapple', side: 44 });
