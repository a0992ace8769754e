/** Ninu at the start of the day, turned to the room. */
import { pose } from '../../../library/pose.ts';
import { turned } from '../../ninu/turned.ts';
import { calm, clapping, crying, fretting, laughing, sobbing, watching } from '../../ninu/turned-moods.ts';
import { atRemy } from './start-says.ts';

pose('Babystnd34normal', turned, calm);
pose('Babystnd34watch', turned, watching);
pose('Babystnd34tense', turned, fretting);
pose('Babystnd34sobing', turned, sobbing);

// Never seen in play.
pose('Babystnd34laugh', turned, laughing());
pose('Babystnd34cry', turned, crying);
pose('Babystnd34claping', turned, clapping);
pose('Babystnd34norma_look_at_Remy', turned, calm, { show: atRemy });
