/**
 * The pointing hand, and what a hint makes ready: places to tap, and half transparent pictures of where
 * a carried thing belongs. One table for each level; the first row that fits acts.
 */
import { game } from '../state.ts';
import { actor, send, tappable, thing, visible } from './actors.ts';

interface Row {
  /** The pictures on the bubble that it is for. None: any. */
  hints: string;
  /** What is carried: a proxy, or what `Dobject` shows. Each fits the hint at the same place of the list. */
  carries?: string;
  /** The bubble may be hidden. */
  hidden?: true;
  hand?: number;
  does?: () => void;
}

const hide = (name: string) => () => visible(name, false);
const open = (name: string) => () => tappable(name, true);
/** Shows where the carried thing will stand. */
const ghost = (name: string, frame?: number | string, slices?: string) => () => {
  const place = thing(name);
  if (!place) return;
  place.visible = true;
  place.alpha = 0.5;
  if (frame !== undefined) send(name, frame);
  if (slices) for (const n of [1, 2, 3, 4]) send(`${name}.brdslice${n}`, slices);
};

const OVEN = 'h_askoven h_askoven1 h_askovenwithbakesheet';

/** Tried while nothing is carried; in levels 2 and 5 always. */
const HINTS: Readonly<Record<number, readonly Row[]>> = {
  1: [
    { hints: 'h_askfloor', hand: 1 },
    { hints: 'h_toys', hand: 0 },
    { hints: 'h_opendoor', hand: 5, does: open('hitdoor') },
  ],
  2: [
    { hints: 'h_carninu', hand: 18 },
    { hints: 'h_utensilsec', hand: 4, does: open('hitutensil') },
    { hints: 'h_dairysec', hand: 5, does: open('hitdairy') },
    { hints: 'h_foodsec', hand: 6, does: open('hitfood') },
    { hints: 'h_fruitsec', hand: 7, does: open('hitfruit') },
    { hints: 'h_opendoor', hand: 14 },
  ],
  3: [
    { hints: 'h_sheet h_corn h_egg h_bakesheet h_bakefoodsheet', hand: 0, does: hide('sheet') },
    { hints: 'h_butter', hand: 0, does: hide('butter') },
    { hints: 'h_bread h_whisk h_cheese h_onion h_brush h_ham h_spoon', hand: 0 },
    { hints: OVEN, hand: 3 },
    { hints: 'h_openoven h_openoven1 h_openbakeoven h_openbakeoven1', hand: 5, does: open('ovenhit') },
    { hints: 'h_asktable h_asktable1', hand: 6 },
    { hints: 'h_bowl', does: () => send('bowl1', 1) },
    { hints: 'h_placebowl', does: () => send('bowl', 1) },
    { hints: 'h_removegloves', does: hide('drag_gloves') },
  ],
  4: [
    { hints: 'h_askfridge', hand: 1 },
    { hints: 'h_asktable', hand: 3 },
    { hints: 'h_openshelfdoor', hand: 5 },
    { hints: 'h_cuttingboard', does: hide('cuttingboard') },
    { hints: 'h_watermelon h_cutwatermelon h_rockmelon h_cutrockmelon h_kiwi h_cutkiwi', hand: 0 },
    { hints: 'h_apple h_cutapple h_mini h_pickwatermelon h_pickrockmelon h_pickapple h_pickkiwi', hand: 0 },
    { hints: 'h_openshelfdoor1', hand: 8 },
    { hints: 'h_tray', does: hide('tray') },
    { hints: 'h_glass', hand: 0, does: open('hitglass') },
    { hints: 'h_chilli', hand: 9 },
    { hints: 'h_openfridge', does: open('hitfridgedoor') },
  ],
  5: [
    { hints: 'h_askchair', hand: 1 },
    { hints: 'h_chilli h_chilli1 h_banana h_apple h_carrot h_carrot1', hand: 0 },
  ],
};

