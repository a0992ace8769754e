/**
 * What can only be a mistake of ours, such as a state that nobody has: it stops a test and names the
 * culprit. In the browser it only warns in the console: a child plays on.
 */
let report = (mistake: string): void => {
  throw new Error(mistake);
};

export const reportMistake = (mistake: string): void => report(mistake);

export function onMistake(listener: (mistake: string) => void): void {
  report = listener;
}
