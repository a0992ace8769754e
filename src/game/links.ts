/** The corner buttons of other builds. This one shows only the logo, and none takes a tap. */
import { game } from '../state.ts';

const HIDDEN = ['BtnFacebook', 'BtnYouTube', 'moreBtn', 'fullScreenBtn', 'fullScreenBtn_1'];

export function setUpLinks(): void {
  for (const name of [...HIDDEN, 'BtnNIX']) {
    const button = game.currentScreen?.find(name);
    if (!button) continue;
    button.name = name;
    button.tappable = false;
    button.visible = name === 'BtnNIX';
  }
}
