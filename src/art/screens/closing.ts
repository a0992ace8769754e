/** The end of the day: Mummy eats what Ninu has cooked, both rejoice, and the family says "Well done!" */
import { at, clip, drawing, inShape, middle, oval, stateClip, swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { figure, pose } from '../../library/pose.ts';
import { stop } from '../../library/sounding.ts';
import { clasped, eager } from '../dining/looks.ts';
import { thanks } from '../dining/talks.ts';
import { edge } from '../edge.ts';
import { HEART, leftTo, mother, rightTo } from '../family/mother.ts';
import { joy } from '../family/mother-eyes.ts';
import { glad } from '../ninu/eyes.ts';
import { front } from '../ninu/front.ts';
import { links } from './corner.ts';

clip('Symbol26', { face: middle('Bitmap4', 0, 0, { scale: 0.5 }) }, { frames: 4 });

const quiche = (x: number, y: number) => at('breadcopy23', x, y, { scale: 0.632, pivot: [0.1, 0] });

const tray = at('FinalTry', 394.6, 434.1, { scale: 0.821, pivot: [0, 5] });

clip('YouWin', {
  ...links,
  ...inShape(
    {
      quiche1: quiche(358.2, 413.2),
      quiche3: quiche(413.6, 412.5),
      quiche2: quiche(385.9, 403.9),
      kabab: at('fruitstickdropcopy', 445.8, 431.7, { scale: [0.634, 0.712], skew: [-99.1, -109.8], shadow: edge(1) }),
      chillies: at('chillybowl', 321.5, 433.4, { scale: [1.576, 1.637] }),
      dish: at('dish', 384.7, 416.6, { scale: 1.129, skew: [0, 1.6], pivot: [-0.1, 0], shadow: edge(3) }),
      water: at('glass', 446.7, 388.8, { scale: 0.821 }),
      tray,
      bird: at('normaltodog', 243.4, 348, { scale: 0.775, mirror: true, pivot: [10.9, -14.5] }),
    },
    tray.x,
  ),
  table: at('table32', 409.3, 499.3, { scale: [3.466, 1.844] }),
  // About the same line: they hug.
  ...inShape(
    {
      animbaby: at('Mc_NIuwin', 396.4, 340.3, { scale: 0.726 }),
      animmom: at('Mc_momuwin', 237.1, 191.8, { scale: 1.208, pivot: [0.7, 0.7] }),
    },
    tray.x,
  ),
  // So that on tablets, where it is wider, its rim stays on the stage.
  ...inShape({ BtnPlayAgain: at('Symbol16', 747.9, 425.2) }, 786),
  ...inShape({ title: at('you_winNew', 464, 75, { scale: 0.457 }) }),
  room: at('stp8', -3, 0, { scale: [1.155, 1.039] }),
});
clip('Symbol16', { face: at('Symbol26') });

/** Her mother's hand comes round from behind her hair, which hides the wrist, and stays on her shoulder. */
const hand = 'her hand on Ninu' as ClipName;
clip(
  hand,
  {
    hand: at('mh2', 0, 0, {
      scale: [1.2, 1.05],
      turn: 112,
      pivot: [0.4, 24.2],
      show: 3,
      move: { 0: { dx: 22, dy: -34 }, 3: { dx: 22, dy: -34 }, 7: { ease: 1 } },
    }),
  },
  { stops: [7] },
);
/** She laughs in her mother's arms. */
pose('NI_Laughwincopy', front, clasped, {
  frames: 11,
  add: { mummy: at(hand, -71, 27, { with: 'body', below: 'face' }) },
  show: { eyes: swap(glad), mouth: 7 },
  rest: { head: { turn: -9 } },
  move: { head: { 5: { dy: -2, turn: -1 }, 10: {} }, body: { 5: { dy: -2 }, 10: {} } },
});

stateClip(
  'Mc_NIuwin',
  {
    // She holds still, only her eyes blink: does Mummy like it?
    'laugh bag': at(eager, -2.4, -55.5, { pivot: [0, -0.3], as: 'inbaby', show: 0 }),
    thanks: 'NI_icookthankscopy',
    laugh: 'NI_Laughwincopy',
  },
  {
    at: { x: -2.4, y: -55.5, pivot: [0, -0.3] },
    under: { shadow: at('shdw', -0.4, 183.6, { scale: 2.032 }) },
    enter: { 'laugh bag': () => stop('laughSND') },
  },
);
/** Her words stand below the title. */
const thankYou = at('texbnnu7', 151, 29, { scale: 0.85, mirror: true, show: 3 });
pose('NI_icookthankscopy', front, ...thanks(thankYou));

const bent = { dx: 27, dy: 3 };
/** She bends down to Ninu, lays her cheek on her hair, and rocks her. */
const hugs = figure(mother, {
  frames: 28,
  add: {
    heart1: at('Heart001', 4, -40, { scale: 0.5, mirror: true, on: '6-27' }),
    heart2: at('Heart001', 150, -52, { scale: 0.6, turn: 10, on: '6-27' }),
  },
  show: { mouth: 2, eyes: swap(joy) },
  move: {
    legs: { 6: { turn: 9, dx: 13 } },
    body: {
      6: { ...bent, turn: 23 },
      11: { ...bent, turn: 23.4, dy: 1 },
      17: { ...bent, turn: 24.5 },
      22: { ...bent, turn: 23.8, dy: 1 },
      27: { ...bent, turn: 23 },
    },
    head: { 0: { turn: 5 }, 6: { turn: 8 } },
    ...leftTo({ 0: HEART, 6: [70, 75] }),
    ...rightTo({ 0: null, 6: [90, 40] }),
  },
  scripts: { 27: clip => clip.playFrom(6) },
});

stateClip(
  'Mc_momuwin',
  {
    eat: at('Mom_eatcopy', -2.4, 0, { as: 'inmom' }),
    tasty: 'Mom_D2copy3',
    lookninu: 'Mom_normallookninucopy',
    laugh: hugs,
  },
  {
    at: { x: -2.4, y: 0 },
    under: { shadow: drawing(2.4, 239.6, { path: oval(0, 0, 41, 11), fill: 'rgba(0,0,0,0.302)' }) },
  },
);
