/** How to play: the day in a few words, and what there will be to eat. */
import { at, clip, downwards, drawing, holder, inShape, middle, oval, shape } from '../../library/clips.ts';
import { figure, pose } from '../../library/pose.ts';
import { column, words } from '../../library/words.ts';
import { edge } from '../edge.ts';
import { front } from '../ninu/front.ts';
import { aloft } from '../pets/pogo.ts';
import { links } from './corner.ts';
import { row } from './row.ts';

holder('_0220', at('_151', -287, -155, { scale: 1.071 }));

/** The bowl's colours, turned to yellow. */
const yellow = { hue: 37, saturation: 17 };
/**
 * Front and back of the bowl take the same scale and colour, or the two halves would no longer fit
 * together.
 */
const bowl = { scale: [0.196, 0.16], colour: yellow } as const;
/**
 * Shared by the four quiches; only their places differ.
 */
const quiche = { scale: 0.391, mirror: true };
const shade = 'rgba(0,0,0,0.302)';

/**
 * Listed from front to back: the front of the bowl covers the lower ends of the chillies, and its
 * back lies behind them, so they seem to stand inside. A chilli moved above `bowlFront` would
 * float before the bowl.
 */
const chilliBowl = {
  bowlFront: at('BawlTop', 731.1, 405.5, bowl),
  chilli1: at('chiilll', 722, 399, { scale: [0.75, 0.87], turn: 8 }),
  chilli2: at('chiilll', 738, 399, { scale: [0.8, 0.88], turn: -18 }),
  chilli3: at('chiilll', 730, 396, { scale: [0.85, 0.88], turn: -52 }),
  chilli4: at('chiilll', 742, 394, { scale: [0.71, 0.87], turn: 30 }),
  chilli5: at('chiilll', 721, 394, { scale: [0.8, 0.87], turn: -80 }),
  bowlBack: at('BowlBack', 731.1, 397.9, bowl),
  bowlShade: drawing(732, 408.8, { path: oval(0, 0, 9, 3), fill: shade }),
};

/**
 * The drawings sit at 0, 0 and carry stage coordinates in their paths, so moving the glass means
 * shifting every path, the gradient's 364 and 380, and also the places of `surface` and
 * `glassShade`. The pane is mostly transparent, which lets the water listed after it show through.
 */
const glass = {
  shine: drawing(0, 0, { path: 'M641 361L642.8 376', stroke: 'rgba(255,255,255,0.9)', width: 1.6 }),
  rim: drawing(0, 0, { path: oval(648.5, 357.5, 10.5, 2.4), stroke: '#8fc3dc', width: 1 }),
  pane: drawing(0, 0, {
    path: 'M638 357.5L640.6 378.5Q648.5 383.5 656.4 378.5L659 357.5Q648.5 362 638 357.5Z',
    fill: 'rgba(225,244,252,0.45)',
    stroke: '#8fc3dc',
    width: 1,
  }),
  surface: at('water1', 648.8, 364, { scale: 0.72, mirror: true, show: 0 }),
  water: drawing(0, 0, {
    path: 'M639 364L640.8 377.5Q648.5 382 656.2 377.5L658 364Z',
    fill: downwards(364, 380, 'rgba(159,212,239,0.9)', 'rgba(105,180,222,0.9)'),
  }),
  glassShade: drawing(649.3, 379, { path: oval(0, 0, 9, 3), fill: shade }),
};

/**
 * Kept apart from the rest because its x, 683.2, is also the line about which the whole dinner
 * keeps its shape.
 */
const tray = at('FinalTry', 683.2, 398.6, { scale: 0.543, mirror: true, pivot: [0, 5] });

/**
 * The order is the order of depth: food first, then the dish it lies on, and the tray last, under
 * everything. The spreads keep the order inside the bowl and the glass, so their names must not
 * clash with any other here.
 */
const dinner = {
  ...chilliBowl,
  fruitWand: at('fruitstickdropcopy', 649.3, 397.1, { scale: 0.4, turn: -42, shadow: edge(1) }),
  quiche1: at('breadcopy23', 688.8, 392.1, quiche),
  quiche2: at('breadcopy23', 706.8, 384.6, quiche),
  quiche3: at('breadcopy23', 670.9, 384.6, quiche),
  quiche4: at('breadcopy23', 688.8, 378.4, quiche),
  dish: at('dish', 689.6, 387, { scale: 0.747, skew: [0, 178.4], shadow: edge(3) }),
  ...glass,
  tray,
};

/** Flying past, with a look at the board. */
const pogo = figure(aloft, {
  frames: 1,
  show: { wide: 0, farWide: 0 },
  rest: { wide: { turn: -36 }, farWide: { turn: 62 } },
});

/** Between her and the board: so her hand lies on its edge, and no bow leaves the stage. */
const between = 130;

// The first entry lies on top and the kitchen at the very back. Ninu and her shadow are put in by
// two separate calls because the board belongs between them; both calls must be given the same
// `between`, or her shadow would part from her feet where the stage has another shape. The dinner
// goes through a single call for the same reason: all its pieces share the tray's line and stay
// together.
clip(
  'Instruction',
  {
    BtnAndroid: at('Symbol12copy5', 177.6, 37.2),
    ...links,
    ...inShape({
      BtnBack: at('MC_CloseButton', 644.3, 112.9),
      pogo: at(pogo, 726, 222, { scale: 0.62 }),
    }),
    ...inShape(dinner, tray.x),
    table: middle('_338', 694, 437, { scale: [0.98, 0.98] }),
    heading: words('Instructions', 410, 145, { size: 30, ink: '#000066', stretches: 'on tablets' }),
    rules: column(
      `It is cooking time! Mummy is out, and little Ninu is
hungry. Will you help her to make all the snacks she
likes? First the two of you go to the shop, and find
what goes into the bowl, and a big whisk, too. Then
you help her in the kitchen, and bake a whole tray of
mini quiches. And at last comes the best part of it
all: you sit down together, and eat! Just tap what
Ninu thinks of: a little hand helps you.`,
      { left: 226, right: 600, top: 206, line: 20.6, size: 15.8, ink: '#003333' },
    ),
    ...row('shown', ['_114', 'DSGDYT', 'Bitmap23', 'Bitmap28'], { x: 392, y: 384, gap: 34 }),
    ...inShape({ ninu: at('NI_Laughcopy4', 95.9, 307.8, { scale: 0.63, pivot: [0, -0.3] }) }, between),
    board: at('_0220', 430.5, 244.2, { scale: 0.936 }),
    ...inShape({ shadow: at('shdw', 97.2, 455.2, { scale: 1.28 }) }, between),
    crumbs: at('Symbol5', 308.1, 228.1, { alpha: 0.199 }),
    kitchen: at('sdfg'),
  },
  { frames: 1 },
);

/** Crumbs: the board lies over them. */
shape('Symbol5', {
  path: Array.from({ length: 15 }, (_, i) => oval(((i * 7) % 15) * 1.66 - 11.6, i * 1.77 - 12.4, 1.2)).join(''),
  fill: '#C60E4E',
});

// The offsets are about half of the scaled picture, which brings its middle near the holder's
// origin, the point that the page places.
holder('MC_CloseButton', at('gfgfgfgf', -45.1, -43.9, { scale: 0.475 }));

/** She laughs, and shows the board. */
pose('NI_Laughcopy4', front, {
  frames: 1,
  show: { mouth: 7, handR: 2 },
  rest: { right: { turn: -115.5 } },
});
