/**
 * What stands in a scene, seen from the poses of a figure there. Where her hands reach over a table, her clips
 * bring a table of their own, which lies exactly over the scene's: `const beside = seenFrom(ninu, stands)`.
 */
import { type At, at } from '../../library/clips.ts';

export const seenFrom =
  (figure: At, stands: { readonly x: number; readonly y: number }) =>
  ({ symbol, x, y, how }: At): At => {
    const size = figure.how.scale as number;
    const [across, down] = [how.scale ?? 1].flat() as [number, number?];
    const scale = [across / size, (down ?? across) / size] as const;
    return at(symbol, (x - figure.x) / size - stands.x, (y - figure.y) / size - stands.y, { ...how, scale });
  };
