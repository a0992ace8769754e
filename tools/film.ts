/**
 * Films a running level, as a child plays it, into one PNG: out/film-LEVEL-MOMENT.png. Under each picture
 * stand its tick and what began to sound; a ring shows where she tapped.
 *
 *   npm run film -- 1 h_bag              from the wish for the bag on
 *   npm run film -- 1 ninu2 clap+12      from 12 ticks after Ninu began to clap
 *   npm run film -- 3                    the kitchen from its beginning; 0 is the title
 *   --every=3 (ticks from picture to picture)  --ticks=90 (how long)  --before=20 (ticks before the moment)
 *   --idle (from that wish or state on she only watches)  --seed=2 (other random choices)
 *   --wide=1.3 (stretched as on a long phone; 0.8 as on a tablet)
 *   --scale=0.5  --view=x,y,w,h  --bg=#fbeedd  --out=NAME
 */
import { commandLine, refuse } from './command-line.ts';
import type { Film } from './film-page.ts';
import { LOOK, picture } from './studio.ts';

const { words, options } = commandLine({ every: 3, ticks: 90, before: 0, idle: false, seed: 1, ...LOOK, scale: 0.5 });
const [level = '1', ...moment] = words;
if (!/^[0-5]$/.test(level)) refuse(`There is no level ${level}, only 1 to 5, and 0 for the title`);
await picture<Film>('film-page.ts', `film-${[level, ...moment].join('-').replace(/\W+/g, '-')}`, options, {
  ...options,
  level: Number(level),
  moment: moment.join(' '),
});
