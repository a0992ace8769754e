/** The app goes to the background and comes back; the network returns. */
import { callPause } from '../game/pause.ts';
import { updateVolume } from '../game/volume.ts';
import { game } from '../state.ts';
import { ads, initiatePlugin, loadAd } from './ads.ts';
import { phone } from './shell.ts';

export function followApp(): void {
  const { shell } = phone();
  shell.on('pause', onPause);
  shell.on('resume', inFront);
  shell.on('online', onOnline);
}

function onPause(): void {
  game.active = false;
  updateVolume();
  if (game.gameStarted && !game.isAdPlaying && game.gameMode === 'landscape') callPause();
}

/** The app has come back: it says so, or else a press in the game proves it. */
export function inFront(): void {
  game.active = true;
  updateVolume();
}

function onOnline(): void {
  if (!ads.isSDK) initiatePlugin('kidozSDK');
  else if (ads.canLoad.reward) setTimeout(loadAd, 5_000, 'reward');
}
