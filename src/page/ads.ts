/** The children's ad service. The game never waits for an ad; its answers are fixed texts. */
import { callUnpause } from '../game/pause.ts';
import { updateVolume } from '../game/volume.ts';
import { game } from '../state.ts';
import { showBlackPatch } from './screen.ts';
import { type AdType, phone } from './shell.ts';

const RETRY = 15_000;
const NEXT_REWARD = 20_000;
/** After this long a press in the game shows that no ad is on screen. */
const SURELY_OVER = 5_000;

export const ads = {
  /** The service is initialised. */
  isSDK: false,
  isFirstTime: true,
  canLoad: { interstitial: false, reward: false } as Record<AdType, boolean>,
};
const timers: Partial<Record<AdType, ReturnType<typeof setInterval>>> = {};
let asked = 0;
let loadAssets: () => void = () => undefined;

/** `first` runs once the service is ready, or has failed. */
export function startAds(first: () => void): void {
  loadAssets = first;
  initiatePlugin('kidozSDK');
}

export function initiatePlugin(name: 'kidozSDK' | AdType): void {
  phone().ads.init(`init${name}`, onInitSDK, onInitSDKError);
}

const checkConnection = () => phone().shell.networkType() !== 'none';

function onInitSDK(answer: string): void {
  const type = ({ initInterstitial: 'interstitial', initReward: 'reward' } as const)[answer];
  if (type) {
    ads.isSDK = ads.canLoad[type] = true;
    loadAd(type, true);
  }
  if (answer === 'sdk initialized') {
    ads.isSDK = true;
    ads.canLoad = { interstitial: true, reward: true };
    if (!ads.isFirstTime) loadAd('reward', true);
  }
  loadGame();
}

function onInitSDKError(answer: string): void {
  if (answer === 'Init SDK Errror') ads.isSDK = false;
  else console.warn(answer);
  loadGame();
}

/** Nothing that the service answers keeps the game from loading. */
function loadGame(): void {
  if (ads.isFirstTime) loadAssets();
  ads.isFirstTime = false;
}

/** `isReady`: the service has just said so. If it then says that it isn't, it is asked again only after a while. */
export function loadAd(type: AdType, isReady = false): void {
  if (!ads.isSDK) return initiatePlugin('kidozSDK');
  if (!ads.canLoad[type]) return;
  ads.canLoad[type] = false;
  phone().ads.load(
    type,
    answer => {
      if (answer !== 'ready') return;
      ads.canLoad[type] = false;
      clearInterval(timers[type]);
    },
    answer => {
      ads.canLoad[type] = true;
      if (answer === 'not initialised' && !isReady) initiatePlugin(type);
      else if (/^(not initialised|failed|no offers)$/.test(answer)) offerCheckTimer(type);
    },
  );
}

/** Tries again and again until an ad is there. */
function offerCheckTimer(type: AdType): void {
  clearInterval(timers[type]);
  if (type === 'reward' && !checkConnection()) return;
  timers[type] = setInterval(() => {
    if (game.active && !game.Paused && !game.isAdPlaying && (type === 'reward' || checkConnection())) loadAd(type);
  }, RETRY);
}

export function showAd(type: AdType): void {
  if (!ads.isSDK) return initiatePlugin('kidozSDK');
  game.isAdPlaying = true;
  asked = performance.now();
  updateVolume();
  phone().ads.show(
    type,
    answer => {
      over();
      if (answer !== 'closed') return;
      ads.canLoad[type] = true;
      if (type === 'reward') return void setTimeout(loadAd, NEXT_REWARD, type);
      callUnpause();
      showBlackPatch(1);
    },
    answer => {
      over();
      ads.canLoad[type] = true;
      if (answer === 'not initialised') initiatePlugin(type);
      if (answer === 'not loaded') loadAd(type);
    },
  );
}

function over(): void {
  game.isAdPlaying = false;
  updateVolume();
}

/** A press in the game: an ad that never answered does not silence it for good. */
export function pressedInGame(): void {
  if (game.isAdPlaying && performance.now() - asked > SURELY_OVER) over();
}
