/**
 * What stands in a scene, seen from the poses of a figure there. Where her hands reach over a table, her clips
 * bring a table of their own, which lies exactly over the scene's: `const beside = seenFrom(ninu, stands)`.
 */
import { type At, at, box, but } from '../../library/clips.ts';
import type { Front } from './front.ts';

export const seenFrom =
  (figure: At, stands: { readonly x: number; readonly y: number }) =>
  ({ symbol, x, y, how }: At): At => {
    const size = figure.how.scale as number;
    const [across, down] = [how.scale ?? 1].flat() as [number, number?];
    const scale = [across / size, (down ?? across) / size] as const;
    return at(symbol, (x - figure.x) / size - stands.x, (y - figure.y) / size - stands.y, { ...how, scale });
  };

/** She leans over a table of her own: her arms lie before it, all else of her is behind its edge. */
export function over(table: At): Front {
  const [, height] = [table.how.scale ?? 1].flat() as [number, number];
  const edge = table.y - 122 * height;
  return {
    add: { table: but(table, { below: 'armR' }) },
    masks: { behind: box(-400, edge - 300, 800, 300) },
    inside: { dress: 'behind' },
  };
}
