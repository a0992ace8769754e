/** The brush: a dip into the butter is enough for two slices, so it is dipped twice. */
import { play } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import { each } from '../../after.ts';
import { attachDragObject } from '../../carry.ts';
import { tapOf } from '../../errands.ts';
import { SetHand } from '../../hand.ts';
import { showHint, showHintAtOnce } from '../../hints.ts';
import { vanish } from '../../hop.ts';
import { fromPanel } from './panel.ts';
import { attach, dips, goesOn, onSlice, SLICES, type Tool } from './slices.ts';

export const brush: Tool = {
  tap: tapOf(fromPanel('brush', 4)),

  work: [
    {
      carries: 'drag_brush',
      asked: 'h_brush',
      dish: 'butter',
      does() {
        dipsBrush();
        level3.playFrom('panel', 'goback');
      },
    },
    { carries: 'drag_brush', asked: 'h_brush1', dish: 'butter', does: dipsBrush },
    { carries: 'Dbrush', asked: ['h_brush', 'h_brush1'], ...onSlice('normal', 'applybutter', 'lookbread') },
  ],

  after: {
    'butter dipbrush'() {
      attachBrush();
      level3.send('butter', 'used');
    },
    ...each(SLICES, { 'applybutter begins': () => level3.sendAway('hand'), applybutter: afterButterApply }),
    /** All slices are buttered. */
    'ninu1 clap'() {
      level3.send('ninu1', 'normal');
      showHint('h_slicesheet');
    },
  },
};

function dipsBrush(): void {
  dips();
  game.ninuHintCalled = false;
  level3.send('butter', 'dipbrush');
  level3.send('ninu1', 'normal');
}

function attachBrush(): void {
  attach('Dbrush');
  level3.send('Dbrush', 'buttered');
  level3.send('hand', 'slices');
}

function afterButterApply(): void {
  game.tempBread?.goTo('withbutter');
  if (game.sliceCount % 2) {
    attachBrush();
    return goesOn('normal');
  }
  // The brush is dry.
  attachDragObject('drag_brush', undefined, false);
  if (game.sliceCount === 2) {
    goesOn('normal');
    showHintAtOnce('h_brush1');
    return SetHand();
  }
  const { dragObject: brush, tempBread: slice } = game;
  // Done with, it goes from the slice that it has just buttered, wherever the finger is by now.
  if (brush && slice) Object.assign(brush, slice.stagePoint);
  vanish(brush);
  game.dragObject = null;
  game.sliceCount = 0;
  play('clapSound', 'clapSND');
  level3.send('ninu1', 'clap');
}
