/** Whoever and whatever is tapped before its time answers with a hop. The furniture stays. */
import type { Thing } from '../../../runtime/clip.ts';
import { level3 } from '../../actors.ts';
import { getHitPoint } from '../../carry.ts';
import { hops } from '../../hop.ts';

/** The topmost first. */
const LOOSE = [
  'panel.inpanel.panelObj1',
  'panel.inpanel.panelObj2',
  'panel.inpanel.panelObj3',
  'panel.inpanel.panelObj4',
  'bowl1',
  'drag_spoon',
  'bowl',
  'drag_gloves',
  'butter',
  'plate',
  'sheet',
  'ninu1',
  'ninu2',
] as const;

export function otherwise(): void {
  // While Ninu pours, she has brought a table of her own, which can't hop.
  if (!level3.thing('table1')?.visible) return;
  const who = LOOSE.find(who => level3.thing(who)?.visible && getHitPoint(who));
  if (who) hops(level3.thing(who) as Thing);
}
