/**
 * What clips and the page ask of the controller, and the controller of the page. Each puts its part in
 * with `answer`; a level's own answers are heard while it runs.
 */
import type { Wish } from '../library/cast/index.ts';
import { miss } from '../runtime/misses.ts';

export interface Calls {
  showHint(id: Wish): void;
  showHintAtOnce(id: Wish): void;
  setHintPos(x: number, y: number): void;
  /** The hint bubble has grown in. */
  actHint(): void;
  stopBabySound(): void;
  startGame(): void;

  afterCallName(): void;
  afterLaugh(): void;
  afterClap(): void;
  afterNice(): void;
  afterHurray(): void;

  // The shop
  setScreen(): void;
  dairyZoomOut(): void;
  utensilZoomOut(): void;
  foodZoomOut(): void;
  fruitZoomOut(): void;
  afterDairy(): void;
  afterUtensil(): void;
  afterFood(): void;
  afterFruit(): void;
  setItemVisibility(): void;

  // The kitchen
  setActObject(): void;
  afterPanelCome(): void;
  setTemp(): void;
  afterHamDrop(): void;
  attachBrush(): void;
  attachSpoon(): void;
  afterButterApply(): void;
  afterMixtureDrop(): void;
  afterWhiskMix(): void;

  // Between the controller's own modules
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

const answers: Partial<Calls> = {};
let ofLevel: Partial<Calls> = {};

export function answer(part: Partial<Calls>): void {
  Object.assign(answers, part);
}

export function answerInLevel(part: Partial<Calls> = {}): void {
  ofLevel = part;
}

/** `call.afterLaugh()` */
export const call = new Proxy({} as Calls, {
  get: (_, name: keyof Calls) => ofLevel[name] ?? answers[name] ?? (() => miss(`Nobody answers ${name}`)),
});