/** Tried while something is carried. */
const CARRIES: Readonly<Record<number, readonly Row[]>> = {
  1: [
    { carries: 'Dbaby', hints: 'h_askfloor', hidden: true, hand: 2 },
    { carries: 'Dtoys', hints: 'h_toys', hand: 3, does: open('droptoys') },
    { carries: 'Dbaby', hints: 'h_askcar', hidden: true, hand: 5 },
  ],
  2: [
    { carries: 'Dbaby', hints: 'h_carninu', hidden: true, hand: 2 },
    { carries: 'Dbaby', hints: 'h_askfront', hidden: true, hand: 10 },
    { carries: 'Dbaby', hints: 'h_askcar', hidden: true, hand: 15 },
    { carries: 'drag_card', hints: '', hand: 13 },
  ],
  3: [
    { carries: 'drag_sheet', hints: 'h_sheet', does: ghost('sheet') },
    { carries: 'drag_bread', hints: 'h_bread', hand: 1 },
    { carries: 'drag_brush', hints: 'h_brush', hand: 2 },
    { carries: 'drag_butter', hints: 'h_butter', does: ghost('butter') },
    { carries: 'Dbaby', hints: OVEN, hidden: true, hand: 4 },
    { carries: 'Dbaby', hints: 'h_asktable h_asktable1', hidden: true, hand: 7 },
    { carries: 'drag_bowl', hints: 'h_bowl', does: ghost('bowl1', 0) },
    { carries: 'drag_whisk', hints: 'h_whisk', hand: 8 },
    { carries: 'drag_egg', hints: 'h_egg', hand: 3 },
    { carries: 'drag_mixbowl', hints: 'h_placebowl', does: ghost('bowl', 'mix') },
    { carries: 'drag_bakesheet', hints: 'h_bakesheet', does: ghost('sheet', 1, 'bake') },
    { carries: 'drag_spoon', hints: 'h_spoon', hand: 9 },
    { carries: 'Dspoon', hints: 'h_dipbowl', hand: 9 },
    { carries: 'drag_bakefoodsheet', hints: 'h_bakefoodsheet', does: ghost('sheet', 1, 'withmix') },
    { carries: 'drag_gloves', hints: 'h_removegloves', does: ghost('drag_gloves', 0) },
    { carries: 'drag_mini', hints: 'h_mini', hand: 10 },
  ],
  4: [
    { carries: 'Dbaby', hints: 'h_askfridge', hidden: true, hand: 2 },
    { carries: 'Dbaby', hints: 'h_asktable', hidden: true, hand: 4 },
    { carries: 'drag_cuttingboard', hints: 'h_cuttingboard', does: ghost('cuttingboard') },
    {
      carries: 'drag_watermelon drag_rockmelon drag_apple drag_kiwi drag_plate drag_chilli',
      hints: 'h_watermelon h_rockmelon h_apple h_kiwi h_mini h_chilli',
      hand: 6,
    },
    {
      carries: 'drag_cutwatermelon drag_cutrockmelon drag_cutapple drag_cutkiwi',
      hints: 'h_pickwatermelon h_pickrockmelon h_pickapple h_pickkiwi',
      hand: 7,
    },
    { carries: 'drag_tray', hints: 'h_tray', does: ghost('tray') },
    { carries: 'drag_glass', hints: 'h_glass', hand: 10 },
  ],
  5: [
    { carries: 'Dbaby', hints: 'h_askchair', hidden: true, hand: 2 },
    { carries: 'drag_chilli drag_chilli', hints: 'h_chilli h_chilli1', hand: 3 },
    {
      carries: 'drag_banana drag_apple drag_carrot drag_carrot',
      hints: 'h_banana h_apple h_carrot h_carrot1',
      hand: 4,
    },
  ],
};

function carried(): string | undefined {
  const { dragObject } = game;
  if (!dragObject) return undefined;
  return dragObject === thing('Dobject') ? actor('Dobject')?.currentLabel : dragObject.name;
}

function fits({ carries, hints, hidden }: Row): boolean {
  const [bubble, id, holds] = [actor('hint'), actor('hint.hint')?.currentLabel ?? '', carried()];
  const things = carries?.split(' ');
  if (things && !things.includes(holds ?? '')) return false;
  if (!hints) return true;
  if (bubble?.currentLabel !== 'end' || !(bubble.visible || hidden)) return false;
  const ids = hints.split(' ');
  return things && things.length > 1 ? ids.some((one, i) => one === id && things[i] === holds) : ids.includes(id);
}

function act(rows: readonly Row[] = []): void {
  const row = rows.find(fits);
  row?.does?.();
  if (row?.hand !== undefined) send('hand', row.hand);
}

export function setHand(): void {
  const level = game.currentLevel;
  if (!game.dragObject || level === 2 || level === 5) act(HINTS[level]);
  if (game.dragObject) act(CARRIES[level]);
}
