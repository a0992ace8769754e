/** Figures and things that are tapped before their time answer with a hop. Cupboards and fridge only rattle. */
import { level3 } from '../../actors.ts';
import { type Heights, hopping } from '../../hop.ts';

/** With its keys, and whatever is in it. It also stands at the counter. */
export const oven: Heights = { oven: 5, ovendoor: 5, ovenbutton: 5, ovensheet: 5 };

const hopThings = hopping(
  // A key that is not due
  'timer',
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
  'clock',
  { panel: 3 },
);

const furniture: readonly Heights[] = [
  oven,
  { fridge: 3 },
  { cupboardLeft: 3 },
  { cupboardRight: 3 },
  { shelfLeft: 3 },
  { shelfRight: 3 },
  // Else the fridge behind it would rattle.
  { table1: 0 },
];
const hopOthers = hopping(...furniture, 'ninu1', 'ninu2');
// While Ninu pours, she has brought a table of her own, which can't hop.
const hopFurniture = hopping(...furniture, { ninu1: 0 });

/** A small thing is also meant by a tap just beside it: so the furniture, and whoever stands there, are asked last. */
export function otherwise(): void {
  if (!hopThings()) (level3.thing('table1')?.visible ? hopOthers : hopFurniture)();
}
