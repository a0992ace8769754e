/** Ninu speaks to the pets and to her grandmother. */
import { at, but, from, itself, loopFrom, pops, swap } from '../../../library/clips.ts';
import type { Move, Times } from '../../../library/place.ts';
import { figure, pose } from '../../../library/pose.ts';
import { play, stop } from '../../../library/sounding.ts';
import { chat, lips, says } from '../../ninu/speaking.ts';
import { perched } from '../../pets/pogo.ts';
import { floor, withPogo } from './floor.ts';
import { song } from './parts.ts';

/** Her sentence, over the bow on the right: lower down it would seem to be Remy's. */
const beside = (sentence: number, shrink: string) => ({
  words: at('Mc_Ninu_Text_Step3', 56, -136, {
    mirror: true,
    scale: 0.57,
    show: sentence,
    ...pops('4-11', shrink, 0.47, 1),
  }),
});

/** She leans to Pogo, lifts him and a finger, and talks to him. */
const toPogo = (from: number, to: number, home: number) =>
  ({
    lean: { 3: { turn: 1 }, 11: { turn: -2.5, ease: 1 }, [to]: { turn: -2.5 }, [home]: {} },
    perch: { 4: { turn: -1.5 }, 11: { turn: 7, ease: 1 }, ...chat(from, to, { turn: 7 }, { turn: 5.5 }), [home]: {} },
    head: { 3: { turn: 1 }, 11: { turn: -3, ease: 1 }, ...chat(from, to, { turn: -3 }, { turn: -0.5 }), [home]: {} },
    wholeRight: { 11: { turn: -14, ease: 1 }, [to]: { turn: -14 }, [home]: {} },
    right: {
      3: { turn: 8 },
      11: { turn: -142, ease: 1 },
      ...chat(from, to, { turn: -142 }, { turn: -130 }),
      [home]: {},
    },
  }) satisfies Record<string, Times<Move>>;

pose('bodyBaby_Say_No_Pogo', withPogo, {
  frames: 69,
  add: {
    ...beside(0, '61-68'),
    // Shh! And the last of them are gone.
    notes: but(song, { on: '0-36', move: { 28: {}, 36: { alpha: 0 } } }),
  },
  show: {
    eyes: { 0: swap('Eyefront_Pogo'), '44-56': swap('Eyefront_Pogo_look_at_copy') },
    handR: { 0: 0, '5-65': 23 },
    mouth: { 0: 1, 11: 10, 62: 1 },
  },
  move: {
    ...toPogo(11, 26, 37),
    // No, no, no: head and finger wag. Then the finger is on her lips: Remy sleeps!
    head: {
      3: { turn: 1 },
      11: { turn: -3, ease: 1 },
      16: { turn: -5.4 },
      21: { turn: -3 },
      26: { turn: -5.4 },
      36: { turn: 5, dx: 10, ease: 1 },
      49: { turn: 7, dx: 10 },
      61: { turn: 5, dx: 10 },
      68: {},
    },
    right: {
      3: { turn: 8 },
      11: { turn: -152, ease: 1 },
      16: { turn: -130 },
      21: { turn: -152 },
      26: { turn: -130 },
      36: { turn: -224, ease: 1 },
      61: { turn: -224 },
      68: { turn: -360 },
    },
    wholeRight: { 11: { turn: -14, ease: 1 }, 26: { turn: -14 }, '36-61': { dx: -13, dy: -9 }, 68: {} },
    // Round enough to be seen on both sides of her finger.
    mouth: { 26: {}, '36-61': { grow: 1.4 }, 62: {} },
    forearmR: { 26: {}, '36-61': { scale: [1, 1.35] }, 68: {} },
    handR: {
      11: { turn: -10 },
      14: { turn: 12 },
      19: { turn: -12 },
      24: { turn: 12 },
      '36-61': { turn: 34, dx: 5, dy: 9 },
      68: {},
    },
  },
  front: ['right'],
  talk: { sound: 11, from: 37, to: 61, times: 2 },
  scripts: { 37: () => stop('birdSingSND') },
  end: true,
});

/** And how hungry he is! He pats his belly, and his tongue shows. Four plays last as long as her question. */
const hungry = figure(perched, {
  frames: 29,
  show: { beak: { 0: 8, 4: 2, 23: 8 } },
  move: {
    head: { 6: { turn: -9, dy: 2 }, 22: { turn: -9, dy: 2 }, 28: {} },
    wing: { 5: { turn: 104 }, ...chat(5, 23, { turn: 104 }, { turn: 82 }), 28: {} },
    trunk: { 7: { dy: 1.5 }, 14: {}, 21: { dy: 1.5 }, 28: {} },
  },
  front: ['wing'],
});

/** Yes! Wide-eyed, his beak as open as his voice is loud. */
const saysYes = figure(perched, {
  show: { nearEye: 0, farEye: 0, beak: { 0: 8, 2: 4, 3: 2, 4: 0, 7: 4, 12: 8 } },
});

