/** Brush and spoon go over the four slices: each dip butters two, and each spoonful covers one. */
import { play } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import { attachDragObject, getHitPoint, hold, removeDragObject } from '../../carry.ts';
import { tapOf } from '../../errands.ts';
import { SetHand } from '../../hand.ts';
import { showHintAtOnce } from '../../hints.ts';
import type { Drop, Tap } from '../../level.ts';
import { fromPanel } from './panel.ts';

export const SLICES = ['sheet.brdslice1', 'sheet.brdslice2', 'sheet.brdslice3', 'sheet.brdslice4'] as const;

/** A tool comes to the pointer by itself, ready for the next slice. */
function attach(tool: 'Dbrush' | 'Dspoon'): void {
  const proxy = level3.find(tool);
  if (!proxy) return;
  hold(proxy);
  game.targetObject = null;
  game.responseTime = 0;
}

export function attachBrush(): void {
  attach('Dbrush');
  level3.send('Dbrush', 1);
}

export const attachSpoon = () => attach('Dspoon');

/** The first slice under the pointer that is still like this. A miss leaves the tool in the hand. */
function treat(
  before: 'normal' | 'bake',
  then: 'applybutter' | 'dropmix',
  looks: 'lookbread' | 'lookdowngloves',
): void {
  game.responseTime = 0;
  const slice = SLICES.find(path => level3.find(path)?.currentLabel === before && getHitPoint(path));
  if (!slice) return;
  game.ninuHintCalled = false;
  level3.send('ninu1', looks);
  level3.send(slice, then);
  game.tempBread = level3.find(slice) ?? null;
  game.sliceCount++;
  removeDragObject();
}

/** Ninu waits for the next slice. */
function goesOn(waits: 'normal' | 'Expnormalgloves'): void {
  level3.send('ninu1', waits);
  game.responseTime = 0;
  game.ninuHintCalled = true;
}

export function afterButterApply(): void {
  game.tempBread?.goTo('withbutter');
  if (game.sliceCount >= 4) {
    game.sliceCount = 0;
    level3.send('hand', 0);
    play('clapSound', 'clapSND');
    return level3.send('ninu1', 'clap');
  }
  if (game.sliceCount === 2) {
    // The brush is dry.
    attachDragObject('drag_brush', undefined, false);
    goesOn('normal');
    showHintAtOnce('h_brush1');
    return SetHand();
  }
  attachBrush();
  goesOn('normal');
  level3.send('hand', 13);
}

export function afterMixtureDrop(): void {
  game.tempBread?.goTo('withmix');
  if (game.sliceCount < 4) {
    attachSpoon();
    return goesOn('Expnormalgloves');
  }
  game.sliceCount = 0;
  game.isBake = false;
  game.isMix = true;
  level3.send('hand', 0);
  level3.show('drag_spoon');
  level3.send('drag_spoon', 0);
  level3.send('ninu1', 'glovesnice');
}

/** Dipping hides the bubble, but its wish stays the step that the level is at. */
function dips(): void {
  level3.hide('hint');
  level3.send('hand', 0);
  game.responseTime = 0;
  removeDragObject();
}

function dipsBrush(): void {
  dips();
  game.ninuHintCalled = false;
  level3.send('butter', 1);
  level3.send('ninu1', 'normal');
}

function dipsSpoon(): void {
  dips();
  level3.playFrom('bowl.inspoon', 1);
  level3.send('ninu1', 'Expnormalgloves');
}

export const toolTaps: readonly Tap<'level3'>[] = [
  tapOf(fromPanel('brush', 4)),
  tapOf({ asked: 'h_spoon', take: 'drag_spoon', carries: 'drag_spoon' }),
];

export const sliceDrops: readonly Drop<'level3'>[] = [
  {
    carries: 'drag_brush',
    asked: 'h_brush',
    onto: 'butter',
    does() {
      dipsBrush();
      level3.playFrom('panel', 'goback');
    },
  },
  { carries: 'drag_brush', asked: 'h_brush1', onto: 'butter', does: dipsBrush },
  {
    carries: 'Dbrush',
    asked: ['h_brush', 'h_brush1'],
    hidden: true,
    does: () => treat('normal', 'applybutter', 'lookbread'),
  },
  {
    carries: 'drag_spoon',
    asked: 'h_spoon',
    onto: 'bowl',
    does() {
      level3.send('bowl', 'dipspoon1');
      dipsSpoon();
    },
  },
  { carries: 'Dspoon', asked: 'h_spoon', hidden: true, does: () => treat('bake', 'dropmix', 'lookdowngloves') },
  { carries: 'Dspoon', asked: 'h_dipbowl', hidden: true, onto: 'bowl', does: dipsSpoon },
];
