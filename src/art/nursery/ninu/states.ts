/** Ninu in the nursery: on the floor, and where she stands at the start of the day. */
import { at, stateClip } from '../../../library/clips.ts';
import { hushesOthers, hushing } from '../../ninu/hush.ts';

/** While she waits with Pogo, taps beside him count, too. */
const onHerHand = at('hit', -116, -11.5, { scale: [0.429, 0.3], as: 'ninuhit' });

/**
 * The keys are what other clips send, such as 'handahed' and 'singsong' from Pogo's flight, so a
 * renamed key must change there too. '#17' is also its place counted from 0: a state put in before
 * it would break that match. An array shows several things at once, here a tap area with the body.
 */
const onTheFloor = {
  normal: 'bodyBabynormal',
  laugh: 'bodyBabylaugh',
  watch: 'bodyBabyhappy',
  tense: 'bodyBabywatchtense',
  sobbing: 'bodyBabysobbing',
  lookdown: 'bodyBabynormallookd',
  clap: 'NI_clapcopy',
  askbunny: 'bodyBabyd1',
  'You both': 'bodyBabyd1copy',
  lookbunny: 'bodyBabynormallookbunny',
  normalparrot: [onHerHand, 'bodyBabynormalwithparrotcopy'],
  tenseparrot: [onHerHand, 'bodyBabynormalwithparrot'],
  think: 'bodyBabythinka',
  handahed: 'bodyBabynormal_wid_Pogo_Look_at',
  singsong: 'bodyBabynormal_wid_Pogo',
  stopsing: 'bodyBaby_Say_No_Pogo',
  askpogo: 'bodyBaby_Say_Youarehungry',
  '#17': 'bodyBaby_Sad_wid_Pogo',
  talktoboth: 'bodyBaby_Say_You_Take_care__',
  withbag: 'bodyBabynorma_Wid_bagcopydgfgf',
  bye: 'bodyBabybye2',
  callgranny: 'bodyBabycall',
  grannytalk: 'bodyBabycomegrannycopy',
  lookgranny: 'bodyBabylookgrannycopydgtddg',
  blank: null,
} as const;

// The same table goes to hushing(), so a state added to it reaches both. This ninuhit covers her
// body; normalparrot and tenseparrot bring a second one of that name.
stateClip('Mc_Babystanding_Step4', onTheFloor, {
  at: { x: -2.4, y: -55.5, pivot: [0, -0.3] },
  over: { ninuhit: at('hit', -3.4, -18.7, { scale: [0.429, 0.716] }) },
  under: { shadow: at('hsssss', -1.2, 180.4, { scale: [1, 1.34] }) },
  enter: hushing(onTheFloor),
});

// State names are not shared with the floor clip: 'crying' exists only here, 'singsong' only
// there. The scene places this one mirrored, so what is drawn to the left appears on the right.
stateClip(
  'Mc_Babystnd34_Step_04',
  {
    normal: 'Babystnd34normal',
    crying: 'Babystnd34cry',
    laugh: 'Babystnd34laugh',
    watch: 'Babystnd34watch',
    tense: 'Babystnd34tense',
    sobbing: 'Babystnd34sobing',
    clap: 'Babystnd34claping',
    '#7': 'Babystnd34_Say_sweetdream',
    '#8': 'Babystnd34_Say_u_want_spoon_',
    '#9': 'Babystnd34norma_look_at_Remy',
    '#10': 'Babystnd34_Say_No_Animation',
    '#11': 'Babystnd34_Say_wait_i_feed_you',
    '#12': 'Babysitt_Think_Step3',
    '#13': 'Babystnd34_Say_Lets_go',
    blank: null,
  },
  {
    at: { x: -2.4, y: -55.2 },
    over: { ninuhit: at('hit', -7.3, -22.9, { scale: [0.481, 0.794] }) },
    under: { shadow: at('shadow1', -17.4, 179, { scale: [0.878, 1.203] }) },
    enter: hushesOthers,
  },
);
