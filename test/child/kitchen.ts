/** What a child knows of the kitchen. */
import type { Eyes, Knows } from './eyes.ts';

const NINU = 'ninu1.ninuhit';
/** Where she puts Ninu down. */
const [TABLE, OVEN] = [
  ['dropninu1', 368.4, 238.6],
  ['dropninu2', 207.95, 251],
] as const;
/**
 * The same places serve several wishes: hitObj1 is what she takes for h_sheet, h_corn and h_egg.
 */
const PLACES = ['hitObj1', 'hitObj2', 'hitObj3', 'hitObj4'] as const;

/**
 * Gives the lowest-numbered slice that is in this state and in view. With none left it is
 * undefined, and `nextTouch` falls back on the wish.
 */
const slice = (eyes: Eyes, state: string) =>
  eyes.first([1, 2, 3, 4].map(n => `sheet.brdslice${n}`).filter(path => eyes.state(path) === state));

export const kitchen: Knows = {
  wishes: {
    h_clickninu: ['ninu1'],
    h_sheet: [PLACES[0], 'sheet'],
    h_bread: [PLACES[1], 'sheet'],
    h_butter: [PLACES[2], 'butter'],
    h_brush: [PLACES[3], 'butter'],
    h_brush1: [PLACES[3], 'butter'],
    h_slicesheet: ['sheet', NINU],
    h_askoven: ['ninu1', OVEN],
    h_openoven: ['ovenhit'],
    h_asktable: ['ninu2', TABLE],
    h_bowl: ['bowl', 'bowl1'],
    h_corn: [PLACES[0], NINU],
    h_cheese: [PLACES[1], NINU],
    h_onion: [PLACES[2], NINU],
    h_ham: [PLACES[3], NINU],
    h_egg: [PLACES[0], NINU],
    h_whisk: [PLACES[1], 'bowl1'],
    h_placebowl: ['bowl1', 'bowl'],
    h_gloves: ['drag_gloves', NINU],
    h_askoven1: ['ninu1', OVEN],
    h_openbakeoven: ['ovenhit'],
    h_asktable1: ['ninu2', TABLE],
    h_bakesheet: ['ninu1', 'dropsheet'],
    h_spoon: ['drag_spoon', 'bowl'],
    h_dipbowl: ['drag_spoon', 'bowl'],
    h_foodsheet: ['sheet', NINU],
    h_askovenwithbakesheet: ['ninu1', OVEN],
    h_openoven1: ['ovenhit'],
    h_openbakeoven1: ['ovenhit'],
    h_bakefoodsheet: ['ninu1', 'dropsheet'],
    h_removegloves: ['ninu1', 'drag_gloves'],
    h_mini: ['sheet', 'plate'],
  },
  // Asked before the wishes, so whatever it returns overrules the bubble; undefined leaves the
  // choice to them.
  looks(eyes) {
    // The oven's keys are large now, and a hand shows which one.
    if (eyes.state('timer') === 'end') return eyes.pointed('timer.hand');
    if (eyes.holds === 'Dbrush') return slice(eyes, 'normal');
    // Under h_dipbowl she holds the same spoon but must go to the bowl, so the wish is checked
    // too.
    if (eyes.holds === 'Dspoon' && eyes.state('hint.hint') === 'h_spoon') return slice(eyes, 'bake');
    // She stirs the way the arrow turns.
    if (eyes.holds || !eyes.sees('bowl1.arr')) return undefined;
    // The stroke presses on hit1 and comes back to it, which closes the circle. A hit that isn't
    // found adds no point.
    return [1, 2, 3, 1].flatMap(n => eyes.at(`bowl1.arr.hit${n}`) ?? []);
  },
};
