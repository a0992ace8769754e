/** How large a thing is seen on the stage. */
import { Clip } from './clip.ts';
import { apply, type Matrix, matrixOf, multiply, outline, type Point } from './geometry.ts';
import { alphaOf } from './hits.ts';
import { Picture, type Shape, type Thing } from './thing.ts';

/** What only takes taps is fainter. */
const FAINTEST = 0.01;

/**
 * `matrix` takes the thing's own units to the stage; each level of parts multiplies its own place
 * onto it.
 */
function corners(thing: Thing, matrix: Matrix): Point[] {
  if (thing instanceof Clip) {
    // A part that fails here drops out with all it holds. Its alpha is tested alone, not
    // multiplied by its parents'.
    const seen = thing.children.filter(({ onStage, visible, alpha }) => onStage && visible && alpha > FAINTEST);
    return seen.flatMap(part => corners(part, multiply(matrix, matrixOf(part))));
  }
  // Only fills count in a shape: the width of a stroke adds nothing.
  const points =
    thing instanceof Picture
      ? [0, 1, 2, 3].map(i => ({ x: i % 2 ? thing.width : 0, y: i > 1 ? thing.height : 0 }))
      : (thing as Shape).drawings.flatMap(({ path, fill }) => (alphaOf(fill) > FAINTEST ? outline(path).flat() : []));
  return points.map(point => apply(matrix, point));
}

/** Its longer side. */
export function extent(thing: Thing): number {
  const points = corners(thing, thing.stageMatrix);
  const side = (axis: 'x' | 'y') => {
    const along = points.map(point => point[axis]);
    // Without points, `Math.max()` would give -Infinity, so what shows nothing measures 0.
    return along.length ? Math.max(...along) - Math.min(...along) : 0;
  };
  return Math.max(side('x'), side('y'));
}
