/** The panel at the side comes three times, with four things at most. */
import type { LabelOf } from '../../../library/cast/index.ts';
import { play, stop } from '../../../library/sounding.ts';
import { game } from '../../../state.ts';
import { level3 } from '../../actors.ts';
import { comeFrom } from '../../carry.ts';
import { showHint } from '../../hints.ts';
import { appear } from '../../hop.ts';

type PanelThing = LabelOf<'Allobjectpanelcopy'>;
/** The first wish of each coming. */
const FIRST = ['h_sheet', 'h_corn', 'h_egg'] as const;
const PLACES = [1, 2, 3, 4] as const;
type PanelPlace = (typeof PLACES)[number];

/** The panel comes with the things of `actArray`. */
export function setActObject(): void {
  play('swishSound', 'swishSND');
  level3.start('panel');
  if (game.panelCount === 2) level3.hide('panel.inpanel.box3', 'panel.inpanel.box4');
  for (const place of PLACES) {
    level3.send(`panel.inpanel.panelObj${place}`, game.actArray[place - 1] as PanelThing);
    level3.show(`hitObj${place}`);
  }
}

export function afterPanelCome(): void {
  stop('swishSND');
  const wish = FIRST[game.panelCount++];
  if (wish) showHint(wish);
}

/** What is left stands in the panel again. */
export function putBack(place: PanelPlace, thing: PanelThing): void {
  level3.send(`panel.inpanel.panelObj${place}`, thing);
  appear(level3.thing(`panel.inpanel.panelObj${place}`));
}

/** The beginning of an errand: its place in the panel then shows what is left. */
export const fromPanel = <Name extends Exclude<PanelThing, 'blank'>>(thing: Name, place: PanelPlace) => ({
  asked: `h_${thing}` as const,
  take: `hitObj${place}` as const,
  carries: `drag_${thing}` as const,
  taken() {
    comeFrom(level3.find(`panel.inpanel.panelObj${place}`));
    level3.next(`panel.inpanel.panelObj${place}`);
  },
});
