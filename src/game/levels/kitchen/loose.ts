/** Figures and things that are tapped before their time answer with a hop. The furniture stays. */
import { level3 } from '../../actors.ts';
import { hopping } from '../../hop.ts';

const things = [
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
];
const [hopThings, hopAll] = [hopping(...things), hopping(...things, 'ninu1', 'ninu2')];

// While Ninu pours, she has brought a table of her own, which can't hop.
export const otherwise = () => (level3.thing('table1')?.visible ? hopAll : hopThings)();
