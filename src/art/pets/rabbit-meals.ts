/** The rabbit at the table: it throws fruit away, and eats carrots. */
import { at, drawing, swap } from '../../library/clips.ts';
import type { Move } from '../../library/place.ts';
import { pose } from '../../library/pose.ts';
import { play, stop } from '../../library/sounding.ts';
import { game } from '../../state.ts';
import { BEAT, cheeks } from '../cheeks.ts';
import { wags } from '../wagging.ts';
import { type RabbitPose, rabbit } from './rabbit.ts';
import { cross, glad } from './rabbit-parts.ts';

/** No, no, no: it turns away, keeps the fruit at arm's length, and throws it over its back. */
function refuses(fruit: number, throwAt: number): RabbitPose {
  // Head, mouth, eyes, ears and tail all get their keys from this one helper, so they swing over
  // the same frames, 9 to 29, and differ only in how far. The paw, the toes and the fruit hold one
  // equal offset from 9 to 29 through `off`, which keeps the fruit still while the head shakes.
  // Change 9 or 29 here and `off` has to change with it.
  const shakes = (away: Move, back: Move) => ({ 5: {}, ...wags(9, 29, 4, away, back) });
  const off = { 5: {}, 9: { dx: -7, dy: 2 }, 29: { dx: -7, dy: 2 } };
  return {
    frames: 51,
    add: {
      toes: at('bunnypam', -67.5, 36.2, {
        on: '0-44',
        with: 'far',
        move: { ...off, 35: { turn: -39 }, 39: {} },
      }),
      food: at('bananacopy', -66, 39.9, {
        turn: -136.3,
        // It flies as far as the stage is wide. In the paw it keeps its shape about the same line as the rabbit.
        stretches: false,
        axis: 66,
        show: fruit,
        on: '0-49',
        move: {
          ...off,
          35: { x: -74.7, y: 39.5, turn: -47 },
          39: { x: -10.2, y: 30.4, scale: 1.1, turn: -47 },
          43: { x: 150, y: -50, scale: 1.2, turn: 130 },
          // Out of the picture.
          49: { x: 465, y: -35.3, scale: 1.4, turn: 393 },
        },
      }),
      paw: at('bannyhand', -56.2, 57.5, { on: '0-44', with: 'far', below: 'nearFront', move: { ...off, 35: {} } }),
    },
    show: {
      farFront: { '0-44': null, 45: 0 },
      mouth: { 0: 0, '5-38': 5 },
      eyes: {
        0: swap('Mc_Rabbit_eyesbottum', 2),
        5: swap(cross),
        31: swap('Mc_Rabbit_eyesbottum', 2),
        39: swap(glad),
        47: 2,
      },
    },
    move: {
      head: { ...shakes({ turn: 5, dx: 4 }, { turn: -4, dx: -2 }), 35: { turn: 4.7 }, 39: { turn: -13.7 }, 44: {} },
      mouth: shakes({ dx: 11 }, { dx: -3 }),
      eyes: shakes({ dx: 9 }, { dx: -1 }),
      nearEar: shakes({ turn: -14 }, { turn: 12 }),
      farEar: shakes({ turn: -14 }, { turn: 12 }),
      tail: shakes({ turn: 8.8 }, {}),
      far: { 29: {}, 35: { turn: -8 }, 39: { turn: 112, scale: 0.7 }, 44: {} },
    },
    scripts: {
      // The second key is computed, so `throwAt` must differ from 5: an object literal keeps the
      // last of two equal keys, and the voice would be lost. It must also stay below the 51
      // frames.
      5: () => play('bunnyNo'),
      [throwAt]: () => play('fruitThrow', 'fruitThrowSND'),
    },
    // The name must match the second argument of `play` above. The voice on frame 5 is started
    // without such a name, so this line does not reach it.
    end: () => stop('fruitThrowSND'),
  };
}

// The first argument picks the picture in `bananacopy`, the second the frame of the throwing
// sound. The flight is the same for both: at 35 the fruit is still out in front at x -74.7, at 39
// it is over the back at x -10.2. So the second pose sounds four frames earlier in the same
// movement.
pose('Mc_rabbit_saynothrow', rabbit, refuses(0, 39));
pose('Mc_rabbit_saynothrowcopy', rabbit, refuses(1, 35));

