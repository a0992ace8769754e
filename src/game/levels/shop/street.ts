/** In front of the shop: out of the car, and later back into it. */
import { play, stop } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level2, turnHint } from '../../actors.ts';
import { lift } from '../../carry.ts';
import { putDown } from '../../errands.ts';
import { resetHint, setHintPos, showHint } from '../../hints.ts';
import { stopBabySound } from '../../idle.ts';
import type { Level } from '../../level.ts';
import { follow, shown } from './ways.ts';

export const street: Pick<Level<'level2'>, 'taps' | 'drops'> = {
  taps: [
    {
      on: 'hitdoor',
      when: () => shown('hand') === 1,
      does() {
        level2.send('hand', 0);
        level2.tappable('hitdoor', false);
        stopBabySound();
        play('carOpen');
        level2.send('car', 'Expnormalcar');
        turnHint();
        game.ninuHintCalled = false;
        showHint('h_carninu');
        setHintPos(314, 250);
      },
    },
    {
      on: 'car',
      asked: 'h_carninu',
      does() {
        lift(undefined, { hand: 2, onto: 'dropninu1' });
        level2.send('car', 'dropninu');
      },
    },
    { on: 'btnIcon', does: () => follow('btnIcon', 1) },
    {
      on: 'hitdoor1',
      asked: 'h_opendoor',
      does() {
        resetHint();
        level2.tappable('hitdoor1', false);
        stopBabySound();
        play('carOpen');
        level2.send('outninu', 'Expnormalbag');
        level2.send('car11', 'dropninu');
        showHint('h_askcar');
      },
    },
    {
      on: 'outninu',
      asked: 'h_askcar',
      does() {
        lift('outninu', { shows: 'withbag', hand: 15 });
        level2.send('outtrolly', 2);
        level2.hide('granny5');
      },
    },
  ],

  drops: [
    {
      carries: 'Dbaby',
      asked: 'h_carninu',
      hidden: true,
      onto: 'dropninu1',
      does() {
        level2.tappable('dropninu1', false);
        putDown();
        level2.show('btnIcon');
        level2.tappable('btnIcon');
        game.currentBaby = level2.find('outninu1') ?? null;
        level2.show('outninu1');
        level2.send('outninu1', 'laugh');
        level2.show('granny1');
        level2.send('granny1', 'normal');
        drive('car', 'goout');
      },
    },
    {
      carries: 'Dbaby',
      asked: 'h_askcar',
      hidden: true,
      onto: 'hitdoor1',
      does() {
        stop('carSND');
        putDown();
        drive('car11', 'gohome');
        game.isHappy = true;
      },
    },
  ],
};

function drive(car: 'car' | 'car11', to: 'goout' | 'gohome'): void {
  play('carSound', 'carSND');
  play('carClose');
  level2.send(car, to);
}
