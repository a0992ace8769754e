/** How Ninu waits in the kitchen, with all that she holds there. */
import { hintId } from '../../hints.ts';
import { holding, ladder, type WaitStep } from '../../idle.ts';

export const waits: readonly WaitStep[] = [
  ...ladder,
  // With the quiches at the table she frets in clips of their own.
  {
    from: 'Expnormalbakesheet',
    to: 'Exptensebakesheetff',
    asked: true,
    sound: 'tense',
    when: () => hintId() === 'h_bakefoodsheet',
  },
  { from: 'Exptensebakesheetff', to: 'Expsobbingbakesheetff', sound: 'sob' },
  { from: 'Expsobbingbakesheetff', to: 'Exptensebakesheetff', sound: 'tense' },
  ...holding('bakesheet'),
  ...holding('sheet'),
  ...holding('gloves'),
];
