/** The recipe, step by step, each with what Ninu then does. Brush, spoon and oven have rules of their own. */
import type { WishOf } from '../../../library/cast/index.ts';
import { loop, play, stop } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import type { Errand } from '../../errands.ts';
import { showHint } from '../../hints.ts';
import { vanish } from '../../hop.ts';
import { rejoice } from '../../joy.ts';
import { fromPanel, putBack, setActObject } from './panel.ts';
import { AT_BUTTER, NINU, ON_SHEET } from './slices.ts';
import { awaitStirring } from './whisking.ts';

/** The bowl, the panel, Ninu's hands (`eggs.ts`) and the mixture have frames for just this many. */
const EGGS = 3;

/** Her ingredients and tools may be given to her, or put where she works. */
const WORKPLACE = [NINU, 'bowl1'] as const;
/** A sheet for the oven may be given to her, or held to the oven: she takes it either way, and waits at the table. */
const BAKER = [NINU, 'ovenhit'] as const;

/** The sheet with its slices like this, half transparent while it is still carried. */
export function showSheet(like: 'bake' | 'final', alpha = 1): void {
  level3.show('sheet', alpha);
  for (const slice of ON_SHEET) level3.send(slice, like);
}

/** Her clips bring table and bowl of their own, which her hands reach into. */
const hideTable = () => level3.hide('bowl1', 'table1');

function showTable(): void {
  level3.show('bowl1');
  level3.show('table1');
}

function nice(): void {
  play('nice', 'niceSND');
  level3.send('ninu1', 'nice');
}

/** After each "nice!": for the bread, for the ham, and for the batter. */
function afterNice(): void {
  stop('niceSND');
  level3.send('ninu1', 'normal');
  if (game.panelCount === 1) return showHint('h_butter');
  if (game.panelCount === 2) {
    game.actArray = ['egg', 'whisk', 'blank', 'blank'];
    return setActObject();
  }
  showHint('h_placebowl');
  level3.send('bowl1', 'mix');
}

const bread: readonly Errand<'level3'>[] = [
  {
    ...fromPanel('sheet', 1),
    onto: ['sheet', NINU],
    lands: 'sheet',
    put() {
      level3.show('sheet');
      level3.send('ninu1', 'lookdown');
    },
    next: 'h_bread',
    after: { 'ninu1 lookdown': () => level3.send('ninu1', 'normal') },
  },
  {
    ...fromPanel('bread', 2),
    onto: ['sheet', NINU],
    put() {
      level3.send('sheet', 'withbread');
      nice();
    },
    after: { 'ninu1 nice': afterNice },
  },
  {
    ...fromPanel('butter', 3),
    onto: [...AT_BUTTER, 'sheet', NINU],
    lands: 'butter',
    put() {
      level3.show('butter');
      level3.send('ninu1', 'normal');
    },
    next: 'h_brush',
  },
  // Here the child butters the slices (`brush.ts`). Then Ninu takes them to the oven.
  {
    asked: 'h_slicesheet',
    take: 'sheet',
    carries: 'drag_slicesheet',
    onto: BAKER,
    lands: 'ninu1.NI_normalsheet.sheet',
    put() {
      game.trayLabel = 'slicesheet';
      level3.send('ninu1', 'Expnormalsheet');
    },
    next: 'h_askoven',
  },
];

const pours = (
  food: 'corn' | 'cheese' | 'onion' | 'ham',
  place: 1 | 2 | 3 | 4,
  after: Errand<'level3'>['after'],
): Errand<'level3'> => ({
  ...fromPanel(food, place),
  onto: WORKPLACE,
  put() {
    level3.send('ninu1', `drop_${food}`);
    hideTable();
  },
  after,
});

/** The bowl is as full as she has left it, and the next in the panel is wished for. */
const then = (place: 1 | 2 | 3, food: 'corn' | 'cheese' | 'onion', wish: 'h_cheese' | 'h_onion' | 'h_ham') => () => {
  putBack(place, food);
  showTable();
  level3.send('bowl1', food);
  level3.send('ninu1', 'normal');
  showHint(wish);
};

function afterHamDrop(): void {
  nice();
  showTable();
  level3.send('bowl1', 'withham');
}

export const whisk: Errand<'level3'> = {
  ...fromPanel('whisk', 2),
  onto: WORKPLACE,
  lands: 'bowl1.inwhisk',
  put() {
    level3.send('ninu1', 'lookbread');
    level3.send('bowl1', 'withwhisk');
    awaitStirring();
    level3.playFrom('panel', 'goback');
  },
  /** The child has whisked. */
  after: {
    inmix: afterWhiskMix,
    // Never reached: nothing sends her there.
    'ninu1 mixwithwhisk'() {
      stop('mixSND');
      showHint('h_placebowl');
      level3.send('bowl1', 'mix');
      showTable();
      level3.send('ninu1', 'normal');
    },
  },
};

