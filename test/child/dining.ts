/** What a child knows of the dining table. */
import type { Knows } from './eyes.ts';

/**
 * The lookup needs the exact label, so variants such as h_carrot and h_carrot1 repeat the same
 * pair. The mini goes to ninu2, but under h_mommini to mom2.
 */
export const dining: Knows = {
  wishes: {
    h_askchair: ['ninu1', ['dropninu1', 403, 262]],
    h_banana: ['basket', 'bunny'],
    h_apple: ['basket', 'bunny'],
    h_carrot: ['basket', 'bunny'],
    h_carrot1: ['basket', 'bunny'],
    h_chilli: ['drag_chilli', 'bird.pogohit'],
    h_chilli1: ['drag_chilli', 'bird.pogohit'],
    h_mini: ['drag_mini', 'ninu2'],
    h_mini1: ['drag_mini', 'ninu2'],
    h_kabab: ['drag_kabab', 'ninu2'],
    h_mommini: ['drag_mini', 'mom2'],
  },
};
