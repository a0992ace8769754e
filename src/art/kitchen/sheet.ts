/** On the worktable: the baking sheet with its slices, which are buttered and filled there, and the butter. */
import { at, clip, drawing, on, stateClip, unseen } from '../../library/clips.ts';
import { figure, rig } from '../../library/pose.ts';
import { butter, filling, hot, raw, toast, topping } from './bread.ts';
import { PLACES } from './trays.ts';

/** Before she takes her gloves off, the quiches steam no more. */
const cooling = at(figure(rig({ steam: hot }), { stops: [78], move: { steam: { 48: {}, 78: { alpha: 0 } } } }));

/** Two of them lie mirrored; brush and spoon still come from the right, as they are held. */
for (const [name, mirrored] of [
  ['bread', true],
  ['breadcopy9', false],
] as const) {
  stateClip(
    name,
    {
      normal: [...raw],
      applybutter: [at('brushdippingcopy3', mirrored ? -5.8 : 6.4, -51.7, { mirror: !mirrored }), ...raw],
      withbutter: [...butter, ...raw],
      bake: [hot, ...toast()],
      dropmix: [
        at('spoonmixirdropcopy3', mirrored ? -40.5 : 43.2, -49.3, { scale: 0.9, mirror: mirrored }),
        ...toast(),
      ],
      withmix: toast(filling),
      final: [cooling, ...toast(topping)],
    },
    {
      over: { area: at('hit', -2.7, -2.6, { scale: [0.184, 0.115] }) },
      under: { breadglow1: at('Symbol82', 4.1, 2.9, { scale: [0.576, 0.546], visible: false }) },
      without: { breadglow1: ['applybutter', 'withbutter', 'dropmix', 'withmix', 'final'] },
    },
  );
}

clip(
  'bakingsheetcopy',
  {
    ...on('1', {
      brdslice4: at('breadcopy10', ...PLACES[0]),
      brdslice2: at('breadcopy8', ...PLACES[1]),
      brdslice3: at('breadcopy9', ...PLACES[2]),
      brdslice1: at('bread', ...PLACES[3]),
    }),
    area: drawing(0, 0, { path: 'M-125.6 -55.9h251v109.9h-251Z', fill: unseen }, { on: '2' }),
    sheet: at('ttdsdsdsd', 0.5, -0.7, { on: '0-1' }),
  },
  { frames: 3, labels: { empty: 0, withbread: 1, blank: 2 }, stops: [0] },
);

/** The dish: soft butter, and a block on top. */
const area = at('hit', 7.4, -8.3, { scale: [0.281, 0.142], skew: [3.7, 2.4], pivot: [0.4, -0.8] });
const dish = [
  at('Bitmap11', -35, -24),
  at('_248', -36, -25, { scale: [0.495, 0.465], skew: [0, 1.8] }),
  at('_253', -11.8, -5, { scale: [0.878, 0.969], skew: [65.2, 18.3] }),
] as const;
const whole = at('_249', -39.5, -30.7, { scale: [0.498, 0.508], skew: [0, 1.3] });
const aside = at('_249', 31, -31, { scale: [0.28, 0.72], skew: [13.6, 33.5] });
/** The block hops out of the brush's way, and stays there. */
const hops = figure(rig({ block: aside }), {
  stops: [6],
  move: { block: { 0: { x: whole.x, y: whole.y, ...whole.how }, 3: { dx: -30, dy: -24, ease: 1 }, 6: { ease: -1 } } },
});
stateClip('buttercopy', {
  whole: [area, whole, ...dish],
  dipbrush: [area, at('brushdipping', 2.3, -60.3, { mirror: true }), at(hops), ...dish],
  used: [area, at(hops), ...dish],
});
