/** The stage in its window: its size, the way the device is held, and the picture behind which the game pauses. */
import { provide } from '../game/calls.ts';
import { callUnpause } from '../game/pause.ts';
import { updateVolume } from '../game/volume.ts';
import { playSound } from '../library/sounding.ts';
import { game } from '../state.ts';

export const STAGE = { width: 800, height: 480, fps: 24 };
/** Turned, a phone tells its new size a little late. */
const DELAY = 100;

export const element = (id: string) => document.getElementById(id) as HTMLElement;
export const canvas = () => element('canvas') as HTMLCanvasElement;
export const show = (id: string, shown: boolean) => {
  element(id).style.display = shown ? 'block' : 'none';
};

/** Canvas pixels for a unit of the stage. */
export const scale = { x: 1, y: 1 };
/** The screen's own pixels for one of the page, when it was last scaled. */
let density = 1;
/** The device is too slow: until the page is loaded again, it may draw fewer pixels. */
let isCoarse = false;
/** Milliseconds from picture to picture that are quick enough: then two of three ticks are drawn. */
const IN_TIME = 1500 / STAGE.fps;
/** Milliseconds by which the last pictures were late, added up; a quick one takes some off. */
let late = 0;
/** `late` grows to this in ten seconds with ten pictures a second. */
const TOO_LATE = 3750;
let drawnAt = 0;

interface Fit {
  /** Canvas pixels for a unit of the stage. */
  scaleX: number;
  scaleY: number;
  /** On the page. */
  width: number;
  height: number;
}

/** `stretch`: the stage fills the window, or else keeps its proportions. */
export function fit(width: number, height: number, density: number, stretch: boolean): Fit {
  let [x, y] = [width / STAGE.width, height / STAGE.height];
  if (!stretch) x = y = Math.min(x, y);
  return { scaleX: density * x, scaleY: density * y, width: STAGE.width * x, height: STAGE.height * y };
}

export function makeResponsive(): void {
  const rescale = () => setTimeout(scalingPass, DELAY);
  window.addEventListener('resize', rescale);
  // A tablet may tell its new size first, and how it is held later.
  screen.orientation?.addEventListener?.('change', rescale);
  // A phone may tell last how much it keeps for itself below the stage, and without a new size of its window.
  if ('ResizeObserver' in window) new ResizeObserver(rescale).observe(element('container'));
  // At once: the title is never seen in another size.
  scalingPass();
}

function scalingPass(): void {
  // In a new size everything is drawn anew, on quick devices too.
  late = 0;
  density = window.devicePixelRatio;
  const drawnDensity = isCoarse && density > 1 ? Math.max(1, density / 2) : density || 1;
  // Turned, some phones tell the old size of their window for a while. The container has the new one at once.
  const { offsetWidth, offsetHeight } = element('container');
  const isHigh = offsetHeight > offsetWidth;
  const stretch = game.isMobile && !isHigh;
  // What the phone keeps for itself, below the stage.
  const strip = Number.parseFloat(getComputedStyle(element('animation_container')).bottom);
  // In a nearly square window everybody would be far too tall: the stage is no higher than on a tablet's whole screen.
  const room = Math.min(offsetHeight - strip, 0.75 * offsetWidth);
  const { scaleX, scaleY, width, height } = fit(offsetWidth, room, drawnDensity, stretch);
  [scale.x, scale.y] = [scaleX, scaleY];
  for (const id of ['canvas', 'animation_container', 'dom_overlay_container']) {
    Object.assign(element(id).style, { width: `${width}px`, height: `${height}px` });
  }

  // Nobody turns a laptop, nor a tablet that is held level and shows the game in half its screen: there it plays
  // between bars.
  const upright = game.isMobile && isHigh && !/^landscape/.test(screen.orientation?.type);
  game.gameMode = upright ? 'portrait' : 'landscape';
  game.lockGame = upright ? 1 : null;
  document.body.classList.toggle('portrait', upright);
  show('portraitHint', upright);
  showBlackPatch(!upright && game.Paused ? 2 : 1);
  updateVolume();
}

/** Asked before each picture whether the device keeps pace. */
export function watchPace(): void {
  const now = performance.now();
  // No single picture counts for much: a device that has slept isn't slow.
  late = Math.max(0, late + Math.min(now - drawnAt - IN_TIME, IN_TIME));
  drawnAt = now;
  if (isCoarse || late < TOO_LATE) return;
  isCoarse = true;
  scalingPass();
}

/** Setting the size clears the canvas: only when it changes, and right before it is drawn. */
export function sizeCanvas(): void {
  // A window that moves to a finer screen keeps its size, and tells nothing.
  if (density !== window.devicePixelRatio) scalingPass();
  const target = canvas();
  const [width, height] = [Math.round(STAGE.width * scale.x), Math.round(STAGE.height * scale.y)];
  if (target.width !== width) target.width = width;
  if (target.height !== height) target.height = height;
}

export function showBlackPatch(mode: 1 | 2): void {
  element('blackpatch').classList.toggle('parked', mode === 1);
}

/** A tap anywhere on the pause picture goes on with the game. */
export function onTap(): void {
  showBlackPatch(1);
  callUnpause();
  playSound('clickSound');
}

provide({
  showBlackPatch,
  showMouse: () => document.body.classList.remove('hand'),
  hideMouse: () => document.body.classList.add('hand'),
});
