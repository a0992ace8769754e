/** The page in which `npm run bench` measures. */
import { exportRoot } from '../src/game/stage.ts';
import { loadFiles } from '../src/runtime/loader.ts';
import { useImages } from '../src/runtime/paint.ts';
import { Renderer } from '../src/runtime/renderer.ts';
import { LONG } from '../src/runtime/web-sound.ts';
import { step } from '../test/simulation.ts';
import { fullest, watch } from './fullest.ts';

export interface Cost {
  /** The fullest of each level. */
  moments: readonly Moment[];
  /** Bytes. */
  sound: number;
}
interface Moment {
  level: number;
  wish: string;
  pictures: number;
  /** Milliseconds. */
  tick: number;
  /**
   * The median time for clearing the canvas and drawing the same pictures with neither game step
   * nor renderer; tools/bench.ts divides `tick` by it.
   */
  bare: number;
}

/** How many ticks are measured from the fullest moment on. */
const MEASURED = 60;

/**
 * Sorts the given list in place and takes the upper middle: of 60 times the one at index 30. An
 * empty list gives 0.
 */
const middle = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1] ?? 0;

function costOf(level: number, context: CanvasRenderingContext2D): Moment {
  const { tick: full, wish, pictures: most } = fullest(level);
  watch(level, tick => tick === full);
  const renderer = new Renderer(context);

  const { width, height } = context.canvas;
  /** Reading a pixel waits until all is drawn. */
  const time = (run: () => void) => {
    const from = performance.now();
    run();
    context.getImageData(0, 0, 1, 1);
    return performance.now() - from;
  };
  const show = (by: Renderer) => by.draw(exportRoot, width / 800, height / 480);
  const [ticks, bare]: [number[], number[]] = [[], []];
  for (let i = 0; i < MEASURED; i++) {
    ticks.push(
      time(() => {
        step();
        show(renderer);
      }),
    );
    // Noted outside time(), so this pass counts in neither list, and by a new Renderer, which has
    // no earlier picture of its own to build on.
    const pictures = noted(context, () => show(new Renderer(context)));
    bare.push(
      time(() => {
        // Whatever drew last left its matrix, and clearRect would clear a different area under it.
        context.setTransform(1, 0, 0, 1, 0, 0);
        context.clearRect(0, 0, width, height);
        for (const draw of pictures) draw();
      }),
    );
  }
  return { level, wish, pictures: most, tick: middle(ticks), bare: middle(bare) };
}

/** The pictures that are drawn meanwhile, each ready to be drawn again by itself. */
function noted(context: CanvasRenderingContext2D, show: () => void): (() => void)[] {
  const pictures: (() => void)[] = [];
  const draw = context.drawImage.bind(context) as (...words: unknown[]) => void;
  // While show() runs, this hides the context's own method: a picture is noted, not drawn. Matrix
  // and alpha are taken now, since they may have changed by the time it is drawn again.
  context.drawImage = (...words: unknown[]) => {
    const [matrix, alpha] = [context.getTransform(), context.globalAlpha];
    pictures.push(() => {
      context.setTransform(matrix);
      context.globalAlpha = alpha;
      draw(...words);
    });
  };
  show();
  context.drawImage = draw;
  return pictures;
}

async function measure(): Promise<Cost> {
  const { manifest } = await (await fetch('manifest.json')).json();
  const { images, sounds } = await loadFiles(manifest, () => undefined);
  useImages(images);
  const canvas = document.createElement('canvas');
  // A tablet's.
  [canvas.width, canvas.height] = [2048, 1536];
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('No canvas');
  const moments = [1, 2, 3, 4, 5].map(level => costOf(level, context));
  return { moments, sound: await decoded(sounds) };
}

/** All short sounds stay decoded, and one tune. */
async function decoded(sounds: Record<string, ArrayBuffer>): Promise<number> {
  const context = new AudioContext();
  let [short, tune] = [0, 0];
  for (const file of Object.values(sounds)) {
    // Read first, as decoding detaches the buffer and its byteLength is then 0.
    const { byteLength } = file;
    const { length, numberOfChannels } = await context.decodeAudioData(file);
    // Decoded samples are 32-bit floats: a second of stereo at 48000 Hz takes 4 * 48000 * 2 =
    // 384000 bytes.
    const size = 4 * length * numberOfChannels;
    if (byteLength < LONG) short += size;
    else tune = Math.max(tune, size);
  }
  return short + tune;
}

// The bundle keeps its names to itself, so tools/bench.ts reaches measure() through window.
Object.assign(window, { measure });
