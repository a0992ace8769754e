/** Ninu at the start of the day, turned to the room. */
import { swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { turned } from '../../ninu/turned.ts';
import { calm, clapping, crying, fretting, laughing, sobbing, watching } from '../../ninu/turned-moods.ts';

pose('Babystnd34normal', turned, calm);
pose('Babystnd34watch', turned, watching);
pose('Babystnd34tense', turned, fretting);
pose('Babystnd34sobing', turned, sobbing);

// Never seen in play.
const legs = swap('legs');
pose('Babystnd34laugh', turned, { ...laughing(), show: { ...laughing().show, legs } });
pose('Babystnd34cry', turned, { ...crying, show: { ...crying.show, legs } });
pose('Babystnd34claping', turned, { ...clapping, show: { ...clapping.show, legs } });
pose('Babystnd34norma_look_at_Remy', turned, {
  ...calm,
  show: { farEye: swap('Eyebkink_Look_at_Remy'), nearEye: swap('Eyeblink_Look_at_Remy'), legs },
});
