/** What a child knows of the kitchen counter. */
import type { Knows } from './eyes.ts';

/**
 * A wish with one spot is a plain tap; the second spot counts only while she holds something. The
 * flatMap adds three wishes for each of the four fruits, so apple gives h_apple, h_cutapple and
 * h_pickapple. Order is free here, as wishes are looked up by the label on the bubble.
 */
export const counter: Knows = {
  wishes: {
    h_openfridge: ['hitfridgedoor'],
    h_askfridge: ['ninu1', 'dropninu2'],
    h_asktable: ['ninu2', ['dropninu1', 310, 280]],
    h_openshelfdoor: ['shelf1'],
    h_cuttingboard: ['drag_cuttingboard', 'cuttingboard'],
    h_cutter: ['drag_cutter', 'ninu1'],
    ...Object.fromEntries(
      ['apple', 'kiwi', 'watermelon', 'rockmelon'].flatMap(fruit => [
        [`h_${fruit}`, [`fruitplate.${fruit}`, 'fruitpiece']],
        [`h_cut${fruit}`, ['ninu1.ninuhit']],
        [`h_pick${fruit}`, ['fruitpiece', 'fruitplate']],
      ]),
    ),
    h_openshelfdoor1: ['shelf2'],
    h_tray: ['drag_tray', 'tray'],
    h_mini: ['plate', 'tray'],
    h_stick: ['drag_stick', 'ninu1'],
    h_fruitbunch: ['fruitplate', 'ninu1'],
    h_water: ['water'],
    h_glass: ['hitglass', 'tray'],
    h_chilli: ['fridge.chilli', 'tray'],
  },
};
