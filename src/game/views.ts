/** The shelf views of the shop: which is open, and the Ninu that stands in it. */
import type { Clip } from '../runtime/clip.ts';
import { level2 } from './actors.ts';

/** By the frame of the view's container, from 1 on. */
const VIEWS = [
  { label: 'dairysec', view: 'inZoomdairy' },
  { label: 'utensilsec', view: 'inZoomutensil' },
  { label: 'foodsec', view: 'inZoomother' },
  { label: 'fruitsec', view: 'inZoomvegetables' },
] as const;
export type Section = (typeof VIEWS)[number]['label'];

const open = () => VIEWS[(level2.find('zoomScreen')?.currentFrame ?? 0) - 1];

export const openSection = (): Section | undefined => open()?.label;

/** Something of the open view: `inView('zoomninu')`. */
export function inView(name: 'zoomninu' | 'zoomninu.babycall' | 'zoomtrolly' | 'inpanel'): Clip | undefined {
  const view = open()?.view;
  return view && level2.find(`zoomScreen.${view}.${name}`);
}
