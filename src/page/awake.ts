/** Many phones lock themselves after half a minute without a touch, but a story may take longer. */
const MINUTE = 60_000;

/** In another site's frame it may be forbidden. Whoever asks all the same writes an error into the browser's console. */
const isAllowed = () => {
  const { featurePolicy } = document as { featurePolicy?: { allowsFeature(name: string): boolean } };
  return featurePolicy?.allowsFeature('screen-wake-lock') ?? true;
};

/** For a minute from now. Each lock lets go by itself: a later touch adds its own. */
export async function keepScreenOn(): Promise<void> {
  const { wakeLock } = navigator;
  if (!wakeLock || !isAllowed()) return;
  try {
    const lock = await wakeLock.request('screen');
    setTimeout(() => lock.release(), MINUTE);
  } catch {
    // A phone may refuse, to save its battery.
  }
}
