/** The kitchen: bread and butter, oven, bowl and whisk, a spoonful on each slice, and mini quiches. */
import { game } from '../../state.ts';
import { level3 } from '../actors.ts';
import { call } from '../calls.ts';
import { hintId, setHintPos, showHint } from '../hints.ts';
import { holding, ladder, type Step } from '../idle.ts';
import type { Level } from '../level.ts';

/**
 * `as const` keeps each path as its own literal type, so the loop in previewSlices hands on exact
 * paths and not plain strings.
 */
const slices = ['sheet.brdslice1', 'sheet.brdslice2', 'sheet.brdslice3', 'sheet.brdslice4'] as const;

/** The sheet's half transparent picture, with its slices like this. */
const previewSlices = (label: 'bake' | 'withmix') => () => {
  // This body runs only when the returned function is called, not while the rows of `points` are
  // built. The sheet is previewed and set first, then its slices get the label:
  // previewSlices('bake') sends 'bake' to sheet.brdslice1 and on to sheet.brdslice4.
  level3.preview('sheet');
  level3.send('sheet', 1);
  for (const slice of slices) level3.send(slice, label);
};

/**
 * withTray and waits are function declarations, so they can be used here though they stand further
 * down. withTray() runs while this object is being built: a `const` from below it would not be set
 * yet.
 */
export const kitchen: Level<'level3'> = {
  start: [
    { names: ['ninu2', 'ovensheet', 'bowl1'], taps: true, unseen: 'blank' },
    { names: ['dropninu1', 'dropninu2', 'dropsheet', 'hitObj1', 'hitObj2', 'hitObj3', 'hitObj4'], taps: false },
    { names: ['Dobject', 'Dbrush', 'Dspoon', 'Dbaby'], taps: false },
    { names: ['sheet', 'butter', 'clock'], taps: true, unseen: 'hidden' },
    { names: ['ninu1', 'ovenhit', 'bowl', 'drag_gloves', 'drag_spoon'], taps: true },
    { names: ['onehit', 'sixhit', 'zerohit', 'onhit', 'offhit'], taps: true },
    { names: ['panel.inpanel.glowplace1', 'panel.inpanel.glowplace2'], unseen: 'hidden' },
    { names: ['panel.inpanel.glowplace3', 'panel.inpanel.glowplace4'], unseen: 'hidden' },
  ],
  begin() {
    game.actArray = ['sheet', 'bread', 'butter', 'brush'];
    game.totalToyCount = 0;
    // The first tick runs the same function again, so whatever is added to it must bear being done
    // twice.
    waits();
  },
  firstTick: waits,

  taps: [],
  drops: [],

  points: [
    {
      asked: ['h_sheet', 'h_corn', 'h_egg', 'h_bakesheet', 'h_bakefoodsheet'],
      hand: 0,
      // The counterpart of the carrying rows below: they bring up the sheet's picture for h_sheet,
      // h_bakesheet and h_bakefoodsheet, and this row, which names nothing carried, hides it for
      // the same wishes.
      does: () => level3.hide('sheet'),
    },
    { asked: 'h_butter', hand: 0, does: () => level3.hide('butter') },
    { asked: ['h_bread', 'h_whisk', 'h_cheese', 'h_onion', 'h_brush', 'h_ham', 'h_spoon'], hand: 0 },
    { asked: ['h_askoven', 'h_askoven1', 'h_askovenwithbakesheet'], hand: 3 },
    {
      asked: ['h_openoven', 'h_openoven1', 'h_openbakeoven', 'h_openbakeoven1'],
      hand: 5,
      does: () => level3.tappable('ovenhit'),
    },
    { asked: ['h_asktable', 'h_asktable1'], hand: 6 },
    { asked: 'h_bowl', does: () => level3.send('bowl1', 1) },
    { asked: 'h_placebowl', does: () => level3.send('bowl', 1) },
    { asked: 'h_removegloves', does: () => level3.hide('drag_gloves') },

    { carries: 'drag_sheet', asked: 'h_sheet', does: () => level3.preview('sheet') },
    { carries: 'drag_bread', asked: 'h_bread', hand: 1 },
    { carries: 'drag_brush', asked: 'h_brush', hand: 2 },
    { carries: 'drag_butter', asked: 'h_butter', does: () => level3.preview('butter') },
    { carries: 'Dbaby', asked: ['h_askoven', 'h_askoven1', 'h_askovenwithbakesheet'], hidden: true, hand: 4 },
    { carries: 'Dbaby', asked: ['h_asktable', 'h_asktable1'], hidden: true, hand: 7 },
    {
      carries: 'drag_bowl',
      asked: 'h_bowl',
      does() {
        level3.preview('bowl1');
        // While the bowl is carried bowl1 gets 0; the row for the same wish without `carries`
        // gives it 1.
        level3.send('bowl1', 0);
      },
    },
    { carries: 'drag_whisk', asked: 'h_whisk', hand: 8 },
    { carries: 'drag_egg', asked: 'h_egg', hand: 3 },
    {
      carries: 'drag_mixbowl',
      asked: 'h_placebowl',
      does() {
        level3.preview('bowl');
        level3.send('bowl', 'mix');
      },
    },
    { carries: 'drag_bakesheet', asked: 'h_bakesheet', does: previewSlices('bake') },
    { carries: 'drag_spoon', asked: 'h_spoon', hand: 9 },
    { carries: 'Dspoon', asked: 'h_dipbowl', hand: 9 },
    { carries: 'drag_bakefoodsheet', asked: 'h_bakefoodsheet', does: previewSlices('withmix') },
    {
      carries: 'drag_gloves',
      asked: 'h_removegloves',
      does() {
        level3.preview('drag_gloves');
        level3.send('drag_gloves', 0);
      },
    },
    { carries: 'drag_mini', asked: 'h_mini', hand: 10 },
  ],

  waits: [...ladder, ...withTray(), ...holding('sheet'), ...holding('gloves')],

  calls: {
    /** All slices are buttered. */
    afterClap() {
      level3.send('ninu1', 'normal');
      game.responseTime = 0;
      showHint('h_slicesheet');
    },
    /** The bread lies on the sheet, then the ham in the bowl, then all is whisked. */
    afterNice() {
      level3.send('ninu1', 'normal');
      // panelCount is only read here. The first two cases return, so bowl1 gets 'mix' only when
      // the count is neither 1 nor 2.
      if (game.panelCount === 1) return showHint('h_butter');
      if (game.panelCount === 2) {
        // Two names are new, and 'blank' fills the list up to the four it has in `begin`. It is
        // set before setActObject, which gets no argument.
        game.actArray = ['egg', 'whisk', 'blank', 'blank'];
        return call.setActObject();
      }
      showHint('h_placebowl');
      game.responseTime = 0;
      level3.send('bowl1', 'mix');
    },
  },
};

