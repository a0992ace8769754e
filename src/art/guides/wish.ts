/** Ninu's thought bubble, in which every level shows what she wishes for. */
import { type At, at, clip, from, on } from '../../library/clips.ts';
import type { ClipName } from '../../library/names.ts';
import type { Script } from '../../runtime/timeline.ts';

/** Grows out of a corner, and is there on "end". */
export function bubble(name: ClipName, wishes: ClipName): void {
  clip(
    name,
    {
      hint: at(wishes, -62.9, 66.7, {
        scale: 0.217,
        pivot: [460.3, -163.9],
        alpha: 0,
        // About the middle of Ninu, to whom it points: so it stays as near to her as it is drawn.
        stretches: false,
        axis: -150,
        move: { 4: { x: 3.1, y: 16.8, scale: 1.2, pivot: [460.2, -163.8], alpha: 1 } },
      }),
    },
    { labels: { blank: 0, end: 4 }, stops: [0], end: true, scripts: { 1: turnBack, 4: turnBack } },
  );
}

/** Whichever side the cloud points to, things lie on it as the child finds them: never mirrored. */
const turnBack: Script = bubble => {
  const pictures = bubble.find('hint.pictures');
  const [a, b, c, d] = bubble.stageMatrix;
  if (pictures) pictures.scaleX = Math.sign(a * d - b * c);
};

/** What can stand on it: by frame the wish, if it has a name, and its pictures. */
type Wishes = Readonly<Record<number, readonly [id: string | null, ...pictures: At[]]>>;

export function wishes(name: ClipName, frames: number, table: Wishes): void {
  const rows = Object.entries(table);
  const pictures = rows.flatMap(([frame, [, ...pictures]]) =>
    Object.entries(on(frame, Object.fromEntries(pictures.map((picture, i) => [`wish${frame} ${i}`, picture])))),
  );
  const all = `pictures of ${name}` as ClipName;
  clip(all, Object.fromEntries(pictures), { frames });
  clip(
    name,
    { pictures: at(all, MIDDLE, 0, { pivot: [MIDDLE, 0], show: from(0), mask: 'cloud' }), cloud },
    {
      frames,
      labels: Object.fromEntries(rows.flatMap(([frame, [id]]) => (id ? [[id, Number(frame)]] : []))),
      stops: [0],
      masks: { cloud: CLOUD },
    },
  );
}

/** Of the cloud, from left to right. */
const MIDDLE = 457;
const cloud = at('hintshapecopy', 457.2, -151.2, { scale: 0.729, mirror: true, pivot: [-0.4, 0.4] });

/** Nothing is seen outside the cloud: its outline, as the picture has it. */
const CLOUD = {
  path: 'M44 101C22 106 8 92 14 76C2 62 12 44 28 44C28 24 52 14 68 24C82 8 112 8 124 22C144 12 168 24 166 44C184 48 188 70 176 80C180 98 158 108 144 100C130 114 104 114 92 104C78 114 54 112 44 101Z',
  x: 388.8,
  y: -209.1,
  move: { 0: { scale: 0.715 } },
};
