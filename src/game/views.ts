/** The shelf views of the shop: which is open, and the Ninu that stands in it. */
import { Clip } from '../runtime/clip.ts';
import { actor } from './actors.ts';

/** By the frame of the view's container, from 1 on. */
const VIEWS = [
  { label: 'dairysec', view: 'inZoomdairy' },
  { label: 'utensilsec', view: 'inZoomutensil' },
  { label: 'foodsec', view: 'inZoomother' },
  { label: 'fruitsec', view: 'inZoomvegetables' },
] as const;
export type Section = (typeof VIEWS)[number]['label'];

const open = () => VIEWS[(actor('zoomScreen')?.currentFrame ?? 0) - 1];

export const openSection = (): Section | undefined => open()?.label;

/** Something of the open view: `inView('zoomninu')`. */
export function inView(name: string): Clip | undefined {
  const view = open()?.view;
  const found = view && actor(`zoomScreen.${view}.${name}`);
  return found instanceof Clip ? found : undefined;
}
