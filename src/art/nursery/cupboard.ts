/** The nursery's cupboard. It stays closed. */
import { at, clip, oval, shape } from '../../library/clips.ts';
import { edge } from '../edge.ts';

// Frame 0 has the closed doors, 1 the two open leaves with the sheet and the duck behind them;
// what has no `on` stands in both. The stop at 0 keeps it closed.
clip(
  'MC_cupbord',
  {
    doors: at('_133', -101, -153, { on: '0' }),
    leftLeaf: at('_136', -139, -150, { on: '1' }),
    rightLeaf: at('_135', 12, -152, { on: '1' }),
    sheet: at('Mc_Chadar', -33.9, 35.2, { on: '1', shadow: edge(1) }),
    duck: at('Ducktoyst3', 5.9, -51.4, { scale: [0.445, 0.449], skew: [11.1, 9.9], on: '1', shadow: edge(1) }),
    body: at('_134', -102, -182),
    onTheWall: at('_253', 30.6, -156.9, { scale: [1.029, 9.328], skew: [1, 13.6] }),
    onTheFloor: at('_253', -50, 114.6, { scale: [2.615, 2.658], skew: [73.6, 16.9] }),
  },
  { frames: 2, stops: [0] },
);

shape(
  'Mc_Chadar',
  { path: 'M-33 -6Q-33 -12 -26 -12H26Q33 -12 33 -6V6Q33 12 26 12H-26Q-33 12 -33 6Z', fill: '#33CCCC' },
  { path: 'M-33 -2H33M-33 5H33', stroke: '#12BBBB', width: 2 },
);
// Drawn from back to front, unlike the things of a clip: the eye comes last, or the head would
// hide it.
shape(
  'Ducktoyst3',
  { path: 'M-36 8C-30 16 -20 12 -10 8C-6 -4 34 -4 34 20C34 42 -30 42 -36 8Z', fill: '#FFD463' },
  { path: oval(12, -20, 20), fill: '#FFD463' },
  { path: 'M28 -20L37 -12L27 -8Z', fill: '#FF7A3C' },
  { path: oval(18, -24, 4), fill: '#3A1C18' },
);
