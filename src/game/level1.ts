/** The nursery and the street: toys, pets, a sleeping brother, the bag, and off in the car. */
import { loop, play, stop } from '../library/sounding.ts';
import { game } from '../state.ts';
import { actor, send, tappable, visible } from './actors.ts';
import { attachDragObject, removeDragObject } from './carry.ts';
import { hintId, resetHint, setHintPos, showHint, stands } from './hints.ts';
import { stopBabySound } from './idle.ts';
import type { LevelRules } from './rules.ts';

/**
 * The names stand in start and again in firstTick.blank, so the same clips are prepared twice in
 * the same way, once when the level is built and once in its first tick.
 */
const WAITING = 'ninu2 pogo1 pogo2 pogo3 bunny granny1 grandpa1';

/**
 * One wish leads to the next: a tap or drop answers only while its id in asked is wished for, and
 * its does clears that id or shows the following one. From h_askfloor, Ninu is taken from ninu1
 * and dropped on dropninu2, which shows h_toys; later h_opendoor leads to h_askcar and the drop on
 * hitdoor. A changed id must be changed both where it is shown and where it is asked for.
 */
export const level1: LevelRules = {
  start: [
    { names: WAITING, taps: true, unseen: 'blank' },
    { names: 'dropninu2 droptoys hitdoor', taps: false },
    { names: 'doll train ring', taps: false, unseen: 'hidden' },
    { names: 'Dbag Dtoys Dbaby ninu1 toys bag outninu', taps: true },
    // The arrow takes taps once the goodbye has brought it in.
    { names: 'hintArrow', taps: false },
  ],
  // The position is set here and not again in the first tick, which shows the same wish once more.
  begin() {
    game.currentBaby = actor('ninu1') ?? null;
    game.responseTime = 0;
    showHint('h_askfloor');
    setHintPos(290, 100);
  },
  firstTick: {
    blank: WAITING,
    does() {
      showHint('h_askfloor');
      visible('bighand', true);
    },
  },

  taps: [
    {
      on: 'ninu1',
      asked: 'h_askfloor',
      // The bubble is hidden but its wish is not reset, because the drop on dropninu2 is marked
      // hidden and checks that h_askfloor still stands. The drop place takes taps only from now
      // on; start has turned them off.
      does() {
        stopBabySound();
        attachDragObject('Dbaby', 'ninu1');
        visible('hint', false);
        send('hand', 2);
        send('Dbaby', 1);
        game.currentBaby?.goTo('blank');
        tappable('dropninu2', true);
      },
    },
    {
      on: 'toys',
      when: () => hintId() === 'h_toys',
      does() {
        attachDragObject('Dtoys', 'toys');
        send('hand', 3);
      },
    },
    {
      on: 'ninu2',
      asked: 'h_asktofly',
      // Pets and Ninu go off together, and ninu2 takes no further taps, so the flight can't be
      // started twice.
      does() {
        resetHint();
        play('flySound');
        send('pogo2', 'gocrib');
        send('bunny', 'gocrib');
        send('ninu2', 'normal');
        tappable('ninu2', false);
      },
    },
    { on: 'bag', asked: 'h_bag', does: () => attachDragObject('Dbag', 'bag') },
    {
      on: 'hintArrow',
      // With ninuHintCalled false, the waiting steps marked asked no longer apply, so Ninu doesn't
      // fret over a wish already met.
      does() {
        game.ninuHintCalled = false;
        stop('highlightSND');
        send('hand', 0);
        visible('hintArrow', false);
        tappable('hintArrow', false);
        game.currentStep?.goTo(1);
      },
    },
    {
      on: 'hitdoor',
      asked: 'h_opendoor',
      // The door serves twice: tapped here for h_opendoor, and later as the place where Dbaby is
      // dropped for h_askcar.
      does() {
        resetHint();
        tappable('hitdoor', false);
        play('carOpen');
        send('outninu', 'normal');
        send('car', 'dropninu');
        showHint('h_askcar');
      },
    },
    {
      on: 'outninu',
      when: () => stands('h_askcar'),
      does() {
        stopBabySound();
        attachDragObject('Dbaby', 'outninu');
        visible('hint', false);
        send('Dbaby', 0);
        send('hand', 5);
        game.targetObject = null;
        visible('granny2', false);
        send('granny2', 'blank');
      },
    },
  ],

  drops: [
    {
      carries: 'Dbaby',
      asked: 'h_askfloor',
      hidden: true,
      onto: 'dropninu2',
      // From here on ninu2 is the current baby, so waiting reads and changes her state instead of
      // that of ninu1.
      does() {
        tappable('dropninu2', false);
        resetHint();
        game.currentBaby = actor('ninu2') ?? null;
        send('hand', 0);
        send('ninu2', 'lookdown');
        removeDragObject();
        showHint('h_toys');
        setHintPos(450, 218);
      },
    },
    {
      carries: 'Dtoys',
      asked: 'h_toys',
      onto: 'droptoys',
      // The three toys were hidden in start and appear together. The count of waiting goes back to
      // 0, so clapping isn't cut short by time already waited.
      does() {
        tappable('droptoys', false);
        resetHint();
        for (const toy of ['doll', 'train', 'ring']) visible(toy, true);
        loop('clapSound', 'clapSND');
        send('hand', 0);
        send('ninu2', 'clap');
        game.responseTime = 0;
        removeDragObject();
      },
    },
    {
      carries: 'Dbag',
      asked: 'h_bag',
      onto: 'ninu2.ninuhit',
      does() {
        resetHint();
        send('ninu2', 'withbag');
        send('granny1', 'careremy');
        removeDragObject();
      },
    },
    {
      carries: 'Dbaby',
      asked: 'h_askcar',
      hidden: true,
      onto: 'hitdoor',
      does() {
        tappable('hitdoor', false);
        resetHint();
        play('carSound', 'carSND');
        play('carClose');
        send('car', 'gohome');
        removeDragObject();
        send('hand', 0);
      },
    },
  ],
};
