/** The shop: arriving in front of it, its floor, the till, and back at the car. A growing circle leads from one to the next. */
import {
  type At,
  at,
  but,
  clip,
  holder,
  inShape,
  inside,
  middle,
  on,
  oval,
  type Window,
  zone,
} from '../../library/clips.ts';
import { itself, type Move, span, still } from '../../library/place.ts';
import { car } from '../family/car-states.ts';
import { links } from '../screens/corner.ts';

holder('bg1', at('Untitled7', -1271.5, -285.2));
/** The book lies on its origin. */
holder('centertbl', at('_116', -54, -16), middle('_66', 2, 65, { scale: [0.44, 0.42] }));

/** As it will stand there when it comes to life: nothing may jump then. */
const awaits = (thing: At) => but(thing, { show: still });
/** The figures at the till come to life when the circle has reached its size. */
const atTill = { 16: still, 30: itself };

const table = at('centertbl', 353.9, 302);
const book = { scale: [0.594, 0.431], skew: [-27.1, 0], stretches: false } as const;
const { shopNinu, shopGranny } = inShape({
  shopNinu: at('Mc_NIstanding5', 481.2, 301.3, { scale: 0.544 }),
  shopGranny: at('Mc_Grandmastandingins4', 247, 238, { scale: 0.816, mirror: true }),
});
// The bag hangs from the trolley, and Ninu comes to stand behind it.
const { trolly, bag, frontNinu } = inShape(
  {
    trolly: at('trolleycopy', 222, 390, { scale: 0.9 }),
    bag: at('monybag', 165, 382, { scale: [0.54, 0.74], mirror: true }),
    frontNinu: at('Mc_NIstanding5', 235.4, 301.3, { scale: 0.544 }),
  },
  235.4,
);

/** Off to the till: everything at the trolley comes a little towards us first. */
const forward = (way: Move) => ({ move: { 15: {}, 21: { ...way, ease: 1 } } });

// The grandmother has her hand on the trolley.
const { homeGranny, homeNinu, homeTrolley } = inShape(
  {
    homeGranny: at('Mc_Grandmastandingins4', 176, 292, { scale: 0.56, mirror: true }),
    homeNinu: at('Mc_NIstanding5copy', 236, 326, { scale: 0.358 }),
    homeTrolley: at('trolleycounetr', 90, 372, { scale: 0.62, mirror: true }),
  },
  236,
);

/** A room's picture, and its mirror image where it ends. They overlap by a unit, or a light line could part them. */
const room = (picture: 'Stp01' | 'Stp001') => [at(picture), at(picture, 1399, 0, { mirror: true })] as const;
const [shop, shopEnd] = room('Stp01');
const [till, tillEnd] = room('Stp001');

/** The next place is seen through a growing circle, the last one around it. */
const [INTO, ON, OUT] = ['1-14', '16-29', '31-44'] as const;
const circle = (frames: string, y: number): Window => {
  const [first, last] = span(frames);
  return {
    path: { [frames]: oval(0, 0, 1) },
    whole: true,
    move: { [first]: { x: 369, y, scale: 7.9, jump: true }, [last]: { x: 352.9, y: 281.4, scale: 467.6 } },
  };
};

