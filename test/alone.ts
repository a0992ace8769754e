/** There is no page around the game: nobody shows a mouse, a pause picture or an ad. */
import { call, provide } from '../src/game/calls.ts';

/** What was asked for, in order. */
export const ads: string[] = [];

const nobody = () => undefined;
provide({
  showBlackPatch: nobody,
  showMouse: nobody,
  hideMouse: nobody,
  loadAd: nobody,
  showAd(type) {
    ads.push(type);
    // As on the page, the lock never waits for the ad.
    if (type === 'reward') call.levelupLockUnlock();
  },
});
