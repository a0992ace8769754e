/** The kitchen: bread and butter, oven, bowl and whisk, a spoonful in each slice, and mini quiches. */
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import { mergeStories } from '../../after.ts';
import { resetHint, setHintPos, showHint } from '../../hints.ts';
import type { Level } from '../../rules.ts';
import { brush } from './brush.ts';
import { otherwise } from './loose.ts';
import { atOven, ovenTaps, setVisibility } from './oven.ts';
import { afterPanelCome, setActObject } from './panel.ts';
import { recipe, showSheet } from './recipe.ts';
import { dropsOf, triesAgain } from './slices.ts';
import { spoon } from './spoon.ts';
import { strokes } from './strokes.ts';
import { waits } from './waits.ts';
import { ways } from './ways.ts';

/** What is to be given to her. */
const FOR_NINU = ['slicesheet', 'corn', 'cheese', 'onion', 'ham', 'egg', 'gloves', 'foodsheet'] as const;

/**
 * The level is put together from its modules: `recipe` and `ways` give the errands, brush and
 * spoon each a tap, drops and `after` entries, and the oven its taps, its `after` entries and the
 * check on each tick. A tap, an errand or a drop starts a clip, and the entry under that clip's
 * name in `after` carries the story on.
 */
export const kitchen: Level<'level3'> = {
  begin() {
    level3.sendAway('ninu2', 'ovensheet', 'bowl1');
    // The clock stays hidden until 'ninu2 dropfoodsheet' in oven.ts lets it appear.
    level3.hide('sheet', 'butter', 'clock');
    // The list has to be there before Ninu is tapped, since setActObject is called without
    // arguments as soon as her talk is over.
    game.actArray = ['sheet', 'bread', 'butter', 'brush'];
    // setVisibility looks for the trays inside currentBaby on each tick, and returns at once when
    // it is null.
    game.currentBaby = level3.find('ninu1') ?? null;
    showHint('h_clickninu');
    setHintPos(170, 120);
  },

  errands: [...recipe, ...ways],
  taps: [
    {
      on: 'ninu1',
      asked: 'h_clickninu',
      does() {
        // The wish is cleared before she talks. Nothing else is started here: the panel's turn
        // comes under 'ninu1 cooktalk' in `after`.
        resetHint();
        level3.send('ninu1', 'cooktalk');
      },
    },
    // `strokes` does the stirring. This row makes a second finger count, too (`isMeant`).
    { on: 'bowl1', exact: true, when: () => game.LineDraw, does: otherwise },
    brush.tap,
    spoon.tap,
    ...ovenTaps,
  ],
  drops: [brush, spoon].flatMap(dropsOf),
  missed: triesAgain,
  otherwise,
  strokes,
  eachTick: setVisibility,

  points: [
    { asked: ['h_clickninu', 'h_askoven', 'h_askoven1', 'h_askovenwithbakesheet', 'h_removegloves'], hand: 'ninu1' },
    { asked: ['h_openoven', 'h_openoven1', 'h_openbakeoven', 'h_openbakeoven1'], hand: 'oven' },
    { asked: ['h_asktable', 'h_asktable1'], hand: 'ninu2' },

    ...FOR_NINU.map(thing => ({ carries: `drag_${thing}`, asked: `h_${thing}`, hand: 'ninu1' }) as const),
    { carries: 'drag_sheet', asked: 'h_sheet', does: () => level3.preview('sheet') },
    { carries: 'drag_bread', asked: 'h_bread', hand: 'sheet' },
    { carries: 'drag_brush', asked: ['h_brush', 'h_brush1'], hand: 'butter' },
    { carries: 'drag_butter', asked: 'h_butter', does: () => level3.preview('butter') },
    { carries: 'Dbaby', asked: ['h_askoven', 'h_askoven1', 'h_askovenwithbakesheet'], hand: 'atoven' },
    { carries: 'Dbaby', asked: ['h_asktable', 'h_asktable1'], hand: 'attable' },
    {
      carries: 'drag_bowl',
      asked: 'h_bowl',
      does() {
        // `begin` has sent bowl1 away, so it is previewed here before it is set to 'empty'.
        level3.preview('bowl1');
        level3.send('bowl1', 'empty');
      },
    },
    { carries: 'drag_whisk', asked: 'h_whisk', hand: 'bowl1' },
    {
      carries: 'drag_mixbowl',
      asked: 'h_placebowl',
      does() {
        level3.preview('bowl');
        // The place shows a full bowl, to match the drag_mixbowl that is carried, where bowl1
        // above is shown empty.
        level3.send('bowl', 'mix');
      },
    },
    { carries: 'drag_bakesheet', asked: 'h_bakesheet', does: () => showSheet('bake', 0.5) },
    { carries: 'drag_spoon', asked: 'h_spoon', hand: 'bowl' },
    { carries: 'Dspoon', asked: 'h_dipbowl', hand: 'bowl' },
    { carries: 'drag_bakefoodsheet', asked: 'h_bakefoodsheet', does: () => showSheet('final', 0.5) },
    { carries: 'drag_gloves', asked: 'h_removegloves', hand: 'gloves', does: () => level3.preview('drag_gloves') },
    { carries: 'drag_mini', asked: 'h_mini', hand: 'plate' },
  ],

  behindTable: { y: 240, left: [238, 0.7], right: [350, 0.81] },
  waits,

  after: mergeStories(
    {
      'ninu1 cooktalk'() {
        // Her talk is over: the things named in `begin` are set out, and she goes back to
        // 'normal'. When the panel's own clip ends, afterPanelCome takes over.
        setActObject();
        game.responseTime = 0;
        level3.send('ninu1', 'normal');
      },
      'panel end': afterPanelCome,
    },
    brush.after,
    spoon.after,
    atOven,
  ),
};
