/** Start-up: waits a moment for the app and its ad service, loads everything, and lets the title begin. */
import './old-browsers.ts';
import '../art/index.ts';
import { provide } from '../game/calls.ts';
import { createWelcome, playTitleMusic } from '../game/screens.ts';
import { exportRoot } from '../game/stage.ts';
import { updateVolume } from '../game/volume.ts';
import '../library/catalogue.ts';
import { playLoopsAgain } from '../library/sounding.ts';
import { type FileEntry, type Loaded, loadFiles, request } from '../runtime/loader.ts';
import { onMistake } from '../runtime/mistakes.ts';
import { useImages } from '../runtime/paint.ts';
import { Renderer } from '../runtime/renderer.ts';
import { usePlayer } from '../runtime/sound.ts';
import { makeReady } from '../runtime/symbols.ts';
import { WebSound } from '../runtime/web-sound.ts';
import { game } from '../state.ts';
import { keepInGame, quietPage } from './accidents.ts';
import { loadAd, pressedInGame, showAd, startAds } from './ads.ts';
import { keepScreenOn } from './awake.ts';
import { followFingers } from './fingers.ts';
import { startFrames } from './frames.ts';
import { followApp, inFront } from './lifecycle.ts';
import { canvas, element, makeResponsive, onTap, scale, show, sizeCanvas, watchPace } from './screen.ts';
import { phone } from './shell.ts';

const PAUSE = { id: 'Bg_Pause', src: 'Bg_Pause.jpg' };
/** Milliseconds until the game loads, even if the app or its ad service has not answered. */
const PATIENCE = 3_000;

onMistake(mistake => console.warn(mistake));
Object.assign(window, { game });
provide({ loadAd, showAd });

function init(): void {
  quietPage();
  initGame();
}

function initGame(): void {
  getMobileOperatingSystem(navigator.userAgent);
  // Before the shell is asked: if it lacks something, the game loads all the same.
  setTimeout(loadAssets, PATIENCE);
  const { shell } = phone();
  shell.ready(() => setTimeout(onReady, shell.knowsDevice() ? 0 : 1000));
}

function getMobileOperatingSystem(agent: string): void {
  if (/android/i.test(agent)) game.detectDevice = 'Android';
  // Newer tablets call themselves a desktop, but no desktop of that make has a touch screen.
  const tablet = /Macintosh/.test(agent) && navigator.maxTouchPoints > 1;
  if (tablet || /iPad|iPhone|iPod/.test(agent)) game.detectDevice = 'IOS';
  // Where fingers come first it is a phone or tablet, whatever it calls itself.
  game.isMobile = game.detectDevice !== 'windows' || matchMedia('(pointer: coarse)').matches;
}

function onReady(): void {
  followApp();
  startAds(loadAssets);
}

let loading = false;
async function loadAssets(): Promise<void> {
  if (loading) return;
  loading = true;
  try {
    const { manifest } = (await request('manifest.json', 'json')) as { manifest: FileEntry[] };
    handleProgress(0);
    handleComplete(await loadFiles([PAUSE, ...manifest], handleProgress));
  } catch (problem) {
    console.error(problem);
    (window as unknown as { askAgain(): void }).askAgain();
  }
}

function handleProgress(fraction: number): void {
  element('progress_count').textContent = `${Math.floor(fraction * 100)}%`;
  makeReady(fraction);
}

function handleComplete({ images, sounds }: Loaded): void {
  // After a failed start, a tap would still load the page again.
  document.body.onclick = null;
  show('canvas', true);
  const pause = images[PAUSE.id];
  if (pause) element('blackpatch').prepend(Object.assign(pause, { alt: '' }));
  useImages(images);
  const player = startSound(sounds);
  updateVolume();

  game.gameStarted = true;
  playTitleMusic();
  makeResponsive();
  keepInGame();
  followFingers(element('animation_container'));
  element('blackpatch').addEventListener('PointerEvent' in window ? 'pointerup' : 'touchend', onTap);
  // Browsers let sound begin when a mouse is pressed, but only when a finger is lifted.
  for (const name of ['mousedown', 'pointerup', 'touchend']) {
    document.addEventListener(name, () => {
      inFront();
      pressedInGame();
      // Last: if a device refuses, it costs nothing else.
      player?.unlock();
    });
  }
  // A lifted finger sends several events: one is enough.
  document.addEventListener('pointerup', keepScreenOn);
  fnStartAnimation();
}

/** Where a browser has no sound, or none to spare, the game plays without. */
function startSound(sounds: Loaded['sounds']): WebSound | undefined {
  try {
    const player = new WebSound(sounds, playLoopsAgain);
    usePlayer(player);
    return player;
  } catch (problem) {
    console.warn(problem);
    return undefined;
  }
}

function fnStartAnimation(): void {
  const context = canvas().getContext('2d');
  if (!context) throw new Error('This browser has no canvas');
  const renderer = new Renderer(context);
  // A browser may drop the picture of a page that nobody sees.
  canvas().addEventListener('contextrestored', () => renderer.forget());
  document.addEventListener('visibilitychange', () => renderer.forget());
  createWelcome();
  let waits = true;
  startFrames(() => {
    watchPace();
    sizeCanvas();
    renderer.draw(exportRoot, scale.x, scale.y);
    // Ninu's loading picture stands until the title is there.
    if (waits) show('preloader_ninu', false);
    waits = false;
  });
}

// Not on "load", which waits for all pictures of the page, even for one that never comes. Some pages add the game
// later, after a question to the parents.
if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', init);
else init();
