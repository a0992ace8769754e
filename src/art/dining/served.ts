/** The food on the table, which gets less when something is taken; and the food that is carried to a mouth. */
import { at, but, clip, holder, middle, on, stateClip } from '../../library/clips.ts';
import { stick, threaded } from '../counter/skewer.ts';
import { quiches } from '../kitchen/props.ts';

// In the fruit basket.
holder('banana', at('_315', -18, -30, { scale: 1.08 }));
holder('Rapple', at('_313', -15.5, -20, { scale: 0.97 }));
holder('gapple', at('_314', -15.5, -20, { scale: 0.97 }));
holder('Mc_Carrot', at('_316', -14.5, -31, { scale: 0.92 }));

// The banana, the apple and the carrots are taken one after the other; the rest stays.
clip(
  'basket',
  {
    baskethit: at('Symbol13', 25.8, -38.9),
    front: at('_318', -58, -7, { scale: 0.834 }),
    greenApple: at('gapple', -15.3, 9.3, { scale: 1.102 }),
    carrot2: at('Mc_Carrot', 23.9, -4.6, { scale: 0.9, turn: -130.7, on: '0-2' }),
    carrot1: at('Mc_Carrot', 12.5, -6.9, { scale: 0.9, turn: -136.5, on: '0-3' }),
    apple: at('Rapple', -39.5, -3.4, { scale: 1.102, turn: -30.7, on: '0-1' }),
    banana2: at('banana', -8.4, -11.5, { on: '0' }),
    banana1: at('banana', 5.3, -11.2),
    back: at('_317_1', -56, -19, { scale: 0.834 }),
    shadow: middle('_66', -6, 41, { scale: [0.43, 0.4] }),
  },
  { frames: 5, stops: [0] },
);

clip(
  'Miniquincesste4',
  {
    minihit: at('Symbol15', 3.9, -13.7),
    front: but(quiches.front, { on: '0' }),
    right: but(quiches.right, { on: '0-1' }),
    left: but(quiches.left, { on: '0-3' }),
    back: but(quiches.back, { on: '0-2' }),
    dish: at('dish', -0.1, 3.9, { scale: 1.815 }),
  },
  { frames: 4, labels: { final: 0 }, stops: [0] },
);

// Turned as on the table, and as large; only the fruit wand is larger.
stateClip('Dragobject_st3', {
  drag_chilli: at('chiilll', 0, 0, { scale: 1.36, turn: -40 }),
  drag_mini: middle('Bitmap28', 0, 0, { scale: 0.154 }),
  drag_kabab: at('fruitstickdropcopy3', 0, 0, { scale: [0.78, 0.88], skew: [-99.1, -109.8] }),
  drag_banana: at('banana', 0, 0, { scale: 0.95 }),
  drag_carrot: middle('_316', 0, 0, { scale: 0.787, turn: -130.7 }),
  drag_apple: at('Rapple', 0, 0, { scale: 1.05, turn: -30.7 }),
  '#6': null,
});

/** The fruit wand, as it is carried and wished for: without its shadow. */
clip('fruitstickdropcopy3', on('0', { ...threaded, stick }), { frames: 2, stops: [0] });
