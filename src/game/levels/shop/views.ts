/** The shelf views of the shop: which is open, and what stands in it. */
import type { Clip } from '../../../runtime/clip.ts';
import { level2 } from '../../actors.ts';

/** In the order of their container's frames. */
export const VIEWS = ['inZoomdairy', 'inZoomutensil', 'inZoomother', 'inZoomvegetables'] as const;

/** From 1 on; 0 before the first has opened. */
export const openView = () => level2.find('zoomScreen')?.currentFrame ?? 0;

const viewName = () => VIEWS[openView() - 1];

/** Something of the open view: `inView('zoomninu')`. */
export function inView(name: 'zoomninu' | 'zoomtrolly'): Clip | undefined {
  const view = viewName();
  return view && level2.find(`zoomScreen.${view}.${name}`);
}

/** It has grown in, and not begun to go. */
export function isOpen(): boolean {
  const view = viewName();
  return !!view && level2.state(`zoomScreen.${view}`) === 'end';
}

export function closeView(): void {
  const view = viewName();
  if (view) level2.playFrom(`zoomScreen.${view}`, 'goback');
}
