/**
 * Draws moments of a symbol into one PNG, out/SYMBOL.png.
 *
 *   npm run shot -- NI_clap 0 5 10            frames
 *   npm run shot -- Mc_Rabbit2 normal laugh+12  states, and ticks after them
 *   npm run shot -- Mc_Rabbit2 'laugh+12>normal+2'  one after another
 *   --every=4 (all frames, in steps)  --wide=1.3 (stretched as on a long phone; 0.8 as on a tablet)
 *   --scale=2  --bg=#fbeedd  --view=x,y,w,h  --out=NAME
 */
import { commandLine } from './command-line.ts';
import type { Shot } from './shot-page.ts';
import { LOOK, picture } from './studio.ts';

const { words, options } = commandLine({ every: 0, ...LOOK });
const [symbol = 'NI_clap', ...moments] = words;
if (!moments.length) moments.push('0');
await picture<Shot>('shot-page.ts', symbol, options, { ...options, symbol, moments });
