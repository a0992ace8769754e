/** What Ninu says at the worktable, and how she looks down at her work. */
import { at, itself, loopFrom, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { play, stop } from '../../../library/sounding.ts';
import { both, type Front, front, gloved, handsTo, leftTo } from '../../ninu/front.ts';
import { laughing } from '../../ninu/laughs.ts';
import { chat, lips, nods, says } from '../../ninu/speaking.ts';
import { mittens, TOGETHER } from './table-moods.ts';
import { licks, looksDown, tongue } from './work.ts';

/** Both arms wave the child over. */
const cook = at('texbnnu5', -134.2, -94.3, { show: 30 });
/**
 * The two ends of the forearm's swing, 26 degrees apart. It comes up to `away` at frame 10 and is
 * at `near` by 15, which is where `chat` takes over, so the waving begins without a jerk.
 */
const [near, away] = [{ turn: 138 }, { turn: 112 }];
// Frame 15 is the start of the talk as well as the label `continuetalk`, and 49 is its end: there
// `chat` stops, the raised arm is let go and the bubble begins to shrink. By 56 arm and bubble are
// both done. Whoever moves one of these frames must move its partners.
pose('NI_D01copy', front, says(cook, { grow: '3-14', shrink: '49-56', tilt: 5 }), {
  labels: { continuetalk: 15 },
  show: { handL: { 0: 0, '4-52': 2 }, handR: { 0: 0, '4-52': 2 } },
  move: both({
    wholeLeft: { 10: { turn: 12, ease: 1 }, 49: { turn: 12 }, 56: {} },
    left: { 10: { ...away, ease: 1 }, 15: near, ...chat(15, 49, near, away), 56: {} },
  }),
  talk: { sound: 14, from: 15, to: 49, times: 2 },
  end: true,
});

/** She turns the gloves before her eyes, and claps them to her cheeks. Oh, wow! */
const wow = at('texbnnu5', -134.2, -114, { show: 29 });
/**
 * Used at 32 and again at 48, so that after the other shape at 45 the mouth returns to exactly
 * this one.
 */
const round = swap('Babymouth01lipss', 10);
// Her hands start and finish at `TOGETHER`, where `mittens` holds them, so the change from and to
// her waiting shows no leap. At 30 the eyes jump: the open pair is put in that same frame, and
// would otherwise slide up from the lowered place. The cry comes at 34, when the bubble is full
// size and the gloves have been at her cheeks since 32.
pose('NI_Ohh', front, gloved, says(wow, { grow: '26-34', shrink: '57-64', voice: 18 }), {
  show: {
    eyes: { 0: 0, '8-29': swap('NIeyedown', 0), 30: swap('NIeye', loopFrom(10)), 64: 0 },
    mouth: { 0: 1, 32: round, 45: swap('Babymouth01lipss', 6), 48: round, 52: 1 },
  },
  move: {
    eyes: { 8: { dy: 8 }, 29: { dy: 8 }, 30: { jump: true } },
    head: { 8: { turn: 4.5, dy: 3 }, 21: { turn: -2, dy: 3 }, 34: { turn: 4.5 }, 57: { turn: 4.5 }, 64: {} },
    ...handsTo({ 0: TOGETHER, '8-27': [-34, 48], '32-57': [-62, 14], 64: TOGETHER }),
    ...both({
      handL: {
        8: { turn: 40 },
        14: { turn: -30 },
        20: { turn: 40 },
        27: { turn: -10 },
        32: { turn: 30 },
        57: { turn: 30 },
        64: {},
      },
    }),
  },
  scripts: { 34: () => play('ninuOh', 'SOUND_OH') },
  // `stop` takes the second of the two names given to `play`.
  end: () => stop('SOUND_OH'),
});

const thanks = at('texbnnu5', 96.7, -119.3, { mirror: true, show: 31 });
// `leftTo` must come after `handsTo`, whose still left hand it replaces. The hand picture changes
// halfway through each movement: at 4 between 0 and 8, and at 48 between 44 and 52.
pose('NI_nice', front, gloved, says(thanks, { shrink: '44-52', voice: 22 }), {
  show: { handL: { 0: 31, '4-48': 32 } },
  move: {
    ...handsTo({ 0: TOGETHER }),
    ...leftTo({ 0: TOGETHER, '8-44': [-50, 40], 52: TOGETHER }),
  },
  scripts: { 8: () => play('thanksSound', 'thanksSND') },
  end: () => stop('thanksSND'),
});

/** It smells so good that she licks her lips. Yes! She nods. */
pose('NI_Yes', front, gloved, {
  frames: 48,
  add: { tongue: licks(3, 8) },
  show: { eyes: { 0: swap('NIeyedown', 0), 13: itself }, mouth: lips('14-27') },
  move: {
    eyes: { '0-12': { dy: 8 }, 13: { jump: true } },
    head: { 0: { dy: 3 }, ...nods },
    ...handsTo({ 0: TOGETHER, '14-39': [-20, 44], 47: TOGETHER }),
  },
  scripts: { 14: () => play('yesSound', 'yesSND') },
  // Begun at 14, the word has until frame 47 to be heard.
  end: () => stop('yesSND'),
});

// Takes `gloved` and not `mittens`, which would also hold her hands at `TOGETHER` against the
// laugh.
pose('NI_Laughwithgloves', front, laughing, gloved, { times: [3, 'laughCount'], end: true });

/** Butter and mixture are hard work. */
const busy: Front = {
  ...looksDown,
  frames: 25,
  add: { tongue: tongue('0-24') },
  move: { head: { 12: { turn: 2.7 }, 24: {} }, body: { 12: { dy: -1.2 }, 24: {} } },
};
// `tongue('0-24')` gives 24 / 6 = 4 wags, at 0, 6, 12 and 18, turned by 8 and -10 in turn.
pose('NI_Normalbaglookdownbread', front, busy);
pose('NI_Normalbaglookdownbreadwithgloves', front, busy, mittens);
