/** What a child knows of the nursery and the street. */
import type { Knows } from './eyes.ts';

export const nursery: Knows = {
  arrows: [['hintArrow.hintArrow', 14, -163]],
  wishes: {
    h_askfloor: ['ninu1', 'dropninu2'],
    h_toys: ['toys', 'droptoys'],
    h_asktofly: ['ninu2'],
    h_bag: ['bag', 'ninu2.ninuhit'],
    h_opendoor: ['hitdoor'],
    h_askcar: ['outninu', 'hitdoor'],
  },
};
