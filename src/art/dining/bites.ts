/** What is eaten at the table, in the hand: it gets less with each bite. */
import { at, but, clip, drawing, inside, picker } from '../../library/clips.ts';
import { LEANS, stick, threaded } from '../counter/skewer.ts';

const quiche = [
  at('_245', -18, -4, { scale: 0.626 }),
  at('_243', -13, -10, { scale: 0.362 }),
  at('_244', -24, -25, { scale: 0.626 }),
];
const teeth = 'A8 8 0 0 0 1 -12A8 8 0 0 0 12 -6A8 8 0 0 0';
/** Its edge ends within the crust. */
const edge = `M-6.5 -19${teeth} 15 -4.8`;
/** Whole, bitten, eaten. */
picker(
  'breadcopy3',
  3,
  {
    0: quiche,
    1: [
      drawing(
        0,
        0,
        { path: edge, stroke: '#fff0cf', width: 4 },
        { path: edge, stroke: '#a8692f', width: 1.4 },
        { mask: 'rest' },
      ),
      ...quiche.map(part => but(part, { mask: 'rest', as: `${part.symbol} bitten` })),
    ],
  },
  { masks: { rest: `M-6 -23${teeth} 18 -5V-3H60V40H-60V-60H-6Z` } },
);

/** Eaten from its blunt end on, down to here: whole, then three stars, then one are left. */
const eatenTo = (x: number) => `M${x} -27${'a9.5 9.5 0 0 1 0 18'.repeat(3)}V60H80V-60H${x}Z`;
clip(
  'fruitstickdropcopy2',
  { ...inside('rest', threaded), stick },
  {
    frames: 3,
    masks: { rest: { path: { 0: null, 1: eatenTo(-16), 2: eatenTo(24) }, move: { 0: { turn: LEANS } } } },
  },
);
