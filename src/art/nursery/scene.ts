/** The nursery, and the street in front of the house. */
import { at, clip, holder, inShape, on, zone } from '../../library/clips.ts';
import { car } from '../family/car-states.ts';
import { links } from '../screens/corner.ts';

holder('bg1hometomall', at('bgppp', -1275.5, -285.2));

const pogo = (x: number, y: number, scale: number, turn: number, pivot: [number, number]) =>
  at('pdtand', x, y, { scale, turn, mirror: true, pivot });

const ninu2 = at('Mc_Babystanding_Step4', 321.6, 318.9, { scale: 0.609, pivot: [0, 0.1] });

clip(
  'Level1',
  {
    ...inShape({
      bighand: at('Symbol17', 1209.3, 234.5),
      Dbaby: at('NI_p', 910.8, -216, { scale: 0.721, pivot: [0, -0.1] }),
      Dbag: at('monybagcopy2', -327.2, 87.6, { scale: 0.9 }),
      Dtoys: at('MC_All_Toy_P', -554.4, 113.5),
    }),
    hand: at('Step5hand', 1135.7, 100, { scale: 1.5 }),
    ...links,
    // The car's door, with its window
    hitdoor: at('hit', 417.1, 386, { scale: [0.358, 0.49], pivot: [-0.1, 0] }),
    // All of the car, but not the place where Ninu stands: there she may be taken again
    hitcar: zone(355, 240, 700, 460),
    // The whole basket, and the whole rug with the air above it
    droptoys: zone(0, 300, 236, 480),
    dropninu2: zone(245, 230, 580, 488),
    hint: at('hintbubblennu1step5', 862.1, -65.9, { scale: 0.88 }),

    ...on('0', {
      ...inShape({
        hintArrow: at('Symbol52', 450.9, -53.6, { pivot: [0, 25.7] }),
        grandpa1: at('Mc_Grandpains4', 641.4, 290.3, { scale: 1.192 }),
        granny1: at('Mc_Grandmastandingins4', 502.8, 285.7, { scale: 0.914 }),
      }),
      // He flies to Ninu's hand, and from there to the crib behind her.
      ...inShape(
        {
          pogo1: pogo(-99.8, 232.4, 0.446, -3.4, [-0.1, 0]),
          pogo2: pogo(231.7, 315.5, 0.424, -3.4, [-0.1, 0.1]),
        },
        ninu2.x,
      ),
      ...inShape({
        bunny: at('Mc_Rabbit2', 430.6, 394, { scale: 0.494, pivot: [0.1, 0.1] }),
        ninu2,
      }),
      basketFront: at('_408', 4.5, 369.5, { scale: 0.807 }),
      ...inShape({
        doll: at('DOLL', 169.1, 377.4, { scale: 0.608, turn: 28.3, mirror: true, pivot: [-0.1, 0.1] }),
        train: at('ttt', 115.7, 385.4, { scale: 0.81 }),
        ring: at('ring', 133.3, 358.6, { scale: 0.19, skew: [-20.3, -21.7], pivot: [-0.1, 0.3] }),
      }),
      basketBack: at('_409', 25.5, 336.5, { scale: 0.802 }),
      ...inShape({ ninu1: at('Mc_Babystnd34_Step_04', 160.5, 257.6, { scale: 0.511, mirror: true }) }),
      peg: at('Bitmap13', 79, 59),
      ...inShape({
        bag: at('monybagcopy', 82.9, 109, { scale: 0.9 }),
        toys: at('toys', 316.8, 456.5, { scale: 0.753, pivot: [0.4, 0.7] }),
      }),
      ...inShape({ pogo3: pogo(265.2, 173.3, 0.419, 1.3, [-0.1, 0]) }, ninu2.x),
      crib: at('Mc_Crib', 406.7, 253.6, { scale: 0.742 }),
      cupboard: at('MC_cupbord', 721.3, 206.3),
      room: at('stp4', -2, -74, { scale: 1.156 }),
    }),

    ...on('1', {
      ...inShape({
        // Both stand well before the car, so that it passes behind them and a child sees whom to take to its door.
        outninu: at('Mc_Babystndstep5', 250, 406, { scale: 0.38, mirror: true }),
        granny2: at('Mc_Grandmastandingins4', 300, 359, { scale: 0.59, mirror: true }),
      }),
      car: car('carincopy2', 609.5, 350),
      backArea: at('bgpanhometomall', 1199.5, 270.2),
    }),
  },
  { frames: 2, labels: { street: 1 }, stops: [0], ends: [1] },
);

/** It could roll on to the shop, but waits at the house. */
clip(
  'bgpanhometomall',
  { street: at('bg1hometomall', 0, 0, { move: { 46: { x: -1630.4 } } }) },
  { frames: 47, stops: [0, 46] },
);
