/** The grandmother: her figure, how she stands, sits and walks, and her states. */
import { at, loopFrom, stateClip, swap } from '../../library/clips.ts';
import { pose, rig } from '../../library/pose.ts';
import { hurriesIn, hurriesOff } from './hurry.ts';

/** Left as you see it. */
const right = { shoulder: [-5, -75], elbow: [-36.5, -32.4], wrist: [-55.8, 18] } as const;

/**
 * From front to back: her left hand and forearm lie before the dress, the right arm behind it, and
 * the bun behind her head. Both hands come from one picker, frame 0 for the left and 1 for the
 * right; the mouth rests on 1 and smiles on 0.
 */
const parts = {
  mouth: at('gmmouth', 28, -114, { show: 1 }),
  handL: at('Lhand', 108.4, 44.7, { pivot: [0, -21], turn: -6, show: 0 }),
  forearmL: at('gmLlowhand', 100.7, -7.7, { pivot: [-6, -37], turn: 11.7, show: 0 }),
  eyeL: at('gmeyecopy2', 2.4, -162.5, { scale: 1.45, mirror: true }),
  eyeR: at('gmeye', 53.6, -162.5, { scale: 1.45 }),
  hair: at('h1', 37, -184),
  face: at('face', 37, -184),
  armL: at('gmLupphand', 80, -60, { turn: 11.7 }),
  dress: at('gmdress', 32, 36),
  bun: at('backhair', 37, -184),
  legs: at('gmlegs', 32.4, 158.1, { show: 0 }),
  armR: at('gmRupphand', ...right.shoulder, { turn: -12.5 }),
  handR: at('Lhand', ...right.wrist, { pivot: [1, -22], turn: 25.2, show: 1 }),
  forearmR: at('gmLlowhand', ...right.elbow, { pivot: [-6, -37], turn: 41.2, show: 0 }),
  shadow: at('gshadow', 30, 241, { scale: 1.5 }),
};
const whole = Object.keys(parts) as (keyof typeof parts)[];

/**
 * A part may belong to several groups: the right hand follows its elbow, its shoulder, the body
 * and the whole figure. The bun is far back in the drawing order, yet turns with the head.
 */
export const granny = rig(
  parts,
  {
    /** About the chin. */
    head: { about: [32, -108], parts: ['mouth', 'eyeL', 'eyeR', 'hair', 'face', 'bun'] },
    /** Her right arm: about the elbow, and all of it about the shoulder. */
    lowerRight: { about: right.elbow, parts: ['handR', 'forearmR'] },
    right: { about: right.shoulder, parts: ['handR', 'forearmR', 'armR'] },
    left: { about: [80, -60], parts: ['handL', 'forearmL', 'armL'] },
    /** All of her, about her feet. */
    all: { about: [32, 240], parts: whole },
    /** All above her legs. */
    body: {
      about: [32, 150],
      parts: whole.filter(part => part !== 'legs' && part !== 'shadow'),
    },
  },
  { eyes: ['eyeL', 'eyeR'] },
);

/** Breathes: her head leans, her shoulders rise. */
const breathes = {
  frames: 25,
  show: { handR: { 0: 1, '11-23': 3 } },
  move: {
    head: { 11: { turn: 3.5, dy: -2.4 }, 24: {} },
    left: { 11: { dy: -1.5 }, 24: {} },
    right: { 11: { dy: -1.5 }, 24: {} },
    dress: { 11: { scale: [1, 1.01], dy: -1 }, 24: {} },
  },
} as const;
pose('Mc_Gmnormal', granny, breathes);
// Spreading breathes alone is not enough: the new show replaces the old one whole, so its hand
// frames are spread in again.
pose('Mc_lookwall', granny, {
  ...breathes,
  show: { ...breathes.show, eyeL: swap('gmeyelook'), eyeR: swap('gmeyelook2') },
});
// Legs and shadow are in none of the moved groups, so her feet stay on the ground while she bobs.
pose('Mc_Gmhappy', granny, {
  frames: 14,
  show: { mouth: 0 },
  move: {
    head: { 6: { turn: 2.7, dy: -5 }, 13: {} },
    left: { 6: { dy: -2 }, 13: {} },
    right: { 6: { dy: -2 }, 13: {} },
    dress: { 6: { dy: -2 }, 13: {} },
  },
});

/** In the car: only her head and shoulders are seen. */
pose('Mc_Gmnormalcopy', granny, {
  frames: 1,
  without: ['shadow'],
  show: { dress: swap('gmdresscopy') },
  rest: {
    legs: { x: -29.1, y: 100.6 },
    armL: { x: 78, y: -78, turn: -23.6, scale: [1, 1.2] },
    forearmL: { x: 125.7, y: -31.1, turn: -12.6 },
    handL: { x: 144.6, y: 18.4, turn: -12.6 },
  },
});

/**
 * The eyes are held on frame 0, since their blink falls in frames 5-9 and would run in the middle
 * of these 11 frames.
 */
const steps = { legs: loopFrom(0), eyeL: 0, eyeR: 0 } as const;
/**
 * Positive, so she starts 650 units to the right and leans to the left, -9 degrees, until the stop
 * rocks her to +4.
 */
const arriving = hurriesIn(650);
pose('granmaacome', granny, {
  frames: 11,
  show: steps,
  move: { all: arriving.all, body: arriving.body, left: arriving.arms, right: arriving.arms },
  end: true,
});

/**
 * Negative: in her own drawing she runs to the left. The state goout mirrors her, so on stage she
 * leaves to the right.
 */
const leaving = hurriesOff(-454);
pose('granmaago', granny, {
  frames: 11,
  show: steps,
  move: { all: leaving.all, body: leaving.body, left: leaving.arms, right: leaving.arms },
  end: true,
});

/**
 * Shared by both placements, so that she keeps her size when she turns round. The pivot is the
 * point that lands on x and y, and she is mirrored about it; hence the other x for goout. Her
 * feet, at 32 in the drawing, are 59.5 from the pivot, scaled about 45.9: -31.3 + 45.9 gives 14.6,
 * and 56.9 - 45.9 gives 11, nearly the same spot.
 */
const stands = { scale: 0.772, pivot: [-27.5, 5.4] } as const;
stateClip(
  'Mc_Grandmastandingins4',
  {
    normal: 'Mc_Gmnormal',
    happy: 'Mc_Gmhappy',
    lookninu: 'Mc_lookwall',
    sayok: 'Mc_GmD1nnu',
    careremy: 'Mc_GmD1nnucopy',
    talkninu: 'Mc_GmD1nnucopy2',
    countertalk: 'Mc_GmD1nnucopy3',
    comein: 'granmaacome',
    // She has turned round.
    goout: at('granmaago', 56.9, 6.6, { ...stands, mirror: true }),
    blank: null,
  },
  {
    at: { x: -31.3, y: 6.6, ...stands },
    over: { ghit: at('hit', 9.2, -57.3, { scale: [0.429, 0.561], pivot: [-0.1, 0.1] }) },
  },
);