/** Two bites of a carrot. */
const lift = { dx: 11, dy: -10 };
/**
 * Toes and paw share these keys, and the carrot uses the same `lift` on 8 and 59, so all three
 * rise together. Both paw parts are shown up to 65, and the standing foreleg comes back on 66, so
 * a change to the last key touches `on` and `farFront` as well.
 */
const bites = { 8: lift, 14: {}, 51: {}, 59: lift, 65: {} };
/**
 * One triple for each bite. Its first two numbers are the frames where the paw is up and where it
 * is down again, as in `bites`; 49 is where the first round of chewing ends, and 102 lies just
 * after the second, which ends on 100.
 */
const [near, far] = cheeks([8, 14, 49], [59, 65, 102]);
/** What is left of a carrot is sucked in last. */
const LEAVES = 'M0 -2C-14 -14 -28 -12 -28 -4C-28 0 -25 2 -21 2C-28 6 -26 14 -19 14C-10 14 -4 7 0 3Z';
/** It chews with its whole head, and its ears dance. */
const chews = (one: Move, other: Move) => ({ ...wags(19, 49, BEAT, one, other), ...wags(70, 100, BEAT, one, other) });
/**
 * The head tips by -7.2 on 8 and 59, the very frames on which the carrot is lifted, so that they
 * meet. The chewing is spread last and would win over an equal key, but its two rounds, 19 to 49
 * and 70 to 100, leave the keys written here alone.
 */
const nods = {
  8: { turn: -7.2 },
  14: {},
  51: {},
  59: { turn: -7.2 },
  65: {},
  ...chews({ dy: 2, turn: 2 }, { turn: -2 }),
};
/**
 * Called with 7 for the near ear and -7 for the far one: where the first gets 7 and then -7, the
 * second gets -7 and then 7, so the two are always given opposite turns.
 */
const ears = (turn: number) => ({ 14: {}, 65: {}, ...chews({ turn }, { turn: -turn }) });
/**
 * `as const` keeps the pivot a pair and the two names literal when this is spread into the options
 * of both cheeks.
 */
const cheek = { pivot: [58, 56], with: 'head', below: 'eyes' } as const;
pose('Mc_rabbit_eat', rabbit, {
  frames: 108,
  add: {
    nearCheek: at('yuii', -9, 18, { ...cheek, scale: 0.47, move: near }),
    farCheek: at('yuii', -68, 17, { ...cheek, scale: 0.36, mirror: true, move: far }),
    leaves: drawing(
      -42,
      25,
      { path: LEAVES, fill: '#8fcb5f', stroke: '#4b8a3c', width: 2 },
      {
        on: '59-67',
        with: 'head',
        below: 'nearEar',
        move: {
          59: { turn: -30, jump: true },
          62: { turn: -8, grow: 0.8 },
          65: { turn: -26, grow: 0.6 },
          67: { grow: 0.2 },
        },
      },
    ),
    toes: at('bunnypam', -67.5, 45, { on: '0-65', move: bites }),
    food: at('Mc_Carrotcopy', -66, 46, {
      scale: 1.04,
      pivot: [-12, 2],
      show: { 0: 0, 8: 1, 59: 2 },
      move: { 0: { turn: 22 }, 8: { ...lift, turn: 38 }, '14-51': { turn: 6, dy: 3 }, 59: { ...lift, turn: 38 } },
    }),
    paw: at('bannyhand', -56.2, 66, { on: '0-65', below: 'farEar', move: bites }),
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
    head: nods,
    nearEar: ears(7),
    farEar: ears(-7),
    tail: { 8: { turn: 8 }, 14: {}, 51: {}, 59: { turn: 8 }, 65: {} },
  },
  hushes: ['bunnyEatSND'],
  scripts: {
    // Counted on the first frame, before the bite on 14, so a meal that is broken off later has
    // been counted already. `void` drops the old number that `++` gives back.
    0: () => void game.bunnyeatCount++,
    14: () => play('bunnyEat', 'bunnyEatSND'),
    // The first round must be silent before the second lift on 59; the same sound starts afresh
    // under the same name on 65.
    51: () => stop('bunnyEatSND'),
    65: () => play('bunnyEat', 'bunnyEatSND'),
  },
  moments: { 14: 'bites' },
  // No script stops the sound that starts on 65, so it is ended here.
  end: () => stop('bunnyEatSND'),
});
