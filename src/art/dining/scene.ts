/** The dining room: the table with its chair, who comes to it, and what is on it. */
import { at, clip, drawing, holder, inShape, middle, unseen } from '../../library/clips.ts';
import { SEAT } from '../pets/pogo-flights.ts';
import { links } from '../screens/corner.ts';

holder('FinalTrycopycxzdf', at('rtyy', -123.7, -61.4, { scale: 0.866 }), middle('_253', 8, 17, { scale: [4.7, 2.5] }));
holder('chair', at('_357', -84, -109));
holder('table32', at('_338', -73, -67, { scale: 0.631 }), at('_253', -68, -13, { scale: [2.067, 1.795] }));
holder('ball1', at('_356', -38, -36, { scale: 0.827 }), at('_66', -28, 23, { scale: [0.266, 0.346] }));

const tray = at('FinalTrycopycxzdf', 401.3, 433.9, { scale: 0.821, pivot: [0.1, 5] });

clip('Level5', {
  ...inShape({
    Dbaby: at('NI_p3', 1276.1, 87.3, { scale: 0.64, pivot: [0.1, 2.1] }),
    Dobject: at('Dragobject_st3', 974.9, 208.6),
  }),
  hand: at('Step4hand', 1135.7, 100, { scale: 1.5 }),
  ...inShape({ bighand: at('Symbol17', 1085.3, 242.5) }),
  ...links,
  hint: at('hintbubblennu3', 938.1, -65.9, { scale: 1.1, mirror: true }),
  fullScreenBtn_1: at('Symbol19copy', 190.3, 35),
  // Her chair, up to where her head is, as she may be dragged by it; and the table, for her tray
  dropninu1: drawing(0, 0, { path: 'M302 80H504V420H664V480H152V376H302Z', fill: unseen }),

  // About its left edge: on a tablet it would cover the tray.
  ...inShape({ basket: at('basket', 582.1, 431.2, { scale: 0.95 }) }, 527),
  ...inShape({ bunny: at('Mc_Rabbit2', 538.4, 348.2, { scale: 0.625, pivot: [0, 0.1] }) }),
  ...inShape(
    {
      drag_kabab: at('fruitstickdropcopy', 452.4, 431.4, { scale: [0.634, 0.712], skew: [-99.1, -109.8] }),
      drag_chilli: at('chillybowl', 328.2, 433.1, { scale: [1.576, 1.637] }),
      drag_mini: at('Miniquincesste4', 391.5, 413.9, { scale: 0.622, pivot: [0, 0.1] }),
      water: at('glass', 453.4, 388.6, { scale: 0.821 }),
      tray,
    },
    tray.x,
  ),
  ...inShape({ bird: at('Mc_parrot', 233.8, 348.8, { scale: 0.775, mirror: true }) }, SEAT.x),
  table: at('table32', 404.6, 499.4, { scale: [3.466, 1.844] }),

  ...inShape({
    ninu2: at('Mc_NIstanding7', 403.1, 340, { scale: 0.726 }),
    mom2: at('Mc_momstep4table', 156.3, 194.8, { scale: 1.128, pivot: [0.4, 0.4] }),
    mom1: at('Mc_momstep4table', 240.9, 201.3, { scale: 1.208, pivot: [0.4, 0.4] }),
    chair: at('chair', 400.8, 376.6, { scale: 0.766 }),
    ball: at('ball1', 95.2, 341.1, { scale: 0.855 }),
    ninu1: at('Mc_NIstanding7', 560.9, 252.3, { scale: 0.632, pivot: [0.1, 0] }),
  }),
  room: at('stp8', -3, 0, { scale: [1.155, 1.039] }),
});
