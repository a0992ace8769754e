/** The page in which the test of the drawing runs: a child plays, and each level is drawn in both ways. */
import { exportRoot, pointer } from '../src/game/stage.ts';
import { loadFiles } from '../src/runtime/loader.ts';
import { onMistake } from '../src/runtime/mistakes.ts';
import { useImages } from '../src/runtime/paint.ts';
import { Renderer } from '../src/runtime/renderer.ts';
import { game } from '../src/state.ts';
import { play } from './child.ts';
import { enter, start, step } from './simulation.ts';

const [WIDTH, HEIGHT] = [800, 480];
/** Ticks from one drawing to the next, and from one comparison to the next. */
const [DRAWN, HELD] = [3, 45];
const PATIENCE = 24 * 60 * 8;
/** How much a colour may differ, of 255. */
const SOFT = 20;

onMistake(() => undefined);

function paper(): CanvasRenderingContext2D {
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [WIDTH, HEIGHT];
  return canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
}

/** How often the drawing of changes was held against one of everything, and at which ticks and where they differ. */
async function bothWays(level: number): Promise<{ held: number; wrong: string[] }> {
  const { manifest } = await (await fetch('manifest.json')).json();
  const pictures = manifest.filter(({ src }: { src: string }) => !src.includes('.mp3'));
  useImages((await loadFiles(pictures, () => undefined)).images);
  const [changing, whole] = [paper(), paper()];
  const renderer = new Renderer(changing);
  const pixels = (context: CanvasRenderingContext2D) => context.getImageData(0, 0, WIDTH, HEIGHT).data;
  const wrong: string[] = [];
  let held = 0;
  start();
  enter(level);
  const child = play(game, pointer);
  for (let tick = 0; tick < PATIENCE && game.currentLevel === level; tick++) {
    child.next();
    step();
    if (tick % DRAWN) continue;
    renderer.draw(exportRoot, 1, 1);
    if (tick % HELD) continue;
    held++;
    // So no slight move waits.
    renderer.draw(exportRoot, 1, 1);
    new Renderer(whole).draw(exportRoot, 1, 1);
    const [one, other] = [pixels(changing), pixels(whole)];
    const apart = new Set<number>();
    for (let i = 0; i < one.length; i++) if (Math.abs((one[i] ?? 0) - (other[i] ?? 0)) > SOFT) apart.add(i >> 2);
    // Edges are rounded otherwise where an area ends: thin rows don't count, four pixels in a square do.
    const places = [...apart]
      .filter(i => [i + 1, i + WIDTH, i + WIDTH + 1].every(next => apart.has(next)))
      .map(i => `${i % WIDTH} ${Math.floor(i / WIDTH)}`);
    if (places.length) wrong.push(`tick ${tick}: ${places.length} pixels, from ${places[0]} to ${places.at(-1)}`);
  }
  return { held, wrong };
}

Object.assign(window, { bothWays });
