/** What the grandmother says: she leans to her listener, lifts a hand and speaks. */
import { at, from, loopFrom, picker, pops, swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Playing } from '../../library/playing.ts';
import { pose } from '../../library/pose.ts';
import { play } from '../../library/sounding.ts';
import { says } from '../../library/words.ts';
import { chat } from '../ninu/speaking.ts';
import { granny } from './granny.ts';

/** The grandparents' sentences. She stands mirrored where she says the second one. */
picker('Mc_txtgranny', 5, {
  1: says('Please look\nafter Remy!', [-207.2, -123.6, 1.386, 1.441]),
  2: says('Can you shop\nby yourself?', [-185.6, -144.3, 1.41, 1.45], 'mirrored'),
  3: says('Well done!\nTime to pay!', [-194.2, -131.5, 1.46, 1.54]),
  4: says('Okay!', [-84.8, -93.2, 0.82, 1.06]),
});

interface Talk extends Pick<Playing, 'talk' | 'scripts' | 'end'> {
  /** The first frame of her turning back, eight frames before the last. */
  until: number;
  sentence: number;
  balloon: readonly [x: number, y: number];
  /** Where her head leans: to the listener. */
  lean: number;
  /** How far she lifts her arm: about the shoulder, and the forearm to and fro while she speaks. */
  arm: readonly [whole: number, here: number, there: number];
  /** How she looks while she speaks, and from which of their frames as she turns back. */
  eyes: readonly [left: ClipName, right: ClipName, back: number];
  /** Her voice is heard: her lips move. Else her head and her hand alone speak. */
  aloud?: true;
  front?: readonly ('handL' | 'forearmL')[];
}

const atNinu = ['gmeyelokingdown2copy', 'gmeyeatskp2copy', 14] as const;
/** In the nursery her hand lies on the rail of the cot. */
const onRail = [-31, 97, 92] as const;
/** In the shop it must not seem to close on the fruit behind it. */
const aboveFruit = [7.5, 51, 42] as const;

function talk(name: ClipName, { until, sentence, balloon, lean, arm, eyes, aloud, front, ...plays }: Talk): void {
  const last = until + 8;
  const [x, y] = balloon;
  const [whole, here, there] = arm;
  const [left, right, back] = eyes;
  const { from: begin, to: end } = plays.talk ?? { from: 8, to: until };
  const turned = <Move>(move: Move) => ({ 8: move, [until]: move, [last]: {} });
  const speaking = (here: number, there: number) => ({
    ...turned({ turn: here }),
    ...chat(begin, end, { turn: here }, { turn: there }),
  });
  pose(name, granny, {
    frames: last + 1,
    add: { words: at('Mc_txtgranny', x, y, { scale: 0.57, show: sentence, ...pops('0-8', `${until}-${last}`, 0.3) }) },
    ...(front && { front }),
    back: ['bun', 'shadow'],
    show: {
      mouth: aloud ? { 0: 1, [`8-${until - 1}`]: swap('gmmouthtalk', loopFrom(0)) } : 1,
      eyeL: { 0: from(14), 8: swap(left, 0), [until]: swap(left, from(back)), [last]: 0 },
      eyeR: { 0: from(14), 8: swap(right, 0), [until]: swap(right, from(back)), [last]: 0 },
    },
    move: {
      head: speaking(lean, 0.1 * lean),
      lowerRight: speaking(here, there),
      // The elbow goes first: so her hand rises beside the rabbit's ears.
      right: { 4: { turn: whole }, [last - 4]: { turn: whole }, [last]: {} },
      armL: turned({ turn: -3, dx: 1.2, dy: -2.7 }),
      forearmL: turned({ dx: 3.9, dy: -3.9 }),
      handL: turned({ dx: 3.9, dy: -3.9 }),
    },
    ...plays,
  });
}

talk('Mc_GmD1nnu', {
  until: 30,
  sentence: 4,
  balloon: [-97.3, -158.9],
  lean: -14.2,
  arm: onRail,
  eyes: ['gmeyelokingdown2copy', 'gmeyeatskp2copy', 16],
  aloud: true,
  talk: { from: 9, to: 29, times: 2 },
  scripts: { 8: () => play('grannyOk') },
  end: true,
});

talk('Mc_GmD1nnucopy', {
  until: 41,
  sentence: 1,
  balloon: [-55.6, -167],
  lean: 7.7,
  arm: onRail,
  eyes: ['gmeyecopy', 'gmeyecopy3', 14],
  front: ['handL', 'forearmL'],
  talk: { from: 8, to: 40, times: 2 },
  end: true,
});

talk('Mc_GmD1nnucopy2', {
  until: 91,
  sentence: 2,
  balloon: [-86.5, -158.9],
  lean: -7.5,
  arm: aboveFruit,
  eyes: atNinu,
  end: true,
});

talk('Mc_GmD1nnucopy3', {
  until: 61,
  sentence: 3,
  balloon: [-86.5, -158.9],
  lean: -7.5,
  arm: aboveFruit,
  eyes: atNinu,
  end: true,
});
