/** What Ninu says in the nursery. Where she speaks with the balloon turned, the words are turned too. */
import { picker } from '../../../library/clips.ts';
import { says } from '../../../library/words.ts';

// Texts are asked for by number, so keep each in its place. 1 and 4 share one place and size and
// differ only in the turn.
picker('Mc_Ninu_Text_Step3', 6, {
  0: says('No, Pogo!\nShhh!', [-216.6, -105.2, 1.135, 1.266], 'mirrored'),
  1: says('Pogo, are\nyou hungry?', [-244.4, -109.3, 1.36, 1.42], 'mirrored'),
  2: says('No, no!\nNot now!', [-252.5, -121, 1.21, 1.3]),
  3: says('Pogo, Bunny,\nplease watch\nbaby Remy!', [-342.5, -184.7, 1.73, 2.09], 'mirrored'),
  4: says('Granny!', [-244.4, -109.3, 1.36, 1.42]),
});

const toGranny = says("Granny,\nlet's cook for\nMummy!", [-240.1, -152.1, 1.59, 1.66]);
// Only 5 has words here, a number that `Mc_Ninu_Text_Step3` leaves free.
picker('Mc_Ninu_Text_Step3copy4', 6, { 5: toGranny });
picker('Mc_Ninu_Text_Step4', 1, { 0: says('Sweet dreams!', [-216.6, -105.2, 1, 1]) });

// All three start from one corner; `bodyBabybye2` shows 2.
picker('texbnnu5copy', 3, {
  0: says('Hop, Bunny!\nHop, hop!', [-118.6, -60.2, 0.901, 0.842]),
  1: says('You two,\nyou are my\nbest friends!', [-118.6, -60.2, 0.99, 0.93]),
  2: says('Bye bye!', [-118.6, -60.2, 0.81, 0.75]),
});
