/** The title: Ninu at her worktable, the logo, Play, and the settings that fold out. */
import { at, clip, downwards, drawing, holder, inShape, middle, oval, shape, unseen } from '../../library/clips.ts';
import { links } from './corner.ts';

holder('Symbol1', middle('uiui', 0, 0, { scale: [0.446, 0.439] }));

const shade = (x: number, y: number, scale: number | readonly [number, number]) => middle('_66', x, y, { scale });

const ninu = at('Mc_NIstanding6copy', 245.2, 304.6, { scale: 0.967 });
const eggShade = shade(464, 452, [0.62, 0.5]);

/** Pogo and the rabbit watch her, and what she cooks with lies ready. */
const guests = {
  // About her line, so that his beak never covers her bowl.
  ...inShape(
    {
      pogo: at('parrotnormal', 128, 412, { scale: 0.62, mirror: true }),
      pogoShade: shade(120, 437, [0.34, 0.32]),
    },
    ninu.x,
  ),
  // So that on tablets, where both are wider, Play doesn't cover its ear.
  ...inShape(
    {
      rabbit: at('Mc_rabbit_lookninu', 612, 398, { scale: 0.62 }),
      rabbitShade: shade(618, 446, [0.5, 0.45]),
    },
    570,
  ),
  ...inShape(
    {
      egg1: middle('_255', 420, 437, { scale: 0.72, turn: -10 }),
      egg2: middle('_255', 454, 444, { scale: 0.72, turn: 74 }),
      butter: middle('Bitmap17', 502, 417, { scale: 0.56 }),
      eggShade,
    },
    eggShade.x,
  ),
  ...inShape({
    corn: middle('HJYJ', 48, 408, { scale: 0.5, turn: -4 }),
    cornShade: shade(50, 456, [0.42, 0.4]),
  }),
};

/** Between Ninu and the logo: however wide both are, neither covers the other. */
const between = 360;

clip(
  'Welcome',
  {
    ...inShape({ BtnPlay: at('Symbol18', 502.6, 292.2) }),
    ...links,
    ...inShape({
      BtnSetting: at('Symbol59_1', 735.5, 426.3),
      BtnInstruction: at('Symbol19', 736.2, 429.9, { turn: -3.7, pivot: [0.1, 0.1] }),
      BtnCredit: at('Symbol22copy4', 737.5, 429.6, { turn: -8.5, pivot: [0.1, 0.1] }),
      BtnSound: at('Mc_SoundClipcopy', 734.5, 430.8),
    }),
    fullScreenBtn_1: at('Symbol19copy', 190.3, 38.1),
    BtnAndroid: at('Symbol12copy5', 177.6, 37.2),
    ...guests,
    ...inShape(
      {
        stars: at('starwin', 597.8, 103.2, { scale: 1.39 }),
        logo: at('rhyu65u', 352.3, 67.5, { scale: 0.543 }),
        animbaby: ninu,
      },
      between,
    ),
    oven: at('ovendoor', 80.9, 245.2, { scale: 0.967, pivot: [0.2, 0.3], show: 0 }),
    kitchen: at('welcodsgme'),
  },
  { frames: 1 },
);

/** It pulses: the unseen rim keeps a finger at its edge on it until that is lifted. */
holder(
  'Symbol18',
  at('Bitmap51', -80.7, -76.9, { scale: 0.551 }),
  drawing(0, 0, { path: oval(0, 0, 88), fill: unseen }),
);
clip('Symbol59_1', { face: at('dddddddd', -52.8, -41.2, { scale: [0.506, 0.502] }) });
holder('Symbol19', at('fffffff', -46.1, -39, { scale: [0.352, 0.349] }));
holder('Symbol22copy4', at('FULLBUTTON_01', -3.5, -1.3, { scale: [1.017, 1.026], skew: [4.9, 5], pivot: [-0.1, 0.1] }));
holder(
  'Mc_SoundClipcopy',
  at('Symbol1', -0.1, 3.2, { scale: 0.9, as: 's1' }),
  at('Symbol4', -0.1, 3.2, { scale: 0.9, as: 's2' }),
);
holder('Symbol4', at('Bitmap10', -27.5, -31.1), at('uiui', -49.5, -47, { scale: [0.446, 0.439] }));

/** The stars rock a quarter turn to and fro. */
clip(
  'starwin',
  {
    ring: at('starring', -1.6, 0.1, { scale: 0.489, turn: 90, move: { 29: { turn: 90, dx: -0.1, dy: 0.1 }, 59: {} } }),
  },
  { frames: 60 },
);
holder('starring', at('Bitmap31', -50.9, -48.7, { scale: 0.503 }));

// The credits button: a pink sweet with the letter i, glowing a little, made like the buttons beside it.
holder(
  'FULLBUTTON_01',
  at('PLAYICON', 0, -3),
  at('HIGHLIGHT', 0, -1.4),
  at('BUTTON_01SHAP'),
  at('WHITEBODDER', 0, 1, { scale: 0.95, shadow: { colour: 'rgba(178,42,180,0.6)', blur: 8 } }),
);
shape('WHITEBODDER', { path: oval(0, 0, 33.5, 32), fill: '#C04595' });
shape(
  'BUTTON_01SHAP',
  { path: oval(0, -2, 31, 29), fill: downwards(-30, 28, '#FF7FFF', '#FB54C1'), stroke: '#C04595', width: 1.2 },
  { path: oval(0, -2, 26, 24.3), fill: '#fff4e2', stroke: '#C04595', width: 1 },
  { path: oval(0, -2, 22.5, 21), fill: downwards(-23, 19, '#FFB4FF', '#FB54C1'), stroke: '#C04595', width: 1 },
);
const letter = `${oval(0, -9, 4.2)}M-4 -1.5Q-4 -3 -2.5 -3H2.5Q4 -3 4 -1.5V12Q4 14 2.5 14H-2.5Q-4 14 -4 12Z`;
shape('PLAYICON', { path: letter, stroke: '#C04595', width: 3 }, { path: letter, fill: '#FFFFFF' });
shape('HIGHLIGHT', {
  path: 'M-19 -5C-17 -16 -8 -20 0 -20C8 -20 17 -16 19 -5C10 -10 -10 -10 -19 -5Z',
  fill: downwards(-20, -5, 'rgba(255,255,255,0.8)', 'rgba(255,255,255,0.078)'),
});