function waits(): void {
  // Where find gives nothing, currentBaby holds null and not undefined.
  game.currentBaby = level3.find('ninu1') ?? null;
  game.responseTime = 0;
  showHint('h_clickninu');
  setHintPos(170, 120);
}

/** The baking tray in her hands: what lies on it depends on the wish. */
function withTray(): readonly Step[] {
  // The test reads the wish when it is asked, not when the steps are made. Without a wish,
  // hintId() falls back to '', which is in none of the lists.
  const on =
    (...ids: string[]) =>
    () =>
      ids.includes(hintId() ?? '');
  // h_asktable1 is wished with two kinds of tray, and trayLabel tells them apart: setVisibility in
  // oven.ts writes 'bake' for isBake, and 'finalfood' for isReady.
  const baked = () => hintId() === 'h_asktable1' && game.trayLabel === 'bake';
  // filled('inbaby2', 'withmix') gives a function that sends 'withmix' to ninu2.inbaby2.intray1.
  // In the rows below, inbaby2 goes with the tense pose and inbaby3 with the sobbing one.
  const filled = (holder: 'inbaby2' | 'inbaby3', label: 'withmix' | 'finalfood') => () =>
    level3.send(`ninu2.${holder}.intray1`, label);
  const [normal, tense, sobbing] = ['Expnormalbakesheet', 'Exptensebakesheet', 'Expsobbingbakesheet'] as const;
  // h_bakefoodsheet has these two poses to itself, so its rows lead from one to the other and
  // never into those of the other wishes.
  const [tenseAgain, sobbingAgain] = ['Exptensebakesheetff', 'Expsobbingbakesheetff'] as const;
  // What the rows share. A field written after the spread replaces the shared one, as `to:
  // tenseAgain` does.
  const frets = { from: normal, to: tense, asked: true, sound: 'tense' } as const;
  const sobs = { from: tense, to: sobbing, sound: 'sob' } as const;
  // When h_asktable1 is wished and trayLabel is 'bake', both the baked() row and the later plain
  // h_asktable1 row hold, so keep the baked one ahead. The last two rows lead from sobbing back to
  // tense, so she can swing between the two while the wish stands.
  return [
    { ...frets, when: on('h_askovenwithbakesheet', 'h_openoven1'), does: filled('inbaby2', 'withmix') },
    { ...frets, when: () => baked() || on('h_bakesheet')() },
    { ...frets, to: tenseAgain, when: on('h_bakefoodsheet') },
    { ...frets, when: on('h_asktable1'), does: filled('inbaby2', 'finalfood') },
    { ...sobs, from: tenseAgain, to: sobbingAgain, when: on('h_bakefoodsheet') },
    { ...sobs, when: () => baked() || on('h_askovenwithbakesheet', 'h_bakesheet')() },
    { ...sobs, when: on('h_asktable1'), does: filled('inbaby3', 'finalfood') },
    { ...sobs, when: on('h_openoven1'), does: filled('inbaby3', 'withmix') },
    { from: sobbingAgain, to: tenseAgain, sound: 'tense', when: on('h_bakefoodsheet') },
    {
      from: sobbing,
      to: tense,
      sound: 'tense',
      when: on('h_asktable1', 'h_askovenwithbakesheet', 'h_bakesheet', 'h_openoven1'),
    },
  ];
}
