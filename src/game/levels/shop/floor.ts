/** The shop floor: the grandmother leaves, Ninu finds a meal in the book, and section after section wants to be opened. */
import { ownTicks } from '../../../library/goods.ts';
import { loop, play, stop } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level2 } from '../../actors.ts';
import type { After } from '../../after.ts';
import { attachDragObject } from '../../carry.ts';
import { type Errand, putDown } from '../../errands.ts';
import { showHint, showHintAtOnce } from '../../hints.ts';
import { appear } from '../../hop.ts';
import type { Level } from '../../rules.ts';
import { nextSection } from './sections.ts';
import { followArrow, reaches } from './ways.ts';

/** They have come in. */
function setScreen(): void {
  reaches('ninu2', 620, 190);
  level2.sendAway('frontninu', 'chklist', 'granny3');
  level2.hide('btnCounter', ...Object.values(ownTicks));
  game.currentTrolly = level2.find('trolly') ?? null;
  // Fruit is left out on purpose of these three: its wish, `h_fruitsec`, comes only after three
  // sections have been closed.
  game.orderArray = ['h_dairysec', 'h_utensilsec', 'h_foodsec'];
  // Starts the chain in `plans`: when this talk is over, Ninu answers with `ok`, and then the hand
  // appears that lets the child send `granny2` away.
  level2.send('granny2', 'talkninu');
  level2.send('ninu2', 'lookleft');
}

/**
 * Carries Ninu from `ninu2` to the trolley, where `frontninu` takes her place for the shopping.
 */
const toTrolley: Errand<'level2'> = {
  asked: 'h_askfront',
  take: 'ninu2',
  carries: 'Dbaby',
  taken() {
    level2.send('Dbaby', 'byherself');
    // While she is carried as `Dbaby`, her standing picture is blanked, or she would be seen
    // twice.
    level2.send('ninu2', 'blank');
  },
  onto: 'dropfrontninu',
  walks: true,
  becomes: 'frontninu',
  lands: 'frontninu',
  // The first shelf is wished for only here, once she stands at the trolley.
  put() {
    level2.send('frontninu', 'normal');
    nextSection();
  },
};

export const floor: Pick<Level<'level2'>, 'errands' | 'taps' | 'drops'> = {
  errands: [toTrolley],
  taps: [
    {
      on: 'granny2',
      // The hand reaches `grannyout` only at the end of `ninu2 ok`, so an earlier tap on her
      // doesn't cut the talk short. `does` sends the hand away, so a second tap fails this test.
      when: () => level2.state('hand') === 'grannyout',
      does() {
        level2.sendAway('hand');
        play('appearSound_PantryJoy2');
        level2.send('granny2', 'goout');
      },
    },
    { on: 'hit_book', asked: 'h_book', does: () => attachDragObject('drag_book', 'drag_book2', false) },
    {
      on: 'btnCounter',
      does() {
        followArrow('btnCounter');
        // All is packed before she pays.
        level2.send('countertrolly', 'bagged');
      },
    },
  ],

  drops: [
    {
      carries: 'drag_book',
      asked: 'h_book',
      onto: 'ninu2.ninuhit',
      // The book is put down first; `turnpages` then starts the reading, which `plans` carries on.
      does() {
        putDown();
        level2.send('ninu2', 'turnpages');
      },
    },
  ],
};

/**
 * Each key names a thing and the state it has finished, and its step sends the next state. From
 * the book on, `ninu2` goes through `turnpages`, `searchrecipe`, `thinkrecipe`, `cooktalk` and
 * `laugh` to `normal`; a state without its step would stop the story there.
 */
export const plans: After<'level2'> = {
  'scene gameplay': setScreen,
  'granny2 talkninu'() {
    level2.send('ninu2', 'ok');
    level2.send('granny2', 'normal');
  },
  /** Now the child sends the grandmother away. */
  'ninu2 ok'() {
    level2.send('hand', 'grannyout');
    game.currentBaby?.goTo('normal');
    game.responseTime = 0;
  },
  'granny2 goout'() {
    // Her skirt would peep in at the edge while Ninu shops.
    level2.send('granny2', 'blank');
    showHint('h_book');
  },

  'ninu2 turnpages': () => level2.send('ninu2', 'searchrecipe'),
  'ninu2 searchrecipe'() {
    // This bubble lasts just as long as `thinkrecipe`, whose end hides it again.
    showHintAtOnce('h_think');
    level2.send('ninu2', 'thinkrecipe');
  },
  'ninu2 thinkrecipe'() {
    level2.hide('hint');
    level2.send('ninu2', 'cooktalk');
  },
  'ninu2 cooktalk'() {
    level2.show('drag_book2');
    loop('LaughSound', 'laughSND');
    level2.send('ninu2', 'laugh');
  },
  'ninu2 laugh'() {
    // The same wish that `toTrolley` answers, so the next move is to carry her to the trolley.
    showHint('h_askfront');
    level2.send('ninu2', 'normal');
  },
};

/**
 * Begins when the fruit view has closed and `frontninu` is sent to `laugh`. Her laughing sound,
 * started there, is stopped here.
 */
export const meetsGranny: After<'level2'> = {
  /** All has been bought. */
  'frontninu laugh'() {
    play('appearSound_PantryJoy2', 'appearSND');
    level2.send('granny3', 'comein');
    stop('laughSND');
  },
  'granny3 comein'() {
    level2.send('frontninu', 'lookright');
    level2.send('granny3', 'countertalk');
  },
  'granny3 countertalk'() {
    game.responseTime = 0;
    level2.send('frontninu', 'normal');
    loop('highlightSound', 'highlightSND');
    // Hidden since `setScreen`, the way to the counter appears only after the talk, so the child
    // can't go and pay before everything is bought.
    appear(level2.thing('btnCounter'));
    level2.send('granny3', 'normal');
  },
};
