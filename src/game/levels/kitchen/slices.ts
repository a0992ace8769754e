/** Brush and spoon go over the four slices: each dip butters two, and each spoonful covers one. */
import type { WishOf } from '../../../library/cast/index.ts';
import { play } from '../../../library/sounding.ts';
import type { Point } from '../../../runtime/geometry.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import { type After, each } from '../../after.ts';
import { attachDragObject, carried, getHitPoint, hold, removeDragObject } from '../../carry.ts';
import { tapOf } from '../../errands.ts';
import { fits } from '../../fits.ts';
import { SetHand } from '../../hand.ts';
import { showHint, showHintAtOnce } from '../../hints.ts';
import { appear, vanish } from '../../hop.ts';
import { giveTime } from '../../idle.ts';
import type { Drop, Tap } from '../../rules.ts';
import { fromPanel } from './panel.ts';

export const NINU = 'ninu1.ninuhit';
const NAMES = ['brdslice1', 'brdslice2', 'brdslice3', 'brdslice4'] as const;
export const SLICES = NAMES.map(name => `sheet.${name}` as const);

/** A tool comes to the pointer by itself, ready for the next slice. */
function attach(tool: 'Dbrush' | 'Dspoon'): void {
  const proxy = level3.find(tool);
  if (!proxy) return;
  hold(proxy);
  game.targetObject = null;
}

function attachBrush(): void {
  attach('Dbrush');
  level3.send('Dbrush', 1);
}

const attachSpoon = () => attach('Dspoon');

/** On the sheet a tool works on one slice, and Ninu looks on. */
function onSlice(
  before: 'normal' | 'bake',
  then: 'applybutter' | 'dropmix',
  looks: 'lookbread' | 'lookdowngloves',
): Pick<Work, 'at' | 'goesTo' | 'does'> {
  /** The slice at this point. If there is none: the next one, unless the tool is only drawn over the point. */
  const find = (at: Point, isDrawn = false) => {
    const left = SLICES.filter(path => level3.state(path) === before);
    return left.find(path => getHitPoint(path, at)) ?? (isDrawn ? undefined : left[0]);
  };
  return {
    at: 'sheet',
    goesTo: at => level3.thing(find(at) ?? 'sheet')?.stagePoint,
    does(at, isDrawn) {
      const slice = find(at, isDrawn);
      if (!slice) return;
      game.responseTime = 0;
      game.ninuHintCalled = false;
      level3.send('ninu1', looks);
      level3.send(slice, then);
      game.tempBread = level3.find(slice) ?? null;
      game.sliceCount++;
      removeDragObject();
    },
  };
}

/** Ninu waits for the next slice. */
function goesOn(waits: 'normal' | 'Expnormalgloves'): void {
  level3.send('ninu1', waits);
  game.ninuHintCalled = true;
}

function afterButterApply(): void {
  game.tempBread?.goTo('withbutter');
  if (game.sliceCount % 2) {
    attachBrush();
    goesOn('normal');
    return level3.send('hand', 13);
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

function afterMixtureDrop(): void {
  level3.send('hint.hint', 'h_dipbowl');
  level3.send('Dspoon', 1);
  level3.send('hand', 12);
  game.tempBread?.goTo('withmix');
  if (game.sliceCount < 4) {
    attachSpoon();
    return goesOn('Expnormalgloves');
  }
  game.sliceCount = 0;
  game.isBake = false;
  game.isMix = true;
  level3.send('hand', 0);
  appear(level3.thing('drag_spoon'));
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

/** In her gloves she waits for the next step. */
export function asksInGloves(wish: WishOf<'level3'>): void {
  showHint(wish);
  level3.send('ninu1', 'Expnormalgloves');
}

/** All slices are buttered. */
function afterClap(): void {
  level3.send('ninu1', 'normal');
  showHint('h_slicesheet');
}

export const overSlices: After<'level3'> = {
  /** The brush has been in the butter. */
  butter() {
    attachBrush();
    level3.send('butter', 2);
    level3.send('hand', 13);
  },
  ...each(NAMES, { 'applybutter begins': () => level3.send('hand', 0), applybutter: afterButterApply }),
  'ninu1 clap': afterClap,

  'inspoon scoops': () => level3.next('bowl'),
  inspoon() {
    level3.send('hint.hint', 'h_spoon');
    attachSpoon();
    level3.send('Dspoon', 0);
    level3.send('hand', 13);
  },
  ...each(NAMES, { 'dropmix begins': () => level3.send('hand', 0), dropmix: afterMixtureDrop }),
  'ninu1 glovesnice': () => asksInGloves('h_foodsheet'),
  // Never reached: nothing sends her there.
  'ninu1 gloveslaugh'() {
    asksInGloves('h_spoon');
  },
};

/** With the dipped brush and the spoon her patience begins anew with every try. */
export function triesAgain(): void {
  if (carried() === 'Dbrush' || carried() === 'Dspoon') giveTime();
}

export const toolTaps: readonly Tap<'level3'>[] = [
  tapOf(fromPanel('brush', 4)),
  // It lies at the lower edge of the screen: the bowl that it belongs to counts as well.
  tapOf({ asked: 'h_spoon', take: ['drag_spoon', 'bowl'], carries: 'drag_spoon' }),
];

/** Something that is done with a tool, and where. */
interface Work extends Omit<Drop<'level3'>, 'onto'> {
  at: 'butter' | 'bowl' | 'sheet';
  /** `isDrawn`: the tool is only drawn over this point, not put down there. */
  does: (at: Point, isDrawn?: boolean) => void;
}

const WORK: readonly Work[] = [
  {
    carries: 'drag_brush',
    asked: 'h_brush',
    at: 'butter',
    does() {
      dipsBrush();
      level3.playFrom('panel', 'goback');
    },
  },
  { carries: 'drag_brush', asked: 'h_brush1', at: 'butter', does: dipsBrush },
  { carries: 'Dbrush', asked: ['h_brush', 'h_brush1'], ...onSlice('normal', 'applybutter', 'lookbread') },
  {
    carries: 'drag_spoon',
    asked: 'h_spoon',
    at: 'bowl',
    does() {
      level3.send('bowl', 'dipspoon1');
      dipsSpoon();
    },
  },
  { carries: 'Dspoon', asked: 'h_spoon', ...onSlice('bake', 'dropmix', 'lookdowngloves') },
  { carries: 'Dspoon', asked: 'h_dipbowl', at: 'bowl', does: dipsSpoon },
];

/** Ninu takes tools only when the finger lifts: they often wait before her, and a press may begin a drag. */
export const sliceDrops = WORK.flatMap(({ at: dish, goesTo = () => level3.thing(dish)?.stagePoint, ...work }) => {
  const drop = { ...work, goesTo };
  return [
    { ...drop, onto: dish },
    { ...drop, onto: NINU, whenLifted: true },
  ] satisfies Drop<'level3'>[];
});

/** To draw a tool through its dish or over a slice is enough. To draw it past Ninu does nothing. */
export function wipes(over: Point): void {
  const work = WORK.find(row => fits(row, carried()));
  if (work && getHitPoint(work.at, over)) work.does(over, true);
}
