/** What the mother says at the table, and how she tastes what Ninu has cooked. */
import { closing, level5, play, stop } from '../../game/story.ts';
import { at, from, itself, loopFrom, pops, swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Playing } from '../../library/playing.ts';
import { pose } from '../../library/pose.ts';
import { leftTo, type Mother, mother } from './mother.ts';

interface Speech {
  sentence: number;
  /** The last frame before her words shrink; seven frames later she is silent. */
  until: number;
  words: readonly [x: number, y: number];
}
function says({ sentence, until, words: [x, y] }: Speech): Mother {
  const last = until + 7;
  const leans = { 8: { turn: 7.3 }, [until]: { turn: 7.3 }, [last]: {} };
  return {
    frames: last + 1,
    add: {
      words: at('texbnnu7', x, y, {
        scale: 0.59,
        mirror: true,
        show: sentence,
        ...pops('0-8', `${until}-${last}`, 0.3),
      }),
    },
    show: {
      mouth: { 0: 0, 8: swap('lipsing', loopFrom(0)), [until]: swap('lipsing', 6), [last]: 0 },
      eyes: {
        0: from(1),
        8: swap('mom_eye_01lookdowncopy', from(9)),
        [until]: swap('mom_eye_01lookdowncopy', from(1)),
        [last]: itself,
      },
    },
    move: { head: leans },
  };
}

pose('Mom_D2', mother, says({ sentence: 4, until: 62, words: [91.6, -36.9] }), {
  show: { handL: { 0: 3, 8: 0, 69: 3 } },
  move: leftTo({ 8: [-40, -10], 62: [-40, -10], 69: null }),
  scripts: { 8: () => play('momHi', 'momHiSND') },
  end() {
    stop('momHiSND');
    level5.send('ninu2', 'sayhi');
    level5.send('mom2', 'lookninu');
  },
});

pose('Mom_D2copy', mother, says({ sentence: 5, until: 62, words: [91.6, -36.9] }), {
  labels: { continuetalk: 39 },
  show: { handL: { 0: 3, 8: 0, 69: 3 } },
  move: leftTo({ 8: [-30, 20], 62: [-30, 20], 69: null }),
  talk: { from: 39, to: 62, times: 2 },
  end() {
    level5.send('ninu2', 'cooktalk');
    level5.send('mom2', 'lookninu');
  },
});

/** At the table and in the closing scene: what comes next differs. */
function praises(name: ClipName, end: Playing['end']): void {
  pose(name, mother, says({ sentence: 6, until: 65, words: [90.6, -18.1] }), {
    show: { handL: { 0: 3, 8: 8, 66: 0, 72: 3 } },
    move: leftTo({ 8: [-20, 30], 65: [-20, 30], 72: null }),
    scripts: { 8: () => play('momTasty', 'momTastySND'), 65: () => stop('momTastySND') },
    end,
  });
}
praises('Mom_D2copy2', () => {
  level5.send('ninu2', 'thanks');
  level5.send('mom2', 'lookninu');
});
praises('Mom_D2copy3', () => {
  closing.send('animbaby', 'thanks');
  closing.send('animmom', 'lookninu');
});

function tastes(name: ClipName, end: Playing['end']): void {
  pose(name, mother, {
    frames: 96,
    add: { bite: at('breadcopy3', 30, 6.6, { scale: 0.445, below: 'handL', on: '0-55', show: { 0: 0, 9: 1 } }) },
    show: {
      mouth: { 0: swap('lipsing', 9), 9: swap('lipsing', 0), 15: swap('lipsing', 11) },
      eyes: { 0: swap('mom_eye_01lookdowncopy', 0), 64: itself },
      handL: { 0: 7, 56: 3 },
    },
    move: leftTo({ 0: [0, 20], 9: [8, 0], 15: [0, 20], 47: [0, 20], 56: [8, 0], 64: null }),
    front: ['left'],
    hushes: ['eatSND'],
    scripts: {
      0: () => stop('momTastySND'),
      15: () => play('eatSound', 'eatSND'),
      47: () => stop('eatSND'),
      64: () => play('eatSound', 'eatSND'),
    },
    end,
  });
}
tastes('Mom_eat', () => {
  stop('eatSND');
  level5.send('mom2', 'tasty');
});
tastes('Mom_eatcopy', () => {
  stop('eatSND');
  closing.send('animmom', 'tasty');
});
