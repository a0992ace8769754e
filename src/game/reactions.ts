/** What comes after Ninu has laughed, clapped or praised herself. */
import { play } from '../library/sounding.ts';
import { game } from '../state.ts';
import { actor, send } from './actors.ts';
import { answer, call } from './calls.ts';
import { hintId, showHint } from './hints.ts';
import { inView, openSection, type Section } from './views.ts';

/**
 * Decides what follows each of Ninu's reactions, by the current level and, in level 2, by the open
 * section. There `afterCallName` either frees the child to pick on or starts the section's joy;
 * the handler for that joy then ends in `closeSection`. In the other levels the handlers mostly
 * lead to the next hint.
 */
const zoomedNinu = (to: string) => inView('zoomninu')?.goTo(to);

/** She has named what lies in the trolley: the next thing, or joy over the whole section. */
const SECTIONS: Readonly<
  Record<Section, { count: 'dairyItem' | 'utensilItem' | 'fruitItem'; all: number; joy: () => void }>
> = {
  dairysec: {
    count: 'dairyItem',
    all: 3,
    joy() {
      // The food section counts in `dairyItem` too: left at 3, it would rejoice there over the
      // first thing already.
      game.dairyItem = 0;
      play('LaughSound', 'laughSND');
      zoomedNinu('zoomlaugh');
    },
  },
  foodsec: {
    count: 'dairyItem',
    all: 3,
    joy() {
      game.dairyItem = 0;
      play('clapSound', 'clapSND');
      zoomedNinu('clap');
    },
  },
  utensilsec: { count: 'utensilItem', all: 2, joy: () => zoomedNinu('hurray') },
  fruitsec: {
    count: 'fruitItem',
    all: 6,
    joy() {
      play('nice', 'niceSND');
      zoomedNinu('nice');
    },
  },
};

function afterCallName(): void {
  const open = openSection();
  if (!open) return;
  const section = SECTIONS[open];
  // With `all` at 3, counts of 1 and 2 go on to the next thing, and 3 starts the joy.
  if (game[section.count] >= section.all) return section.joy();
  game.picked = true;
  zoomedNinu('normal');
  game.responseTime = 0;
  game.ninuHintCalled = true;
}

/** The section is done: the list slides out and closes the view. */
function closeSection(section: Section): void {
  zoomedNinu('normal');
  // If another section is open, the zoomed Ninu still returns to 'normal', but nothing closes.
  if (openSection() !== section) return;
  game.currentBaby?.goTo('normal');
  game.responseTime = 0;
  actor('chklist')?.playFrom('goback');
}

function afterLaugh(): void {
  if (game.currentLevel === 2) closeSection('dairysec');
  if (game.currentLevel === 4) {
    // From 'h_cutkiwi' comes 'kiwi', and so 'h_pickkiwi'. With another wish, or none, `fruit` is
    // undefined and no hint follows.
    const [, fruit] = hintId()?.match(/^h_cut(apple|kiwi|watermelon|rockmelon)$/) ?? [];
    if (fruit) showHint(`h_pick${fruit}`);
  }
  if (game.currentLevel === 5) {
    showHint(hintId() === 'h_chilli' ? 'h_chilli1' : 'h_kabab');
    game.responseTime = 0;
    send('ninu2', 'normal');
  }
}

function afterClap(): void {
  if (game.currentLevel === 2 && openSection() === 'foodsec') closeSection('foodsec');
  if (game.currentLevel === 3) {
    send('ninu1', 'normal');
    game.responseTime = 0;
    showHint('h_slicesheet');
  }
}

function afterNice(): void {
  if (game.currentLevel === 2) {
    if (openSection() === 'fruitsec') game.fruitItem = 0;
    closeSection('fruitsec');
  }
  if (game.currentLevel !== 3) return;
  // Level 3 comes here more than once: `panelCount` 1 leads to the butter, 2 to egg and whisk, any
  // other value to the bowl.
  if (game.panelCount === 1) {
    send('ninu1', 'normal');
    showHint('h_butter');
  } else if (game.panelCount === 2) {
    send('ninu1', 'normal');
    game.actArray = ['egg', 'whisk', 'blank', 'blank'];
    call.setActObject();
  } else {
    showHint('h_placebowl');
    game.responseTime = 0;
    send('bowl1', 'mix');
    send('ninu1', 'normal');
  }
}

answer({ afterCallName, afterLaugh, afterClap, afterNice, afterHurray: () => closeSection('utensilsec') });
