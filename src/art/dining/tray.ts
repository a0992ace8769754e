/** Ninu brings the tray that she has laid. */
import { at } from '../../library/clips.ts';
import { holding } from '../ninu/front.ts';
import { moods } from '../ninu/waiting.ts';

moods(
  ['NI_normalwithtray', 'NI_tensewithtray', 'NI_sobbingwithtray'],
  holding(at('foodtray', 0.6, 109.3, { scale: 0.8 })),
);
