/** Ninu in the car, small on her seat, and buckled up. */
import { at, drawing } from '../../library/clips.ts';
import { figure, pose } from '../../library/pose.ts';
import { withBag } from '../ninu/outside.ts';
import { type Turned, turned } from '../ninu/turned.ts';
import { calm, laughing, turnedMoods } from '../ninu/turned-moods.ts';

/** A belt over her shoulder, another across her lap, under her money bag, and the buckle at her hip. */
const belt = (path: string) => [
  { path, stroke: '#35262f', width: 12 },
  { path, stroke: '#6d5560', width: 8.4 },
];
const buckle = [
  {
    path: 'M-54 84Q-54 81 -51 81L-36 83Q-33 83 -33 86L-35 104Q-35 107 -38 107L-53 105Q-56 105 -56 102Z',
    fill: '#d9e2ea',
    stroke: '#8594a5',
    width: 1.8,
  },
  { path: 'M-50 86L-38 87.4L-39 96L-51 94.6Z', fill: '#ee5148', stroke: '#b93440', width: 1.2 },
];
const buckled: Turned = {
  add: {
    ...withBag.add,
    lap: drawing(0, 0, ...belt('M-46 96C-14 108 28 107 55 98'), { with: 'body', below: 'nearArm' }),
    shoulder: drawing(0, 0, ...belt('M50 20C42 48 0 82 -42 93'), ...buckle, { with: 'body', below: 'face' }),
  },
};

const onSeat: Turned = { under: { shadow: at('_66', -88.8, 167.4, { scale: [0.611, 0.928], turn: -15 }) } };
turnedMoods(['Babystndstp5normalcar', 'Babystndstp5normalcartense', 'Babystndstp5carsobbing'], buckled, onSeat);
pose('Babystndstp5normalcarhaiflip', turned, calm, buckled, {
  under: { shadow: at('_66', -62, 164.7, { scale: [0.506, 0.769], turn: -15 }) },
});

/** While the door opens, she sinks from the window onto her seat, and then sways there. */
const SEATED = 6;
/** As the car brings her, in her own units. */
const atWindow = { dx: -32, dy: -42 };
export const sinks = figure(turned, buckled, onSeat, {
  move: {
    head: { [SEATED]: {}, [SEATED + 11]: { turn: 2.2 }, [SEATED + 23]: {} },
    body: { 0: atWindow, [SEATED]: { ease: 0.5 }, [SEATED + 11]: { dy: -1 }, [SEATED + 23]: {} },
    legs: { 0: atWindow, [SEATED]: { ease: 0.5 } },
  },
  scripts: { [SEATED + 23]: clip => clip.playFrom(SEATED) },
});

/** Hearts rise around her. */
const glowing = { colour: '#ffffff', x: 0, y: 0, blur: 10 };
const heart = (x: number, y: number, scale: number) => at('Heart001', x, y, { scale, shadow: glowing });
pose('Babystndstp5laughcopy', turned, laughing(), buckled, {
  add: {
    heart1: heart(-74, -20, 0.59),
    heart2: heart(58, -46, 0.45),
    heart3: heart(-36, 14, 0.28),
    heart4: heart(70, 8, 0.36),
  },
});
