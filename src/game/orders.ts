/** What is asked for one after another in a random order: the sections of the shop, the fruits. */
import type { Wish } from '../library/cast/index.ts';
import { game } from '../state.ts';
import { flow } from './flow.ts';
import { showHint } from './hints.ts';
import { running } from './running.ts';

export function getOrder(): void {
  const orders = game.orderArray ?? [];
  const [id] = orders.splice(Math.floor(Math.random() * orders.length), 1);
  if (!id) return;
  flow.busy = true;
  showHint(id as Wish);
  running().ordered?.();
}
