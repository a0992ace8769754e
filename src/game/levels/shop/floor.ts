/** The shop floor: the grandmother lets her go, the book tells what to buy, and section after section wants to be opened. */
import { play } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level2, turnHint } from '../../actors.ts';
import { dropOf, type Errand, putDown, tapOf } from '../../errands.ts';
import { flow } from '../../flow.ts';
import { setHintPos } from '../../hints.ts';
import type { Group, Level } from '../../level.ts';
import { prepare } from '../../prepare.ts';
import { sections } from './sections.ts';
import { take } from './shelves.ts';
import { follow } from './ways.ts';

const ready: readonly Group<'level2'>[] = [
  { names: ['frontninu', 'chklist', 'granny3'], taps: true, unseen: 'blank' },
  { names: ['granny2', 'hit_book', 'ninu2'], taps: true },
  {
    names: ['droputensilninu', 'dropdairyninu', 'dropfoodninu', 'droppetfoodninu', 'dropfrontninu', 'zoomtrollyhit2'],
    taps: false,
  },
  { names: sections.map(({ zone }) => zone), taps: false },
  { names: ['btnCounter'], taps: false },
  { names: ['chklist.inchk.chk_pan1.tickpan1', 'chklist.inchk.chk_whisk1.tickpan2'], unseen: 'hidden' },
  ...sections.map(({ shelf }) => ({ names: shelf, taps: true })),
];

/** They have come in. */
export function setScreen(): void {
  prepare(ready as readonly Group[]);
  game.currentTrolly = level2.find('trolly') ?? null;
  game.currentBaby = level2.find('ninu2') ?? null;
  game.responseTime = 0;
  turnHint();
  setHintPos(620, 190);
  game.orderArray = ['h_dairysec', 'h_utensilsec', 'h_foodsec'];
  level2.send('granny2', 'talkninu');
  level2.send('ninu2', 'lookleft');
}

const toTrolley: Errand<'level2'> = {
  asked: 'h_askfront',
  take: 'ninu2',
  carries: 'Dbaby',
  taken() {
    level2.send('Dbaby', 1);
    level2.send('ninu2', 'blank');
  },
  onto: 'dropfrontninu',
  becomes: 'frontninu',
  put() {
    level2.send('frontninu', 'normal');
    flow.busy = false;
  },
};

export const floor: Pick<Level<'level2'>, 'taps' | 'drops'> = {
  taps: [
    {
      on: 'granny2',
      when: () => level2.find('hand')?.currentLabel === 'grannyout',
      does() {
        level2.send('hand', 0);
        play('appearSound_PantryJoy2');
        level2.send('granny2', 'goout');
      },
    },
    { on: 'hit_book', asked: 'h_book', does: () => take('drag_book', 'drag_book2', false) },
    tapOf(toTrolley),
    { on: 'btnCounter', does: () => follow('btnCounter', 'outsidemall') },
  ],

  drops: [
    {
      carries: 'drag_book',
      asked: 'h_book',
      onto: 'ninu2.ninuhit',
      does() {
        // Later it would take the taps of the shelves that open over it.
        level2.tappable('hit_book', false);
        putDown();
        level2.send('ninu2', 'turnpages');
      },
    },
    dropOf(toTrolley),
  ],
};
