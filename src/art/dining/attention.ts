/** Ninu between two meals: with each breath she looks for what is going on, and for whom the next dish is. */
import { from, itself, swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { figure } from '../../library/pose.ts';
import type { Script } from '../../runtime/timeline.ts';
import { front } from '../ninu/front.ts';
import { calm } from '../ninu/waiting.ts';

/** Where each look around begins; up to there she breathes, and looks at us. The story tells where she looks. */
const LOOKS = { guests: 25, mummy: 125, pogo: 223, rabbit: 259 };

const breathes: Script = clip => clip.playFrom(0);
/** Back to us, for one breath at least. */
const looksBack: Script = clip => clip.playFrom(1);

/** Her eyes change in a blink. */
const look = (eyes: ClipName) => swap(eyes, from(7));
const breath = calm();
export const attentive = figure(front, breath, {
  frames: 295,
  show: {
    eyes: {
      0: itself,
      // Pogo comes flying over the rabbit and over her head, and lands; and there is the rabbit, too.
      25: look('NIeyethink'),
      45: look('NIeyethinkcopy'),
      71: look('NIeyesidecopy'),
      99: look('NIeyedownside'),
      // At her mother, who is to taste; at us, who are to help; and at the plate.
      125: look('NIeyethinkcopy'),
      171: look('NIeye'),
      195: look('NIeyedown'),
      223: look('NIeyesidecopy'),
      259: look('NIeyedownside'),
    },
  },
  move: {
    head: {
      ...breath.move.head,
      25: {},
      '31-45': { turn: 6 },
      '51-71': { turn: 4 },
      '77-99': { turn: -7 },
      '105-118': { turn: 7 },
      '124-125': {},
      '131-171': { turn: 6 },
      '177-195': {},
      '201-216': { turn: 3 },
      '222-223': {},
      '229-252': { turn: -6 },
      '258-259': {},
      '265-288': { turn: 6 },
      294: {},
    },
  },
  labels: LOOKS,
  moments: { 0: 'looks' },
  scripts: { 24: breathes, 124: looksBack, 222: looksBack, 258: looksBack, 294: looksBack },
});
