/** Level 2 begins in front of the shop: the car comes, and the arrow leads inside. */
import { at, clip, holder, picker } from '../../library/clips.ts';
import { words } from '../../library/words.ts';
import { bubble, CLOUD, cloud } from '../guides/wish.ts';
import { links } from '../screens/corner.ts';

clip(
  'Level2',
  {
    Dobject: at('Dragobject_st1', 922.9, -125.5, { scale: 1.44 }),
    Dbaby: at('NI_p', 1280.9, -32, { scale: 0.595 }),
    bighand: at('Symbol17', 1209.3, 172.9),
    hand: at('Step1hand', 1135.7, 100, { scale: 1.5 }),
    BtnAndroid: at('Symbol12copy5', 177.6, 37.2),
    BtnAmazon: at('Symbol23copy7', 238.3, 37.2),
    BtnApple: at('Symbol25copy5', 298.1, 37.2),
    ...links,
    dropninu1: at('hit', 240.9, 405.6, { scale: [0.387, 0.319] }),
    hitdoor: at('hit', 423.7, 387, { scale: [0.348, 0.52] }),
    hint: at('hintbubblennu1', 862.1, -65.9, { scale: 0.88 }),
    car: at('carin', 609.5, 365.5, { scale: 0.878 }),
    btnIcon: at('bathroombtncopy', 448.3, 319.6, { scale: 0.634, skew: [-152, 28] }),
    outninu1: at('Mc_Babystndstep5copy2', 262, 378.6, { scale: 0.344, mirror: true }),
    granny1: at('Mc_Grandmastandingins4', 334, 331.1, { scale: 0.545, mirror: true }),
    street: at('Untitled7', -1721, -28),
  },
  { frames: 1 },
);

/** The arrow breathes. */
clip(
  'bathroombtncopy',
  { arrow: at('batharrowcopy', 0, 0, { move: { 14: { scale: 1.12 }, 30: {} } }) },
  { frames: 31 },
);
/** It hangs upside down here, and is turned over where it stands. */
const caption = { size: 13.5, scale: [1, -1] } as const;
holder(
  'batharrowcopy',
  words('Go Inside', -9, 3, { ...caption, ink: '#fffdf7' }),
  words('Go Inside', -9, 1.1, { ...caption, ink: 'rgba(40,80,30,0.4)' }),
  at('_246', -52, -31, { scale: 0.51 }),
);

bubble('hintbubblennu1', 'Mc_hintbubblennu1');
clip(
  'Mc_hintbubblennu1',
  {
    ninu: at('Babystndstp5normal', 480, -154, { scale: 0.2, mirror: true, show: 0, on: '1', mask: 'cloud' }),
    granny: at('Mc_Gmnormal', 434, -154, { scale: 0.24, show: 0, on: '1', mask: 'cloud' }),
    cloud,
  },
  { frames: 15, labels: { blank: 0, h_carninu: 1 }, stops: [0], masks: { cloud: CLOUD } },
);

/** The hand with its fingertip on a point of the stage, pointing there: 0 is right, 90 down, 180 left. */
function points(x: number, y: number, towards: number) {
  const mirrored = towards >= 90;
  const [size, long] = [0.63, 39.1];
  const angle = (towards * Math.PI) / 180;
  return at(
    'handCursor',
    (x - 1135.7) / 1.5 - size * long * Math.cos(angle),
    (y - 100) / 1.5 - size * long * Math.sin(angle),
    {
      scale: [size, 0.634],
      skew: [mirrored ? towards - 180 : towards, towards],
    },
  );
}
picker('Step1hand', 19, {
  0: points(1179, 96, 0),
  // the car's door, and the place beside it
  1: points(403, 381, 180),
  2: points(228, 427, 45),
});
