/** What the words tell, in pictures: for those who can't read them yet. */
import { type At, middle } from '../../library/clips.ts';
import { type PictureName, sizes } from '../../library/pictures.ts';

/** Things side by side around a point, all about as large. */
export function row(
  pictures: readonly PictureName[],
  { x: centre, y, gap }: { x: number; y: number; gap: number },
): Record<string, At> {
  const large = pictures.map(picture => {
    const [width, height] = sizes[picture];
    return { picture, scale: Math.min(48 / height, 74 / width), width };
  });
  let x = centre - large.reduce((sum, { width, scale }) => sum + width * scale + gap, -gap) / 2;
  return Object.fromEntries(
    large.map(({ picture, scale, width }) => {
      const thing = middle(picture, x + (width * scale) / 2, y, { scale });
      x += width * scale + gap;
      return [picture, thing];
    }),
  );
}
