/** The board and the cutter come first; when the fruit is cut, the tray is laid. */
import { play } from '../../../library/sounding.ts';
import { level4 } from '../../actors.ts';
import type { After } from '../../after.ts';
import type { Errand } from '../../errands.ts';
import { resetHint, setHintPos, showHint } from '../../hints.ts';
import { fall } from '../../hop.ts';
import { rejoice } from '../../joy.ts';
import { getOrder } from '../../orders.ts';
import type { Tap } from '../../rules.ts';

/** The thing from the cupboard lies on the counter now. */
function outOf(door: 'shelf1' | 'shelf2', thing: 'cuttingboard' | 'tray'): void {
  // The clip on the counter has been hidden since the level began, and the thing carried from the
  // cupboard is another clip; showing this one makes it seem to have been put down.
  level4.show(thing);
  play('doorOpen');
  level4.send(door, 'close');
  level4.send('ninu1', 'normal');
}

/**
 * The first errand leads to the second by next. The second has no next, since which fruit comes
 * first isn't fixed: getOrder chooses it.
 */
export const board: readonly Errand<'level4'>[] = [
  {
    asked: 'h_cuttingboard',
    take: 'drag_cuttingboard',
    carries: 'drag_cuttingboard',
    onto: ['table1', 'ninu1.ninuhit'],
    lands: 'cuttingboard',
    put: () => outOf('shelf1', 'cuttingboard'),
    next: 'h_cutter',
  },
  {
    asked: 'h_cutter',
    take: 'drag_cutter',
    carries: 'drag_cutter',
    onto: ['ninu1', 'fruitplate'],
    put() {
      // This is the state from which the waiting steps of holding('cutter') start, so Ninu can
      // fret with the cutter in her hand.
      level4.send('ninu1', 'Expnormalcutter');
      getOrder();
    },
  },
];

/** The fruit is on its skewer, and the jug is tapped. */
export const jug: Tap<'level4'> = {
  on: 'water',
  asked: 'h_water',
  // The wish is cleared before the pouring starts, so a second tap on the jug no longer finds
  // h_water and can't pour again.
  does() {
    resetHint();
    level4.send('water', 'pour');
    level4.send('ninu1', 'lookwater');
  },
};
/**
 * The key joins the clip and the state that jug sends it to; both must be spelt alike for the
 * story to go on after pouring.
 */
export const afterPouring: After<'level4'> = {
  'water pour'() {
    showHint('h_glass');
    level4.send('ninu1', 'normal');
    level4.send('water', 'glassfull');
  },
};

/**
 * The errands follow one another by next from h_tray to h_fruitbunch. There the chain passes to
 * the jug: sticking the fruit shows h_water, pouring shows h_glass, and the glass leads on to
 * h_openfridge. The chilli comes last and ends in joy.
 */
export const tray: readonly Errand<'level4'>[] = [
  {
    asked: 'h_tray',
    take: 'drag_tray',
    carries: 'drag_tray',
    onto: ['table1', 'ninu1.ninuhit'],
    lands: 'tray',
    put: () => outOf('shelf2', 'tray'),
    next: 'h_mini',
  },
  {
    asked: 'h_mini',
    take: 'plate',
    carries: 'drag_plate',
    onto: ['tray', 'ninu1'],
    lands: 'plate1',
    put() {
      level4.send('plate1', 'final');
      level4.send('ninu1', 'normal');
    },
    next: 'h_stick',
  },
  {
    asked: 'h_stick',
    take: 'drag_stick',
    carries: 'drag_stick',
    onto: ['ninu1', 'fruitplate'],
    lands: 'ninu1.NI_Normalstick.stick',
    put: () => level4.send('ninu1', 'Expnormalstick'),
    next: 'h_fruitbunch',
  },
  {
    asked: 'h_fruitbunch',
    take: 'fruitplate',
    stays: true,
    carries: 'drag_fruitbunch',
    // The plate stays where it is and only changes its picture, as the bunch leaves it.
    taken: () => level4.send('fruitplate', 'empty'),
    onto: 'ninu1',
    // Only starts the sticking. The next wish waits in after, so that the water isn't asked for
    // before the skewer is ready.
    put: () => level4.send('ninu1', 'stickfruit'),
    after: {
      'ninu1 stickfruit'(pose) {
        // The kabab lies at its resting place and is made to fall there from the height of the
        // wand in Ninu's hand. With the kabab at y 300 and the wand at 220, the height is 80. If
        // either clip isn't found there is no fall, but the wish for water still comes.
        level4.show('kabab');
        const wand = level4.thing('kabab');
        const held = pose.find('wand');
        if (wand && held) fall(wand, wand.y - held.stagePoint.y);
        showHint('h_water');
        level4.send('ninu1', 'normal');
      },
    },
  },
  {
    asked: 'h_glass',
    take: 'hitglass',
    stays: true,
    carries: 'drag_glass',
    taken: () => level4.send('water', 'glassgone'),
    onto: ['tray', 'ninu1'],
    lands: 'glass1',
    // The glass on the tray takes over from the carried one, and the bubble is placed anew for
    // h_openfridge.
    put() {
      level4.show('glass1');
      level4.send('ninu1', 'normal');
      setHintPos(170, 120, 'left');
    },
    next: 'h_openfridge',
  },
  {
    asked: 'h_chilli',
    take: 'fridge.chilli',
    carries: 'drag_chilli',
    onto: ['table1', 'ninu1.ninuhit'],
    lands: 'chilli1',
    // Nothing follows by next, as this is the last thing on the tray. Ninu's hurray leads to
    // rejoice, which sets isHappy, and from that the tick counts towards the panel.
    put() {
      play('fridgeClose');
      level4.send('fridge', 'close');
      level4.show('chilli1');
      level4.send('ninu1', 'hurray');
    },
    after: { 'ninu1 hurray': rejoice },
  },
];
