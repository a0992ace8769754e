/** The nursery and the street: toys, pets, a sleeping brother, the bag, and off in the car. */
import { loop, play, stop } from '../../library/sounding.ts';
import { game } from '../../state.ts';
import { level1 } from '../actors.ts';
import { attachDragObject, lift, removeDragObject } from '../carry.ts';
import { hintId, resetHint, setHintPos, showHint } from '../hints.ts';
import { hop } from '../hop.ts';
import { ladder, looksAway } from '../idle.ts';
import type { Level } from '../level.ts';

export const nursery: Level<'level1'> = {
  start: [
    { names: ['ninu2', 'pogo1', 'pogo2', 'pogo3', 'bunny', 'granny1', 'grandpa1'], taps: true, unseen: 'blank' },
    { names: ['dropninu2', 'droptoys', 'hitdoor'], taps: false },
    { names: ['doll', 'train', 'ring'], taps: false, unseen: 'hidden' },
    { names: ['Dbag', 'Dtoys', 'Dbaby', 'ninu1', 'toys', 'bag', 'outninu'], taps: true },
    // The arrow takes taps once the goodbye has brought it in.
    { names: ['hintArrow'], taps: false },
  ],
  begin() {
    game.currentBaby = level1.find('ninu1') ?? null;
    game.responseTime = 0;
    showHint('h_askfloor');
    setHintPos(290, 100);
  },
  firstTick() {
    showHint('h_askfloor');
    level1.show('bighand');
  },

  taps: [
    {
      on: 'ninu1',
      asked: 'h_askfloor',
      does() {
        lift('ninu1', { shows: 1, hand: 2, onto: 'dropninu2' });
        level1.send('ninu1', 'blank');
      },
    },
    {
      on: 'toys',
      when: () => hintId() === 'h_toys',
      does() {
        attachDragObject('Dtoys', 'toys');
        level1.send('hand', 3);
      },
    },
    {
      on: 'ninu2',
      asked: 'h_asktofly',
      does() {
        resetHint();
        play('flySound');
        level1.send('pogo2', 'gocrib');
        level1.send('bunny', 'gocrib');
        level1.send('ninu2', 'normal');
        level1.tappable('ninu2', false);
      },
    },
    { on: 'bag', asked: 'h_bag', does: () => attachDragObject('Dbag', 'bag') },
    {
      on: 'hintArrow',
      does() {
        game.ninuHintCalled = false;
        stop('highlightSND');
        level1.send('hand', 0);
        level1.hide('hintArrow');
        level1.tappable('hintArrow', false);
        game.currentStep?.goTo(1);
      },
    },
    {
      on: 'hitdoor',
      asked: 'h_opendoor',
      does() {
        resetHint();
        level1.tappable('hitdoor', false);
        play('carOpen');
        level1.send('outninu', 'normal');
        level1.send('car', 'dropninu');
        showHint('h_askcar');
      },
    },
    {
      on: 'outninu',
      asked: 'h_askcar',
      hidden: true,
      does() {
        lift('outninu', { shows: 0, hand: 5 });
        game.targetObject = null;
        // She carries her.
        level1.hide('granny2');
        level1.send('granny2', 'blank');
      },
    },
  ],

  drops: [
    {
      carries: 'Dbaby',
      asked: 'h_askfloor',
      hidden: true,
      onto: 'dropninu2',
      does() {
        level1.tappable('dropninu2', false);
        resetHint();
        game.currentBaby = level1.find('ninu2') ?? null;
        level1.send('ninu2', 'lookdown');
        removeDragObject();
        showHint('h_toys');
        setHintPos(450, 218);
      },
    },
    {
      carries: 'Dtoys',
      asked: 'h_toys',
      onto: 'droptoys',
      does() {
        level1.tappable('droptoys', false);
        resetHint();
        for (const toy of ['doll', 'train', 'ring'] as const) level1.show(toy);
        loop('clapSound', 'clapSND');
        level1.send('ninu2', 'clap');
        removeDragObject();
      },
    },
    {
      carries: 'Dbag',
      asked: 'h_bag',
      onto: 'ninu2.ninuhit',
      does() {
        resetHint();
        level1.send('ninu2', 'withbag');
        level1.send('granny1', 'careremy');
        removeDragObject();
      },
    },
    {
      carries: 'Dbaby',
      asked: 'h_askcar',
      hidden: true,
      onto: 'hitdoor',
      does() {
        level1.tappable('hitdoor', false);
        resetHint();
        play('carSound', 'carSND');
        play('carClose');
        level1.send('car', 'gohome');
        removeDragObject();
      },
    },
  ],

  // The family has much to say: meanwhile the child may rouse them, the cot and the toys.
  otherwise: hop,

  points: [
    { asked: 'h_askfloor', hand: 1 },
    { asked: 'h_toys', hand: 0 },
    { asked: 'h_opendoor', hand: 5, does: () => level1.tappable('hitdoor') },
    { carries: 'Dbaby', asked: 'h_askfloor', hidden: true, hand: 2 },
    { carries: 'Dtoys', asked: 'h_toys', hand: 3, does: () => level1.tappable('droptoys') },
    { carries: 'Dbaby', asked: 'h_askcar', hidden: true, hand: 5 },
  ],

  waits: [
    ...ladder,
    looksAway('lookdown'),
    { from: 'normalparrot', to: 'tenseparrot', sound: 'tense', does: () => play('birdSob', 'birdSobSND') },
  ],
};
