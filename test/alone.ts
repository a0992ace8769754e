/** There is no page around the game: nobody shows a mouse, a pause picture or an ad. */
import { answer, call } from '../src/game/calls.ts';
import { hearMisses } from '../src/runtime/misses.ts';

/** What was asked for, in order. */
export const ads: string[] = [];

const nobody = () => undefined;
answer({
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

/** Until all levels stand, what is not made yet is missing without a word. */
export const isYetToCome = (mistake: string) => /^There is no symbol|^Level[2-5] has no/.test(mistake);

hearMisses(mistake => {
  if (!isYetToCome(mistake)) throw new Error(mistake);
});
