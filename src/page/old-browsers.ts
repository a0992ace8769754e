/** What the game uses and old tablets don't know yet. */
function add(to: object, name: string, does: (this: unknown[], ...given: never[]) => unknown): void {
  if (!(name in to)) Object.defineProperty(to, name, { value: does });
}

add(Array.prototype, 'at', function (this: unknown[], index: number) {
  return this[index < 0 ? this.length + index : index];
});
add(Array.prototype, 'findLast', function (this: unknown[], test: (item: unknown) => boolean) {
  return [...this].reverse().find(test);
});
// Both by `concat`, which takes lists apart: `flat` and `flatMap` would call themselves.
add(Array.prototype, 'flat', function (this: unknown[]) {
  return ([] as unknown[]).concat(...this);
});
add(Array.prototype, 'flatMap', function (this: unknown[], make: (item: unknown) => unknown) {
  return ([] as unknown[]).concat(...this.map(make));
});
add(Object, 'fromEntries', (entries: Iterable<[string, unknown]>) => {
  const made: Record<string, unknown> = {};
  for (const [name, value] of entries) made[name] = value;
  return made;
});
