/** Ninu at the till, turned to the cashier: how she waits and is glad, and her card. */
import { at, itself, stateClip, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { withBag } from '../../ninu/outside.ts';
import { farTo, type Turned, turned } from '../../ninu/turned.ts';
import { calm, laughing, turnedMoods, waits } from '../../ninu/turned-moods.ts';

/**
 * Each pose at the till builds on this, so her bag and hair stay the same when one follows
 * another.
 */
const atTill: Turned = { ...withBag, show: { hair: swap('babyhairR_1') } };

pose('Babystndstp5normalR', turned, calm, atTill);
waits('R', atTill);

// She laughs three times, counted in laughCount, before the end is told.
pose('Babystndstp5laughR', turned, laughing(), atTill, {
  times: [3, 'laughCount'],
  end: true,
});

/**
 * Shared by the card she holds and the one she draws out, so size and tilt don't change between
 * them. On its last frame, 29, the drawing out brings her hand to -89, 47.5 with hand picture 1,
 * just where the card poses hold it: change one, and the other must follow, or her hand jumps.
 */
const card = { scale: 2.2, turn: -8, mirror: true, below: 'farHand' } as const;

/** She holds her card out to the cashier. */
turnedMoods(['Babystndstp5normalRcard', 'Babystndstp5normalRcardtense', 'Babystndstp5sobbingcard'], atTill, {
  show: { farHand: 1 },
  add: { card: at('visa', -114.2, 29.1, { ...card, with: 'body' }) },
  move: farTo({ 0: [-89, 47.5] }),
});

/** Out of her bag it comes. */
pose('Babystndstp5cardremove', turned, atTill, {
  frames: 30,
  show: {
    farEye: { 0: itself, '8-28': swap('Eyebkink0down', 2) },
    nearEye: { 0: itself, '8-28': swap('Eyeblink0down', 2) },
    farHand: { 0: 8, 8: 2, 21: 1 },
  },
  add: { card: at('visa', -94.2, 84.7, { ...card, with: 'farHand', on: '15-29' }) },
  move: {
    head: { 8: { turn: -6 }, 14: { turn: -10 }, 21: { turn: -6 }, 29: {} },
    ...farTo({ 0: null, 8: [-10, 74], 14: [22, 92], 21: [-14, 52], 29: [-89, 47.5] }),
  },
  front: ['wholeFar'],
  end: true,
});

/** While she holds her card out, taps beside it count, too. */
const offered = at('hit', -112.9, -25.2, { scale: [0.29, 0.17], pivot: [-0.1, -0.1], as: 'ninuhit' });
// The three card states bring a second tap area along with the pose. It has the same name as the
// one that lies over her in this clip, ninuhit, so whoever asks for a tap by that name needn't
// know which of the two was hit.
stateClip(
  'Mc_Babystndstep5R',
  {
    normal: 'Babystndstp5normalR',
    crying: 'Babystndstp5cryR',
    laugh: 'Babystndstp5laughR',
    watch: 'Babystndstp5watchR',
    tense: 'Babystndstp5tenseR',
    sobbing: 'Babystndstp5sobR',
    clap: 'Babystndstp5clapR',
    removecard: 'Babystndstp5cardremove',
    Expnormalcard: [offered, 'Babystndstp5normalRcard'],
    Exptensecard: [offered, 'Babystndstp5normalRcardtense'],
    Expsobbingcard: [offered, 'Babystndstp5sobbingcard'],
    blank: null,
  },
  {
    at: { x: -2.4, y: -55.2 },
    over: { ninuhit: at('hit', -8.5, -25.6, { scale: [0.481, 0.785], pivot: [-0.1, -0.1] }) },
    under: { shadow: at('gshadow', -12.3, 181, { scale: [1.091, 1.483] }) },
  },
);
