/** The shelf views of the shop: which is open, and what stands in it. */
import type { Clip } from '../../../runtime/clip.ts';
import { level2 } from '../../actors.ts';

/** By their sections. */
const VIEWS = {
  dairysec: 'inZoomdairy',
  utensilsec: 'inZoomutensil',
  foodsec: 'inZoomother',
  fruitsec: 'inZoomvegetables',
} as const;
export const views = Object.values(VIEWS);

/** The one that is open, or was the last. */
export function latestView(): (typeof views)[number] | undefined {
  const section = level2.state('zoomScreen');
  return section && VIEWS[section];
}

/** Something of the latest view: `inView('zoomninu')`. */
export function inView(name: 'zoomninu' | 'zoomtrolly'): Clip | undefined {
  const view = latestView();
  return view && level2.find(`zoomScreen.${view}.${name}`);
}

/** It has grown in, and not begun to go. */
export function isOpen(): boolean {
  const view = latestView();
  return !!view && level2.state(`zoomScreen.${view}`) === 'end';
}

export function closeView(): void {
  const view = latestView();
  if (view) level2.playFrom(`zoomScreen.${view}`, 'goback');
}
