/** The oven: its door, and the keys that the child sets it with: one, six, zero, on; and later off. */
import { loop, play, stop } from '../../../library/sounding.ts';
import type { Clip } from '../../../runtime/clip.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import type { After } from '../../after.ts';
import { resetHint, showHint } from '../../hints.ts';
import { appear, vanish } from '../../hop.ts';
import type { Tap } from '../../rules.ts';

/** Ninu takes something out or puts it in. */
function opens(does: 'dropsheet' | 'takesheet' | 'dropfoodsheet' | 'takesheet1'): void {
  resetHint();
  level3.send('ovendoor', 'open');
  level3.send('ninu2', does);
}

/** What the display reads before and after, and the key that comes next. */
const DIGITS = [
  { digit: 'one', before: '000', after: '1', next: 'six' },
  { digit: 'six', before: '1', after: '16', next: 'zero' },
  { digit: 'zero', before: '16', after: '160', next: 'on' },
] as const;

const reads = () => level3.state('timer.intimer.tempTxt');
const isOn = () => level3.state('timer.intimer.btnOn') === 'on';

/** Only the key that is due answers, so it may be larger than it looks. */
const key = (on: Tap<'level3'>['on'], due: () => boolean, does: () => void): Tap<'level3'> => ({
  on,
  exact: true,
  when: () => level3.state('timer') === 'end' && due(),
  does() {
    resetHint();
    play('keyPress');
    does();
  },
});

/** The oven is set: the keypad shrinks back. */
function closeKeypad(door: 'bake' | 'close'): void {
  level3.send('ovendoor', door);
  level3.sendAway('timer.hand');
  level3.playFrom('timer', 'goback');
}

// Buttered bread goes in, and comes out toasted. Filled, it goes in again, and comes out as quiches.
export const ovenTaps: readonly Tap<'level3'>[] = [
  { on: 'ovenhit', asked: 'h_openoven', does: () => opens('dropsheet') },
  { on: 'ovenhit', asked: 'h_openbakeoven', does: () => opens('takesheet') },
  {
    on: 'ovenhit',
    asked: 'h_openoven1',
    does() {
      opens('dropfoodsheet');
      level3.send('ninu2.dropfoodsheetbaby.intray', 'withmix');
    },
  },
  { on: 'ovenhit', asked: 'h_openbakeoven1', does: () => opens('takesheet1') },

  ...DIGITS.map(({ digit, before, after, next }) =>
    key(
      `${digit}hit`,
      () => reads() === before,
      () => {
        level3.send(`timer.intimer.${digit}`, 'pressed');
        level3.send('timer.intimer.tempTxt', after);
        level3.send('timer.hand', next);
        level3.send('ninu2', 'normal');
      },
    ),
  ),
  key(
    'onhit',
    () => reads() === '160' && !isOn(),
    () => {
      level3.send('timer.intimer.btnOn', 'on');
      closeKeypad('bake');
      loop('LaughSound', 'laughSND');
      level3.send('ninu2', 'laugh');
    },
  ),
  key('offhit', isOn, () => {
    level3.send('timer.intimer.btnOn', 'off');
    level3.send('timer.intimer.btnOff', 'pressed');
    level3.send('timer.intimer.tempTxt', '000');
    closeKeypad('close');
    showHint('h_openbakeoven1');
  }),
];

/** The keypad has grown in: the hand shows the first key, or how to switch off. */
function setTemp(): void {
  stop('swishSND');
  if (reads() === '000') return level3.send('timer.hand', 'one');
  if (!isOn()) return;
  level3.send('timer.hand', 'off');
  level3.hide('ovenbutton');
}

const showBread = () => level3.send('ovensheet', 'slicesheet');
/** The door is shut, and the keypad grows in. */
function openKeypad(): void {
  level3.send('ovendoor', 'close');
  play('swishSound', 'swishSND');
  level3.hide('ovenbutton');
  level3.start('timer');
  level3.send('ninu2', 'normal');
}

/** The sheet with the toasted or baked bread is in her hands. */
function takesOut(): void {
  showHint('h_asktable1');
  level3.send('ovendoor', 'close');
  game.isBake = true;
  level3.send('ninu2', 'Expnormalbakesheet');
}

export const atOven: After<'level3'> = {
  // The bread goes in, and the oven is set.
  'ninu2 dropsheet puts': showBread,
  'ninu2 dropsheet': openKeypad,
  // Never reached: nothing sends her there.
  'ninu2 dropsheet1 puts': showBread,
  'ninu2 dropsheet1': openKeypad,
  'timer end': setTemp,
  /** The oven shows what has been set. */
  'timer goback'() {
    level3.send('ovenbutton.btnOn', isOn() ? 'on' : 'off');
    level3.send('ovenbutton.tempTxt', isOn() ? '160' : '000');
    level3.show('ovenbutton');
  },
  'ninu2 laugh'() {
    showHint('h_asktable');
    level3.send('ninu2', 'normal');
  },

  'ninu2 takesheet takes': () => level3.hide('ovensheet'),
  'ninu2 takesheet': takesOut,

  // Filled, it is baked while the clock goes round.
  'ninu2 dropfoodsheet puts'() {
    level3.send('ovensheet', 'withmix');
    level3.show('ovensheet');
  },
  'ninu2 dropfoodsheet'() {
    level3.send('ovendoor', 'bake');
    loop('clockSound', 'clockSND');
    appear(level3.thing('clock'));
    level3.start('clock.clock1');
    level3.send('ninu2', 'wait');
  },
  /** The quiches are done, and the keypad comes again, to be switched off. */
  clock1() {
    stop('clockSND');
    play('clockComplete', 'clockCompleteSND');
    level3.send('ninu2', 'Expnormalgloves');
    game.responseTime = 0;
    game.isReady = true;
    play('ovenSound');
    vanish(level3.thing('clock'));
    level3.start('timer');
    level3.send('ovensheet', 'finalfood');
  },
  'ninu2 takesheet1 takes': () => level3.hide('ovensheet'),
  'ninu2 takesheet1': takesOut,
};

/** How far the food has come, the last stage first. */
const STAGES = [
  ['isReady', 'finalfood'],
  ['isMix', 'withmix'],
  ['isBake', 'bake'],
] as const;

/** In Ninu's hands while she takes it out, and however she waits with it. */
const TRAYS = ['inbaby.intray', 'inbaby1.intray1', 'inbaby2.intray1', 'inbaby3.intray1'];

/** The tray in Ninu's hands shows how far the food has come. */
export function setVisibility(): void {
  const stage = STAGES.find(([flag]) => game[flag]);
  const baby = game.currentBaby;
  if (!stage || !baby) return;
  for (const [flag] of STAGES) game[flag] = flag === stage[0];
  game.trayLabel = stage[1];
  for (const path of TRAYS) {
    const tray = baby.find(path) as Clip | undefined;
    if (tray?.onStage) tray.goTo(stage[1]);
  }
}