const rubs = (here: Move, there: Move) => ({ 12: here, 16: there, 21: here, 25: there, 30: here });

pose('bodyBaby_Say_Youarehungry', withPogo, {
  frames: 56,
  add: beside(1, '33-38'),
  show: {
    pogo: { 0: swap('parrotnormal'), '12-37': swap(hungry), '38-50': swap(saysYes) },
    // Who is coming there?
    eyes: { 0: swap('Eyefront_Pogo'), 50: swap('Eyefront_Pogo', from(4)), 54: swap('Eyefront_Pogocopy') },
    handR: { 0: 0, '7-33': 8 },
    mouth: { 0: 1, 11: 10, 17: 8, 23: 3, 30: 8, 38: 1 },
  },
  move: {
    ...toPogo(12, 30, 38),
    head: { ...toPogo(12, 30, 38).head, 50: {}, 55: { turn: 5 } },
    // She rubs her belly: so even a child who can't read yet understands.
    wholeRight: { 8: { turn: 8 }, 30: { turn: 8 }, 38: {} },
    right: { 11: { turn: 86, ease: 1 }, ...rubs({ turn: 86 }, { turn: 50, dy: 4 }), 38: {} },
    handR: { 11: { turn: 14 }, ...rubs({ turn: 14 }, { turn: 34 }), 38: {} },
    // Yes, yes!
    pogo: { 39: {}, 42: { dy: -7, turn: 7 }, 45: {}, 48: { dy: -7, turn: 7 }, 51: {} },
  },
  talk: { sound: 11, from: 12, to: 30, times: 6 },
  scripts: { 38: () => play('birdYesSound', 'birdYesSND') },
  end: () => stop('birdYesSND'),
});

const toRabbit = (line: number) =>
  [
    says(at('texbnnu5copy', -101.6, -124.2, { scale: 0.85, show: line }), { shrink: '46-54', tilt: 7.4 }),
    {
      show: {
        eyes: {
          0: from(0),
          8: swap('Eyefront_Pogocopy', 0),
          46: swap('Eyefront_Pogocopy', from(0)),
          54: 0,
        },
        handR: { 0: 0, '8-49': 2 },
        forearmR: { 0: itself, '8-49': swap('NIhand1copy3') },
      },
      move: {
        wholeRight: { 8: { turn: -16, ease: 1 }, 46: { turn: -16 }, 54: {} },
        // Hop, hop: her hand shows how.
        right: { 8: { turn: -106, ease: 1 }, ...chat(9, 46, { turn: -106 }, { turn: -84 }), 54: {} },
        handR: { 8: { turn: 10 }, ...chat(9, 46, { turn: 10 }, { turn: -12 }), 54: {} },
      },
    },
  ] as const;

pose('bodyBabyd1', withPogo, ...toRabbit(0), {
  talk: { sound: 8, from: 9, to: 46, times: 2 },
  end: true,
});
pose('bodyBabyd1copy', withPogo, ...toRabbit(1));

/** Yes, he will! He lays a wing on his chest. */
const agrees = figure(perched, {
  frames: 34,
  show: { beak: { 0: 8, 7: 2, 12: 8 } },
  move: {
    head: { 3: {}, 7: { turn: -12, dy: 4 }, 11: { turn: 6 }, 15: { turn: -12, dy: 4 }, 20: { turn: 4 }, 26: {} },
    wing: { 5: {}, 9: { turn: 112 }, 18: { turn: 104 }, 24: {} },
    trunk: { 5: {}, 9: { dy: -3 }, 13: {}, 17: { dy: -3 }, 21: {} },
  },
});

/** First to him, then to the rabbit; the sentence ends as it began. */
const toBoth = (him: Move, it: Move) => ({ '12-25': him, 29: it, 34: { ...it, dy: 1.5 }, 41: it, 46: him });

pose('bodyBaby_Say_You_Take_care__', withPogo, {
  frames: 57,
  add: beside(3, '49-56'),
  show: {
    pogo: { 0: swap('parrotnormal'), '13-46': swap(agrees) },
    // To the one, and to the other.
    eyes: {
      0: swap('Eyefront_Pogo', from(7)),
      12: swap('Eyefront_Pogo', from(7)),
      27: swap('Eyefront_Pogocopy', from(7)),
      42: swap('Eyefront_Pogo', from(7)),
    },
    handR: { 0: 0, '5-46': 23 },
    mouth: { 0: 1, 11: 8, 16: 1, 22: 8, 31: 1, 36: 8, 41: 1, 46: 8, 54: 1 },
  },
  move: {
    ...toPogo(12, 46, 54),
    lean: { 3: { turn: 1 }, 11: { turn: -3.5, ease: 1 }, ...toBoth({ turn: -3.5 }, { turn: 4 }), 54: {} },
    head: { 3: { turn: 1 }, 11: { turn: -4, ease: 1 }, ...toBoth({ turn: -4 }, { turn: 6 }), 54: {} },
    right: { 3: { turn: 8 }, 11: { turn: -142, ease: 1 }, ...toBoth({ turn: -142 }, { turn: -110 }), 54: {} },
    // From above: the rabbit's ears are tall.
    handR: toBoth({}, { turn: 56 }),
  },
  talk: { sound: 11, from: 12, to: 46, times: 4 },
  end: true,
});