clip(
  'Level2',
  {
    ...inShape({
      Dbaby: at('NI_p', 1280.9, -32, { scale: 0.68 }),
      Dobject: at('Dragobject_st1', 922.9, -125.5, { scale: 1.44 }),
      bighand: at('Symbol17', 1209.3, 172.9),
    }),
    hand: at('Step1hand', 1135.7, 100, { scale: 1.5 }),
    BtnApple: at('Symbol25copy5', 298.1, 37.2),
    BtnAmazon: at('Symbol23copy7', 238.3, 37.2),
    BtnAndroid: at('Symbol12copy5', 177.6, 37.2),
    ...links,

    // Beside the car, and its whole door with the window
    ...on('0', {
      dropninu1: zone(168.8, 331.4, 313, 479.9),
      hitdoor: zone(358.9, 266, 488.6, 508),
    }),
    ...on('15', {
      hit_book: at('Symbol8', 356.7, 287),
      hitfruit: zone(268, 88, 442, 335, 'hitcopy5'),
      hitfood: zone(455.2, 96.3, 562.1, 304, 'hitcopy3'),
      hitdairy: zone(140.8, 74, 258.5, 328, 'hitcopy4'),
      hitutensil: zone(44.3, 83.3, 136, 320.8, 'hitcopy6'),
      // Also the floor behind the trolley
      dropfrontninu: zone(143.2, 234.3, 297.1, 508, 'hitcopy7'),
      // Any wider, a finger in the middle of the apples would mean the trolley, too.
      zoomtrollyhit2: zone(30, 236, 188, 467, 'hitcopy8'),
      droppetfoodninu: zone(503.2, 198.3, 603.1, 352, 'hitcopy11'),
      dropfoodninu: zone(379.2, 176.3, 479.1, 330, 'hitcopy12'),
      dropdairyninu: zone(216.2, 158.3, 316.1, 312, 'hitcopy10'),
      droputensilninu: zone(86.2, 217.7, 186.1, 371.4, 'hitcopy9'),
    }),
    ...on('45', { hitdoor1: zone(492.3, 264, 622, 506, 'hitcopy13') }),
    hint: at('hintbubblennu1', 862.1, -65.9, { scale: 0.88 }),

    ...on('45', {
      car11: car('carincopy', 371.7, 365.5, { mirror: true }),
      outtrolly: homeTrolley,
      outninu: homeNinu,
      granny5: homeGranny,
    }),
    ...inShape({
      btnCounter: at('bathroombtncopy2', 606.1, 133.1, { on: '15-19' }),
      btnOut: at('bathroombtncopy3', 606.1, 133.1, { on: '30-34' }),
    }),

    // Through the circles
    ...inside('out', {
      ...on(OUT, {
        stillHomeTrolley: at('trolleycounetr', homeTrolley.x, homeTrolley.y, { ...homeTrolley.how, show: 1 }),
        stillHomeNinu: awaits(homeNinu),
        stillHomeGranny: awaits(homeGranny),
        stillStreet: at('Untitled7', -1727.8, -45.4),
      }),
    }),
    ...inside('into', {
      ...on(INTO, {
        stillNinu: awaits(shopNinu),
        bag,
        trolly1: at('trolleycopy2', trolly.x, trolly.y, trolly.how),
        stillGranny: awaits(shopGranny),
        drag_book: at('OLASTORYBOOK1', 353.9, 296, book),
        drag_bookw: table,
        stillShopEnd: shopEnd,
        stillShop: shop,
      }),
    }),
    ...inside('on', {
      ...on('16-44', {
        // About a line between her and the card machine: so her hand reaches it
        ...inShape({ lady: at('girl_001copy', 92.8, 320.7, { scale: 0.918, show: atTill }) }, 160),
        ...inShape({
          countertrolly: at('trolleycounetr', 612, 376, { scale: 0.84 }),
          counterninu: at('Mc_Babystndstep5R', 396.1, 288, { scale: 0.522, show: atTill }),
          granny4: at('Mc_Grandmastandingins4', 474, 230, { scale: 0.8, show: atTill }),
        }),
        deskShadow: middle('_66', 194, 427, { scale: [1.38, 0.6] }),
        tillEnd,
        till,
      }),
    }),

    chklist: at('MC_CheckList', 818.5, 287.3, { scale: 0.99, on: '15' }),
    zoomScreen: at('Mc_zoomstall', 277.3, 251, { on: '15' }),
    ...on('15-29', {
      bag_1: but(bag, forward({ x: 144, y: 433, grow: 1.11 })),
      trolly: but(trolly, forward({ x: 208, y: 442, scale: 1 })),
    }),
    ninu2: but(shopNinu, { on: '15' }),
    frontninu: but(frontNinu, { on: '15' }),
    // She is there until the circle covers her.
    ...inShape({ granny3: at('Mc_Grandmastandingins4', 470, 238, { scale: 0.816, on: '15-24' }) }),
    granny2: but(shopGranny, { on: '15' }),
    ninu1: but(frontNinu, { ...forward({ x: 222.8, y: 344.1, scale: 0.604 }), on: ON }),
    // Behind the figures that walk past
    ...on('15-29', {
      drag_book2: at('OLASTORYBOOK1copy', 353.9, 296, book),
      drag_bookw_1: table,
    }),
    car: car('carin', 609.5, 365.5, { on: '0-14' }),
    ...inShape({ btnIcon: at('bathroombtncopy', 448.3, 319.6, { on: '0-4' }) }),
    ...on('0-14', {
      ...inShape({
        outninu1: at('Mc_Babystndstep5copy2', 197, 378.6, { scale: 0.344, mirror: true }),
        ninu1_1: at('Mc_Babystndstep5copy', 232.7, 396.8, { scale: 0.304, mirror: true }),
        granny1: at('Mc_Grandmastandingins4', 269, 331.1, { scale: 0.545, mirror: true }),
      }),
      street: at('Untitled7', -1721, -28),
    }),
    ...on('15-29', { shopEnd, shop }),
    home: at('bgpancopy', 1271.7, 239.8, { on: '45' }),
  },
  {
    frames: 46,
    labels: { comein: 1, gameplay: 15, outsidemall: 16, counter: 30, outsidecounter: 31 },
    stops: [0],
    ends: [15, 30, 45],
    masks: { into: circle(INTO, 377.4), on: circle(ON, 257.4), out: circle(OUT, 257.4) },
  },
);

/** It could roll by, but stands still. */
clip('bgpancopy', { street: at('bg1', -1728, 0, { move: { 46: { x: 0 } } }) }, { frames: 47, stops: [0, 46] });