/** While the bread is toasted, she is back at the table, and makes the batter. */
const bowl: readonly Errand<'level3'>[] = [
  {
    asked: 'h_bowl',
    take: 'bowl',
    carries: 'drag_bowl',
    onto: WORKPLACE,
    lands: 'bowl1',
    put() {
      level3.show('bowl1');
      level3.send('ninu1', 'normal');
      game.actArray = ['corn', 'cheese', 'onion', 'ham'];
      setActObject();
    },
  },
  pours('corn', 1, { 'ninu1 drop_corn': then(1, 'corn', 'h_cheese') }),
  pours('cheese', 2, { 'ninu1 drop_cheese': then(2, 'cheese', 'h_onion') }),
  pours('onion', 3, { 'ninu1 drop_onion': then(3, 'onion', 'h_ham') }),
  pours('ham', 4, {
    'ninu1 drop_ham empties'() {
      putBack(4, 'ham');
      level3.playFrom('panel', 'goback');
    },
    'ninu1 drop_ham': afterHamDrop,
  }),
  {
    ...fromPanel('egg', 1),
    onto: WORKPLACE,
    put() {
      game.eggCount++;
      level3.send('ninu1', 'eggbreak');
      hideTable();
      // When it comes back, one more egg lies in it.
      level3.next('bowl1');
    },
    after: {
      'ninu1 eggbreak'() {
        showTable();
        const ready = game.eggCount >= EGGS;
        if (ready) loop('LaughSound', 'laughSND');
        else {
          showHint('h_egg');
          level3.show('hitObj1');
        }
        level3.send('ninu1', ready ? 'laugh' : 'normal');
      },
      'ninu1 laugh'() {
        showHint('h_whisk');
        level3.send('ninu1', 'normal');
      },
    },
  },
  whisk,
  {
    asked: 'h_placebowl',
    take: 'bowl1',
    carries: 'drag_mixbowl',
    onto: 'bowl',
    lands: 'bowl',
    put() {
      level3.show('bowl');
      level3.send('ninu1', 'normal');
      play('ovenSound');
      level3.send('ovensheet', 'bake');
    },
    next: 'h_gloves',
  },
];

function afterWhiskMix(): void {
  stop('mixSND');
  nice();
  vanish(level3.thing('bowl1.inwhisk'));
}

/** In her gloves she waits for the next step. */
export function asksInGloves(wish: WishOf<'level3'>): void {
  showHint(wish);
  level3.send('ninu1', 'Expnormalgloves');
}

const baked: readonly Errand<'level3'>[] = [
  {
    asked: 'h_gloves',
    take: 'drag_gloves',
    carries: 'drag_gloves',
    onto: NINU,
    put: () => level3.send('ninu1', 'sayoh'),
    after: {
      /** "Oh!" She has admired them. The toasted bread is still in the oven. */
      'ninu1 sayoh'() {
        game.isBake = true;
        level3.send('ovensheet', 'bake');
        asksInGloves('h_askoven1');
      },
    },
  },
  {
    asked: 'h_bakesheet',
    take: 'ninu1',
    stays: true,
    carries: 'drag_bakesheet',
    taken: () => level3.send('ninu1', 'Expnormalgloves'),
    onto: 'dropsheet',
    lands: 'sheet',
    put() {
      showSheet('bake');
      level3.send('ninu1', 'Expnormalgloves');
    },
    next: 'h_spoon',
  },
  // Here the child fills the slices (`spoon.ts`). Then Ninu takes them to the oven.
  {
    asked: 'h_foodsheet',
    take: 'sheet',
    carries: 'drag_foodsheet',
    onto: BAKER,
    lands: 'ninu1.inbaby1.intray1',
    put() {
      game.trayLabel = 'withmix';
      level3.send('ninu1', 'Expnormalbakesheet');
      // Not a tick later: `lands` can't measure an empty tray.
      level3.send('ninu1.inbaby1.intray1', 'withmix');
    },
    next: 'h_askovenwithbakesheet',
  },
  // Back from the oven, she holds the finished quiches.
  {
    asked: 'h_bakefoodsheet',
    take: 'ninu1',
    stays: true,
    carries: 'drag_bakefoodsheet',
    taken: () => level3.send('ninu1', 'Expnormalgloves'),
    onto: 'dropsheet',
    lands: 'sheet',
    put() {
      showSheet('final');
      level3.send('ninu1', 'sayyes');
    },
    after: { 'ninu1 sayyes': () => asksInGloves('h_removegloves') },
  },
  {
    asked: 'h_removegloves',
    take: 'ninu1',
    // The gloves on the table are hidden already. Without this line Ninu herself would be hidden.
    hides: 'drag_gloves',
    carries: 'drag_gloves',
    taken: () => level3.send('ninu1', 'normal'),
    onto: ['drag_gloves', 'table1'],
    lands: 'drag_gloves',
    put() {
      level3.show('drag_gloves');
      level3.send('ninu1', 'normal');
    },
    next: 'h_mini',
  },
  {
    asked: 'h_mini',
    take: 'sheet',
    stays: true,
    carries: 'drag_mini',
    taken: () => level3.send('sheet', 'empty'),
    onto: 'plate',
    lands: ['plate.front', 'plate.right', 'plate.left', 'plate.back'],
    put() {
      level3.send('plate', 'final');
      level3.send('ninu1', 'hurray');
    },
    after: { 'ninu1 hurray': rejoice },
  },
];

export const recipe: readonly Errand<'level3'>[] = [...bread, ...bowl, ...baked];
