/** The rabbit: it breathes and looks, hops in, jumps for Ninu, hops to the crib, and is fed. */
import { game, level1, level5, play, showHint, stop } from '../../game/story.ts';
import { at, clip, from, stateClip, swap } from '../../library/clips.ts';
import type { Move } from '../../library/place.ts';
import { type Pose, pose, rig } from '../../library/pose.ts';

const rabbit = rig(
  {
    nearHind: at('Mc_Rabbit_back_leg', 38.1, 59, { show: 0 }),
    nearFront: at('Mc_Rabbit_frontleg', -9.1, 77.6, { turn: 4, show: 0 }),
    nearEar: at('Mc_Rabbit_ear', -12.7, -31.8, { scale: 1.02 }),
    mouth: at('Mc_Rabbit_lip', -39.6, 14.2, { show: 0 }),
    eyes: at('Mc_Rabbit_eyes', -33.5, -18.3),
    face: at('Mc_Rabbit_face', -27.1, -8.5),
    farEar: at('Mc_Rabbit_ear', -43.3, -31.8, { scale: 0.931, skew: [11.1, 191.1] }),
    body: at('Mc_Rabbit_body', 9.1, 43.4, { show: 0 }),
    farHind: at('Mc_Rabbit_back_leg', 8.1, 53, { show: 0 }),
    tail: at('Mc_Rabbit_teal', 72.6, 20.4),
    farFront: at('Mc_Rabbit_frontleg', -39.6, 72.3, { turn: 13.8, show: 0 }),
  },
  {
    head: { about: [-4, 22], parts: ['nearEar', 'mouth', 'eyes', 'face', 'farEar'] },
    near: { about: [-3, 46], parts: ['nearFront'] },
    far: { about: [-27, 46], parts: ['farFront'] },
    /** All of it, about the middle of its body. */
    all: {
      about: [9.1, 43.4],
      parts: [
        'nearHind',
        'nearFront',
        'nearEar',
        'mouth',
        'eyes',
        'face',
        'farEar',
        'body',
        'farHind',
        'tail',
        'farFront',
      ],
    },
  },
);
type RabbitPose = Pose<keyof (typeof rabbit)['parts'], keyof (typeof rabbit)['groups']>;

const sits: RabbitPose['move'] = {
  head: { 12: { turn: -4.2 }, 24: {} },
  nearEar: { 12: { turn: -3 }, 24: {} },
  tail: { 12: { turn: 3.7 }, 24: {} },
};
pose('Mc_rabbit_normal', rabbit, { frames: 25, move: sits });
pose('Mc_rabbit_lookninu', rabbit, { frames: 25, show: { eyes: swap('Mc_Rabbit_eyesside') }, move: sits });
pose('Mc_rabbit_happy', rabbit, {
  frames: 15,
  show: { mouth: 2 },
  move: {
    head: { 7: { turn: 6.2, dy: -5 }, 14: {} },
    nearEar: { 7: { turn: -11.2 }, 14: {} },
    farEar: { 7: { turn: 14 }, 14: {} },
    body: { 7: { dy: -3.9, scale: [1, 1.02] }, 14: {} },
    tail: { 7: { turn: -7 }, 14: {} },
    nearFront: { 7: { scale: [1, 1.06] }, 14: {} },
    farFront: { 7: { scale: [1, 1.06] }, 14: {} },
    nearHind: { 7: { scale: [1, 1.02] }, 14: {} },
  },
});

/** The ears come after the head. */
const flap = { 5: { turn: 8 }, 9: { turn: 32 }, 13: { turn: 18 }, 18: { turn: -14 }, 22: { turn: 14 }, 27: {} };

