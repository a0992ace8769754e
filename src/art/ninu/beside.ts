/**
 * What stands in a scene, seen from the poses of a figure there. Where her hands reach over a table, her clips
 * bring a table of their own, exactly in place of the scene's: `const beside = seenFrom(ninu, stands)`.
 */
import { type At, at, box, but } from '../../library/clips.ts';
import { placeOf } from '../../library/place.ts';
import type { Front } from './front.ts';

export const seenFrom =
  (figure: At, stands: { readonly x: number; readonly y: number }) =>
  ({ symbol, x, y, how }: At): At => {
    const size = figure.how.scale as number;
    const { scaleX, scaleY } = placeOf(x, y, how);
    const scale = [scaleX / size, scaleY / size] as const;
    return at(symbol, (x - figure.x) / size - stands.x, (y - figure.y) / size - stands.y, { ...how, scale });
  };

/** The window in which a figure behind a table is seen: above the far edge, 120.5 from the middle of the table's picture. */
export const behind = ({ x, y, how }: At): string =>
  box(-1000, y - 120.5 * placeOf(x, y, how).scaleY - 1000, 3000, 1000);

/** She leans over a table of her own: her arms lie before it, all else of her is behind its edge. */
export const over = (table: At): Front => ({
  add: { table: but(table, { below: 'armR' }) },
  masks: { behind: behind(table) },
  inside: { dress: 'behind' },
});
