/** What small hands do beside playing: it scrolls, zooms and opens nothing, and leads nobody out of the game. */
import { element } from './screen.ts';

const quiet = (event: Event) => event.preventDefault();

/** Nothing on the page scrolls, zooms, is dragged or opens a menu, and keys do nothing. */
export function quietPage(): void {
  for (const name of ['contextmenu', 'touchmove', 'dragstart', 'selectstart', 'gesturestart', 'wheel']) {
    document.addEventListener(name, quiet, { passive: false });
  }
  // The buttons at the side of a mouse leave the page, too.
  document.addEventListener('mouseup', event => {
    if (event.button > 2) quiet(event);
  });
  // Grown-ups keep their shortcuts, and the keys that load the page again, open the browser's tools, fill the screen, or set
  // volume and brightness: in an app window of a Chromebook the page gets these first. In a frame Tab leads on. A text field
  // beside the game gets its keys: then the target is not the page.
  document.addEventListener('keydown', event => {
    const { key, ctrlKey, altKey, metaKey, target } = event;
    const isForAdults = ctrlKey || altKey || metaKey || /^(F5|F11|F12|Tab|ZoomToggle|Audio.+|Brightness.+)$/.test(key);
    if (target === document.body && !isForAdults) quiet(event);
  });
}

/** Only once the game has loaded: until then a tap may have to try again, and without its default a touch gives no click. */
export function keepInGame(): void {
  // A finger drawn in from the edge would go back to the page before.
  for (const id of ['animation_container', 'blackpatch', 'portraitHint']) {
    element(id).addEventListener('touchstart', quiet, { passive: false });
  }
  let watcher: CloseWatcher | undefined;
  element('container').addEventListener('touchend', () => {
    // In another site's frame a touch without its default doesn't give the game the keys: Space would scroll the page around it.
    window.focus();
    // Android's "back" first closes what is open in the page: so the first one stays in the game, and only two in a row leave it.
    if (watcher || !('CloseWatcher' in window)) return;
    watcher = new CloseWatcher();
    watcher.onclose = () => {
      watcher = undefined;
    };
  });
}
