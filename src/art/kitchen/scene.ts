/** The kitchen: oven, worktable and fridge, and the places where something is taken or put down. */
import { at, box, clip, drawing, inShape, unseen, zone } from '../../library/clips.ts';
import { behind } from '../ninu/beside.ts';
import { links } from '../screens/corner.ts';
import { bowl, lies, ninu, table } from './worktable.ts';

/** A shadow in the cupboard, which stays shut. */
const shade = (x: number, y: number) => at('_253', x, y, { scale: [1.014, 1], skew: [60, 69.7] });
const door = { show: 0 } as const;

clip(
  'Level3',
  {
    ...inShape({
      Dspoon: at('Dragobjectspoon', 1053.3, 157),
      Dbrush: at('brushmouseover', 1129.2, 221.5),
      Dbaby: at('NI_p2', 1260.1, 44.2, { scale: 0.7, pivot: [0.1, 0], mask: 'behindTable' }),
      Dobject: at('Dragobject_st2', 1099.8, 58.4, { scale: 1.656 }),
      bighand: at('Symbol17', 1049.2, -21.6),
    }),
    hand: at('Step2hand', 969.5, -85.1, { scale: 1.5 }),
    hint: at('hintbubblennu2', 1121.7, -59.1, { mirror: true }),
    ...links,

    // On the plate: whoever puts butter or brush there means the dish beside it.
    butterhit: zone(116.3, 403.4, 234.5, 478.8),
    // The whole oven
    ovenhit: zone(0, 172, 184, 318),
    // The four places of the panel
    hitObj4: zone(677.2, 349.2, 780.4, 432.5),
    hitObj3: zone(674.2, 261.5, 777.4, 344.8),
    hitObj2: zone(675.7, 185.4, 778.9, 268.7),
    hitObj1: zone(678.8, 99.4, 782, 182.7),
    dropsheet: zone(231.1, 385.7, 472.5, 489),
    // At the table, and at the oven: at all heights, as behind the table she is carried only across
    dropninu1: drawing(0, 0, { path: box(312, 0, 488, 480), fill: unseen }),
    dropninu2: drawing(0, 0, { path: box(0, 0, 264.6, 480), fill: unseen }),
    // As large as a child's finger on a small phone: of two that overlap the key counts that is due.
    offhit: zone(60, 300, 190, 395),
    onhit: zone(40, 313, 123, 395),
    zerohit: zone(60, 280, 190, 341),
    sixhit: zone(104, 239, 190, 305),
    onehit: zone(40, 165, 190, 262),

    timer: at('TIMER_ZOOM', 163.3, 245.6, { scale: 0.95 }),
    panel: at('iconbox', 732, 266.2, { scale: 0.793, pivot: [1.3, 0.7] }),
    ...inShape({
      bowl1: bowl,
      drag_spoon: at('spooncopy', 546.5, 465, { scale: 0.9, mirror: true, ...lies }),
      bowl: at('Mc_bowl', 546.8, 416.9, { scale: 0.853, pivot: [-0.1, 2.9] }),
      drag_gloves: at('gloves', 640.9, 355),
      // Beside the plate, so that it stands before nothing.
      butter: at('buttercopy', 62, 449.9, { scale: 0.992 }),
    }),
    // On tablets, where both are wider, it makes room for the baking sheet.
    ...inShape({ plate: at('Miniquinces', 167.9, 406.9, { scale: 0.812 }) }, 228),
    ...inShape({
      sheet: at('bakingsheetcopy', 350.7, 417.5, { scale: 0.9 }),
      clock: at('newwatch_nwatch', 84.5, 242.4, { scale: 1.588 }),
    }),
    table1: table,
    ...inShape({ ninu1: ninu }),
    // About the middle of the baking sheet in her hands: from there it goes into the oven.
    ...inShape({ ninu2: at('Mc_Babystndstep6', 238.4, 275.9, { scale: 0.63, pivot: [0.1, 0] }) }, 201),

    ovendoor: at('ovendoor', 86.4, 245.4, { scale: 0.95 }),
    ovenbutton: at('timer', 165.3, 245.6, { scale: 0.95 }),
    ovensheet: at('bakingsheetcopy2', 82.1, 246.7, { scale: 0.409, stretches: false }),
    oven: at('_295', 0, 172, { scale: 0.864 }),
    fridge: at('Freez', 727.5, 240.4),
    cupboardRight: at('_306', 533.3, 48.7, { scale: [1.005, 1], mirror: true }),
    cupboardLeft: at('_306', 376.6, 48.7),
    shelfRight: at('selfdoo', 332.6, 101.1, { scale: [1.005, 1], mirror: true, ...door }),
    shelfLeft: at('selfdoo', 260, 101.1, door),
    boardShade: shade(258.3, 67.8),
    tray: at('servestry', 332.5, 106.3),
    trayShade: shade(333.3, 67.4),
    board: at('ctingboard', 252.4, 104, { scale: 0.81 }),
    bars: drawing(0, 0, { path: [295.3, 374.7, 453.8].map(x => box(x, 49.3, 2, 102.9)).join(''), fill: '#8fb3a0' }),
    room: at('kichan'),
  },
  { masks: { behindTable: behind(table) } },
);