/** One hop on the spot; those who show it carry it along. */
pose('Mc_rabbit_cyclejumpset', rabbit, {
  frames: 30,
  add: {
    nearArm: at('Mc_rabbit_arm', -3, 46, { on: '0-15 22-29', with: 'near all', below: 'body' }),
    farArm: at('Mc_rabbit_arm', -27, 46, { on: '9-15', with: 'far all', below: 'farFront' }),
  },
  under: {
    shadow: at('shadow1', 13.4, 77.3, {
      scale: [1.073, 1.318],
      turn: -4,
      move: {
        5: { scale: [0.87, 1.07], x: 5.9, alpha: 0.699 },
        13: { scale: [0.7, 0.87], x: 17, alpha: 0.391 },
        22: { scale: [0.96, 1.18], x: 5.9, alpha: 0.801 },
        27: {},
      },
    }),
  },
  show: {
    eyes: swap('Mc_Rabbit_eyesbottum'),
    mouth: 2,
    nearFront: { 0: 0, '9-15': 1 },
    farFront: { 0: 0, '9-15': 1 },
    nearHind: { 0: 0, '9-12': 2 },
    farHind: { 0: 0, '9-12': 2 },
  },
  move: {
    // It gathers itself, stretches into the air, and lands softly.
    all: {
      3: { dy: 5, scale: [1.05, 0.89] },
      5: { dy: -11, scale: [0.97, 1.06], turn: 5 },
      9: { dy: -92, turn: 14 },
      13: { dy: -99, turn: 2 },
      18: { dy: -72, turn: -11 },
      22: { dy: 6, scale: [1.07, 0.88] },
      25: { dy: -2, scale: [0.99, 1.03] },
      27: {},
    },
    head: { 3: { turn: -5, dy: 3 }, 9: { turn: -4 }, 18: { turn: 8 }, 22: { turn: -6, dy: 3 }, 27: {} },
    nearEar: flap,
    farEar: flap,
    near: { 5: {}, 9: { turn: 62 }, 13: { turn: 56 }, 16: { turn: 30 }, 22: {} },
    far: { 5: {}, 9: { turn: 66 }, 13: { turn: 60 }, 16: { turn: 18 }, 22: {} },
    nearFront: { 9: { x: -9.6, y: 70.6, turn: -74, jump: true }, 16: { jump: true } },
    farFront: { 9: { x: -33.6, y: 70.6, turn: -84, jump: true }, 16: { jump: true } },
  },
});

const hop = 'Mc_rabbit_cyclejumpset';
/** The last hop is as high as the others in half the time: every second frame of it. */
const quickly = Object.fromEntries(Array.from({ length: 8 }, (_, i) => [23 + i, 6 + 2 * i]));
clip(
  'Mc_Rabbitjumplefttoright',
  {
    rabbit: at(hop, -636.7, 52.4, {
      scale: 0.84,
      mirror: true,
      on: '0-38',
      show: { 0: from(9), 13: from(22), 18: from(0), ...quickly, 31: from(22) },
      move: {
        '13-23': { x: -259.5, y: 10.8, scale: 0.8 },
        31: { x: -0.2, y: 4.7, scale: 0.8 },
      },
    }),
  },
  {
    frames: 40,
    scripts: { 23: () => play('jumpSound', 'jumpSND') },
    end: {
      1() {
        stop('jumpSND');
        level1.send('ninu2', 'askbunny');
        level1.send('bunny', 'lookninu');
      },
      5() {
        stop('jumpSND');
        level5.send('bunny', 'normal');
      },
    },
  },
);

clip(
  'Mc_Rabbitpickcrown',
  {
    rabbit: at(hop, -0.2, 4.7, {
      scale: 0.8,
      mirror: true,
      on: '0-30',
      show: from(0),
      move: { 5: {}, 22: { x: 14.1, y: -108.6, scale: 0.65 } },
    }),
  },
  {
    frames: 32,
    scripts: { 5: () => play('jumpSound', 'jumpSND') },
    end: {
      1() {
        stop('jumpSND');
        level1.send('bunny', 'cribnormal');
      },
    },
  },
);

const swing = { 4: { turn: 8 }, 8: { turn: 32 }, 10: { turn: 6 }, 13: { turn: -24 }, 16: {} };

