/** Ninu's mother: her figure, how she waits and rejoices, how she comes home, and her states. */
import { level5, stop } from '../../game/story.ts';
import { at, clip, stateClip, swap } from '../../library/clips.ts';
import type { Times } from '../../library/place.ts';
import { type Pose, pose, rig } from '../../library/pose.ts';
import { arm, reaching } from '../ninu/reach.ts';
import { joy } from './mother-eyes.ts';

const [neck, shoulderL, elbowL, wristL] = [
  [8.7, -16.9],
  [-14.7, -4],
  [-20.9, 40],
  [-18.5, 85.4],
] as const;
const [shoulderR, elbowR, wristR] = [
  [28.2, -4.7],
  [36.7, 38.9],
  [56.8, 78.5],
] as const;

const parts = {
  mouth: at('mouthmcopy', 17.7, -28.3, { scale: 0.95, turn: 1.4, show: 0 }),
  eyes: at('mom_eye_01', 16.6, -59, { scale: 0.597, turn: 2.9 }),
  face: at('motherfacecopy', 8.7, -16.9, { scale: 0.569, turn: 1.4, pivot: [2.1, 63.9], show: 0 }),
  handL: at('mh2', -19.1, 86.7, { scale: [0.649, 0.509], turn: 159.7, pivot: [0.4, 24.2], show: 3 }),
  forearmL: at('mh1copy', -19.1, 63.6, { scale: [0.656, 0.713], skew: [171.1, 168.4] }),
  armL: at('mh5', -14.7, -4, { scale: 0.59, turn: -40.7, pivot: [31.9, -26] }),
  dress: at('mh7', 10.8, 28.4, { scale: 0.59 }),
  handR: at('hand_1', 52.2, 78, { scale: [0.623, 0.638], skew: [-17.5, -17.8], pivot: [9.6, -20.6], show: 0 }),
  forearmR: at('mh1copy', 44.3, 58.7, { scale: [0.643, 0.692], skew: [154.1, 148.3] }),
  armR: at('mh6', 28.2, -4.7, { scale: [0.74, 0.591], turn: 33, pivot: [-21.6, -29.1] }),
  hair: at('mom_hair_01', 8.1, -3.7, { scale: 0.569, turn: 1.4, pivot: [1.7, 87.2], show: 10 }),
  legs: at('momleg', 12.2, 156.3),
};
const aboveHer = (Object.keys(parts) as (keyof typeof parts)[]).filter(part => part !== 'legs');

export const mother = rig(
  parts,
  {
    head: { about: neck, parts: ['mouth', 'eyes', 'face', 'hair'] },
    /** Forearm and hand about the elbow, left and right as you see them. */
    left: { about: elbowL, parts: ['handL', 'forearmL'] },
    right: { about: elbowR, parts: ['handR', 'forearmR'] },
    wholeLeft: { about: shoulderL, parts: ['handL', 'forearmL', 'armL'] },
    wholeRight: { about: shoulderR, parts: ['handR', 'forearmR', 'armR'] },
    /** All above her skirt. */
    body: { about: [12, 75], parts: aboveHer },
  },
  { eyes: ['eyes'] },
);
export type Mother = Pose<keyof typeof mother.parts, keyof typeof mother.groups>;

type Points = Times<readonly [x: number, y: number] | null>;
/** Her wrists go to these points, by frame; `null` is rest. */
export function leftTo(points: Points) {
  const { whole, fore } = reaching(arm(shoulderL, elbowL, wristL), points, [1, 0.8]);
  return { wholeLeft: whole, left: fore };
}
export function rightTo(points: Points) {
  const { whole, fore } = reaching(arm(shoulderR, elbowR, wristR), points, [1, 0.8]);
  return { wholeRight: whole, right: fore };
}

const sways: Mother = { frames: 27, move: { head: { 13: { turn: -3.2 }, 26: {} } } };
pose('Mom_normalcopy', mother, sways);
pose('Mom_normallookninucopy', mother, sways, { show: { eyes: swap('mom_eye_01lookdowncopy') } });
pose('Mom_happycopy', mother, {
  frames: 19,
  show: { mouth: 2, eyes: swap(joy) },
  move: { head: { 9: { turn: -3.2, dy: -1 }, 18: {} }, body: { 9: { dy: -1.5 }, 18: {} } },
});
pose('Mom_tense', mother, {
  frames: 25,
  show: { mouth: 4, eyes: swap('mom_eye_01sad') },
  move: { head: { 12: { turn: -2.1 }, 24: {} }, body: { 12: { dy: -0.6 }, 24: {} } },
});
pose('Mom_normalcopy2', mother, { frames: 1 });

clip(
  'momin',
  {
    mother: at('Mom_normalcopy2', -176.7, -91, { on: '0-9', move: { 9: { x: -8.7, y: -70.4 } } }),
    shadow: at('shadow000', -171.9, 148.6, { scale: [0.579, 0.735], on: '0-9', move: { 9: { x: -4, y: 169.2 } } }),
  },
  {
    frames: 11,
    end() {
      stop('eatSND', 'appearSND');
      level5.send('ninu2', 'lookmom');
      level5.send('mom2', 'sayhi');
    },
  },
);
/** Never seen in play: she steps nearer. */
clip('momnnunear', {
  mother: at('Mom_normalcopy2', -8.7, -70.4, { move: { 9: { x: 66, y: -64.8, scale: 1.07 } } }),
  shadow: at('shadow000', -4, 169.2, {
    scale: [0.579, 0.735],
    move: { 9: { x: 71.1, y: 191.8, scale: [0.62, 0.79] } },
  }),
});

stateClip(
  'Mc_momstep4table',
  {
    normal: 'Mom_normalcopy',
    lookninu: 'Mom_normallookninu',
    laugh: 'Mom_happy',
    tense: 'Mom_tense',
    sayhi: 'Mom_D2',
    askninu: 'Mom_D2copy',
    eat: 'Mom_eat',
    tasty: 'Mom_D2copy2',
    comein: at('momin', 6.4, 70.5),
    '#9': at('momnnunear', 6.4, 70.5),
    blank: null,
  },
  {
    at: { x: -2.4, y: 0 },
    over: { mhit: at('hit', 8.7, 7.9, { scale: [0.257, 0.434] }) },
    under: { shadow: at('_66', -34, 224, { scale: [0.366, 0.514] }) },
    without: { mhit: ['blank'], shadow: ['comein', '#9', 'blank'] },
  },
);
