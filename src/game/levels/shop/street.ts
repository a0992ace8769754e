/** In front of the shop: out of the car, and later back into it. */
import { loop, play, stop } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level2 } from '../../actors.ts';
import type { After } from '../../after.ts';
import { getHitPoint } from '../../carry.ts';
import type { Errand } from '../../errands.ts';
import { resetHint, setHintPos, showHint } from '../../hints.ts';
import { appear, grow } from '../../hop.ts';
import { stopBabySound } from '../../idle.ts';
import type { Level } from '../../rules.ts';
import { followArrow, reaches } from './ways.ts';

const rides: readonly Errand<'level2'>[] = [
  {
    asked: 'h_carninu',
    take: 'car',
    // She comes out of her seat.
    hides: 'car.ninuhit',
    stays: true,
    carries: 'Dbaby',
    taken() {
      level2.send('car', 'dropninu');
      // On her grandmother's arm she comes nearer, and grows.
      if (game.dragObject) grow(game.dragObject, 0.7);
    },
    onto: 'dropninu1',
    becomes: 'outninu1',
    put() {
      appear(level2.thing('btnIcon'));
      level2.show('outninu1');
      level2.send('outninu1', 'laugh');
      level2.show('granny1');
      level2.send('granny1', 'normal');
      drive('car', 'goout');
    },
  },
  {
    asked: 'h_askcar',
    take: 'outninu',
    carries: 'Dbaby',
    taken() {
      // Her grandmother carries her, and she holds the shopping.
      level2.send('Dbaby', 'withbag');
      level2.send('outtrolly', 'empty');
      level2.hide('granny5');
    },
    onto: ['hitdoor1', 'car11'],
    put() {
      drive('car11', 'gohome');
      // The shopping is done: soon the panel comes.
      game.isHappy = true;
    },
  },
];

export const street: Pick<Level<'level2'>, 'errands' | 'taps'> = {
  errands: rides,
  taps: [
    {
      on: 'hitdoor',
      when: () => level2.state('hand') === 'cardoor',
      does() {
        level2.sendAway('hand');
        stopBabySound();
        play('carOpen');
        level2.send('car', 'Expnormalcar');
        showHint('h_carninu');
        setHintPos(314, 250, 'left');
      },
    },
    {
      on: 'btnIcon',
      // Not where the car still stands before it.
      when: at => !getHitPoint('car', at),
      does: () => followArrow('btnIcon'),
    },
    {
      on: 'hitdoor1',
      asked: 'h_opendoor',
      does() {
        resetHint();
        stopBabySound();
        play('carOpen');
        level2.send('outninu', 'Expnormalbag');
        // Its door swings open.
        level2.send('car11', 'dropninu');
        showHint('h_askcar');
      },
    },
  ],
};

function drive(car: 'car' | 'car11', to: 'goout' | 'gohome'): void {
  play('carSound', 'carSND');
  play('carClose');
  level2.send(car, to);
}

export const arrives: After<'level2'> = {
  'car comein'() {
    level2.send('hand', 'cardoor');
    stop('carArriveSND', 'carSND');
  },
  'car goout'() {
    // Unless they are on their way into the shop.
    if (level2.thing('btnIcon')?.visible) loop('LaughSound', 'laughSND');
    level2.send('car', 'blank');
    stop('carArriveSND', 'carSND');
  },
  'outninu1 laugh': () => level2.send('outninu1', 'normal'),
};

export const leaves: After<'level2'> = {
  /** They have paid, and stand outside with all that they have bought. */
  'scene outsidecounter'() {
    reaches('outninu', 364, 196);
    level2.send('outtrolly', 'bagged');
    level2.send('outninu', 'Expnormalbag');
    play('carArrive', 'carArriveSND');
    level2.send('car11', 'callcar1');
  },
  'car11 callcar1'() {
    stop('carArriveSND');
    showHint('h_opendoor');
  },
  'car11 gohome': () => stop('carSND'),
};
