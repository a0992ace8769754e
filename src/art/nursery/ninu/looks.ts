/** Ninu on the floor between the steps of the story: she breathes, looks, and holds Pogo or her bag. */
import { at, swap } from '../../../library/clips.ts';
import { figure, pose } from '../../../library/pose.ts';
import { perched } from '../../pets/pogo.ts';
import { spread } from '../../pets/pogo-parts.ts';
import { bag, floor, withPogo } from './floor.ts';

/** The head leans and comes back, the body rises a little. */
const tilt = {
  head: { 12: { turn: 2.7 }, 24: {} },
  body: { 12: { dy: -0.7 }, 24: {} },
  handR: { 13: { turn: 3 }, 24: {} },
};
const calm = { frames: 25, move: { ...tilt, handL: { 13: { turn: -3 }, 24: {} } } };
const bob = {
  head: { 12: { dy: -0.5 }, 24: {} },
  body: { 12: { dy: -1.2 }, 24: {} },
  handR: { 13: { turn: 4 }, 24: {} },
  handL: { 13: { turn: -4 }, 24: {} },
};

/** As soon as she has blinked, she watches Pogo, if he is in the air. */
const sees = { scale: 1.387, with: 'head body', visible: false };
pose('bodyBabynormal', floor, calm, {
  add: { watching: at('Eyefront_Pogo_look_at_', 4.3, -56.9, sees) },
  moments: { 10: 'looks' },
});
pose('bodyBabynormallookd', floor, calm, { show: { eyes: swap('NIeyedown') } });
pose('bodyBabylookgrannycopydgtddg', floor, calm, { show: { eyes: swap('Eyefront_Pogo_look_at_copy') } });
/** First her grandparents speak, then the arrow shines: all up there. */
pose('bodyBabynorma_Wid_bagcopydgfgf', floor, calm, {
  add: bag,
  show: { eyes: swap('Eyefront_Pogo_look_at_copy') },
  rest: { left: { dx: -3.2 }, armL: { dx: -3.2 } },
});

pose('bodyBabyhappy', floor, {
  frames: 25,
  show: { eyes: swap('NIeyewatch'), mouth: 7 },
  rest: { mouth: { grow: 0.5 } },
  move: bob,
  front: ['head'],
});
pose('bodyBabywatchtense', floor, {
  frames: 25,
  show: { eyes: swap('NIeyetense_1'), mouth: 0 },
  move: bob,
  front: ['head'],
});
pose('bodyBabysobbing', floor, {
  frames: 23,
  show: { eyes: swap('Babycrysobing'), mouth: 0 },
  move: {
    head: { 11: { dx: -2.1, dy: -2.7 }, 22: {} },
    mouth: { 11: { dy: -3, scale: [0.966, 0.81] }, 22: {} },
    body: { 11: { dy: -2.1 }, 22: {} },
  },
  front: ['head'],
});

pose('bodyBabynormallookbunny', withPogo, { frames: 25, show: { eyes: swap('Eyefront_Pogocopy') }, move: tilt });

/** He can hardly wait to be sent off: now and then he spreads his wings and flutters. */
const flaps = { 26: 'folded', 28: 0.8, 31: -0.2, 34: 0.8, 37: -0.2, 39: 0.8, 41: 'folded' } as const;
const eager = figure(perched, spread('26-41', flaps), {
  frames: 52,
  move: {
    trunk: { 24: {}, 28: { dy: -4 }, 39: { dy: -4 }, 43: {} },
    head: { 6: { turn: 6 }, 18: { turn: -4 }, 26: { turn: 8 }, 40: { turn: 8 }, 46: {} },
  },
});
pose('bodyBabynormalwithparrotcopy', withPogo, { frames: 25, show: { pogo: swap(eager) }, move: tilt });
