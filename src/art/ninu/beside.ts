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

/** All that can be seen of whoever is behind a table: a window above its far edge. */
export function behind({ y, how }: At): string {
  const [across, down = across] = [how.scale ?? 1].flat() as [number, number?];
  return box(-1000, y - 120.5 * down - 1000, 3000, 1000);
}

/** She leans over a table of her own: her arms lie before it, all else of her is behind its edge. */
export const over = (table: At): Front => ({
  add: { table: but(table, { below: 'armR' }) },
  masks: { behind: behind(table) },
  inside: { dress: 'behind' },
});
