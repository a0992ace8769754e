/** Ninu watches how her pets like it. */
import { level5, loop } from '../../game/story.ts';
import { at, from, holder, swap } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { front } from '../ninu/front.ts';
import { calm } from '../ninu/waiting.ts';

pose('NI_Normalbaglookbunny', front, calm(), { show: { eyes: swap('NIeyedownside') } });

/** First at the rabbit, then at Pogo; and she laughs. */
pose('NI_Normalbaglook', front, {
  frames: 46,
  show: {
    eyes: {
      0: from(1),
      8: swap('NIeyedownside', 0),
      19: swap('NIeyedownside', from(0)),
      27: swap('NIeyesidecopy', 0),
      38: swap('NIeyesidecopy', from(1)),
      45: from(1),
    },
    mouth: 7,
  },
  move: {
    head: { 8: { turn: 7.5 }, 19: { turn: 7.5 }, 27: { turn: -6.7 }, 38: { turn: -6.7 }, 45: {} },
  },
  end() {
    loop('LaughSound', 'laughSND');
    level5.send('ninu2', 'laugh');
  },
});

// Never seen in play.
const eye = { scale: [0.207, 0.193] } as const;
holder(
  'NIeyecry',
  at('_366', -54, -15, eye),
  at('_366', 48, -15, { ...eye, mirror: true }),
  at('eyedropscopy', -48, 18, { scale: 0.557, turn: 20.3 }),
  at('eyedropscopy', 42, 18, { scale: 0.557, turn: 20.3, mirror: true }),
);
pose('NIcrybag', front, { frames: 17, show: { eyes: swap('NIeyecry'), mouth: 4, handL: 3, handR: 3 } });
