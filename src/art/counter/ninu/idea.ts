/** While Ninu thinks, one fruit after the other comes to her mind, until she snaps her fingers. */
import { at } from '../../../library/clips.ts';
import { comes, thought } from '../../guides/thought.ts';

const fruits = thought(
  {
    apple: comes('10-80', at('Symbol24', -46, 6, { scale: 0.95 })),
    kiwi: comes('22-80', at('Symbol22', 44, 10, { scale: 0.9 })),
    watermelon: comes('34-80', at('Symbol23', -32, -38, { scale: 0.95 })),
    rockmelon: comes('46-80', at('Symbol25', 44, -34, { scale: 0.95 })),
  },
  81,
);
export const idea = at(fruits, 195, -208, { scale: 0.75 });
