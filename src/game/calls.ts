/** What the page and the levels ask of the controller, and the controller of the page. Each puts its part in with `provide`. */
import { reportMistake } from '../runtime/mistakes.ts';

export interface Calls {
  // Between the controller's own modules
  startGame(): void;
  ShowLevelUp(): void;

  // The page asks
  callPause(): void;
  callUnpause(): void;
  levelupLockUnlock(): void;

  // Of the page
  /** 2 shows the picture behind which the game pauses, 1 parks it. */
  showBlackPatch(mode: 1 | 2): void;
  showMouse(): void;
  hideMouse(): void;
  loadAd(type: 'interstitial' | 'reward'): void;
  showAd(type: 'interstitial' | 'reward'): void;
}

const provided: Partial<Calls> = {};

export function provide(part: Partial<Calls>): void {
  Object.assign(provided, part);
}

/** `call.startGame()` */
export const call = new Proxy({} as Calls, {
  get: (_, name: keyof Calls) => provided[name] ?? (() => reportMistake(`Nobody answers ${name}`)),
});
