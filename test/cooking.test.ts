/*
 * Puts Ninu through her kitchen moves one by one and checks how long each lasts and what it sets
 * off. For each row the level is opened anew, the actor is sent to the state, and the ticks are
 * waited out. What gathered in `told` is then compared as one text, so the order of events counts
 * as well.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { level3 } from '../src/game/actors.ts';
import { game, openLevel, told, wait } from './playground.ts';

/** What Ninu does in the kitchen, how many ticks it takes her, and what is told by then. */
const DOES: readonly (readonly [ninu: 'ninu1' | 'ninu2', does: string, ticks: number, says: string, eggs?: number])[] =
  [
    ['ninu1', 'cooktalk', 91, 'loop talkSound, play swishSound, ninu1 normal'],
    ['ninu1', 'lookdown', 40, 'ninu1 normal'],
    ['ninu1', 'drop_corn', 60, 'bowl1 corn, ninu1 normal, wish h_cheese'],
    ['ninu1', 'drop_cheese', 53, 'bowl1 cheese, ninu1 normal, wish h_onion'],
    ['ninu1', 'drop_onion', 58, 'bowl1 onion, ninu1 normal, wish h_ham'],
    ['ninu1', 'drop_ham', 35, 'panel goback, play nice, bowl1 withham, ninu1 nice'],
    ['ninu1', 'eggbreak', 66, 'play eggSound, ninu1 normal, wish h_egg', 2],
    ['ninu1', 'eggbreak', 66, 'play eggSound, loop LaughSound, ninu1 laugh', 3],
    ['ninu1', 'sayoh', 65, 'play ninuOh, ninu1 Expnormalgloves, ovensheet bake, wish h_askoven1'],
    ['ninu1', 'glovesnice', 53, 'play thanksSound, ninu1 Expnormalgloves, wish h_foodsheet'],
    ['ninu1', 'sayyes', 48, 'play yesSound, ninu1 Expnormalgloves, wish h_removegloves'],
    ['ninu2', 'dropsheet', 26, 'ovensheet slicesheet, play swishSound, ninu2 normal'],
    ['ninu2', 'laugh', 37, 'ninu2 normal, wish h_asktable'],
    ['ninu2', 'takesheet', 26, 'ninu2 Expnormalbakesheet, wish h_asktable1'],
    ['ninu2', 'dropfoodsheet', 26, 'ovensheet withmix, loop clockSound, ninu2 wait, ovendoor bake'],
    ['ninu2', 'takesheet1', 26, 'ninu2 Expnormalbakesheet, wish h_asktable1'],
  ];

test('whatever Ninu does in the kitchen hands the story on, and leaves table and bowl in their place', () => {
  for (const [ninu, does, ticks, says, eggCount = 0] of DOES) {
    openLevel(3);
    // The same move can end in two ways: eggbreak with 2 eggs leads to the wish h_egg, with 3 to
    // her laugh.
    game.eggCount = eggCount;
    level3.show(ninu);
    wait();
    // Hidden beforehand, so that the last assertion shows the move itself bringing them back.
    if (/^drop_|^egg/.test(does)) for (const replaced of ['bowl1', 'table1'] as const) level3.hide(replaced);
    // Drops what opening and showing have told. It is emptied in place, because an imported
    // binding can't be assigned.
    told.length = 0;
    const actor = level3.find(ninu);
    actor?.goTo(does);
    // Stops one tick short: cooktalk with 91 must still be running after 90 waits and have handed
    // on after one more.
    for (let tick = 1; tick < ticks; tick++) wait();
    assert.equal(actor?.currentLabel, does);
    wait();
    assert.equal(told.join(', '), `${ninu} ${does}, ${says}`);
    assert(level3.find('bowl1')?.visible && level3.thing('table1')?.visible, does);
  }
});
