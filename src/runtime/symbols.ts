/** How each symbol is made, by its name. It is made ready when it is first needed, or before. */
import type { Thing } from './thing.ts';

const makers = new Map<string, () => Thing>();

export function register(name: string, make: () => Thing): void {
  if (makers.has(name)) throw new Error(`There are two symbols named ${name}`);
  makers.set(name, make);
}

export const make = (name: string): Thing | undefined => makers.get(name)?.();

const waiting = makers.values();
let ready = 0;
/** Makes the first of each symbol, up to this share of all: that is slow, and no scene should wait for it. */
export function makeReady(share: number): void {
  for (; ready < share * makers.size; ready++) {
    try {
      waiting.next().value?.();
    } catch (mistake) {
      // The others are made all the same, and the child can play until this one is needed.
      console.error(mistake);
    }
  }
}
