/**
 * What can only be a mistake of ours, such as a state that nobody has: it stops a test and names the
 * culprit. In the shipped game it goes unnoticed, as a child would want it.
 */
let hear = (mistake: string): void => {
  throw new Error(mistake);
};

export const miss = (mistake: string): void => hear(mistake);

export function hearMisses(listener: (mistake: string) => void): void {
  hear = listener;
}
