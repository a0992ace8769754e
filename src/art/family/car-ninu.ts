/** Ninu in the car, small on her seat. */
import { at } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { withBag } from '../ninu/outside.ts';
import { type Turned, turned } from '../ninu/turned.ts';
import { calm, laughing, turnedMoods } from '../ninu/turned-moods.ts';

const sits: Turned = { under: { shadow: at('_66', -88.8, 167.4, { scale: [0.611, 0.928], turn: -15 }) } };
turnedMoods(['Babystndstp5normalcar', 'Babystndstp5normalcartense', 'Babystndstp5carsobbing'], withBag, sits);
pose('Babystndstp5normalcarhaiflip', turned, calm, withBag, {
  under: { shadow: at('_66', -62, 164.7, { scale: [0.506, 0.769], turn: -15 }) },
});

/** Hearts rise around her. */
const glowing = { colour: '#ffffff', x: 0, y: 0, blur: 10 };
const heart = (x: number, y: number, scale: number) => at('Heart001', x, y, { scale, shadow: glowing });
pose('Babystndstp5laughcopy', turned, laughing(), withBag, {
  add: {
    heart1: heart(-74, -20, 0.59),
    heart2: heart(58, -46, 0.45),
    heart3: heart(-36, 14, 0.28),
    heart4: heart(70, 8, 0.36),
  },
});
