/** What the words tell, in pictures: for those who can't read them yet. */
import { type At, inShape, middle } from '../../library/clips.ts';
import { type PictureName, sizes } from '../../library/pictures.ts';

/** A picture; or what is made of several, and how wide it stands there. */
export type Shown = PictureName | { width: number; put: (x: number, y: number) => At };

/** Things side by side around a point, all about as large. */
export function row(
  name: string,
  things: readonly Shown[],
  { x: centre, y, gap }: { x: number; y: number; gap: number },
): Record<string, At> {
  const large = things.map(thing => {
    if (typeof thing === 'object') return thing;
    const [width, height] = sizes[thing];
    const scale = Math.min(48 / height, 74 / width);
    return { width: width * scale, put: (x: number, y: number) => middle(thing, x, y, { scale }) };
  });
  let x = centre - large.reduce((sum, { width }) => sum + width + gap, -gap) / 2;
  const placed = large.map(({ width, put }, i) => {
    const thing = put(x + width / 2, y);
    x += width + gap;
    return [`${name} ${i + 1}`, thing];
  });
  return inShape(Object.fromEntries(placed));
}
