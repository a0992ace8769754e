/** Ninu speaks to the pets and to her grandmother; each sentence hands the story on. */
import { game, level1, loop, play, setHintPos, showHint, stop } from '../../game/story.ts';
import { at, from, itself, pops, swap } from '../../library/clips.ts';
import type { Show, Times } from '../../library/place.ts';
import { pose } from '../../library/pose.ts';
import { floor, withParrot } from './floor.ts';

/** To the right of her head, or over her left. */
const beside = (frame: number, shrink: string) => ({
  words: at('Mc_Ninu_Text_Step3', 82.7, -57.4, {
    mirror: true,
    scale: 0.57,
    show: frame,
    ...pops('4-11', shrink, 0.47),
  }),
});

/** She turns to the parrot and lifts a finger. */
function toParrot(until: number, down: number) {
  // The turn is repeated at `until` to hold it; without that key the arm would start sinking right
  // after frame 11. So 11 < `until` < `down` must hold. With 26 and 37, the arm is up from 11 to
  // 26 and at rest at 37, while the hand shows 23 from 5 to 26. `hand` is apart from `move`
  // because it belongs under the pose's `show`.
  return {
    move: {
      head: { 11: { turn: -5.5, ease: 1 }, [until]: { turn: -5.5 }, [down]: {} },
      perch: { 11: { turn: 4, ease: 1 }, [until]: { turn: 4 }, [down]: {} },
      right: { 11: { turn: -150, ease: 1 }, [until]: { turn: -150 }, [down]: {} },
    },
    hand: { 0: 0, [`5-${until}`]: 23 } as Times<Show>,
  };
}

const no = toParrot(26, 37);
// The `head` and `right` written after `...no.move` replace those from `toParrot`; only `perch` is
// kept from it. They still come to rest at 37, as the perch does. At that same frame the notes, on
// until 36, are gone and the bird's song stops, so these numbers go together.
pose('bodyBaby_Say_No_Pogo', withParrot, {
  frames: 69,
  add: {
    ...beside(0, '61-68'),
    notes: at('musiccopy', -95.9, 28.7, { scale: [0.57, 0.664], skew: [-2.2, -0.6], on: '0-36' }),
  },
  show: {
    eyes: swap('Eyefront_Pogo'),
    handR: no.hand,
    mouth: { 0: 1, 11: 10, 26: 1, 32: 8, 37: 1, 44: 3, 50: 1, 56: 8, 62: 1 },
  },
  move: {
    ...no.move,
    // No, no, no: head and finger wag.
    head: { 11: { turn: -5.5, ease: 1 }, 16: { turn: -7.9 }, 21: { turn: -5.5 }, 26: { turn: -7.9 }, 37: {} },
    right: { 11: { turn: -150, ease: 1 }, 16: { turn: -128 }, 21: { turn: -150 }, 26: { turn: -128 }, 37: {} },
  },
  talk: { sound: 11, from: 37, to: 61, times: 2 },
  scripts: { 37: () => stop('birdSingSND') },
  end: () => level1.send('ninu2', 'askpogo'),
});

const ask = toParrot(30, 38);
// The bird answers at 38, just when her arm is down again.
pose('bodyBaby_Say_Youarehungry', withParrot, {
  frames: 56,
  add: beside(1, '33-38'),
  show: {
    eyes: swap('Eyefront_Pogo'),
    handR: ask.hand,
    mouth: { 0: 1, 11: 10, 17: 8, 23: 3, 30: 8, 38: 1 },
  },
  move: ask.move,
  talk: { sound: 11, from: 12, to: 30, times: 6 },
  scripts: { 38: () => play('birdYesSound', 'birdYesSND') },
  end() {
    // The answer has only the frames from 38 to the end; whatever is left of it is cut before the
    // rabbit is called in.
    stop('birdYesSND');
    level1.send('bunny', 'comein');
  },
});

/**
 * `line` picks only the words; gesture and timing are the same for both poses. At 46 the balloon
 * begins to shrink and head and arm start back, and by 54, the last frame, all are at rest.
 */
const toRabbit = (line: number) =>
  ({
    frames: 55,
    add: { words: at('texbnnu5copy', -101.6, -124.2, { scale: 0.85, show: line, ...pops('0-8', '46-54', 0.3) }) },
    show: {
      eyes: {
        0: swap('Eyefrontblinkfb', from(0)),
        8: swap('Eyefront_Pogocopy', 0),
        46: swap('Eyefront_Pogocopy', from(0)),
        54: 0,
      },
      mouth: { 0: swap('Babymouth01lipss', 0), '8-45': swap('Babymouth01lipss', from(0)) },
      handR: { 0: 0, '8-49': 2 },
      forearmR: { 0: 1, '8-49': 0 },
    },
    move: {
      head: { 8: { turn: 7.4 }, 46: { turn: 7.4 }, 54: {} },
      right: { 8: { turn: -118, ease: 1 }, 27: { turn: -106 }, 46: { turn: -118 }, 54: {} },
    },
  }) as const;

