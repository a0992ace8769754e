/** Ninu has an idea and snaps her fingers; she says yes; and she watches the water. */
import { at, from, itself, pops, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { loop, play, stop } from '../../../library/sounding.ts';
import { glint } from '../../guides/glint.ts';
import { front, leftTo } from '../../ninu/front.ts';
import { chat, lips, nods, says } from '../../ninu/speaking.ts';
import { calm } from '../../ninu/waiting.ts';

/**
 * `says` grows this on frames 23 to 30 and shrinks it on 77 to 84, so it is full just while her
 * lips, her hand and the talk sound are going. The part called `wand` in `add` below is another
 * thing, the skewer of stars.
 */
const wand = at('texbnnu5', 104, -118, { mirror: true, show: 25 });
/** Her hand beside her face while she talks. */
const HERE: readonly [number, number] = [-75, 28];
/**
 * `chat` moves the hand between the two, 2 across and 7 up. The hand reaches HERE on frame 23 and
 * `chat` takes over at 30, so talking starts without a jump.
 */
const THERE: readonly [number, number] = [-73, 21];
/** Her eyes are shut until it comes to her. */
pose('NI_chutakianim', front, says(wand, { grow: '23-30', shrink: '77-84' }), {
  add: {
    flash1: glint(-104, -28, 1.4, 14),
    flash2: glint(-82, -44, 0.9, 16),
    flash3: glint(-118, -4, 0.9, 17),
    flash4: glint(-138, -84, 1.4, 18),
    wand: at('Symbol50', -87, -41, {
      turn: -110,
      scale: 0.85,
      with: 'handL',
      below: 'handL',
      ...pops('14-20', '77-80', 0.1, 1),
    }),
  },
  show: {
    handL: { 0: 0, 8: 30, 14: 35, 19: 30, 80: 12, 82: 0 },
    eyes: { 0: from(1), '8-13': 8, 14: itself },
    mouth: { ...lips('30-76'), '14-29': 7 },
  },
  move: {
    head: {
      8: { turn: -3, dy: 2 },
      13: { turn: -4, dy: 3 },
      17: { turn: 4, dy: -3, ease: 1 },
      77: { turn: 4 },
      84: {},
    },
    body: { 13: { dy: 2 }, 17: { dy: -6, ease: 1 }, 22: { dy: -2 }, 77: { dy: -2 }, 84: {} },
    ...leftTo({
      0: [-58, 32],
      8: [-72, 38],
      13: [-72, 36],
      16: [-73, 14],
      23: HERE,
      ...chat(30, 77, HERE, THERE),
      84: null,
    }),
    handL: { 12: { turn: -24 }, 14: { turn: 26, ease: -1 }, 20: {} },
  },
  hushes: ['chutakiSND', 'TalkSND'],
  scripts: {
    // On this same frame her hand has turned over, her eyes come back and the skewer starts to pop
    // up: if the sound moves, they move with it.
    14: () => play('chutakiSound', 'chutakiSND'),
    30: () => loop('talkSound', 'TalkSND'),
    // A loop goes on until it is stopped under the same name; her lips rest from this frame too.
    77: () => stop('TalkSND'),
  },
  end: true,
});

pose('NI_Yesnogloves', front, {
  frames: 48,
  add: {
    // She lays it down behind the counter: it glides there with her hands.
    cutter: at('Mc_Heartshapecuttercopy', -1.5, 121, { scale: 0.569, below: 'handL' }),
  },
  show: { mouth: lips('14-27') },
  move: { head: nods, ...leftTo({ 14: [-26, 52], 39: [-26, 52], 47: null }) },
  scripts: { 14: () => play('yesSound', 'yesSND') },
  // The sound began on frame 14 of 48; whatever is left of it is cut off here.
  end: () => stop('yesSND'),
});

pose('NI_Normalbaglookwater', front, calm(), { show: { eyes: swap('NIeyedownside') } });
