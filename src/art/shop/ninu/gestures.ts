/** Ninu in the shop answers her grandmother, and looks at her. */
import { at, swap } from '../../../library/clips.ts';
import { pose } from '../../../library/pose.ts';
import { play } from '../../../library/sounding.ts';
import { front, leftTo } from '../../ninu/front.ts';
import { chat, says } from '../../ninu/speaking.ts';
import { calm } from '../../ninu/waiting.ts';

const ok = at('texbnnu5copy2', 28.2, -176.3, { mirror: true });

// Her arm reaches its point on frame 8, just as the sound starts, and stays out until 48, when the
// bubble begins to shrink. The hand's other picture comes and goes while the arm is on its way.
pose('NI_ok', front, says(ok, { shrink: '48-56', tilt: 5.6, eyes: 'NIeyethinkcopy2', voice: 18 }), {
  show: { handL: { 0: 0, '4-51': 28 } },
  move: leftTo({ 8: [-92, 20], ...chat(8, 40, [-92, 20], [-98, 12]), 48: [-92, 20], 56: null }),
  scripts: { 8: () => play('ninuOk') },
  end: true,
});

pose('bodyBabylookgranny', front, calm(), { show: { eyes: swap('Eyefront_Pogo_look_at_copy') } });
