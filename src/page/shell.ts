/**
 * What a phone app gives the page. Its build sets `window.phone` before the game's script. Where it leaves out `shell` or
 * `ads`, and in a plain browser, there is a stand-in: an app without ads leaves out `ads`, and no ad is ever asked of the
 * network.
 */
interface Shell {
  /** Calls back once the app is ready, also when it has been for long. */
  ready(then: () => void): void;
  on(event: 'pause' | 'resume' | 'online', then: () => void): void;
  /** Whether the shell has told yet what device this is. */
  knowsDevice(): boolean;
  /** "none" without a network. */
  networkType(): string;
}

/** Each request is answered once. The game goes by these very texts: a plugin that answers "ok" never gets to show an ad. */
interface AdPlugin {
  /**
   * To "initkidozSDK": done "sdk initialized", failed "Init SDK Errror". After a "not initialised" also to
   * "initinterstitial" and "initreward": done "initInterstitial" and "initReward".
   */
  init(message: string, done: Answer, failed: Answer): void;
  /** Done "ready"; failed "no offers", "failed" or "not initialised". */
  load(type: AdType, done: Answer, failed: Answer): void;
  /** Done "closed", but only once the ad is closed; failed "not loaded" or "not initialised". */
  show(type: AdType, done: Answer, failed: Answer): void;
}
export type AdType = 'interstitial' | 'reward';
export type Answer = (text: string) => void;

export interface Phone {
  shell: Shell;
  ads: AdPlugin;
}

const browser: Phone = {
  shell: {
    ready: then => void setTimeout(then),
    on(event, then) {
      if (event === 'online') return window.addEventListener(event, then);
      document.addEventListener('visibilitychange', () => {
        if (document.hidden === (event === 'pause')) then();
      });
    },
    knowsDevice: () => true,
    networkType: () => (navigator.onLine ? 'unknown' : 'none'),
  },
  ads: {
    init: (_, __, failed) => void setTimeout(failed, 0, 'Init SDK Errror'),
    load: (_, __, failed) => void setTimeout(failed, 0, 'not initialised'),
    show: (_, __, failed) => void setTimeout(failed, 0, 'not initialised'),
  },
};

export function phone(): Phone {
  const { shell = browser.shell, ads = browser.ads } = (window as { phone?: Partial<Phone> }).phone ?? {};
  return { shell, ads };
}
