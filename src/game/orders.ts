/** What is asked for one after another in a random order: three sections of the shop, or four fruits. */
import type { Wish } from '../library/cast/index.ts';
import { game } from '../state.ts';
import { showHint } from './hints.ts';

export function getOrder(): void {
  const orders = game.orderArray ?? [];
  const [id] = orders.splice(Math.floor(Math.random() * orders.length), 1);
  if (id) showHint(id as Wish);
}
