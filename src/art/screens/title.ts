/** The title: Ninu at her worktable, the logo, Play, and the settings that fold out. */
import { at, clip, downwards, holder, middle, oval, shape } from '../../library/clips.ts';
import { links } from './corner.ts';

const shade = (x: number, y: number, scale: number | readonly [number, number]) => middle('_66', x, y, { scale });

/** Pogo and the rabbit watch her, and what goes into the bowl lies ready. */
const guests = {
  pogo: at('parrotnormal', 128, 412, { scale: 0.62, mirror: true }),
  pogoShade: shade(120, 437, [0.34, 0.32]),
  rabbit: at('Mc_rabbit_lookninu', 612, 398, { scale: 0.62 }),
  rabbitShade: shade(618, 446, [0.5, 0.45]),
  egg1: middle('_255', 420, 437, { scale: 0.72, turn: -10 }),
  egg2: middle('_255', 454, 444, { scale: 0.72, turn: 74 }),
  butter: middle('Bitmap17', 502, 417, { scale: 0.56 }),
  eggShade: shade(464, 452, [0.62, 0.5]),
  corn: middle('HJYJ', 48, 408, { scale: 0.5, turn: -4 }),
  cornShade: shade(50, 456, [0.42, 0.4]),
};

clip(
  'Welcome',
  {
    BtnPlay: at('Symbol18', 502.6, 292.2),
    ...links,
    BtnSetting: at('Symbol59_1', 735.5, 426.3),
    BtnInstruction: at('Symbol19', 736.2, 429.9, { turn: -3.7, pivot: [0.1, 0.1] }),
    BtnCredit: at('Symbol22copy4', 737.5, 429.6, { turn: -8.5, pivot: [0.1, 0.1] }),
    BtnSound: at('Mc_SoundClipcopy', 734.5, 430.8),
    fullScreenBtn_1: at('Symbol19copy', 190.3, 38.1),
    BtnAndroid: at('Symbol12copy5', 177.6, 37.2),
    ...guests,
    stars: at('starwin', 597.8, 103.2, { scale: 1.39 }),
    logo: at('rhyu65u', 352.3, 67.5, { scale: 0.543 }),
    animbaby: at('Mc_NIstanding6copy', 245.2, 304.6, { scale: 0.967 }),
    oven: at('ovendoor', 80.9, 245.2, { scale: 0.967, pivot: [0.2, 0.3], show: 0 }),
    kitchen: at('welcodsgme'),
  },
  { frames: 1 },
);

holder('Symbol18', at('Bitmap51', -80.7, -76.9, { scale: 0.551 }));
clip('Symbol59_1', { face: at('dddddddd', -52.8, -41.2, { scale: [0.506, 0.502] }) }, { height: 99 });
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

// The credits button: a pink sweet with the letter i, glowing a little.
holder(
  'FULLBUTTON_01',
  at('HIGHLIGHT', 0.5, -1.4),
  at('PLAYICON', 2.1, 0.3),
  at('BUTTON_01SHAP'),
  at('WHITEBODDER', 0, 0, { scale: 0.95, shadow: { colour: '#B22AB4', blur: 15 } }),
);
shape('WHITEBODDER', { path: oval(0, 0, 33.5, 31), fill: '#fffdf7' });
shape(
  'BUTTON_01SHAP',
  { path: oval(0, 0, 29, 26.5), fill: '#C04595' },
  { path: oval(0, -0.5, 27.5, 25.5), fill: '#FB54C1' },
  { path: oval(0, -0.5, 25.5, 23.5), fill: '#FF7FFF' },
  { path: oval(0, 0, 23, 21.5), fill: '#FFB4FF' },
);
const shine = (y: number, radius: number) =>
  ({
    from: [0, y, 0],
    to: [0, y, radius],
    stops: [
      [0.125, '#FFFFFF'],
      [1, '#EF97B7'],
    ],
  }) as const;
const outline = { stroke: '#F22D6E', width: 0.3 };
shape(
  'PLAYICON',
  { path: oval(-2, -10.5, 5.5), fill: shine(-10.5, 12), ...outline },
  {
    path: 'M-7.5 0Q-7.5 -3 -4.5 -3H0.5Q3.5 -3 3.5 0V14Q3.5 17 0.5 17H-4.5Q-7.5 17 -7.5 14Z',
    fill: shine(7, 26),
    ...outline,
  },
);
shape('HIGHLIGHT', {
  path: 'M-25 -6C-22 -18 -10 -22 0 -22C10 -22 22 -18 25 -6C14 -12 -14 -12 -25 -6Z',
  fill: downwards(-22, -6, 'rgba(255,255,255,0.8)', 'rgba(255,255,255,0.078)'),
});
