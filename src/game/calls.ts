/** What the game asks of its page, which puts its answers in with `provide`. Without a page nobody answers. */
export const call = {
  /** 2 shows the picture behind which the game pauses, 1 parks it. */
  showBlackPatch(_mode: 1 | 2): void {},
  showMouse(): void {},
  hideMouse(): void {},
  loadAd(_type: 'interstitial' | 'reward'): void {},
  showAd(_type: 'interstitial' | 'reward'): void {},
};

export function provide(part: Partial<typeof call>): void {
  Object.assign(call, part);
}
