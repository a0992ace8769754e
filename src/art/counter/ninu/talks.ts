/** Ninu has an idea and snaps her fingers; she says yes; and she watches the water. */
import { game, level4, loop, play, showHint, stop } from '../../../game/story.ts';
import { at, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { front, leftTo } from '../../ninu/front.ts';
import { lips, nods, says } from '../../ninu/speaking.ts';
import { calm } from '../../ninu/waiting.ts';

/** She has her next wish. */
const wishes = (wish: 'h_openfridge' | 'h_openshelfdoor1') => {
  showHint(wish);
  game.responseTime = 0;
  level4.send('ninu1', 'normal');
};

const wand = at('texbnnu5', 104, -118, { mirror: true, show: 25 });
pose('NI_chutakianim', front, says(wand, { grow: '23-30', shrink: '77-84' }), {
  show: { handL: { 0: 0, 8: 30, 14: 35, 30: 29, 80: 12, 82: 0 } },
  move: {
    ...leftTo({ 8: [-84, 44], 13: [-86, 22], 15: [-90, 12], 23: [-88, 18], 30: [-88, 24], 77: [-88, 24], 84: null }),
    handL: { 12: { turn: -24 }, 14: { turn: 26, ease: -1 }, 20: {} },
  },
  hushes: ['chutakiSND', 'TalkSND'],
  scripts: {
    14: () => play('chutakiSound', 'chutakiSND'),
    30: () => loop('talkSound', 'TalkSND'),
    77: () => stop('TalkSND'),
  },
  end() {
    wishes('h_openfridge');
    level4.tappable('hitfridgedoor');
  },
});

pose('NI_Yesnogloves', front, {
  frames: 48,
  show: { mouth: lips('14-39') },
  move: { head: nods, ...leftTo({ 14: [-26, 52], 39: [-26, 52], 47: null }) },
  scripts: { 14: () => play('yesSound', 'yesSND') },
  end() {
    stop('yesSND');
    wishes('h_openshelfdoor1');
  },
});

pose('NI_Normalbaglookwater', front, calm(), { show: { eyes: swap('NIeyedownside') } });
