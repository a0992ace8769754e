/** The page in which `npm run bench` counts the pictures that a slow device draws each second. */
import { exportRoot } from '../src/game/stage.ts';
import { startClock } from '../src/runtime/clock.ts';
import { loadFiles } from '../src/runtime/loader.ts';
import { useImages } from '../src/runtime/paint.ts';
import { Renderer } from '../src/runtime/renderer.ts';
import { step } from '../test/simulation.ts';
import { fullest, watch } from './fullest.ts';

/** Milliseconds for which the pictures are counted. */
const WATCHED = 2500;

const canvas = document.createElement('canvas');
const context = canvas.getContext('2d') as CanvasRenderingContext2D;
let renderer: Renderer;
/** What is done at each tick that the device finds time for. */
let draw: (() => void) | undefined;

const show = () => renderer.draw(exportRoot, canvas.width / 800, canvas.height / 480);

/** The canvas fills the window. */
async function open(): Promise<void> {
  const { manifest } = await (await fetch('manifest.json')).json();
  useImages((await loadFiles(manifest, () => undefined)).images);
  canvas.style.cssText = 'position: fixed; inset: 0; width: 100vw; height: 100vh';
  document.body.replaceChildren(canvas);
  startClock(24, { everyFrame: () => false, tick: () => draw && step(), draw: () => draw?.() });
}

/**
 * Plays until the level's fullest moment, of which the last second has been seen: on a canvas in the screen's full
 * resolution, or with half as many pixels a side.
 */
function goTo(level: number, isCoarse: boolean): void {
  const density = isCoarse ? devicePixelRatio / 2 : devicePixelRatio;
  [canvas.width, canvas.height] = [innerWidth * density, innerHeight * density];
  const { tick: full } = fullest(level);
  renderer = new Renderer(context);
  watch(level, tick => {
    if (tick > full - 24) show();
    return tick === full;
  });
}

/** The pictures a second from now on; with `everything`, nothing is kept from one to the next. */
async function pace(everything: boolean): Promise<number> {
  let shown = 0;
  draw = () => {
    if (everything) renderer = new Renderer(context);
    show();
    shown++;
  };
  const from = performance.now();
  await new Promise(done => setTimeout(done, WATCHED));
  draw = undefined;
  return (1000 * shown) / (performance.now() - from);
}

Object.assign(window, { open, goTo, pace });
