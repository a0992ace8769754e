/** The rabbit at the table: it throws fruit away, and eats carrots. */
import { game, level5, play, showHint, stop } from '../../game/story.ts';
import { at, from, swap } from '../../library/clips.ts';
import type { Move } from '../../library/place.ts';
import { pose } from '../../library/pose.ts';
import { cheeks } from '../cheeks.ts';
import { type RabbitPose, rabbit } from './rabbit.ts';
import { cross, glad } from './rabbit-parts.ts';

/** No, thank you: a shake of the head, and the fruit flies over its back. */
function refuses(fruit: number, land: { x: number; y: number; scale: number }, throwAt: number): RabbitPose {
  const shakes = (aside: Move) => ({ 5: {}, 9: aside, 13: {}, 17: aside, 21: {}, 25: aside, 29: {} });
  return {
    frames: 51,
    add: {
      toes: at('bunnypam', -67.5, 36.2, { on: '0-44', with: 'far', move: { 29: {}, 35: { turn: -39 }, 39: {} } }),
      food: at('bananacopy', -66, 39.9, {
        turn: -136.3,
        show: fruit,
        on: '0-49',
        move: {
          29: {},
          35: { x: -74.7, y: 39.5, turn: -47 },
          39: { x: -10.2, y: 30.4, scale: 1.1, turn: -47 },
          49: { ...land, turn: 393 },
        },
      }),
      paw: at('bannyhand', -56.2, 57.5, { on: '0-44', with: 'far', below: 'nearFront' }),
    },
    show: {
      farFront: { '0-44': null, 45: 0 },
      mouth: { 0: 0, '5-28': 5 },
      eyes: {
        0: swap('Mc_Rabbit_eyesbottum', 2),
        5: swap(cross),
        31: swap('Mc_Rabbit_eyesbottum', from(2)),
        39: 5,
        44: 2,
      },
    },
    move: {
      head: { ...shakes({ turn: -5, dx: -5 }), 35: { turn: 4.7 }, 39: { turn: -13.7 }, 44: {} },
      mouth: shakes({ dx: -5 }),
      eyes: shakes({ dx: -4 }),
      tail: shakes({ turn: 8.8 }),
      far: { 29: {}, 35: { turn: -8 }, 39: { turn: 112, scale: 0.7 }, 44: {} },
    },
    scripts: {
      5() {
        if (game.currentLevel === 5) play('bunnyNo');
      },
      [throwAt]() {
        if (game.currentLevel === 5) play('fruitThrow', 'fruitThrowSND');
      },
    },
  };
}

pose('Mc_rabbit_saynothrow', rabbit, {
  ...refuses(0, { x: 465, y: -35.3, scale: 1.4 }, 39),
  end: {
    5() {
      stop('fruitThrowSND');
      showHint('h_apple');
      level5.send('ninu2', 'normal');
      game.responseTime = 0;
      level5.send('bunny', 'normal');
    },
  },
});

pose('Mc_rabbit_saynothrowcopy', rabbit, {
  ...refuses(1, { x: 396.6, y: -19.2, scale: 1.33 }, 35),
  end: {
    5() {
      stop('fruitThrowSND');
      level5.send('ninu2', 'think');
      game.responseTime = 0;
      level5.send('bunny', 'normal');
    },
  },
});

/** Two bites of a carrot; after the first of the first carrot the parrot is next. */
const lift = { dx: 11, dy: -10 };
const bites = { 8: lift, 14: {}, 51: {}, 59: lift, 65: {} };
const [near, far] = cheeks([8, 14, 49], [59, 65, 102]);
const cheek = { pivot: [58, 56], with: 'head', below: 'eyes' } as const;
pose('Mc_rabbit_eat', rabbit, {
  frames: 108,
  add: {
    nearCheek: at('yuii', -9, 18, { ...cheek, scale: 0.47, move: near }),
    farCheek: at('yuii', -68, 17, { ...cheek, scale: 0.36, mirror: true, move: far }),
    toes: at('bunnypam', -65.5, 49.5, { scale: [0.969, 1.032], skew: [42.8, 41], on: '0-65', move: bites }),
    food: at('Mc_Carrotcopy', -58.9, 55.4, { scale: 0.9, turn: 16.3, show: { 0: 0, 8: 1, 59: 2 }, move: bites }),
    paw: at('bannyhand', -56.5, 60.8, {
      scale: [0.951, 0.993],
      skew: [-5.8, -9.7],
      on: '0-65',
      below: 'farEar',
      move: bites,
    }),
  },
  show: {
    eyes: {
      0: swap('Mc_Rabbit_eyesbottum', 2),
      14: swap(glad),
      47: swap('Mc_Rabbit_eyesbottum', 2),
      65: swap(glad),
      100: swap('Mc_Rabbit_eyesbottum', 2),
    },
    farFront: { '0-65': null, 66: 0 },
    mouth: { 0: 1, 8: 0, '19-23 29-33 39-43 70-74 80-84 90-94': 5, '51-58': 1 },
  },
  move: {
    head: { 8: { turn: -7.2 }, 14: {}, 51: {}, 59: { turn: -7.2 }, 65: {} },
    tail: { 8: { turn: 8 }, 14: {}, 51: {}, 59: { turn: 8 }, 65: {} },
  },
  hushes: ['bunnyEatSND'],
  scripts: {
    0() {
      if (game.currentLevel === 5) game.bunnyeatCount++;
    },
    14() {
      if (game.currentLevel !== 5) return;
      play('bunnyEat', 'bunnyEatSND');
      if (game.bunnyeatCount !== 1) return;
      showHint('h_chilli');
      game.responseTime = 0;
      level5.send('ninu2', 'normal');
      game.bunnyeatCount++;
    },
    51: () => stop('bunnyEatSND'),
    65() {
      if (game.currentLevel === 5) play('bunnyEat', 'bunnyEatSND');
    },
  },
  end: {
    5() {
      stop('bunnyEatSND');
      level5.send('bunny', 'normal');
    },
  },
});
