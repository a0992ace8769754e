/** A wanted thing lies in the trolley. Ninu lifts it up and tells the child its name: this is the lesson. */
import { at, itself, loopFrom, swap } from '../../../library/clips.ts';
import { type Good, rows } from '../../../library/goods.ts';
import { spans } from '../../../library/place.ts';
import { figure, pose, rig } from '../../../library/pose.ts';
import { play } from '../../../library/sounding.ts';
import type { Clip } from '../../../runtime/clip.ts';
import { HOME, type Place } from '../../../runtime/geometry.ts';
import { tween } from '../../../runtime/tweens.ts';
import { game } from '../../../state.ts';
import { front, handsTo } from '../../ninu/front.ts';
import { says } from '../../ninu/speaking.ts';
import { sizeOf } from '../goods.ts';

const named = () => game.storeName as Good;

/** What she holds up, and how it lies in the trolley. */
let lifted: { good: Clip; home: Partial<Place> } | undefined;

/** The height of her hands, measured in the trolley: what she names stands on them. */
const ON_HANDS = -82;

function lift(): void {
  const good = game.currentTrolly?.find(`tr_${named()}`) as Clip | undefined;
  if (!good) return;
  const { x, y, regX, regY, scaleX, scaleY, skewX, skewY } = good;
  lifted = { good, home: { x, y, regX, regY, scaleX, scaleY, skewX, skewY } };
  const [wide, high] = sizeOf(good.definition.name);
  const size = Math.min(74 / wide, 47 / high);
  const up = { ...HOME, x: 2, y: ON_HANDS - (high * size) / 2, scaleX: size, scaleY: size };
  tween(good, [{ to: up, time: 290, ease: 'quad-in-out' }]);
}

function layBack(): void {
  if (lifted) tween(lifted.good, [{ to: lifted.home, time: 290, ease: 'quad-in-out' }]);
  lifted = undefined;
}

/** Over her head: it hides nothing on the shelf. */
const word = at('texbnnu5', -20, -190, { mirror: true, as: 'thint' });

/** Her lips can say all words, one after another: frames from the beginning of one to the next. */
const ROOM = 36;
const begins = (word: number) => ROOM * (word + 1);
const moves = rows.flatMap(([, { voice }], word) =>
  spans(voice).map(([first, last]) => [`${begins(word) + first}-${begins(word) + last}`, loopFrom(6)]),
);
const lips = figure(rig({ lips: at('Babymouth01lipss') }), {
  frames: begins(rows.length),
  show: { lips: { 0: 0, ...Object.fromEntries(moves) } },
  scripts: { 0: lips => lips.playFrom(begins(rows.findIndex(([good]) => good === named()))) },
});

pose('NI_D01', front, says(word, { grow: '3-14', shrink: '49-56', tilt: -5.3, voice: 24 }), {
  show: { mouth: { 0: swap('Babymouth01lipss', 0), '14-49': swap(lips, itself) } },
  move: {
    ...handsTo({ 7: [-27, 122], 14: [-25, 98], 49: [-25, 98], 56: null }),
  },
  scripts: {
    3: ninu => (ninu.find('thint') as Clip | undefined)?.goTo(named()),
    7: lift,
    14: () => play(`${named()}Sound`, 'nameSND'),
    49: layBack,
  },
  // Also when the next thing cuts her short
  onLeave: layBack,
  end: true,
});
