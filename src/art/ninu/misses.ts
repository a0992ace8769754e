/** Ninu's answers to things put down in the wrong place: no, then wrong, then focus. */
import { at, from, itself, pops, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { play, stop } from '../../library/sounding.ts';
import { both, front } from './front.ts';
import { lips } from './speaking.ts';

/**
 * The word shown is a frame of texbnnu5. In all three poses `grow` ends on the frame where the
 * script starts the voice, and `shrink` ends on the last frame: 9 and 48 of 49 frames for the no.
 * Change the timing of one and the others have to follow.
 */
const bubble = (frame: number, grow: string, shrink: string) => ({
  word: at('texbnnu5', 79.3, -130.6, { mirror: true, show: frame, ...pops(grow, shrink, 0.3) }),
});

// The forearm wags between 172 and 146 degrees. On its way up and down, at 7 and 44, it is
// shortened to 0.62 as if it pointed towards us, and the hand changes to 23 and back close to
// those frames.
pose('NI_No2', front, {
  frames: 49,
  add: bubble(6, '1-9', '40-48'),
  show: { handL: { 0: 0, '10-41': 23 }, mouth: { 0: 1, '9-40': 16 }, eyes: { 0: from(0), 9: from(8), 17: 0 } },
  move: {
    head: { 4: { turn: -2 }, 9: { turn: 7.2 }, 17: {}, 25: { turn: 4.7 }, 33: {}, 41: { turn: 4.7 }, 48: {} },
    body: { 5: { dy: 2.5 }, 11: {} },
    wholeLeft: { 9: { turn: 18 }, 40: { turn: 18 }, 48: {} },
    left: {
      3: { turn: -10 },
      7: { turn: 84, scale: [1, 0.62] },
      10: { turn: 172 },
      17: { turn: 146 },
      25: { turn: 172 },
      33: { turn: 146 },
      40: { turn: 172 },
      44: { turn: 70, scale: [1, 0.62] },
      48: {},
    },
    // Wide while she says it, then small.
    mouth: { 9: { grow: 0.7, jump: true }, 12: {}, 20: {}, 25: { grow: 0.5 }, 41: { jump: true } },
    handL: {
      10: { turn: -14 },
      14: { turn: 14 },
      20: { turn: -14 },
      28: { turn: 14 },
      36: { turn: -14 },
      41: {},
    },
  },
  scripts: { 9: () => play('noSound', 'SOUND_NO') },
  // This is the handle, the second name given to `play`, not the sound. The moods in hush.ts don't
  // stop it, so the pose has to.
  end: () => stop('SOUND_NO'),
});

// The turns add up along the arm: at 19 the forearm stands at 12 + 104 = 116 degrees and the hand
// at 116 + 22 = 138, mirrored on the right.
pose('NI_Wrong', front, {
  frames: 45,
  add: bubble(5, '5-12', '36-44'),
  show: { handL: 29, handR: 29, mouth: { 0: 0, '12-43': 4 } },
  move: {
    head: { 5: { turn: 2 }, 12: { turn: -9.7, ease: 1 }, 19: { turn: -6.2 }, 36: { turn: -6.2 }, 44: {} },
    body: { 5: { dy: 2 }, 12: { dy: -3, ease: 1 }, 19: {}, 36: {}, 44: {} },
    mouth: { 26: {}, 31: { grow: 0.55 }, 44: { jump: true } },
    ...both({
      wholeLeft: { 12: { turn: 12, ease: 1 }, 36: { turn: 12 }, 44: {} },
      left: { 13: { turn: 112, ease: 1 }, 19: { turn: 104 }, 36: { turn: 104 }, 44: {} },
      handL: { 8: { turn: -20 }, 15: { turn: 30 }, 20: { turn: 22 }, 37: { turn: 22 }, 44: {} },
    }),
  },
  back: ['left', 'right', 'armL', 'armR', 'legs'],
  scripts: { 12: () => play('wrong', 'worngSND') },
  end: () => stop('worngSND'),
});

/**
 * Numbers of NIpam_1: resting, pointing, then flat while the arms come down from 47 to 54.
 */
const pointing = { 0: 0, '7-47': 5, '48-53': 1 };
// The turned forearm replaces the left one for just as long as the hands point; both ranges have
// to stay equal.
pose('NI_Focus', front, {
  frames: 55,
  add: bubble(7, '7-15', '48-54'),
  show: {
    handL: pointing,
    handR: pointing,
    forearmL: { 0: itself, '7-47': swap('NIhand1copy3') },
    eyes: { 0: from(2), 7: from(7), 15: 39 },
    mouth: lips('15-47'),
  },
  move: {
    head: { 7: { turn: -1.5 }, 15: { turn: 3.7, ease: 1 }, 47: { turn: 3.7 }, 54: {} },
    body: { 7: { dy: 2 }, 15: { dy: -2, ease: 1 }, 47: { dy: -2 }, 54: {} },
    ...both({ left: { 7: { turn: -40 }, 16: { turn: -146, ease: 1 }, 47: { turn: -146 }, 54: {} } }),
  },
  scripts: { 15: () => play('focus', 'focusSND') },
  end: () => stop('focusSND'),
});