pose('bodyBabyd1', withParrot, {
  ...toRabbit(0),
  talk: { sound: 8, from: 9, to: 46, times: 2 },
  end() {
    level1.send('bunny', 'jump');
    level1.send('ninu2', 'lookbunny');
  },
});
pose('bodyBabyd1copy', withParrot, toRabbit(1));

const both = toParrot(46, 54);
pose('bodyBaby_Say_You_Take_care__', withParrot, {
  frames: 57,
  add: beside(3, '49-56'),
  show: {
    eyes: swap('Eyefront_Pogo'),
    handR: both.hand,
    mouth: { 0: 1, 11: 8, 16: 1, 22: 8, 31: 1, 36: 8, 41: 1, 46: 8, 54: 1 },
  },
  move: both.move,
  talk: { sound: 11, from: 12, to: 46, times: 4 },
  // The hint is put up and placed before it is looked up and mirrored. The flip negates whatever
  // `scaleX` it has: 1 becomes -1, but -1 becomes 1 again, so it must run once per showing. If no
  // hint is found, the rest still runs.
  end() {
    showHint('h_asktofly');
    setHintPos(170, 225);
    const bubble = level1.find('hint');
    if (bubble) bubble.scaleX *= -1;
    game.responseTime = 0;
    level1.send('ninu2', 'normalparrot');
  },
});

/** Over to the grandmother, one hand lifted. */
const callsOver = {
  frames: 55,
  move: {
    head: { 7: { turn: -5.5 }, 47: { turn: -5.5 }, 54: {} },
    left: { 7: { turn: 128, ease: 1 }, 27: { turn: 118 }, 47: { turn: 128 }, 54: {} },
    right: { 7: { turn: -5 }, 47: { turn: -5 }, 54: {} },
    body: { 7: { dy: -2.4 }, 47: { dy: -2.4 }, 54: {} },
  },
} as const;
/**
 * Both poses that use this have 55 frames, and the eyes' range 7-53 covers the time her head is
 * turned. The mouth stops a little earlier, after 46, when the words start to go.
 */
const looksOver = {
  eyes: { 0: from(1), '7-53': swap('Eyefront_Pogo_look_at_copy', itself), 54: from(1) },
  mouth: { 0: swap('Babymouth01lipss', 1), '7-46': swap('Babymouth01lipss', from(1)) },
} as const;

/**
 * The end key lies one past the last frame shown: this balloon is on until 6 and would be full at
 * 7, where the standing one takes over at 0.573. `shrinks` likewise aims at 54 but is on only
 * until 53.
 */
const grows = { 0: { scale: 0.172, alpha: 0, jump: true }, 7: { scale: 0.57, alpha: 1 } } as const;
const shrinks = { 47: { scale: 0.573, jump: true }, 54: { scale: 0.17, alpha: 0 } } as const;
// The talking sound is a loop, so the start at 7 needs its stop at 47; without it the sound would
// run on into what follows.
pose('bodyBabycomegrannycopy', floor, {
  ...callsOver,
  // One balloon in four turns: it grows, stays, shrinks, and is gone.
  add: {
    growing: at('Mc_Ninu_Text_Step3copy', -27.3, -166.1, { show: 5, on: '0-6', move: grows }),
    standing: at('Mc_Ninu_Text_Step3copy2', -27.3, -166.1, { show: 5, on: '7-46', scale: 0.573 }),
    shrinking: at('Mc_Ninu_Text_Step3copy3', -27.3, -166.1, { show: 5, on: '47-53', move: shrinks }),
    gone: at('Mc_Ninu_Text_Step3copy4', -27.3, -166.1, { show: 5, on: '54', scale: 0.172, alpha: 0 }),
  },
  show: { ...looksOver, handL: { 0: 0, '7-47': 9 } },
  talk: { from: 8, to: 46, times: 3 },
  hushes: ['TALKSND'],
  scripts: { 7: () => loop('talkSound', 'TALKSND'), 47: () => stop('TALKSND') },
  end() {
    level1.send('granny1', 'sayok');
    level1.send('ninu2', 'lookgranny');
  },
});

pose('bodyBabycall', floor, {
  ...callsOver,
  add: {
    words: at('Mc_Ninu_Text_Step3', -35.3, -156.8, { scale: 0.57, show: 4, ...pops('0-7', '47-54', 0.3) }),
  },
  show: { ...looksOver, handL: { 0: 0, '7-47': 11 } },
  scripts: {
    // She calls twice, from 7 to 28 and from 31 to 53. Each call is stopped by hand, which leaves
    // a short gap between them and silence before the pose ends.
    7: () => play('callGranny', 'callGrannySND'),
    28: () => stop('callGrannySND'),
    31: () => play('callGranny', 'callGrannySND'),
    53: () => stop('callGrannySND'),
  },
  end() {
    level1.send('granny1', 'comein');
    level1.send('grandpa1', 'comein');
    // Set back to zero before `ninu2` gets its next message, as at the end of
    // `bodyBaby_Say_You_Take_care__`.
    game.responseTime = 0;
    level1.send('ninu2', 'normal');
  },
});
