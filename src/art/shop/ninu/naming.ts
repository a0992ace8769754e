/** A wanted thing lies in the trolley, and Ninu tells the child its name: this is the lesson. */

import type { Good } from '../../../game/levels/shop/sections.ts';
import { call, game, play } from '../../../game/story.ts';
import { at, type Clip, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { both, front } from '../../ninu/front.ts';
import { says } from '../../ninu/speaking.ts';

const name = at('texbnnu5', 106.6, -114, { mirror: true, as: 'thint' });
const good = () => game.storeName as Good;

pose('NI_D01', front, says(name, { grow: '3-14', shrink: '49-56', tilt: -5.3 }), {
  show: {
    handL: { 0: 0, '5-53': swap('c_finger', 13) },
    handR: { 0: 0, '5-53': swap('c_finger', 13) },
  },
  move: both({
    left: { 7: { turn: 100 }, 14: { turn: 124, ease: 1 }, 49: { turn: 124 }, 56: {} },
  }),
  scripts: {
    3: clip => (clip.find('thint') as Clip | undefined)?.goTo(good()),
    14: () => play(`${good()}Sound`),
  },
  end: () => call.afterCallName(),
});
