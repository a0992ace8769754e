/** What the game uses and tablets of 2013 don't know yet. */
function add(name: string, does: (this: unknown[], ...given: never[]) => unknown): void {
  if (!(name in Array.prototype)) Object.defineProperty(Array.prototype, name, { value: does });
}

add('at', function (this: unknown[], index: number) {
  return this[index < 0 ? this.length + index : index];
});
add('findLast', function (this: unknown[], test: (item: unknown) => boolean) {
  return [...this].reverse().find(test);
});
