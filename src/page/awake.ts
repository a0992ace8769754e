/** Many phones lock themselves after half a minute without a touch, but a story may take longer. */
const MINUTE = 60_000;

/** For a minute from now. Each lock lets go by itself: a later touch adds its own. */
export async function keepScreenOn(): Promise<void> {
  try {
    const lock = await navigator.wakeLock?.request('screen');
    if (lock) setTimeout(() => lock.release(), MINUTE);
  } catch {
    // A phone may refuse, to save its battery.
  }
}
