/** The counter: the kitchen after the baking, with fruit in the fridge and a tray to lay. */
import { at, box, clip, downwards, drawing, holder, inShape, middle, unseen, zone } from '../../library/clips.ts';
import { lies } from '../kitchen/worktable.ts';
import { behind } from '../ninu/beside.ts';
import { links } from '../screens/corner.ts';
import { board, ninu, plate, table, wand } from './places.ts';

const door = at('selfdoo', 260, 100.7);
const glass = zone(588, 378, 655, 460);
const mirrored = { scale: [1.005, 1], mirror: true } as const;

clip(
  'Level4',
  {
    ...inShape({
      bighand: at('Symbol17', 1085.7, 204.8),
      spare: at('Babystnd_p', 1567.1, 253.8, { scale: 0.752, mirror: true }),
      Dbaby: at('NI_step7', 1360.1, 170, { scale: 0.95, mask: 'behindTable' }),
      Dobject: at('Dragobject_st2', 1062.9, 84.5, { scale: 1.32 }),
    }),
    hand: at('Step3hand', 1135.7, 100, { scale: 1.5 }),
    ...links,
    fullScreenBtn_1: at('Symbol19copy', 190.3, 35),
    BtnApple: at('Symbol25copy5', 298.1, 37.2),
    BtnAmazon: at('Symbol23copy7', 238.3, 37.2),
    BtnAndroid: at('Symbol12copy5', 177.6, 37.2),
    hint: at('hintbubblestep7', 938.1, -65.9, { scale: 1.1, mirror: true }),

    hitglass: glass,
    // All of the fridge that is seen
    hitfridgedoor: zone(646, 81, 800, 335),
    // Up to where her head is, as she may be dragged by it: all along the counter, but not where she stood at the fridge
    dropninu1: drawing(0, 0, { path: 'M0 80H430V385H610V80H800V480H0Z', fill: unseen }),
    // At the fridge
    dropninu2: zone(436, 80, 800, 480),

    // All that lies before Ninu stays together with her hands.
    ...inShape(
      {
        // On the tray
        kabab: wand,
        chilli1: at('chillybowl', 291.7, 445.3, { scale: [1.612, 1.674] }),
        plate1: at('Miniquinces', 350.7, 421.3, { scale: 0.67 }),
        glass1: at('glass', 417.4, 394, { scale: 0.884 }),
        tray: at('FinalTry', 361.2, 442.8, { scale: 0.884 }),

        fruitpiece: at('Symbol88', 363.2, 411.6, { pivot: [0.9, -0.7] }),
        cuttingboard: board,
      },
      ninu.x,
    ),
    ...inShape({
      fruitplate: plate,
      drag_stick: at('Woodskewer', 568.7, 465.6, { scale: 0.951, ...lies }),
    }),
    // The glass beside the jug stays in its area.
    ...inShape({ water: at('water_animation', 671.7, 408.4, { scale: 1.522 }) }, glass.x),
    // On tablets, where both are wider, it makes room for the board.
    ...inShape({ plate: at('Miniquinces', 182.5, 408.3, { scale: 0.82 }) }, 252),
    ...inShape({ drag_cutter: at('Mc_Heartshapecuttercopy', 220.6, 455, { scale: 0.543, ...lies }) }),
    table1: table,
    ...inShape({
      ninu1: ninu,
      ninu2: at('Mc_Babystndstep6L', 501.3, 284.8, { scale: 0.655, mirror: true }),
    }),

    shelf2: { ...door, x: 332.6, how: mirrored },
    shelf1: door,
    fridge: at('Freez', 723.9, 256.2, { scale: 0.951 }),
    shelf2_1: { ...door, x: 491.2, how: mirrored },
    shelf1_1: { ...door, x: 418.6 },
    ovendoor: at('ovendoor', 94.3, 246.9, { scale: 0.903, show: 0 }),
    ovenbutton: at('timer', 167.4, 247.1, { scale: 0.903 }),
    ovensheet: at('bakingsheetcopy2', 91.1, 248.2, { scale: 0.389 }),
    oven: at('_295', 10.3, 177.1, { scale: 0.83 }),
    ...inShape({ drag_tray: at('servestry', 327, 95, { scale: 0.951 }) }),
    shelf: drawing(0, 0, { path: box(298, 104, 73, 5), fill: downwards(104, 109, '#f0d3a8', '#cfa26c') }),
    ...inShape({ drag_cuttingboard: at('ctingboard', 257.7, 111, { scale: 0.77 }) }),
    hinge: at('SASVcopy2', 457.1, 117.5, { scale: 0.77, skew: [123.4, -56.5] }),
    bars: drawing(0, 0, { path: [296, 387, 462].map(x => box(x - 1, 49.3, 2, 98)).join(''), fill: '#8fb3a0' }),
    room: at('kichan'),
  },
  { masks: { behindTable: behind(table) } },
);

/** The tray that is laid. */
holder('FinalTry', at('_274', -125, -61, { scale: 1.293 }), middle('_253', 8, 17, { scale: [4.7, 2.5] }));
/** Two hinges behind the doors, never seen. */
const strip = (y: number) => ({ path: `M-17 ${y}h34v5h-34Z`, fill: downwards(y, y + 5, '#cfe2d2', '#9fbfa9') });
holder('SASVcopy2', drawing(0, 0, strip(-9), strip(4)));
/** She stays outside the stage, never seen. */
holder('Babystnd_p', at('Babystndstp5normalfuirt'));
