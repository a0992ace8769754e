/** What most commands share: reading what they are asked for, and refusing what can't be done. */

/** Ends the command with a line that says what was wrong, and what would have been right. */
export function refuse(why: string): never {
  console.error(why);
  process.exit(1);
}

export function numberOf(what: string, given: string): number {
  return Number(given) > 0 ? Number(given) : refuse(`${what} needs a number above 0, not "${given}"`);
}

/** The words of the command line, and its `--name=value` options: only those named here, each with its usual value. */
export function commandLine<Options extends Record<string, unknown>>(usual: Options) {
  const words: string[] = [];
  const options: Record<string, unknown> = { ...usual };
  for (const arg of process.argv.slice(2)) {
    const [, name, value = ''] = arg.match(/^--([^=]*)=?(.*)/) ?? [];
    if (name === undefined) words.push(arg);
    else if (!(name in usual)) {
      const known = Object.keys(usual).map(one => `--${one}`);
      refuse(`There is no --${name} here${known.length ? `, only ${known.join(', ')}` : ''}`);
    } else if (typeof usual[name] === 'number') options[name] = numberOf(`--${name}`, value);
    else options[name] = typeof usual[name] === 'boolean' ? value !== 'false' : value;
  }
  return { words, options: options as Options };
}
