/** What Ninu could say and do in the shop, too: the story has no place for it yet. */
import { at, itself, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { play, stop } from '../../../library/sounding.ts';
import { both, front, leftTo } from '../../ninu/front.ts';
import { lips, says } from '../../ninu/speaking.ts';

/** A shrug: there was something else. */
const forgot = at('texbnnu5', -57.5, -150, { show: 1 });
pose('NI_sayforgot', front, says(forgot, { grow: '4-12', shrink: '48-56', tilt: -8 }), {
  labels: { continuetalk: 19 },
  show: { handL: 29, handR: 29 },
  move: both({
    wholeLeft: { 12: { turn: 12 }, 48: { turn: 12 }, 56: {} },
    left: { 12: { turn: 106 }, 48: { turn: 106 }, 56: {} },
  }),
  talk: { from: 19, to: 48, times: 2 },
  scripts: { 12: () => play('talkSound', 'TalkSND') },
  end: () => stop('TalkSND'),
});

/** She has it, and snaps her fingers. */
pose('NI_fingerclap', front, {
  frames: 35,
  show: { mouth: { 0: 1, '14-33': 7 }, handL: { 0: 0, '8-13': 30, '14-29': 35 } },
  move: leftTo({ 8: [-70, 20], 14: [-88, -10], 27: [-88, -10], 34: null }),
  end: true,
});

const beat = { frames: 60, move: { head: { 8: { turn: -5.4 }, 51: { turn: -5.4 }, 59: {} } } } as const;

/** Thanks, without a sound. */
pose('NI_fish5', front, beat, {
  show: { eyes: { 0: itself, '8-50': swap('NIeyethink') }, mouth: lips('8-50') },
  move: leftTo({ 8: [-12, 62], 51: [-12, 62], 59: null }),
});

/** A chat with somebody beside her. */
pose('NI_gossiping', front, beat, {
  show: { eyes: swap('NIeyesidecopy'), mouth: lips('8-50'), handL: { 0: 0, '4-54': 2 } },
  move: leftTo({ 8: [-92, 10], 51: [-92, 10], 59: null }),
});

/** She waves. */
pose('NI_byecopy2', front, {
  frames: 23,
  show: { handL: 2, mouth: 7 },
  move: { head: { 11: { turn: -5.7 }, 22: {} }, ...leftTo({ 0: [-92, 4], 11: [-110, 14], 22: [-92, 4] }) },
});

/** Which food was it? */
pose('NI_Think2petfood', front, {
  frames: 20,
  show: { eyes: swap('NIeyethink'), handL: 14 },
  move: { head: { 9: { turn: -3.7 }, 19: {} }, ...leftTo({ 0: [-50, 35], 9: [-48, 32], 19: [-50, 35] }) },
  front: ['left'],
  times: [3, 'thinkCount'],
  end: true,
});
