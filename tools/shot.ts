/**
 * Draws moments of a symbol into one PNG, out/SYMBOL.png.
 *
 *   npm run shot -- NI_clap 0 5 10            frames
 *   npm run shot -- Mc_Rabbit2 normal clap+12  labels, and ticks after them
 *   npm run shot -- Mc_Rabbit2 'clap+12>normal+2'  one after another
 *   --every=4 (all frames, in steps)  --scale=2  --level=5  --bg=#fbeedd  --view=x,y,w,h  --out=NAME
 */
import { commandLine } from './command-line.ts';
import type { Shot } from './shot-page.ts';
import { picture } from './studio.ts';

const { words, options } = commandLine();
const [symbol = 'NI_clap', ...moments] = words;
const every = Number(options.every ?? 0);
if (every)
  moments.splice(0, moments.length, ...Array.from({ length: Math.ceil(200 / every) }, (_, i) => `${i * every}`));
if (!moments.length) moments.push('0');
await picture<Shot>('shot-page.ts', symbol, options, {
  symbol,
  moments,
  level: Number(options.level ?? 1),
  scale: 1,
});
