/**
 * What clips and the page ask of the controller. Its modules put their part in with `answer`; what no
 * level needs yet does nothing.
 */
export interface Calls {
  showHint(id: string): void;
  setHintPos(x: number, y: number): void;
  /** The hint bubble has grown in. */
  actHint(): void;
  resetHint(): void;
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
  setZoomScreen(): void;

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
  setVisibility(): void;

  // From the page
  callPause(): void;
  callUnpause(): void;
  levelupLockUnlock(): void;
}

const answers: Partial<Calls> = {};

export function answer(part: Partial<Calls>): void {
  Object.assign(answers, part);
}

/** `call.afterLaugh()` */
export const call = new Proxy({} as Calls, {
  get: (_, name: keyof Calls) => answers[name] ?? (() => undefined),
});
