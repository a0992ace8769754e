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
  // Grown-ups keep their shortcuts, the full screen and the browser's tools. In a frame Tab leads on. A text field beside the
  // game gets its keys: then the target is not the page.
  document.addEventListener('keydown', event => {
    const { key, ctrlKey, altKey, metaKey, target } = event;
    const isForAdults = ctrlKey || altKey || metaKey || /^(F11|F12|Tab)$/.test(key);
    if (target === document.body && !isForAdults) quiet(event);
  });
}

/** Only once the game has loaded: until then a tap may have to try again, and without its default a touch gives no click. */
export function keepInGame(): void {
  // A finger drawn in from the edge would go back to the page before.
  for (const id of ['animation_container', 'blackpatch', 'portraitHint']) {
    element(id).addEventListener('touchstart', quiet, { passive: false });
  }
  // Some devices go back by a gesture or key that no page can hold: so the first "back" leads into the game again, and only
  // two in a row leave it. In a frame it would be the "back" of the page around it.
  document.addEventListener('touchend', () => {
    if (window === window.top && !history.state) history.pushState('playing', '');
  });
}