/** Three jumps for Ninu, each with its sound. */
pose('Mc_rabbit_jump', rabbit, {
  frames: 17,
  under: {
    shadow: at('sdssdds', 12.1, 77.3, {
      scale: [1.073, 1.318],
      turn: -4,
      move: { 10: { x: 13.4, scale: [0.77, 0.95], alpha: 0.5 }, 16: {} },
    }),
  },
  show: {
    mouth: { 0: 2, 4: 0, 16: 2 },
    nearHind: { 0: 0, '8-12': 2 },
    farHind: { 0: 0, '8-12': 2 },
  },
  move: {
    all: {
      4: { dy: 5, scale: [1.05, 0.91] },
      8: { dy: -92, scale: [0.94, 1.13] },
      10: { dy: -130 },
      13: { dy: 5, scale: [1.05, 0.91], ease: -1 },
      16: {},
    },
    near: { 4: {}, 10: { turn: 24 }, 13: {} },
    far: { 4: {}, 10: { turn: 14 }, 13: {} },
    head: { 4: { turn: -4 }, 8: { turn: 5 }, 13: { turn: -5 }, 16: {} },
    nearEar: swing,
    farEar: swing,
  },
  scripts: {
    8() {
      if (game.currentLevel === 1) play('jumpSound', 'jumpSND');
    },
    16() {
      if (game.currentLevel === 1) stop('jumpSND');
    },
  },
  times: [3, 'jumpCount'],
  end: {
    1() {
      level1.send('ninu2', 'think');
      level1.send('bunny', 'lookninu');
    },
  },
});

// At the table.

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
      eyes: { 0: swap('Mc_Rabbit_eyesbottum', 2), 35: swap('Mc_Rabbit_eyesbottum', from(2)), 39: 5, 44: 2 },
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
pose('Mc_rabbit_eat', rabbit, {
  frames: 108,
  add: {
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
    eyes: swap('Mc_Rabbit_eyesbottum', 2),
    farFront: { '0-65': null, 66: 0 },
    mouth: { 0: 1, 8: 0, '19-23 29-33 39-43 51-58 70-74 80-84 90-94': 1 },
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

// Never seen in play.
pose('Mc_rabbit_sad', rabbit, {
  frames: 17,
  show: { eyes: swap('Mc_Rabbit_eyessad'), mouth: 4 },
  move: { head: { 8: { turn: 2.2 }, 16: {} } },
});
const nod = { head: { 8: { dy: 9 }, 12: { turn: -2.9, dx: -5 }, 30: { turn: -2.9, dx: -5 }, 34: { dy: 9 }, 38: {} } };
pose('Mc_rabbit_looking', rabbit, {
  frames: 40,
  show: { eyes: swap('Mc_Rabbit_eyeslooking', from(0)), mouth: { 0: 1, '9-12 35-38': 0 } },
  move: nod,
});
pose('Mc_rabbit_sayno', rabbit, {
  frames: 34,
  show: { eyes: { 0: 2, '9-27': 8 }, mouth: { 0: 0, '9-27': 5 } },
  move: {
    head: {
      9: { dx: -12, dy: 10 },
      12: { dx: -6, dy: 10 },
      15: { dx: -12, dy: 10 },
      18: { dx: -6, dy: 10 },
      24: { dx: -12, dy: 10 },
      33: {},
    },
  },
});

const hops = { scale: 1.249, mirror: true } as const;
const standing = { scale: [1.072, 1.316], turn: -4 } as const;
stateClip(
  'Mc_Rabbit2',
  {
    normal: 'Mc_rabbit_normal',
    sad: 'Mc_rabbit_sad',
    looking: 'Mc_rabbit_looking',
    laugh: 'Mc_rabbit_happy',
    'say no': 'Mc_rabbit_sayno',
    lookninu: 'Mc_rabbit_lookninu',
    comein: at('Mc_Rabbitjumplefttoright', -0.2, -5.7, hops),
    gocrib: at('Mc_Rabbitpickcrown', -0.2, -5.7, hops),
    cribnormal: at('Mc_rabbit_normal', -17.7, -141.3, { scale: 0.815 }),
    jump: 'Mc_rabbit_jump',
    nobanana: 'Mc_rabbit_saynothrow',
    noapple: 'Mc_rabbit_saynothrowcopy',
    eatcarrot: 'Mc_rabbit_eat',
    blank: null,
  },
  {
    over: { bunnyhit: at('hit', 2.2, -3, { scale: [0.412, 0.255], pivot: [-0.1, 0] }) },
    under: {
      shadow: at('shadow1', 13.5, 77.3, {
        ...standing,
        move: { 8: { x: -6.8, y: -78.3, scale: [0.88, 1.07], jump: true }, 9: { jump: true } },
      }),
    },
    without: { bunnyhit: ['blank'], shadow: ['comein', 'gocrib', 'jump', 'blank'] },
  },
);