/** Up and over to the grandmother. */
const callsOver = {
  head: { 3: { turn: 1 }, 7: { turn: -5.5, ease: 1 }, ...chat(8, 46, { turn: -5.5 }, { turn: -2.5 }), 54: {} },
  body: { 3: { dy: 1 }, 8: { dy: -2.4, ease: 1 }, 46: { dy: -2.4 }, 54: {} },
  right: { 7: { turn: -5 }, 47: { turn: -5 }, 54: {} },
  handR: { 9: { turn: -8 }, 47: { turn: -8 }, 54: {} },
};
const looksOver = {
  eyes: { 0: from(1), '7-53': swap('Eyefront_Pogo_look_at_copy', itself), 54: from(1) },
  mouth: { 0: swap('Babymouth01lipss', 1), '7-46': swap('Babymouth01lipss', loopFrom(1)) },
} as const;

/** Where she speaks to her grandmother: it leaves Pogo on the crib's corner free. */
const overThere = [-106, -118] as const;

pose('bodyBabycomegrannycopy', floor, {
  frames: 55,
  add: {
    words: at('Mc_Ninu_Text_Step3copy4', ...overThere, { scale: 0.57, show: 5, ...pops('0-7', '47-54', 0.3) }),
  },
  show: { ...looksOver, handL: { 0: 0, '7-47': 9 }, handR: { 0: 0, '14-42': 2 } },
  // I, and you!
  move: {
    ...callsOver,
    body: { ...callsOver.body, 12: { dy: -2.4 }, 21: { turn: 4, dy: -2.4 }, 35: { turn: 4, dy: -2.4 } },
    left: { 7: { turn: -83.2, ease: 1 }, ...chat(8, 46, { turn: -83.2 }, { turn: -97 }), 54: {} },
    handL: { 7: { turn: -10 }, ...chat(8, 46, { turn: -10 }, { turn: 10 }), 54: {} },
    // Her hand comes up before her, and goes down so: beside her sits the rabbit.
    wholeRight: { 12: {}, 17: { turn: 34 }, 20: { turn: -20 }, 36: { turn: -20 }, 39: { turn: 34 }, 44: {} },
    right: {
      12: { turn: -5 },
      17: { turn: -104, scale: [1, 0.6] },
      20: { turn: -156, ease: 1 },
      28: { turn: -142 },
      36: { turn: -156 },
      39: { turn: -104, scale: [1, 0.6] },
      44: { turn: -5 },
      54: {},
    },
  },
  talk: { sound: 7, from: 8, to: 46, times: 3 },
  end: true,
});

/** A hand at her mouth: twice she calls. */
pose('bodyBabycall', floor, {
  frames: 55,
  add: {
    words: at('Mc_Ninu_Text_Step3', ...overThere, { scale: 0.57, show: 4, ...pops('0-7', '47-54', 0.3) }),
  },
  show: { ...looksOver, mouth: lips('7-25 31-49'), handL: { 0: 0, '7-47': 11 } },
  move: {
    ...callsOver,
    wholeLeft: { 7: { turn: 10, ease: 1 }, 47: { turn: 10 }, 54: {} },
    left: { 7: { turn: -160, ease: 1 }, 47: { turn: -160 }, 54: {} },
  },
  front: ['left'],
  scripts: {
    7: () => play('callGranny', 'callGrannySND'),
    28: () => stop('callGrannySND'),
    31: () => play('callGranny', 'callGrannySND'),
    53: () => stop('callGrannySND'),
  },
  end: true,
});

/** Never seen in play: she is sad with Pogo, who cries. */
pose('bodyBaby_Sad_wid_Pogo', withPogo, {
  frames: 77,
  add: {
    words: at('Mc_Ninu_Text_Step3', 82.7, -57.4, {
      mirror: true,
      scale: 0.57,
      show: 1,
      ...pops('0-6', '68-76', 0.54, 1),
    }),
  },
  show: {
    pogo: swap('sobbingtodog'),
    eyes: swap('Eyefront_Pogo'),
    mouth: { 0: 0, 8: 4, 14: 0, 20: 5, 25: 4, 31: 5, 39: 0, 45: 4, 51: 0, 57: 5, 63: 0 },
  },
  move: { head: { 8: { turn: -3.5, ease: 1 } } },
});
