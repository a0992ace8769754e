/** Ninu on the pointer, between table and oven, with whatever she holds. */
import { stateClip } from '../../../library/clips.ts';
import { figure } from '../../../library/pose.ts';
import { front, gloved } from '../../ninu/front.ts';
import { calm } from '../../ninu/waiting.ts';
import { hot, lifting, sheet } from './table-moods.ts';

const tray = (frame: number) => sheet('bakingsheetcopy2', 'sheet', frame);
stateClip('NI_p2', {
  '#0': figure(front, calm()),
  withgloves: figure(front, calm(), gloved),
  withtray: figure(front, calm(), lifting(tray(4))),
  withbaketray: figure(front, calm(), ...hot(tray(5))),
  withmix: figure(front, calm(), ...hot(tray(2))),
  withfinalfood: figure(front, calm(), ...hot(tray(3))),
  '#6': null,
});
