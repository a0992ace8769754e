/** There is no page around the game: nobody shows a mouse, a pause picture or an ad; a locked panel opens all the same. */
import { answer, call } from '../src/game/calls.ts';
import { hearMisses } from '../src/runtime/misses.ts';

const nobody = () => undefined;
answer({
  showBlackPatch: nobody,
  showMouse: nobody,
  hideMouse: nobody,
  loadAd: nobody,
  showAd: type => (type === 'reward' ? call.levelupLockUnlock() : undefined),
});

/** Until all levels stand, what is not made yet is missing without a word. */
export const isYetToCome = (mistake: string) => /^There is no symbol|^Level[2-5] has no/.test(mistake);

hearMisses(mistake => {
  if (!isYetToCome(mistake)) throw new Error(mistake);
});
