/** How Ninu waits: calm, watching, fretting, sobbing. Each breathes, out and back. */
import { pose } from '../../library/pose.ts';
import { front } from './front.ts';

pose('NI_Normalbagcopy', front, {
  frames: 25,
  move: { head: { 12: { turn: 2.7 }, 24: {} }, body: { 12: { dy: -1.2 }, 24: {} } },
});
