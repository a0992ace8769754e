/** The words of the command line, and its `--name=value` options. */
export function commandLine() {
  const args = process.argv.slice(2);
  const options: Record<string, string | undefined> = Object.fromEntries(
    args.filter(arg => arg.startsWith('--')).map(arg => arg.slice(2).split('=')),
  );
  return { words: args.filter(arg => !arg.startsWith('--')), options };
}
