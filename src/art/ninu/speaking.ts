/**
 * How Ninu speaks: her words grow beside her, her head turns under a blink, and lips and head move as long
 * as she talks. Hands, scripts and what comes next are told on top of it:
 *
 *   const hello = at('texbnnu7', 119.8, -115.7, { mirror: true, show: 1 });
 *   pose('NI_himom', front, says(hello, { tilt: 9.3, eyes: 'NIeyethinkcopy' }), {
 *     show: { handL: { 0: 0, '4-55': 2 } },
 *     move: leftTo({ 8: [-92, 10], ...chat(8, 51, [-92, 10], [-104, 14]), 59: null }),
 *   });
 */
import { type At, at, but, from, itself, loopFrom, pops, swap } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import { type Show, span, type Times } from '../../library/place.ts';
import { figure, rig } from '../../library/pose.ts';
import type { Front } from './front.ts';

interface Speech {
  /** When the words grow and shrink: between, she talks. */
  grow?: string;
  shrink?: string;
  /** How far she turns her head, and the eyes that look there. */
  tilt?: number;
  eyes?: ClipName;
  /** Ticks for which her voice is heard. If left out: until the words shrink. */
  voice?: number;
}

export function says(words: At, { grow = '0-8', shrink = '51-59', tilt = 5, eyes = 'NIeye', voice }: Speech = {}) {
  const [[, begin], [end, last]] = [span(grow), span(shrink)];
  const silent = voice ? begin + voice : end;
  return {
    frames: last + 1,
    add: { [words.how.as ?? 'words']: but(words, pops(grow, shrink, 0.3)) },
    show: {
      eyes: { 0: from(1), [begin]: swap(eyes, loopFrom(10)), [end]: swap(eyes, from(1)), [last]: itself },
      mouth: lips(`${begin}-${silent - 1}`),
    },
    move: {
      head: {
        [begin]: { turn: tilt, ease: 1 },
        ...chat(begin, silent, { turn: tilt }, { turn: 0.7 * tilt }),
        [end]: { turn: tilt },
        [last]: {},
      },
      body: { [begin]: { dy: -2.5, ease: 1 }, [end]: { dy: -2.5 }, [last]: {} },
    },
  } satisfies Front;
}

/** Words in a clip that repeats: in these ticks they come and go only once. */
export const lasting = ({ symbol, x, y, how: { show, ...how } }: At, ticks: number): At =>
  at(
    figure(rig({ words: at(symbol, 0, 0, { show, ...pops('0-6', `${ticks - 7}-${ticks - 1}`, 0.3) }) }), {
      stops: [ticks - 1],
    }),
    x,
    y,
    how,
  );

/** They move on these frames: `mouth: lips('14-39')`. */
export const lips = (frames: string): Times<Show> => ({
  0: swap('Babymouth01lipss', 0),
  [frames]: swap('Babymouth01lipss', loopFrom(6)),
});

/** To and fro while she talks; it ends as it began, for that is where the talk starts over. */
export function chat<Stop>(from: number, to: number, here: Stop, there: Stop): Times<Stop> {
  const beats = 2 * Math.max(1, Math.round((to - from) / 16));
  const beat = (i: number) => [Math.round(from + ((to - from) * i) / beats), i % 2 ? there : here] as const;
  return Object.fromEntries(Array.from({ length: beats + 1 }, (_, i) => beat(i)));
}

/** Yes! Her head, while she says so. */
export const nods = {
  14: { dy: 0 },
  18: { dy: 7 },
  22: { dy: -1 },
  26: { dy: 7 },
  30: { dy: -1 },
  34: { dy: 4 },
  39: {},
};
