/** Ninu brings the tray that she has laid. */
import { game, level5, setHintPos, showHint } from '../../game/story.ts';
import { at, clip } from '../../library/clips.ts';
import { pose } from '../../library/pose.ts';
import { front, holding } from '../ninu/front.ts';
import { moods } from '../ninu/waiting.ts';

const tray = holding(at('foodtray', 0.6, 109.3, { scale: 0.8 }));
moods(['NI_normalwithtray', 'NI_tensewithtray', 'NI_sobbingwithtray'], tray);
/** On the pointer. */
pose('NI_p3', front, tray, { frames: 1 });

clip(
  'come',
  {
    ninu: at('NI_normalwithtray', 0, -36.9, { on: '10-24', move: { 10: { x: 411.2, jump: true }, 24: { x: 0.8 } } }),
    shadow: at('shdw', 0, 202.1, { scale: 2.032, on: '10-24', move: { 10: { x: 413.3, jump: true }, 24: { x: 2.9 } } }),
  },
  {
    frames: 26,
    end() {
      showHint('h_askchair');
      setHintPos(390, 130);
      game.responseTime = 0;
      level5.send('ninu1', 'Expnormaltray');
    },
  },
);
