/** The spoon: a spoonful of batter for each slice. */
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import { each } from '../../after.ts';
import { tapOf } from '../../errands.ts';
import { appear } from '../../hop.ts';
import { asksInGloves } from './recipe.ts';
import { attach, dips, goesOn, onSlice, SLICES, type Tool } from './slices.ts';

export const spoon: Tool = {
  // It lies at the lower edge of the screen: the bowl that it belongs to counts as well.
  tap: tapOf({ asked: 'h_spoon', take: ['drag_spoon', 'bowl'], carries: 'drag_spoon' }),

  work: [
    {
      carries: 'drag_spoon',
      asked: 'h_spoon',
      dish: 'bowl',
      does() {
        level3.send('bowl', 'dipspoon1');
        dipsSpoon();
      },
    },
    { carries: 'Dspoon', asked: 'h_spoon', ...onSlice('bake', 'dropmix', 'lookdowngloves') },
    { carries: 'Dspoon', asked: 'h_dipbowl', dish: 'bowl', does: dipsSpoon },
  ],

  after: {
    'inspoon scoops': () => level3.next('bowl'),
    /** It is full. */
    inspoon() {
      level3.send('hint.hint', 'h_spoon');
      attachSpoon();
      level3.send('Dspoon', 'full');
      level3.send('hand', 'slices');
    },
    ...each(SLICES, { 'dropmix begins': () => level3.sendAway('hand'), dropmix: afterMixtureDrop }),
    /** "Thanks!" All slices are filled. */
    'ninu1 glovesnice': () => asksInGloves('h_foodsheet'),
    // Never reached: nothing sends her there.
    'ninu1 gloveslaugh': () => asksInGloves('h_spoon'),
  },
};

function dipsSpoon(): void {
  dips();
  level3.start('bowl.inspoon');
  level3.send('ninu1', 'Expnormalgloves');
}

const attachSpoon = () => attach('Dspoon');

function afterMixtureDrop(): void {
  // The bubble is hidden: its wish only tells that the spoon is empty.
  level3.send('hint.hint', 'h_dipbowl');
  level3.send('Dspoon', 'empty');
  level3.send('hand', 'batter');
  game.tempBread?.goTo('withmix');
  if (game.sliceCount < 4) {
    attachSpoon();
    return goesOn('Expnormalgloves');
  }
  game.sliceCount = 0;
  game.isBake = false;
  game.isMix = true;
  level3.sendAway('hand');
  appear(level3.thing('drag_spoon'));
  level3.send('ninu1', 'glovesnice');
}
